// The boxes of those who speak, and one file a level for its bubbles and what they show.
import { gathered } from '../families'
import { answerBoxes } from './answers'
import { bathroom } from './bathroom'
import { boxes } from './boxes'
import { clinic } from './clinic'
import { eyeTests } from './eye_tests'
import { garden } from './garden'
import { home } from './home'

export const speechBoxes = gathered(boxes, answerBoxes, clinic, eyeTests, garden, bathroom, home)
