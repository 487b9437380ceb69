// The girl in the eye tests: she agrees, answers, owns up to a mistake and gives a high five. Before the mirror she is seen from behind.

import type { VoiceId } from '../../../../sound/voices'
import type { Clip } from '../../../stage/clip'
import type { Layer, Library, SymbolRecord } from '../../../stage/symbol'
import { onDemand, records } from '../../families'
import { figure } from '../../figures'
import { answers } from '../../speech_boxes/answers'
import { type Speech, speechBox } from '../../speech_boxes/boxes'
import { mouthSaying } from '../../talking_mouth'
import { herFigure, place } from '../figure'
import { type Act, act, inTurn, mirroredArms, type Posture, type Postures, saying, sounding } from './acting'
import { besideHer, besideHerHead, overHerHead } from './clinic'
import { cheering } from './gestures'
import { frontMoods } from './moods'

type Row = Omit<Act, 'outfit' | 'eyes'> & Partial<Pick<Act, 'eyes'>>

type BoxPlace = Omit<Speech, 'box' | 'line' | 'frames'>

/** Higher than Mom's head, and in the mirror clear of the shape on the wall. */
const overMom: BoxPlace = { ...besideHerHead, to: [131, -158] }

const says = (box: Speech['box'], line: number, frames: Speech['frames'], place: BoxPlace = besideHerHead) =>
  speechBox({ box, line, frames, ...place })

const nodsTwice = (last: number) => inTurn([10, 20, 30, last], { bow: 9 }, {})

const ok = (done: string): Row => ({
  frames: 41,
  eyes: 'BNeyered_look_docter',
  postures: nodsTwice(40),
  inFront: [says('texbnuviSTEP3', 1, [2, 9, 31, 38])],
  ...saying(9, 'OkSound', 'okSND'),
  done,
})

/** She tells the Doctor what she has seen in the machine. */
const namesPicture = (line: number, until: number, voice: VoiceId): Row => ({
  frames: until + 9,
  eyes: 'BNeyered_look_docterwithnodust',
  postures: { ...inTurn([8, until], { rise: 2, nod: 5.2 }), [until + 8]: {} },
  inFront: [says('texbnuviSTEP3', line, [0, 8, until, until + 8], overHerHead)],
  ...saying(8, voice, `${voice}SND`),
  done: 'beatuBeachTalkDone',
})

/** She says the word that her box shows, in the room or in the mirror. */
function answer(box: string, last: number, place?: BoxPlace): Row {
  const { held, ...shown } = says(box, 0, [2, 9, last - 8, last - 2], place)
  function sayIt(pose: Clip) {
    const word = answers[box]![pose.part('textTalking').currentLabel]!
    pose.stage.game.play(word, 'answerSND', false)
    pose.part('mouth').playFrom(word)
  }
  return {
    frames: last + 1,
    eyes: 'BNeye_redeyewithoutdirt',
    postures: nodsTwice(last),
    lips: { 8: { show: 'answeringMouth' } },
    // It is there before it is seen, so that it keeps the word that the game gives it.
    inFront: [{ ...shown, name: 'textTalking', on: undefined, keys: { 2: {}, ...shown.keys } }],
    scripts: { 9: sayIt },
    done: 'numberTalkDone',
  }
}

const handsMeet: Posture = { lean: -1, nod: 3, rise: 1, right: { wrist: [-116, -24], fingers: 168, hand: 'open' } }

const highFive = (done: string): Row => ({
  frames: 44,
  eyes: 'BNeyered_look_docter',
  mouth: 'laughing',
  postures: {
    6: { nod: -4.7, bow: 7, rise: -1 },
    18: { lean: 2.9, nod: 5, rise: 2, right: { wrist: [-90, 16], fingers: 190, hand: 'open' } },
    ...inTurn([22, 31], handsMeet),
    43: {},
  },
  behind: [
    { show: 'bang_effect', on: [22, 31], follow: 0, at: [-142, -56], scale: [1.9, 2.9], turn: -10 },
    { show: 'doctor_hifi', ...besideHer },
  ],
  scripts: sounding(19, 'HighFive', 'HighFiveSND'),
  done,
})

/** After a dip she shakes her head and her hand on these frames. */
function shakesHerHead(hand: 'pointing' | 'open', [dip, ...shakes]: readonly [number, ...number[]], last: number): Postures {
  const wag = (nod: number, out: number, fingers: number): Posture => ({ nod, right: { wrist: [-out, 4], fingers, hand } })
  return { [dip]: { nod: 4.5, bow: 5, rise: -3 }, ...inTurn(shakes, wag(7, 100, 186), wag(-8, 114, 148)), [last]: {} }
}

/** Her hands at the sides of her head shut out all else, and she bobs. */
const concentrates = (bow: number): Posture => ({
  ...mirroredArms({ wrist: [84, -4 + bow], fingers: 204, hand: 'flat' }),
  bow,
  rise: -bow / 4,
})

const proud: Posture = { lean: -1.3, nod: -4.2, left: { wrist: [106, 14], fingers: 150, hand: 'open' } }

