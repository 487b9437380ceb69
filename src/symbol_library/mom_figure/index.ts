import { momEyePieces } from '../spares/mom_eyes'
import { momContainers } from './containers'
import { momEyes } from './eyes'
import { momMoods } from './moods'
import { momParts } from './parts'
import { momTalks } from './talks'
import { momWalks } from './walks'
import { momWindow } from './window'

export const momFigure = { ...momParts, ...momEyes, ...momEyePieces, ...momMoods, ...momTalks, ...momContainers, ...momWalks, ...momWindow }
