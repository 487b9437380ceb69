// Arms, hands, dresses and legs of the girl seen from the front.
import { type Key, type Layer, type Library, mirrored, type Point, rectangle, rest } from '../../../stage/symbol'
import { pieces, records, sheet, steps } from '../../families'

/** Every hand hangs from the same wrist; `joint` is that point of its picture. */
const hand = (show: string, joint: Point, scale = 0.62): Layer => ({ show, at: [6.3, -14.2], pivot: joint, scale })

/**
 * The two skews lie 180 apart, which mirrors the picture. It has a place of its own and no wrist
 * pivot, so a change in hand() doesn't move it.
 */
const relaxed: Layer = { show: '_37', at: [16.5, -10.5], scale: 0.824, skew: [21, -159] }
/**
 * Frame 42 of BNpam shows this hand again, mirrored.
 */
const open = hand('_89', [43, 4])
/**
 * Frames 5 and 7 of BNpam share it, so a change here alters both.
 */
const clapping = hand('Bitmap169', [50, 18], 0.6)
/**
 * It comes after the cakepop or the other thing held, so the fingers lie over it.
 */
const fist = hand('Bitmap133', [43, 4])
/**
 * The argument picks the frame of handmirror: 0 shows the bare mirror, 1 adds Bitmap107 on top.
 * The hand comes second, so it covers the handle.
 */
const mirrorHand = (picture: 0 | 1): readonly Layer[] => [
  { show: 'handmirror', held: picture, at: [6, 4], scale: 0.66, turn: 115, pivot: [0, 85] },
  hand('_180', [25, 3], 0.8),
]

/**
 * The numbers in BNpam are frame indices that other symbols hold, so a picture can't change its
 * number without them; with 44 frames the last index is 43. In sidegogalescopy the glasses and the
 * streak both change on frames 2, 4 and 6, and must be retimed together or the streak no longer
 * goes with the turn.
 */
const arms: Library = {
  ...pieces({
    BNarm1copy: { show: '_0006', at: [13.6, -30.3], scale: [0.498, 0.546], skew: [1.9, 180] },
    BNhand1copy2: { show: '_16', at: [-13.1, -25], scale: [0.54, 0.557], skew: [-4.6, -6.5] },
  }),
  BNarm1copy2: {
    layers: [
      { show: '_0006', at: [13.4, -28.9], scale: [0.498, 0.537], skew: [1.9, 180] },
      { show: '_177', at: [-14, -29], scale: 0.5 },
    ],
  },

  // Drawn for her left hand.
  BNpam: sheet(44, {
    0: relaxed,
    2: open,
    3: hand('Bitmap74', [44, 5], 0.66),
    4: hand('Bitmap75', [43, 4], 0.68),
    5: clapping,
    7: clapping,
    11: hand('_184', [29.5, 2], 0.88),
    13: open,
    14: hand('Bitmap117', [21, 1], 0.68),
    20: [{ show: 'cakepop', at: [-14, 3], scale: 0.39, turn: -89.5, pivot: [38.3, 111.5], mask: rectangle(-60, -15, 70, 36) }, fist],
    21: [{ show: 'Bitmap134', at: [-44, 0], scale: 0.5 }, fist],
    22: hand('Bitmap80', [41, 3], 0.73),
    28: mirrorHand(0),
    31: hand('_181', [22, 1], 0.78),
    35: mirrorHand(1),
    36: [{ show: 'sidegogalescopy', at: [18.3, 45], scale: [1.404, 1.41], skew: [90, -90] }, hand('_183', [14, 4], 0.8)],
    38: [{ show: 'Bitmap21', at: [-30, -5], scale: [0.676, 0.702] }, relaxed],
    39: hand('_48', [39, 12], 0.74),
    41: hand('_113', [20, 2], 0.58),
    42: { ...open, skew: mirrored },
    43: hand('_115', [45, 12]),
  }),
  handmirror: {
    frames: 2,
    layers: [
      { show: '_179', at: [-63, -127] },
      { show: 'Bitmap107', on: [1], at: [-57, -118] },
    ],
  },

  /** Her sunglasses, twirled by one arm, with a streak beside them. */
  sidegogalescopy: {
    frames: 8,
    layers: [
      {
        show: '_182',
        at: [-20, -13],
        scale: 0.67,
        keys: steps({
          2: { at: [4.2, -7], skew: [-94.8, 85.2] },
          4: { at: [16.5, -19], skew: [-3.7, -8.2] },
          6: { at: [-3.8, -36.7], skew: [-104.7, 72.8] },
        }),
      },
      {
        show: 'speedline',
        at: [19.1, -19.7],
        scale: [1, 1.024],
        skew: [-12.4, 0],
        alpha: 0.531,
        filter: { blur: [2, 2] },
        keys: steps({
          2: { at: [0.3, 19.5], scale: [1.14, 0.91], skew: [-84.5, 87.5] },
          4: { at: [60.4, -3.5], scale: [1.21, 1.26], skew: [-123.2, 20.4], pivot: [7.5, 29.8] },
          6: { at: [13.7, -43.2], scale: [1.14, 1.07], skew: [-12.5, 14.5], pivot: [-21.1, -1.9] },
        }),
      },
    ],
  },
}

