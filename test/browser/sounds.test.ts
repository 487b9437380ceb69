// Every sound as the browser hears it.
import { beforeAll, expect, test } from 'vitest'
import { type Sound, sounds } from '../../sound'
import { loudness, peak } from '../../sound/loudness'
import { kindLevels } from '../../sound/master'
import { highpass, mix, sampleRate, through, type Wave } from '../../sound/signal'
import { memoize } from '../../src/stage/memoize'
import { Player } from '../player'
import { useBrowser, visit } from './browser'

/**
 * What is kept of one decoded sound: its size as sent, its samples as fractions of full scale,
 * and, if it repeats, the start and end of its loop in seconds.
 */
interface Heard {
  loop?: [start: number, end: number]
  bytes: number
  /** One ear is enough. */
  wave: Wave
}

useBrowser()
/**
 * Filled once before the tests, by id, and only read afterwards. The slices that the tests take
 * with `subarray` share its memory, so nothing may write to a wave.
 */
const heard = new Map<string, Heard>()

beforeAll(async () => {
  const page = await visit({ query: 'manifest.json' })
  const { sound_manifest }: { sound_manifest: { src: string; id: string; loop?: [number, number] }[] } = await page.evaluate(async () =>
    (await fetch(location.href)).json(),
  )
  const listen = async ({ src, id, loop }: (typeof sound_manifest)[number]) => {
    const { bytes, samples } = await page.evaluate(
      async ([path, rate]) => {
        const file = await (await fetch(`/${path}`)).arrayBuffer()
        const bytes = file.byteLength
        // Decoding resamples to the rate of the context, so the waves have `sampleRate` whatever
        // the files have. Nothing is rendered, so a length of one sample is enough.
        const audio = await new OfflineAudioContext(1, 1, rate).decodeAudioData(file)
        // Without the limits a sample of 1.0 would become 32768, which wraps round to -32768 in 16
        // bits and would look like a click.
        const numbers = Int16Array.from(audio.getChannelData(0), v => Math.max(-32768, Math.min(32767, Math.round(v * 32768))))
        const packed = new Uint8Array(numbers.buffer)
        let samples = ''
        // In pieces, because each byte becomes an argument of the call, and a whole sound would be
        // more arguments than an engine takes.
        for (let i = 0; i < packed.length; i += 8192) samples += String.fromCharCode(...packed.subarray(i, i + 8192))
        return { bytes, samples: btoa(samples) }
      },
      [src, sampleRate] as const,
    )
    // The copy gives the bytes a buffer of their own. A Node `Buffer` may lie somewhere inside a
    // larger shared one, and `packed.buffer` would then bring foreign bytes along.
    const packed = new Uint8Array(Buffer.from(samples, 'base64'))
    heard.set(id, { loop, bytes, wave: Float64Array.from(new Int16Array(packed.buffer), v => v / 32768) })
  }
  await Promise.all(sound_manifest.map(listen))
})

/** Lists the sounds that are not as they should be, with what was measured. */
const faulty = (measure: (heard: Heard, sound: Sound) => number, fine: (value: number, sound: Sound) => boolean) =>
  sounds.flatMap(sound => {
    const value = measure(heard.get(sound.id)!, sound)
    return fine(value, sound) ? [] : [`${sound.id}: ${value.toFixed(3)}`]
  })

