/*
 * Joins the symbols for the scenes at home, each group defined in a module of its own, into a
 * single library that can be imported as one.
 */
import { gathered } from '../../families'
import { answerPictures } from './answer_pictures'
import { covers } from './covers'
import { eyeDrops } from './eye_drops'
import { hintHand } from './hint_hand'
import { music } from './music'
import { precautionList } from './precaution_list'
import { precautionPictures } from './precaution_pictures'
import { programme } from './programme'
import { props } from './props'
import { questionCard } from './question_card'
import { room } from './room'
import { scene } from './scene'
import { television } from './television'

/**
 * A further group of symbols has to be listed here as well as imported.
 */
export const home = gathered(
  answerPictures,
  covers,
  eyeDrops,
  hintHand,
  music,
  precautionList,
  precautionPictures,
  programme,
  props,
  questionCard,
  room,
  scene,
  television,
)
