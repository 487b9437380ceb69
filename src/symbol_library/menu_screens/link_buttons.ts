// The five link buttons, which stand at the same places on every screen and in every level.
import { type Layer, type Library, type Point, roundedRectangle } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'

export const linkButtons: readonly Layer[] = [
  { name: 'BtnFacebook', show: 'Symbol30copy', at: [38.8, 35] },
  { name: 'BtnYouTube', show: 'Symbol9copy', at: [114.8, 35.2], pivot: [0.2, 0.2] },
  { name: 'BtnBrand', show: 'Symbol1copy2', at: [650.1, 35.1], scale: 0.9, pivot: [0.1, 0.1], button: { over: 1, down: 2, hit: 3 } },
  { name: 'fullScreenBtn', show: 'Symbol19copy', at: [190.3, 35] },
  { name: 'moreBtn', show: 'moreGamescopynuviGames', at: [48.8, 433.8], scale: [0.741, 0.733] },
]

export const isLinkButton = (name: string) => linkButtons.some(button => button.name === name)

const spark = 'M0 -6L1.6 -1.6L6 0L1.6 1.6L0 6L-1.6 1.6L-6 0L-1.6 -1.6Z'

/** Where the sparks fly, from the first frame to the last. */
const sparks: readonly (readonly [from: Point, to: Point])[] = [
  [
    [19.5, 54.7],
    [23.8, 89.4],
  ],
  [
    [-9.5, 61.8],
    [-34.9, 91.1],
  ],
  [
    [48.3, 41.1],
    [90, 87.1],
  ],
  [
    [42.2, -2.2],
    [94.2, 10.6],
  ],
  [
    [7.5, 29.4],
    [-16.5, 5.1],
  ],
  [
    [3.2, -5.3],
    [-8, -45],
  ],
  [
    [30.3, -29.9],
    [41.2, -36.4],
  ],
  [
    [-26.5, 13.2],
    [-52.6, -19.1],
  ],
]

/** The outline of the picture's drawing: the shimmer stays on it. */
const badge = roundedRectangle(2, -34, 157, 40, 20)

export const linkButtonParts: Library = {
  moreGamescopynuviGames: { layers: [{ show: 'FlowerLogo', at: [-65.5, -73.4], scale: 0.462 }] },

  // The badge with the game's name: plain, under the pointer, pressed, and the shape that takes the press.
  Symbol1copy2: {
    frames: 4,
    layers: [
      {
        show: 'lim1',
        at: [-161.5, -36.5],
        on: [
          [0, 0],
          [2, 3],
        ],
      },
      { show: 'lim2', at: [-162, -37], on: [1, 1] },
      { show: 'Mc_logoTotal_Linkcopynw', at: [-56.3, -2], pivot: [-12, 5.9], on: [1, 1], mask: badge },
    ],
  },
  Mc_logoTotal_Linkcopynw: {
    frames: 57,
    layers: [
      {
        show: 'mcParticleInternal_linknw',
        at: [36, -3.4],
        scale: 0.618,
        turn: 11.2,
        keys: { 26: { at: [173.8, -9.4] }, 56: { at: [36, -3.4] } },
      },
    ],
  },
  mcParticleInternal_linknw: {
    frames: 14,
    layers: sparks.map(([from, to]) => ({ draw: { path: spark, fill: '#fff' }, at: from, keys: { 13: { at: to, turn: 90 } } })),
  },

  // Promotion pictures come over the network, if at all.
  Symbol30copy: { layers: [], scripts: { 0: answerAsOne } },
  Symbol9copy: { layers: [], scripts: { 0: answerAsOne } },

  Symbol19copy: {
    layers: [
      { name: 'fullScreen2', show: 'Symbol22copy', at: [-0.5, 0.3] },
      { name: 'fullScreen1', show: 'Symbol4_1', at: [0.1, 0.2] },
    ],
    scripts: { 0: answerAsOne },
  },
  Symbol4_1: { layers: [{ show: 'Bitmap31', at: [-31, -30.5], scale: 0.5 }] },
  Symbol22copy: { layers: [{ show: 'Bitmap61_1', at: [-31.5, -30.2], scale: 0.5 }] },
}
