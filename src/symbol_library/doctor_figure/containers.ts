// The Doctor as the game sees him: a pose for each label, at the clinic and in the eye tests, and the window in which he pops up.
import { type Layer, type Library, touchShape } from '../../stage/symbol'
import { call, stop } from '../../stage/verbs'
import { figure, growsTense } from '../figures'
import { popIn } from '../pop_in'
import { walker } from '../walking'
import { acting, rigs, withFace } from './rig'

const place = { at: [6.9, -11.1], scale: 0.557 } as const
const shadow: Layer = { show: 'shdw', at: [4.7, 175], scale: 1.135 }
/** He is thin, and a tap beside his arm means him, too. */
const touchArea: Layer = { draw: touchShape(-63, -178, 120, 356) }
/** At the eye tests his pad lies on that side. */
const besideThePad: Layer = { draw: touchShape(-29, -178, 86, 356) }

/** The inside of the picture frame. */
const window = 'M-172 -296.6H138.5a38 38 0 0 1 38 38V187a38 38 0 0 1 -38 38H-172a38 38 0 0 1 -38 -38V-258.6a38 38 0 0 1 38 -38z'

export const doctorContainers: Library = {
  doctor_standing: figure(
    {
      wrutePad: 'doctor_writting',
      lookAtDoor: 'doctor_normal_lookatdoor',
      normal: 'doctor_normal',
      tense: 'doctor_normal_tens',
      tellMeTalk: 'doctor_d1telme',
      lookAtMom: 'doctor_normallookat',
      happyLookDH: 'doctor_normalhappylook',
      callNuvi: 'doctor_d1',
      happy: 'doctor_normal_happy',
      longTalk: 'doctor_d3',
      thinkAnim: 'doctor_thinkinganim',
      okNuvi: 'doctor_d4',
      hiToMom: 'doctor_sayhi',
      comeNearNuvi: { show: 'docor_zoom', at: [0, 0], scale: 1 },
    },
    // Coming near, he takes his shadow along.
    { moods: [growsTense], place, behind: [{ ...shadow, on: [0, 12] }, touchArea] },
  ),
  doctor_standing_step3: figure(
    {
      normal: 'doctor_normal',
      tense: 'doctor_normal_tens',
      happy: 'doctor_normal_happy',
      ExpNormalPad: 'doctor_normal_withpad',
      ExpTensePad: 'doctor_tens_withpad',
      bfrPlayGameTalk: 'doctor_d4before',
      anotherEyeTalk: 'doctor_d4anothereye',
      rightEyesTalk: 'doctor_d5',
      lookAtNuvi: 'doctor_normallookeyesnuvy',
      watSee: 'doctor_d6',
      wowSay: 'doctor_d7',
      leftEyesTalk: 'doctor_d8',
      clearTalk: 'doctor_d9',
      laugh: 'doctor_laugh',
      fingerTalk: 'doctor_d10',
      fruitColor: 'doctor_d10fruitcolortalk',
      guessNum: 'doctor_d10fruitcolorguesscolornum',
      guessTalk: 'doctor_d12',
      wellDoneSayHN: 'doctor_d14',
      wellDoneSayVisMid: 'doctor_d14',
      wellDoneSayColBox: 'doctor_d14',
      eyeNormal: 'doctor_d15',
      wriringAnim: 'doctor_d16',
      precationTalk: 'doctor_d17',
    },
    { moods: [growsTense, ['ExpNormalPad', 'ExpTensePad']], place, behind: [shadow, besideThePad] },
  ),

  // From his desk he comes up to the chair, and ends as large as the Doctor who stands there.
  docor_zoom: {
    frames: 10,
    layers: walker({ show: 'doctor_zoom', way: { 0: place, 9: { at: [4.8, 79.4], scale: 0.93, steps: 2 } }, feet: [4, 334], shadow: 1.6 }),
    scripts: { 9: [stop, call('comeNearNuviDone')] },
  },
  doctor_zoom: { layers: acting(withFace(rigs.standing, { eyes: 'doc_eye_look_nuvi' })) },

  // While the mirror fills the stage, he looks in from the left through a picture frame.
  doctor_1: {
    frames: 25,
    labels: { backToScreen: 16, blank: 24 },
    layers: [
      popIn(
        { show: 'doctor_2', name: 'mc', at: [259.8, 6.7], scale: 0.43, keys: { 7: { at: [270.7, 6.7] }, 11: { at: [257.1, 6.7] } } },
        { from: { at: [11.9, 6.7], scale: 0.43 }, wideFirst: true, until: 16, gone: 22 },
      ),
    ],
    scripts: { 15: [stop, call('bubbleDocIconDone')], 23: [stop, call('backToScreenDone')], 24: stop },
  },
  doctor_2: {
    layers: [
      { show: 'vbcvdfgfdg', scale: 0.932 },
      { show: 'doctor_standing_step3', name: 'doc', at: [-26.9, 184.7], scale: 1.935, mask: window },
    ],
  },
}
