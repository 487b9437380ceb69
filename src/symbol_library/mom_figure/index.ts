import { momContainers } from './containers'
import { momEyes } from './eyes'
import { momMoods } from './moods'
import { momParts } from './parts'
import { momTalks } from './talks'
import { momWalks } from './walks'

export const momFigure = { ...momParts, ...momEyes, ...momMoods, ...momTalks, ...momContainers, ...momWalks }
