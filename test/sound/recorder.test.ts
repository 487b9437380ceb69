import { expect, test } from 'vitest'
import { type Model, type Speaker, speak } from '../../sound/recorder/speaker'
import { sampleRate } from '../../sound/signal'

/** Hums each sound for a tenth of a second at speed 1, between two silences as long. */
const humming: Model = async (sounds, _voice, speed) => {
  const count = Math.round(4 / speed)
  const hum = Array.from({ length: sounds.length * count * 600 }, (_, i) => Math.sin(i / 10))
  const silence = Array(count * 600).fill(0)
  const frames = Array(sounds.length + 2).fill(count)
  return { wave: [...silence, ...hum, ...silence], frames, melody: Array(2 * count * frames.length).fill(380) }
}

const say = async (who: Speaker, most: number) => {
  const { wave, lips } = await speak(humming, who, 'friendly', 'nˈO, nˈO!', most)
  return { seconds: wave.length / sampleRate, lips }
}

test('a recording has only the words of its line, and the lips keep time with them', async () => {
  const { seconds, lips } = await say('mom', 3)
  // Nine signs of an eighth of a second, and a moment at both ends.
  expect(seconds).toBeCloseTo(9 / 8 + 0.08, 1)
  expect(lips).toBe('0:n 0.05:O 0.3:, 0.43:n 0.68:O 1.14:.')
})

test('a child speaks as fast as a grown-up, however slowly her voice was recorded', async () => {
  expect((await say('girl', 3)).seconds).toBeCloseTo((await say('mom', 3)).seconds, 1)
})

test('a line is said faster until it ends in its time, and refused if that is too short', async () => {
  expect((await say('mom', 1)).seconds).toBeLessThan(0.96)
  await expect(say('mom', 0.4)).rejects.toThrow('cannot be said in 0.4 seconds')
})