/**
 * The main picture of each dress has its top at -43, so one can take the place of another on the
 * same body. Only BNdresscopy needs a second picture, laid over the first.
 */
const dresses: Library = {
  BNdresscopy: {
    layers: [
      { show: '_32', at: [-37, -43], scale: 0.5 },
      { show: '_0033', at: [-35.1, -18], scale: [0.489, 0.503] },
    ],
  },
  ...pieces({
    BNdresscopy2: { show: '_176', at: [-40, -43], scale: 0.5 },
    BNdresscopy3: { show: '_185', at: [-39, -43], scale: 0.5 },
  }),
}

/**
 * These names key both the standing layers and the moves. Since standing is a full Record, a limb
 * added here must be given a layer there before it compiles.
 */
type Limb = 'leftLeg' | 'leftFoot' | 'rightLeg' | 'rightFoot'

// Left and right as the viewer sees them.
const standing: Record<Limb, Layer> = {
  leftLeg: { show: 'mc_legfull01copy', at: [-28.4, -18.5], skew: [2.8, 0] },
  leftFoot: { show: 'B_leg3', at: [-42.6, 26.3], scale: 1.255, skew: [22, 22] },
  rightLeg: { show: 'mc_legfull01copy', at: [28.4, -18.5], skew: [-2.8, 180] },
  rightFoot: { show: 'B_leg3', at: [42.6, 26.3], scale: 1.255, skew: [-22, 158] },
}

/**
 * Only the hips are required. A record with nothing else gives still legs in the light shoes.
 */
interface Legs {
  /**
   * Drawn after the legs and feet, so it hides the tops of the legs. It may carry keys of its own,
   * as in the skip.
   */
  hips: Layer
  /** With the shoes for going out over the light ones. */
  outdoors?: true
  /**
   * Left out when nothing moves. Otherwise it is one more than the last key: the skip has 26
   * frames and its last key is on 25.
   */
  frames?: number
  moves?: Partial<Record<Limb, Readonly<Record<number, Key>>>>
}

/**
 * The layers follow the order in which standing lists the limbs, with the hips on top. Both feet
 * are found by their symbol, B_leg3, and held on frame 4 for outdoors or 1 without; legs get no
 * held frame. A limb that moves doesn't mention has undefined keys and stays as it stands. The
 * cast is needed because Object.entries gives plain string keys.
 */
const legs = ({ hips, outdoors, frames, moves = {} }: Legs) => ({
  frames,
  layers: [
    ...(Object.entries(standing) as [Limb, Layer][]).map(([limb, layer]) => ({
      ...layer,
      ...(layer.show === 'B_leg3' && { held: outdoors ? 4 : 1 }),
      keys: moves[limb],
    })),
    hips,
  ],
})

/**
 * The skip spreads this layer and lowers it from -65 to -57 on frames 2 and 23, the same frames on
 * which the knees bend; moved apart, the hips would come away from the legs.
 */
const shorts: Layer = { show: '_340', at: [-47, -65], scale: 0.669 }
/**
 * Shared by the still nvilegcopy2 and the stepping nvilegcopy3, which the dance uses.
 */
const skirt: Layer = { show: '_178', at: [-71, -69], scale: 0.67 }

/** Her legs when the knees give. */
const bent = {
  left: { at: [-30.5, -12], scale: [1, 0.88], skew: [8, 0] },
  right: { at: [30.5, -12], scale: [1, 0.88], skew: [-8, 180] },
} satisfies Record<string, Key>

