// How things come and go: they spring up from small, stretch, squash and stand; later they shrink straight back.
import { type Key, type Layer, type Placement, type Point, rest } from '../stage/symbol'
import { merged } from './families'

interface PopIn {
  /** The frame on which it stands: 15, if left out. It is stretched 8 frames before and squashed 4 frames before. */
  stands?: number
  /** It waits until this frame before it shrinks. */
  until?: number
  /** The last frame that has it, small again. It stays, if left out. */
  gone?: number
  /** Where it comes from and goes to. What is left out is as it stands, but a fifth of the size. */
  from?: Placement
  /** How far it shoots above its place. */
  hop?: number
  /** Squashed first and stretched then, so that neighbours do not bounce in step. */
  wideFirst?: true
}

const tall: Point = [0.93, 1.12]
const wide: Point = [1.12, 0.93]

/** The layer, written as it stands, pops in. Its own `on` holds, and its own keys are laid over those of the bounce. */
export function popIn({ keys: own, ...layer }: Layer, { stands = 15, until, gone, from, hop = 0, wideFirst }: PopIn = {}): Layer {
  const { at = [0, 0], scale = 1, turn = 0, skew = [0, 0], alpha = 1 } = layer
  const [width, height] = typeof scale === 'number' ? [scale, scale] : scale
  const bounced = ([across, down]: Point, up: number): Key => ({
    at: [at[0], at[1] - up],
    scale: [width * across, height * down],
    turn,
    skew,
    alpha,
  })
  const keys: Record<number, Key> = {
    [stands - 8]: bounced(wideFirst ? wide : tall, hop),
    [stands - 4]: bounced(wideFirst ? tall : wide, -hop / 3),
    [stands]: bounced([1, 1], 0),
  }
  if (until) keys[until] ??= {}
  if (gone) keys[gone] = rest
  return { on: [0, gone], ...layer, scale: [width / 5, height / 5], ...from, keys: merged(keys, own) }
}
