// What the characters want: a bubble shows it, a hint hand points to it, and who waits too long grows sad.
import type { Clip } from '../stage/clip'
import type { GameCore } from './game'
import type { Want } from './level'
import type { Who } from './state'

const bubbles = { H: 'bubbleH', M: 'bubbleM', D: 'bubbleD' } as const
const figures = { H: 'currentNuvi', M: 'currentMom', D: 'currentDoc' } as const

/** Ticks from a want to its bubble, and from the bubble to each new mood. */
const bubbleDelay = { H: 30, M: 30, D: 15 }
const patience = { H: 120, M: 100, D: 100 }

const bubbleOf = (game: GameCore, who: Who) => game.state.currentStep?.find(bubbles[who])

export const isOpen = (game: GameCore, who: Who) => bubbleOf(game, who)?.currentLabel === 'canAct'

/** Gives a character a want; its bubble opens after a moment. */
export function setWant(game: GameCore, who: Who, name: string, { at, mirrored }: Want) {
  const { state } = game
  const bubble = game.part(bubbles[who])
  ;[bubble.x, bubble.y] = at
  bubble.scaleX = mirrored ? -1 : 1
  bubble.scaleY = 1
  state[`nextAction${who}`] = name
  state[`showBubble${who}`] = true
  waitPatiently(game, who)
}

function waitPatiently({ state }: GameCore, who: Who) {
  state[`isWaiting${who}`] = true
  state[`waitingTime${who}`] = 0
}

/** The player has acted on the want. */
export function closeWant(game: GameCore, who: Who) {
  waitPatiently(game, who)
  bubbleOf(game, who)?.stopAt(0)
}

/** The bubble has opened: from now on the character grows impatient, unless the want is a quiet one. */
export function bubbleOpened({ state }: GameCore, who: Who, want: Want | undefined) {
  if (want?.quiet) return
  state[`isWaiting${who}`] = false
  state[`waitingTime${who}`] = 0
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
}
type Mood = keyof typeof moodSounds

const nextMood: Readonly<Record<string, Mood>> = { normal: 'watch', watch: 'tense', tense: 'sobbing', sobbing: 'tense' }

function takeNuviDown(game: GameCore, figure: Clip) {
  const label = figure.currentLabel
  const mood = nextMood[label]
  if (mood) changeMood(game, figure, mood, mood)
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
  for (const [word, handle] of [
    ['watch', 'watchSND'],
    ['tense', 'tenseSND'],
    ['sob', 'sobbingSND'],
  ] as const)
    if (!label.includes(word)) game.stopSound(handle)
}
