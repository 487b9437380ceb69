import { clap, type Effect } from './effects'
import { mix, repeat, type Wave } from './signal'
import { speakers } from './speakers'
import { type Syllable, utter } from './speech/speak'

type Placed = Syllable & { at: number }

async function voice(speaker: keyof typeof speakers, ...syllables: readonly Placed[]): Promise<Wave> {
  return mix(...(await Promise.all(syllables.map(async syllable => [await utter(syllable, speakers[speaker]), syllable.at] as const))))
}

/** A laugh: short puffs of voice, each with its vowel and its step of the melody, slower, softer and breathier as the air runs out. */
function laugh(beat: number, vowels: string, steps: readonly number[], start = 0): Placed[] {
  let at = start
  return vowels.split(' ').map((vowel, i) => {
    const tired = i / steps.length
    const long = beat * (1 + 0.25 * tired) * (i % 3 === 1 ? 0.9 : 1.04)
    const step = steps[i]!
    const puff = {
      sounds: `hh ${vowel}`,
      at,
      // Each rings on under the breath of the next: a laugh never falls silent.
      seconds: long * 1.5,
      tune: [step - 1, step + 1.5, step - 1, step - 2],
      swell: [0.5, 1, 0.9, 0.35, 0.2, 0].map(loud => loud * (1 - 0.5 * tired ** 2) * (i % 2 ? 0.88 : 1)),
      breath: 0.15 + 0.25 * tired,
    }
    at += long
    return puff
  })
}

/** Air drawn in or let out. */
const breath = (at: number, seconds: number, loud: number): Placed => ({
  sounds: 'hh ax',
  at,
  seconds,
  tune: [0],
  swell: [0, loud, loud * 0.6, 0],
  breath: 1,
})

/** A short cry that falls and dies away. */
const sob = (at: number, seconds: number, step: number, loud: number): Placed => ({
  sounds: 'hh ax',
  at,
  seconds,
  tune: [step, step + 1.5, step - 1, step - 4],
  swell: [0.6, loud, loud * 0.7, 0],
  breath: 0.35,
})

/** The grown-ups laugh while she laughs or cheers, and she is to be heard above them. */
const besideHers = -6

/** Sounds that people make without words. */
export const moods = {
  ClapSound: {
    most: 1.7,
    round: 1.6,
    make: () => repeat(7, 1.6 / 7, i => clap(1750 + 110 * ((i * 3) % 4), i + 1), [0.9, 1]),
  },
  DoctorLaugh: { most: 1.7, level: besideHers, make: () => voice('doctor', ...laugh(0.22, 'ao ao ah ao ah ah', [4, 6, 4, 2, 0, -2])) },
  LaughSound: {
    most: 1.7,
    round: 1.6,
    make: () => voice('girl', ...laugh(0.165, 'ae ae aa ae ah ae ah', [4, 8, 9, 7, 8, 5, 3]), breath(1.36, 0.2, 0.5)),
  },
  MomLaugh: { most: 1.7, level: besideHers, make: () => voice('mom', ...laugh(0.19, 'aa aa ah aa ah ah', [5, 8, 6, 4, 3, 0])) },
  NuvilaughingNew: {
    most: 2,
    make: () => voice('girl', breath(0, 0.16, 0.4), ...laugh(0.14, 'iy iy iy iy iy iy iy iy', [5, 9, 10, 8, 9, 6, 8, 3], 0.17)),
  },
  ShockSound: {
    most: 0.5,
    make: () => voice('girl', { sounds: 'hh aa', at: 0, seconds: 0.36, tune: [2, 9, 10], swell: [0.4, 1, 0.7, 0], breath: 0.8 }),
  },
  sobbingSound: {
    most: 4,
    round: 3.9,
    make: () =>
      voice(
        'girl',
        sob(0, 0.34, 2, 0.9),
        sob(0.38, 0.3, 1, 0.8),
        sob(0.72, 0.5, 3, 0.9),
        breath(1.32, 0.16, 0.35),
        breath(1.5, 0.2, 0.45),
        sob(1.85, 0.75, 4, 1),
        sob(2.64, 0.28, 0, 0.6),
        breath(3.05, 0.14, 0.35),
        breath(3.22, 0.14, 0.4),
        breath(3.4, 0.2, 0.45),
      ),
  },
  TensedSound: {
    most: 1.6,
    make: () =>
      voice(
        'girl',
        { sounds: 'hh ih n', at: 0, seconds: 0.62, tune: [1, 5, 3, 0], swell: [0.3, 1, 0.7, 0], breath: 0.3 },
        { sounds: 'ih n', at: 0.7, seconds: 0.74, tune: [3, 6, 3, -1], swell: [0.2, 0.9, 0.6, 0], breath: 0.35 },
      ),
  },
  WatchSound: {
    most: 4,
    make: () =>
      voice(
        'girl',
        { sounds: 'hh ah m', at: 0, seconds: 0.38, tune: [2, 1, 0], swell: [0.5, 1, 0.7, 0.1], breath: 0.12 },
        { sounds: 'm ah m', at: 0.4, seconds: 0.66, tune: [0, 1, 4, 8], swell: [0.4, 1, 0.8, 0], breath: 0.12 },
      ),
  },
} satisfies Record<string, Effect>
