import type { Effect } from './effects'

/** The grown-ups laugh while she laughs or cheers, and she is to be heard above them. */
const besideHers = -6

/** Sounds that people make without words, recorded like their lines. */
export const moods = {
  DoctorLaugh: { most: 1.7, level: besideHers },
  LaughSound: { most: 1.7, round: 1.6 },
  MomLaugh: { most: 1.7, level: besideHers },
  NuvilaughingNew: { most: 2 },
  ShockSound: { most: 0.5 },
  sobbingSound: { most: 4, round: 3.9 },
  TensedSound: { most: 1.6 },
  WatchSound: { most: 4 },
} satisfies Record<string, Effect>
