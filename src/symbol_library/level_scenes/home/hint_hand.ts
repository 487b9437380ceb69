// Where the hand shows a child to tap at home.
import type { Point } from '../../../stage/symbol'
import { handOfLevel } from '../hands'

/** Beside the stage. */
export const handWaits: Point = [-207, 11.1]

/**
 * Spots are given in stage coordinates, and handOfLevel subtracts handWaits from each, so the
 * symbol must itself be placed at handWaits for the finger to land right. The paper at [304, 443]
 * becomes [511, 431.9], and "blank" becomes [4.4, 21.9], close to the symbol's origin and so
 * beside the stage. "blank" has to stay first, because the timeline stops on frame 0 and the hand
 * would otherwise start out on the stage. Spots without a scale get 0.861; those of the close-up
 * set 1.35 to match the larger picture.
 */
export const hintHand = {
  Symbolforstep5555555: handOfLevel(handWaits, [
    { label: 'blank', at: [-202.6, 33], turn: -85.1, mirrored: true },
    { label: 'paperLbl', at: [304, 443], turn: 7, mirrored: true },
    { label: 'vgameLbl', at: [576, 165], turn: -60, mirrored: true },
    { label: 'switchLbl', at: [321, 398], turn: -51.6, mirrored: true },
    { label: 'nextLbl', at: [724, 394], turn: -45, mirrored: true },

    // In the close-up it is larger. It comes to her eyes from below, and rubs from side to side there.
    { label: 'bigGogLbl', at: [469, 326], turn: -106, scale: 1.35 },
    { label: 'gogPlaceLbl', at: [128, 277], turn: 7, mirrored: true, scale: 1.35 },
    { label: 'eyesDropLbl', at: [325, 326], turn: -106, scale: 1.35 },
    { label: 'wantTissuePaper', at: [258, 297], turn: -7, scale: 1.35 },
    { label: 'eyeDropLbl', at: [538, 427], turn: -7, scale: 1.35 },
    { label: 'tissueLbl', at: [679, 391], turn: -83, mirrored: true, scale: 1.35 },

    { label: 'bedSitLbl', at: [237, 209], turn: 36 },
    { label: 'vgame1Lbl', at: [268, 212], turn: -44.5, mirrored: true },
    { label: 'vgameBackLbl', at: [575, 164], turn: -53.8, mirrored: true },
    { label: 'bedsheetLbl', at: [269, 203], turn: -142.3, mirrored: true },
    { label: 'endGogLbl', at: [327, 161], turn: 10 },
    { label: 'gogBackLbl', at: [182, 440], turn: -68, mirrored: true },
    { label: 'tbleGlssLbl', at: [288, 444], turn: -67.6, mirrored: true },
    { label: 'mirrorLbl', at: [309, 403], turn: 113.6 },
    { label: 'sleepBedLbl', at: [350, 188], turn: 23.9 },
    { label: 'lampLbl', at: [627, 123], turn: -47.5, mirrored: true },
    { label: 'eyeGogLbl', at: [516, 189], turn: 174.7 },
    { label: 'rebGlassLbl', at: [649, 406], turn: -40.3, mirrored: true },
  ]),
}
