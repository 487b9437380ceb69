// The dust storm of level 1: a whirl of sand comes over the lawn, leaves and dust fly, and a veil hides the garden while it changes.
import { type Key, type Library, rectangle } from '../../stage/symbol'
import { call, play, stop } from '../../stage/verbs'

/** The whirl's way: frame, where its foot stands, and its size. */
const way = [
  [0, 4.1, 12, 0.102],
  [15, -59, 17.7, 0.234],
  [24, -96.6, 23.9, 0.314],
  [33, -133.6, 32.5, 0.394],
  [42, -169, 45.3, 0.474],
  [51, -202.6, 61.7, 0.554],
  [60, -232.8, 84.7, 0.634],
  [66, -227.5, 97.2, 0.688],
  [75, -190.2, 91.6, 0.767],
  [93, -116.3, 100.9, 0.927],
  [98, -144.3, 109.6, 1.032],
  [140, -379.7, 181.6, 1.896],
  [158, -643.6, 246.2, 2.407],
] as const

export const dustStorm: Library = {
  tornado_3: {
    frames: 183,
    labels: { blank: 182 },
    layers: [
      {
        show: 'sandstom',
        on: [0, 158],
        pivot: [27.3, 118.8],
        keys: Object.fromEntries(way.map(([frame, x, y, scale]): [number, Key] => [frame, { at: [x, y], scale }])),
      },
      // The swing tree, as long as the storm stands before it.
      { show: 'tree_2', held: 0, on: [86, 180], at: [-207.2, -115] },
      // The leaves come fast and go slowly.
      {
        show: 'leaf_1',
        on: [101, 180],
        follow: 8,
        pace: 9 / 7,
        at: [-371.4, 38.4],
        alpha: 0,
        keys: { 129: { alpha: 1, follow: 44, pace: 1 }, 162: { follow: 77, pace: 4 / 9 }, 180: { alpha: 0 } },
      },
      { show: 'dust', on: [101, 180], at: [90.8, 2.3], alpha: 0, keys: { 129: { alpha: 1 }, 162: {}, 180: { alpha: 0 } } },
      {
        draw: { path: rectangle(-808.9, -288.7, 838.5, 581.1), fill: '#775743' },
        on: [140, 171],
        alpha: 0,
        keys: { 157: { alpha: 1 }, 162: {}, 171: { alpha: 0 } },
      },
    ],
    scripts: {
      0: stop,
      86: call('soilAnim'),
      144: play('SwishTwo'),
      159: call('frameChangeDone'),
      181: [stop, call('tornadoAnimDone')],
      182: stop,
    },
  },

  // Three pictures in turn, one of them stretched now and then.
  sandstom: {
    frames: 8,
    layers: [
      {
        show: 'Bitmap33_1',
        on: [
          [0, 0],
          [3, 3],
          [7, 7],
        ],
        at: [-78, -122],
        scale: 0.85,
        keys: { 3: { at: [-78, -134], scale: [0.85, 0.892], jump: true }, 7: { at: [-78, -122], scale: 0.85, jump: true } },
      },
      {
        show: 'Bitmap34',
        on: [
          [1, 1],
          [6, 6],
        ],
        at: [-79, -122],
        scale: 0.85,
      },
      {
        show: 'Bitmap35',
        on: [
          [2, 2],
          [4, 5],
        ],
        at: [-79, -124],
        scale: 0.85,
      },
    ],
  },

  // The strip repeats itself after the seven steps that it slides.
  dust: {
    frames: 7,
    layers: [
      {
        show: 'Bitmap1',
        at: [-325.8, -39.4],
        scale: [0.7333, 4.736],
        skew: [0, 180],
        pivot: [1921.9, 51],
        alpha: 0.42,
        keys: { 6: { at: [-1309.9, -39.4] } },
      },
    ],
  },
}
