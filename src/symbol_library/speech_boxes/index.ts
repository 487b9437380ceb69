// The boxes of those who speak, and one file a level for its bubbles and what they show.
import { answerBoxes } from './answers'
import { bathroom } from './bathroom'
import { boxes } from './boxes'
import { clinic } from './clinic'
import { eyeTests } from './eye_tests'
import { garden } from './garden'
import { home } from './home'
import { cloud } from './want_pictures'

export const speechBoxes = {
  ...boxes,
  ...answerBoxes,
  ...clinic,
  ...cloud,
  ...eyeTests,
  ...garden,
  ...bathroom,
  ...home,
}
