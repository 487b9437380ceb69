// The girl seen from the front, put together: how she holds herself, and how her head, her body and her arms move.
// Right and left are her own: her right hand is on the viewer's left.
import type { Layer, Point } from '../../../stage/symbol'
import { along, bent, type Joints, type Measures, swung, wayTo } from '../../limbs'
import { type Move, nearestTurn, posed, together } from '../../stances'

const outfits = {
  outdoors: { legs: 'nvileg', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  walking: { legs: 'nvilegWalking', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  seated: { legs: 'nvileg_sit', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  holiday: { legs: 'nvilegcopy2', dress: 'BNdresscopy2', upperArm: 'BNarm1copy2' },
  evening: { legs: 'nvilegcopy4', dress: 'BNdresscopy3', upperArm: 'BNarm1copy' },
}

type Side = 'right' | 'left'
export type Part = 'legs' | 'dress' | 'face' | 'mouth' | 'dust' | 'eyes' | 'drops' | 'goggles' | `${Side}${'UpperArm' | 'Forearm' | 'Hand'}`
export type Girl = Readonly<Record<Exclude<Part, 'dust' | 'drops' | 'goggles'>, Layer>> & { dust?: Layer; drops?: Layer; goggles?: Layer }

export interface Arm {
  wrist: Point
  /** Where they point, from straight down outwards and up: at 90 away from her body, at 180 up. */
  fingers: number
  /** How far the upper arm is raised, counted like the fingers. It finds its own place, if left out. */
  elbow?: number
  /** As it was, if left out. */
  hand?: keyof typeof hands
}

const atHerSides: Record<Side, Arm> = { right: { wrist: [-57, 118], fingers: -14 }, left: { wrist: [55, 117], fingers: 0 } }

const bones = [43.5, 46] as const
/** The upper arm and the hand are drawn for her left side, the forearm for her right. */
const drawn = {
  upperArm: { pivot: [-7.9, -25.9], points: -15.3 },
  forearm: { pivot: [-0.1, -26.7], points: -8.4 },
  hand: { pivot: [6.3, -14.2] },
} as const
const measures: Record<Side, Measures> = {
  right: {
    shoulder: [-37.6, 36.5],
    bones,
    upperArm: { ...drawn.upperArm, mirrored: true },
    forearm: drawn.forearm,
    hand: { ...drawn.hand, mirrored: true },
  },
  left: { shoulder: [35.8, 36.5], bones, ...drawn, forearm: { ...drawn.forearm, mirrored: true } },
}

/** How an arm reaches a point: the elbow points down and outwards. To a point close to her chest only the forearm rises. */
function jointsTo(side: Side, { wrist: [x, y], fingers, elbow }: Arm): Joints {
  const { shoulder } = measures[side]
  const [upperArm, forearm] = bones
  // Worked out as for her right arm, from the shoulder: there, outwards is to the viewer's left, as directions are counted.
  const outwards = side === 'right' ? 1 : -1
  const wrist: Point = [outwards * (x - shoulder[0]), y - shoulder[1]]
  const { direction, length: far } = wayTo([0, 0], wrist, 45)
  const reached = Math.min(far, upperArm + forearm)
  const longer = far / reached
  const cosine = (upperArm ** 2 + reached ** 2 - forearm ** 2) / (2 * upperArm * reached)
  const spread = (Math.acos(Math.min(1, cosine)) * 180) / Math.PI
  const raised = elbow ?? (far < 50 ? 14 : direction + (direction < 45 ? spread : -spread))
  const fromElbow = wayTo(along([0, 0], raised, upperArm * longer), wrist, fingers)
  return [outwards * raised, outwards * fromElbow.direction, outwards * fingers, longer, fromElbow.length / forearm]
}

/** Frames of the mouth sheet and of the hand sheet. */
export const mouths = { sad: 0, calm: 1, earnest: 2, shocked: 5, laughing: 7 }
const hands = {
  relaxed: 0,
  open: 2,
  rubbing: 3,
  clapping: 5,
  patting: 11,
  thinking: 14,
  withLollipop: 20,
  withStick: 21,
  shocked: 22,
  withMirror: 28,
  raised: 31,
  withReflection: 35,
  twirlingGlasses: 36,
  onRopeHandle: 38,
  cupped: 39,
  pointing: 41,
  flat: 43,
}

export interface Look {
  outfit?: keyof typeof outfits
  /** A clip of both eyes; as a layer it can be held at a frame. */
  eyes: string | Layer
  /** A frame of the mouth sheet, or a clip of its own. */
  mouth?: keyof typeof mouths | Layer
  /** Dust from the storm on her face. */
  dusty?: true
  wet?: true
  goggles?: true
  /** How she holds herself, where that is otherwise than at ease. */
  holds?: Move<Part>
}

export function girl({ outfit = 'outdoors', eyes, mouth = 'calm', dusty, wet, goggles, holds = [] }: Look): Girl {
  const { legs, dress, upperArm } = outfits[outfit]
  const atEase = (side: Side) => bent(side, measures[side], jointsTo(side, atHerSides[side]), hands.relaxed)
  const arms = { ...atEase('right'), ...atEase('left') }
  const her: Girl = {
    legs: { show: legs, at: [0.4, 185.1] },
    leftUpperArm: { show: upperArm, ...arms.leftUpperArm },
    rightUpperArm: { show: upperArm, ...arms.rightUpperArm },
    dress: { show: dress, at: [-4.1, 41.4], scale: [1.172, 1.051] },
    face: { show: 'BNfacecopy', at: [0, -81.5], scale: 0.966 },
    mouth: {
      ...(typeof mouth === 'string' ? { show: 'BNlips', held: mouths[mouth] } : mouth),
      name: 'mouth',
      at: [-1.9, -4.3],
      scale: 0.966,
    },
    ...(dusty && { dust: { show: 'face_dirt', name: 'dustMc', at: [-3, -18], scale: 1, turn: -4 } }),
    eyes: { ...(typeof eyes === 'string' ? { show: eyes } : eyes), at: [4.3, -56.9], scale: 1.387 },
    ...(wet && { drops: { show: 'waterdrop', name: 'waterSplash', at: [-1, -40] } }),
    ...(goggles && { goggles: { show: 'gogales', at: [0, -45.7], scale: 2.2 } }),
    leftForearm: { show: 'BNhand1copy2', ...arms.leftForearm },
    rightForearm: { show: 'BNhand1copy2', ...arms.rightForearm },
    leftHand: { show: 'BNpam', ...arms.leftHand },
    rightHand: { show: 'BNpam', ...arms.rightHand },
  }
  return posed(her, holds)
}

const onTheNeck: readonly Part[] = ['face', 'mouth', 'dust', 'eyes', 'drops', 'goggles']
const trunk: readonly Part[] = ['leftUpperArm', 'rightUpperArm', 'dress', 'leftForearm', 'rightForearm', 'leftHand', 'rightHand']

/** Her head turns about the neck. */
export const nod = together(onTheNeck, [-1.5, 26])
/** All of her above the legs turns about the hips. */
export const lean = together([...onTheNeck, ...trunk], [0, 130])
export const rise = (by: number) => lean(0, [0, -by])
export const breath = [rise(2.6), nod(-0.7)]
/** All of her turns about her feet, and leaves the ground. */
export const leap = together([...onTheNeck, ...trunk, 'legs'], [0, 230])

const holdArm =
  (side: Side, joints: Joints, hand?: Arm['hand']): Move<Part> =>
  her => {
    const arm = Object.entries(bent(side, measures[side], joints, hand && hands[hand]))
    const theShortWay = arm.map(([part, { skew, ...place }]) => {
      const [x, y] = her[part as keyof Girl]!.skew!
      return [part, { ...place, skew: [nearestTurn(skew[0], x), nearestTurn(skew[1], y)] }]
    })
    return Object.fromEntries(theShortWay)
  }

/** Brings a wrist to a point, the short way. The elbow finds its place. */
export const reach = (side: Side, to: Arm) => holdArm(side, jointsTo(side, to), to.hand)

/**
 * An arm on its way, turning in its joints. The forearm goes round as the fingers do: to 200 outwards, to -160 before her chest.
 * The hand changes its shape in mid-swing, where it is not noticed.
 */
export const swing = (side: Side, done: number, from = atHerSides[side], to = atHerSides[side]) =>
  holdArm(side, swung(jointsTo(side, from), jointsTo(side, to), done, { far: 120, shorter: 0.4 }), (done < 0.5 ? from : to).hand)
