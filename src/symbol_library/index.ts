// Everything that can stand on the stage, one folder a family.
import type { Library } from '../stage/symbol'
import { animalFigures } from './animal_figures'
import { briefingScreen } from './briefing_screen'
import { doctorFigure } from './doctor_figure'
import { girlFigure } from './girl_figure'
import { levelScenes } from './level_scenes'
import { menuScreens } from './menu_screens'
import { momFigure } from './mom_figure'
import { speechBoxes } from './speech_boxes'

export const families = { animalFigures, briefingScreen, doctorFigure, girlFigure, ...levelScenes, menuScreens, momFigure, speechBoxes }

export const library: Library = Object.assign({}, ...Object.values(families))
