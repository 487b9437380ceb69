// The girl as the pointer carries her.
import { type Library, mirrored, type SymbolRecord } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { place } from '../figure'

/** She hangs there alone, or is led by Mom. */
const carried = (alone: string): SymbolRecord => ({
  frames: 2,
  layers: [
    { show: alone, held: 0, on: [0, 0], at: [0, 2], scale: 0.945 },
    { show: 'Mom_szcdzxscxzcxDrag', on: [1], at: [112, -143.5], scale: 1.531, skew: mirrored },
    { show: 'Babystndstpdrag', on: [1], at: [-58, 18.1], scale: 0.866, skew: mirrored },
  ],
  scripts: { 0: stop },
})

export const frontCarried: Library = {
  BN_Normaldragobjectcopy: carried('BN_Normalbagstep1'),
  ...pieces({
    Mc_BNstandingdrag: { show: 'BN_tense_red_eye_standdrag', ...place },
    /** As she stood at the basin. */
    BN_Normaldragobject: { show: 'BN_tense_dirt_reemove', at: [0, -75] },
  }),
}
