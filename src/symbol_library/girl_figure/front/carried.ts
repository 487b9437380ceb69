// The girl as the pointer carries her.
import type { Library } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { place } from '../figure'

export const frontCarried: Library = {
  /** She hangs there alone, or stands beside the pointer, led by Mom. */
  BN_Normaldragobjectcopy: {
    frames: 2,
    layers: [
      { show: 'BN_Normalbagstep1', held: 0, on: [0, 0], at: [0, 2], scale: 0.945 },
      { show: 'momTakesHerHand', name: 'way', on: [1] },
    ],
    scripts: { 0: stop },
  },
  /** As she stood at the basin. */
  BN_Normaldragobject: { frames: 2, layers: [{ show: 'BN_tense_dirt_reemove', at: [0, -75] }], scripts: { 0: stop } },
  ...pieces({
    Mc_BNstandingdrag: { show: 'BN_tense_red_eye_standdrag', ...place },
  }),
}
