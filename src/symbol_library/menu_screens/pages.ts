// The still pages: how to play, credits and the win screen.
import { type Layer, type Library, mirrored, touchShape } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { reach } from '../girl_figure/three_quarter/arms'
import { girl } from '../girl_figure/three_quarter/rig'
import { linkButtons } from './link_buttons'
import { howToPlay } from './words'

/** Beside the panel of either page. */
const wavingGirl: Layer = { show: 'wavingGirl', at: [73, 329], scale: 0.54, skew: mirrored }

export const pages: Library = {
  Instruction: {
    layers: [
      { show: 'Bitmap125', at: [-40, -106] },
      { show: 'instr', at: [125, 79] },
      { write: { words: howToPlay.heading, size: 40, colour: '#FF0066', align: 'center' }, at: [402.5, 158] },
      { write: { words: howToPlay.body, size: 18, weight: 400, lineHeight: 26 }, at: [172, 204] },
      wavingGirl,
      { name: 'BtnBack', show: 'Symbol168copy', at: [646.4, 114.2] },
      ...linkButtons,
    ],
  },
  CreditScreen: {
    layers: [
      { show: 'credit_screen800X480', at: [-8, -5], scale: 1.02 },
      wavingGirl,
      // Mirrored by its skew: the press feedback writes both scales.
      { name: 'BtnBack', show: 'Symbol168', at: [752.8, 417.3], skew: mirrored },
      ...linkButtons,
      { name: 'tandrelURL', show: 'Symbol137', at: [407.2, 237.7] },
    ],
  },
  wavingGirl: {
    layers: [
      { show: 'nvishadow', at: [-3, 218] },
      ...Object.values(
        girl({ mouth: 'laughing', holds: reach('far', { elbow: [-76, 68], wrist: [-100, 24], hand: 'open', fingers: 165 }) }),
      ),
    ],
  },
  Symbol137: { layers: [{ draw: touchShape(-170, -105, 320, 210) }], scripts: { 0: answerAsOne } },
  YouWin: {
    layers: [
      { show: 'winImage', at: [-4, -69], scale: [1.151, 1.009] },
      { show: '_00t45', at: [526, -9], scale: [0.352, 0.344] },
      { show: 'BN_step4_dancecopy', at: [482.7, 216.7], scale: 0.614 },
      { show: 'standdance_2', at: [619.8, 312.5], scale: 0.767 },
      { show: 'you_winNew', at: [80, 83], scale: 0.54 },
      ...linkButtons,
      { name: 'BtnPlayAgain', show: 'Symbol124', at: [732.5, 427.5] },
    ],
  },
}
