// Draws strokes on a canvas. From one tick to the next little changes, so the pen compares, and draws only that again.
import { type Box, boxThrough, overlap, union } from './box'
import type { Matrix } from './matrix'
import { remember } from './remember'

/** What is drawn in one go: a picture, a shape or words. */
export interface Mark {
  /** Nothing of it is drawn outside this box of its own units. */
  readonly reach: Box
  /** The canvas comes with the matrix and the opacity of the stroke. */
  paint(canvas: CanvasRenderingContext2D, stroke: Stroke): void
}

/** A window through which strokes are seen, perhaps inside another. */
export interface Mask {
  readonly path: string
  readonly matrix: Matrix
  readonly outer: Mask | null
}

/** A mark in its place on the canvas. It never changes: a part that looks otherwise puts down another. */
export class Stroke {
  /** The whole pixels that it may touch. */
  readonly box: Box
  /** Where it stood in the list when it was last shown. */
  index = 0

  constructor(
    readonly mark: Mark,
    readonly matrix: Matrix,
    readonly alpha: number,
    readonly mask: Mask | null,
  ) {
    const [left, top, right, bottom] = boxThrough(matrix, mark.reach)
    this.box = [Math.floor(left) - 1, Math.floor(top) - 1, Math.ceil(right) + 1, Math.ceil(bottom) + 1]
  }
}

export const pathOf = remember((path: string) => new Path2D(path))

/** To draw a box by itself costs about as much as this many pixels more. */
const boxCost = 4000

const cost = ([left, top, right, bottom]: Box) => (right - left) * (bottom - top) + boxCost

/** Adds a box to others, and joins it with those that are cheaper drawn with it as one. */
function join(boxes: Box[], box: Box) {
  const near = boxes.findIndex(other => cost(union(box, other)!) <= cost(box) + cost(other))
  if (near < 0) boxes.push(box)
  else join(boxes, union(box, boxes.splice(near, 1)[0]!)!)
}

/** The strokes that have come, gone, or passed in front of each other. */
function changes(before: readonly Stroke[], now: readonly Stroke[]) {
  const changed: Stroke[] = []
  let front = -1
  for (const [index, stroke] of now.entries()) {
    if (before[stroke.index] === stroke && stroke.index > front) front = stroke.index
    else changed.push(stroke)
    stroke.index = index
  }
  for (const stroke of before) if (now[stroke.index] !== stroke) changed.push(stroke)
  return changed
}

export class Pen {
  private shown: readonly Stroke[] = []

  constructor(readonly canvas: CanvasRenderingContext2D) {}

  /** Makes the canvas show these strokes and nothing else. */
  show(strokes: readonly Stroke[]) {
    const { canvas } = this
    for (const box of this.boxesToDraw(strokes)) {
      const [left, top, right, bottom] = box
      canvas.save()
      canvas.beginPath()
      canvas.rect(left, top, right - left, bottom - top)
      canvas.clip()
      canvas.clearRect(left, top, right - left, bottom - top)
      this.paint(strokes.filter(stroke => overlap(stroke.box, box)))
      canvas.restore()
    }
    this.shown = strokes
  }

  private boxesToDraw(strokes: readonly Stroke[]) {
    const { canvas } = this
    const whole: Box = [0, 0, canvas.canvas.width, canvas.canvas.height]
    const changed = changes(this.shown, strokes)
    // A canvas that is new, was resized or was lost is empty. It tells so by having forgotten its line style too.
    if (canvas.lineJoin !== 'round') {
      canvas.lineJoin = 'round'
      return [whole]
    }
    const boxes: Box[] = []
    for (const stroke of changed) {
      const box = overlap(stroke.box, whole)
      if (box) join(boxes, box)
    }
    return boxes.reduce((sum, box) => sum + cost(box), 0) < cost(whole) ? boxes : [whole]
  }

  /** Draws strokes over what is there. */
  paint(strokes: readonly Stroke[]) {
    const { canvas } = this
    let mask: Mask | null = null
    canvas.save()
    for (const stroke of strokes) {
      if (stroke.mask !== mask) {
        mask = stroke.mask
        canvas.restore()
        canvas.save()
        this.clip(mask)
      }
      this.place(stroke.matrix)
      canvas.globalAlpha = stroke.alpha
      stroke.mark.paint(canvas, stroke)
    }
    canvas.restore()
  }

  private clip(mask: Mask | null) {
    if (!mask) return
    this.clip(mask.outer)
    this.place(mask.matrix)
    this.canvas.clip(pathOf(mask.path))
  }

  private place(matrix: Matrix) {
    this.canvas.setTransform(matrix[0]!, matrix[1]!, matrix[2]!, matrix[3]!, matrix[4]!, matrix[5]!)
  }
}
