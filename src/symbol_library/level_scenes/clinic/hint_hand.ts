// Where the hand shows a child to tap at the clinic.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep3333: handOfLevel([
    { label: 'blank', at: [0.6, -10.1], turn: -7 },
    { label: 'doorOpenLbl', at: [735, 140], turn: -7, mirrored: true },
    { label: 'paperLbl', at: [795, 259], turn: 7, mirrored: true },
    { label: 'docPadLbl', at: [428, 165], turn: 7, mirrored: true },
    { label: 'closeLbl', at: [800, 100], turn: 7, mirrored: true },
    { label: 'chairLbl', at: [530, 290], turn: 35.3 },
    { label: 'chairMomLbl', at: [910, 296], turn: -68.8, mirrored: true },
    { label: 'bowlLbl', at: [535, 405], turn: 7, mirrored: true },
    { label: 'nuvi1Lbl', at: [673, 271], turn: 7, mirrored: true },
    { label: 'torchLbl', at: [845, 378], turn: -56.8, mirrored: true },
    // From below, and without touching her eye.
    { label: 'rightEyeLbl', at: [491, 316], turn: -106, scale: 1.35 },
    { label: 'leftEyeLbl', at: [716, 316], turn: -106, scale: 1.35 },
    { label: 'docClickFrD', at: [342, 165], turn: -7 },
    { label: 'docClickFrD1', at: [318, 225], turn: -7 },
  ]),
}
