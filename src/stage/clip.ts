// A clip: an instance of a symbol with its own playhead. It shows the children of the current frame and runs the frame's script.
import { type Box, union } from './box'
import { type Matrix, multiply, unmoved } from './matrix'
import { Part } from './part'
import type { DrawCommand, Mask } from './renderer'
import type { Stage } from './stage'
import type { Point } from './symbol'
import type { LayerTimeline, Place, Timeline } from './timeline'

/** A pointer event of a screen. `target` is what was pressed; its name tells the game what that is. */
export interface PointerNews {
  target: Part | null
  name: string
  point: Point
  /** Which finger it was that pressed, moved or let go; none, if all of them have let go. */
  finger?: number
}

export interface Listeners {
  press?(news: PointerNews): void
  /** Pressed, and released on the same thing or near it. */
  click?(news: PointerNews): void
  move?(news: PointerNews): void
  release?(news: PointerNews): void
  /** The pointer has left the stage. */
  leave?(news: PointerNews): void
}

/** Such as Clip or Text. */
export type PartClass<Kind extends Part> = abstract new (...values: never[]) => Kind

export class Clip extends Part {
  playing = true
  /** Switched off, the clip answers a press on anything in it as a whole. */
  childrenTakePresses = true
  listeners: Listeners = {}
  /** Frames to show under the pointer, and the clip whose drawing takes the press in its place. */
  button: { over: number; down: number; area: Clip | null } | null = null
  /** How often it has played through since it came on. */
  passes = 0
  private frame = 0
  /** One a layer, made when it is first shown or asked for by name. */
  private readonly parts: (Part | undefined)[]
  private added: Part[] = []
  private shown: Part[] = []
  private rearranged = true
  /** It has come on and has had no tick yet. */
  private fresh = true
  private scriptDue = true
  /** Held or led by its parent's timeline. */
  private led = false
  private lastTick = -1
  private neverChanges: boolean | undefined

  constructor(
    readonly stage: Stage,
    private readonly timeline: Timeline,
    place?: Place,
  ) {
    super(place)
    this.parts = timeline.layers.map(() => undefined)
  }

  override placed() {
    const place = super.placed()
    if (!this.timeline.record.trueForm) return place
    const unstretched = place.slice()
    multiply(place, this.stage.unstretched, unstretched)
    return unstretched
  }

  get isStill(): boolean {
    this.neverChanges ??=
      this.timeline.frames === 1 && !this.timeline.record.trueForm && this.children.every(child => child.isStill && !child.name)
    return this.neverChanges
  }

  get currentFrame() {
    return this.frame
  }
  get currentLabel() {
    return this.timeline.labels[this.frame] ?? ''
  }
  get totalFrames() {
    return this.timeline.frames
  }
  hasLabel(label: string) {
    return this.timeline.record.labels?.[label] !== undefined
  }
  get nextLabel() {
    return this.timeline.record.nextLabels?.[this.currentLabel]
  }

  play() {
    this.playing = true
  }
  stop() {
    this.playing = false
  }
  playFrom(to: string | number) {
    this.playing = true
    this.goTo(to)
  }
  stopAt(to: string | number) {
    this.playing = false
    this.goTo(to)
  }

  private goTo(to: string | number) {
    const frame = typeof to === 'number' ? Math.min(to, this.timeline.frames - 1) : this.timeline.record.labels?.[to]
    if (frame !== undefined && frame !== this.frame) this.enter(frame)
  }

  private enter(frame: number) {
    const before = this.frame
    this.frame = frame
    this.arrange(before)
    this.runScript()
  }

  private runScript() {
    this.scriptDue = false
    const script = this.timeline.record.scripts?.[this.frame]
    if (!script) return
    if (typeof script === 'function') script(this)
    else for (const action of script) action(this)
  }

  /** Follows its parent's playhead: shows the frame and runs no script. */
  private lead(frame: number, once: boolean) {
    const { frames } = this.timeline
    const to = once ? Math.min(frame, frames - 1) : frame % frames
    this.led = true
    if (to === this.frame) return
    const before = this.frame
    this.frame = to
    this.arrange(before)
  }

  /** Brings its parts from the frame before to the present one, and builds those that come on for the first time. */
  private arrange(before: number) {
    const { frame, timeline, parts } = this
    for (let i = 0; i < parts.length; i++) {
      const part = parts[i]
      const line = timeline.layers[i]!
      const present = line.on === null || line.on[frame] === 1
      if (!part) {
        if (present) this.stage.arrivals.push(this.build(i))
        continue
      }
      // Only what the timeline itself changes is written, so that what the game has moved stays there.
      for (const { slot, values } of line.tracks) {
        const value = values[frame]!
        if (value !== values[before]) part.set(slot, value)
      }
      if (line.masks) part.mask = line.masks[frame]!
      const returns = present && !part.present
      if (present !== part.present) {
        part.present = present
        this.rearranged = true
        if (returns) {
          part.comeOn()
          this.stage.arrivals.push(part)
        } else this.stage.departures++
      }
      if (line.shows && present && (returns || line.shows[frame] !== line.shows[before])) (part as Clip).obey(line, frame)
    }
  }

