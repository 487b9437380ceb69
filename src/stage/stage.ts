// The stage: builds the display list from the symbol library, advances it and renders it.
import { Clip } from './clip'
import { unmoved } from './matrix'
import { memoize } from './memoize'
import type { Part } from './part'
import { Picture, type PictureSource } from './picture'
import { Pointer } from './pointer'
import type { Renderer } from './renderer'
import { Shape } from './shape'
import type { Drawing, Layer, Library, SoundId } from './symbol'
import { Text } from './text'
import { type Place, timelineOf } from './timeline'
import { hiddenDrawings } from './warm_up'

export const stageWidth = 800
export const stageHeight = 480

/** What the scripts of the clips ask of the game. */
export interface ScriptCalls {
  call(callback: string): void
  play(sound: SoundId, handle?: string, loop?: boolean): void
  stopSound(handle: string): void
}

export class Stage {
  readonly root: Clip
  readonly pointer: Pointer
  /** Parts that came on during this tick and may not have had it yet. */
  readonly arrivals: Part[] = []
  /** How often a part has gone: off its parent's timeline, or off the stage for good. */
  departures = 0
  private ticks = 0
  private readonly timeline = memoize((symbol: string) => timelineOf(this.library[symbol] ?? { layers: [] }))
  private readonly base = new Float64Array(6)
  /** Undoes the window's stretching of the stage. It only ever shrinks things, so that they stay within their bounds. */
  readonly unstretched = unmoved.slice()
  private upcoming: ReturnType<typeof hiddenDrawings> | undefined

  constructor(
    private readonly library: Library,
    private readonly pictures: ReadonlyMap<string, PictureSource>,
    readonly game: ScriptCalls,
  ) {
    this.root = new Clip(this, timelineOf({ layers: [] }))
    this.pointer = new Pointer(this)
  }

  create(symbol: string, place?: Place): Clip {
    return new Clip(this, this.timeline(symbol), place)
  }

  make(layer: Layer, place: Place): Part {
    const part = this.content(layer, place)
    part.name = layer.name ?? ''
    part.filter = layer.filter ?? null
    part.cacheOwner = layer
    if (layer.button && part instanceof Clip) {
      const { hit } = layer.button
      const area = hit === undefined ? null : this.create(layer.show!)
      area?.stopAt(hit!)
      part.button = { ...layer.button, area }
      part.childrenTakePresses = false
      part.stop()
    }
    return part
  }

  private content({ show, draw, write, hazy }: Layer, place: Place): Part {
    if (write) return new Text(write, place)
    if (draw) return new Shape(Array.isArray(draw) ? draw : [draw as Drawing], place)
    const picture = this.pictures.get(show!)
    return picture ? new Picture(picture, place, hazy) : this.create(show!, place)
  }

  /** Advances every clip by one frame. */
  tick() {
    const tick = ++this.ticks
    this.arrivals.length = 0
    this.root.advance(tick)
    // What a callback brought on has its first tick now, also if its turn was over. So the same story always takes the same time.
    for (const part of this.arrivals) if (part.present && part.parent?.isOnStage) part.advance(tick)
  }

  /** Gets a symbol ready during the next drawings, unseen and without its scripts, so that it will open without a hitch. */
  warmUp(symbol: string, frame = 0) {
    const holder = new Clip(this, timelineOf({ layers: [{ show: symbol, held: frame }] }))
    this.upcoming = hiddenDrawings(holder.children[0] as Clip, this.base)
  }

  draw(renderer: Renderer) {
    renderer.checkCanvas()
    const { canvas } = renderer.context
    this.base[0] = canvas.width / stageWidth
    this.base[3] = canvas.height / stageHeight
    // The tools scale the root, which may stretch the stage as well.
    const [across, down] = [this.base[0] * this.root.scaleX, this.base[3] * this.root.scaleY]
    this.unstretched[0] = Math.min(1, down / across)
    this.unstretched[3] = Math.min(1, across / down)
    const commands = this.upcoming?.next().value ?? []
    this.root.addCommands(commands, this.base, 1, null)
    renderer.render(commands)
  }
}
