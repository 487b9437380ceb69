// The Doctor put together. He is posed by the angles of his joints, so that no limb comes off however far it swings.
import { type Layer, mirrored, type Point } from '../../stage/symbol'
import { bent, type Joints, swung } from '../limbs'
import { type Body, type Looks, type Move, moving, partWay, pointPartWay, posed, together } from '../stances'
import { hands } from './sheets'

const neck: Point = [-4, -142.6]
const hips: Point = [-4, 90]
const onNeck = { at: neck, scale: 1.12, pivot: [0, 70] } as const

/** From back to front. He faces the viewer; near is the arm on the viewer's right, where the girl sits. */
const parts = {
  hair: { show: 'docor_hairs_back', ...onNeck },
  nearShoe: { show: 'cghghjjjh_16', at: [30, 334], scale: [1.045, 1.104], pivot: [4.4, 17.5] },
  legs: { show: 'docleg', at: [-4, 60], scale: [0.896, 0.903], pivot: [61.6, 19.3] },
  farShoe: { show: 'leg2copy2', at: [-38, 334], scale: [1.37, 0.891], pivot: [-6.6, 30.5] },
  nearUpperArm: { show: 'tchr_arm2copy_145', at: [41.4, -122], scale: [0.92, 1.176], pivot: [-3.7, 7] },
  nearHand: { show: 'rhandpalm_146', held: hands.nearAtEase, scale: 1.32 },
  nearForearm: { show: 'tchr_handcopy2_145', scale: [0.95, 1.176], pivot: [1.3, 11] },
  coat: { show: 'dresss', at: [-4, -146], scale: [1.801, 1.786], skew: mirrored, pivot: [1.3, -68] },
  head: { show: 'dockhead', ...onNeck },
  mouth: { show: 'doctormouth', name: 'mouth', held: 0, ...onNeck, pivot: [-1, 20] },
  eyes: { show: 'doc_eye_', ...onNeck },
  farUpperArm: { show: 'tchr_armcopy_146', at: [-49.4, -122], scale: [1.2, 1.2], pivot: [1.8, 9.7] },
  farHand: { show: 'rhandpalm_146', held: hands.farAtEase, scale: 1.32 },
  farForearm: { show: 'tchr_hand_144', scale: [1, 1.2], pivot: [-0.6, 13.7] },
} satisfies Record<string, Layer>

type Part = keyof typeof parts | 'pad'
type Doctor = Body<Part>

/** What is left out is as he stands in the rig. */
export interface Posture {
  /** Degrees toward the girl: all of him above the hips, and his head on top of that. */
  lean?: number
  nod?: number
  /** How far a breath lifts him. */
  rise?: number
  far?: Joints
  near?: Joints
  farHand?: number
  nearHand?: number
  /** How far his pad has come from his chest to the desk, from 0 to 1. */
  padAway?: number
}

/** By the frames on which he has taken them. */
export type Postures = Readonly<Record<number, Posture>>

const atEase: Required<Posture> = {
  lean: 0,
  nod: 0,
  rise: 0,
  far: [10, 5, 5],
  near: [-10, -5, -5],
  farHand: hands.farAtEase,
  nearHand: hands.nearAtEase,
  padAway: 0,
}

export interface Rig {
  body: Doctor
  rest: Required<Posture>
}

const { nearUpperArm, nearHand, nearForearm, farUpperArm, farHand, farForearm, ...armless } = parts

const atHisChest = { at: [8, -42], scale: [0.92, 0.92] } as const
/** He holds the pad before his chest, where it is seen above the table. */
const withPad: Doctor = {
  nearUpperArm: { ...nearUpperArm, show: 'tchr_arm2copy_146', pivot: [-3.8, 6] },
  ...armless,
  pad: { show: 'pad_01', ...atHisChest, turn: -3 },
  nearHand: { ...nearHand, show: 'rhandpalm_147' },
  nearForearm: { ...nearForearm, show: 'tchr_handcopy2_cp', pivot: [0.2, 11] },
  farUpperArm,
  farHand,
  farForearm,
}
const withPen: Doctor = {
  ...withPad,
  farUpperArm: { ...farUpperArm, show: 'tchr_armcopy_147', scale: [1.176, 1.176], pivot: [2, 8] },
  farHand: { ...farHand, show: 'rhandpalm_147' },
  farForearm: { ...farForearm, show: 'tchr_hand_145', scale: [0.98, 1.176], pivot: [-0.2, 12] },
}
const holdingPad = { ...atEase, near: [-26, 22, 76, 1, 0.72] } as const

