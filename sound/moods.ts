import type { Effect } from './effects'

/** The grown-ups laugh while Nuvi laughs or cheers, and she must be heard above them. */
const besideHers = -6

/** Sounds that people make without words, recorded like their lines. */
export const moods = {
  DoctorLaugh: { most: 1.7, level: besideHers },
  LaughSound: { most: 1.7, loopLength: 1.6 },
  MomLaugh: { most: 1.7, level: besideHers },
  NuvilaughingNew: { most: 2 },
  ShockSound: { most: 0.5 },
  sobbingSound: { most: 4, loopLength: 3.9 },
  TensedSound: { most: 1.6 },
  WatchSound: { most: 4 },
} satisfies Record<string, Effect>