test('every sound is there, and all together are light enough to load', () => {
  expect([...heard.keys()].sort()).toEqual(sounds.map(sound => sound.id).sort())
  expect([...heard.values()].reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThan(5 * 2 ** 20)
})

test('each keeps its time', () => {
  const seconds = ({ wave }: Heard) => wave.length / sampleRate
  expect(faulty(seconds, (value, { most, kind }) => value <= most && (kind !== 'music' || value > 20))).toEqual([])
})

/** Ticks after which the game stops her sobs, when their mood is over, and her laughter. By then their loop has just begun anew. */
const stoppedAfter = { sobbingSound: 120, LaughSound: 50 }

test.each(Object.entries(stoppedAfter))('%s, stopped after %i ticks, does not end in a chopped syllable', (id, ticks) => {
  const { wave, loop } = heard.get(id)!
  // The clock runs at 30 ticks a second, and the fade is given 0.02 seconds: 50 ticks make about
  // 1.687 seconds.
  const fadedOut = ticks / 30 + 0.02
  // At the end of its loop the sound jumps back, so what is left of the time is heard from the
  // loop's start. With a loop from 0.5 to 1.5 seconds, 50 ticks end at 0.5 + 1.687 - 1.5 = 0.687.
  const [start, end] = [loop![0], loop![0] + fadedOut - loop![1]].map(seconds => Math.round(seconds * sampleRate))
  expect(peak([wave.subarray(start, end)]) / peak([wave])).toBeLessThan(0.03)
})

test('each starts at once and ends without a click', () => {
  const silence = ({ wave }: Heard) => {
    // The threshold goes with the sound's own peak, so quiet sounds are judged like loud ones. In
    // a wave of pure silence nothing exceeds it, `findIndex` gives -1, and the check for `value >=
    // 0` reports it.
    const least = peak([wave]) / 100
    return wave.findIndex(v => Math.abs(v) > least) / sampleRate
  }
  expect(faulty(silence, (value, { id }) => value >= 0 && (value < 0.03 || id in stoppedAfter))).toEqual([])
  const click = ({ wave }: Heard) => peak([wave.subarray(0, 4), wave.subarray(-32)])
  expect(faulty(click, value => value < 0.03)).toEqual([])
})

test('each is as loud as its kind, and none is cut off at the top', () => {
  // Decibels above the level set for its kind and for itself; a negative value means too quiet.
  const louder = ({ wave }: Heard, { kind, level }: Sound) => loudness([wave]) - kindLevels[kind] - level
  expect(faulty(louder, value => Math.abs(value) < 2.5)).toEqual([])
  const highest = ({ wave }: Heard) => peak([wave])
  expect(faulty(highest, value => value < 0.99)).toEqual([])
})

test('no music drowns what is said', () => {
  const kindOf = new Map<string, string>(sounds.map(({ id, kind }) => [id, kind]))
  const loudnessOf = memoize((id: string) => loudness([heard.get(id)!.wave]))
  const faults = new Set<string>()
  for (const level of [1, 2, 3, 4, 5]) {
    const { times } = new Player().begin(level).playUntil()
    const [music, lines] = ['music', 'voice'].map(kind => times.filter(({ id }) => kindOf.get(id) === kind))
    for (const { id, volume, from, until } of music!) {
      // The volume is a factor and has to become decibels first: music played at 0.5 is about 6
      // decibels quieter than its file.
      const behind = loudnessOf(id) + 20 * Math.log10(volume)
      // Only a line that begins while this music plays is compared with it.
      for (const line of lines!.filter(line => line.from >= from && line.from < until)) {
        const ahead = loudnessOf(line.id) - behind
        if (ahead < 10) faults.add(`${line.id} is only ${ahead.toFixed(1)} decibels louder than ${id}`)
      }
    }
  }
  expect([...faults]).toEqual([])
})

test('she cheers while the grown-ups laugh, and all together are not cut off either', () => {
  const together = mix(...['NuviHurray', 'MomLaugh', 'DoctorLaugh'].map(id => [heard.get(id)!.wave] as const))
  expect(peak([together])).toBeLessThan(0.97)
})

test("no effect vanishes in a tablet's loudspeaker", () => {
  // What is lost when the low notes are gone. Filtering twice doubles the loss in decibels at each
  // frequency, so a sound that lives on its bass shows a large difference.
  const lost = ({ wave }: Heard) => loudness([wave]) - loudness([through(through(wave, highpass(500)), highpass(500))])
  expect(faulty(lost, (value, { kind }) => kind !== 'effect' || value < 9)).toEqual([])
})

test('a sound that repeats goes round without a seam', () => {
  // What follows the jump back must be what would have followed without it.
  const seam = ({ loop, wave }: Heard) => {
    const [start, end] = loop!.map(seconds => Math.round(seconds * sampleRate)) as [number, number]
    // 20 milliseconds to either side of the jump. If the wave does not reach that far, or this is
    // no whole number, the sum becomes NaN, which fails the comparison and is reported.
    const reach = 0.02 * sampleRate
    // The small start value keeps a silent seam from dividing by zero.
    let [apart, all] = [0, 1e-4]
    for (let i = -reach; i < reach; i++) {
      // The difference is measured against the energy around the loop's start: 0 if both places
      // are alike, about 2 if they are equally loud but unrelated.
      apart += (wave[start + i]! - wave[end + i]!) ** 2
      all += wave[start + i]! ** 2
    }
    return apart / all
  }
  expect(
    faulty(
      (take, { loop }) => (loop ? seam(take) : 0),
      value => value < 0.25,
    ),
  ).toEqual([])
})
