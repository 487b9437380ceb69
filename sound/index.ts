import type { Take } from '../tools/sounds/master.ts'
import { speak } from '../tools/sounds/speak.ts'
import { effects } from './effects.ts'
import { moods } from './moods.ts'
import { music } from './music.ts'
import { speakers, tones } from './speakers.ts'
import { voices } from './voices.ts'

export interface Sound extends Omit<Take, 'channels'> {
  id: string
  /** Seconds it may last. */
  most: number
  make: () => Promise<Take['channels']>
}

const spoken = Object.entries(voices).flatMap(([who, lines]) =>
  lines.map(
    ([id, words, tone, most, spelling = words]): Sound => ({
      id,
      kind: 'voice',
      loop: false,
      level: 0,
      most,
      make: async () => [await speak(spelling, speakers[who as keyof typeof speakers], tones[tone], most - 0.07)],
    }),
  ),
)

const made = (kind: Take['kind'], table: typeof effects | typeof moods) =>
  Object.entries(table).map(
    ([id, { most = Number.POSITIVE_INFINITY, loop = false, make, ...rest }]): Sound => ({
      id,
      kind,
      loop,
      level: 'level' in rest ? rest.level! : 0,
      most,
      make: async () => [await make()],
    }),
  )

const played = Object.entries(music).map(
  ([id, play]): Sound => ({ id, kind: 'music', loop: true, level: 0, most: Number.POSITIVE_INFINITY, make: async () => play() }),
)

/** Every sound of the game. */
export const sounds: readonly Sound[] = [...spoken, ...made('mood', moods), ...made('effect', effects), ...played]
