import { phonemize } from 'phonemizer'
import type { Tone } from '../voices'

/** Signs of the phonemizer, and what the voices know them as. */
const signs = [
  ['eɪ', 'A'],
  ['aɪ', 'I'],
  ['oʊ', 'O'],
  ['aʊ', 'W'],
  ['ɔɪ', 'Y'],
  ['tʃ', 'ʧ'],
  ['dʒ', 'ʤ'],
  ['ɾ', 'T'],
  ['ʔn̩', 'tᵊn'],
  ['n̩', 'ᵊn'],
  ['oː', 'ɔ'],
  ['ɜː', 'ɜɹ'],
  ['ɚ', 'əɹ'],
  ['ː', ''],
  ['ɹɹ', 'ɹ'],
] as const

/** A single word is called out, but for these tones. */
const quiet: readonly Tone[] = ['calm', 'sad', 'worried', 'sleepy', 'whispered']

/** How these words sound. The voices heed their punctuation, and need one at the end. */
export async function soundsOf(words: string, tone: Tone): Promise<string> {
  const closed = /[.,:;!?]$/.test(words) ? words : words + (quiet.includes(tone) ? '.' : '!')
  const parts = closed.split(/([.,:;!?]+ ?)/).map(async (part, i) => (i % 2 || !part ? part : (await phonemize(part, 'en-us')).join(' ')))
  return signs.reduce((sounds, [sign, known]) => sounds.replaceAll(sign, known), (await Promise.all(parts)).join(''))
}
