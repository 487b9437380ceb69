import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { expect, test } from 'vitest'
import { recorded } from '../../sound/recorded'
import { resampled, sampleRate } from '../../sound/signal'
import { type Line, voices, wordsOf } from '../../sound/voices'

/** What each recording says, and the sounds of it. */
const takes = new Map(
  readFileSync('sound/recordings/takes.tsv', 'utf8')
    .trim()
    .split('\n')
    .map(row => row.split('\t'))
    .map(([id, words, sounds]) => [id!, { words: words!, sounds: sounds! }]),
)

test('each recording says the words of its line', () => {
  const others = Object.entries(wordsOf).filter(([id, words]) => takes.get(id)?.words !== words.replaceAll('\n', ' '))
  expect(
    others.map(([id]) => `npm run record -- ${id}`),
    'These lines have other words than their recordings. Speak them anew',
  ).toEqual([])
})

test('no recording outlasts the time of its line, and no grown-up hurries', async () => {
  for (const [who, lines] of Object.entries<readonly Line[]>(voices)) {
    for (const [id, , , most] of lines) {
      const seconds = (await recorded(id)).length / sampleRate
      expect.soft(seconds, `seconds of ${id}`).toBeLessThan(most)
      const syllables = takes.get(id)!.sounds.match(/[aeiouæɐɑɔəɛɜɪʊʌᵊᵻAIOWY]/g)!.length
      if (who !== 'girl') expect.soft(syllables / seconds, `syllables a second of ${id}`).toBeLessThan(5.5)
    }
  }
})

test('a stereo WAV file of another rate can take the place of a recording', async () => {
  const voice = await recorded('Backyard')
  const samples = resampled(voice, sampleRate, 44100)
  const file = Buffer.alloc(44 + 4 * samples.length)
  file.write('RIFF    WAVEfmt ')
  file.writeUInt32LE(file.length - 8, 4)
  for (const [at, value] of [
    [16, 16],
    [24, 44100],
    [28, 4 * 44100],
    [40, file.length - 44],
  ] as const)
    file.writeUInt32LE(value, at)
  for (const [at, value] of [
    [20, 1],
    [22, 2],
    [32, 4],
    [34, 16],
  ] as const)
    file.writeUInt16LE(value, at)
  file.write('data', 36)
  samples.forEach((v, i) => {
    // The middle of both channels is what was recorded.
    file.writeInt16LE(Math.round(v * 16000), 44 + 4 * i)
    file.writeInt16LE(Math.round(v * 24000), 46 + 4 * i)
  })
  const folder = mkdtempSync(`${tmpdir()}/recordings-`)
  writeFileSync(`${folder}/Backyard.wav`, file)
  const heard = await recorded('Backyard', folder)
  rmSync(folder, { recursive: true })
  expect(heard.length).toBe(voice.length)
  expect(Math.max(...heard.map((v, i) => Math.abs(v - (voice[i]! * 20000) / 32768)))).toBeLessThan(0.005)
})