  private obey(line: LayerTimeline, frame: number) {
    const shows = line.shows![frame]!
    if (shows < 0) this.led = false
    else this.lead(shows, line.layer.once === true)
  }

  private build(index: number) {
    const line = this.timeline.layers[index]!
    const { frame } = this
    const part = this.stage.make(line.layer, line.start)
    part.parent = this
    part.present = line.on === null || line.on[frame] === 1
    for (const { slot, values } of line.tracks) part.set(slot, values[frame]!)
    if (line.masks) part.mask = line.masks[frame]!
    if (line.shows && part instanceof Clip) part.obey(line, frame)
    this.parts[index] = part
    this.rearranged = true
    return part
  }

  override comeOn() {
    if (this.frame !== 0) {
      const before = this.frame
      this.frame = 0
      this.arrange(before)
    }
    this.playing = !this.button
    this.fresh = this.scriptDue = true
    this.passes = 0
  }

  override advance(tick: number) {
    if (this.lastTick === tick) return
    this.lastTick = tick
    const { departures } = this.stage
    const { fresh } = this
    this.fresh = false
    if (!this.led) {
      if (fresh) {
        if (this.scriptDue) this.runScript()
      } else if (this.playing && this.timeline.frames > 1) {
        const next = (this.frame + 1) % this.timeline.frames
        if (next === 0) this.passes++
        this.enter(next)
      }
    }
    const children = this.children
    for (let i = 0; i < children.length; i++) {
      // A callback may have taken this clip away, alone or with its whole level: nothing more happens in it.
      if (this.stage.departures !== departures && !this.isOnStage) return
      const child = children[i]!
      if (child.present) child.advance(tick)
    }
  }

  get isOnStage(): boolean {
    return this.present && (this.parent ? this.parent.isOnStage : this === this.stage.root)
  }

  /** What is there now, from back to front. */
  get children() {
    if (!this.rearranged) return this.shown
    const { frame, parts, timeline } = this
    this.shown = []
    for (const [i, { on }] of timeline.layers.entries()) if (on === null || on[frame] === 1) this.shown.push(parts[i] ?? this.build(i))
    this.shown.push(...this.added)
    this.rearranged = false
    return this.shown
  }

  /** Puts a part in front of everything else in the clip. */
  add(part: Part) {
    part.parent = this
    part.present = true
    this.added.push(part)
    this.rearranged = true
  }

  remove(part: Part) {
    this.added = this.added.filter(other => other !== part)
    part.parent = null
    part.present = false
    this.rearranged = true
    this.stage.departures++
  }

  /** The part with this name, or with this path of names; the one that is there now, if two have the name. */
  find<Kind extends Part = Part>(path: string, kind?: PartClass<Kind>): Kind | undefined {
    const found = this.partAt(path)
    return found instanceof (kind ?? Part) ? (found as Kind) : undefined
  }

  private partAt(path: string): Part | undefined {
    const dot = path.indexOf('.')
    if (dot >= 0) return this.find(path.slice(0, dot), Clip)?.partAt(path.slice(dot + 1))
    let index = -1
    for (const [i, { layer, on }] of this.timeline.layers.entries())
      if (layer.name === path && (index < 0 || on === null || on[this.frame] === 1)) index = i
    return index < 0 ? this.added.find(({ name }) => name === path) : (this.parts[index] ?? this.build(index))
  }

  /** The part at this path, which must be there: a clip, unless another kind is asked for. */
  part<Kind extends Part = Clip>(path: string, kind?: PartClass<Kind>): Kind {
    const found = this.find<Part>(path, kind ?? Clip)
    if (found) return found as Kind
    const name = this.name || 'clip'
    const other = this.partAt(path)
    throw new Error(
      other ? `"${path}" of ${name} is a ${other.constructor.name}, not a ${(kind ?? Clip).name}` : `${name} has no such part as "${path}"`,
    )
  }

  /** The first part with one of these names that is there now, however deep it lies. */
  search(...names: readonly string[]): Part | undefined {
    for (const child of this.children) {
      const found = names.includes(child.name) ? child : child instanceof Clip ? child.search(...names) : undefined
      if (found) return found
    }
    return undefined
  }

  covers(point: Point) {
    return this.children.some(child => child.visible && child.alpha > 0 && child.coversAbove(point))
  }

  box(through = unmoved): Box | null {
    return this.children.reduce<Box | null>((all, child) => {
      const matrix = new Float64Array(6)
      multiply(through, child.placed(), matrix)
      return union(all, child.box(matrix))
    }, null)
  }

  addContent(commands: DrawCommand[], world: Matrix, alpha: number, mask: Mask | null) {
    const { children } = this
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!
      if (child.visible) child.addCommands(commands, world, alpha, mask)
    }
  }
}
