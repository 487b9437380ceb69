// The cat: how it stands, laughs, hops into the room and dances.
import { type Layer, type Library, mirrored, type Placement, rectangle, rest, type SymbolRecord } from '../../stage/symbol'
import { answerAsOne, call, play, stop } from '../../stage/verbs'
import { type Body, ledBy, type Move, moving, sway } from '../stances'

/** The legs of its far side are a little darker. */
const inShade = { filter: { multiply: [0.94, 0.94, 0.94] } } as const

/**
 * The poses below start from these placements, and the order is that of layers, from back to
 * front. Moves give absolute values of `at`, so a part shifted here needs the same shift in the
 * moves that name it.
 */
const standing = {
  farFrontLeg: { show: 'catlegstand', at: [-17.1, 56.5], ...inShade },
  farHindLeg: { show: 'catbackleg', at: [12.8, 45.3], ...inShade },
  tail: { show: 'cattealstan', at: [17.5, 26.1] },
  body: { show: 'catbodystand', at: [0.9, 37.4] },
  nearFrontLeg: { show: 'catlegstand', at: [-1.4, 59] },
  nearHindLeg: { show: 'catbackleg', at: [30, 46.6] },
  face: { show: 'catface', at: [-21.5, -17.5], turn: 7.2 },
  eyes: { show: 'cateye', at: [-23.5, -6.2], turn: 7.2 },
  mouth: { show: 'catlip', held: 0, at: [-25.6, 20.3], scale: [0.974, 1.003], skew: mirrored },
} satisfies Record<string, Layer>

/** `glow` shines around its head when it is angry. */
type Part = keyof typeof standing | 'glow'

/** The whole head goes where its face is put. */
const head = ledBy<Part>('face', ['glow', 'eyes', 'mouth'])

interface Look {
  /**
   * The frame at which `catlip` is held; 0, 2, 3 and 6 are the ones its sheet gives a picture.
   */
  mouth: number
  /**
   * Laid over the standing eyes, so it names only what differs: another `show` keeps their place
   * and turn.
   */
  eyes?: Layer
  glows?: true
}

/**
 * The head is taken out of `standing` so that the glow can go between body and face: a blurred red
 * copy of the face, in the same place, which shows only around its edge. Without `glows` the
 * spread adds no such part.
 */
function cat({ mouth, eyes, glows }: Look): Body<Part> {
  const { face, eyes: calmEyes, mouth: lips, ...body } = standing
  return {
    ...body,
    ...(glows && { glow: { ...face, filter: { colour: '#f00', blur: [15, 15] } } }),
    face,
    eyes: { ...calmEyes, ...eyes },
    mouth: { ...lips, held: mouth },
  }
}

/**
 * The body rises by 1.5, from 37.4 to 35.9, and the legs grow by 2 to 5 percent in height only.
 * The head is left out because each mood adds its own.
 */
const stretched = {
  body: { at: [0.9, 35.9] },
  farFrontLeg: { scale: [1, 1.04] },
  nearFrontLeg: { scale: [1, 1.04] },
  farHindLeg: { scale: [1, 1.02] },
  nearHindLeg: { scale: [1, 1.05] },
  tail: { skew: [-2.8, -3.4] },
} satisfies Move<Part>

const twitch = { tail: { skew: [-1.2, -2.2] } } satisfies Move<Part>
/**
 * Frame 7 of `cateye` is where its blink has the lids closed. Held there, the eyes stay shut
 * instead of blinking on their own.
 */
const shut = { held: 7 }

/**
 * `Mc_catstnd2` finds these by name, so a new name here must be changed there too.
 */
const moods: Library = {
  standnormal: sway(cat({ mouth: 0 }), 30, [head({ at: [-20.3, -17.5], turn: 8.5 }), twitch]),
  standlaugh: sway(cat({ mouth: 6 }), 13, [head({ at: [-21.5, -20.5], turn: 11.2 }), stretched]),
  standwatch: sway(cat({ mouth: 2, eyes: { show: 'cateyewatch' } }), 30, [
    head({ at: [-21.5, -18.5], turn: 8.1 }),
    { body: { scale: [1, 1.02] }, tail: { skew: [0, -1.3] } },
  ]),
  standangry: sway(cat({ mouth: 3, eyes: { show: 'cateyeangry' }, glows: true }), 13, [head({ scale: 1.03, turn: 0.2 }), stretched]),
  standno: sway(cat({ mouth: 0, eyes: shut }), 17, [head({ at: [-18.5, -17.5], scale: 1.02, turn: 3.3 }), { tail: { turn: -2.2 } }]),
  standeyeclose: sway(cat({ mouth: 0, eyes: shut }), 25, [head({ turn: 11.9 }), { body: { scale: [1.01, 1], skew: [0, 1.2] } }, twitch]),
}

const jumpSound = play('JumpSound', 'catJumpSND')

/**
 * Shared by the six moods and `standdance`, whose last key, `rest`, brings it back to exactly this
 * placement.
 */
const shadow = { show: 'SHFDFDF', at: [15, 62.4] } satisfies Layer

/**
 * The head is not among the followers, so a leap has to place the face separately.
 */
const wholeBody = ledBy<Part>('body', ['farFrontLeg', 'farHindLeg', 'nearFrontLeg', 'nearHindLeg', 'tail'])

/** Off the ground: legs and tail go with the body, and the tail streams behind. */
const leap = (body: Placement, face: Placement): Move<Part> => [wholeBody(body), head(face), { tail: { held: 1 } }]

