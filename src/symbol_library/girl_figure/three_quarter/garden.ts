// The girl's second figure in the garden: from her talk with the rabbit until Mom takes her in.
import type { Library } from '../../../stage/symbol'
import { allMoods } from '../../figures'
import { herFigure } from '../figure'

/**
 * States are tied to clips by symbol name, such as clap to Babystndstp1clapL in moods.ts and
 * rabUpKite to Babystndstp1_withkite_fly in kite.ts, so a clip renamed there must be renamed here
 * too. The shadow lies at 172 for a standing girl; under the seated figure in home.ts it lies at
 * 110.
 */
export const threeQuarterGarden: Library = {
  Mc_BabystndFstep1: herFigure(
    {
      normal: 'Babystndstp1normalL',
      laugh: 'Babystndstp1laughL',
      watch: 'Babystndstp1watchL_01',
      tense: 'Babystndstp1tenseL',
      sobbing: 'Babystndstp1sobL',
      clap: 'Babystndstp1clapL',
      ExpNormalKite: 'Babystndstp1_withkite',
      rabWithKite: 'Babystndstp1_withkitecopy',
      rabUpKite: 'Babystndstp1_withkite_fly',
      normalKite: 'Babystndstp1_withkite_fly_normal',
      protectFrmSoil: 'Babystndstp1_withkite_fly_tornado',
      eyesAnim: 'Babystndstp1_hand_on_eyes',
      eyeRubAnim: 'Babystndstp1_eyes_rubbingcopy',
      momCall: 'Babystndstp1_d2',
      ExpNormalRed: 'Babystndstp1tens_red_eyes',
      lookAtMom: 'Babystndstp1tens_red_eyeslookatmom',
      dueToTalk: 'Babystndstp1_d3',
      kiteTalk: 'Babystndstp1_talkwithbunny',
    },
    { moods: [allMoods], behind: [{ show: 'nvishadow', at: [-11.9, 172] }] },
  ),
}
