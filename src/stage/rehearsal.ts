// Warms up a scene before it opens: decoding its images and computing its filters would make its first frame slow.
import type { Clip } from './clip'
import type { Matrix } from './matrix'
import { Stroke } from './pen'

/** The screen that stands may just have opened, and has enough to do for so many drawings. */
const rest = 8
/** About so many pixels are unpacked for one drawing. */
const share = 150_000

/** The same mark, shrunk to fill the first pixel of the canvas and too faint to be seen. */
function speck({ mark }: Stroke) {
  const [left, top, right, bottom] = mark.reach
  const [across, down] = [1 / (right - left || 1), 1 / (bottom - top || 1)]
  return new Stroke(mark, Float64Array.of(across, 0, 0, down, -left * across, -top * down), 0.01, null)
}

/** All that the clip would draw, as specks, a few for each drawing. */
export function* rehearsal(clip: Clip, world: Matrix): Generator<Stroke[], undefined> {
  for (let i = 0; i < rest; i++) yield []
  let specks: Stroke[] = []
  let pixels = 0
  for (const part of clip.children) {
    const strokes: Stroke[] = []
    part.putDown(strokes, world, 1, null)
    for (const stroke of strokes) {
      const [left, top, right, bottom] = stroke.mark.reach
      specks.push(speck(stroke))
      pixels += (right - left) * (bottom - top)
      if (pixels < share) continue
      yield specks
      specks = []
      // A slow device catches its breath, the longer the larger the picture was.
      for (; pixels >= share; pixels -= share) yield []
    }
  }
  yield specks
}
