/** Samples a second of everything that is made here. */
export const RATE = 32000

/** Evenly spread noise from -1 to 1, the same for the same seed. */
export function seededNoise(seed: number): () => number {
  let state = (seed * 2654435761) >>> 0 || 1
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return (state >>> 0) / 2 ** 31 - 1
  }
}

export const clamp = (value: number, low: number, high: number) => Math.max(low, Math.min(high, value))

/** Reads a curve given by evenly spaced points, at 0 to 1, with soft turns. */
export function along(points: readonly number[], at: number): number {
  const place = clamp(at, 0, 1) * (points.length - 1)
  const i = Math.min(points.length - 2, Math.floor(place))
  if (i < 0) return points[0] ?? 0
  const turn = 0.5 - 0.5 * Math.cos(Math.PI * (place - i))
  return points[i]! + (points[i + 1]! - points[i]!) * turn
}
