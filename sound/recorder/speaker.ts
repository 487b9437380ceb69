import { peak } from '../loudness'
import { along, highpass, resampled, sampleRate, through, type Wave } from '../signal'
import type { Tone, voices } from '../voices'

/** Speaks sounds, one letter each; `tune` multiplies the melody. */
export type Model = (sounds: string, voice: string, speed: number, tune?: readonly number[]) => Promise<Spoken>

interface Spoken {
  wave: readonly number[]
  /** How many frames each sound takes, with the silence before the first and after the last. */
  frames: readonly number[]
  /** Hertz, two values a frame, and 0 where there is no tone. */
  melody: readonly number[]
}

const modelRate = 24000
const secondsPerFrame = 600 / modelRate

export type Speaker = keyof typeof voices

/** A child's voice is that of a grown-up who speaks `size` times slower, played that much faster. `lift` raises the melody besides. */
const cast: Record<Speaker, { voice: string; size: number; lift: number; speed: number }> = {
  girl: { voice: 'af_sarah', size: 1.22, lift: 1.3, speed: 0.76 },
  mom: { voice: 'af_heart', size: 1, lift: 1, speed: 0.78 },
  doctor: { voice: 'bm_fable', size: 1, lift: 1, speed: 0.78 },
  narrator: { voice: 'bf_emma', size: 1, lift: 1, speed: 0.78 },
}

/** Semitones from the first sound to the last, how far the melody swings around its middle, and the pace. */
const tones: Record<Tone, readonly [steps: readonly number[], swing: number, pace: number]> = {
  calm: [[0, -1], 1, 0.97],
  friendly: [[1, 0], 1.15, 1],
  asking: [[0, 0], 1.15, 1],
  praising: [[2, 1], 1.25, 0.97],
  proud: [[1, 1], 1.15, 1],
  joyful: [[1, 3], 1.25, 1],
  cheering: [[2, 3], 1.25, 1],
  calling: [[1, 4, 2], 1.2, 0.94],
  sad: [[0, -2], 0.9, 0.97],
  stubborn: [[2, 1], 1.3, 1],
  worried: [[0, -1], 1.1, 0.97],
  firm: [[1, -1], 1.15, 0.97],
  startled: [[3, 1], 1.1, 1],
  sleepy: [[-1, -3], 0.85, 0.97],
  whispered: [[-1, -3], 0.8, 0.9],
}

/** "I say: ", for a short word alone begins with a stray "uh". It is cut off again. */
const lead = 'ˌI sˈA: '

/** Seconds by which the finished sound may outlast its recording. */
const spareTime = 0.05

/** The highest speed that still sounds like talking. */
const highestSpeed = 1.4

export interface Take {
  wave: Wave
  /** The row of lips.json. */
  lips: string
}

/** Speaks a line as slowly as it may, so that it ends within its seconds. */
export async function speak(model: Model, who: Speaker, tone: Tone, sounds: string, most: number): Promise<Take> {
  const limit = most - spareTime
  for (let { speed } = cast[who]; speed < highestSpeed; ) {
    const take = await spoken(model, who, tone, sounds, speed)
    const seconds = take.wave.length / sampleRate
    if (seconds <= limit) return take
    speed *= (1.01 * seconds) / limit
  }
  throw new Error(`cannot be said in ${most} seconds: take fewer words, or give them more time in sound/voices.ts`)
}

async function spoken(model: Model, who: Speaker, tone: Tone, sounds: string, speed: number): Promise<Take> {
  const { voice, size, lift } = cast[who]
  const [steps, swing, pace] = tones[tone]
  const say = (tune?: readonly number[]) => model(lead + sounds, voice, (speed * pace) / size, tune)
  const { frames, melody } = await say()
  const framesBefore = (sound: number) => sum(frames.slice(0, 1 + lead.length + sound))

  const voiced = melody.filter(hertz => hertz > 50).map(Math.log2)
  const middle = sum(voiced) / voiced.length
  const first = 2 * framesBefore(0)
  const { wave } = await say(
    melody.map((hertz, i) => {
      const swung = hertz > 50 ? (swing - 1) * 12 * (Math.log2(hertz) - middle) : 0
      return lift * 2 ** ((along(steps, (i - first) / (melody.length - first)) + swung) / 12)
    }),
  )

  const secondsBefore = (sound: number) => (framesBefore(sound) * secondsPerFrame) / size
  const whole = resampled(Float64Array.from(wave), Math.round(modelRate * size), sampleRate)
  // The model's voices have a low rumble, also in their pauses.
  const clean = [0.54, 1.31].reduce((heard, q) => through(heard, highpass(75, q)), whole)
  const cut = secondsBefore(0) - (2 * secondsPerFrame) / size
  const [from, to] = heardPart(clean, Math.round(cut * sampleRate))
  const line = clean.slice(from, to)
  const gain = 0.9 / peak([line])
  return {
    wave: line.map(v => v * gain),
    lips: lipsOf(sounds, sound => secondsBefore(sound) - from / sampleRate, line.length / sampleRate),
  }
}

const sum = (values: readonly number[]) => values.reduce((a, b) => a + b, 0)

/** Where something is heard from this sample on, with a moment around it. */
function heardPart(wave: Wave, cut: number): [from: number, to: number] {
  const block = sampleRate / 100
  const levels = Array.from({ length: Math.floor((wave.length - cut) / block) }, (_, i) =>
    Math.hypot(...wave.subarray(cut + i * block, cut + (i + 1) * block)),
  )
  const least = 0.015 * Math.max(...levels)
  const heard = (level: number) => level > least
  return [cut + Math.max(0, levels.findIndex(heard) - 1) * block, cut + (levels.findLastIndex(heard) + 3) * block]
}

/** Seconds that the last sound takes to die away. */
const fading = 0.065

/** A sound is heard from where the model begins the one before it, as measured in its recordings. */
function lipsOf(sounds: string, begin: (sound: number) => number, seconds: number): string {
  const spoken = [...sounds.replace(/[.,:;!?]+$/, '')].flatMap((sign, i) => (' ˈˌ'.includes(sign) ? [] : [{ sign, begin: begin(i) }]))
  const told = spoken.map(({ sign }, i) => [i ? spoken[i - 1]!.begin : 0, sign] as const)
  const end = Math.max(spoken.at(-1)!.begin, seconds - fading)
  // A long vowel is one sound.
  return [...told.filter(([, sign]) => sign !== 'ː'), [end, '.'] as const]
    .map(([second, sign]) => `${Math.max(0, Number(second.toFixed(2)))}:${sign}`)
    .join(' ')
}
