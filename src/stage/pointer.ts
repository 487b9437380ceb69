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

/** In stage units: as with a phone's own buttons, a finger may slide so far off before it is lifted. */
const slip = 80

function isNear(part: Part, point: Point) {
  const box = part.box()
  if (!box) return false
  const [left, top, right, bottom] = box
  const [x, y] = part.toLocal(point)
  const nearest = part.toStage([Math.min(Math.max(x, left), right), Math.min(Math.max(y, top), bottom)])
  return Math.hypot(point[0] - nearest[0], point[1] - nearest[1]) <= slip
}

/** A finger on the glass, or the mouse. */
interface Finger {
  id: number
  at: Point
  /** How far it has gone since it pressed, or since another one led the way, and where that was last measured. */
  way: number
  measured: Point
  pressed: Part | null
}

/** In stage units: a finger that rests trembles by less than this on the glass ... */
const tremble = 4
/** ... and does not roll so far without a rest. */
const roll = 30

/**
 * Any finger may press, and one of them leads: the pointer, and what is carried, goes with it. Small children hold a tablet with a thumb
 * on the glass, so a finger that rests, whenever it came, takes nothing away from the one that plays.
 */
export class Pointer {
  /** Where it was last, in stage units. */
  point: Point = [-1000, -1000]
  private readonly fingers = new Map<number, Finger>()
  private leader: Finger | undefined
  private over: Clip | null = null

  constructor(private readonly stage: Stage) {}

  get isOverButton() {
    return this.over !== null
  }

  press(point: Point, id = 0) {
    const { leader } = this
    const finger = this.put(id, point)
    finger.way = 0
    const isLed = leader?.pressed && leader.way > 0
    if (!isLed) this.lead(finger)
    finger.pressed = this.moveTo(point)
    showButton(this.over, 'down')
    this.tell('press', finger.pressed, finger)
    // Its press was reported at its own place. After that the pointer returns to the finger that leads.
    if (isLed) this.follow(leader)
  }

  move(point: Point, id = 0) {
    // Only a mouse comes without a press.
    const isNew = !this.fingers.has(id)
    const finger = this.put(id, point)
    const step = Math.hypot(point[0] - finger.measured[0], point[1] - finger.measured[1])
    const isMoving = step > tremble
    if (isMoving) {
      finger.way += step
      finger.measured = point
    }
    if (isNew || finger.way > roll || (isMoving && finger === this.leader)) this.lead(finger)
    if (finger === this.leader) this.follow(finger)
  }

  release(point: Point, id = 0) {
    const finger = this.put(id, point)
    const { pressed } = finger
    finger.pressed = null
    if (finger === this.leader) this.moveTo(point)
    this.tellAll('release', id)
    if (pressed?.isShown && isNear(pressed, point)) this.tell('click', pressed, finger)
  }

  /** The touch was taken away, or every touch: a release, but never a click. */
  cancel(id?: number) {
    for (const [other, finger] of this.fingers) if (id === undefined || id === other) finger.pressed = null
    showButton(this.over, 'over')
    this.tellAll('release', id)
  }

  /** The pointer is over nothing any more. */
  leave(id = 0) {
    const finger = this.fingers.get(id)
    this.fingers.delete(id)
    if (finger !== this.leader) return
    this.leader = undefined
    showButton(this.over, 'rest')
    this.over = null
    this.tellAll('leave', id)
  }

  private put(id: number, at: Point) {
    const finger = this.fingers.get(id) ?? { id, at, way: 0, measured: at, pressed: null }
    this.fingers.set(id, finger)
    finger.at = at
    return finger
  }

  private lead(finger: Finger) {
    this.leader = finger
    for (const other of this.fingers.values()) if (other !== finger) other.way = 0
  }

  private follow({ id, at }: Finger) {
    this.moveTo(at)
    this.tellAll('move', id)
  }

  /** Finds what lies there, and lets a button show that the pointer is over it. */
  private moveTo(point: Point) {
    this.point = point
    const target = targetAt(this.stage.root, point)
    const over = target instanceof Clip && target.button ? target : null
    if (over !== this.over) showButton(this.over, 'rest')
    this.over = over
    showButton(over, over && over === this.leader?.pressed ? 'down' : 'over')
    return target
  }

  private tell(what: keyof Listeners, target: Part | null, { id, at }: Finger) {
    const news = { target, name: target?.name ?? '', point: at, finger: id }
    for (let clip = target; clip; clip = clip.parent) if (clip instanceof Clip) clip.listeners[what]?.(news)
  }

  private tellAll(what: 'move' | 'release' | 'leave', finger?: number) {
    const news = { target: null, name: '', point: this.point, finger }
    for (const screen of this.stage.root.children) if (screen instanceof Clip) screen.listeners[what]?.(news)
  }
}
