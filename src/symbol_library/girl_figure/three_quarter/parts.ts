// What the girl is made of when she is seen three-quarters: her pictures, and the sheets of her hands, arms, legs and hair.
import { type Layer, type Library, rest } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { pieces, records, sheet } from '../../families'

/** The part of a hand that closes over what it holds. */
const fingers: Layer = { show: 'Bitmap4', at: [0, -12], scale: 0.556 }
/**
 * Frame 15 lays this hand over the video game and frame 16 shows it alone. Sharing the layer keeps
 * the hand in the same place in both.
 */
const besideGame: Layer = { show: 'Bitmap6', at: [-11, -12], scale: 0.566 }

/** Clips of which a pose holds the frame that it needs. */
const sheets: Library = {
  bpaw: sheet(17, {
    0: { show: '_37', at: [-11, -13], scale: 0.7 },
    3: { show: '_40009', at: [-8, -17], scale: 0.7 },
    4: { show: '_40', at: [-7, -17], scale: 0.7 },
    5: { show: '_41', at: [12.1, -4.5], scale: 0.35, turn: 53.7 },
    8: { show: '_45', at: [-15, -13], scale: 0.706 },
    9: { show: 'Bitmap5', at: [-9, -12], scale: 0.5 },
    10: { show: '_38', at: [-7.8, -14.1], scale: 0.35, turn: 18 },
    13: [{ show: '_40', at: [-8, -17], scale: 0.7 }, { show: 'Bitmap7_1', at: [-16, -13] }, fingers],
    14: [
      { show: '_45', at: [-14, -13], scale: 0.7 },
      { show: 'mc_dvdremotecopy', name: 'remoteMc', at: [-3.3, 4.6], scale: [0.704, 1.39], skew: [50.1, 46.3] },
      { ...fingers, at: [-8.5, -12], scale: 0.5 },
    ],
    15: [{ show: 'video_game', at: [2.9, 1], scale: 1.185, skew: [62.2, -117.8], pivot: [24.4, 5.5] }, besideGame],
    16: besideGame,
  }),
  bhand1: sheet(4, {
    0: { show: '_13', at: [-10, -25], scale: 0.5 },
    3: { show: '_16', at: [-11, -23], scale: 0.5 },
  }),
  ...records({ barm: '_17', nearEveningArm: 'eveningArm' }, show => sheet(5, { 4: { show, at: [-12, -26], scale: 0.5 } })),

  // Indoors she wears the shoes of frame 0, in the garden sturdier ones over them.
  B_leg3copy: {
    frames: 2,
    layers: [
      { show: '_28', at: [-5, -8], scale: 0.5 },
      { show: '_27', on: [1, 1], at: [-5, -3], scale: 0.5 },
    ],
  },
  B_leg3copy3: {
    frames: 2,
    layers: [
      { show: '_26', at: [-4, -9], scale: 0.5 },
      { show: '_27', on: [1, 1], at: [-5, -3], scale: 0.5 },
    ],
  },

  babyhairL: {
    frames: 2,
    layers: [
      { show: 'hair_bow', at: [75.3, -55.5], scale: [1.095, 1.098], skew: [116.4, -66.1], pivot: [0.3, -0.1] },
      { show: '_4', on: [0, 0], at: [74.9, -86.1], scale: [0.463, 0.533], skew: [-5.2, 172.7] },
      { show: '_5', on: [1, 1], at: [73, -90.5], scale: [0.461, 0.538], skew: [-5.9, 172] },
      { show: 'hair_bow', at: [-91.7, -25.1], scale: [1.243, 1.211], skew: [-3.9, 176.7], pivot: [0.1, -0.1] },
    ],
    scripts: { 0: stop },
  },
}

/**
 * Both lower legs are the one picture llggsss. This one is drawn at 1.07 and farLeg at its own
 * size, so the nearer leg looks larger. The seated legs on the swing repeat the scale, turn and
 * pivot but not the position, so a change of shape here has to be copied there.
 */
const nearLeg: Layer = { show: 'llggsss', at: [20.1, 29.2], scale: 1.07, turn: -2.2, pivot: [-10.2, 21.2] }
const farLeg: Layer = { show: 'llggsss', at: [-10.1, 26], turn: -6.2, pivot: [4.3, 23.4] }
/**
 * Frame 1 of the clip lays the sturdy garden shoe _27 over the indoor one. When she is carried to
 * bed the same clip is held at 0 and shows the indoor shoe alone.
 */
const farFoot: Layer = { show: 'B_leg3copy', held: 1, at: [-29.7, 22.3], scale: [1.229, 1.16], turn: 23 }
/**
 * A clip of its own, because the shoe underneath is _26 here and _28 on the far foot. The garden
 * shoe on top is the same picture for both.
 */
const nearFoot: Layer = { show: 'B_leg3copy3', held: 1, at: [16.7, 30], scale: [1.255, 1.147], turn: 17.3 }
/**
 * Comes last in the layers, so it covers the tops of both legs. It gets no keys when she walks:
 * the legs rise beneath it while her hips stay still.
 */
const shorts: Layer = { show: '_30', at: [-41, -68], scale: 0.5 }

/**
 * Raises a layer by 13 and moves it 4 to the left, with the top of the step three frames after
 * from and the layer back at rest three frames later. For farLeg from 0 that is [-10.1, 26], then
 * [-14.1, 13] at frame 3, then rest at 6. The layer must have an at, since the shift is reckoned
 * from it. A leg and its foot need the same from, or the shoe would part from the leg.
 */
