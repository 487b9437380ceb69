import { clamp, RATE, seededNoise } from '../signal'
import { fft } from './fft'

/**
 * Takes speech apart into what the vocal cords do (pitch, voicing) and what the mouth does (a spectral envelope), so that a voice can be
 * made higher, smaller, slower or breathier without a trace of the recording's own pitch, and puts it together again.
 */
export interface Speech {
  /** Hertz in every frame, carried on through voiceless sounds. */
  pitch: Float64Array
  /** 0 for a hiss, 1 for a clear tone. */
  voicing: Float64Array
  /** Natural logarithm of the amplitude, one value a BIN. */
  envelope: Float64Array[]
}

/** Seconds from frame to frame. */
export const FRAME = 0.005
const SOURCE_RATE = 16000
const SOURCE_SIZE = 1024
const SOURCE_BINS = SOURCE_SIZE / 2
const SIZE = (SOURCE_SIZE * RATE) / SOURCE_RATE
const BINS = SIZE / 2 + 1
const BIN = RATE / SIZE

/** Takes speech at 16 kHz apart; the pitch is looked for between the two limits. */
export function analyse(wave: Float64Array, lowest: number, highest: number): Speech {
  const frames = Math.floor(wave.length / SOURCE_RATE / FRAME)
  const { pitch, voicing } = trackPitch(wave, frames, lowest, highest)
  const envelope = Array.from({ length: frames }, (_, i) =>
    spectralEnvelope(wave, Math.round(i * FRAME * SOURCE_RATE), voicing[i]! > 0.3 ? pitch[i]! : 400),
  )
  return { pitch, voicing, envelope }
}

/** The likeliest path through the self-similarity of the wave at every lag. */
function trackPitch(wave: Float64Array, frames: number, lowest: number, highest: number) {
  const shortest = Math.floor(SOURCE_RATE / highest)
  const lags = Math.ceil(SOURCE_RATE / lowest) - shortest
  const half = Math.round(SOURCE_RATE * 0.0125)
  const likeness: Float64Array[] = []
  const cost: Float64Array[] = []
  const from: Int32Array[] = []
  for (let i = 0; i < frames; i++) {
    const centre = Math.round(i * FRAME * SOURCE_RATE)
    const row = new Float64Array(lags)
    for (let l = 0; l < lags; l++) {
      const lag = shortest + l
      const start = centre - half - (lag >> 1)
      let both = 0
      let first = 1e-7
      let second = 1e-7
      for (let n = Math.max(0, start); n < start + 2 * half && n + lag < wave.length; n++) {
        const a = wave[n]!
        const b = wave[n + lag]!
        both += a * b
        first += a * a
        second += b * b
      }
      row[l] = both / Math.sqrt(first * second)
    }
    likeness.push(row)
    const total = new Float64Array(lags)
    const back = new Int32Array(lags)
    for (let l = 0; l < lags; l++) {
      const reach = Math.ceil((shortest + l) * 0.06)
      let best = i === 0 ? 0 : Number.POSITIVE_INFINITY
      back[l] = l
      for (let k = Math.max(0, l - reach); i > 0 && k <= Math.min(lags - 1, l + reach); k++) {
        const c = cost[i - 1]![k]! + Math.abs(k - l) / (shortest + l)
        if (c < best) {
          best = c
          back[l] = k
        }
      }
      // A long lag holds two periods as well as one: prefer the short one slightly.
      total[l] = best + 1 - row[l]! + (0.1 * l) / lags
    }
    cost.push(total)
    from.push(back)
  }
  const pitch = new Float64Array(frames)
  const voicing = new Float64Array(frames)
  let at = cost[frames - 1]!.indexOf(Math.min(...cost[frames - 1]!))
  for (let i = frames - 1; i >= 0; i--) {
    const row = likeness[i]!
    const [l, m, r] = [row[at - 1] ?? row[at]!, row[at]!, row[at + 1] ?? row[at]!]
    const bend = l - 2 * m + r
    pitch[i] = SOURCE_RATE / (shortest + at + (bend < 0 ? Math.max(-0.5, Math.min(0.5, (l - r) / (2 * bend))) : 0))
    voicing[i] = Math.max(0, Math.min(1, (m - 0.45) / 0.35))
    at = from[i]![at]!
  }
  bridge(pitch, voicing)
  return { pitch: smooth(pitch, 3), voicing: smooth(voicing, 1) }
}