export const rigs = {
  standing: { body: parts, rest: atEase },
  withPad: { body: withPad, rest: holdingPad },
  writing: { body: withPen, rest: { ...holdingPad, far: [12, -92, -50, 1, 0.9], farHand: hands.holding } },
} satisfies Record<string, Rig>

/** From the shoulder to the elbow, and from there to the wrist. */
const bones = { far: [66.4, 63.5], near: [65.9, 64.1] } as const

const arm =
  (side: keyof typeof bones, joints: Joints, shape: number): Move<Part> =>
  body => {
    const [upperArm, forearm, hand] = [body[`${side}UpperArm`]!, body[`${side}Forearm`]!, body[`${side}Hand`]!]
    return bent(side, { shoulder: upperArm.at!, bones: bones[side], upperArm, forearm, hand }, joints, shape)
  }

const head: readonly Part[] = ['hair', 'head', 'mouth', 'eyes']
const trunk: readonly Part[] = ['coat', 'pad', 'farUpperArm', 'farForearm', 'farHand', 'nearUpperArm', 'nearForearm', 'nearHand']

/** It tips over on the way, and comes to lie where the room shows it from then on. */
const padToDesk = (done: number): Move<Part> => ({
  pad: {
    at: pointPartWay(atHisChest.at, [-189, 2], done),
    scale: pointPartWay(atHisChest.scale, [1, 0.6], done),
    skew: [33 * done, 6 * done],
  },
})

const moveTo = ({ lean, nod, rise, far, near, farHand, nearHand, padAway }: Required<Posture>): Move<Part> => [
  arm('far', far, farHand),
  arm('near', near, nearHand),
  padToDesk(padAway),
  together(head, neck)(nod),
  together([...head, ...trunk], hips)(lean, [0, -rise]),
]

const passing = { far: 135, shorter: 0.55 }

/** Part of the way from one posture to the next. The hands change their shapes in mid-swing, where it is not noticed. */
function between(from: Required<Posture>, to: Required<Posture>, done: number): Required<Posture> {
  return {
    ...(done < 0.5 ? from : to),
    lean: partWay(from.lean, to.lean, done),
    nod: partWay(from.nod, to.nod, done),
    rise: partWay(from.rise, to.rise, done),
    padAway: partWay(from.padAway, to.padAway, done),
    far: swung(from.far, to.far, done, passing),
    near: swung(from.near, to.near, done, passing),
  }
}

/** Between two keys a joint moves in a straight line. An arm that turns further than this needs a key on every frame to stay whole. */
const smallTurn = 15
const swings = (from: Posture, to: Posture) =>
  (['far', 'near'] as const).some(side => [0, 1].some(piece => Math.abs(to[side]![piece]! - from[side]![piece]!) > smallTurn))

/** His layers, going from rest through these postures, and what his parts show on the way. */
export function acting({ body, rest }: Rig, postures: Postures = {}, looks?: Partial<Record<Part, Looks>>): Layer[] {
  const keys = Object.entries({ 0: {}, ...postures }).map(([frame, posture]) => [Number(frame), { ...rest, ...posture }] as const)
  const moves: Record<number, Move<Part>> = {}
  for (const [i, [frame, posture]] of keys.entries()) {
    moves[frame] = moveTo(posture)
    const [end, next] = keys[i + 1] ?? [frame, posture]
    if (!swings(posture, next)) continue
    for (let now = frame + 1; now < end; now++) moves[now] = moveTo(between(posture, next, (now - frame) / (end - frame)))
  }
  return moving(body, moves, looks)
}

const mouths = {
  calm: { show: 'doctormouth', held: 0 },
  smiling: { show: 'doctormouth', held: 2 },
  worried: { show: 'doctormouthtens', held: 1 },
}

export interface Face {
  eyes: string
  mouth?: keyof typeof mouths
}

export const withFace = ({ body, rest }: Rig, { eyes, mouth = 'calm' }: Face): Rig => ({
  body: posed(body, { eyes: { show: eyes }, mouth: mouths[mouth] } as Doctor),
  rest,
})
