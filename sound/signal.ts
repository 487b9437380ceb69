/** Samples a second of everything that is made here. */
export const sampleRate = 32000

export type Wave = Float64Array

/** Fills a wave of so many seconds, sample by sample. */
export function wave(seconds: number, at: (time: number) => number): Wave {
  return new Float64Array(Math.round(seconds * sampleRate)).map((_, i) => at(i / sampleRate))
}

/** Evenly spread noise from -1 to 1, the same for the same seed. */
export function seededNoise(seed: number): () => number {
  let state = ((seed + 1) * 2654435761) >>> 0 || 1
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return (state >>> 0) / 2 ** 31 - 1
  }
}

/** Reads a curve given by evenly spaced points, at 0 to 1, with soft turns. */
export function along(points: readonly number[], at: number): number {
  if (points.length === 1) return points[0]!
  const place = Math.max(0, Math.min(1, at)) * (points.length - 1)
  const i = Math.min(points.length - 2, Math.floor(place))
  const turn = 0.5 - 0.5 * Math.cos(Math.PI * (place - i))
  return points[i]! + (points[i + 1]! - points[i]!) * turn
}

/** Rises within `attack` seconds, then dies away to a thousandth in `decay` seconds. */
export const strike = (time: number, attack: number, decay: number) => Math.min(1, time / attack) * 0.001 ** (time / decay)

export type Placed = readonly [wave: Wave, at?: number, gain?: number]

/** Adds waves up, each from its own time on. */
export function mix(...parts: readonly Placed[]): Wave {
  const out = new Float64Array(Math.max(...parts.map(([part, at = 0]) => Math.round(at * sampleRate) + part.length)))
  for (const [part, at = 0, gain = 1] of parts) {
    const start = Math.round(at * sampleRate)
    for (let i = 0; i < part.length; i++) out[start + i]! += part[i]! * gain
  }
  return out
}

/** Repeats a sound `every` so many seconds. `make` gets the number of the repetition, and the gains are used in turn. */
export const repeat = (times: number, every: number, make: (index: number) => Wave, gains: readonly number[] = [1]) =>
  mix(...Array.from({ length: times }, (_, i): Placed => [make(i), i * every, gains[i % gains.length]]))

/** Makes a seamless loop of so many seconds: what sounds on after its end is added to its start. */
export function looped(seconds: number, input: Wave): Wave {
  const out = new Float64Array(Math.round(seconds * sampleRate))
  input.forEach((v, i) => {
    out[i % out.length]! += v
  })
  return out
}

type Filter = (sample: number) => number

function biquad(hertz: number, q: number, top: (cos: number, alpha: number) => [number, number, number]): Filter {
  const turn = (2 * Math.PI * Math.min(hertz, sampleRate * 0.49)) / sampleRate
  const cos = Math.cos(turn)
  const alpha = Math.sin(turn) / (2 * q)
  const [b0, b1, b2] = top(cos, alpha).map(b => b / (1 + alpha)) as [number, number, number]
  const a1 = (-2 * cos) / (1 + alpha)
  const a2 = (1 - alpha) / (1 + alpha)
  let [x1, x2, y1, y2] = [0, 0, 0, 0]
  return x => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2
    x2 = x1
    x1 = x
    y2 = y1
    y1 = y
    return y
  }
}

export const lowpass = (hertz: number, q = 0.7) => biquad(hertz, q, cos => [(1 - cos) / 2, 1 - cos, (1 - cos) / 2])
export const highpass = (hertz: number, q = 0.7) => biquad(hertz, q, cos => [(1 + cos) / 2, -1 - cos, (1 + cos) / 2])
export const bandpass = (hertz: number, q: number) => biquad(hertz, q, (_, alpha) => [alpha, 0, -alpha])

/** A band whose middle may move while it sounds. */
export function movingBand(q: number): (sample: number, hertz: number) => number {
  let [band, low] = [0, 0]
  return (x, hertz) => {
    const g = Math.tan((Math.PI * Math.min(hertz, sampleRate * 0.45)) / sampleRate)
    const high = (x - (1 / q + g) * band - low) / (1 + g / q + g * g)
    const now = g * high + band
    band = g * high + now
    low += 2 * g * now
    return now / q
  }
}

/** Runs a wave through a filter. A loop runs through it twice, so that the filter's state at its start is that of its end. */
export function through(input: Wave, filter: Filter, isLoop = false): Wave {
  if (isLoop) input.forEach(filter)
  return input.map(filter)
}

/** The same wave at another rate: each new sample is read from the old ones around it through a windowed sinc. */
export function resampled(input: Wave, from: number, to: number): Wave {
  const fineness = Math.min(1, to / from)
  const reach = Math.ceil(24 / fineness)
  const weight = (x: number) => (x ? Math.sin(Math.PI * x * fineness) / (Math.PI * x) : fineness) * Math.cos((Math.PI * x) / reach / 2) ** 2
  const padded = new Float64Array(input.length + 2 * reach)
  padded.set(input, reach - 1)
  // The weights depend only on how far a new sample lies between two old ones, and few such distances occur.
  const weights: Wave[] = []
  return new Float64Array(Math.round((input.length * to) / from)).map((_, i) => {
    const before = Math.floor((i * from) / to)
    const between = (i * from) % to
    weights[between] ??= new Float64Array(2 * reach).map((_, k) => weight(k - reach + 1 - between / to))
    const shares = weights[between]
    let sum = 0
    for (let k = 0; k < shares.length; k++) sum += shares[k]! * padded[before + k]!
    return sum
  })
}
