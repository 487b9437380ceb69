import { gathered } from '../families'
import { momAtTheBed } from './bedside'
import { momContainers } from './containers'
import { momEyes } from './eyes'
import { handInHand } from './hand_in_hand'
import { momListens } from './listening'
import { momMoods } from './moods'
import { momParts } from './parts'
import { momTalks } from './talks'
import { momWalks } from './walks'
import { momAtTheTelevision } from './watching_television'
import { momWindow } from './window'

export const momFigure = gathered(
  momParts,
  momEyes,
  momMoods,
  momListens,
  momTalks,
  momAtTheBed,
  momAtTheTelevision,
  momContainers,
  momWalks,
  momWindow,
  handInHand,
)
