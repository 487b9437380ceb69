/*
 * Holds the stored recordings against the lines they belong to: their words, their length and
 * pace, and the way a WAV file in another folder replaces one. Takes are read once and looked up
 * by the id of a line, the same id under which recorded finds the sound.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { WavOutputFormat } from 'mediabunny'
import { expect, test } from 'vitest'
import { audioFile } from '../../sound/audio_file'
import { recorded } from '../../sound/recorded'
import { readTakes } from '../../sound/recorder/takes'
import lips from '../../sound/recordings/lips.json'
import { resampled, sampleRate } from '../../sound/signal'
import { type Line, voices, wordsOf } from '../../sound/voices'

const takes = readTakes()

test('each recording says the words of its line', () => {
  const isSpoken = (id: string, words: string) => {
    const take = takes.get(id)
    // Only a recording with somebody's own voice has neither sounds nor lips.
    return take?.words === words.replaceAll('\n', ' ') && (take.sounds !== '' || !(id in lips))
  }
  // A line with no take at all is left over, too, since undefined does not equal its words.
  const others = Object.entries(wordsOf).filter(([id, words]) => !isSpoken(id, words))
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
      // Each vowel sign counts as a syllable. A take without sounds has no match and counts 0,
      // which passes the check of pace.
      const syllables = takes.get(id)!.sounds.match(/[aeiouæɐɑɔəɛɜɪʊʌᵊᵻAIOWY]/g)?.length ?? 0
      if (who !== 'girl') expect.soft(syllables / seconds, `syllables a second of ${id}`).toBeLessThan(5.5)
    }
  }
})

test('a stereo WAV file of another rate can take the place of a recording', async () => {
  const voice = await recorded('Backyard')
  // The middle of both channels is what was recorded.
  const data = Int16Array.from([...resampled(voice, sampleRate, 44100)].flatMap(v => [v * 16000, v * 24000]))
  // Left and right lie by turns in data, at 16000 and 24000 times the voice; their middle is
  // 20000, and 16 bits read as a fraction divide it by 32768.
  const file = await audioFile(new WavOutputFormat(), { codec: 'pcm-s16' }, { data, format: 's16', numberOfChannels: 2, sampleRate: 44100 })
  const folder = mkdtempSync(`${tmpdir()}/recordings-`)
  writeFileSync(`${folder}/Backyard.wav`, file)
  const heard = await recorded('Backyard', folder)
  rmSync(folder, { recursive: true })
  expect(heard.length).toBe(voice.length)
  expect(Math.max(...heard.map((v, i) => Math.abs(v - (voice[i]! * 20000) / 32768)))).toBeLessThan(0.005)
})
