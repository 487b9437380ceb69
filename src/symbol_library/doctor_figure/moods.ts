// How the Doctor waits, in every mood: he breathes, tilts his head, and is back at rest by the last frame.
import type { Library } from '../../stage/symbol'
import { onDemand, records, secondNames } from '../families'
import { acting, type Face, type Posture, rigs, withFace } from './rig'

interface Mood extends Face {
  rig: keyof typeof rigs
  frames: number
  /**
   * The posture on the middle frame, (frames - 1) / 2, so frames must be odd: 27 puts it on frame
   * 13, with rest on 0 and 26.
   */
  sway: Posture
}

const standing = { rig: 'standing', frames: 27, sway: { nod: 3.5, rise: 1.6 } } as const
/**
 * The sway names no arms, so acting takes them from the rig's rest. That is why a row can swap in
 * the writing rig and keep this sway.
 */
const withPad = { rig: 'withPad', frames: 33, sway: { nod: 4.2, rise: 1 } } as const
const tense = { eyes: 'doc_eye_tens', mouth: 'worried' } as const

const moods = records<Mood>(
  {
    doctor_normal: { ...standing, eyes: 'doc_eye_' },
    doctor_normal_tens: { ...standing, ...tense },
    doctor_normallookeyesnuvy: { ...standing, eyes: 'doc_eye_look_nuvi' },
    doctor_normalhappylook: { ...standing, eyes: 'doctorFondEyes', mouth: 'smiling' },
    doctor_laugh: { ...standing, frames: 11, sway: { nod: -2.5, rise: 4 }, eyes: 'doctorLaughingEyes', mouth: 'smiling' },

    doctor_normal_withpad: { ...withPad, eyes: 'doc_eye_' },
    doctor_tens_withpad: { ...withPad, ...tense },
    doctor_normal_lookatdoor: { ...withPad, rig: 'writing', eyes: 'doc_eye_look_nuvi' },
  },
  ({ rig, frames, sway, ...face }) =>
    onDemand({ frames }, () => acting(withFace(rigs[rig], face), { [(frames - 1) / 2]: sway, [frames - 1]: {} })),
)

/**
 * The containers show doctor_normal_happy for their happy label; it has no row of its own and
 * shares the laugh.
 */
export const doctorMoods: Library = {
  ...moods,
  ...secondNames(moods, { doctor_laugh: ['doctor_normal_happy'] }),
}