/** Where there is no voice the path means nothing: draws a straight line from the last voiced frame to the next. */
function bridge(pitch: Float64Array, voicing: Float64Array): void {
  let last = -1
  for (let i = 0; i <= pitch.length; i++) {
    if (i < pitch.length && voicing[i]! < 0.5) continue
    const to = i < pitch.length ? pitch[i]! : pitch[last]!
    const start = last < 0 ? to : pitch[last]!
    for (let k = last + 1; k < i; k++) pitch[k] = start + ((to - start) * (k - last)) / (i - last)
    last = i
  }
}

/** Mean over `reach` neighbours on each side. */
function smooth(values: Float64Array, reach: number): Float64Array {
  return values.map((_, i) => {
    const part = values.subarray(Math.max(0, i - reach), i + reach + 1)
    return part.reduce((a, b) => a + b, 0) / part.length
  })
}

/** The spectrum without the ripple of the harmonics: a window of three periods, a running mean over two thirds of the pitch, and a lifter. */
function spectralEnvelope(wave: Float64Array, centre: number, pitch: number): Float64Array {
  const re = new Float64Array(SOURCE_SIZE)
  const im = new Float64Array(SOURCE_SIZE)
  const half = Math.min(SOURCE_SIZE / 2 - 1, Math.round((1.5 * SOURCE_RATE) / pitch))
  let energy = 0
  for (let n = -half; n <= half; n++) {
    const window = 0.5 + 0.5 * Math.cos((Math.PI * n) / half)
    energy += window * window
    re[n + half] = (wave[centre + n] ?? 0) * window
  }
  fft(re, im)
  const power = new Float64Array(SOURCE_BINS + 1).map((_, k) => (re[k]! ** 2 + im[k]! ** 2) / energy + 1e-12)
  // Below the first harmonic there is nothing: mirror what lies above it.
  const bin = SOURCE_RATE / SOURCE_SIZE
  const first = pitch / bin
  for (let k = 0; k < first / 2; k++) power[k] = Math.max(power[k]!, power[Math.round(first - k)]!)
  const sums = new Float64Array(3 * SOURCE_BINS + 2)
  for (let k = 0; k < sums.length - 1; k++) {
    const p = Math.abs(k - SOURCE_BINS)
    sums[k + 1] = sums[k]! + power[p > SOURCE_BINS ? 2 * SOURCE_BINS - p : p]!
  }
  const sumTo = (x: number) => sums[Math.floor(x)]! + (x % 1) * (sums[Math.floor(x) + 1]! - sums[Math.floor(x)]!)
  const reach = first / 3
  im.fill(0)
  for (let k = 0; k <= SOURCE_BINS; k++) {
    const mid = k + SOURCE_BINS + 0.5
    re[k] = 0.5 * Math.log((sumTo(mid + reach) - sumTo(mid - reach)) / (2 * reach))
    re[(SOURCE_SIZE - k) % SOURCE_SIZE] = re[k]!
  }
  fft(re, im)
  for (let q = 1; q <= SOURCE_BINS; q++) {
    const turn = (Math.PI * pitch * q) / SOURCE_RATE
    const lifter = (Math.sin(turn) / turn) * (1.18 - 0.18 * Math.cos(2 * turn))
    re[q]! *= lifter
    if (q < SOURCE_BINS) re[SOURCE_SIZE - q]! *= lifter
  }
  im.fill(0)
  fft(re, im, true)
  return re.slice(0, SOURCE_BINS + 1).map(v => v / SOURCE_SIZE)
}

export interface Mouth {
  /** Size of the formants' frequencies against the speaker's own: above 1 for a smaller head. */
  formants: number
  /** Share of air in the voice, 0 to 1. */
  breath: number
  /** How much the peaks of the envelope stand out against the speaker's own. */
  clarity: number
  /** Lift of the upper half, where words are understood, against the voice's deep end: 1 doubles it. */
  presence: number
}