const lifted = (layer: Layer, from: number): Layer => ({
  ...layer,
  keys: { [from]: rest, [from + 3]: { at: [layer.at![0] - 4, layer.at![1] - 13] }, [from + 6]: rest },
})

/**
 * The names are those that the outfits in rig.ts put on her legs. Standing and walking are built
 * from the same five layers, so an adjusted leg or shoe changes in both. The far leg steps on
 * frames 0 to 6 and the near one on 7 to 13, which fills the 14 frames exactly: both feet are down
 * at the last frame, and the clip can begin again without a jolt.
 */
const legs: Library = {
  nvi34leg: { layers: [nearLeg, farLeg, farFoot, nearFoot, shorts] },
  /** Two steps on the spot. */
  nvi34legWalking: { frames: 14, layers: [lifted(nearLeg, 7), lifted(farLeg, 0), lifted(farFoot, 0), lifted(nearFoot, 7), shorts] },
  // On the swing.
  nvi34leg_sit: {
    layers: [
      { show: 'Bitmap11_1', at: [-64, -35] },
      { show: 'capry222copy', at: [-28.1, -47.3], scale: [0.973, 0.924], turn: 61.2, pivot: [-5.3, -10.8] },
      { show: 'llggsss', at: [-42.8, 24.4], turn: -6.2, pivot: [4.3, 23.4] },
      { show: 'B_leg3copy', held: 1, at: [-62.4, 20.6], scale: [1.229, 1.16], turn: 23 },
      { show: 'capry222copy', at: [-10.9, -14.3], scale: [0.973, 0.924], turn: 58.7, pivot: [3.1, 24.8] },
      { show: 'llggsss', at: [-15.8, 33.4], scale: 1.07, turn: -2.2, pivot: [-10.2, 21.2] },
      { show: 'B_leg3copy3', held: 1, at: [-19.3, 34.2], scale: [1.255, 1.147], turn: 17.3 },
      { show: '_29', at: [-65, -67], scale: 0.5 },
    ],
  },
  // Carried to bed.
  nvi34legsit_1copy2: {
    layers: [
      { show: 'Bitmap203', at: [-41, -66], scale: 0.5 },
      { show: 'B_leg3copy', held: 0, at: [-27.9, 36.6], scale: [1.149, 1.16], turn: 18 },
      { show: 'Bitmap202', at: [2, 31], scale: 0.5 },
    ],
  },
}

/**
 * Later spreads win, so a name used twice would silently replace the earlier symbol. Pieces that
 * stand in for each other share one placement: barmcopy2 with farEveningArm, and nvi34legsit_1
 * with eveningThighs. Changing her clothes thus swaps the picture without moving it. Some pieces
 * build on others, as face_dirtcopy does on face_dirt_1, so a shift of the inner one carries
 * through. In sobingdrop the drop is squeezed to 0.69 of its height at frame 6 and has its full
 * shape again at 12.
 */
export const threeQuarterParts: Library = {
  ...pieces({
    baby_face: { show: '_31', at: [-59, -63], scale: 0.5 },
    bclbodycopy: { show: '_23', at: [-44, -58], scale: 0.5 },
    barmcopy2: { show: '_17', at: [-10.1, -27], scale: 0.5, skew: [1.9, 4.5] },
    farEveningArm: { show: 'eveningArm', at: [-10.1, -27], scale: 0.5, skew: [1.9, 4.5] },
    Baby34Dress: { show: '_22', at: [-34, -61], scale: 0.5 },
    Baby34Dresscopy: { show: '_160', at: [-32, -60], scale: 0.505 },
    llggsss: { show: '_25', at: [-17, -32], scale: 0.5 },
    capry222copy: { show: '_24', at: [-19, -24], scale: 0.5 },
    nvi34legsit_1: { show: '_163', at: [-76, -67], scale: 0.67 },
    eveningThighs: { show: 'eveningLap', at: [-76, -67], scale: 0.67 },
    nvi34legsit_1copy: { show: '_161', at: [-58, -67] },
    hair_bow: { show: '_6', at: [-26, -41.5], scale: [0.375, 0.445], skew: [0.9, 3.3] },
    iball3_4: { show: '_432', at: [17, -12.8], scale: [0.358, 0.334], skew: [10.2, -174.4] },
    eyedropshspe01_1: { show: 'SHOBINGGG', at: [-16.3, -10.3], scale: [0.301, 0.309] },
    face_dirt_1: { show: 'Bitmap17', at: [-67.9, -34.6], scale: [0.461, 0.483], skew: [0, -1] },
    face_dirtcopy: { show: 'face_dirt_1', at: [1.6, 8.8], turn: 4.5, alpha: 0.539, filter: { blur: [2, 2] } },
    nvishadow: { show: 'SHADOO', at: [-64, -17], scale: 0.5 },

    // Worn or held.
    sidegogales: { show: '_162', at: [-38, -16], scale: 0.67 },
    bpawcopy: fingers,
    mc_dvdremotecopy: { show: '_149', at: [-29.9, -4.9], scale: [0.654, 0.661], skew: [-3.6, 1.3] },
    video_game: { show: '_164', at: [-23, -18] },
    kite_1: { show: 'Bitmap13', at: [-44, -67], scale: 0.5 },
    kitecopy: { show: 'Bitmap14_1', at: [-25, -15], scale: 0.5 },
  }),
  ...sheets,
  ...legs,
  sobingdrop: {
    frames: 13,
    layers: [{ show: 'eyedropshspe01_1', at: [0.1, 0.7], keys: { 6: { at: [0.1, -0.5], scale: [1, 0.69] }, 12: rest } }],
  },
}