const acts = records<Row>(
  {
    BN_step3d2: ok('okSayDone'),
    BN_step3d2seconf: ok('okSay1Done'),
    BN_step_3_d1: namesPicture(0, 34, 'Beach'),
    BN_step_3_d1copybeati1: namesPicture(3, 41, 'Backyard'),
    BN_step3num_col_: answer('texbnuviSTEP3copy', 38, overMom),
    BN_step3num_col_copy: answer('texbnuviSTEP3copy2', 40, overHerHead),
    BN_step_3_hifi: highFive('hifiAnimDone'),
    BN_step_3_hifinewone: highFive('hifiAnim1Done'),

    // A wrong answer is nothing to smile about, and nothing bad either.
    BN_tense_red_eyenosay: {
      frames: 40,
      mouth: 'earnest',
      postures: shakesHerHead('pointing', [4, 13, 19, 25, 31], 39),
      ...saying(12, 'NoSound', 'noSND'),
      done: 'wrongReactionDone',
    },
    BN_tense_red_eyewrongsay: {
      frames: 53,
      mouth: 'earnest',
      postures: shakesHerHead('open', [4, 13, 19, 25, 31, 37, 43], 52),
      ...saying(11, 'NuviWrong', 'wrongSND'),
      done: 'wrongReactionDone',
    },
    BN_tense_red_eyefocussday: {
      frames: 54,
      mouth: 'earnest',
      postures: { ...inTurn([10, 18, 26, 34, 42], concentrates(4), concentrates(12)), 53: {} },
      ...saying(14, 'NuviFocus_DONE', 'focusSND'),
      done: 'wrongReactionDone',
    },

    // The game plays her hurray. She is in the mirror, where all is smaller.
    BNhurrycopyhrrytext: {
      frames: 49,
      eyes: 'BNeye_redeyewithoutdirt',
      postures: { ...inTurn([6, 12, 18, 24, 30, 36, 42], cheering.up, cheering.down), 48: {} },
      says: ['NuviHurray', 0],
      inFront: [says('texbnuviSTEP3', 4, [2, 9, 41, 48], { ...besideHerHead, scale: 1.25 })],
      done: 'yeahAnimDone',
    },
    BN_tense_step3_d3: {
      frames: 64,
      postures: { 4: { nod: 5.4, bow: 8, rise: -2.5 }, ...inTurn([13, 23, 34, 44, 54], proud, { ...proud, nod: -1.5, rise: 2 }), 63: {} },
      inFront: [says('texbnuviSTEP1', 5, [5, 12, 55, 62], overHerHead)],
      ...saying(12, 'IhaveclearedTest', 'clearTestTalkSND'),
      done: 'shapeTestTalkDone',
    },
  },
  row => act({ outfit: 'seated', eyes: 'BNeyeredcopynodustnormal', ...row }),
)

/** The back of her head, which does just what her face does in the mirror. */
const fromBehind = (pose: SymbolRecord) =>
  onDemand({ frames: pose.frames }, () =>
    pose.layers.flatMap((layer): Layer[] => (layer.show === 'BNfacecopy' ? [{ ...layer, show: 'BNfaceback' }] : [])),
  )

export const frontEyeTests: Library = {
  ...acts,
  answeringMouth: mouthSaying('BNlipsing', Object.values(answers).flatMap(Object.values<VoiceId>)),
  Mc_BN_level3sittingcopy: herFigure({
    normal: 'BN_Normalsit_redeye',
    lookAtDoc: 'BN_Normalsit_look_doc_redeyecwithdustcopy',
    eyeDropAnim: 'BN_sob_eye_drop_sit',
    waterInEyes: { show: 'BN_tense_eye_drop_wipe', name: 'baby' },
    expTenseRed: 'BN_tense_red_eye_sit_qvm',
    lookAtDocEye: 'BN_Normalsit_look_doc_redeye',
    beatuBeachTalk: 'BN_step_3_d1',
    beatuBeachTalk1: 'BN_step_3_d1copybeati1',
    hifiAnim: 'BN_step_3_hifi',
    hifiAnim1: 'BN_step_3_hifinewone',
    laugh: 'BN_Laugh_redeye',
    okSay: 'BN_step3d2',
    okColor: 'BN_step3d2',
    okGuess: 'BN_step3d2',
    okSay1: 'BN_step3d2seconf',
    numberTalk: { show: 'BN_step3num_col_', name: 'answer' },
    numberTalk1: { show: 'BN_step3num_col_copy', name: 'answer' },
    lookObjectAnim: 'BN_Normalsit_redeyelookatrightobject',
    lookWrongObject: 'BN_Normalsit_redeyelookatrightobject',
    noSay: 'BN_tense_red_eyenosay',
    wrongSay: 'BN_tense_red_eyewrongsay',
    focusSay: 'BN_tense_red_eyefocussday',
    clap: 'BN_clap_redeye',
    clap1: 'BN_clap_redeye',
    clap2: 'BN_clap_redeye',
    yeahAnim: 'BNhurrycopyhrrytext',
    hurrayEnd: 'BNhurrycopyend',
    shapeTestTalk: 'BN_tense_step3_d3',
    ExpNormalGogg: 'BN_Normalsit_WITH_GOGLES',
    endLaugh: 'BN_LaughendsiT_GOGLES',
    lookAtGogls: 'BN_Normalsit_look_doc_redeyecwithdustcglass',
  }),

  ...records(
    {
      BN_Normalsit_redeyeback: frontMoods.BN_tense_red_eye_sit!,
      BN_tense_step3_d3back: acts.BN_step3d2seconf!,
      BN_tense_step3_d3backno: acts.BN_tense_red_eyenosay!,
      BN_tense_step3_d3backwrong: acts.BN_tense_red_eyewrongsay!,
      BN_tense_step3_d3backfocus: acts.BN_tense_red_eyefocussday!,
      BN_tense_step3_d3backyeh: acts.BNhurrycopyhrrytext!,
    },
    fromBehind,
  ),
  Mc_BN_level3sittingback: figure(
    {
      normal: 'BN_Normalsit_redeyeback',
      okChair: 'BN_tense_step3_d3back',
      noSayChair: 'BN_tense_step3_d3backno',
      wrongSayChair: 'BN_tense_step3_d3backwrong',
      focusSayChair: 'BN_tense_step3_d3backfocus',
      yeahChair: 'BN_tense_step3_d3backyeh',
    },
    { place },
  ),
}
