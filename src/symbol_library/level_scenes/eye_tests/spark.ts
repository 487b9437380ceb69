// The flash and the stars over Nuvi's eyes when her tears are wiped away.
import { ellipse, type Layer, type Library, mirrored, type Placement, type Point } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { pieces, records } from '../../families'

/** A star shoots off on this frame, slows down, shrinks and fades. */
const shootingStar = (launch: number, from: Point, to: Point): Layer => ({
  show: 'glow_Star',
  on: [launch, launch + 12],
  at: from,
  scale: 1.6,
  keys: {
    [launch + 6]: { at: [from[0] + 0.72 * (to[0] - from[0]), from[1] + 0.72 * (to[1] - from[1])], scale: 1.3, ease: 0.5 },
    [launch + 12]: { at: to, scale: 1, alpha: 0 },
  },
})

/** One burst from each eye, the second the mirror image of the first. */
const bursts: readonly Placement[] = [{ at: [26, 0] }, { at: [-26, 0], skew: mirrored }]

/** It starts small at the rim of the eye and flies away from her face: whatever lay on her eyes would look like more dust. */
function sticker(show: string, degrees: number, far: number): Layer {
  const out = (by: number): Point => [by * Math.cos((degrees * Math.PI) / 180), by * Math.sin((degrees * Math.PI) / 180)]
  return {
    show,
    at: out(26),
    scale: 0.3,
    keys: { 11: { at: out(far), scale: 1, turn: 60, ease: 1 }, 19: { at: out(far + 8), scale: 0.1, turn: 110 } },
  }
}

/** One star in eight sizes, each with its direction and how far it flies. */
const stickers = {
  staregreen: [1.1, -84, 70],
  staryellow1: [0.6, -64, 52],
  starerow: [0.9, -46, 88],
  starecerilone: [0.6, -26, 62],
  starey: [1.2, -8, 92],
  srarepink: [0.6, 12, 64],
  stareyellow: [1, 30, 84],
  stareblue: [0.7, 54, 62],
} as const

export const spark: Library = {
  mc_effect_glow_Starmain: {
    frames: 26,
    labels: { blank: 25 },
    layers: [
      { show: 'glow_Glow3', on: [0, 7], scale: 0.536, alpha: 0, keys: { 3: { alpha: 0.75 }, 5: { alpha: 0.5 }, 7: { alpha: 0 } } },
      { show: 'glow_Star2', follow: 0, on: [0, 19] },
    ],
    scripts: { 24: [stop, call('sparkAnimDone')], 25: stop },
  },
  glow_Star2: {
    frames: 20,
    layers: [
      ...bursts.map((place): Layer => ({ show: 'mcParticleInternalewrwe', ...place })),
      shootingStar(0, [-7.4, -48], [-48, -108.9]),
      shootingStar(0, [38.5, -12.8], [109.1, 7.3]),
      shootingStar(2, [13.1, 5.3], [22.8, 77.7]),
      shootingStar(2, [-11.6, -40.1], [-66.1, -89.1]),
      shootingStar(4, [37, -34.5], [104.1, -63.6]),
      shootingStar(4, [-4.2, 5.7], [-36.5, 71.4]),
      shootingStar(6, [31.8, -38.8], [89.6, -83.6]),
      shootingStar(7, [-19.1, -23.8], [-92, -27.2]),
    ],
  },
  mcParticleInternalewrwe: { frames: 20, layers: Object.entries(stickers).map(([show, [, degrees, far]]) => sticker(show, degrees, far)) },
  ...records(stickers, ([scale]) => ({
    layers: [
      { show: 'stickerGlow', scale },
      { show: 'Bitmap96', scale, pivot: [11, 11] },
    ],
  })),
  glow_Star: { frames: 20, layers: [{ show: 'glow_Star1', keys: { 19: { turn: 143.1 } } }] },

  ...pieces({
    glow_Glow3: {
      draw: {
        path: ellipse(0, 0, 69.5),
        fill: {
          from: [0, 0],
          to: [0, 0],
          radius: 69.5,
          colours: [
            [0, '#FFFFFFA1'],
            [0.44, '#FFFFFF'],
            [1, '#FFFFFF00'],
          ],
        },
      },
      scale: [1, 0.57],
    },
    glow_Star1: { show: 'Bitmap97', at: [-7, -8] },
    stickerGlow: { show: 'Bitmap96', pivot: [11, 11], filter: { colour: '#ffffff', blur: [8, 8] } },
  }),
}
