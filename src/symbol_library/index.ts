// Everything that can stand on the stage, one folder a family.
import { animalFigures } from './animal_figures'
import { briefingScreen } from './briefing_screen'
import { doctorFigure } from './doctor_figure'
import { gathered } from './families'
import { girlFigure } from './girl_figure'
import { groundShadows } from './ground_shadows'
import { levelScenes } from './level_scenes'
import { menuScreens } from './menu_screens'
import { momFigure } from './mom_figure'
import { sparesOf } from './spares'
import { speechBoxes } from './speech_boxes'

/**
 * A new family has to be listed here: both the library and the working out of its spares start
 * from this value.
 */
export const inUse = gathered(
  animalFigures,
  briefingScreen,
  doctorFigure,
  girlFigure,
  groundShadows,
  levelScenes,
  menuScreens,
  momFigure,
  speechBoxes,
)

/**
 * The spares depend on what is in use, so that has to be gathered first.
 */
export const library = gathered(inUse, sparesOf(inUse))
