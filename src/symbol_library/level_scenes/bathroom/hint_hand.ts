// Where the hand shows a child to tap in the bathroom.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep22222step2: handOfLevel([
    { label: 'blank', at: [2, -3.1], turn: -37.7 },
    { label: 'handWater', at: [562, 322], turn: -35 },
    { label: 'bowlLbl', at: [340, 250], turn: 48.2 },
    { label: 'eyePoseLbl', at: [462, 272], turn: -50, scale: 1.24 },
    { label: 'goggleLbl', at: [535, 164], turn: -22 },
    { label: 'gogPlaceLbl', at: [340, 300], turn: 88.6 },
    { label: 'backNuviLbl', at: [690, 200], turn: -33.3, mirrored: true },
  ]),
}
