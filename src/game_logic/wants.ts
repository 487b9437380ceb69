// What the characters want: a bubble shows it.
import type { GameCore } from './game'
import { waitPatiently } from './impatience'
import type { Want } from './level'
import type { Who } from './state'

const bubbles = { H: 'bubbleH', M: 'bubbleM', D: 'bubbleD' } as const

/** Ticks from a want to its bubble. */
const bubbleDelay = { H: 30, M: 30, D: 15 }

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
