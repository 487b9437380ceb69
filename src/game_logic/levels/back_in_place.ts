// A thing that somebody has used goes back to its place in the room.
import { type Ease, eases, type Goal } from '../../stage/clock'
import { Part } from '../../stage/part'
import type { Story } from '../level_player/story'

/** It flies there `from` where it was used, in a low arc unless its `fall` is another. */
export function backInPlace({ game }: Story, thing: string, { y, ...from }: Goal & { y: number }, fall: Ease = eases.backIn) {
  const part = game.part(thing, Part)
  part.visible = true
  game.clock.moveFrom(part, from, 330)
  game.clock.moveFrom(part, { y }, 330, fall)
}
