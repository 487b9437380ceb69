// Where the hand shows a child to tap in the bathroom.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep22222step2: handOfLevel([
    { label: 'blank', at: [2, -3.1], turn: -37.7 },
    { label: 'handWater', at: [570, 270], turn: 16 },
    { label: 'bowlLbl', at: [340, 250], turn: 48.2 },
    { label: 'eyePoseLbl', at: [610, 200], turn: 7, mirrored: true, scale: 1.24 },
    { label: 'goggleLbl', at: [510, 130], turn: -7 },
    { label: 'gogPlaceLbl', at: [340, 300], turn: 88.6 },
    { label: 'backNuviLbl', at: [710, 200], turn: -33.3, mirrored: true },
  ]),
}
