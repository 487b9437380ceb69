// The game loop: a fixed time step of 30 ticks a second that drives the stage, the timers and the tweens.
import type { Part } from './part'

const ticksPerSecond = 30
const tickLength = 1000 / ticksPerSecond
/** Limits the ticks of one drawing: what a pause of the page has missed is skipped, not caught up. */
const mostTicksAtOnce = 4

export type Ease = (t: number) => number

const overshoot = 1.7

export const eases = {
  linear: t => t,
  quadIn: t => t * t,
  quadInOut: t => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  backIn: t => (overshoot + 1) * t ** 3 - overshoot * t ** 2,
  sineOut: t => Math.sin((t * Math.PI) / 2),
  backOut: t => 1 + (overshoot + 1) * (t - 1) ** 3 + overshoot * (t - 1) ** 2,
} satisfies Record<string, Ease>

type Movable = 'x' | 'y' | 'scaleX' | 'scaleY' | 'turn' | 'alpha'
export type Goal = Partial<Record<Movable, number>>

interface Movement {
  part: Part
  ticks: number
  begun: number
  numbers: { name: Movable; from: number; to: number }[]
  ease: Ease
  whenThere?: () => void
}

interface Timer {
  at: number
  run: () => void
}

export class Clock {
  /** Ticks since the start. */
  now = 0
  private readonly timers = new Set<Timer>()
  private readonly movements = new Set<Movement>()
  private behind = 0
  private last: number | null = null

  constructor(
    private readonly tick: () => void,
    private readonly draw: () => void,
  ) {}

  /** Runs something once after a time; what it returns calls it off. */
  after(milliseconds: number, run: () => void) {
    const timer = { at: this.now + Math.max(1, Math.round(milliseconds / tickLength)), run }
    this.timers.add(timer)
    return () => {
      this.timers.delete(timer)
    }
  }

  /** Ends a movement of any of these numbers, without its `whenThere`. */
  stop(part: Part, ...names: readonly Movable[]) {
    for (const movement of this.movements)
      if (movement.part === part && movement.numbers.some(({ name }) => names.includes(name))) this.movements.delete(movement)
  }

  /** Moves a part, and ends an older movement of the same numbers. */
  move(part: Part, goal: Goal, milliseconds: number, ease: Ease = eases.linear, whenThere?: () => void) {
    const numbers = (Object.entries(goal) as [Movable, number][]).map(([name, to]) => ({ name, from: part[name], to }))
    this.stop(part, ...numbers.map(({ name }) => name))
    this.movements.add({ part, ticks: Math.max(1, Math.round(milliseconds / tickLength)), begun: this.now, numbers, ease, whenThere })
  }

  /** Puts a part there, and moves it to where it stands now. */
  moveFrom(part: Part, start: Goal, milliseconds: number, ease?: Ease, whenThere?: () => void) {
    const goal: Goal = Object.fromEntries((Object.keys(start) as Movable[]).map(name => [name, part[name]]))
    Object.assign(part, start)
    this.move(part, goal, milliseconds, ease, whenThere)
  }

  /** One tick of the whole game, without drawing. */
  private step() {
    this.now++
    for (const movement of this.movements) this.carryOn(movement)
    for (const timer of this.timers) this.runIfDue(timer)
    this.tick()
  }

  private carryOn(movement: Movement) {
    const { part, numbers, ease, begun, ticks, whenThere } = movement
    const t = (this.now - begun) / ticks
    for (const { name, from, to } of numbers) part[name] = from + (to - from) * ease(t)
    if (t < 1) return
    this.movements.delete(movement)
    whenThere?.()
  }

  private runIfDue(timer: Timer) {
    if (timer.at > this.now) return
    this.timers.delete(timer)
    timer.run()
  }

  /** Steps by hand and draws once, also what a tick that throws has left. */
  ticks(count: number) {
    try {
      for (let i = 0; i < count; i++) this.step()
    } finally {
      this.draw()
    }
  }

  /** Runs at the screen's refresh rate, which does not change the game's speed. */
  run() {
    requestAnimationFrame(time => {
      // Requested first, so that the loop survives a tick that throws.
      this.run()
      this.behind += Math.min(time - (this.last ?? time), mostTicksAtOnce * tickLength)
      this.last = time
      const due = Math.floor(this.behind / tickLength + 0.05)
      this.behind -= due * tickLength
      if (due > 0) this.ticks(due)
    })
  }
}
