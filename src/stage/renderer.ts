// The renderer. It compares the draw commands with those of the last frame and repaints only the dirty rectangles.
import { blankCanvas, forgetBitmaps } from './bitmap_cache'
import { area, type Box, boxOf, boxThrough, overlap, union } from './box'
import { type Matrix, unmoved } from './matrix'
import { memoize } from './memoize'
import { outline } from './path'

/** Something that can be drawn: a picture, a shape or text. */
export interface Drawable {
  /** Nothing of it is drawn outside this box of its own units. */
  readonly bounds: Box
  /** The context comes with the matrix and the opacity of the command. */
  draw(context: CanvasRenderingContext2D, command: DrawCommand): void
}

/** A clipping path, perhaps inside another. */
export interface Mask {
  readonly path: string
  readonly matrix: Matrix
  readonly outer: Mask | null
}

const nowhere: Box = [-9, -9, -9, -9]
const windowOf = memoize((path: string) => boxOf(outline(path).flat()) ?? nowhere)

/** What can be seen of a box through a mask. */
const seenThrough = (mask: Mask | null, box: Box): Box =>
  mask ? seenThrough(mask.outer, overlap(box, boxThrough(mask.matrix, windowOf(mask.path))) ?? nowhere) : box

/** A drawable with its transform and opacity. What it draws never changes, so the renderer compares commands by identity. */
export class DrawCommand {
  /** The whole pixels that it may touch. */
  readonly box: Box
  /** Where it stood in the list when it was last shown. */
  index = 0
  /** How often it has been drawn. */
  draws = 0

  constructor(
    readonly drawable: Drawable,
    readonly matrix: Matrix,
    readonly alpha: number,
    readonly mask: Mask | null,
  ) {
    const [left, top, right, bottom] = seenThrough(mask, boxThrough(matrix, drawable.bounds))
    this.box = [Math.floor(left) - 1, Math.floor(top) - 1, Math.ceil(right) + 1, Math.ceil(bottom) + 1]
  }
}

export const pathOf = memoize((path: string) => new Path2D(path))

/** The overhead of repainting one more rectangle, in pixels. */
const boxCost = 6000

const cost = (box: Box) => area(box) + boxCost

/** Adds a dirty rectangle, merged with those that are cheaper repainted as one. */
function join(boxes: Box[], box: Box) {
  const near = boxes.findIndex(other => cost(union(box, other)!) <= cost(box) + cost(other))
  if (near < 0) boxes.push(box)
  else join(boxes, union(box, boxes.splice(near, 1)[0]!)!)
}

/** The commands that have come, gone, or passed in front of each other. */
function changes(before: readonly DrawCommand[], now: readonly DrawCommand[]) {
  const changed: DrawCommand[] = []
  let front = -1
  for (const [index, command] of now.entries()) {
    if (before[command.index] === command && command.index > front) front = command.index
    else changed.push(command)
    command.index = index
  }
  for (const command of before) if (now[command.index] !== command) changed.push(command)
  return changed
}

/** A command that was drawn so often without a change is probably static, such as a wall or a desk, and worth a cache. */
const oftenDrawn = 12
/** The limits of a cached bitmap, in pixels: a smaller one saves nothing, a larger one takes too much memory. */
const bitmapSizes = { least: 10_000, most: 600_000 }

/** The command cached as a bitmap at canvas resolution: copying that is many times faster than scaling a picture. */
function bitmapOf({ drawable, matrix, alpha, mask }: DrawCommand, box: Box) {
  const [left, top, right, bottom] = box
  const canvas = blankCanvas(right - left, bottom - top)
  const shifted = matrix.slice()
  shifted[4]! -= left
  shifted[5]! -= top
  new Renderer(canvas.getContext('2d')!).draw([new DrawCommand(drawable, shifted, alpha, null)])
  return { canvas, command: new DrawCommand({ bounds: box, draw: context => context.drawImage(canvas, left, top) }, unmoved, 1, mask) }
}

export class Renderer {
  private shown: readonly DrawCommand[] = []
  private readonly bitmaps = new Map<DrawCommand, ReturnType<typeof bitmapOf>>()

  constructor(readonly context: CanvasRenderingContext2D) {}

  /** Starts over on a canvas that is empty: a new one, or one that was resized or lost. Commands hold bitmaps, so collect them afterwards. */
  checkCanvas() {
    const { context } = this
    // Its line style is reset then, too, and that can be read.
    if (context.lineJoin === 'round') return
    context.lineJoin = 'round'
    for (const command of this.bitmaps.keys()) this.drop(command)
    if (this.shown.length > 0) forgetBitmaps()
    this.shown = []
  }

  /** Makes the canvas show these commands and nothing else. */
  render(commands: readonly DrawCommand[]) {
    const { context } = this
    for (const box of this.boxesToDraw(commands)) {
      const [left, top, right, bottom] = box
      context.save()
      context.beginPath()
      context.rect(left, top, right - left, bottom - top)
      context.clip()
      context.clearRect(left, top, right - left, bottom - top)
      const touched = commands.filter(command => overlap(command.box, box))
      for (const command of touched) command.draws++
      this.draw(touched.map(command => this.bitmaps.get(command)?.command ?? command))
      context.restore()
    }
    this.shown = commands
    this.updateBitmaps()
  }

  private get whole(): Box {
    return [0, 0, this.context.canvas.width, this.context.canvas.height]
  }

  /** Releases the bitmaps of commands that have gone, and makes at most one new bitmap, so that no frame takes long. */
  private updateBitmaps() {
    const { bitmaps, shown } = this
    for (const command of bitmaps.keys()) if (shown[command.index] !== command) this.drop(command)
    for (const command of shown) {
      const box = command.draws >= oftenDrawn && !bitmaps.has(command) && overlap(command.box, this.whole)
      if (!box || area(box) < bitmapSizes.least || area(box) > bitmapSizes.most) continue
      bitmaps.set(command, bitmapOf(command, box))
      return
    }
  }

  /** A canvas that is only forgotten may keep its pixels for long. */
  private drop(command: DrawCommand) {
    this.bitmaps.get(command)!.canvas.width = 0
    this.bitmaps.delete(command)
  }

  private boxesToDraw(commands: readonly DrawCommand[]) {
    const { whole } = this
    const boxes: Box[] = []
    for (const command of changes(this.shown, commands)) {
      const box = overlap(command.box, whole)
      if (box) join(boxes, box)
    }
    return boxes.reduce((sum, box) => sum + cost(box), 0) < cost(whole) ? boxes : [whole]
  }

  /** Draws commands over what is there. */
  draw(commands: readonly DrawCommand[]) {
    const { context } = this
    let mask: Mask | null = null
    context.save()
    for (const command of commands) {
      if (command.mask !== mask) {
        mask = command.mask
        context.restore()
        context.save()
        this.clip(mask)
      }
      this.place(command.matrix)
      context.globalAlpha = command.alpha
      command.drawable.draw(context, command)
    }
    context.restore()
  }

  private clip(mask: Mask | null) {
    if (!mask) return
    this.clip(mask.outer)
    this.place(mask.matrix)
    this.context.clip(pathOf(mask.path))
  }

  private place(matrix: Matrix) {
    this.context.setTransform(matrix[0]!, matrix[1]!, matrix[2]!, matrix[3]!, matrix[4]!, matrix[5]!)
  }
}
