// Who waits too long for the player grows tense, and Nuvi sad. Each figure knows which of its moods comes next.
import { moodWords } from '../../symbol_library/girl_figure/mood_sounds'
import type { GameCore } from '../game'
import type { Who } from '../state'

const figures = { H: 'currentNuvi', M: 'currentMom', D: 'currentDoc' } as const

/** Ticks from one mood to the next. */
const patience = { H: 120, M: 100, D: 100 }

/** Only Nuvi's moods have sounds. */
const moodSounds = [
  { sound: 'WatchSound', handle: 'watchSND', loop: false },
  { sound: 'TensedSound', handle: 'tenseSND', loop: false },
  { sound: 'sobbingSound', handle: 'sobbingSND', loop: true },
] as const

const names = (label: string, handle: keyof typeof moodWords) => label.toLowerCase().includes(moodWords[handle])

export function waitPatiently({ state }: GameCore, who: Who) {
  state[`isWaiting${who}`] = true
  state[`waitingTime${who}`] = 0
}

export function startImpatience({ state }: GameCore, who: Who) {
  state[`isWaiting${who}`] = false
  state[`waitingTime${who}`] = 0
}

/** One tick of waiting. */
export function growImpatient(game: GameCore, who: Who) {
  const { state } = game
  const figure = state[figures[who]]
  if (state[`isWaiting${who}`] || !figure) return
  if (state[`waitingTime${who}`]++ < patience[who]) return
  state[`waitingTime${who}`] = 1
  const mood = figure.nextLabel
  if (!mood) return
  // The label comes first: entering it ends the sounds of the other moods.
  figure.stopAt(mood)
  if (who === 'H') for (const { sound, handle, loop } of moodSounds) if (names(mood, handle)) game.play(sound, handle, loop)
}

/** A mood is heard only while Nuvi shows it. */
export function stopNuviLoopSounds(game: GameCore) {
  const label = game.state.currentNuvi?.currentLabel
  if (label) for (const { handle } of moodSounds) if (!names(label, handle)) game.stopSound(handle)
}
