// Where the hand shows a child to tap in the garden.
import type { Point } from '../../../stage/symbol'
import { handOfLevel } from '../hands'

/** Beside the stage. */
export const handWaits: Point = [-207, 5.1]

export const hintHand = {
  Symbolforstep22222hand1: handOfLevel(handWaits, [
    { label: 'blank', at: [-179.1, 4.3], turn: -7 },
    { label: 'nuviLbl', at: [171, 294], turn: -25.2 },
    { label: 'swingLbl', at: [608, 321], turn: 31 },
    { label: 'ropeLbl', at: [525, 346], turn: -51.9, mirrored: true },
    { label: 'hitKiteTap', at: [425, 385], turn: -100 },
    { label: 'momLbl', at: [377, 224], turn: 7, mirrored: true },
    { label: 'doorLbl', at: [323, 178], turn: 48 },
  ]),
}
