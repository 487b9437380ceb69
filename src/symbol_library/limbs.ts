// How the arms of all figures bend: the hand hangs on the forearm, and the forearm on the upper arm. Each rig gives its measures.
// A direction is counted like `turn`: 0 is straight down, 90 to the viewer's left, 180 up, -90 to the viewer's right.
import type { Layer, Placement, Point } from '../stage/symbol'
import { nearestTurn, partWay, stretched } from './stances'

const radians = Math.PI / 180

/** The point that is so far from another one in this direction. */
export const along = ([x, y]: Point, direction: number, length: number): Point => [
  x - length * Math.sin(direction * radians),
  y + length * Math.cos(direction * radians),
]

/** The way from one point to another. Its direction is written with as few turns as possible from `nearTo`. */
export const wayTo = ([fromX, fromY]: Point, [x, y]: Point, nearTo = 0) => ({
  direction: nearestTurn(Math.atan2(fromX - x, y - fromY) / radians, nearTo),
  length: Math.hypot(x - fromX, y - fromY),
})

/** A picture of an upper arm, a forearm or a hand. Its pivot is the joint by which it hangs. */
interface Piece extends Pick<Placement, 'pivot' | 'scale'> {
  /** The direction in which it is drawn, if it does not hang straight down. */
  points?: number
  /** It is shown the other way round, as on the other side of the body. */
  mirrored?: boolean
}

/** The piece with its joint at a point, turned into a direction. */
export const hung = ({ pivot, scale, points = 0, mirrored }: Piece, at: Point, direction: number, length = 1) => ({
  at,
  scale: stretched(scale, 1, length),
  skew: (mirrored ? [direction + points, direction + points + 180] : [direction - points, direction - points]) as Point,
  pivot,
})

export interface Measures {
  shoulder: Point
  /** From the shoulder to the elbow, and from there to the wrist. */
  bones: readonly [upperArm: number, forearm: number]
  upperArm: Piece
  forearm: Piece
  hand: Piece
}

/** The direction of each piece, and how long the first two look: one that points at the viewer is shorter than 1. */
export type Joints = readonly [upperArm: number, forearm: number, hand: number, upperArmLength?: number, forearmLength?: number]

/** Where the pieces of the arm on this side come to stand. The hand may take another shape, a frame of its sheet. */
export function bent<Side extends string>(side: Side, { shoulder, bones, ...pieces }: Measures, joints: Joints, shape?: number) {
  const [upperArm, forearm, hand, upperArmLength = 1, forearmLength = 1] = joints
  const elbow = along(shoulder, upperArm, bones[0] * upperArmLength)
  const wrist = along(elbow, forearm, bones[1] * forearmLength)
  return {
    [`${side}UpperArm`]: hung(pieces.upperArm, shoulder, upperArm, upperArmLength),
    [`${side}Forearm`]: hung(pieces.forearm, elbow, forearm, forearmLength),
    [`${side}Hand`]: { ...hung(pieces.hand, wrist, hand), ...(shape !== undefined && { held: shape }) },
  } as Record<`${Side}${'UpperArm' | 'Forearm' | 'Hand'}`, ReturnType<typeof hung> & Layer>
}

/**
 * Part of the way from one to the other. A forearm that turns by more than `far` degrees passes towards the viewer, not out to the side
 * like a wing: in mid-swing it looks shorter by that share.
 */
export function swung(from: Joints, to: Joints, done: number, { far, shorter }: { far: number; shorter: number }): Joints {
  const mix = (a = 1, b = 1) => partWay(a, b, done)
  const length = Math.abs(to[1] - from[1]) > far ? 1 - shorter * Math.sin(Math.PI * done) : 1
  return [mix(from[0], to[0]), mix(from[1], to[1]), mix(from[2], to[2]), mix(from[3], to[3]), mix(from[4], to[4]) * length]
}
