// What the characters want: a bubble shows it, a hint hand points to it, and who waits too long grows sad.
import type { Clip } from '../stage/clip'
import { moodWords } from '../symbol_library/girl_figure/mood_sounds'
import type { GameCore } from './game'
import type { Want } from './level'
import type { Who } from './state'

const bubbles = { H: 'bubbleH', M: 'bubbleM', D: 'bubbleD' } as const
const figures = { H: 'currentNuvi', M: 'currentMom', D: 'currentDoc' } as const

/** Ticks from a want to its bubble, and from the bubble to each new mood. */
const bubbleDelay = { H: 30, M: 30, D: 15 }
const patience = { H: 120, M: 100, D: 100 }

const bubbleOf = (game: GameCore, who: Who) => game.state.currentStep?.find(bubbles[who])

export const whose = ({ who = 'H' }: Want) => who

/** The player may answer it: its bubble stands open, or it has none. */
export const isOpen = (game: GameCore, want: Want) => !want.at || bubbleOf(game, whose(want))?.currentLabel === 'canAct'

/** Gives a character a want; its bubble opens after a moment. */
export function setWant(game: GameCore, name: string, want: Want) {
  const { state } = game
  const who = whose(want)
  if (want.at) {
    const bubble = game.part(bubbles[who])
    ;[bubble.x, bubble.y] = want.at
    bubble.scaleX = want.mirrored ? -1 : 1
    bubble.scaleY = 1
  }
  state[`nextAction${who}`] = name
  state[`showBubble${who}`] = want.at !== undefined
  waitPatiently(game, who)
}

function waitPatiently({ state }: GameCore, who: Who) {
  state[`isWaiting${who}`] = true
  state[`waitingTime${who}`] = 0
}

/** From now on the character grows impatient. */
export function startImpatience({ state }: GameCore, who: Who) {
  state[`isWaiting${who}`] = false
  state[`waitingTime${who}`] = 0
}

/** The player has acted on the want. */
export function closeWant(game: GameCore, who: Who) {
  waitPatiently(game, who)
  bubbleOf(game, who)?.stopAt(0)
}

export function countTowardsBubble(game: GameCore, who: Who) {
  const { state } = game
  const bubble = bubbleOf(game, who)
  if (!state[`showBubble${who}`] || bubble?.currentFrame !== 0) return
  state[`bubbleCnt${who}`]++
  if (state[`bubbleCnt${who}`] < bubbleDelay[who]) return
  state[`showBubble${who}`] = false
  state[`bubbleCnt${who}`] = 0
  bubble.part('hint').stopAt(state[`nextAction${who}`])
  bubble.playFrom(1)
}

export function growImpatient(game: GameCore, who: Who) {
  const { state } = game
  const figure = state[figures[who]]
  if (state[`isWaiting${who}`] || !figure) return
  if (state[`waitingTime${who}`] >= patience[who]) {
    if (who === 'H') takeNuviDown(game, figure)
    else takeGrownUpDown(figure)
    state[`waitingTime${who}`] = 0
  }
  state[`waitingTime${who}`]++
}

const moodSounds = {
  watch: { sound: 'WatchSound', handle: 'watchSND', loop: false },
  tense: { sound: 'TensedSound', handle: 'tenseSND', loop: false },
  sobbing: { sound: 'sobbingSound', handle: 'sobbingSND', loop: true },
} as const
type Mood = keyof typeof moodSounds

/** By the label that she shows: the next one, and the mood that it shows. */
const nextMood: Readonly<Record<string, readonly [label: string, mood: Mood]>> = {
  normal: ['watch', 'watch'],
  watch: ['tense', 'tense'],
  tense: ['sobbing', 'sobbing'],
  sobbing: ['tense', 'tense'],
  normalWater1: ['tenseWater1', 'tense'],
  tenseWater1: ['sobbWater1', 'sobbing'],
  sobbWater1: ['tenseWater1', 'tense'],
}

function takeNuviDown(game: GameCore, figure: Clip) {
  const label = figure.currentLabel
  const next = nextMood[label]
  if (next) changeMood(game, figure, ...next)
  // Some figures have their moods in a set of three frames: normal, tense and sobbing.
  else if (label.includes('ExpSobbing')) changeMood(game, figure, figure.currentFrame - 1, 'tense')
  else if (label.includes('ExpTense')) changeMood(game, figure, figure.currentFrame + 1, 'sobbing')
  else if (label.includes('ExpNormal') && figure.labelAt(figure.currentFrame + 1).includes('ExpTense'))
    changeMood(game, figure, figure.currentFrame + 1, 'tense')
}

/** The label comes first: entering it ends the sounds of the other moods. */
function changeMood(game: GameCore, figure: Clip, to: string | number, mood: Mood) {
  figure.stopAt(to)
  const { sound, handle, loop } = moodSounds[mood]
  game.play(sound, handle, loop)
}

function takeGrownUpDown(figure: Clip) {
  const label = figure.currentLabel
  if (label === 'normal') figure.stopAt('tense')
  else if (label.includes('ExpNormal')) figure.stopAt(figure.currentFrame + 1)
}

/** A mood is heard only while Nuvi shows it. */
export function stopNuviLoopSounds(game: GameCore) {
  const label = game.state.currentNuvi?.currentLabel.toLowerCase()
  if (!label) return
  for (const { handle } of Object.values(moodSounds)) if (!label.includes(moodWords[handle])) game.stopSound(handle)
}
