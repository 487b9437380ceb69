// The children's programme on the television: a duck, a frog and a pig dance to a song, one after the other and then together.
// In frames the song has a beat every 15, and at the end of each line two claps.
import { type Key, type Layer, type Library, type Point, roundedRectangle, type SymbolRecord } from '../../../stage/symbol'
import { goTo } from '../../../stage/verbs'
import { pieces } from '../../families'

/** When all four lines are sung, everybody dances on for as long as somebody watches. */
export const song = { frames: 601, again: { 600: goTo(480) } }

const screen = roundedRectangle(-94.8, -90.3, 155, 113, 12.5)

/** From one foot to the other, a step on each beat. */
const dancing = (show: string): SymbolRecord => {
  const [lands, left, right] = [{ at: [0, 0], scale: [1.08, 0.9], turn: 0 }, -7, 7] as const
  const up = (turn: number): Key => ({ at: [turn / 2, -5], scale: [0.96, 1.05], turn })
  return { frames: 30, layers: [{ show, ...lands, keys: { 7: up(left), 15: lands, 22: up(right), 29: lands } }] }
}

/** It leaps off this place, and lands when everybody claps. */
const leaps = (at: Point, ...claps: readonly number[]): Record<number, Key> =>
  Object.fromEntries(
    claps.flatMap(clap => [
      [clap - 11, { at }],
      [clap - 5, { at: [at[0], at[1] - 16] }],
      [clap, { at }],
    ]),
  )

const middle: Point = [-17, 14]
const onTheLeft: Point = [-60, 10]
const onTheRight: Point = [33, 10]

const duck: Layer = {
  show: 'duckDances',
  at: [-135, 14],
  keys: {
    18: {},
    56: { at: middle, scale: 1.15 },
    ...leaps(middle, 90, 105),
    118: {},
    136: { at: onTheLeft, scale: 0.72 },
    ...leaps(onTheLeft, 210, 225, 450, 465),
  },
}
const frog: Layer = {
  show: 'frogDances',
  at: [-17, -110],
  keys: {
    116: {},
    127: { at: middle, scale: [1, 1.2] },
    130: { scale: [1.4, 0.75] },
    136: { scale: 1.12 },
    ...leaps(middle, 210, 225),
    238: {},
    256: { at: onTheRight, scale: 0.72 },
    ...leaps(onTheRight, 452, 467),
  },
}
const belly: Point = [-17, -20]
/** It comes up to the glass, presses its snout to it, and later stands on its head. It turns about its belly. */
const pig: Layer = {
  show: 'pigDances',
  at: [-17, 70],
  pivot: [0, -38],
  keys: {
    240: {},
    262: { at: [-17, -4], scale: 1.1 },
    318: { at: [-17, 8], scale: 2.2 },
    330: { at: [-17, 14], scale: [2.7, 2.3] },
    345: { at: belly, scale: 0.9 },
    394: {},
    398: { at: [-17, -12], scale: [1.1, 0.7] },
    405: { at: [-17, -46], scale: 0.9, turn: 110 },
    411: { at: belly, turn: 180 },
    418: { turn: 168 },
    425: { turn: 191 },
    432: { turn: 172 },
    438: { at: [-17, -46], turn: 280 },
    444: { at: belly, turn: 360 },
    ...leaps(belly, 451, 466),
  },
}

const meadow: Layer = { show: 'Symbol1scsc' }
const title: Layer = { show: 'Symbol157', at: [2.8, -40], on: [0, 30], keys: { 22: {}, 30: { alpha: 0 } } }

export const programme: Library = {
  Tvanimationcsc: {
    frames: song.frames,
    layers: [meadow, duck, frog, pig, title].map(layer => ({ ...layer, mask: screen })),
    scripts: song.again,
  },
  duckDances: dancing('Symbol159'),
  frogDances: dancing('Symbol1scsccopy'),
  pigDances: dancing('Symbol158'),
  ...pieces({
    // The meadow, and all three on it.
    Symbol1scsc: { show: 'Bit94map3', at: [-99, -92], scale: [0.4, 0.44] },
    Symbol157: { show: 'Bitm977ap4', at: [-121, -89], scale: [0.512, 0.523] },
    // Each stands on its origin.
    Symbol159: { show: 'B9575tmap7', scale: 0.25, pivot: [250, 336] },
    Symbol1scsccopy: { show: 'Bitm676ap6', scale: 0.25, pivot: [250, 336] },
    Symbol158: { show: 'Bitma04045p6', scale: 0.25, pivot: [250, 336] },
  }),
}
