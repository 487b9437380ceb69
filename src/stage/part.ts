// Anything that stands on the stage: a clip, a picture, a drawn shape or words.
import { blankCanvas } from './canvas'
import type { Clip } from './clip'
import { type CachedPicture, cutOut, nothing, pictureWithEffect, sharpnessOf } from './effects'
import { apply, applyInverse, type Matrix, multiply, placementMatrix, unmoved } from './matrix'
import { contains, outline } from './path'
import { remember } from './remember'
import type { Drawing, Effect, Gradient, Paint, Point, Writing } from './symbol'
import { placementSize, slots } from './timeline'

/** The canvas, and what is known of its state: asking a canvas is slow. */
export interface Pen {
  canvas: CanvasRenderingContext2D
  alpha: number
}

export type Box = readonly [left: number, top: number, right: number, bottom: number]

export const union = (a: Box | null, b: Box | null): Box | null =>
  a && b ? [Math.min(a[0], b[0]), Math.min(a[1], b[1]), Math.max(a[2], b[2]), Math.max(a[3], b[3])] : (a ?? b)

export const boxOf = (points: readonly Point[]): Box | null => points.reduce<Box | null>((box, [x, y]) => union(box, [x, y, x, y]), null)

export const boxThrough = (matrix: Matrix, [left, top, right, bottom]: Box) =>
  boxOf([apply(matrix, [left, top]), apply(matrix, [right, top]), apply(matrix, [left, bottom]), apply(matrix, [right, bottom])])!

export const pathOf = remember((path: string) => new Path2D(path))

export abstract class Part {
  name = ''
  parent: Clip | null = null
  /** False while the parent's timeline does not hold it. */
  present = true
  visible = true
  takesPresses = true
  mask: string | null = null
  effect: Effect | null = null
  /** Its place in its parent's units, and on the canvas; both are brought up to date by `draw`. */
  readonly local: Matrix = new Float64Array(6)
  readonly world: Matrix = new Float64Array(6)
  private readonly place = new Float64Array(placementSize)
  private moved = true
  /** What was drawn of it once and for all; shared by all parts that show the same layer. */
  cached = new Map<string, CachedPicture>()
  private cut = nothing
  /** The mask that it was cut out for where it stands; empty when it has moved since. */
  private cutFor = ''

  constructor(place?: Float64Array) {
    if (place) this.place.set(place)
    else this.place[slots.scaleX] = this.place[slots.scaleY] = this.place[slots.alpha] = 1
  }

  set(slot: number, value: number) {
    this.place[slot] = value
    this.moved = true
    this.cutFor = ''
  }

  get x() {
    return this.place[slots.x]!
  }
  set x(value) {
    this.set(slots.x, value)
  }
  get y() {
    return this.place[slots.y]!
  }
  set y(value) {
    this.set(slots.y, value)
  }
  get scaleX() {
    return this.place[slots.scaleX]!
  }
  set scaleX(value) {
    this.set(slots.scaleX, value)
  }
  get scaleY() {
    return this.place[slots.scaleY]!
  }
  set scaleY(value) {
    this.set(slots.scaleY, value)
  }
  get turn() {
    return this.place[slots.turn]!
  }
  set turn(value) {
    this.set(slots.turn, value)
  }
  get alpha() {
    return this.place[slots.alpha]!
  }
  set alpha(value) {
    this.set(slots.alpha, value)
  }

  /** Its matrix in its parent's units. */
  placed() {
    if (this.moved) {
      placementMatrix(this.place, this.local)
      this.moved = false
    }
    return this.local
  }

  /** The point of its own units that shows at this point of the stage. */
  toLocal(point: Point): Point {
    return applyInverse(this.placed(), this.parent ? this.parent.toLocal(point) : point)
  }

  toStage(point: Point): Point {
    const above = apply(this.placed(), point)
    return this.parent ? this.parent.toStage(above) : above
  }

  get isShown(): boolean {
    return this.present && this.visible && this.alpha > 0 && (!this.parent || this.parent.isShown)
  }

  /** Whether it draws at this point of the stage, whatever takes presses there. */
  hits(point: Point) {
    return this.isShown && this.coversAbove(this.parent ? this.parent.toLocal(point) : point)
  }

