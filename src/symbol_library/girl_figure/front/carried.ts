// The girl as the pointer carries her.
import type { Library } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { walker } from '../../walking'
import { place, shadow } from '../figure'

export const frontCarried: Library = {
  /** She stands on the lawn alone, or is led by Mom. */
  BN_Normaldragobjectcopy: {
    frames: 2,
    layers: [
      { show: 'girlOnTheLawn', on: [0, 0], at: [2.3, 54.2], scale: 0.945 },
      { show: 'momTakesHerHand', name: 'way', on: [1] },
    ],
    scripts: { 0: stop },
  },
  /** As large as she stood at the basin. Played, she steps back from it. */
  BN_Normaldragobject: {
    frames: 13,
    layers: walker({
      show: 'BN_tense_dirt_reemove',
      way: { 0: { at: [0, -120], scale: 1.6 }, 12: { at: [0, -75], scale: 1, steps: 2 } },
      feet: [0, 236],
      shadow: 1.7,
    }),
    scripts: { 0: stop, 12: stop },
  },
  girlOnTheLawn: { layers: [shadow, { show: 'BN_Normalbagstep1', held: 0, ...place }] },
  Mc_BNstandingdrag: { layers: [shadow, { show: 'BN_tense_red_eye_standdrag', ...place }] },
}
