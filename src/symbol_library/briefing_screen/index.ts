import type { Library } from '../../stage/symbol'
import { briefing } from './briefing'
import { levelPictures } from './level_pictures'

export const briefingScreen: Library = { ...briefing, ...levelPictures }
