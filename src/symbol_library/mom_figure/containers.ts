// Mom as the game sees her: a pose for each label, with her shadow on the ground.
import { type Layer, type Library, mirrored, type Placement, touchShape } from '../../stage/symbol'
import { figure, growsTense } from '../figures'

const shadow: Layer = { show: 'shadow000', at: [2.4, 237.1], scale: [0.579, 0.735] }

/** Her seated and her evening poses are drawn larger, and the other way round. */
const smaller: Placement = { at: [2.1, -31.5], scale: 0.739, skew: mirrored }

export const momContainers: Library = {
  Mc_momstp1: figure(
    {
      normal: 'Mom_normal',
      tense: 'Mom_tensecopy',
      happy: 'Mom_happycopy',
      lookBackNuvi: 'Mom_tenselookatnvi',
      cleanUTalk: 'Mom_step1_D_1_stand',
      cleanUrEyes: 'Mom_step1_D_1_clean',
      showDocTalk: 'Mom_step1_D_2_stand',
      redEyesTalk: 'Mom_step1_D_3_stand',
    },
    { moods: [growsTense], behind: [shadow] },
  ),
  Mc_momstp2: figure(
    {
      ExpNormalPaper: 'Mom_normal_with_paper',
      ExpTenselPaper: 'Mom_normal_with_papertense',
      normal: 'Mom_normalcopy3',
      tense: 'Mom_tensecopy',
      happy: 'Mom_happycopy',
      lookAtDoc: 'Mom_normallookatdoc',
      lookAtDocPOld: 'Mom_normallookatdoconlypaper',
      lookAtDocP: 'Mom_normallookatdoccopypaper',
      talkAbtBaby: 'Mom_normal_D_1_stand',
      ExpNormalUp: 'Mom_normal_with_papercopyuppare',
      ExpTenseUp: 'Mom_normal_with_papercopyuptense',
      ExpNormalBttl: 'Mom_normal_with_papercopy',
      ExpTenseBttl: 'Mom_normal_with_papercopy2',
      endLastLaugh: 'Mom_happycopy2endlaugh',
      hiMomSay: 'Mom_sayhi',
    },
    {
      moods: [growsTense, ['ExpNormalPaper', 'ExpTenselPaper'], ['ExpNormalUp', 'ExpTenseUp'], ['ExpNormalBttl', 'ExpTenseBttl']],
      behind: [
        shadow,
        // What is dropped between her arm and her dress has reached her, too.
        { draw: touchShape(-46, -112, 112, 357) },
      ],
    },
  ),
  mom34_sitting: figure(
    {
      normal: 'momcomenormalondofa',
      tense: 'momcometensondofa',
      happy: 'momhappy',
      okSay: 'mom_d4',
      lookAtHSit: 'momcomenormallookatnuvi',
      happyLookMH: 'momcomenormallookatnuvihappy',
      lookAtDoc: 'momcomenormallooking_atdoc',
      lookAtDocN: 'momcomenormallooking_atdoc',
    },
    { moods: [growsTense], place: smaller, behind: [{ ...shadow, at: [-52, 186] }] },
  ),
  mom34step4_sitting: figure(
    {
      normal: 'momstep4normal',
      tense: 'momstep4tenscopy',
      readingPaper: 'momstep4reading',
      watchTv: 'momWatchesTelevision',
      tvTalk: 'momstep4_d1',
      lookAtNuvu: 'momstep4normallookatnuvi',
    },
    { moods: [growsTense], place: smaller, behind: [{ ...shadow, at: [-48, 193] }] },
  ),
  mom34step4_standing: figure(
    {
      normal: 'momstep4normalstand',
      tense: 'momstep4tensstand',
      noPlaySay: 'momstep4d1',
      goodSay: 'momstep4d2',
      comeInScreen: { show: 'momcoming_step4', at: [7.6, 34], scale: 1, skew: [0, 0] },
      lokAtBkH: 'momstep4normalstanlookabcknuvi',
      pray: 'momPrays',
      gdNightMom: 'momstep4d3',
    },
    {
      moods: [growsTense],
      place: smaller,
      behind: [
        // Walking in, she brings a shadow of her own.
        {
          ...shadow,
          at: [-8.8, 244.9],
          scale: [0.764, 0.97],
          on: [
            [0, 3],
            [5, 7],
          ],
        },
      ],
    },
  ),
}
