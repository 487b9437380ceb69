// Where the keys of the tests lie: drawn on their boards, and on the stage, where touch keys of the same names lie over them.
import type { Point } from '../../../stage/symbol'

/** Where each board comes to rest on the stage. The first leaves room for the hand. */
export const boardPlaces = { fingers: [494, 413], plates: [416, 413], colours: [416, 413] } as const

/** From one key to the next, across and down: all of that takes a tap. */
export const keyPitch = [68, 58] as const

type Keys<Name extends string> = Readonly<Record<Name, Point>>

/** The middle of each key on its board. */
const inRows = <Name extends string>(...rows: readonly (readonly Name[])[]) =>
  Object.fromEntries(
    rows.flatMap((row, line) =>
      row.map((name, i) => [name, [121.5 + (i - (row.length - 1) / 2) * keyPitch[0], (line - 0.5) * keyPitch[1]] as Point]),
    ),
  ) as Keys<Name>

/** In counting order. A name ends in its digit. */
export const digitKeys = inRows(['one1', 'two2', 'three3', 'four4', 'five5'], ['six6', 'seven7', 'eight8', 'nine9', 'zero0'])

/** Colours that are easily taken for each other lie apart. */
export const colourKeys = inRows(['hitred', 'hitSky', 'hityellow', 'hitblack', 'hitpink'], ['hitgreen', 'hitorange', 'hitBlue', 'hitExtra'])

const onStage = <Name extends string>(keys: Keys<Name>, [left, top]: Point) =>
  Object.fromEntries(Object.entries<Point>(keys).map(([name, [x, y]]) => [name, [left + x, top + y] as Point])) as Keys<Name>

/** Two tests share the ten touch keys: the level moves them to the board that is up. */
export const digitKeyPlaces = { fingers: onStage(digitKeys, boardPlaces.fingers), plates: onStage(digitKeys, boardPlaces.plates) }

export const colourKeyPlaces = onStage(colourKeys, boardPlaces.colours)
