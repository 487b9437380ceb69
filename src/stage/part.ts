// The nodes of the display list: the base class with transform and hit test, and pictures, vector shapes and text.
import { blankCanvas, cached } from './bitmap_cache'
import { type Box, boxOf, boxThrough, widened } from './box'
import type { Clip } from './clip'
import { type CachedPicture, cutOut, isSmall, pictureWithEffect, sharpnessOf } from './effects'
import { apply, applyInverse, type Matrix, multiply, placementMatrix, same, unmoved } from './matrix'
import { contains, outline } from './path'
import { type Mark, type Mask, pathOf, Stroke } from './pen'
import type { Drawing, Effect, Gradient, Paint, Point, Writing } from './symbol'
import { type Place, placementNumbers, slots } from './timeline'

export abstract class Part {
  name = ''
  parent: Clip | null = null
  /** False while the parent's timeline does not hold it. */
  present = true
  visible = true
  takesPresses = true
  mask: string | null = null
  effect: Effect | null = null
  /** Its place in its parent's units, and on the canvas; both are brought up to date by `putDown`. */
  readonly local: Matrix = new Float64Array(6)
  readonly world: Matrix = new Float64Array(6)
  private readonly place: Place
  private moved = true
  /** All parts that show the same layer share what was drawn of it once and for all. */
  cacheOwner: object = this
  /** Tells cut-outs of different places apart; empty when it has moved since. */
  private placeKey = ''
  /** What it put down last. While nothing changes it puts down the same again, and by that the pen knows. */
  protected stroke: Stroke | null = null
  private window: Mask | null = null

  constructor(place?: Place) {
    this.place = place?.slice() ?? placementNumbers({})
  }

  set(slot: number, value: number) {
    this.place[slot] = value
    this.moved = true
    this.placeKey = ''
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

  /** Adds all that is seen of it to the strokes of a drawing. */
  putDown(strokes: Stroke[], above: Matrix, alpha: number, outer: Mask | null) {
    const shown = alpha * this.place[slots.alpha]!
    if (shown <= 0) return
    const { mask, effect, world } = this
    // Clipping is slow, so what never changes is cut out once for each place behind a small mask, as irises are.
    if (mask !== null && !effect && this.isStill && isSmall(mask))
      return this.putMark(strokes, this.cutOut(mask, above), above, shown, outer)
    multiply(above, this.placed(), world)
    const window = mask === null ? outer : this.windowFor(mask, above, outer)
    if (effect) this.putMark(strokes, this.withEffect(effect), world, shown, window)
    else this.putContent(strokes, world, shown, window)
  }

  protected putMark(strokes: Stroke[], mark: Mark, matrix: Matrix, alpha: number, mask: Mask | null) {
    let { stroke } = this
    if (stroke?.mark !== mark || stroke.alpha !== alpha || stroke.mask !== mask || !same(stroke.matrix, matrix))
      stroke = this.stroke = new Stroke(mark, matrix.slice(), alpha, mask)
    strokes.push(stroke)
  }

  private windowFor(path: string, above: Matrix, outer: Mask | null) {
    if (this.window?.path !== path || this.window.outer !== outer || !same(this.window.matrix, above))
      this.window = { path, matrix: above.slice(), outer }
    return this.window
  }

  /** Made once, and anew when it has come so much nearer that it would look blurred. */
  private withEffect(effect: Effect) {
    const sharpness = sharpnessOf(this.world)
    const make = () => pictureWithEffect(this, effect)
    return cached<CachedPicture>(this.cacheOwner, 'effect', make, made => sharpness <= 1.5 * made.sharpness)
  }

  private cutOut(mask: string, above: Matrix) {
    this.placeKey ||= this.placed().join()
    const sharpness = sharpnessOf(above)
    const make = () => cutOut(this, mask, above)
    return cached<CachedPicture>(this.cacheOwner, mask + this.placeKey, make, made => sharpness <= made.sharpness)
  }

  /** It draws the same for ever, apart from its place. */
  abstract readonly isStill: boolean

  /** Whether it draws at this point of its own units. */
  abstract covers(point: Point): boolean
  /** The box around all it draws, in its own units or seen through a matrix. */
  abstract box(through?: Matrix): Box | null
  /** Adds the strokes of what it shows, without its own mask and effect. */
  abstract putContent(strokes: Stroke[], world: Matrix, alpha: number, mask: Mask | null): void

  /** One tick; only clips have anything to do. */
  advance(_tick: number) {}
  /** Its parent's timeline holds it again. */
  comeOn() {}
}

/** A picture of the library: its size from the table, its image once it is loaded. The image may have finer pixels. */
export interface PictureSource {
  width: number
  height: number
  image: HTMLImageElement | ImageBitmap | null
  /** One byte a pixel, 1 where something is drawn; in bands, each made when the pointer first comes into it. */
  drawn?: Uint8Array[]
}

/** A finer image at the size of the table: shown small, the fine one would glitter. */
function atTableSize({ image, width, height }: PictureSource) {
  const canvas = blankCanvas(width, height)
  canvas.getContext('2d')!.drawImage(image!, 0, 0, width, height)
  return canvas
}

/** To read a whole background would hold up the game at the first press. */
const bandHeight = 32

function drawnPixels({ image, width, height }: PictureSource, band: number) {
  const canvas = blankCanvas(width, bandHeight).getContext('2d', { willReadFrequently: true })!
  canvas.drawImage(image!, 0, -band * bandHeight, width, height)
  const { data } = canvas.getImageData(0, 0, width, bandHeight)
  return new Uint8Array(width * bandHeight).map((_, i) => (data[4 * i + 3]! > 1 ? 1 : 0))
}

export class Picture extends Part implements Mark {
  readonly isStill = true

