// Small things of the clinic. The origin of what can be carried is the point that the finger holds.
import { pieces } from '../../families'

export const props = pieces({
  // Carried.
  cakepopcopy3: { show: 'cakepop', at: [-36, -114] },

  cakepop_1: { show: 'cakepop', at: [-39, -112] },
  Symbol7: { show: 'Bitmap85', at: [-36, -117] },
  table_2copy2: { show: 'frontpanal', at: [0, 0.1], scale: [1, 1.429], skew: [3.2, 0], pivot: [382.2, 63.3] },
})
