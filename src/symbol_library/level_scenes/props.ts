// Small things that several levels show. The origin of what can be carried is the point that the finger holds.
import { type Library, touchShape } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { pieces, pulse, secondNames } from '../families'

const stills = pieces({
  // Carried.
  towel: { show: '_133', at: [-50, -42] },
  // Taken off, the goggles hang above the finger, clear of her eyes.
  sidegogalesdrag: { show: 'SUNGLASS', at: [-34, -26], scale: 0.33 },
  drgapaper: { show: 'Bitmap104', at: [-27.6, -32.6], scale: 0.5, turn: -5 },

  frontpanal: { show: '_66', at: [-8.8, 0], scale: [1, 0.706], skew: [-3, 0] },
  eyedrop_01: { show: 'Bit45map3', at: [-29, -81], scale: 0.5 },

  // Lists, and what darkens the room behind them.
  sdfsfgdgdf: { show: 'Bitmap200', at: [-27, -30], scale: 0.5 },
  black_patch_1: { show: 'Bitmap94', at: [-418, -250], scale: [1.142, 0.902] },
})

export const props: Library = {
  ...stills,
  ...secondNames(stills, { eyedrop_01: ['eyedrop_01copy'] }),
  // The towel, folded.
  cloth_01: {
    layers: [
      { show: '_59', at: [-95, -5], scale: 0.67 },
      { show: '_57', at: [-95, -23], scale: 0.67 },
    ],
  },
  // The goggles, laid down on their shadow.
  gogales_1copy: {
    layers: [
      { show: 'Bitmap71', at: [-34, 7.5], scale: [1, 0.35] },
      { show: 'SUNGLASS', at: [-34, -12], scale: 0.33 },
      { draw: touchShape(-35, -13, 70, 28) },
    ],
    scripts: { 0: answerAsOne },
  },
  close_b1: pulse({ show: 'sdfsfgdgdf' }, 11, 1.1),
}
