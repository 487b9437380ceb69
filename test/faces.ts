import { Clip } from '../src/stage/clip'
import type { Part } from '../src/stage/part'

/** Whether a figure, or who is in a close-up, shows a frown. */
export const frowns = (part: Part): boolean =>
  part instanceof Clip && part.children.some(child => (child.name === 'frown' ? (child as Clip).currentFrame === 0 : frowns(child)))
