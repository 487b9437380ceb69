// Mom as the game sees her: a pose for each label, with her shadow on the ground. At "blank" she is not there.
import { type Drawing, type Layer, type Library, type Placement, type SymbolRecord, touchShape } from '../../stage/symbol'
import { answerAsOne, stop } from '../../stage/verbs'

interface Container {
  /** A pose stands where all do, or somewhere of its own. */
  poses: Readonly<Record<string, string | Layer>>
  place?: Placement
  shadow?: Layer
  touch?: Drawing
}

const container = ({ poses, place, shadow, touch }: Container): SymbolRecord => {
  const labels = [...Object.keys(poses), 'blank']
  const shown = Object.values(poses)
  const always = [0, shown.length - 1] as const
  return {
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
    layers: [
      { show: 'shadow000', at: [2.4, 237.1], scale: [0.579, 0.735], on: always, ...shadow },
      ...(touch ? [{ draw: touch, on: always }] : []),
      // A pose with two labels is one and the same, and goes on undisturbed from the one to the other.
      ...[...new Set(shown)].map((pose): Layer => {
        const on = shown.flatMap((other, frame) => (other === pose ? [[frame, frame] as const] : []))
        return typeof pose === 'string' ? { show: pose, ...place, on } : { ...pose, on }
      }),
    ],
    scripts: { 0: [stop, answerAsOne] },
  }
}

/** Her seated and her evening poses are drawn larger, and the other way round. */
const smaller: Placement = { at: [2.1, -31.5], scale: 0.739, skew: [0, 180] }

export const momContainers: Library = {
  Mc_momstp1: container({
    poses: {
      normal: 'Mom_normal',
      tense: 'Mom_tensecopy',
      happy: 'Mom_happycopy',
      lookBackNuvi: 'Mom_tenselookatnvi',
      cleanUTalk: 'Mom_step1_D_1_stand',
      cleanUrEyes: 'Mom_step1_D_1_clean',
      showDocTalk: 'Mom_step1_D_2_stand',
      redEyesTalk: 'Mom_step1_D_3_stand',
    },
  }),
  Mc_momstp2: container({
    poses: {
      ExpNormalPaper: 'Mom_normal_with_paper',
      ExpTenselPaper: 'Mom_normal_with_papertense',
      normal: 'Mom_normalcopy3',
      tense: 'Mom_tensecopy',
      lookAtDoc: 'Mom_normallookatdoc',
      lookAtDocPOld: 'Mom_normallookatdoconlypaper',
      lookAtDocP: 'Mom_normallookatdoccopypaper',
      ExpNormalUp: 'Mom_normal_with_paper',
      ExpTenseUp: 'Mom_normal_with_papertense',
      ExpNormalBttl: 'Mom_normal_with_papercopy',
      ExpTenseBttl: 'Mom_normal_with_papercopy2',
      endLastLaugh: 'Mom_happycopy2endlaugh',
      hiMomSay: 'Mom_sayhi',
    },
    // What is dropped between her arm and her dress has reached her, too.
    touch: touchShape(-46, -112, 112, 357),
  }),
  mom34_sitting: container({
    poses: {
      normal: 'momcomenormalondofa',
      tense: 'momcometensondofa',
      happy: 'momhappy',
      okSay: 'mom_d4',
      lookAtHSit: 'momcomenormallookatnuvi',
      happyLookMH: 'momcomenormallookatnuvihappy',
      lookAtDoc: 'momcomenormallooking_atdoc',
      lookAtDocN: 'momcomenormallooking_atdoc',
    },
    place: smaller,
    shadow: { at: [-52, 186] },
  }),
  mom34step4_sitting: container({
    poses: {
      normal: 'momstep4normal',
      tense: 'momstep4tenscopy',
      readingPaper: 'momstep4reading',
      tvTalk: 'momstep4_d1',
      lookAtNuvu: 'momstep4normallookatnuvi',
    },
    place: smaller,
    shadow: { at: [-48, 193] },
  }),
  mom34step4_standing: container({
    poses: {
      normal: 'momstep4normalstand',
      tense: 'momstep4tensstand',
      noPlaySay: 'momstep4d1',
      goodSay: 'momstep4d2',
      comeInScreen: { show: 'momcoming_step4', at: [7.6, 34] },
      lokAtBkH: 'momstep4normalstanlookabcknuvi',
      gdNightMom: 'momstep4d3',
    },
    place: smaller,
    // Walking in, she brings a shadow of her own.
    shadow: {
      at: [-8.8, 244.9],
      scale: [0.764, 0.97],
      on: [
        [0, 3],
        [5, 6],
      ],
    },
  }),
}
