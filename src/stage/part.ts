// A node of the display list, with its transform and hit test: the base of clips, pictures, shapes and text.
import { cached } from './bitmap_cache'
import { type Box, boxThrough } from './box'
import type { Clip } from './clip'
import { type CachedDrawable, cutOut, cutOutResolution, filtered, isSmall, resolutionOf } from './filters'
import { apply, applyInverse, type Matrix, multiply, placementMatrix, same } from './matrix'
import { contains } from './path'
import { type Drawable, DrawCommand, type Mask } from './renderer'
import type { Filter, Point } from './symbol'
import { type Place, placementNumbers, slots } from './timeline'

/** In pixels of the canvas. A figure that breathes moves by less from tick to tick, and need not be redrawn on each. */
const leastStep = 0.25

/** Whether something in the box would be seen to move from one matrix to the other. */
function isApart(m: Matrix, n: Matrix, box: Box) {
  if (same(m, n)) return false
  const steps = boxThrough(
    m.map((number, i) => number - n[i]!),
    box,
  )
  return steps.some(step => Math.abs(step) > leastStep)
}

export abstract class Part {
  name = ''
  parent: Clip | null = null
  /** False while the parent's timeline does not hold it. */
  present = true
  visible = true
  takesPresses = true
  mask: string | null = null
  filter: Filter | null = null
  /** Its place in its parent's units, and on the canvas; both are brought up to date by `addCommands`. */
  private readonly local: Matrix = new Float64Array(6)
  readonly world: Matrix = new Float64Array(6)
  private readonly place: Place
  private moved = true
  /** All parts that show the same layer share what was drawn of it once and for all. */
  cacheOwner: object = this
  /** Tells cut-outs of different places apart; empty when it has moved since. */
  private placeKey = ''
  /** Its last draw command. It adds the same one again while nothing changes, and the renderer redraws only new ones. */
  protected command: DrawCommand | null = null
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

  /** Adds the draw commands for all that is seen of it. */
  addCommands(commands: DrawCommand[], above: Matrix, alpha: number, outer: Mask | null) {
    const shown = alpha * this.place[slots.alpha]!
    if (shown <= 0) return
    const { mask, filter, world } = this
    // Clipping is slow, so what never changes is cut out once for each place behind a small mask, as irises are.
    if (mask !== null && !filter && this.isStill && isSmall(mask))
      return this.addCommand(commands, this.cutOut(mask, above), above, shown, outer)
    multiply(above, this.placed(), world)
    const window = mask === null ? outer : this.windowFor(mask, above, outer)
    if (filter) this.addCommand(commands, this.filtered(filter), world, shown, window)
    else this.addContent(commands, world, shown, window)
  }

  protected addCommand(commands: DrawCommand[], drawable: Drawable, matrix: Matrix, alpha: number, mask: Mask | null) {
    let { command } = this
    if (
      command?.drawable !== drawable ||
      command.alpha !== alpha ||
      command.mask !== mask ||
      isApart(command.matrix, matrix, drawable.bounds)
    )
      command = this.command = new DrawCommand(drawable, matrix.slice(), alpha, mask)
    commands.push(command)
  }

  private windowFor(path: string, above: Matrix, outer: Mask | null) {
    if (this.window?.path !== path || this.window.outer !== outer || !same(this.window.matrix, above))
      this.window = { path, matrix: above.slice(), outer }
    return this.window
  }

  /** Made once, and again when the part is shown so much larger that it would look blurred. */
  private filtered(filter: Filter) {
    const resolution = resolutionOf(this.world)
    const make = () => filtered(this, filter)
    return cached<CachedDrawable>(this.cacheOwner, 'filter', make, made => resolution <= 1.5 * made.resolution)
  }

  private cutOut(mask: string, above: Matrix) {
    this.placeKey ||= this.placed().join()
    const resolution = cutOutResolution(above)
    // One for each size: drawn much smaller, a large one would be jagged.
    return cached(this.cacheOwner, `${mask} ${this.placeKey} ${resolution}`, () => cutOut(this, mask, resolution))
  }

  /** It draws the same for ever, apart from its place. */
  abstract readonly isStill: boolean

  /** Whether it draws at this point of its own units. */
  abstract covers(point: Point): boolean
  /** The box around all it draws, in its own units or seen through a matrix. */
  abstract box(through?: Matrix): Box | null
  /** Adds the draw commands for what it shows, without its own mask and filter. */
  abstract addContent(commands: DrawCommand[], world: Matrix, alpha: number, mask: Mask | null): void

  /** One tick; only clips have anything to do. */
  advance(_tick: number) {}
  /** Its parent's timeline holds it again. */
  comeOn() {}
}
