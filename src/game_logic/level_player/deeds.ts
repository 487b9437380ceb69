// What a player can do about a want: press, hold, put down, rub. And how a thing asks for it: it shakes, or lights up.

import { Part } from '../../stage/part'
import type { Point } from '../../stage/symbol'
import type { GameCore } from '../game'
import { getHitPoint } from './carrying'
import type { Hold, Rub, Want } from './level'

/** Hears the pointer and the ticks for as long as its want is open. */
export interface Deed {
  press?(finger?: number): void
  move?(): void
  /** Without a number, all fingers are gone. */
  release?(finger?: number): void
  tick?(): void
  end?(): void
}

type Done = (pressed: string) => void

export const pressPaths = ({ press = [] }: Want) => [press].flat()

/** The name of the wanted part under the pointer. Parts in front of it are ignored: a child means what the hint hand points at. */
const wantedUnderPointer = (game: GameCore, want: Want) =>
  pressPaths(want)
    .filter(path => getHitPoint(game, path))
    .map(path => game.part(path, Part).name)
    .find(name => !want.except?.has(name))

export const pressing = (game: GameCore, want: Want, done: Done): Deed => ({
  press() {
    const pressed = wantedUnderPointer(game, want)
    if (pressed) done(pressed)
  },
})

export function holding(game: GameCore, want: Want, hold: Hold, done: Done): Deed {
  let held: string | undefined
  /** It is held for as long as one of these stays. */
  const fingers = new Set<number | undefined>()
  const tick = () => {
    if (held && hold.goesOn(held)) done(held)
  }
  const letGo = () => {
    if (held) hold.ends()
    held = undefined
    fingers.clear()
  }
  return {
    press(finger) {
      const pressed = wantedUnderPointer(game, want)
      if (!pressed) return
      if (pressed !== held) {
        letGo()
        held = pressed
        hold.begins(held)
      }
      fingers.add(finger)
      tick()
    },
    tick,
    release(finger) {
      fingers.delete(finger)
      if (finger === undefined || !fingers.size) letGo()
    },
    end: letGo,
  }
}

/** Children often tap twice. Within so many ticks and stage units, the second tap does not put down what the first has taken up. */
const secondTap = { within: 10, reach: 16 }

export function puttingDown(game: GameCore, onto: string, takenAt: Point | undefined, done: (seenAt: Point) => void): Deed {
  const carried = game.state.dragObject!
  let seenAt: Point = [carried.x, carried.y]
  let ticks = 0
  const isSecondTap = ([x, y]: Point) => takenAt && ticks < secondTap.within && Math.hypot(x - takenAt[0], y - takenAt[1]) < secondTap.reach
  return {
    tick() {
      ticks++
      seenAt = [carried.x, carried.y]
    },
    press() {
      if (!isSecondTap(game.stage.pointer.point) && getHitPoint(game, onto)) done(seenAt)
    },
  }
}

/** Browsers report one move per drawing, however seldom they draw. So rubbing is counted in ticks with movement, not in moves. */
const movesPerTick = 2

/** In ticks: a wide stroke leaves the place for no longer. */
const strokeAside = 15

/** The hint hand is hidden while a finger rubs. It comes back when that is lifted, rests, goes astray or is done with a place. */
export function rubbing(game: GameCore, { steps, moves, enough, step }: Rub, done: () => void): Deed {
  const left = { ...steps }
  let stepsToGo = enough ?? Object.values(steps).reduce((sum, count) => sum + count)
  let movesMade = 0
  let last: { place: string; drawing: number } | undefined
  let idle = 0
  const hand = game.part('hand1')
  return {
    move() {
      const place = Object.keys(left).find(place => left[place] && getHitPoint(game, place))
      if (place) last = { place, drawing: game.drawings }
    },
    tick() {
      if (++idle > strokeAside) hand.visible = true
      if (last?.drawing !== game.drawings || !left[last.place]) return
      idle = 0
      movesMade += movesPerTick
      if (movesMade < moves) return
      movesMade -= moves
      step(last.place, --left[last.place]!)
      hand.visible = !left[last.place]
      if (--stepsToGo === 0) done()
    },
    end() {
      hand.visible = true
    },
  }
}

/** The hint hand shows how to hold: its finger stays down. */
export function handHolds(game: GameCore) {
  const hand = game.part('hand1.hand1')
  hand.stopAt('fingerDown')
  return { end: () => hand.play() }
}

/** There and back in so many ticks, and so many units to each side. */
const wipe = { lasts: 30, aside: 35 }

/** The hint hand shows how to rub: with its finger down it goes from side to side. */
export function handRubs(game: GameCore): Deed {
  const hand = game.part('hand1')
  const { x } = hand
  let ticks = 0
  const held = handHolds(game)
  return {
    tick() {
      hand.x = x + wipe.aside * Math.sin((2 * Math.PI * ++ticks) / wipe.lasts)
    },
    end() {
      hand.x = x
      held.end()
    },
  }
}

/** In ticks, and in degrees for each tick of a swing. */
const shake = { lasts: 30, rests: 70, swing: [0, 3, 6, 9, 6, 3, 0, -3, -6, -9, -6, -3] }

export function shakeEffect(game: GameCore, path: string): Deed {
  const thing = game.part(path, Part)
  const { turn } = thing
  let ticks = 0
  const rest = () => {
    thing.turn = turn
    game.stopSound('objShakeSND')
  }
  return {
    tick() {
      const at = ticks++ % (shake.lasts + shake.rests)
      if (at === 0) game.play('ObjectShakeOne', 'objShakeSND', true)
      if (at < shake.lasts) thing.turn = turn + shake.swing[at % shake.swing.length]!
      else if (at === shake.lasts) rest()
    },
    end: rest,
  }
}

/** An icon is lit on its frame 1. Afterwards it shows again what it showed before. */
export function lighting(game: GameCore, want: Want, lights: NonNullable<Want['lights']>): Deed {
  let lit: { path: string; before: number } | undefined
  const putOut = () => {
    if (lit) game.part(lit.path).stopAt(lit.before)
    lit = undefined
  }
  return {
    move() {
      const path = lights[wantedUnderPointer(game, want) ?? '']
      if (path === lit?.path) return
      putOut()
      if (!path) return
      lit = { path, before: game.part(path).currentFrame }
      game.part(path).stopAt(1)
      game.play('MouseOver', 'MouseOverSND')
    },
    release: putOut,
    end: putOut,
  }
}
