// Places that answer a press or a drop though nothing is seen there. A level stretches them to the size it needs.
import { type Layer, type Point, touchShape } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { records } from '../families'

export const touchAreas = records(
  {
    hitfrstep11111: [-73.1, -106.1, 146.2, 212.3],
    hitnew: [-103.5, -88.3, 207.1, 176.6],
    // A digit or a colour of the eye tests. It reaches to its neighbours, so that no tap falls between two keys.
    Symbol128: [-22.5, -21.5, 45, 43],
    // At home: the room, a tear, an eye that waits for its drop.
    dfhfdgdfgfdg: [-57, -104, 114.1, 208.1],
    xfcdvbxcvxvxcvxcvcx: [-42.7, -38.1, 85.6, 76.3],
    cffcxbvcb: [-51.6, -32.5, 103.3, 65],
    hitLeftMc_left: [-51.6, -32.5, 103.3, 65],
  },
  ([x, y, width, height]: readonly [number, number, number, number]) => ({
    layers: [{ draw: touchShape(x, y, width, height) }],
    scripts: { 0: answerAsOne },
  }),
)

/** A touch area by its edges, on the stage or from the place of the thing that it lies by. */
export const touchArea = (name: string, [left, right]: Point, [top, bottom]: Point, by?: string): Layer => ({
  show: 'hitfrstep11111',
  name,
  by,
  at: [(left + right) / 2, (top + bottom) / 2],
  scale: [(right - left) / 146.2, (bottom - top) / 212.3],
})
