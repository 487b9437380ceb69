// Where the hand shows a child to tap in the eye tests.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep44444: handOfLevel([
    { label: 'blank', at: [10, 0], turn: 7, mirrored: true },
    { label: 'eyeHitLbl', at: [710, 210], turn: 7, mirrored: true },
    { label: 'rightBtnLbl', at: [470, 180], turn: -7 },
    { label: 'leftBtnLbl', at: [690, 180], turn: 7, mirrored: true },
    { label: 'nuviEyes', at: [708, 202.5], turn: 7, mirrored: true },
    { label: 'paperLbl', at: [280, 170], turn: -85.1, mirrored: true },
    { label: 'docLbl', at: [460, 180], turn: 7, mirrored: true },
    { label: 'paperStlLbl', at: [428, 203], turn: -52.4, mirrored: true },
    { label: 'mom1Lbl', at: [780, 230], turn: -7 },
    { label: 'momStandLbl', at: [800, 200], turn: 40.1 },
  ]),
}
