import { type Effect, effects } from './effects'
import type { Take } from './master'
import { moods } from './moods'
import { music } from './music'
import { recorded } from './recorded'
import { type Piece, perform } from './score'
import { looped } from './signal'
import { type Line, type VoiceId, voices } from './voices'

type Id = VoiceId | keyof typeof moods | keyof typeof effects | keyof typeof music

// By these ids the compiler refuses to play a sound that does not exist, though the game does not import this file.
declare module '../src/stage/symbol' {
  interface Sounds extends Record<Id, true> {}
}

export interface Sound extends Omit<Take, 'channels'> {
  id: string
  /** Of a piece of music. */
  score?: Piece
  make: () => Promise<Take['channels']>
}

const listed = (kind: Sound['kind'], table: Record<string, Effect>) =>
  Object.entries(table).map(
    ([id, { most = Number.POSITIVE_INFINITY, loopLength, level = 0, make = () => recorded(id) }]): Sound => ({
      id,
      kind,
      loop: !!loopLength,
      level,
      most,
      make: async () => [loopLength ? looped(loopLength, await make()) : await make()],
    }),
  )

const lines = Object.values<readonly Line[]>(voices).flat()

const played = Object.entries(music).map(
  ([id, score]: [string, Piece]): Sound => ({
    id,
    kind: 'music',
    loop: true,
    level: score.level ?? 0,
    most: Number.POSITIVE_INFINITY,
    score,
    make: () => perform(score),
  }),
)

/** Every sound of the game. */
export const sounds: readonly Sound[] = [
  ...listed('voice', Object.fromEntries(lines.map(([id, , , most]) => [id, { most }]))),
  ...listed('mood', moods),
  ...listed('effect', effects),
  ...played,
]
