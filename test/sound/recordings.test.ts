import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { WavOutputFormat } from 'mediabunny'
import { expect, test } from 'vitest'
import { audioFile } from '../../sound/audio_file'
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
  // The middle of both channels is what was recorded.
  const data = Int16Array.from([...resampled(voice, sampleRate, 44100)].flatMap(v => [v * 16000, v * 24000]))
  const file = await audioFile(new WavOutputFormat(), { codec: 'pcm-s16' }, { data, format: 's16', numberOfChannels: 2, sampleRate: 44100 })
  const folder = mkdtempSync(`${tmpdir()}/recordings-`)
  writeFileSync(`${folder}/Backyard.wav`, file)
  const heard = await recorded('Backyard', folder)
  rmSync(folder, { recursive: true })
  expect(heard.length).toBe(voice.length)
  expect(Math.max(...heard.map((v, i) => Math.abs(v - (voice[i]! * 20000) / 32768)))).toBeLessThan(0.005)
})
