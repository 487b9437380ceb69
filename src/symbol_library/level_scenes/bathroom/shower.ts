// The hand shower: lying on the counter, carried, and pouring.
import { type Drawing, type Layer, type Library, type Point, touchShape } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'

/** Where the water is that left the rose at `across`, from 0 to 1, and has come `along` so much of its way into her hands. */
function water(across: number, along: number): Point {
  const [x, y] = [-38 + 48 * across, -11 + 30 * across]
  const [endX, endY] = [-94 + 44 * across, 68]
  return [x + (endX - x) * along * (1.3 - 0.3 * along), y + (endY - y) * along]
}

const jet = (across: number, from = 0, to = 1) => [0, 1, 2, 3, 4, 5, 6].map(i => water(across, from + ((to - from) * i) / 6))
const through = (points: readonly Point[]) => `M${points.map(point => point.map(at => at.toFixed(1))).join(' ')}`

const holes = [0, 0.25, 0.5, 0.75, 1]
const flowFrames = 6

/** Lights run down the jets, two in each, and no jet in step with its neighbour. */
const glints = (frame: number): Drawing => ({
  path: holes
    .flatMap((across, i) =>
      [0, 0.5].map(ahead => {
        const along = (frame / flowFrames / 2 + ahead + 0.31 * i) % 1
        return through(jet(across, along, Math.min(1, along + 0.17)))
      }),
    )
    .join(''),
  stroke: '#fff',
  width: 3.5,
})

export const shower: Library = {
  hand_shower: {
    layers: [
      { show: '_55', at: [-70, -86], scale: 0.67 },
      { show: '_56', at: [-72, -117], scale: 0.67 },
      // Beside its thin handle, too.
      { draw: touchShape(-62, -120, 96, 200) },
    ],
  },

  /** Dry on frame 0, pouring on frame 1. */
  hand_shower_2: {
    frames: 2,
    layers: [
      { show: 'waterflow_side', on: [1] },
      { show: 'Bitmap121', at: [67.4, 50.7] },
      { show: 'Bitmap122', at: [-49, -56] },
    ],
    scripts: { 0: stop },
  },

  // The stream is drawn, for pictures of it would be soft at this size.
  waterflow_side: {
    frames: flowFrames,
    layers: [
      { draw: { path: `${through([...jet(0), ...jet(1).reverse()])}z`, fill: '#A9E2FB', alpha: 0.45 } },
      { draw: { path: holes.map(across => through(jet(across))).join(''), stroke: '#58B7E6', width: 5, alpha: 0.8 } },
      ...Array.from({ length: flowFrames }, (_, frame): Layer => ({ draw: glints(frame), on: [frame, frame] })),
      { show: 'water_side', at: [-108, 58], scale: 3, turn: 30 },
      { show: 'water_side', at: [-36, 60], scale: 3, skew: [-25, 155] },
    ],
  },
  /** Drops that leap from her hands. */
  water_side: {
    frames: 4,
    layers: [
      { show: 'Bitmap66', on: [0, 1], at: [-12, -9], scale: 0.67 },
      { show: 'Bitmap67', on: [2], at: [-12, -9], scale: 0.67 },
    ],
  },
}
