// The flash and the stars over Nuvi's eyes when her tears are wiped away.
import { ellipse, type Layer, type Library, type Placement, type Point } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { pieces } from '../../families'

/** A star shoots off on this frame, slows down, shrinks and fades. */
const shootingStar = (launch: number, from: Point, to: Point): Layer => ({
  show: 'glow_Star',
  on: [launch, launch + 12],
  at: from,
  scale: 2,
  keys: {
    [launch + 6]: { at: [from[0] + 0.72 * (to[0] - from[0]), from[1] + 0.72 * (to[1] - from[1])], scale: 1.3, ease: 0.5 },
    [launch + 12]: { at: to, scale: 1, alpha: 0 },
  },
})

const bursts: readonly Placement[] = [
  { at: [22.8, -21.9], scale: [0.71, 1.297], skew: [123.2, 115] },
  { at: [36.5, 6.4], skew: [-36.1, -5.3] },
  { at: [46.4, 49.9], scale: [1.216, 0.814], skew: [173.8, -158.1] },
  { at: [-51.7, -1.2], scale: [0.739, 1.411], skew: [-58.7, -71.4] },
]

const sticker = (show: string, from: Point, to: Point): Layer => ({ show, at: from, keys: { 13: { at: to, scale: 0.3 } } })

export const spark: Library = {
  mc_effect_glow_Starmain: {
    frames: 26,
    labels: { blank: 25 },
    layers: [
      { show: 'glow_Glow3', on: [0, 7], scale: 0.536, alpha: 0, keys: { 3: { alpha: 0.75 }, 5: { alpha: 0.5 }, 7: { alpha: 0 } } },
      { show: 'glow_Star2', follow: 0, on: [0, 19], at: [-8.4, 6.3], scale: 0.441 },
    ],
    scripts: { 24: [stop, call('sparkAnimDone')], 25: stop },
  },
  glow_Star2: {
    frames: 20,
    layers: [
      ...bursts.map((place): Layer => ({ show: 'mcParticleInternalewrwe', on: [0, 12], ...place, keys: { 7: {}, 13: { alpha: 0 } } })),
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
  mcParticleInternalewrwe: {
    frames: 14,
    layers: [
      sticker('staregreen', [-26.5, 13.2], [-84.3, -37.4]),
      sticker('staryellow1', [30.3, -29.9], [44.1, -53.9]),
      sticker('starerow', [3.2, -5.3], [-29.1, -54.2]),
      sticker('starecerilone', [7.5, 29.4], [-71.8, -21.5]),
      sticker('starey', [47.6, -3.5], [103.5, -31.9]),
      sticker('srarepink', [48.3, 41.1], [124.6, 8.3]),
      sticker('stareyellow', [-9.5, 61.8], [-60.2, 31.4]),
      sticker('stareblue', [19.5, 54.7], [37.5, 101.1]),
    ],
  },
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

    // One star, seen in eight ways.
    staregreen: { show: 'Bitmap96', at: [22.8, -12.6], scale: [1.974, 1.302], skew: [114.1, 118.6] },
    staryellow1: { show: 'Bitmap96', at: [-7.9, -13.7], scale: [0.994, 0.895], skew: [12.5, 23.9] },
    starerow: { show: 'Bitmap96', at: [-18.6, 2.1], scale: [1.303, 0.967], skew: [-47.4, -40.4] },
    starecerilone: { show: 'Bitmap96', at: [20, -1.5], scale: [0.946, 1.272], skew: [112.3, 138.5] },
    starey: { show: 'Bitmap96', at: [-23.4, -0.1], scale: [1.599, 1.293], skew: [-42.9, -35.2] },
    srarepink: { show: 'Bitmap96', at: [-17.4, 22.6], scale: [1.946, 1.587], skew: [-96.1, -88.4] },
    stareyellow: { show: 'Bitmap96', at: [-11, -11] },
    stareblue: { show: 'Bitmap96', at: [20.8, 2.6], scale: [1.492, 1.159], skew: [142.3, 152.2] },
  }),
}