/** Speaks the frames: one pulse a period and the air between two pulses, both through the mouth's shape. */
export function synthesise(speech: Speech, { formants, breath, clarity, presence }: Mouth): Float64Array {
  const noise = seededNoise(7)
  const frames = speech.pitch.length
  const length = Math.ceil(frames * FRAME * RATE)
  const out = new Float64Array(length)
  const [re, im] = [new Float64Array(SIZE), new Float64Array(SIZE)]
  const [airRe, airIm] = [new Float64Array(SIZE), new Float64Array(SIZE)]
  // Less boom below, more presence above, and no sharp hiss at the very top.
  const colour = new Float64Array(BINS).map((_, k) => {
    const above = (hertz: number) => 1 / (1 + (hertz / (k * BIN + 1)) ** 2)
    return ((0.5 + 0.5 * above(300)) * (1 + presence * above(1900))) / Math.hypot(1, ((k * BIN) / 7500) ** 2)
  })
  for (let time = 0; time < length - 1; ) {
    const frame = Math.min(frames - 1.001, time / RATE / FRAME)
    const i = Math.floor(frame)
    const part = frame - i
    const between = (values: Float64Array) => values[i]! + (values[i + 1]! - values[i]!) * part
    const voicing = between(speech.voicing)
    const period = RATE / (voicing > 0.1 ? between(speech.pitch) : 400)
    mouthShape(speech.envelope[i]!, speech.envelope[i + 1]!, part, formants, clarity, 0.014 + 0.008 * voicing, re, im)

    const start = Math.floor(time)
    const late = time - start
    const steps = Math.floor(time + period) - start
    airRe.fill(0)
    airIm.fill(0)
    for (let n = 0; n < steps; n++) airRe[n] = noise() * Math.sqrt(3)
    fft(airRe, airIm)
    for (let k = 0; k < BINS; k++) {
      const hertz = k * BIN
      const hiss = 0.85 / (1 + Math.exp((4200 * formants - hertz) / 900))
      const air = clamp(1 - voicing + voicing * (breath + hiss), 0, 1)
      const clear = colour[k]! * Math.sqrt((1 - air) * period)
      const turn = (-2 * Math.PI * k * late) / SIZE
      // A whisper has none of the voice's deep end.
      const dirty = colour[k]! * Math.sqrt(air) * (1 - voicing * Math.max(0, 1 - hertz / 1500))
      const a = clear * Math.cos(turn) + dirty * airRe[k]!
      const b = clear * Math.sin(turn) + dirty * airIm[k]!
      const r = re[k]! * a - im[k]! * b
      im[k] = re[k]! * b + im[k]! * a
      re[k] = r
    }
    for (let k = 1; k < BINS - 1; k++) {
      re[SIZE - k] = re[k]!
      im[SIZE - k] = -im[k]!
    }
    im[0] = 0
    im[BINS - 1] = 0
    fft(re, im, true)
    for (let n = 0; n < SIZE; n++) {
      const at = start + (n < SIZE * 0.75 ? n : n - SIZE)
      if (at >= 0 && at < length) out[at]! += re[n]! / SIZE
    }
    time += period
  }
  return out
}

/** The mouth's response with the least delay, from the logarithm of its amplitude (folded cepstrum). */
function mouthShape(
  one: Float64Array,
  next: Float64Array,
  part: number,
  formants: number,
  clarity: number,
  fade: number,
  re: Float64Array,
  im: Float64Array,
): void {
  const top = 6900 / (SOURCE_RATE / SOURCE_SIZE)
  let before = 0
  for (let k = 0; k < BINS; k++) {
    const place = k / formants
    const known = Math.min(place, top)
    const b = Math.floor(known)
    const f = known - b
    const now = one[b]! * (1 - f) + one[b + 1]! * f
    const soon = next[b]! * (1 - f) + next[b + 1]! * f
    // The engine knows nothing above 8 kHz: let the last it knows fade away upwards, soon in a vowel, later in a hiss.
    re[k] = now + (soon - now) * part - Math.max(0, place - top) * fade
    re[(SIZE - k) % SIZE] = re[k]!
    before += Math.exp(2 * re[k]!)
  }
  im.fill(0)
  fft(re, im)
  let after = 0
  for (let q = 0; q < SIZE; q++) {
    const fold = q === 0 || q === SIZE / 2 ? 1 : q < SIZE / 2 ? 2 : 0
    // Slow waves of the cepstrum are the tilt of the voice, quicker ones its formants.
    re[q]! *= (fold * (q > 2 ? clarity : 1)) / SIZE
    im[q] = 0
  }
  fft(re, im)
  for (let k = 0; k < BINS; k++) after += Math.exp(2 * re[k]!)
  const loud = Math.sqrt(before / after)
  for (let k = 0; k < BINS; k++) {
    const size = loud * Math.exp(re[k]!)
    const turn = im[k]!
    re[k] = size * Math.cos(turn)
    im[k] = size * Math.sin(turn)
  }
}
