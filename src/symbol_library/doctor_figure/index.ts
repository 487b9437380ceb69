/*
 * Joins the Doctor's parts, sheets, eyes and poses into one library; they refer to one another by
 * symbol name, across files.
 */
import { gathered } from '../families'
import { doctorContainers } from './containers'
import { doctorEyes } from './eyes'
import { doctorGestures } from './gestures'
import { doctorMoods } from './moods'
import { doctorParts } from './parts'
import { doctorSheets } from './sheets'
import { doctorTalks } from './talks'

export const doctorFigure = gathered(doctorParts, doctorSheets, doctorEyes, doctorMoods, doctorGestures, doctorTalks, doctorContainers)
