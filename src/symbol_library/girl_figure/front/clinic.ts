// The girl at the clinic: she comes in with Mom, sits on the chair, eats a lollipop, has her eyes lit, and will not be treated.
import { type Layer, type Library, rectangle, rest } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { speechBox } from '../../speech_boxes/boxes'
import { moving } from '../../stances'
import { walker } from '../../walking'
import { herFigure, shadow, touchArea } from '../figure'
import { act, inTurn, mirroredArms, type Posture, type Postures, saying, sounding } from './acting'
import { frightened, rubbing, underChin } from './gestures'
import { girl, lean, nod } from './rig'

/** Where the Doctor stands in a pose of hers: just where his own figure does, beside the chair. */
export const besideHer = { at: [-220.6, 27.1], scale: 0.928, follow: 0, once: true } as const
/** Her speech box stands between her and Mom. */
export const besideHerHead = { from: [96, -84], to: [136, -100], scale: 0.92, mirrored: true } as const
/** A long one would reach Mom's face from there. */
export const overHerHead = { from: [20, -150], to: [18, -174], scale: 0.92 } as const

const listens: Posture = { ...underChin, nod: 5.2 }

const slurp = play('LollipopSound', 'lollySND')
const holdsLollipop: Posture = { right: { wrist: [-14, 90], fingers: -88, hand: 'withLollipop' } }
const sucks = (nod: number, hand: 'withLollipop' | 'withStick' = 'withStick'): Posture => ({
  right: { wrist: [-19 + nod / 2, 47], fingers: -92 + nod, hand },
  nod,
  bow: 2,
})
const lick = (from: number): Postures => ({
  [from]: holdsLollipop,
  [from + 8]: sucks(0, 'withLollipop'),
  ...inTurn([from + 9, from + 18, from + 28, from + 38], sucks(0), sucks(3.5)),
  [from + 47]: sucks(-1.8),
})

/** Both hands up, waving it all away. */
const wardsOff = (nod: number, out: number, fingers: number): Posture => ({
  ...mirroredArms({ wrist: [out, 34], fingers, hand: 'open' }),
  nod,
})

/** The two come from behind the left post of the door. */
const doorway = rectangle(-121, -200, 300, 300)

/** It grows until frame 4, waits there, and shrinks back. */
const zoomed = (layer: Layer, to: Layer): Layer => ({ ...layer, keys: { 4: to, 8: rest } })

