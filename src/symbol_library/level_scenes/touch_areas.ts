// Places that answer a press or a drop though nothing is seen there. A level stretches them to the size it needs.
import { touchShape } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { records } from '../families'

export const touchAreas = records(
  {
    hitfrstep11111: [-73.1, -106.1, 146.2, 212.3],
    hitnew: [-103.5, -88.3, 207.1, 176.6],
    // The girl, between her limbs too, and the hand shower.
    hitnuvi1: [-87.6, -107.3, 159.2, 208.5],
    xdfdfdsfds: [-68, -50.8, 153.4, 116.7],
    // In the middle of the eye machine's screen.
    fgfdgfdgfhit: [-2.5, -2.5, 5, 5],
    // At home: the room, a tear, the right and the wrong answer of a question card, an eye that waits for its drop.
    dfhfdgdfgfdg: [-57, -104, 114.1, 208.1],
    xfcdvbxcvxvxcvxcvcx: [-42.7, -38.1, 85.6, 76.3],
    vxcvxcvcxv: [-146.7, -153.1, 293.6, 306.2],
    cfgfgfdgfdhytr: [-136, -155.5, 272, 311],
    cffcxbvcb: [-51.6, -32.5, 103.3, 65],
  },
  ([x, y, width, height]: readonly [number, number, number, number]) => ({
    layers: [{ draw: touchShape(x, y, width, height) }],
    scripts: { 0: answerAsOne },
  }),
)
