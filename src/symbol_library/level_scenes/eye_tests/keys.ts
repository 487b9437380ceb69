// Where the keys of the tests lie: drawn on their boards, and on the stage, where touch keys of the same names lie over them.
import type { Point } from '../../../stage/symbol'

/** Where each board comes to rest on the stage. */
export const boardPlaces = {
  fingers: { at: [507.3, 389.2], scale: 0.81 },
  plates: { at: [416, 389.2], scale: 0.81 },
  colours: { at: [416, 389.2], scale: 0.81 },
} as const

type Keys<Name extends string> = Readonly<Record<Name, Point>>

/** The middle of each key on its board. A name ends in its digit. */
export const digitKeys = {
  one1: [26.1, -41.8],
  two2: [29.6, 12.5],
  three3: [33.1, 66.8],
  four4: [82.1, -45.8],
  five5: [85.6, 9.5],
  six6: [89.1, 65.3],
  seven7: [138.1, -49.8],
  eight8: [141.6, 6.5],
  nine9: [145.1, 63.8],
  zero0: [197.6, 3.5],
} as const satisfies Keys<string>

export const colourKeys = {
  hitorange: [37.7, -46.1],
  hitgreen: [101.4, -49.5],
  hitblack: [164.4, -52.5],
  hitred: [40.7, 9],
  hitSky: [104.4, 5.6],
  hitBlue: [167.4, 2.6],
  hityellow: [42, 64],
  hitExtra: [105.7, 60.6],
  hitpink: [168.7, 57.6],
} as const satisfies Keys<string>

const onStage = <Name extends string>(keys: Keys<Name>, { at: [left, top], scale }: { at: Point; scale: number }) =>
  Object.fromEntries(
    Object.entries<Point>(keys).map(([name, [x, y]]) => [name, [left + x * scale, top + y * scale] as Point]),
  ) as Keys<Name>

/** Two tests share the ten touch keys: the level moves them to the board that is up. */
export const digitKeyPlaces = { fingers: onStage(digitKeys, boardPlaces.fingers), plates: onStage(digitKeys, boardPlaces.plates) }

export const colourKeyPlaces = onStage(colourKeys, boardPlaces.colours)
