// Hearts that rise from her when she laughs.
import type { Layer, Library, Point } from '../../stage/symbol'

const heart: Layer = { show: 'Mc_Baloon11', at: [-1, 0.7], scale: [0.145, 0.111], turn: -25 }

export const hearts: Library = {
  /** Two hearts rise to the left, one after the other, swinging as they grow, and fade. */
  Heart001: {
    frames: 60,
    layers: [
      {
        ...heart,
        keys: {
          14: { at: [-50.3, -50.6], scale: [0.26, 0.2], turn: -62 },
          29: { at: [-106.6, -116.7], scale: [0.42, 0.33], turn: -3 },
          43: { at: [-101.5, -193.4], scale: [0.28, 0.22], turn: -14, alpha: 0.512 },
          59: { at: [-161, -243.3], scale: [0.14, 0.11], turn: -50, alpha: 0 },
        },
      },
      {
        ...heart,
        on: [7],
        keys: {
          21: { at: [-30.9, -42.1], scale: [0.26, 0.2], turn: -62 },
          36: { at: [-100.3, -81], scale: [0.28, 0.22], turn: -45 },
          50: { at: [-96.8, -167.8], turn: 6, alpha: 0.512 },
          59: { at: [-161, -243.3], scale: [0.14, 0.11], turn: -50, alpha: 0 },
        },
      },
    ],
  },
}

const rising = (at: Point, scale: number, turn: number, toTheRight = false): Layer => ({
  show: 'Heart001',
  at,
  scale,
  turn,
  skew: [0, toTheRight ? 180 : 0],
})

/** They float about the face of the girl seen from the front. */
export const heartsAroundHer: readonly Layer[] = [
  rising([-52, 0], 0.62, 0),
  rising([54, 2], 0.62, 0, true),
  rising([-24, 18], 0.45, -30),
  rising([30, 18], 0.45, 30, true),
]

/** For the greatest joy they are larger, and start beside her cheeks. */
export const heartsOfJoy: readonly Layer[] = [
  rising([-92, 6], 1.1, 4),
  rising([92, 6], 1.1, -4, true),
  rising([-66, 34], 0.9, -34),
  rising([66, 34], 0.9, 34, true),
]
