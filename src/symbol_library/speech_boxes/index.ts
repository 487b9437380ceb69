import { boxes } from './boxes'
import { hintBubbles } from './hint_bubbles'
import { wantPictures } from './want_pictures'

export const speechBoxes = { ...boxes, ...hintBubbles, ...wantPictures }
