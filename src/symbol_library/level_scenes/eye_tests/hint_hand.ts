// Where the hand shows a child to tap in the eye tests.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep44444: handOfLevel([
    { label: 'blank', at: [10, 0], turn: 7, mirrored: true },
    { label: 'eyeHitLbl', at: [704, 196], turn: 7, mirrored: true },
    { label: 'rightBtnLbl', at: [498, 212], turn: -7 },
    { label: 'leftBtnLbl', at: [690, 212], turn: 7, mirrored: true },
    { label: 'nuviEyes', at: [704, 196], turn: 7, mirrored: true },
    { label: 'paperLbl', at: [264, 160], turn: -85.1, mirrored: true },
    { label: 'docLbl', at: [460, 180], turn: 7, mirrored: true },
    { label: 'paperStlLbl', at: [428, 203], turn: -52.4, mirrored: true },
    { label: 'mom1Lbl', at: [836, 235], turn: -7 },
    { label: 'momStandLbl', at: [880, 240], turn: 40.1 },
    { label: 'tearLbl', at: [692, 226], turn: 7, mirrored: true },
    { label: 'downArrowLbl', at: [804, 380], turn: -7 },
    { label: 'closeLbl', at: [782, 46], turn: 7, mirrored: true },
  ]),
}
