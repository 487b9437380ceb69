// Where the hand shows a child to tap in the garden.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep22222hand1: handOfLevel([
    { label: 'blank', at: [5.9, -4.4], turn: -7 },
    { label: 'nuviLbl', at: [356, 292], turn: -25.2 },
    { label: 'swingLbl', at: [800.1, 299.9], turn: 31 },
    { label: 'ropeLbl', at: [740, 320], turn: -51.9, mirrored: true },
    { label: 'hitKiteTap', at: [630, 402], turn: -100 },
    { label: 'momLbl', at: [606, 215], turn: 7, mirrored: true },
    { label: 'doorLbl', at: [510.1, 210], turn: -25.9 },
  ]),
}
