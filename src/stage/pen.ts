// The renderer. It compares the draw commands (strokes) with those of the last frame and repaints only the dirty rectangles.
import { blankCanvas, forgetBitmaps } from './bitmap_cache'
import { area, type Box, boxOf, boxThrough, overlap, union } from './box'
import { type Matrix, unmoved } from './matrix'
import { outline } from './path'
import { remember } from './remember'

/** Something that can be drawn: a picture, a shape or text. */
export interface Mark {
  /** Nothing of it is drawn outside this box of its own units. */
  readonly reach: Box
  /** The canvas comes with the matrix and the opacity of the stroke. */
  paint(canvas: CanvasRenderingContext2D, stroke: Stroke): void
}

/** A clipping path, perhaps inside another. */
export interface Mask {
  readonly path: string
  readonly matrix: Matrix
  readonly outer: Mask | null
}

const nowhere: Box = [-9, -9, -9, -9]
const windowOf = remember((path: string) => boxOf(outline(path).flat()) ?? nowhere)

/** What can be seen of a box through a mask. */
const seenThrough = (mask: Mask | null, box: Box): Box =>
  mask ? seenThrough(mask.outer, overlap(box, boxThrough(mask.matrix, windowOf(mask.path))) ?? nowhere) : box

/** A draw command: a mark with its transform and opacity. It is immutable, so the renderer compares commands by identity. */
export class Stroke {
  /** The whole pixels that it may touch. */
  readonly box: Box
  /** Where it stood in the list when it was last shown. */
  index = 0
  /** How often a pen has drawn it. */
  draws = 0

  constructor(
    readonly mark: Mark,
    readonly matrix: Matrix,
    readonly alpha: number,
    readonly mask: Mask | null,
  ) {
    const [left, top, right, bottom] = seenThrough(mask, boxThrough(matrix, mark.reach))
    this.box = [Math.floor(left) - 1, Math.floor(top) - 1, Math.ceil(right) + 1, Math.ceil(bottom) + 1]
  }
}

export const pathOf = remember((path: string) => new Path2D(path))

/** The overhead of repainting one more rectangle, in pixels. */
const boxCost = 4000

const cost = (box: Box) => area(box) + boxCost

/** Adds a dirty rectangle, merged with those that are cheaper repainted as one. */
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

/** A stroke that was drawn so often without a change is probably static, such as a wall or a desk, and worth a cache. */
const oftenDrawn = 12
/** The limits of a cached bitmap, in pixels: a smaller one saves nothing, a larger one takes too much memory. */
const printSizes = { least: 10_000, most: 600_000 }

/** The stroke cached as a bitmap at canvas resolution: copying that is many times faster than scaling a picture. */
function printOf({ mark, matrix, alpha, mask }: Stroke, box: Box) {
  const [left, top, right, bottom] = box
  const canvas = blankCanvas(right - left, bottom - top)
  const shifted = matrix.slice()
  shifted[4]! -= left
  shifted[5]! -= top
  new Pen(canvas.getContext('2d')!).paint([new Stroke(mark, shifted, alpha, null)])
  return { canvas, stroke: new Stroke({ reach: box, paint: onto => onto.drawImage(canvas, left, top) }, unmoved, 1, mask) }
}

export class Pen {
  private shown: readonly Stroke[] = []
  private readonly prints = new Map<Stroke, ReturnType<typeof printOf>>()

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
      const touched = strokes.filter(stroke => overlap(stroke.box, box))
      for (const stroke of touched) stroke.draws++
      this.paint(touched.map(stroke => this.prints.get(stroke)?.stroke ?? stroke))
      canvas.restore()
    }
    this.shown = strokes
    this.keepPrints()
  }

  private get whole(): Box {
    return [0, 0, this.canvas.canvas.width, this.canvas.canvas.height]
  }

  /** Lets go of the prints of what has gone, and makes one more at most, so that no drawing takes long. */
  private keepPrints() {
    const { prints, shown } = this
    for (const stroke of prints.keys()) if (shown[stroke.index] !== stroke) this.drop(stroke)
    for (const stroke of shown) {
      const box = stroke.draws >= oftenDrawn && !prints.has(stroke) && overlap(stroke.box, this.whole)
      if (!box || area(box) < printSizes.least || area(box) > printSizes.most) continue
      prints.set(stroke, printOf(stroke, box))
      return
    }
  }

  /** A canvas that is only forgotten may keep its pixels for long. */
  private drop(stroke: Stroke) {
    this.prints.get(stroke)!.canvas.width = 0
    this.prints.delete(stroke)
  }

  private boxesToDraw(strokes: readonly Stroke[]) {
    const { canvas, whole } = this
    const changed = changes(this.shown, strokes)
    // A canvas that is new, was resized or was lost is empty. It tells so by having forgotten its line style too.
    if (canvas.lineJoin !== 'round') {
      canvas.lineJoin = 'round'
      for (const stroke of this.prints.keys()) this.drop(stroke)
      if (this.shown.length > 0) forgetBitmaps()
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
