// What the characters want: a bubble shows it.
import { Clip } from '../../stage/clip'
import type { GameCore } from '../game'
import type { Character } from '../state'
import type { Want } from './level'

const bubbleOf = ({ letter }: Character) => `bubble${letter}`

export const whose = ({ state }: GameCore, { who = 'nuvi' }: Want): Character => state.characters[who]

/** Gives a character a want. Its bubble opens after a moment, or at once if the player has the thing in the hand already. */
export function setWant(game: GameCore, name: string, want: Want) {
  const character = whose(game, want)
  character.want = name
  character.waited = null
  if (!want.at) return
  const bubble = game.part(bubbleOf(character))
  ;[bubble.x, bubble.y] = want.at
  bubble.scaleX = want.mirrored ? -1 : 1
  bubble.scaleY = want.upsideDown ? -1 : 1
  bubble.part('hint').stopAt(name)
  if (want.press) character.bubbleDue ??= 0
  else bubble.stopAt('canAct')
}

/** The player has acted on the want. */
export function closeWant(game: GameCore, character: Character) {
  character.waited = null
  game.state.currentStep!.find(bubbleOf(character), Clip)?.stopAt(0)
}

export function countTowardsBubble(game: GameCore, character: Character) {
  if (character.bubbleDue === null) return
  const bubble = game.part(bubbleOf(character))
  if (bubble.currentFrame !== 0 || ++character.bubbleDue < character.bubbleDelay) return
  character.bubbleDue = null
  bubble.playFrom(1)
}
