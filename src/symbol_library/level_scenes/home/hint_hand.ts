// Where the hand shows a child to tap at home.
import { handOfLevel } from '../hands'

export const hintHand = {
  Symbolforstep5555555: handOfLevel([
    { label: 'blank', at: [0, 0], turn: -85.1, mirrored: true },
    { label: 'paperLbl', at: [486, 410], turn: -85.1, mirrored: true },
    { label: 'vgameLbl', at: [788, 132], turn: -60, mirrored: true },
    { label: 'switchLbl', at: [536, 366], turn: -51.6, mirrored: true },
    { label: 'nextLbl', at: [942, 363], turn: -45, mirrored: true },

    // In the close-up it is larger.
    { label: 'bigGogLbl', at: [735, 280], turn: 7, mirrored: true, scale: 1.24 },
    { label: 'gogPlaceLbl', at: [370, 260], turn: 7, mirrored: true, scale: 1.35 },
    { label: 'eyesDropLbl', at: [470, 280], turn: -7, scale: 1.35 },
    { label: 'wantTissuePaper', at: [430, 280], turn: -7, scale: 1.35 },
    { label: 'eyeDropLbl', at: [710, 410], turn: -7, scale: 1.35 },
    { label: 'tissueLbl', at: [880, 345], turn: -83, mirrored: true, scale: 1.35 },

    { label: 'bedSitLbl', at: [430, 180], turn: 36 },
    { label: 'vgame1Lbl', at: [486, 181], turn: -44.5, mirrored: true },
    { label: 'vgameBackLbl', at: [790, 132], turn: -53.8, mirrored: true },
    { label: 'bedsheetLbl', at: [455, 183.4], turn: -142.3, mirrored: true },
    { label: 'endGogLbl', at: [523, 143], turn: 10 },
    { label: 'gogBackLbl', at: [391, 407], turn: -68, mirrored: true },
    { label: 'tbleGlssLbl', at: [497.6, 410.7], turn: -67.6, mirrored: true },
    { label: 'mirrorLbl', at: [530, 375], turn: 113.6 },
    { label: 'sleepBedLbl', at: [518, 162], turn: 23.9 },
    { label: 'lampLbl', at: [844, 92], turn: -47.5, mirrored: true },
    { label: 'eyeGogLbl', at: [745, 181.9], turn: 174.7 },
    { label: 'nuviPlaysLbl', at: [659, 254], turn: 20 },
    { label: 'rebGlassLbl', at: [868, 376], turn: -40.3, mirrored: true },
  ]),
}
