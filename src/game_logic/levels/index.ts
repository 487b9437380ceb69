import type { TellLevel } from '../level_player/level'
import { bathroom, washingWithGoggles } from './bathroom'
import { clinic } from './clinic'
import { eyeTests } from './eye_tests'
import { garden } from './garden'
import { home, homeAgain } from './home'

/** Each level in its chapters. */
export const levels: readonly (readonly TellLevel[])[] = [[garden], [bathroom], [clinic], [eyeTests], [home, washingWithGoggles, homeAgain]]