/**
 * Arms, dresses and legs go into one library, so a name used twice would silently keep the later
 * entry. The sitting legs are laid out by hand, with the feet held on frame 2 of B_leg3, and don't
 * follow changes to standing. In the skip the right leg's skew is written 186.9, past 180, so that
 * it differs from the standing 180 by 6.9 and not by most of a turn.
 */
export const frontBody: Library = {
  ...arms,
  ...dresses,
  B_leg3: sheet(5, {
    1: { show: '_28', at: [-4, -8], scale: 0.49 },
    2: { show: '_67', at: [-8, -57], scale: [0.83, 1.06] },
    4: [
      { show: '_28', at: [-6, -9], scale: 0.517 },
      { show: '_27', at: [-6, -4], scale: 0.517 },
    ],
  }),
  mc_legfull01copy: {
    layers: [
      { show: '_350', at: [-16.5, -35.1], scale: 0.659, turn: 1.2 },
      { show: '_25', at: [-17, -2.6], scale: 0.5, turn: -5 },
    ],
  },
  mc_legfull01: {
    layers: [
      { show: '_350', at: [-5.3, -43.7], scale: 0.659, turn: 31.2 },
      { show: '_25', at: [-24, -1.8], scale: [0.38, 0.5], turn: -8 },
    ],
  },
  ...records<Legs>(
    {
      nvileg: { hips: shorts, outdoors: true },
      nvilegcopy2: { hips: skirt },
      nvilegcopy4: { hips: { show: '_186', at: [-48, -64], scale: 0.5 } },
      /** She skips: the knees bend on the ground, and the feet come together in the air. */
      nvilegcopy: {
        hips: { ...shorts, keys: { 2: { at: [-47, -57] }, 3: rest, 22: rest, 23: { at: [-47, -57] }, 25: rest } },
        outdoors: true,
        frames: 26,
        moves: {
          leftLeg: { 2: bent.left, 3: rest, 12: { at: [-24.8, -18.4], skew: [-3.2, -6] }, 22: rest, 23: bent.left, 25: rest },
          leftFoot: { 3: rest, 12: { at: [-33.6, 30], skew: [2.3, 2.3] }, 22: rest },
          rightLeg: { 2: bent.right, 3: rest, 12: { at: [23.6, -18.9], skew: [4.1, 186.9] }, 22: rest, 23: bent.right, 25: rest },
          rightFoot: { 3: rest, 12: { at: [31.7, 29.3], skew: [-1, 179] }, 22: rest },
        },
      },
      /** Two steps on the spot. */
      nvilegWalking: {
        hips: shorts,
        outdoors: true,
        frames: 14,
        moves: {
          leftLeg: { 3: bent.left, 6: rest },
          leftFoot: { 3: { at: [-41, 13] }, 6: rest },
          rightLeg: { 7: rest, 10: bent.right, 13: rest },
          rightFoot: { 7: rest, 10: { at: [41, 13] }, 13: rest },
        },
      },
      /** She steps from one foot to the other. */
      nvilegcopy3: {
        hips: skirt,
        frames: 37,
        moves: {
          leftFoot: {
            9: { at: [-41.1, 29.3], scale: [1.255, 1.26], skew: [1.9, 6.6] },
            18: rest,
            27: { at: [-40.5, 32], scale: [1.255, 1.59], skew: [2.3, 8.5] },
            36: rest,
          },
          rightFoot: {
            9: { at: [40.7, 32.2], scale: [1.255, 1.55], skew: [3.4, 179.7] },
            18: rest,
            27: { at: [40.7, 30.6], scale: [1.23, 1.36], skew: [-4.5, 170.7] },
            36: rest,
          },
        },
      },
    },
    legs,
  ),
  nvileg_sit: {
    layers: [
      { show: '_68', at: [-44, -56], scale: [0.738, 0.83] },
      { show: 'mc_legfull01', at: [-28.9, -17.8], skew: [5.7, 3] },
      { show: 'mc_legfull01', at: [14.1, -52.5], skew: [-5, 177.8], pivot: [12.7, -34] },
      { show: '_68', at: [-54, -64], scale: 0.83 },
      { show: 'B_leg3', held: 2, at: [-45, 35], scale: 1.255, turn: -9 },
      { show: 'B_leg3', held: 2, at: [45, 35], scale: 1.255, skew: [9, -171] },
    ],
  },
}
