import { bathroom, washingWithGoggles } from './bathroom'
import { clinic } from './clinic'
import { eyeTests } from './eye_tests'
import { garden } from './garden'
import { home, homeAgain } from './home'
import type { TellLevel } from './level'

/** A level whose story is not told yet shows its room for a moment and ends by itself. */
const untold =
  (container: string): TellLevel =>
  story => ({
    container,
    opensAt: 1,
    setUp() {},
    decideFirstAction: () => story.after(60, story.end),
    wants: {},
    callbacks: {},
  })

/** Each level in its chapters. */
export const levels: readonly (readonly TellLevel[])[] = [[garden], [bathroom], [clinic], [eyeTests], [home, washingWithGoggles, homeAgain]]
