// Where the hand shows a child to tap at the clinic.
import type { Point } from '../../../stage/symbol'
import { handOfLevel } from '../hands'

/** Beside the stage. */
export const handWaits: Point = [-200.9, 20.6]

export const hintHand = {
  Symbolforstep3333: handOfLevel(handWaits, [
    { label: 'blank', at: [-178.3, 14.1], turn: -7 },
    { label: 'doorOpenLbl', at: [514, 169], turn: -7, mirrored: true },
    { label: 'paperLbl', at: [572, 283], turn: 7, mirrored: true },
    // At the hand that takes the letter.
    { label: 'docPadLbl', at: [232, 252], turn: 7, mirrored: true },
    { label: 'chairLbl', at: [343, 328], turn: 35.3 },
    { label: 'chairMomLbl', at: [707, 339], turn: -68.8, mirrored: true },
    { label: 'bowlLbl', at: [312, 429], turn: 7, mirrored: true },
    { label: 'nuvi1Lbl', at: [450, 295], turn: 7, mirrored: true },
    // From the left: on the other side the hand would seem to be Mom's.
    { label: 'torchLbl', at: [533, 419], turn: -7 },
    // From below, and without touching her eye.
    { label: 'rightEyeLbl', at: [290, 302], turn: -106, scale: 1.35 },
    { label: 'leftEyeLbl', at: [515, 302], turn: -106, scale: 1.35 },
    { label: 'docClickFrD', at: [124, 122], turn: -7 },
    { label: 'docClickFrD1', at: [90, 146], turn: -7 },
  ]),
}