/**
 * The feet stay on the ground, so each leg is placed by itself: the body sinks by 4.1, while the
 * legs start 1.2 or 1.4 lower and shrink to 0.91 of their height.
 */
const crouching: Move<Part> = [
  head({ at: [-24, 2.5], turn: -7 }),
  {
    body: { at: [1, 41.5], scale: [1.03, 0.91] },
    farFrontLeg: { at: [-17.1, 57.7], scale: [1, 0.91] },
    nearFrontLeg: { at: [-1.4, 60.2], scale: [1, 0.91] },
    farHindLeg: { at: [12.8, 46.7], scale: [1, 0.91] },
    nearHindLeg: { at: [30, 48], scale: [1, 0.91] },
    tail: { at: [17.5, 30], scale: [1, 0.83] },
  },
]

/** One hop on the spot; the jump-in carries it through the room. */
const hop = {
  frames: 25,
  layers: [
    {
      show: 'shadowcat',
      at: [15, 62.3],
      keys: { 3: { scale: 1.02 }, 11: { scale: 0.74, alpha: 0.602 }, 19: { at: [10, 62.3], scale: 0.89, alpha: 1 }, 24: rest },
    },
    ...moving(
      { ...standing, tail: { ...standing.tail, show: 'cattealstancopy', held: 0 } },
      {
        3: crouching,
        7: leap({ at: [0, -4], turn: 26 }, { at: [-20, -72], turn: 6 }),
        11: leap({ at: [2, -42], scale: [1.13, 1.07], turn: 31.5 }, { at: [-14, -103.5], turn: 10 }),
        15: leap({ at: [1, -8], turn: -6 }, { at: [-28, -62], turn: 2 }),
        19: [crouching, head({ at: [-24, 0.5], turn: 2 })],
        24: [],
      },
    ),
  ],
} satisfies SymbolRecord

/**
 * In `catjumpin` a key with `follow` sets its own pace, or 1, and counts from its own frame: at
 * frame 10 the hop shows 3 + 3 * 4/3 = 7. The cat travels from 30 to 46, while the hop runs from
 * its frame 3 to 19. Its last `at`, [-32.3, -0.4], cancels the [32.3, 0.4] given in `Mc_catstnd2`,
 * so it ends where the moods stand; change both together. In `Mc_catstnd2` the place in the list
 * is the frame, so the labels depend on its order: `catJoinsIn` is ninth, at 8 for `dance`, and 9
 * stays empty for `blank`.
 */
export const catPoses: Library = {
  ...moods,
  standjump1: hop,

  // Rears up, comes down on its front legs and straightens itself.
  standdance: {
    frames: 22,
    layers: [
      { ...shadow, keys: { 8: { at: [23.3, 59.9], scale: 0.54 }, 16: { at: [15, 62.4], scale: 1.09 }, 21: rest } },
      ...moving(cat({ mouth: 6 }), {
        8: [
          head({ at: [2, -56], turn: 9.2 }),
          {
            body: { at: [13, 4], turn: 57.6 },
            farFrontLeg: { at: [-22, -4], turn: 72 },
            nearFrontLeg: { at: [-12, 6], turn: 72 },
            farHindLeg: { scale: [1, 1.1] },
            nearHindLeg: { scale: [1, 1.1] },
            tail: { at: [30, 32], skew: [35.5, 20.8] },
          },
        ],
        16: [
          head({ at: [-23, -4.5], turn: -9 }),
          {
            body: { at: [0.9, 44], skew: [2, 0] },
            farFrontLeg: { at: [-17.1, 59.5], scale: [1, 0.72] },
            nearFrontLeg: { at: [-1.4, 62], scale: [1, 0.72] },
            farHindLeg: { at: [12.8, 47.5], scale: [1, 0.82] },
            nearHindLeg: { at: [30, 48.5], scale: [1, 0.86] },
            tail: { at: [17.5, 32], turn: -6.5 },
          },
        ],
        21: [],
      }),
    ],
  },

  // It looks round the edge of the opened door, hops into the doorway, and from there to the girl's side, coming nearer.
  catjumpin: {
    frames: 53,
    layers: [
      {
        show: 'standjump1',
        on: [3],
        follow: 0,
        pace: 0.75,
        once: true,
        at: [158, -135],
        scale: 0.6,
        // The leaf of the door hides what has not yet come past its edge.
        mask: rectangle(-400, -500, 543.5, 800),
        keys: {
          7: { follow: 3, pace: 4 / 3 },
          19: { follow: 19, pace: 1, at: [81, -129.7], mask: null },
          27: { follow: 0 },
          30: { follow: 3 },
          46: { follow: 19, at: [-32.9, -0.2], scale: 1 },
          52: { held: 0, at: [-32.3, -0.4], jump: true },
        },
      },
    ],
    scripts: { 16: jumpSound, 43: jumpSound, 52: [stop, call('comeNuviDone')] },
  },

  Mc_catstnd2: {
    frames: 10,
    labels: { normal: 0, laugh: 1, comeNuvi: 6, dance: 8, blank: 9 },
    layers: [
      // Hopping and dancing, the cat brings a shadow of its own.
      { ...shadow, on: [0, 5] },
      ...['standnormal', 'standlaugh', 'standwatch', 'standangry', 'standno', 'standeyeclose', 'catjumpin', 'standdance', 'catJoinsIn'].map(
        (show, frame): Layer => ({ show, on: [frame, frame], at: show === 'catjumpin' ? [32.3, 0.4] : [0, 0] }),
      ),
    ],
    scripts: { 0: [stop, answerAsOne] },
  },
}
