import { doctorEyePieces } from '../spares/doctor_eyes'
import { doctorContainers } from './containers'
import { doctorEyes } from './eyes'
import { doctorGestures } from './gestures'
import { doctorMoods } from './moods'
import { doctorParts } from './parts'
import { doctorSheets } from './sheets'
import { doctorTalks } from './talks'

export const doctorFigure = {
  ...doctorParts,
  ...doctorSheets,
  ...doctorEyes,
  ...doctorEyePieces,
  ...doctorMoods,
  ...doctorGestures,
  ...doctorTalks,
  ...doctorContainers,
}
