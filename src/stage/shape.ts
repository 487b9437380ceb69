// Vector shapes, drawn from SVG paths.
import { type Box, boxOf, widened } from './box'
import { apply, type Matrix, unmoved } from './matrix'
import { Part } from './part'
import { contains, outline } from './path'
import { type Drawable, type DrawCommand, type Mask, pathOf } from './renderer'
import type { Drawing, Gradient, Paint, Point } from './symbol'
import type { Place } from './timeline'

/** Fills fainter than this take presses but cannot be seen. */
const faintest = 0.01

export class Shape extends Part implements Drawable {
  readonly isStill = true
  /**
   * Keyed by the gradient object itself, so two equal gradients in separate objects are made
   * separately. A gradient's points are read in the units in force when it is painted, so one
   * serves at every matrix.
   */
  private readonly paints = new Map<Gradient, CanvasGradient>()
  private farthest: Box | undefined

  constructor(
    private readonly drawings: readonly Drawing[],
    place?: Place,
  ) {
    super(place)
  }

  covers(point: Point) {
    // A line without a fill takes no presses, and a missing alpha counts as opaque.
    return this.drawings.some(({ path, fill, alpha }) => fill !== undefined && alpha !== 0 && contains(path, point))
  }

  box(through = unmoved) {
    // The points are transformed before they are boxed, which keeps the box of a turned shape
    // tighter than boxing its turned corners.
    return boxOf(this.drawings.flatMap(({ path }) => outline(path).flat()).map(point => apply(through, point)))
  }

  /** A line lies half outside its path, and a curve bulges a little beyond the corners of its outline. */
  get bounds() {
    if (!this.farthest) {
      const box = this.box() ?? [0, 0, 0, 0]
      const line = Math.max(...this.drawings.map(({ width = 1 }) => width))
      // A box of 100 by 40 with a line of 4 gets a margin of 2 + 0.02 * 100 = 4.
      this.farthest = widened(box, line / 2 + 0.02 * Math.max(box[2] - box[0], box[3] - box[1]))
    }
    return this.farthest
  }

  addContent(commands: DrawCommand[], world: Matrix, alpha: number, mask: Mask | null) {
    if (this.drawings.some(drawing => alpha * (drawing.alpha ?? 1) >= faintest)) this.addCommand(commands, this, world, alpha, mask)
  }

  draw(context: CanvasRenderingContext2D, { alpha }: DrawCommand) {
    for (const drawing of this.drawings) {
      // The context's alpha is replaced, not multiplied, so the command's own must be included:
      // 0.5 and 0.4 give 0.2.
      const shown = alpha * (drawing.alpha ?? 1)
      if (shown < faintest) continue
      context.globalAlpha = shown
      const path = pathOf(drawing.path)
      if (drawing.fill) {
        context.fillStyle = this.colour(context, drawing.fill)
        context.fill(path)
      }
      // The line comes after the fill, so its inner half covers the fill's edge.
      if (drawing.stroke) {
        context.strokeStyle = this.colour(context, drawing.stroke)
        context.lineWidth = drawing.width ?? 1
        context.lineJoin = context.lineCap = 'round'
        context.stroke(path)
      }
    }
  }

  private colour(context: CanvasRenderingContext2D, paint: Paint) {
    if (typeof paint === 'string') return paint
    let made = this.paints.get(paint)
    if (!made) {
      const { from, to, radius, colours } = paint
      // Without a radius, or with 0, the gradient is linear.
      made = radius ? context.createRadialGradient(...from, 0, ...to, radius) : context.createLinearGradient(...from, ...to)
      for (const [offset, colour] of colours) made.addColorStop(offset, colour)
      this.paints.set(paint, made)
    }
    return made
  }
}
