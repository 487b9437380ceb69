// Every sound as the browser hears it.
import { beforeAll, expect, test } from 'vitest'
import { type Sound, sounds } from '../../sound'
import { loudness, peak } from '../../tools/sounds/loudness'
import { LEVELS } from '../../tools/sounds/master'
import { RATE, type Wave } from '../../tools/sounds/signal'
import { useBrowser, visit } from './browser'

interface Heard {
  loop?: [start: number, end: number]
  bytes: number
  channels: Wave[]
}

useBrowser()
const heard = new Map<string, Heard>()

beforeAll(async () => {
  const page = await visit({ query: 'sounds/manifest.json' })
  const entries: { src: string; id: string; loop?: [number, number] }[] = await page.evaluate(async () =>
    (await fetch(location.href)).json(),
  )
  for (const { src, id, loop } of entries) {
    const { bytes, channels } = await page.evaluate(
      async ([path, rate]) => {
        const file = await (await fetch(`/${path}`)).arrayBuffer()
        const bytes = file.byteLength
        const audio = await new OfflineAudioContext(1, 1, rate).decodeAudioData(file)
        const text = (samples: Float32Array) => {
          const packed = new Uint8Array(Int16Array.from(samples, v => Math.max(-32768, Math.min(32767, Math.round(v * 32768)))).buffer)
          let out = ''
          for (let i = 0; i < packed.length; i += 8192) out += String.fromCharCode(...packed.subarray(i, i + 8192))
          return btoa(out)
        }
        return { bytes, channels: Array.from({ length: audio.numberOfChannels }, (_, i) => text(audio.getChannelData(i))) }
      },
      [src, RATE] as const,
    )
    const wave = (text: string) => {
      const packed = Buffer.from(text, 'base64')
      return Float64Array.from({ length: packed.length / 2 }, (_, i) => packed.readInt16LE(2 * i) / 32768)
    }
    heard.set(id, { loop, bytes, channels: channels.map(wave) })
  }
})

/** Lists the sounds that are not as they should be, with what was measured. */
const faulty = (measure: (sound: Sound, heard: Heard) => number, fine: (value: number, sound: Sound) => boolean) =>
  sounds.flatMap(sound => {
    const value = measure(sound, heard.get(sound.id)!)
    return fine(value, sound) ? [] : [`${sound.id}: ${value.toFixed(3)}`]
  })

test('every sound is there, and all together are light enough to load', () => {
  expect([...heard.keys()].sort()).toEqual(sounds.map(sound => sound.id).sort())
  expect([...heard.values()].reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThan(5 * 2 ** 20)
})

test('each keeps its time', () => {
  const seconds = (_: Sound, { channels }: Heard) => channels[0]!.length / RATE
  expect(faulty(seconds, (value, { most, kind }) => value <= most && (kind !== 'music' || value > 20))).toEqual([])
})

test('each starts at once and ends without a click', () => {
  const silence = (_: Sound, { channels }: Heard) => {
    const least = peak(channels) / 100
    return channels[0]!.findIndex(v => Math.abs(v) > least) / RATE
  }
  expect(faulty(silence, value => value >= 0 && value < 0.03)).toEqual([])
  const click = (_: Sound, { channels }: Heard) => peak(channels.flatMap(wave => [wave.subarray(0, 4), wave.subarray(-32)]))
  expect(faulty(click, value => value < 0.03)).toEqual([])
})

test('each is as loud as its kind, and none is cut off at the top', () => {
  const louder = ({ kind, level }: Sound, { channels }: Heard) => loudness(channels) - LEVELS[kind] - level
  expect(faulty(louder, value => Math.abs(value) < 2.5)).toEqual([])
  expect(
    faulty(
      (_, { channels }) => peak(channels),
      value => value < 0.99,
    ),
  ).toEqual([])
})

test('a sound that repeats goes round without a seam', () => {
  // What follows the jump back must be what would have followed without it.
  const seam = (_: Sound, { loop, channels }: Heard) => {
    const [start, end] = loop!.map(seconds => Math.round(seconds * RATE)) as [number, number]
    const reach = 0.02 * RATE
    const [wave] = channels as [Wave]
    let [apart, all] = [0, 1e-4]
    for (let i = -reach; i < reach; i++) {
      apart += (wave[start + i]! - wave[end + i]!) ** 2
      all += wave[start + i]! ** 2
    }
    return apart / all
  }
  expect(
    faulty(
      (sound, take) => (sound.loop ? seam(sound, take) : 0),
      value => value < 0.25,
    ),
  ).toEqual([])
})
