// Pointer input on the stage: finds the frontmost part under the pointer and tells the screens that listen.
import { Clip, type Listeners } from './clip'
import { applyInverse } from './matrix'
import type { Part } from './part'
import { contains } from './path'
import type { Stage } from './stage'
import type { Point } from './symbol'

/** The front-most drawn thing that takes presses there; the point is in the units of the part's parent. */
export function targetAt(part: Part, point: Point): Part | null {
  if (!part.visible || part.alpha <= 0 || !part.takesPresses || (part.mask && !contains(part.mask, point))) return null
  const own = applyInverse(part.placed(), point)
  if (!(part instanceof Clip)) return part.covers(own) ? part : null
  if (part.button?.area) return part.button.area.covers(own) ? part : null
  for (let i = part.children.length - 1; i >= 0; i--) {
    const target = targetAt(part.children[i]!, own)
    if (target) return part.childrenTakePresses ? target : part
  }
  return null
}

/** A button follows the pointer only while it stands on one of its own frames: where the game has sent it, it stays. */
function showButton(clip: Clip | null, state: 'rest' | 'over' | 'down') {
  if (!clip?.button || clip.playing) return
  const frames = { rest: 0, over: clip.button.over, down: clip.button.down }
  if (Object.values(frames).includes(clip.currentFrame)) clip.stopAt(frames[state])
}

export class Pointer {
  /** Where it was last, in stage units. */
  point: Point = [-1000, -1000]
  private pressed: Part | null = null
  private over: Clip | null = null

  constructor(private readonly stage: Stage) {}

  press(point: Point) {
    this.pressed = this.moveTo(point)
    showButton(this.over, 'down')
    this.tell('press', this.pressed)
  }

  move(point: Point) {
    this.moveTo(point)
    this.tellAll('move')
  }

  release(point: Point) {
    const { pressed } = this
    this.pressed = null
    this.moveTo(point)
    this.tellAll('release')
    if (pressed && pressed === targetAt(this.stage.root, point)) this.tell('click', pressed)
  }

  /** The touch was taken away: a release, but never a click. */
  cancel() {
    this.pressed = null
    showButton(this.over, 'over')
    this.tellAll('release')
  }

  /** It is over nothing any more. */
  leave() {
    showButton(this.over, 'rest')
    this.over = null
    this.tellAll('leave')
  }

  /** Finds what lies there, and lets a button show that the pointer is over it. */
  private moveTo(point: Point) {
    this.point = point
    const target = targetAt(this.stage.root, point)
    const over = target instanceof Clip && target.button ? target : null
    if (over !== this.over) showButton(this.over, 'rest')
    this.over = over
    showButton(over, over === this.pressed ? 'down' : 'over')
    return target
  }

  private tell(what: keyof Listeners, target: Part | null) {
    const news = { target, name: target?.name ?? '', point: this.point }
    for (let clip = target; clip; clip = clip.parent) if (clip instanceof Clip) clip.listeners[what]?.(news)
  }

  private tellAll(what: 'move' | 'release' | 'leave') {
    const news = { target: null, name: '', point: this.point }
    for (const screen of this.stage.root.children) if (screen instanceof Clip) screen.listeners[what]?.(news)
  }
}
