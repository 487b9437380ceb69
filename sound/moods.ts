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

/** A laugh: short puffs of voice at their own steps of the melody, slower, softer and breathier as the air runs out. */
function laugh(start: number, beat: number, puffs: readonly (readonly [sounds: string, step: number])[]): Placed[] {
  let at = start
  return puffs.map(([sounds, step], i) => {
    const tired = i / puffs.length
    const long = beat * (1 + 0.25 * tired) * (i % 3 === 1 ? 0.9 : 1.04)
    const puff = {
      sounds,
      at,
      seconds: long * 0.92,
      tune: [step - 1, step + 1.5, step - 2],
      swell: [0.5, 1, 0.7, 0].map(loud => loud * (1 - 0.5 * tired ** 2) * (i % 2 ? 0.88 : 1)),
      breath: 0.15 + 0.25 * tired,
    }
    at += long
    return puff
  })
}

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
  DoctorLaugh: {
    most: 1.7,
    make: () =>
      voice(
        'doctor',
        1.6,
        laugh(0, 0.23, [
          ['hh ao', 4],
          ['hh ao', 6],
          ['hh ah', 4],
          ['hh ao', 2],
          ['hh ah', 0],
          ['hh ah', -2],
        ]),
      ),
  },
  LaughSound: {
    most: 1.7,
    loop: true,
    make: () =>
      voice(
        'girl',
        1.6,
        [
          ...laugh(0, 0.165, [
            ['hh ae', 4],
            ['hh ae', 8],
            ['hh aa', 9],
            ['hh ae', 7],
            ['hh ah', 8],
            ['hh ae', 5],
            ['hh ah', 3],
          ]),
          breath(1.36, 0.2, 0.5),
        ],
        true,
      ),
  },
  MomLaugh: {
    most: 1.7,
    make: () =>
      voice(
        'mom',
        1.6,
        laugh(0, 0.19, [
          ['hh aa', 5],
          ['hh aa', 8],
          ['hh ah', 6],
          ['hh aa', 4],
          ['hh ah', 3],
          ['hh ah', 0],
        ]),
      ),
  },
  NuvilaughingNew: {
    most: 2,
    make: () =>
      voice('girl', 1.6, [
        breath(0, 0.16, 0.4),
        ...laugh(0.17, 0.14, [
          ['hh iy', 5],
          ['hh ih', 9],
          ['hh iy', 10],
          ['hh ih', 8],
          ['hh iy', 9],
          ['hh ih', 6],
          ['hh ih', 8],
          ['hh ih', 3],
        ]),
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
        { sounds: 'hh ih n', at: 0, seconds: 0.62, tune: [1, 5, 3, 0], swell: [0.3, 1, 0.7, 0], breath: 0.3 },
        { sounds: 'ih n', at: 0.7, seconds: 0.74, tune: [3, 6, 3, -1], swell: [0.2, 0.9, 0.6, 0], breath: 0.35 },
      ]),
  },
  WatchSound: {
    most: 4,
    make: () =>
      voice('girl', 1.1, [
        { sounds: 'hh ah m', at: 0, seconds: 0.38, tune: [2, 1, 0], swell: [0.5, 1, 0.7, 0.1], breath: 0.12 },
        { sounds: 'm ah m', at: 0.4, seconds: 0.66, tune: [0, 1, 4, 8], swell: [0.4, 1, 0.8, 0], breath: 0.12 },
      ]),
  },
}
