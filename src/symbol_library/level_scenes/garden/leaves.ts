// The leaves that the dust storm blows about and leaves behind.
import type { Layer, Library, Point } from '../../../stage/symbol'
import { pieces, records } from '../../families'

/**
 * Takes 47 off the saturation and sets nothing else; the darker laf_5 below goes by brightness
 * instead.
 */
const pale = { adjust: { saturation: -47 } }
/**
 * Picture and filter go together, since the leaf is spread both into the flight leaf_3 and into
 * the leaves lying in scene.ts; a change here shows in both. It carries no place, size or turn, so
 * each user adds its own.
 */
export const paleLeaf = { show: 'mc_leaf_3', filter: pale } as const

/** Across the garden in twenty frames, with one full turn. */
const flight = ({ from, to, turns, ...leaf }: Layer & { from: Point; to: Point; turns: 360 | -360 }) => ({
  frames: 20,
  layers: [{ ...leaf, at: from, keys: { 19: { at: to, turn: (leaf.turn ?? 0) + turns } } }],
})

/**
 * Each flight ends as it began, one full turn on: leaf_3 starts at 153.8 and its key on frame 19,
 * the last of twenty, stands at 153.8 - 360 = -206.2. In drgerty and laf_5 the turn of -113.7
 * nearly undoes the 114.5 inside mc_leaf_2. The follow numbers of leaf_1 are starting points
 * within those twenty frames, so they belong below 20.
 */
export const leaves: Library = {
  ...pieces({
    leaf_13: { show: 'Bitmap29', at: [10.4, -30.3], scale: 0.941, turn: 76.7 },
    mc_leaf_2: { show: 'Bitmap30', at: [16.9, -17.5], scale: 0.632, turn: 114.5 },
    mc_leaf_3: { show: 'Bitmap28', at: [-12, -9], scale: 0.598 },
    drgerty: { show: 'mc_leaf_2', scale: 0.8, turn: -113.7 },
    laf_5: { show: 'mc_leaf_2', scale: 0.64, turn: -113.7, filter: { adjust: { brightness: -48 } } },
  }),
  ...records(
    {
      mc_leaf: { show: 'leaf_13', from: [-252, 193.7], to: [480.6, -462.2], turns: 360 },
      leaf_3: { ...paleLeaf, scale: 1.742, turn: 153.8, from: [0, 0], to: [-761.9, 7], turns: -360 },
      leaf_7: { show: 'laf_5', from: [113.3, -5.6], to: [-687.7, -19.5], turns: -360 },
      leaf_9: { show: 'mc_leaf_2', scale: 0.754, skew: [69.7, -110.3], from: [0, 0], to: [-802.4, -9.8], turns: 360 },
      leaf_12: { show: 'drgerty', from: [619.3, 63], to: [-146.8, 35], turns: -360 },
    },
    flight,
  ),
  // Eleven flights, each at another point of its way.
  leaf_1: {
    frames: 20,
    layers: [
      { show: 'mc_leaf', follow: 3, at: [69.4, -155], turn: -143.5 },
      { show: 'mc_leaf', follow: 15, at: [85.9, -234.7], turn: -143.5 },
      { show: 'mc_leaf', follow: 3, at: [114.4, 107.8], scale: 0.81, turn: -137.7, pivot: [5.9, 1.9] },
      { show: 'leaf_9', follow: 8, at: [359.1, -7.2] },
      { show: 'leaf_9', follow: 7, at: [431.9, -88.1] },
      { show: 'leaf_3', follow: 0, at: [368.7, -306.1] },
      { show: 'leaf_3', follow: 0, at: [368.7, 207.6] },
      { show: 'leaf_3', follow: 17, at: [368.7, -100.6] },
      { show: 'leaf_12', follow: 16, at: [-229.1, -111.4] },
      { show: 'leaf_12', follow: 11, at: [-235, 32.2] },
      { show: 'leaf_7', follow: 0, at: [255.1, 56.7] },
    ],
  },
}