  constructor(
    private readonly source: PictureSource,
    place?: Place,
    private readonly hazy = false,
  ) {
    super(place)
  }

  /** Without its image a picture answers over its whole box, so that a thing can still be picked up. */
  covers([x, y]: Point) {
    const { width, height, image } = this.source
    if (!(x >= 0 && y >= 0 && x < width && y < height)) return false
    if (!image) return true
    const band = Math.floor(y / bandHeight)
    this.source.drawn ??= []
    this.source.drawn[band] ??= drawnPixels(this.source, band)
    return this.source.drawn[band][Math.floor(y % bandHeight) * width + Math.floor(x)] === 1
  }

  get reach(): Box {
    return [0, 0, this.source.width, this.source.height]
  }

  box(through = unmoved) {
    return boxThrough(through, this.reach)
  }

  putContent(strokes: Stroke[], world: Matrix, alpha: number, mask: Mask | null) {
    if (this.source.image) this.putMark(strokes, this, world, alpha, mask)
  }

  paint(canvas: CanvasRenderingContext2D, { matrix }: Stroke) {
    const { source } = this
    const tooFine = source.image!.width > source.width && sharpnessOf(matrix) <= 1
    const image = tooFine ? cached(source, 'plain', () => atTableSize(source)) : source.image!
    if (this.hazy) canvas.imageSmoothingEnabled = false
    canvas.drawImage(image, 0, 0, source.width, source.height)
    if (this.hazy) canvas.imageSmoothingEnabled = true
  }
}

/** Fills fainter than this take presses but cannot be seen. */
const faintest = 0.01

export class Shape extends Part implements Mark {
  readonly isStill = true
  private readonly paints = new Map<Gradient, CanvasGradient>()
  private farthest: Box | undefined

  constructor(
    private readonly drawings: readonly Drawing[],
    place?: Place,
  ) {
    super(place)
  }

  covers(point: Point) {
    return this.drawings.some(({ path, fill, alpha }) => fill !== undefined && alpha !== 0 && contains(path, point))
  }

