// Small things of the bathroom. The origin of what can be carried is the point that the finger holds.
import { type Library, rectangle } from '../../../stage/symbol'
import { pieces, secondNames } from '../../families'

const stills = pieces({
  // Carried.
  ear_buddrag: { show: 'Mc_ear_budscopy', at: [0.1, 0], scale: 0.926 },

  handwashcopy2: { show: '_53', at: [-50, -98], scale: [0.771, 0.766] },
  soap: { show: '_54', at: [-51, -32], scale: 0.67 },
  Symbol14: { show: 'Bitmap68', at: [-17.1, -10.3], scale: 0.67 },
  Symbol11: { show: 'Bitmap64', at: [-34.5, -53.5] },
  ear_bud_glass_1: { show: '_58', at: [-30, -31], scale: 0.677 },
  ear_bud_glass_2: { show: '_59_1', at: [-30, -36], scale: 0.677 },

  // Stands outside the stage.
  dfdffrswappur: { draw: { path: rectangle(0, 0, 106, 72.1), fill: '#0066CC' } },
})

export const props: Library = {
  ...stills,
  ...secondNames(stills, { Symbol11: ['Symbol9'] }),
  Mc_ear_budscopy: {
    layers: [
      { show: 'Bitmap62', at: [-51.9, -12.6], scale: 0.5 },
      { show: 'Bitmap61', at: [53.1, -18.6], scale: 0.5 },
      { show: 'Bitmap70', at: [-77.5, -18], scale: 0.5 },
    ],
  },
}