  /** The same for a point in its parent's units. */
  coversAbove(point: Point) {
    return (this.mask === null || contains(this.mask, point)) && this.covers(applyInverse(this.placed(), point))
  }

  draw(pen: Pen, above: Matrix, alpha: number) {
    const shown = alpha * this.place[slots.alpha]!
    if (shown <= 0) return
    if (this.mask !== null) this.drawThroughMask(pen, above, shown, this.mask)
    else this.drawWhole(pen, above, shown)
  }

  private drawWhole(pen: Pen, above: Matrix, shown: number) {
    multiply(above, this.placed(), this.world)
    if (this.effect) {
      // Made once, and anew when it has come so much nearer that it would look blurred.
      let whole = this.cached.get('whole')
      if (!whole || sharpnessOf(this.world) > 1.5 * whole.sharpness) {
        whole = pictureWithEffect(this, this.effect)
        this.cached.set('whole', whole)
      }
      whole.draw(pen, this.world, shown)
    } else this.paint(pen, this.world, shown)
  }

  /** Clipping is slow, so what never changes is cut out once for each place behind its mask, as irises are. */
  private drawThroughMask(pen: Pen, above: Matrix, shown: number, mask: string) {
    if (this.isStill && !this.effect) {
      if (mask !== this.cutFor || sharpnessOf(above) > this.cut.sharpness) this.cut = this.findCutOut(mask, above)
      this.cut.draw(pen, above, shown)
      return
    }
    pen.canvas.save()
    pen.canvas.setTransform(above[0]!, above[1]!, above[2]!, above[3]!, above[4]!, above[5]!)
    pen.canvas.clip(pathOf(mask))
    this.drawWhole(pen, above, shown)
    pen.canvas.restore()
    pen.alpha = Number.NaN
  }

  private findCutOut(mask: string, above: Matrix) {
    const key = `${mask}${this.placed()}`
    const known = this.cached.get(key)
    this.cutFor = mask
    if (known && sharpnessOf(above) <= known.sharpness) return known
    const cut = cutOut(this, mask, above)
    this.cached.set(key, cut)
    return cut
  }

  /** It draws the same for ever, apart from its place. */
  abstract readonly isStill: boolean

  /** Whether it draws at this point of its own units. */
  abstract covers(point: Point): boolean
  /** The box around all it draws, in its own units or seen through a matrix. */
  abstract box(through?: Matrix): Box | null
  abstract paint(pen: Pen, world: Matrix, alpha: number): void

  /** One tick; only clips have anything to do. */
  advance(_tick: number) {}
  /** Its parent's timeline holds it again. */
  comeOn() {}
}

export function usePen(pen: Pen, world: Matrix, alpha: number) {
  if (alpha !== pen.alpha) pen.canvas.globalAlpha = pen.alpha = alpha
  pen.canvas.setTransform(world[0]!, world[1]!, world[2]!, world[3]!, world[4]!, world[5]!)
}

/** A picture of the library: its size from the table, its image once it is loaded. */
export interface PictureSource {
  width: number
  height: number
  image: CanvasImageSource | null
  /** One byte a pixel, 1 where something is drawn. */
  drawn?: Uint8Array
}

function drawnPixels({ image, width, height }: PictureSource) {
  const canvas = blankCanvas(width, height).getContext('2d', { willReadFrequently: true })!
  canvas.drawImage(image!, 0, 0, width, height)
  const { data } = canvas.getImageData(0, 0, width, height)
  return Uint8Array.from({ length: width * height }, (_, i) => (data[4 * i + 3]! > 1 ? 1 : 0))
}

export class Picture extends Part {
  readonly isStill = true

  constructor(
    private readonly source: PictureSource,
    place?: Float64Array,
  ) {
    super(place)
  }

  /** Without its image a picture answers over its whole box, so that a thing can still be picked up. */
  covers([x, y]: Point) {
    const { width, height, image } = this.source
    if (!(x >= 0 && y >= 0 && x < width && y < height)) return false
    if (!image) return true
    this.source.drawn ??= drawnPixels(this.source)
    return this.source.drawn[Math.floor(y) * width + Math.floor(x)] === 1
  }

