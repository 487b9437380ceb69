/** Radix-2 Fourier transform in place; size must be a power of two. The inverse is not scaled. */
export function fft(re: Float64Array, im: Float64Array, inverse = false): void {
  const n = re.length
  const { reversed, cos, sin } = tables(n)
  // Puts the values in bit-reversed order, which the passes below rely on. Swapping only when j >
  // i moves each pair once; a second swap would undo the first.
  for (let i = 0; i < n; i++) {
    const j = reversed[i]!
    if (j > i) {
      const r = re[i]!
      const m = im[i]!
      re[i] = re[j]!
      im[i] = im[j]!
      re[j] = r
      im[j] = m
    }
  }
  const sign = inverse ? 1 : -1
  // Each pass joins neighbouring transforms of `half` points into ones twice as long; `step`
  // stretches k over the table's half turn.
  for (let half = 1; half < n; half *= 2) {
    const step = n / (2 * half)
    for (let start = 0; start < n; start += 2 * half) {
      for (let k = 0; k < half; k++) {
        const c = cos[k * step]!
        const s = sign * sin[k * step]!
        const a = start + k
        const b = a + half
        const r = re[b]! * c - im[b]! * s
        const m = re[b]! * s + im[b]! * c
        re[b] = re[a]! - r
        im[b] = im[a]! - m
        re[a] = re[a]! + r
        im[a] = im[a]! + m
      }
    }
  }
}

type Tables = { reversed: Uint32Array; cos: Float64Array; sin: Float64Array }
/**
 * Kept by size and shared between calls, so nobody may write to these arrays.
 */
const known = new Map<number, Tables>()

function tables(n: number): Tables {
  const found = known.get(n)
  if (found) return found
  const bits = Math.log2(n)
  const reversed = new Uint32Array(n)
  // Reverses i without its last bit, then puts that bit on top: for n = 8, i = 3 gives (4 >> 1) |
  // (1 << 2) = 6.
  for (let i = 1; i < n; i++) reversed[i] = (reversed[i >> 1]! >> 1) | ((i & 1) << (bits - 1))
  const made = {
    reversed,
    cos: Float64Array.from({ length: n / 2 }, (_, k) => Math.cos((2 * Math.PI * k) / n)),
    sin: Float64Array.from({ length: n / 2 }, (_, k) => Math.sin((2 * Math.PI * k) / n)),
  }
  known.set(n, made)
  return made
}
