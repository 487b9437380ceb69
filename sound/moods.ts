import type { Effect } from './effects'

/** The grown-ups laugh while Nuvi laughs or cheers, and she must be heard above them. */
const besideHers = -6

/** Sounds that people make without words, kept as recordings: `recorder/README.md` tells more. */
export const moods = {
  DoctorLaugh: { most: 1.7, level: besideHers },
  LaughSound: { most: 1.7, loopLength: 1.6 },
  MomLaugh: { most: 1.7, level: besideHers },
  NuvilaughingNew: { most: 2 },
  ShockSound: { most: 0.5 },
  // She repeats these while a child thinks, so they are far quieter than speech.
  sobbingSound: { most: 4, loopLength: 3.9, level: -8 },
  TensedSound: { most: 1.6, level: -6 },
  WatchSound: { most: 4 },
} satisfies Record<string, Effect>
