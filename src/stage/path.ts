// SVG path data flattened to polygons, for hit tests and bounding boxes.
import { memoize } from './memoize'
import type { Point } from './symbol'

const numbersOf: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 }
/**
 * Straight pieces for one curve; an arc gets twice as many.
 */
const curveSteps = 10

/** Points of an elliptical arc, by the way from its end points to its centre. */
function arc([x0, y0]: Point, [rx, ry, tilt, large, sweep, x, y]: number[]): Point[] {
  // A zero radius makes the arc a straight line, and would divide by zero below.
  if (!rx || !ry) return [[x!, y!]]
  const phi = (tilt! * Math.PI) / 180
  const [cos, sin] = [Math.cos(phi), Math.sin(phi)]
  const [dx, dy] = [(x0 - x!) / 2, (y0 - y!) / 2]
  const [px, py] = [cos * dx + sin * dy, cos * dy - sin * dx]
  // Radii too small to span the end points grow until they just do: over a chord of 20, radii of 5
  // double to 10.
  const grow = Math.max(1, Math.sqrt((px / rx) ** 2 + (py / ry) ** 2))
  const [a, b] = [Math.abs(rx) * grow, Math.abs(ry) * grow]
  const left = a * a * b * b - a * a * py * py - b * b * px * px
  // Rounding can leave `left` slightly below zero, so it is clamped before the root.
  const k = Math.sqrt(Math.max(0, left / (a * a * py * py + b * b * px * px))) * (large === sweep ? -1 : 1)
  const [cx, cy] = [(k * a * py) / b, (-k * b * px) / a]
  const from = Math.atan2((py - cy) / b, (px - cx) / a)
  let turn = Math.atan2((-py - cy) / b, (-px - cx) / a) - from
  // The sweep flag fixes the sign of the turn: -90° with the flag set becomes 270°.
  if (sweep && turn < 0) turn += 2 * Math.PI
  if (!sweep && turn > 0) turn -= 2 * Math.PI
  return Array.from({ length: 2 * curveSteps }, (_, i) => {
    const angle = from + (turn * (i + 1)) / (2 * curveSteps)
    const [ex, ey] = [a * Math.cos(angle) + cx, b * Math.sin(angle) + cy]
    return [cos * ex - sin * ey + (x0 + x!) / 2, sin * ex + cos * ey + (y0 + y!) / 2] as const
  })
}

function curve(points: Point[]): Point[] {
  return Array.from({ length: curveSteps }, (_, i) => {
    const t = (i + 1) / curveSteps
    let row = points
    // Neighbours are blended until one point remains, whether there are three or four. At t = 0.5,
    // x values 0, 10, 20 give 5, 15, then 10.
    while (row.length > 1) row = row.slice(1).map(([x, y], j) => [row[j]![0] + (x - row[j]![0]) * t, row[j]![1] + (y - row[j]![1]) * t])
    return row[0]!
  })
}

function polygonsOf(path: string): Point[][] {
  const polygons: Point[][] = []
  let at: Point = [0, 0]
  let handle: Point | null = null
  // An `e` does not end the numbers, since it may belong to an exponent.
  for (const [, letter, rest] of path.matchAll(/([a-z])([^a-df-z]*)/gi)) {
    const command = letter!.toUpperCase()
    const size = numbersOf[command]!
    const numbers = (rest!.match(/-?(\d+\.?\d*|\.\d+)(e-?\d+)?/gi) ?? []).map(Number)
    // Runs once even without numbers, for Z, whose size of 0 must still advance the loop.
    for (let i = 0; i === 0 || i < numbers.length; i += size || 1) {
      const part = numbers.slice(i, i + size)
      if (letter !== command) {
        // Of an arc only the end point is relative, at indexes 5 and 6; hence the shifted parity.
        if (command === 'H') part[0]! += at[0]
        else if (command === 'V') part[0]! += at[1]
        else for (let j = command === 'A' ? 5 : 0; j < part.length; j++) part[j]! += (command === 'A' ? j + 1 : j) % 2 ? at[1] : at[0]
      }
      const pairs: Point[] = []
      for (let j = 0; j + 1 < part.length; j += 2) pairs.push([part[j]!, part[j + 1]!])
      const polygon = polygons.at(-1) ?? []
      const mirrored: Point = handle ? [2 * at[0] - handle[0], 2 * at[1] - handle[1]] : at
      if (command === 'Z') {
        at = polygon[0] ?? at
        continue
      }
      // Further pairs after an M are lines, so only the first opens a polygon.
      if (command === 'M' && i === 0) polygons.push([pairs[0]!])
      else if (command === 'H') polygon.push([part[0]!, at[1]])
      else if (command === 'V') polygon.push([at[0], part[0]!])
      else if (command === 'A') polygon.push(...arc(at, part))
      else if (command === 'M' || command === 'L') polygon.push(pairs[0]!)
      else {
        const points = command === 'S' || command === 'T' ? [at, mirrored, ...pairs] : [at, ...pairs]
        polygon.push(...curve(points))
        handle = points.at(-2)!
      }
      at = polygons.at(-1)!.at(-1)!
      if (!'CSQT'.includes(command)) handle = null
    }
  }
  return polygons
}

/**
 * Callers share one array for each path, so they must not change it.
 */
export const outline = memoize(polygonsOf)

/** Whether the point lies inside, as a canvas fills the path. */
export function contains(path: string, [x, y]: Point) {
  let winding = 0
  for (const polygon of outline(path)) {
    // Starting from the last point closes the polygon.
    let [px, py] = polygon.at(-1)!
    for (const [qx, qy] of polygon) {
      // The half-open test counts a corner shared by two edges once, and skips level edges, which
      // would divide by zero.
      if (py <= y !== qy <= y && px + ((y - py) / (qy - py)) * (qx - px) > x) winding += qy > py ? 1 : -1
      ;[px, py] = [qx, qy]
    }
  }
  return winding !== 0
}
