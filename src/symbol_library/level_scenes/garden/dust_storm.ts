// The dust storm of level 1: a whirl of sand comes over the lawn, leaves and dust fly, and a veil hides the garden while it changes.
import { type Key, type Layer, type Library, mirrored, rectangle } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { flipBook, pieces } from '../../families'

/** The whirl's way: frame, where its foot stands, and its size. It rises beside the trunk of the tree, which is nearer. */
const way = [
  [0, -38, 66, 0.05],
  [15, -55.4, 70.2, 0.45],
  [24, -93, 76.4, 0.603],
  [33, -130, 85, 0.756],
  [42, -165.4, 97.8, 0.91],
  [51, -199, 114.2, 1.063],
  [60, -229.2, 137.2, 1.217],
  [66, -223.9, 149.7, 1.32],
  [75, -186.6, 144.1, 1.472],
  [93, -112.7, 153.4, 1.78],
  [98, -140.7, 162.1, 1.98],
  [140, -376.1, 234.1, 3.64],
  [158, -640, 298.7, 4.62],
] as const

/** The pictures of the whirl. */
const first: Layer = { show: 'Bitmap33_1', at: [-78, -122], scale: 0.85 }
const second: Layer = { show: 'Bitmap34', at: [-79, -122], scale: 0.85 }
const third: Layer = { show: 'Bitmap35', at: [-79, -124], scale: 0.85 }

export const dustStorm: Library = {
  // What happens in the garden while the storm passes ...
  tornado_3: {
    frames: 183,
    labels: { blank: 182 },
    layers: [{ show: 'tornadocopy', follow: 0, once: true, on: [0, 181], at: [-3.6, -52.5] }],
    scripts: {
      0: stop,
      86: call('soilAnim'),
      144: play('SwishTwo'),
      159: call('frameChangeDone'),
      181: [stop, call('tornadoAnimDone')],
      182: stop,
    },
  },

  // ... and what is seen of it.
  tornadocopy: {
    frames: 182,
    layers: [
      {
        show: 'tornado_1',
        on: [0, 158],
        keys: Object.fromEntries(way.map(([frame, x, y, scale]): [number, Key] => [frame, { at: [x, y], scale }])),
      },
      // As long as the storm stands before the swing tree.
      { show: 'tree_3', on: [86, 180], at: [-203.6, -62.5] },
      // The leaves come fast and go slowly.
      {
        show: 'leaf_1',
        on: [101, 180],
        follow: 8,
        pace: 9 / 7,
        at: [-367.8, 90.9],
        alpha: 0,
        keys: { 129: { alpha: 1, follow: 44, pace: 1 }, 162: { follow: 77, pace: 4 / 9 }, 180: { alpha: 0 } },
      },
      { show: 'dust', on: [101, 180], at: [94.4, 54.8], alpha: 0, keys: { 129: { alpha: 1 }, 162: {}, 180: { alpha: 0 } } },
      {
        show: 'dust_patch_1',
        on: [140, 171],
        at: [-405.3, 54.3],
        alpha: 0,
        keys: { 157: { alpha: 1 }, 162: {}, 171: { alpha: 0 } },
      },
    ],
  },
  ...pieces({
    tornado_1: { show: 'sandstom', at: [-14.2, -61.9], scale: 0.521 },
    tree_3: { show: 'tree_2', held: 0 },
    dust_patch: { draw: { path: rectangle(-400, -290.5, 838.5, 581.1), fill: '#775743' } },
    dust_patch_1: { show: 'dust_patch' },
    fdfsdfsdg: { show: 'Bitmap1', at: [-1290, -49], scale: [0.8727, 0.826], hazy: true },
    mc_clowd_01: { show: 'fdfsdfsdg', at: [61.6, 81.6], alpha: 0.42 },
    // The haze that it leaves behind.
    mc_clowd_01copy: { show: 'Bitmap27', at: [924.5, -31], scale: [1.474, 0.227], skew: mirrored },
  }),

  // Three pictures in turn, one of them stretched now and then.
  sandstom: flipBook(8, [first, second, third, { ...first, at: [-78, -134], scale: [0.85, 0.892] }, third, third, second, first]),

  // The strip repeats itself after the seven steps that it slides.
  dust: {
    frames: 7,
    layers: [
      {
        show: 'mc_clowd_01',
        at: [-325.8, -39.4],
        scale: [0.84, 5.734],
        skew: mirrored,
        pivot: [449.4, 74.7],
        keys: { 6: { at: [-1309.9, -39.4] } },
      },
    ],
  },
}
