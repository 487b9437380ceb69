// The girl's face on the screen of the eye machine, and the close-up of the eye that stays open.
import { type Library, type Point, rest, type SymbolRecord } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { records } from '../../families'
import { girl, nod } from './rig'

function herFace(look: string): SymbolRecord {
  const { face, mouth, eyes } = girl({ eyes: look, holds: nod(0, [0.8, 79.6]) })
  return { layers: [face, mouth, eyes] }
}

/** It ends with her pupil where the marker comes to rest, and waits there until it is played from its label. */
const closeUp = (face: string, label: string, at: Point): SymbolRecord => ({
  frames: 17,
  labels: { [label]: 9 },
  layers: [{ show: face, keys: { 8: { at, scale: 2.16 }, 16: rest } }],
  scripts: { 8: [stop, call('leftEyesZoomDone')], 16: [stop, call('leftEyeZoomOut')] },
})

export const frontEyeMachine: Library = {
  ...records(
    {
      nuvi_r_eye_check_upsingleeyeblink: 'BNeyeredcopy2',
      nuvi_eye_check_up_1_r: 'BNeyeredrcheck',
      nuvi_eye_check_up_1l: 'BNeyeredlcheck',
    },
    herFace,
  ),
  nuvi_r_eye_check_up: closeUp('nuvi_eye_check_up_1_r', 'midRight', [68, -46.5]),
  nuvi_l_eye_check_up: closeUp('nuvi_eye_check_up_1l', 'midLeft', [-71, -44.7]),
}
