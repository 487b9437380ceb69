// Mom's eyes: both in one clip, drawn about the point between them.
import type { Layer, Library, Point } from '../../stage/symbol'
import { type Dips, type Eye, everyWay, type LidFrames, shifted } from '../blink'

/** Near is the eye on the viewer's left. Her face is turned a little away, so the far one is narrower. */
const places = {
  near: { at: [-49.8, -20.2], scale: [0.436, 0.436] },
  far: { at: [49.9, -18.4], scale: [-0.353, 0.436] },
} as const
const irises = {
  near: { show: '_00001', at: [-25.7, 8.3], scale: 0.21, pivot: [57.5, 57.5] },
  far: { show: '_00001', at: [29, 10], scale: 0.203, pivot: [57.5, 57.5] },
} satisfies Record<Side, Layer>

type Side = keyof typeof places

const brows = {
  calm: {
    dips: { half: 0.2, slit: 0.6, closed: 1.1 },
    near: { show: 'IB', at: [-49, -20.9], scale: 0.433, turn: -1.2 },
    far: { show: 'IB', at: [48, -18.9], scale: [-0.351, 0.433], turn: 1.2 },
  },
  worried: {
    dips: { half: 1, slit: 2, closed: 3 },
    near: { show: 'Bitmap36', at: [-1.5, -24], scale: [-0.6, 0.478] },
    far: { show: 'Bitmap36', at: [9.2, -22], scale: 0.478 },
  },
} satisfies Record<string, Record<Side, Layer> & { dips: Dips }>

/** Quick and seldom, or she looks sleepy. */
const blinking: LidFrames = { 0: 'open', 42: 'half', 43: 'slit', 44: 'closed', 47: 'half', 48: 'open' }

interface Look {
  brow: keyof typeof brows
  frames: number
  /** How far the irises stand from straight ahead. */
  gaze?: Point
}

function eye(side: Side, { brow, gaze }: Look): Eye {
  const lid = (show: string) => ({ show, ...places[side] })
  return {
    lids: { open: lid('M015'), half: lid('M0015'), slit: lid('M00015'), closed: lid('M000015') },
    lidFrames: blinking,
    inside: [{ ...irises[side], at: shifted(irises[side].at, gaze) }],
    over: [{ ...brows[brow][side], dips: brows[brow].dips }],
  }
}

const looks: Readonly<Record<string, Look>> = {
  mom_eye_01: { brow: 'calm', frames: 90 },
  mom_eye_01_look_doctor: { brow: 'calm', frames: 90, gaze: [5.5, 0] },
  mom_eye_01_look_doctorsit: { brow: 'calm', frames: 90, gaze: [5.2, -2.8] },
  mom_eye_01_look_nuvi_: { brow: 'calm', frames: 80, gaze: [3.4, -1.3] },
  mom_eye_01_look_nuvi_step_2: { brow: 'calm', frames: 80, gaze: [0.6, -1.2] },
  mom_eye_01_look_nuvi_copy: { brow: 'calm', frames: 80, gaze: [7.8, 0.8] },
  mom_eye_01_look_nuvi_lookpaper: { brow: 'calm', frames: 80, gaze: [5.2, 1.8] },
  mom_eye_on_television: { brow: 'calm', frames: 90, gaze: [8.5, 5] },
  mom_eye_01_look_up: { brow: 'calm', frames: 90, gaze: [2, -6] },
  mom_eye_01_look_nuvi_front: { brow: 'calm', frames: 80 },
  mom_eye_01sad: { brow: 'worried', frames: 90 },
  mom_eye_01sad_look_nvi_1: { brow: 'worried', frames: 90, gaze: [5.8, 1.2] },
  mom_eye_01sad_look_doc: { brow: 'worried', frames: 90, gaze: [5, -1] },
}

export const momEyes: Library = everyWay(looks, look => ({ L: eye('near', look), R: eye('far', look) }))
