// What the characters want: a bubble shows it.
import { Clip } from '../../stage/clip'
import type { GameCore } from '../game'
import type { Who } from '../state'
import { waitPatiently } from './impatience'
import type { Want } from './level'

const bubbles = { H: 'bubbleH', M: 'bubbleM', D: 'bubbleD' } as const

/** Ticks from a want to its bubble. */
const bubbleDelay = { H: 30, M: 30, D: 15 }

const bubbleOf = (game: GameCore, who: Who) => game.state.currentStep?.find(bubbles[who], Clip)

export const whose = ({ who = 'H' }: Want) => who

/** Gives a character a want. Its bubble opens after a moment, or at once if the player has the thing in the hand already. */
export function setWant(game: GameCore, name: string, want: Want) {
  const { state } = game
  const who = whose(want)
  state[`nextAction${who}`] = name
  waitPatiently(game, who)
  if (!want.at) return
  const bubble = game.part(bubbles[who])
  ;[bubble.x, bubble.y] = want.at
  bubble.scaleX = want.mirrored ? -1 : 1
  bubble.scaleY = want.upsideDown ? -1 : 1
  bubble.part('hint').stopAt(name)
  if (want.press) state[`showBubble${who}`] = true
  else bubble.stopAt('canAct')
}

/** The player has acted on the want. */
export function closeWant(game: GameCore, who: Who) {
  waitPatiently(game, who)
  bubbleOf(game, who)?.stopAt(0)
}

export function countTowardsBubble(game: GameCore, who: Who) {
  const { state } = game
  if (!state[`showBubble${who}`]) return
  const bubble = bubbleOf(game, who)
  if (bubble?.currentFrame !== 0) return
  state[`bubbleCnt${who}`]++
  if (state[`bubbleCnt${who}`] < bubbleDelay[who]) return
  state[`showBubble${who}`] = false
  state[`bubbleCnt${who}`] = 0
  bubble.playFrom(1)
}
