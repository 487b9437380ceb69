// Loose pieces of the girl. Of each sheet only the frames named are drawn.
import { type Library, mirrored } from '../../stage/symbol'
import { pieces, sheet } from '../families'

const paleDust = { show: 'face_dirt_1', at: [1.6, 8.8], turn: 4.5, alpha: 0.4, filter: { blur: [4, 4] } } as const

export const girl: Library = {
  // For a still in which she rubs her eye. On the question card her rig puts her together instead.
  Babyface1: sheet(8, { 6: { show: 'BNfacecopy' } }),
  Babymouth01: sheet(15, { 10: { show: 'Bitmap171', scale: 0.5, pivot: [55.5, 25] } }),
  Eyelid: sheet(4, { 2: { show: '_11', scale: 0.49, skew: mirrored, pivot: [53.5, 54] } }),

  // Her arm: the upper arm, the forearm, and the hand, hanging and with one finger stretched.
  ...pieces({ Babyhand01copy: { show: 'BNarm1copy' } }),
  hand: sheet(7, { 1: { show: 'BNhand1copy2' } }),
  c_finger: sheet(27, { 0: { show: 'BNpam', held: 0 }, 1: { show: 'Bitmap172', scale: 0.5, pivot: [34.5, 38.5] } }),

  // Her dress, and over it her shorts and the front of the dress.
  c_body: { layers: [{ show: '_32', at: [-37, -43], scale: 0.5 }, { show: 'swimdress01' }] },
  swimdress01: {
    layers: [
      { show: '_340', at: [-42.2, 64], scale: [0.639, 0.669] },
      { show: '_0033', at: [-42.4, -18], scale: [0.583, 0.526] },
    ],
  },

  // A leg, its thigh and its shin.
  legfull01: {
    layers: [
      { show: 'B_leg1copy', held: 0, at: [-2, -10], turn: -38 },
      { show: 'B_leg2copy', held: 0, at: [0, 27] },
    ],
  },
  B_leg1copy: sheet(3, { 0: { show: '_350', at: [-0.9, -29.7], scale: [0.654, 0.67], skew: [40, 37.9] } }),
  B_leg2copy: sheet(2, { 0: { show: '_25', at: [-19.5, -29.7], scale: [0.505, 0.501], skew: [0.9, -1.8] } }),

  // A dress, a leg, water, a red eye and her hair.
  ...pieces({
    mc_nuvidress01copy2: { show: '_0033', at: [-44, -73], scale: [0.57, 0.526] },
    llaaffg: { show: '_350', at: [-22, -16], scale: 0.659 },
    Sy31210mbol1: { show: 'Bi00112211tmap1', at: [-146.5, -158.5] },
    Tween1: { show: 'Bitmap33', at: [-24.9, -12.1], scale: [0.593, 0.838] },
    eye_reddness: { show: 'Bitm00000ap19', at: [10, -13], scale: [0.377, 0.347] },
    face_dirtcopynrmal: paleDust,
    face_dirtcopycodeshwr: paleDust,
  }),
  babyhairR: { frames: 2, layers: [{ show: 'babyhairL', held: 0, on: [0, 0] }] },

  DRESS10: { layers: [] },
  hairpin01: { layers: [] },
  BNpamcopy: { layers: [] },
}
