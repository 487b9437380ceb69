// Affine transforms: (a, b, c, d, e, f) takes a point (x, y) to (a x + c y + e, b x + d y + f), as on the canvas.
import type { Point } from './symbol'
import { type Place, slots } from './timeline'

export type Matrix = Float64Array

export const unmoved: Matrix = Float64Array.of(1, 0, 0, 1, 0, 0)

const radians = Math.PI / 180
const cosine = (degrees: number) => (degrees === 0 ? 1 : Math.cos(degrees * radians))
/** Exactly 0 for what is only mirrored: the least slant makes a picture twice as slow to draw. */
const sine = (degrees: number) => (degrees % 180 === 0 ? 0 : Math.sin(degrees * radians))

/** The matrix of a placement: its turn is added to both skews, and its pivot lands on its place. */
export function placementMatrix(place: Place, into: Matrix) {
  const turn = place[slots.turn]!
  const skewX = place[slots.skewX]! + turn
  const skewY = place[slots.skewY]! + turn
  const scaleX = place[slots.scaleX]!
  const scaleY = place[slots.scaleY]!
  const a = scaleX * cosine(skewY)
  const b = scaleX * sine(skewY)
  const c = scaleY * sine(-skewX)
  const d = scaleY * cosine(skewX)
  const pivotX = place[slots.pivotX]!
  const pivotY = place[slots.pivotY]!
  into[0] = a
  into[1] = b
  into[2] = c
  into[3] = d
  into[4] = place[slots.x]! - a * pivotX - c * pivotY
  into[5] = place[slots.y]! - b * pivotX - d * pivotY
}

export function multiply(m: Matrix, n: Matrix, into: Matrix) {
  const a = m[0]!
  const b = m[1]!
  const c = m[2]!
  const d = m[3]!
  const na = n[0]!
  const nb = n[1]!
  const nc = n[2]!
  const nd = n[3]!
  const ne = n[4]!
  const nf = n[5]!
  into[0] = a * na + c * nb
  into[1] = b * na + d * nb
  into[2] = a * nc + c * nd
  into[3] = b * nc + d * nd
  into[4] = a * ne + c * nf + m[4]!
  into[5] = b * ne + d * nf + m[5]!
}

export const same = (m: Matrix, n: Matrix) =>
  m[4] === n[4] && m[5] === n[5] && m[0] === n[0] && m[1] === n[1] && m[2] === n[2] && m[3] === n[3]

export const apply = (m: Matrix, [x, y]: Point): Point => [m[0]! * x + m[2]! * y + m[4]!, m[1]! * x + m[3]! * y + m[5]!]

/** The way back. */
export function inverse(m: Matrix): Matrix {
  const determinant = m[0]! * m[3]! - m[1]! * m[2]!
  return Float64Array.of(m[3]!, -m[1]!, -m[2]!, m[0]!, m[2]! * m[5]! - m[3]! * m[4]!, m[1]! * m[4]! - m[0]! * m[5]!).map(
    n => n / determinant,
  )
}

/** The point that the matrix takes to this one. There is none if the matrix scales to nothing. */
export function applyInverse(m: Matrix, [x, y]: Point): Point {
  const determinant = m[0]! * m[3]! - m[1]! * m[2]!
  if (determinant === 0) return [Number.NaN, Number.NaN]
  const [dx, dy] = [x - m[4]!, y - m[5]!]
  return [(m[3]! * dx - m[2]! * dy) / determinant, (m[0]! * dy - m[1]! * dx) / determinant]
}
