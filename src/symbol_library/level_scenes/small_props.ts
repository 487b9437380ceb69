// Small things of the bathroom and the clinic. The origin of what can be carried is the point that the finger holds.
import { type Library, rectangle, rest } from '../../stage/symbol'
import { pieces, secondNames } from '../families'

const props = pieces({
  // Carried.
  towel: { show: '_133', at: [-50, -42] },
  sidegogalesdrag: { show: 'Bitmap136', at: [-29, -16], scale: 0.5 },
  ear_buddrag: { show: 'Mc_ear_budscopy', at: [0.1, 0], scale: 0.926 },
  drgapaper: { show: 'Bitmap104', at: [-27.6, -32.6], scale: 0.5, turn: -5 },
  cakepopcopy3: { show: 'cakepop', at: [-36, -114] },

  // In the bathroom.
  handwashcopy2: { show: '_53', at: [-50, -98], scale: [0.771, 0.766] },
  soap: { show: '_54', at: [-51, -32], scale: 0.67 },
  Symbol14: { show: 'Bitmap68', at: [-17.1, -10.3], scale: 0.67 },
  Symbol11: { show: 'Bitmap64', at: [-34.5, -53.5] },
  ear_bud_glass_1: { show: '_58', at: [-30, -31], scale: 0.677 },
  ear_bud_glass_2: { show: '_59_1', at: [-30, -36], scale: 0.677 },

  // At the clinic and at home.
  Symbol7: { show: 'Bitmap85', at: [-36, -117] },
  pro_bar: { show: 'Bitmap78', at: [-48, -50] },
  frontpanal: { show: '_66', at: [-8.8, 0], scale: [1, 0.706], skew: [-3, 0] },
  table_2copy2: { show: 'frontpanal', at: [0, 0.1], scale: [1, 1.429], skew: [3.2, 0], pivot: [382.2, 63.3] },
  black_patch_1: { show: 'Bitmap94', at: [-418, -250], scale: [1.142, 0.902] },
  cakepop_1: { show: 'cakepop', at: [-39, -112] },
  sdfsfgdgdf: { show: 'Bitmap200', at: [-27, -30], scale: 0.5 },
  chair_1: { show: '_88', at: [-193, -200] },

  // Stands outside the stage.
  dfdffrswappur: { draw: { path: rectangle(0, 0, 106, 72.1), fill: '#0066CC' } },
})

export const smallProps: Library = {
  ...props,
  ...secondNames(props, { Symbol11: ['Symbol9'] }),
  Mc_ear_budscopy: {
    layers: [
      { show: 'Bitmap62', at: [-51.9, -12.6], scale: 0.5 },
      { show: 'Bitmap61', at: [53.1, -18.6], scale: 0.5 },
      { show: 'Bitmap70', at: [-77.5, -18], scale: 0.5 },
    ],
  },
  close_b1: {
    frames: 11,
    layers: [{ show: 'sdfsfgdgdf', keys: { 5: { scale: 1.1 }, 10: rest } }],
  },
}
