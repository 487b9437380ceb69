import { lay, type Wave } from '../tools/sounds/signal.ts'
import { type Syllable, utter } from '../tools/sounds/speak.ts'
import { clap } from './effects.ts'
import { speakers } from './speakers.ts'

/** Sounds that people make without words. */
export interface Mood {
  most: number
  loop?: true
  make: () => Promise<Wave>
}

type Placed = Syllable & { at: number }

async function voice(speaker: keyof typeof speakers, seconds: number, syllables: readonly Placed[], ring = false): Promise<Wave> {
  const parts = await Promise.all(syllables.map(async syllable => [await utter(syllable, speakers[speaker]), syllable.at] as const))
  return lay(seconds, parts, ring)
}

/** A laugh: short puffs of voice, one every `beat` seconds, each at its own step of the melody. */
const laugh = (sounds: string, beat: number, long: number, steps: readonly number[]): Placed[] =>
  steps.map((step, i) => ({
    sounds,
    at: i * beat * (1 + 0.02 * i),
    seconds: long,
    tune: [step - 1, step + 1.5, step - 2],
    swell: [0.5, 1, 0.7, 0].map(loud => loud * (1 - 0.45 * (i / steps.length) ** 2)),
    breath: 0.18 + 0.03 * i,
  }))

/** Air drawn in or let out. */
const breath = (at: number, seconds: number, loud: number, sounds = 'hh ax'): Placed => ({
  sounds,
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
  swell: [0.2, loud, loud * 0.7, 0],
  breath: 0.35,
})

export const moods: Record<string, Mood> = {
  ClapSound: {
    most: 1.7,
    loop: true,
    make: async () =>
      lay(
        1.6,
        [0, 1, 2, 3, 4, 5, 6].map(i => [clap(1750 + 110 * ((i * 3) % 4), i + 1), (i * 1.6) / 7 + 0.002 * (i % 3), 0.9 + 0.1 * (i % 2)]),
        true,
      ),
  },
  DoctorLaugh: { most: 1.7, make: () => voice('doctor', 1.6, laugh('hh ao', 0.23, 0.2, [4, 5, 3, 1, 0, -2])) },
  LaughSound: {
    most: 1.7,
    loop: true,
    make: () => voice('girl', 1.6, [...laugh('hh ae', 0.165, 0.15, [4, 7, 8, 7, 5, 6, 3]), breath(1.36, 0.2, 0.5)], true),
  },
  MomLaugh: { most: 1.7, make: () => voice('mom', 1.6, laugh('hh aa', 0.2, 0.18, [5, 7, 6, 4, 2, 0])) },
  NuvilaughingNew: {
    most: 2,
    make: () =>
      voice('girl', 1.5, [
        breath(0, 0.16, 0.5),
        ...laugh('hh ih', 0.14, 0.125, [5, 8, 9, 7, 8, 5, 3]).map(s => ({ ...s, at: s.at + 0.17 })),
      ]),
  },
  ShockSound: {
    most: 0.5,
    make: () => voice('girl', 0.4, [{ sounds: 'hh aa', at: 0, seconds: 0.36, tune: [2, 9, 10], swell: [0.4, 1, 0.7, 0], breath: 0.8 }]),
  },
  sobbingSound: {
    most: 4,
    loop: true,
    make: () =>
      voice(
        'girl',
        3.9,
        [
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
        ],
        true,
      ),
  },
  TensedSound: {
    most: 1.6,
    make: () =>
      voice('girl', 1.45, [
        { sounds: 'm', at: 0, seconds: 0.6, tune: [1, 4, 2, 0], swell: [0.3, 1, 0.7, 0], breath: 0.25 },
        { sounds: 'm', at: 0.72, seconds: 0.7, tune: [2, 5, 2, -1], swell: [0.2, 0.9, 0.6, 0], breath: 0.3 },
      ]),
  },
  WatchSound: {
    most: 4,
    make: () =>
      voice('girl', 1.05, [
        { sounds: 'm', at: 0, seconds: 0.36, tune: [1, 0], swell: [0.5, 1, 0.4], breath: 0.15 },
        { sounds: 'm', at: 0.38, seconds: 0.62, tune: [0, 2, 7], swell: [0.5, 1, 0.8, 0], breath: 0.15 },
      ]),
  },
}
