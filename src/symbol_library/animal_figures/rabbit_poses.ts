// The rabbit as it sits in the grass, and its moods there.
import type { Layer, Library } from '../../stage/symbol'
import { secondNames } from '../families'
import { figure } from '../figures'
import { ledBy, type Move, moving, sway } from '../stances'

export const sitting = {
  farFrontLeg: { show: 'Mc_Rabbit_frontleg', held: 0, at: [-39.6, 72.3], turn: 13.8 },
  tail: { show: 'Mc_Rabbit_teal', at: [72.6, 20.4] },
  farBackLeg: { show: 'Mc_Rabbit_back_leg', held: 0, at: [8.1, 53] },
  body: { show: 'Mc_Rabbit_body', held: 0, at: [9.1, 43.4] },
  farEar: { show: 'Mc_Rabbit_ear', at: [-43.3, -31.8], scale: 0.931, skew: [11.1, -168.9] },
  face: { show: 'Mc_Rabbit_face', held: 0, at: [-27.1, -8.5] },
  leftEye: { show: 'Mc_Rabbit_eyes1looktibo_L', at: [-33.5, -18.3] },
  rightEye: { show: 'Mc_Rabbit_eyes1looktibo_R', at: [-33.5, -18.3] },
  mouth: { show: 'Mc_Rabbit_lip', held: 0, at: [-39.6, 14.2] },
  nearEar: { show: 'Mc_Rabbit_ear', at: [-12.7, -31.8], scale: 1.02 },
  nearFrontLeg: { show: 'Mc_Rabbit_frontleg', held: 0, at: [-9.1, 77.6], turn: 4 },
  nearBackLeg: { show: 'Mc_Rabbit_back_leg', held: 0, at: [38.1, 59] },
} satisfies Record<string, Layer>

type Part = keyof typeof sitting

/** The whole head goes where its face is put. */
export const head = ledBy<Part>('face', ['farEar', 'leftEye', 'rightEye', 'mouth', 'nearEar'])

/** On the ground the rabbit's own shadow lies where that of its container does. */
export const shadow: Layer = { show: 'shadow000', at: [13.4, 77.3], scale: [1.073, 1.318], turn: -4 }

interface Look {
  /** Sheet frame of the mouth. */
  mouth?: number
  eyes?: string
  /** The eyes stay open. */
  stare?: true
}

function rabbit({ mouth = 0, eyes = 'Mc_Rabbit_eyes1looktibo', stare }: Look) {
  const eye = (side: string, place: Layer) => ({ ...place, show: `${eyes}_${side}`, ...(stare && { held: 0 }) })
  return { ...sitting, leftEye: eye('L', sitting.leftEye), rightEye: eye('R', sitting.rightEye), mouth: { ...sitting.mouth, held: mouth } }
}

/** Leaning towards a flower, and with the nose in it. */
const leaning: Move<Part> = [head({ at: [-35.2, -3.2] }), { body: { at: [4.6, 43.4], skew: [-6, 0] } }]
const sniffing = [leaning, head({ at: [-42.6, 0], skew: [-4.5, -5] })]

const ducking: Move<Part> = [
  head({ at: [-27.1, 0.7], scale: [1, 0.95], skew: [-6.7, -6.2] }),
  { body: { at: [9.1, 46.4], scale: [1, 0.93] }, tail: { turn: -13.2 } },
]
const peering: Move<Part> = [head({ at: [-32.2, -7.1], turn: -2.9 }), { body: { scale: [1, 1.01], skew: [-1.7, 0] } }]

const moods: Library = {
  Mc_rabbit_normal: sway(rabbit({}), 25, [
    head({ at: [-30.2, -8.8], turn: -4.2 }),
    { body: { at: [9.1, 42.5], scale: [1, 1.01], skew: [0.6, 0] } },
  ]),
  Mc_rabbit_normalheadmove: sway(rabbit({}), 25, [
    head({ at: [-30.3, -8.9], turn: -9.1 }),
    { body: { scale: [1.01, 1], skew: [0.3, 0] }, tail: { turn: 3.7 } },
  ]),
  Mc_rabbit_sad: sway(rabbit({ mouth: 4, eyes: 'Mc_Rabbit_eyessad' }), 17, [
    head({ at: [-25.3, -11.1], turn: 2.2 }),
    { body: { at: [9.1, 42.1], skew: [1.2, 0] }, tail: { turn: 3 } },
  ]),
  Mc_rabbit_looking: {
    frames: 40,
    layers: moving(rabbit({ mouth: 1, eyes: 'Mc_Rabbit_eyeslooking' }), {
      4: [],
      9: ducking,
      13: peering,
      31: peering,
      35: ducking,
      39: [],
    }),
  },
  Mc_rabbit_happy: sway(rabbit({ mouth: 2 }), 15, [
    head({ at: [-23.1, -15.1], turn: 6.2 }),
    {
      body: { at: [9.1, 39.5], scale: [1, 1.02], skew: [1.7, 2.7] },
      farFrontLeg: { scale: [1, 1.06] },
      nearFrontLeg: { scale: [1, 1.06] },
      tail: { turn: -7 },
    },
  ]),
  Mc_rabbit_smell: {
    frames: 41,
    layers: moving(rabbit({ mouth: 5, stare: true }), {
      6: leaning,
      10: leaning,
      15: sniffing,
      20: leaning,
      25: sniffing,
      30: leaning,
      34: leaning,
      40: [],
    }),
  },
  Mc_rabbit_saynocopy: sway(rabbit({ mouth: 5, stare: true }), 9, head({ at: [-20, -9.1], scale: [1.03, 1], skew: [2.1, 2.1] })),
}

export const rabbitPoses: Library = {
  ...moods,
  ...secondNames(moods, { Mc_rabbit_normal: ['Mc_rabbit_normallookatnuvi'] }),
  Mc_Rabbit: figure(
    {
      normal: 'Mc_rabbit_normal',
      tense: 'Mc_rabbit_sad',
      watch: 'Mc_rabbit_looking',
      laugh: 'Mc_rabbit_happy',
      smell: 'Mc_rabbit_smell',
      jump: 'Mc_rabbit_jump',
      jump_in_cycle: 'Mc_rabbit_cyclejumpset',
      no_no: 'Mc_rabbit_saynocopy',
      'head move': 'Mc_rabbit_normalheadmove',
      lookAtNuviRab: 'Mc_rabbit_normallookatnuvi',
      scarryBack: { show: 'banny_runout', at: [6.5, 2.4] },
    },
    {
      // Hopping, the rabbit brings a shadow of its own.
      behind: [
        {
          ...shadow,
          on: [
            [0, 4],
            [7, 9],
          ],
        },
      ],
    },
  ),
}
