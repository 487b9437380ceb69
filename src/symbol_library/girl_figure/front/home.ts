// The girl standing in her room: in the evening after the eye drops, and on the morning on which her eyes are well.
import type { Library } from '../../../stage/symbol'
import { allMoods } from '../../figures'
import { herFigure, inGoggles, shadow, touchArea } from '../figure'

/**
 * Spread into both figures below, so a change to the shadow or the touch area reaches the evening
 * and the morning alike.
 */
const standing = {
  behind: [shadow],
  inFront: [touchArea],
} as const

/**
 * The names on the right must match library keys letter for letter: those starting BN_Normalbag,
 * for instance, are rows of the front moods, and marriorAnim is a clip from the healing scene. The
 * evening figure takes rows in the evening outfit, the morning one rows in the holiday outfit.
 */
export const frontHome: Library = {
  Mc_BNstanding_step41: herFigure(
    {
      ExpNormalGog: 'BN_Normalbagstep41',
      ExpTenseGog: 'BN_tensebagstep41',
      ExpSobbingGog: 'BN_sobbagstep41',
      laugh: 'BN_Laughstep41',
    },
    { ...standing, moods: [inGoggles] },
  ),
  Mc_BNstanding_step42: herFigure(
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