export const frontClinic: Library = {
  Mc_BNstanding: herFigure(
    {
      normal: 'BN_Normalbagstep1',
      laugh: 'BN_Laughstep1',
      watch: 'BN_watchbagstep1',
      tense: 'BN_tensebagstep1',
      sobbing: 'BN_sobbagstep1',
      lookAtDocH: 'BN_tense_red_eye_lookatdoc',
      ExpTenseRed: 'BN_tense_red_eye_stand',
    },
    { behind: [shadow], inFront: [touchArea] },
  ),
  // They end just where their own figures stand. The door shuts behind them, and the Doctor greets them, while they come nearer.
  nuvi_mom_door_in: {
    frames: 44,
    labels: { blank: 43 },
    layers: [
      ...walker({
        show: 'momWalkingWithLetter',
        mirrored: true,
        way: {
          0: { at: [-150, -92], scale: 0.556 },
          12: { at: [-66, -85], scale: 0.644, steps: 2, mask: null },
          42: { at: [77.7, -44.7], scale: 1.03, steps: 4 },
        },
        feet: [6, 237],
        shadow: 1,
        mask: doorway,
        on: [1, 42],
      }),
      ...walker({
        show: 'nuviWalkingIn',
        way: {
          0: { at: [-200, -20], scale: 0.3 },
          5: { at: [-160, -20], scale: 0.3 },
          12: { at: [-96, -20], scale: 0.3, steps: 1, mask: null },
          42: { at: [-66.5, 53], scale: 0.513, steps: 4 },
        },
        feet: [8, 236],
        shadow: 1.7,
        mask: doorway,
        on: [1, 42],
      }),
    ],
    scripts: { 5: [stopSound('knockSND'), play('AppearSound')], 14: call('comeInBothDone'), 42: [stop, call('bothAreThere')], 43: stop },
  },
  nuviWalkingIn: {
    frames: 14,
    layers: moving(girl({ outfit: 'walking', eyes: 'BNeyetense_red_eyelook_doc', mouth: 'sad' }), {
      3: [lean(1.5), nod(-1.5)],
      6: [],
      10: [lean(-1.5), nod(1.5)],
      13: [],
    }),
  },

  Mc_BN_level2sitting: herFigure(
    {
      sobbing: 'BN_sob_red_eye_sit',
      rubEyes: 'BN_sit_tense_eye_rubcopy',
      docNuviAnim: 'BN_sit_tense_eye_doc_dont_rub',
      ExpTenseChair: 'BN_tense_red_eye_sit',
      eatLollipop: 'BN_tense_red_eye_loly',
      zoomEyes: { show: 'nuvi_zoom_in', name: 'baby', at: [-3.2, -29.4] },
      shockExp: 'BN_shoking',
      dntTestTalk: 'BN_say_no',
      yeahAnim: 'BNhurry',
      endLaugh: 'BN_Laughendsit',
      lookAtDocFrSit: 'BN_tense_red_eye_sitlookatdoc',
    },
    { behind: [{ show: 'SHADOO', at: [-61, 69], scale: [0.453, 0.858] }] },
  ),

  BN_sit_tense_eye_doc_dont_rub: act({
    frames: 74,
    outfit: 'seated',
    eyes: 'BNeyetense_red_eyecopy',
    mouth: 'sad',
    postures: {
      ...inTurn([0, 8, 16], rubbing.out, { ...rubbing.in, bow: 2.4 }),
      25: { ...underChin, bow: 6 },
      30: listens,
      ...inTurn([44, 49, 54, 59, 63], listens, { ...listens, bow: 7 }),
      73: {},
    },
    inFront: [{ show: 'doctor_d2_dont_rub', ...besideHer }],
    scripts: sounding(29, 'Dontrubyoureyes', 'dontrubyoureyeSND'),
    done: 'docNuviAnimDone',
  }),
  // The Doctor explains. She looks to Mom for help, and then her hands come up to her chin.
  BN_tense_red_eye_sitlookatdoc: act({
    frames: 157,
    outfit: 'seated',
    eyes: 'BNeyetense_red_eyelook_doc',
    mouth: 'sad',
    postures: {
      ...inTurn([12, 28, 44, 60, 74], { lean: -1.5, nod: -4 }, { lean: -1.5, nod: -3, bow: 3, rise: 2 }),
      88: { lean: 1.5, nod: 5 },
      104: { lean: 1.5, nod: 6, bow: 2 },
      120: { ...underChin, lean: -1, nod: -2, bow: 5 },
      132: underChin,
    },
    laterEyes: { 78: { show: 'BNeyetense_red_eyelook_mom' }, 108: { show: 'BNeyetense_red_eyelook_doc' } },
  }),
  BN_tense_red_eye_loly: act({
    frames: 125,
    outfit: 'seated',
    eyes: 'BNeyetense_red_eyewithoutdirt',
    // The second time only the stick is left.
    postures: { ...lick(0), 48: sucks(-1.8, 'withLollipop'), 56: holdsLollipop, ...lick(67), 124: {} },
    lips: { 0: 'laughing', 9: 'calm', 48: 'laughing', 76: 'calm', 116: 'laughing' },
    scripts: { 11: slurp, 30: slurp, 77: slurp, 96: slurp },
    done: 'eatLollipopDone',
  }),
  BN_say_no: act({
    frames: 95,
    outfit: 'seated',
    eyes: 'BNeyetense_red_eyelook_doc',
    mouth: 'sad',
    postures: { 0: frightened, ...inTurn([8, 16, 26, 36, 46, 56, 66, 75, 84], wardsOff(3.5, 104, 145), wardsOff(-3, 89, 195)), 94: {} },
    ...saying(11, 'WontTreatment'),
    inFront: [speechBox({ box: 'texbnuvi', line: 0, frames: [4, 11, 87, 93], ...overHerHead })],
    done: 'dntTestTalkDone',
  }),

  // Her face fills the stage for the torch. It starts as she sits there, and brings copies of the chair and the table along.
  nuvi_zoom_in: {
    frames: 9,
    labels: { midZoomOut: 5 },
    layers: [
      zoomed({ show: 'Doctorchair', held: 15, at: [2.7, 22.8], scale: 0.934 }, { at: [6.7, 307], scale: 2.73 }),
      zoomed({ show: 'BN_tense_red_eye_sit_zoom', at: [0.8, -25.8] }, { at: [-11.9, 68], scale: 3.1 }),
      zoomed({ show: 'laidTable', pivot: [416.3, 321.7], at: [0, 0], scale: 0.948 }, { at: [-13.4, -7], scale: 2.92 }),
      zoomed({ show: 'eye_check_up_probar', name: 'barMc', at: [410, -60], scale: 0.667 }, { at: [320.2, -60] }),
    ],
    scripts: { 4: [stop, call('zoomEyesDone')], 8: [stop, call('midZoomOutDone')] },
  },
}
