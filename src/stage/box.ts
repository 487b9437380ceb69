// Axis-aligned bounding boxes.
import type { Matrix } from './matrix'
import type { Point } from './symbol'

export type Box = readonly [left: number, top: number, right: number, bottom: number]

/**
 * Null stands for no box at all, so it adds nothing: with one null the other box comes back, and
 * with two, null.
 */
export const union = (a: Box | null, b: Box | null): Box | null =>
  a && b ? [Math.min(a[0], b[0]), Math.min(a[1], b[1]), Math.max(a[2], b[2]), Math.max(a[3], b[3])] : (a ?? b)

/** What lies in both, if anything does. */
export const overlap = (a: Box, b: Box): Box | null =>
  a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3]
    ? [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])]
    : null

export const area = ([left, top, right, bottom]: Box) => (right - left) * (bottom - top)

export const widened = ([left, top, right, bottom]: Box, x: number, y = x): Box => [left - x, top - y, right + x, bottom + y]

/**
 * No points give null; a single one gives a box without width or height.
 */
export const boxOf = (points: readonly Point[]): Box | null => points.reduce<Box | null>((box, [x, y]) => union(box, [x, y, x, y]), null)

export function boxThrough(m: Matrix, [left, top, right, bottom]: Box): Box {
  // The x and y terms vary independently, so the extreme of their sum is the sum of their
  // extremes, and no corners need comparing. A negative factor swaps the sides: with m[0] = -1,
  // m[2] = 0 and m[4] = 10, left 2 and right 5 become 5 and 8.
  const edge = (outermost: (a: number, b: number) => number, axis: 0 | 1) =>
    outermost(m[axis]! * left, m[axis]! * right) + outermost(m[axis + 2]! * top, m[axis + 2]! * bottom) + m[axis + 4]!
  return [edge(Math.min, 0), edge(Math.min, 1), edge(Math.max, 0), edge(Math.max, 1)]
}