  box(through = unmoved) {
    return boxOf(this.drawings.flatMap(({ path }) => outline(path).flat()).map(point => apply(through, point)))
  }

  /** A line lies half outside its path, and a curve bulges a little beyond the corners of its outline. */
  get reach() {
    if (!this.farthest) {
      const box = this.box() ?? [0, 0, 0, 0]
      const line = Math.max(...this.drawings.map(({ width = 1 }) => width))
      this.farthest = widened(box, line / 2 + 0.02 * Math.max(box[2] - box[0], box[3] - box[1]))
    }
    return this.farthest
  }

  putContent(strokes: Stroke[], world: Matrix, alpha: number, mask: Mask | null) {
    if (this.drawings.some(drawing => alpha * (drawing.alpha ?? 1) >= faintest)) this.putMark(strokes, this, world, alpha, mask)
  }

  paint(canvas: CanvasRenderingContext2D, { alpha }: Stroke) {
    for (const drawing of this.drawings) {
      const shown = alpha * (drawing.alpha ?? 1)
      if (shown < faintest) continue
      canvas.globalAlpha = shown
      const path = pathOf(drawing.path)
      if (drawing.fill) {
        canvas.fillStyle = this.colour(canvas, drawing.fill)
        canvas.fill(path)
      }
      if (drawing.stroke) {
        canvas.strokeStyle = this.colour(canvas, drawing.stroke)
        canvas.lineWidth = drawing.width ?? 1
        canvas.lineJoin = canvas.lineCap = 'round'
        canvas.stroke(path)
      }
    }
  }

  private colour(canvas: CanvasRenderingContext2D, paint: Paint) {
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

/** In sizes of the type. */
const letterWidths = { usual: 0.52, widest: 1.1 }

const opposite = { left: 'right', center: 'center', right: 'left' } as const

export class Words extends Part implements Mark {
  readonly isStill = false
  private lines: string[]
  private readonly lineHeight: number
  private readonly font: string

  constructor(
    private readonly writing: Writing,
    place?: Place,
  ) {
    super(place)
    this.lines = writing.words.split('\n')
    this.lineHeight = writing.lineHeight ?? writing.size * 1.25
    this.font = `${writing.weight ?? 600} ${writing.size}px ${typeface}, sans-serif`
  }

  /** What it reads now; the game may give it other words. */
  get words() {
    return this.lines.join('\n')
  }
  set words(words) {
    this.lines = words.split('\n')
    this.stroke = null
  }

  /** What stands under the words takes the press. */
  covers() {
    return false
  }

  /** About the size of the words, which only a canvas knows. */
  box(through = unmoved) {
    return boxThrough(through, this.roomFor(letterWidths.usual))
  }

  get reach() {
    return widened(this.roomFor(letterWidths.widest), this.writing.size / 5)
  }

  private roomFor(letterWidth: number): Box {
    const { size, align = 'left' } = this.writing
    const width = Math.max(...this.lines.map(line => line.length)) * size * letterWidth
    const left = { left: 0, center: -width / 2, right: -width }[align]
    return [left, -size, left + width, (this.lines.length - 1) * this.lineHeight + size * 0.3]
  }

  putContent(strokes: Stroke[], world: Matrix, alpha: number, mask: Mask | null) {
    this.putMark(strokes, this, world, alpha, mask)
  }

  paint(canvas: CanvasRenderingContext2D, { matrix }: Stroke) {
    const { align = 'left' } = this.writing
    // What a mirrored figure says still reads the right way round, and stands in the same place.
    const mirrored = matrix[0]! * matrix[3]! < matrix[1]! * matrix[2]!
    if (mirrored) canvas.scale(-1, 1)
    canvas.font = this.font
    canvas.textAlign = mirrored ? opposite[align] : align
    canvas.fillStyle = this.writing.colour ?? '#000'
    for (const [i, line] of this.lines.entries()) canvas.fillText(line, 0, i * this.lineHeight)
  }
}
