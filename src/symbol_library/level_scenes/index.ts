// One folder a level; what several levels show stands here beside them.
import { gathered } from '../families'
import { bathroom } from './bathroom'
import { clinic } from './clinic'
import { doorAndChair } from './door_and_chair'
import { eyeTests } from './eye_tests'
import { garden } from './garden'
import { hands } from './hands'
import { home } from './home'
import { meters } from './meters'
import { props } from './props'
import { rowTicks } from './row_ticks'
import { touchAreas } from './touch_areas'

export const levelScenes = gathered(garden, bathroom, clinic, eyeTests, home, doorAndChair, hands, meters, props, rowTicks, touchAreas)
