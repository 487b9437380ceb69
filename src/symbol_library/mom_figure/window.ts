// Mom in her little window, on the precaution list and on the question card.
import { type Library, roundedRectangle } from '../../stage/symbol'
import { records, states } from '../families'
import { sway } from '../stances'
import { mom } from './moods'
import { rigs } from './rigs'

const { standingAtHome } = rigs
const { hair, farUpperArm, dress, nearUpperArm, face, eyes, mouth } = mom(standingAtHome, { eyes: 'mom_eye_01_look_nuvi_front' })
const bust = { hair, farUpperArm, dress, nearUpperArm, face, eyes }

const pane = roundedRectangle(-70.7, -70.7, 141.5, 141.5, 17)

export const momWindow: Library = {
  doctorpopup: {
    layers: [
      { show: 'Bitmap181', scale: 0.5, pivot: [163.5, 163.5] },
      { show: 'mom_inpre', name: 'mc', at: [7, 44], scale: 0.68, mask: pane },
      { draw: { path: pane, stroke: '#C4588F', width: 2 } },
    ],
  },
  // Silent, and talking.
  mom_inpre: states({ show: 'momstep4normalstandcopy' }, { show: 'momstep4normalstandtalk', name: 'talking' }),
  ...records({ momstep4normalstandcopy: mouth, momstep4normalstandtalk: { ...mouth, show: 'mouthmcopy', held: undefined } }, mouth =>
    sway({ ...bust, mouth }, 25, [standingAtHome.nod(3.6), standingAtHome.rise(1.3)]),
  ),
}
