// The water on her face, about the point between her eyes and her nose: drops that stay, and drops that run down her cheeks.
import type { Key, Layer, Library, Placement } from '../../../stage/symbol'

const falling: Placement = { at: [0, 0], scale: 1.7, turn: 0 }
const fallen: Key = { at: [0, 42], scale: [1.5, 2.3], alpha: 0.25, ease: -0.7 }

const runs = (show: string, x: number, y: number): Layer => ({ show, follow: 0, once: true, at: [x, y], skew: [0, x < 0 ? 0 : 180] })

export const waterDrops: Library = {
  waterdrop: {
    frames: 41,
    layers: [
      { show: 'w1', at: [-62, -8], scale: 0.7 },
      { show: 'w4', at: [62, -8], scale: 0.7 },
      { show: 'w23', at: [-42, 30], scale: 0.62 },
      { show: 'w3', at: [42, 30], scale: 0.62 },
      { show: 'w5', at: [0, -22], scale: 0.7 },
      runs('dropanimation', -30, 32),
      runs('dropanimation', 32, 32),
      runs('dropanimationcopy', -58, 18),
      runs('dropanimationcopy', 8, 50),
    ],
  },
  /** It gathers until it is heavy enough to fall. */
  dropanimation: {
    frames: 41,
    layers: [{ show: 'Symbol53', at: [-14, -20], turn: -35, alpha: 0.328, keys: { 24: { ...falling, alpha: 1 }, 40: fallen } }],
  },
  dropanimationcopy: { frames: 19, layers: [{ show: 'Symbol53', on: [0, 14], ...falling, alpha: 0.8, keys: { 14: fallen } }] },
}
