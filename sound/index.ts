import { type Effect, effects } from './effects'
import { PADDING, type Take } from './master'
import { moods } from './moods'
import { music } from './music'
import { ring } from './signal'
import { speakers, tones } from './speakers'
import { speak } from './speech/speak'
import { type Line, type VoiceId, voices } from './voices'

type Id = VoiceId | keyof typeof moods | keyof typeof effects | keyof typeof music

// The game imports nothing from here but the words of voices.ts, and yet the compiler refuses to play a sound that is not made.
declare module '../src/stage/symbol' {
  interface Sounds extends Record<Id, true> {}
}

export interface Sound extends Omit<Take, 'channels'> {
  id: string
  make: () => Promise<Take['channels']>
}

const spoken = Object.entries<readonly Line[]>(voices).flatMap(([who, lines]) =>
  lines.map(
    ([id, words, tone, most, instead = ['', '']]): Sound => ({
      id,
      kind: 'voice',
      loop: false,
      level: 0,
      most,
      make: async () => [await speak(words.replace(...instead), speakers[who as keyof typeof speakers], tones[tone], most - PADDING)],
    }),
  ),
)

const made = (kind: Sound['kind'], table: Record<string, Effect>) =>
  Object.entries(table).map(
    ([id, { most = Number.POSITIVE_INFINITY, round, level = 0, make }]): Sound => ({
      id,
      kind,
      loop: !!round,
      level,
      most,
      make: async () => [round ? ring(round, await make()) : await make()],
    }),
  )

const played = Object.entries(music).map(
  ([id, play]): Sound => ({ id, kind: 'music', loop: true, level: 0, most: Number.POSITIVE_INFINITY, make: async () => play() }),
)

/** Every sound of the game. */
export const sounds: readonly Sound[] = [...spoken, ...made('mood', moods), ...made('effect', effects), ...played]
