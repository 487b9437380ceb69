// The girl standing in her room: in the evening after the eye drops, and on the morning on which her eyes are well.
import type { Library } from '../../../stage/symbol'
import { allMoods, figure } from '../../figures'
import { endOtherMoods } from '../mood_sounds'
import { touchArea } from './rig'

const inGoggles = ['ExpNormalGog', 'ExpTenseGog', 'ExpSobbingGog'] as const

const standing = {
  place: { at: [-2.4, -55.2] },
  behind: [{ show: 'shdw', at: [-2.2, 180.7], scale: 2.134 }],
  inFront: [touchArea],
  entered: endOtherMoods,
} as const

export const frontHome: Library = {
  Mc_BNstanding_step41: figure(
    {
      ExpNormalGog: 'BN_Normalbagstep41',
      ExpTenseGog: 'BN_tensebagstep41',
      ExpSobbingGog: 'BN_sobbagstep41',
      laugh: 'BN_Laughstep41',
    },
    { ...standing, moods: [inGoggles] },
  ),
  Mc_BNstanding_step42: figure(
    {
      normal: 'BN_Normalbagstep4',
      laugh: 'BN_Laughstep4',
      watch: 'BN_watchbagstep4',
      tense: 'BN_tensebagstep4',
      sobbing: 'BN_sobbagstep4',
      ExpNormalGog: 'BN_Normalbagstep4copy',
      ExpTenseGog: 'BN_tensebagstep4copy',
      ExpSobbingGog: 'BN_sobbagstep4copy',
      marriorAnim: 'BN_step4handmirror',
      marriorTalk: 'BN_step4d5',
      danceTalk: 'BN_step4d6',
      danceWithglass: 'BN_step4_dance',
      endLaugh: 'BN_step4_danceendlaugh',
      playWuthBall: 'BN_Normalbagstep4playing',
      thinkAnim: 'BN_thinkingstep4',
      ExpTenseLook: 'BN_tensebagstep4lookatglases',
    },
    { ...standing, moods: [allMoods, inGoggles] },
  ),
}
