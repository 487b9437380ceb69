// The still pages: how to play, credits and the win screen.
import { type Layer, type Library, mirrored, touchShape } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { linkButtons } from './link_buttons'
import { howToPlay } from './words'

const wavingGirl: readonly Layer[] = [
  { show: 'shdw', at: [80.8, 446.7], scale: 1.12 },
  { show: 'nvileg', at: [81.5, 420], scale: 0.526 },
  { show: 'BNarm1copy', at: [99.6, 341.2], scale: 0.524, skew: [-15.2, -11.9], pivot: [-7.6, -26.3] },
  { show: 'BNarm1copy', at: [61.3, 342.1], scale: 0.524, skew: [21.6, -161.7], pivot: [-8.2, -26.5] },
  { show: 'BNdresscopy', at: [78.8, 344.6], scale: [0.616, 0.552] },
  { show: 'BNfacecopy', at: [80.9, 280.1], scale: 0.508 },
  { show: 'BNlips', held: 1, at: [79.9, 321.2], scale: 0.508 },
  { show: 'BNeye', at: [83.4, 293.2], scale: 0.729 },
  { show: 'BNhand1copy2', at: [109.3, 366.9], scale: 0.526, turn: -139.7, pivot: [-0.1, -26.4] },
  { show: 'BNhand1copy2', at: [47.5, 360.8], scale: 0.526, pivot: [0, -26.4] },
  { show: 'BNpam', held: 0, at: [51.2, 385.1], scale: 0.526, skew: [-14.1, 165.9], pivot: [6.4, -14] },
  { show: 'BNpam', held: 2, at: [121, 350], scale: 0.526, turn: 175, pivot: [6.3, -14.2] },
]

export const pages: Library = {
  Instruction: {
    layers: [
      { show: 'Bitmap125', at: [-40, -106] },
      { show: 'instr', at: [125, 79] },
      { write: { words: howToPlay.heading, size: 40, colour: '#FF0066', align: 'center' }, at: [402.5, 158] },
      { write: { words: howToPlay.body, size: 18, weight: 400, lineHeight: 26 }, at: [172, 204] },
      ...wavingGirl,
      { name: 'BtnBack', show: 'Symbol168copy', at: [646.4, 114.2] },
      ...linkButtons,
    ],
  },
  CreditScreen: {
    layers: [
      { show: 'credit_screen800X480', at: [-8, -5], scale: 1.02 },
      // Mirrored by its skew: the press feedback writes both scales.
      { name: 'BtnBack', show: 'Symbol168', at: [752.8, 417.3], skew: mirrored },
      ...linkButtons,
      { name: 'tandrelURL', show: 'Symbol137', at: [407.2, 237.7] },
    ],
  },
  Symbol137: { layers: [{ draw: touchShape(-170, -105, 320, 210) }], scripts: { 0: answerAsOne } },
  YouWin: {
    layers: [
      { show: 'winImage', at: [-4, -69], scale: [1.151, 1.009] },
      { show: 'BN_step4_dancecopy', at: [482.7, 216.7], scale: 0.614 },
      { show: 'standdance_2', at: [619.8, 312.5], scale: 0.767 },
      { show: 'you_winNew', at: [80, 83], scale: 0.54 },
      ...linkButtons,
      { name: 'BtnPlayAgain', show: 'Symbol124', at: [732.5, 427.5] },
    ],
  },
}
