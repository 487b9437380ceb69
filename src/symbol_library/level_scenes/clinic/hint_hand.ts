// Where the hand shows a child to tap at the clinic.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep3333: handOfLevel([
    { label: 'blank', at: [0.6, -10.1], turn: -7 },
    { label: 'doorOpenLbl', at: [735, 140], turn: -7, mirrored: true },
    { label: 'paperLbl', at: [792, 256], turn: -39.5, mirrored: true },
    { label: 'docPadLbl', at: [440, 150], turn: 7, mirrored: true },
    { label: 'chairLbl', at: [530, 290], turn: 35.3 },
    { label: 'chairMomLbl', at: [900, 300.1], turn: -68.8, mirrored: true },
    { label: 'nuvi1Lbl', at: [730, 290], turn: 7, mirrored: true },
    { label: 'rightEyeLbl', at: [582.4, 192], turn: 7, mirrored: true, scale: 1.35 },
    { label: 'leftEyeLbl', at: [602.4, 192], turn: -7, scale: 1.35 },
    { label: 'docClickFrD', at: [330, 150], turn: -7 },
    { label: 'docClickFrD1', at: [480, 210], turn: 7, mirrored: true },
  ]),
}
