// The girl seen from the front, put together: how she holds herself, and how her head, her body and her arms move.
// Right and left are her own: her right hand is on the viewer's left.
import type { Layer, Placement, Point } from '../../../stage/symbol'
import { type Move, nearestTurn, posed, together } from '../../stances'

const outfits = {
  outdoors: { legs: 'nvileg', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  walking: { legs: 'nvilegWalking', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  seated: { legs: 'nvileg_sit', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  holiday: { legs: 'nvilegcopy2', dress: 'BNdresscopy2', upperArm: 'BNarm1copy2' },
  evening: { legs: 'nvilegcopy4', dress: 'BNdresscopy3', upperArm: 'BNarm1copy' },
}

type Side = 'right' | 'left'
type Limb = 'UpperArm' | 'Forearm' | 'Hand'
export type Part = 'legs' | 'dress' | 'face' | 'mouth' | 'dust' | 'eyes' | 'drops' | 'goggles' | `${Side}${Limb}`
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
const shoulders: Record<Side, Point> = { right: [-37.6, 36.5], left: [35.8, 36.5] }

const degrees = 180 / Math.PI

const bones = { upperArm: 43.5, forearm: 46 }

/** Where each piece of an arm points, counted like the fingers, and how long the first two look. */
type Joints = readonly [upperArm: number, forearm: number, fingers: number, upperArmLength: number, forearmLength: number]

const outwards = { right: -1, left: 1 }
const along = (angle: number, length: number): Point => [length * Math.sin(angle / degrees), length * Math.cos(angle / degrees)]

/**
 * How an arm bends to reach a point: the elbow points down and outwards.
 * To a point close to her chest only the forearm rises; it looks shorter as it comes towards the viewer.
 */
function bend(side: Side, { wrist: [x, y], fingers, elbow: told }: Arm): Joints {
  const { upperArm, forearm } = bones
  const [out, down] = [outwards[side] * (x - shoulders[side][0]), y - shoulders[side][1]]
  const far = Math.hypot(out, down)
  const longer = Math.max(1, far / (upperArm + forearm))
  const spread = Math.acos(Math.min(1, (((upperArm ** 2 - forearm ** 2) * longer) / far + far / longer) / (2 * upperArm))) * degrees
  const direction = nearestTurn(Math.atan2(out, down) * degrees, 45)
  const raised = told ?? (far < 50 ? 14 : direction + (direction < 45 ? spread : -spread))
  const elbow = along(raised, upperArm * longer)
  const [on, below] = [out - elbow[0], down - elbow[1]]
  return [raised, nearestTurn(Math.atan2(on, below) * degrees, fingers), fingers, longer, Math.hypot(on, below) / forearm]
}

/** The upper arm and the hand are drawn for her left side, the forearm for her right; on the other side they are mirrored. */
function arm(side: Side, [upperArm, forearm, fingers, upperArmLength, forearmLength]: Joints): Record<Limb, Placement> {
  const from = ([x, y]: Point, [out, down]: Point): Point => [x + outwards[side] * out, y + down]
  const elbow = from(shoulders[side], along(upperArm, bones.upperArm * upperArmLength))
  const wrist = from(elbow, along(forearm, bones.forearm * forearmLength))
  const turned = (angle: number, mirrored: boolean): Point => (mirrored ? [angle, 180 + angle] : [-angle, -angle])
  return {
    UpperArm: { at: shoulders[side], scale: [1, upperArmLength], skew: turned(upperArm - 15.3, side === 'right'), pivot: [-7.9, -25.9] },
    Forearm: { at: elbow, scale: [1, forearmLength], skew: turned(-forearm - 8.4, side === 'left'), pivot: [-0.1, -26.7] },
    Hand: { at: wrist, skew: turned(fingers, side === 'right'), pivot: [6.3, -14.2] },
  }
}

/** Frames of the mouth sheet and of the hand sheet. */
export const mouths = { sad: 0, calm: 1, wide: 3, wailing: 4, shocked: 5, laughing: 7, smiling: 8, pursed: 16, round: 17 }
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
  mouth?: keyof typeof mouths
  /** Dust from the storm on her face. */
  dusty?: true
  wet?: true
  goggles?: true
  /** How she holds herself, where that is otherwise than at ease. */
  holds?: Move<Part>
}

export function girl({ outfit = 'outdoors', eyes, mouth = 'calm', dusty, wet, goggles, holds = [] }: Look): Girl {
  const { legs, dress, upperArm } = outfits[outfit]
  const [rightArm, leftArm] = [arm('right', bend('right', atHerSides.right)), arm('left', bend('left', atHerSides.left))]
  const her: Girl = {
    legs: { show: legs, at: [0.4, 185.1] },
    leftUpperArm: { show: upperArm, ...leftArm.UpperArm },
    rightUpperArm: { show: upperArm, ...rightArm.UpperArm },
    dress: { show: dress, at: [-4.1, 41.4], scale: [1.172, 1.051] },
    face: { show: 'BNfacecopy', at: [0, -81.5], scale: 0.966 },
    mouth: { show: 'BNlips', name: 'mouth', held: mouths[mouth], at: [-1.9, -4.3], scale: 0.966 },
    ...(dusty && { dust: { show: 'face_dirt', name: 'dustMc', at: [-3, -18], scale: 1, turn: -4 } }),
    eyes: { ...(typeof eyes === 'string' ? { show: eyes } : eyes), at: [4.3, -56.9], scale: 1.387 },
    ...(wet && { drops: { show: 'waterdrop', name: 'waterSplash', at: [-1, -40] } }),
    ...(goggles && { goggles: { show: 'gogales', at: [0, -45.7], scale: 2.2 } }),
    leftForearm: { show: 'BNhand1copy2', ...leftArm.Forearm },
    rightForearm: { show: 'BNhand1copy2', ...rightArm.Forearm },
    leftHand: { show: 'BNpam', held: hands.relaxed, ...leftArm.Hand },
    rightHand: { show: 'BNpam', held: hands.relaxed, ...rightArm.Hand },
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
  (side: Side, joints: Joints, hand: Arm['hand']): Move<Part> =>
  her => {
    const limbs = Object.entries(arm(side, joints)) as [Limb, Required<Placement>][]
    const moved = limbs.map(([limb, { skew, ...place }]) => {
      const [x, y] = her[`${side}${limb}`]!.skew!
      const shape = limb === 'Hand' && hand && { held: hands[hand] }
      return [`${side}${limb}`, { ...place, ...shape, skew: [nearestTurn(skew[0], x), nearestTurn(skew[1], y)] }]
    })
    return Object.fromEntries(moved)
  }

/** Brings a wrist to a point, the short way. The elbow finds its place. */
export const reach = (side: Side, to: Arm) => holdArm(side, bend(side, to), to.hand)

/**
 * An arm on its way, turning in its joints. The forearm goes round as the fingers do: to 200 outwards, to -160 before her chest.
 * The hand changes its shape in mid-swing, where it is not noticed.
 */
export function swing(side: Side, done: number, from = atHerSides[side], to = atHerSides[side]) {
  const [start, end] = [bend(side, from), bend(side, to)]
  const joint = (i: number) => start[i]! + (end[i]! - start[i]!) * done
  // A forearm that goes all the way up or down passes towards the viewer, not out to the side like a wing.
  const shortened = Math.abs(end[1] - start[1]) > 120 ? 1 - 0.4 * Math.sin(Math.PI * done) : 1
  return holdArm(side, [joint(0), joint(1), joint(2), joint(3), joint(4) * shortened], (done < 0.5 ? from : to).hand)
}