  box(through = unmoved) {
    return boxThrough(through, [0, 0, this.source.width, this.source.height])
  }

  paint(pen: Pen, world: Matrix, alpha: number) {
    if (!this.source.image) return
    usePen(pen, world, alpha)
    pen.canvas.drawImage(this.source.image, 0, 0)
  }
}

/** Fills fainter than this take presses but cannot be seen. */
const faintest = 0.01

export class Shape extends Part {
  readonly isStill = true
  private readonly paints = new Map<Gradient, CanvasGradient>()

  constructor(
    private readonly drawings: readonly Drawing[],
    place?: Float64Array,
  ) {
    super(place)
  }

  covers(point: Point) {
    return this.drawings.some(({ path, fill, alpha }) => fill !== undefined && alpha !== 0 && contains(path, point))
  }

  box(through = unmoved) {
    return boxOf(this.drawings.flatMap(({ path }) => outline(path).flat()).map(point => apply(through, point)))
  }

  paint(pen: Pen, world: Matrix, alpha: number) {
    for (const drawing of this.drawings) {
      const shown = alpha * (drawing.alpha ?? 1)
      if (shown < faintest) continue
      usePen(pen, world, shown)
      const path = pathOf(drawing.path)
      if (drawing.fill) {
        pen.canvas.fillStyle = this.colour(pen, drawing.fill)
        pen.canvas.fill(path)
      }
      if (drawing.stroke) {
        pen.canvas.strokeStyle = this.colour(pen, drawing.stroke)
        pen.canvas.lineWidth = drawing.width ?? 1
        pen.canvas.lineJoin = pen.canvas.lineCap = 'round'
        pen.canvas.stroke(path)
      }
    }
  }

  private colour({ canvas }: Pen, paint: Paint) {
    if (typeof paint === 'string') return paint
    let made = this.paints.get(paint)
    if (!made) {
      const { from, to, radius, colours } = paint
      made = radius ? canvas.createRadialGradient(...from, 0, ...to, radius) : canvas.createLinearGradient(...from, ...to)
      for (const [offset, colour] of colours) made.addColorStop(offset, colour)
      this.paints.set(paint, made)
    }
    return made
  }
}

/** The game's one typeface; the page brings it. */
export const typeface = 'Fredoka'

const opposite = { left: 'right', center: 'center', right: 'left' } as const

export class Words extends Part {
  readonly isStill = false
  /** What it reads now; the game may give it other words. */
  words: string
  private readonly lineHeight: number
  private readonly font: string

  constructor(
    private readonly writing: Writing,
    place?: Float64Array,
  ) {
    super(place)
    this.words = writing.words
    this.lineHeight = writing.lineHeight ?? writing.size * 1.25
    this.font = `${writing.weight ?? 600} ${writing.size}px ${typeface}, sans-serif`
  }

  private get lines() {
    return this.words.split('\n')
  }

  /** What stands under the words takes the press. */
  covers() {
    return false
  }

  /** About the size of the words, which only a canvas knows. */
  box(through = unmoved) {
    const { size, align = 'left' } = this.writing
    const width = Math.max(...this.lines.map(line => line.length)) * size * 0.52
    const left = { left: 0, center: -width / 2, right: -width }[align]
    return boxThrough(through, [left, -size, left + width, (this.lines.length - 1) * this.lineHeight + size * 0.3])
  }

  paint(pen: Pen, world: Matrix, alpha: number) {
    const { align = 'left' } = this.writing
    usePen(pen, world, alpha)
    // What a mirrored figure says still reads the right way round, and stands in the same place.
    const mirrored = world[0]! * world[3]! < world[1]! * world[2]!
    if (mirrored) pen.canvas.scale(-1, 1)
    pen.canvas.font = this.font
    pen.canvas.textAlign = mirrored ? opposite[align] : align
    pen.canvas.fillStyle = this.writing.colour ?? '#000'
    for (const [i, line] of this.lines.entries()) pen.canvas.fillText(line, 0, i * this.lineHeight)
  }
}
