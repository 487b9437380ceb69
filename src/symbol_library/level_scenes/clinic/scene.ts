// Level 3, the clinic. Each of the three is there twice: far off by desk and door, and seated or near for the check-up.
import { type Library, mirrored } from '../../../stage/symbol'
import { linkButtons } from '../../menu_screens/link_buttons'
import { touchArea } from '../touch_areas'
import { handWaits } from './hint_hand'
import { onTheTable } from './props'

/** The room, and what stays at its walls. */
const room = {
  roomMc: { at: [-4, -12], scale: 1.01 },
  tblPaper: { at: [78, 229], scale: 0.892 },
  doorMc: { at: [481.3, 162.5], scale: 0.931 },
} as const

/**
 * Gives x, y, scaleX and scaleY, not the `at` and `scale` that layers take, so the result can't be
 * spread into a layer. For the walls, nearer enlarges everything by 1.2 about the point (400, 60),
 * which stays where it is. The door goes from (481.3, 162.5) at 0.931 to about (497.6, 183) at
 * 1.117. Room, pad and door have to share these numbers, or they would drift apart. The chair
 * grows by about 1.6, from 0.61 to 0.983.
 */
const near = (x: number, y: number, scale: number) => ({ x, y, scaleX: scale, scaleY: scale })
/** Walls are further away than people, and come less near. */
const nearer = ({ at: [x, y], scale }: (typeof room)[keyof typeof room]) => near(1.2 * x - 80, 1.2 * y - 12, 1.2 * scale)

/** Where all is seen when the Doctor has come near, and the scene with him. */
export const seenFromNear = {
  roomMc: nearer(room.roomMc),
  tblPaper: nearer(room.tblPaper),
  doorMc: nearer(room.doorMc),
  stoolMc: near(714, 470, 1.35),
  mom1: near(708, 336, 1.35),
  chairAnim: near(418.9, 345.9, 0.983),
  nuvi1: near(419.7, 352.7, 1.055),
}

/**
 * The keys of seenFromNear are names of layers in Step3, so rename them in both places. A
 * touchArea takes its left and right edges, then top and bottom. With a last name they count from
 * that layer, otherwise from the stage. hitClose is centred about (152.6, -114.2) from
 * casePaperMC: the opened letter lies at (16.4, 38) and its closeBtn at (136, -152), which makes
 * (152.4, -114). Move one and the other must follow. The areas of the eyes end at 365 and begin at
 * 418, so a touch between them counts for neither.
 */
export const scene: Library = {
  Step3: {
    layers: [
      { show: 'step_3_apk_bg', name: 'roomMc', ...room.roomMc },
      { show: 'app_letter_1', name: 'tblPaper', ...room.tblPaper },
      { show: 'door_wood', name: 'doorMc', ...room.doorMc, pivot: [84.7, 134.4] },
      { show: 'doctor_standing', name: 'doc', at: [179.4, 239.3], scale: 1.051 },
      { show: 'nuvi_mom_door_in', name: 'momIn', at: [539.7, 236.9], scale: 1.05 },
      { show: 'Mc_BNstanding', name: 'nuvi', at: [471.1, 322.3], scale: 0.539 },
      { show: 'doctor_standing', name: 'doc1', at: [172.3, 342.3], scale: 1.755 },
      { show: 'Mc_momstp2', name: 'mom', at: [621.3, 190], scale: 1.081, skew: mirrored },
      { show: 'dffdxvxcvxcvcx', name: 'stoolMc', at: [704, 395] },
      { show: 'mom34_sitting', name: 'mom1', at: [703.8, 295], scale: 0.88 },
      { show: 'Mom_normal_with_fordrag', name: 'DMom', at: [1350, -260], scale: 1.08, skew: mirrored },
      { show: 'Doctorchair', name: 'chairAnim', at: [393.4, 354.7], scale: 0.61 },
      { show: 'Mc_BN_level2sitting', name: 'nuvi1', at: [394.2, 358.9], scale: 0.654 },
      { show: 'Mc_BNstandingdrag', name: 'DNuvi', at: [1020, 290], scale: 0.654 },

      { show: 'table_1copy2', name: 'tableMc' },
      { ...onTheTable.bowl, name: 'bowlMc' },
      { ...onTheTable.torch, name: 'tourchMc' },
      { show: 'appointment', name: 'casePaperMC', at: [404.9, 231.2] },
      { show: 'Nuvihintbubble_stp33', name: 'bubbleH', at: [1193.5, -196.1] },
      { show: 'Nuvihintbubble_stp3frmom', name: 'bubbleM', at: [948.8, -182.8] },
      { show: 'Nuvihintbubble_stp3frdoc', name: 'bubbleD', at: [1011.4, -169.5] },

      touchArea('hitDoorPlace', [-81.3, 80.7], [-124.5, 127.5], 'doorMc'),
      touchArea('hitHandPaper', [-14.7, 75.3], [-1.9, 88.1], 'momIn'),
      // He has put his pad away by then: the letter is given to him.
      touchArea('hitDocPad', [-64.4, 65.6], [-194.3, 185.7], 'doc'),
      touchArea('hitClose', [110.1, 195.1], [-157.2, -71.2], 'casePaperMC'),
      touchArea('hitChairPlace', [-118.4, 166.6], [-184.7, 134.3], 'chairAnim'),
      touchArea('hitChairMom', [-74, 76], [-275, 85], 'stoolMc'),
      touchArea('hitLollipop', [293, 539], [137, 381]),
      touchArea('hitRightEye', [138, 365], [142, 345]),
      touchArea('hitLeftEye', [418, 647], [142, 345]),

      ...linkButtons,
      { show: 'cakepopcopy3', name: 'Dlollipop', at: [1155.4, 377.5], scale: 0.7, turn: -33.2 },
      { show: 'drgapaper', name: 'DPaper', at: [1286.8, 312.9] },
      { show: 'torch_01copy', name: 'DtourchMc', at: [1743.4, -87], scale: 0.973, turn: 8 },
      { show: 'Symbolforstep3333', name: 'hand1', at: handWaits },
      { show: 'bigHandSy', name: 'bigHand', at: [1697.3, 287.5] },
    ],
  },
}
