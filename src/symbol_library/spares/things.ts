// Things of the rooms that no scene shows, kept as the cheapest rows there are.
import { type Library, rectangle } from '../../stage/symbol'
import { stop } from '../../stage/verbs'
import { pieces } from '../families'

export const spareProps: Library = {
  ...pieces({
    // Running water. The stream of the shower is drawn instead.
    Symbol14: { show: 'Bitmap68', at: [-17.1, -10.3], scale: 0.67 },
    Symbol15: { show: 'Bitmap69', at: [-18, -10] },
    // A second bottle of hand wash, and a blue patch.
    handwashcopy2: { show: '_53', at: [-50, -98], scale: [0.771, 0.766] },
    dfdffrswappur: { draw: { path: rectangle(0, 0, 106, 72.1), fill: '#0066CC' } },
    // A strip to lie over a question. Its letters are uncovered one by one instead.
    mask_patch: { show: 'Bitmap185', at: [-172, -8] },
  }),
  // A second torch. On frame 1 it glows.
  torch_01drag: {
    frames: 2,
    layers: [
      { show: 'Bitmap126', on: [1], at: [-250, -181], scale: 0.5 },
      { show: '_65', at: [-108, -66] },
    ],
    scripts: { 0: stop },
  },
}
