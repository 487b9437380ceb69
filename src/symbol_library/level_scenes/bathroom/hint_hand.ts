// Where the hand shows a child to tap in the bathroom.
import type { Point } from '../../../stage/symbol'
import { handOfLevel } from '../hands'

/** Beside the stage. */
export const handWaits: Point = [-202, 47.1]

export const hintHand = {
  Symbolforstep22222step2: handOfLevel(handWaits, [
    { label: 'blank', at: [-179.2, 35.9], turn: -37.7 },
    { label: 'handWater', at: [381, 362], turn: -35 },
    { label: 'bowlLbl', at: [148, 317], turn: 48.2 },
    { label: 'eyePoseLbl', at: [287, 301], turn: -50, scale: 1.24 },
    { label: 'goggleLbl', at: [355, 209], turn: -22 },
    { label: 'gogPlaceLbl', at: [132, 369], turn: 88.6 },
    { label: 'backNuviLbl', at: [474, 264], turn: 88.6 },
  ]),
}
