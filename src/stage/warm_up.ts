// Warms up a scene before it opens: decoding its images and computing its filters would make its first frame slow.
import type { Clip } from './clip'
import { apply, type Matrix, unmoved } from './matrix'
import { DrawCommand } from './renderer'
import { rectangle } from './symbol'

/** The screen that stands may just have opened, and has enough to do for so many drawings. */
const rest = 8
/** About so many pixels are unpacked for one drawing. */
const share = 150_000

const firstPixel = { path: rectangle(0, 0, 1, 1), matrix: unmoved, outer: null }

/** Draws the command at its true size, but only its middle, on the first pixel of the canvas and too faint to be seen. */
function speck({ drawable, matrix }: DrawCommand) {
  const [left, top, right, bottom] = drawable.bounds
  const [x, y] = apply(matrix, [(left + right) / 2, (top + bottom) / 2])
  const there = matrix.slice()
  there[4]! -= x
  there[5]! -= y
  return new DrawCommand(drawable, there, 0.01, firstPixel)
}

/** All that the clip would draw, as specks, a few for each drawing. */
export function* hiddenDrawings(clip: Clip, world: Matrix): Generator<DrawCommand[], undefined> {
  for (let i = 0; i < rest; i++) yield []
  let specks: DrawCommand[] = []
  let pixels = 0
  for (const part of clip.children) {
    const commands: DrawCommand[] = []
    part.addCommands(commands, world, 1, null)
    for (const command of commands) {
      const [left, top, right, bottom] = command.drawable.bounds
      specks.push(speck(command))
      pixels += (right - left) * (bottom - top)
      if (pixels < share) continue
      yield specks
      specks = []
      // A pause for slow devices, longer after a larger picture.
      for (; pixels >= share; pixels -= share) yield []
    }
  }
  yield specks
}
