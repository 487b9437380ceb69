// Where the hand shows a child to tap in the eye tests.
import type { Point } from '../../../stage/symbol'
import { handOfLevel } from '../hands'

/** Beside the stage. */
export const handWaits: Point = [-203, 60]

/**
 * The places are in stage units, and a negative x lies beside the stage, as for "blank". The four
 * arrow labels form a cross, each 56 from (623, 388): up is 388 - 56 = 332, right is 623 + 56 =
 * 679. Move them together, or the hand points beside one of them. "eyeHitLbl" and "nuviEyes" share
 * one place.
 */
export const hintHand = {
  Symbolforstep44444: handOfLevel(handWaits, [
    { label: 'blank', at: [-215, 63.6], turn: 7, mirrored: true },
    { label: 'eyeHitLbl', at: [488, 258], turn: 7, mirrored: true },
    { label: 'rightBtnLbl', at: [317, 276], turn: -7 },
    { label: 'leftBtnLbl', at: [465, 276], turn: 7, mirrored: true },
    { label: 'nuviEyes', at: [488, 258], turn: 7, mirrored: true },
    { label: 'paperLbl', at: [65, 242], turn: -85.1, mirrored: true },
    { label: 'docLbl', at: [109, 354], turn: -7 },
    { label: 'paperStlLbl', at: [163, 328], turn: -106, scale: 1.1 },
    // At the hand that takes letter and drops.
    { label: 'mom1Lbl', at: [722, 350], turn: 7, mirrored: true },
    { label: 'momStandLbl', at: [612, 262], turn: 88.6 },
    { label: 'upArrowLbl', at: [623, 332], turn: -7 },
    { label: 'downArrowLbl', at: [623, 444], turn: -7 },
    { label: 'leftArrowLbl', at: [567, 388], turn: -7 },
    { label: 'rightArrowLbl', at: [679, 388], turn: -7 },
    { label: 'closeLbl', at: [557, 110], turn: 7, mirrored: true },
  ]),
}
