import { Clip } from '../src/stage/clip'
import type { Part } from '../src/stage/part'

/** The closed mouth of a figure or of who is in a close-up: "smile", "frown" or, between them, "straight". None, if it is open. */
export function mouthOf(part: Part): string | undefined {
  if (!(part instanceof Clip)) return undefined
  if (/^(smile|frown)$/.test(part.name)) return part.currentFrame ? 'straight' : part.name
  // In a close-up others can stand behind her.
  return part.children.map(mouthOf).findLast(found => found)
}
