// Compares two drawings of the same thing.

interface Pixels {
  width: number
  data: Uint8Array | Uint8ClampedArray
}

/** How many colour values differ visibly. Edges get more room: a canvas smooths a curve a little otherwise when it is clipped. */
export function valuesApart({ data }: Pixels, { data: right, width }: Pixels) {
  const onEdge = (i: number) => [-4, 4, -4 * width, 4 * width].some(step => Math.abs(right[i]! - right[i + step]!) > 8)
  let count = 0
  for (let i = 0; i < right.length; i++) {
    const apart = Math.abs(data[i]! - right[i]!)
    if (apart > 8 && (apart > 100 || !onEdge(i))) count++
  }
  return count
}
