// What the Doctor does with his hands: he writes, thinks, says no and gives a high five.
import type { Library } from '../../stage/symbol'
import { call, stop } from '../../stage/verbs'
import { speechBox } from '../speech_boxes/boxes'
import { talkingMouth } from '../talking_mouth'
import { acting, type Posture, rigs, withFace } from './rig'
import { hands } from './sheets'
import { boxPlaces, penStrokes } from './talks'

const atChin = { farHand: hands.onChin, far: [6, 221, 176, 1, 0.96], nod: 2 } as const
const tapsChin: Posture = { ...atChin, far: [6, 222, 184, 1, 0.96], nod: 5.2, rise: 1.6 }

/** His hand says stop, and keeps well clear of her head. */
const bendsToHer: Posture = { lean: 2, nod: 5.2, near: [-8, -164, -176], nearHand: hands.warning }
const reachesOut: Posture = { ...bendsToHer, near: [-12, -156, -170] }
/** The other waves: no, no. */
const saysNo = (wave: number): Posture => ({ ...reachesOut, far: [26, 166 + wave / 2, 176 + wave], farHand: hands.farOpen })

const five: Posture = { lean: 3, nod: -3.9, near: [-2, -132, -170, 1.3, 0.6], nearHand: hands.five }

export const doctorGestures: Library = {
  doctor_writting: { frames: 33, layers: acting(withFace(rigs.writing, { eyes: 'doc_eye_01_look_pad' }), penStrokes(32)) },

  doctor_thinkinganim: {
    frames: 63,
    layers: acting(withFace(rigs.standing, { eyes: 'doc_eye_think' }), {
      9: atChin,
      20: tapsChin,
      31: atChin,
      42: tapsChin,
      53: atChin,
      62: {},
    }),
    scripts: { 62: [stop, call('thinkAnimDone')] },
  },

  // He hears the girl out, and looks over to her mother.
  doctor_normallookat: {
    frames: 95,
    layers: acting(
      withFace(rigs.standing, { eyes: 'doc_eye_look_nuvi' }),
      {
        12: { lean: 2, nod: 5 },
        24: { lean: 2, nod: 2.5, rise: 1.6 },
        36: { lean: 2, nod: 5.5 },
        44: { lean: 2, nod: 5 },
        54: { lean: -0.5, nod: -3, rise: 1.6 },
        68: { lean: -0.5, nod: -2 },
        80: { lean: 1.5, nod: 5 },
        94: {},
      },
      { eyes: { 45: { show: 'doc_eye_look_atmom' }, 70: { show: 'doc_eye_look_nuvi' } } },
    ),
  },

  // These two are shown by poses of the girl, which play their sounds and tell the game.
  doctor_d2_dont_rub: {
    frames: 76,
    layers: [
      ...acting(
        withFace(rigs.standing, { eyes: 'doc_eye_look_nuvi' }),
        {
          12: bendsToHer,
          24: reachesOut,
          36: saysNo(0),
          41: saysNo(-24),
          46: saysNo(6),
          51: saysNo(0),
          56: saysNo(-24),
          61: saysNo(6),
          64: saysNo(0),
          // He is at rest by the frame on which the girl's pose ends.
          73: {},
        },
        { mouth: talkingMouth('doctormouth_lipsing', 'Dontrubyoureyes', 29) },
      ),
      speechBox({ box: 'texbdoctor', line: 1, frames: [24, 30, 67, 73], ...boxPlaces.besideChair }),
    ],
  },
  doctor_hifi: {
    frames: 44,
    layers: acting(withFace(rigs.standing, { eyes: 'doctorFondEyes', mouth: 'smiling' }), {
      5: { lean: 1, nod: 6, rise: -3 },
      12: { lean: 3.4, nod: -4.4, near: [-14, -170, -186], nearHand: hands.five },
      17: { lean: 1, nod: -4, near: [-20, -184, -200], nearHand: hands.five },
      22: five,
      31: five,
      // On its way down his hand keeps clear of her cheek.
      37: { lean: 1, near: [2, -80, -90, 1.1, 0.45], nearHand: hands.five },
      43: {},
    }),
  },
}
