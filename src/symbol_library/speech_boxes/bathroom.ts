// What Mom and Nuvi want in the bathroom.
import { type Layer, type Library, mirrored, rest } from '../../stage/symbol'
import { bubble } from './hint_bubbles'
import { wantPicture } from './want_pictures'

const wantShower: readonly Layer[] = [{ show: '_56', at: [66, -55], scale: 0.27, turn: -62, pivot: [107, 175] }]
const wantTowel: readonly Layer[] = [
  { show: '_57', at: [22, -57], scale: 0.29 },
  { show: '_57', at: [24, -78], scale: 0.28 },
]

const beingDried = (pose: string): readonly Layer[] => [
  { show: pose, held: 0, at: [66, -30], scale: 0.42 },
  { show: 'hint_towelcopy', at: [66, -42], scale: 0.42 },
]

export const bathroom: Library = {
  Nuvihintbubble_stp2: bubble({ wants: 'Mc_Nuvihintbubble_step2', grows: [0.154, 1.15], opened: 'actHintH_step2' }),
  Mc_Nuvihintbubble_step2: wantPicture({
    wantGoggles: [{ show: 'Bitmap136', at: [66, -55], scale: 0.6, skew: mirrored, pivot: [78, 28] }],
    wantShower,
    wantTowel,
    moveTowel: beingDried('BN_face_water_wipenewone'),
    wantGogglesBack: [{ show: 'SUNGLASS', at: [66, -55], scale: 0.5, pivot: [102, 35] }],
    wantBackNuvi: [
      { show: 'Mom_normalcopy3', held: 0, at: [40, -31], scale: 0.5 },
      { show: 'BN_tense_dirt_reemove', held: 0, at: [90, -33], scale: 0.27 },
    ],
  }),

  Nuvihintbubble_stp2frmom: bubble({ wants: 'Mc_Nuvihintbubble_step2frmom', grows: [0.139, 1.03], opened: 'actHintM_step2' }),
  Mc_Nuvihintbubble_step2frmom: wantPicture({
    wantShower,
    wantTowel,
    moveTowel: beingDried('BN_face_water_wipe'),
    wanEarBud: [
      { show: 'earbudsglass', held: 0, at: [52, -55], scale: 0.64 },
      { show: 'Mc_ear_budscopy', at: [98, -55], scale: 0.35, turn: -55 },
    ],
  }),

  /** The towel goes over her face in an arch, and back. */
  hint_towelcopy: {
    frames: 41,
    layers: [
      {
        show: 'towel',
        at: [-60, 0],
        scale: 0.62,
        keys: {
          5: { at: [-35, -22] },
          10: { at: [0, -30] },
          15: { at: [35, -22] },
          19: { at: [60, 0] },
          25: { at: [35, -22] },
          30: { at: [0, -30] },
          35: { at: [-35, -22] },
          40: rest,
        },
      },
    ],
  },
}
