// The girl's mouth seen three-quarters: a sheet of expressions to hold, and two mouths that talk by themselves.
import type { Layer, Library } from '../../../stage/symbol'
import { flipBook, sheet } from '../../families'
import { frown, straightMouth } from '../../frowns'

const smile: Layer = { show: 'Bitmap1copy2', at: [-13.1, -9.6], scale: 0.44 }
const laugh: Layer = { show: 'Bitmap3copy3', at: [-21.8, -12.1], scale: 0.5 }
const smallLaugh: Layer = { show: 'Bitmap3copy3', at: [-19, -11], scale: 0.46 }
const wideLaugh: Layer = { show: 'Bitmap3copy3', at: [-24.2, -13.5], scale: [0.58, 0.46], skew: [0, 2.3] }
const narrow: Layer = { show: 'Bitmap8', at: [-10, -5.1], scale: [0.461, 0.5], skew: [0, -3.9] }
const round: Layer = { show: 'Bitmap20', at: [-15, -12], scale: 0.5 }

const sad: Layer = { show: 'Bitmap11', at: [-14.1, -6.3], scale: 0.62 }
const wail: Layer = { show: 'Bitmap1002', at: [-13.8, -9.4], scale: 0.581, turn: 3.7 }
const smallWail: Layer = { ...wail, at: [-11.7, -9.3], scale: [0.51, 0.581] }

export const threeQuarterMouths: Library = {
  leaps34: sheet(15, {
    0: smile,
    1: laugh,
    2: { show: 'Bitmap8', at: [-13.1, -6.3], scale: 0.5 },
    3: { show: 'frown34', name: 'frown' },
    4: { show: 'Bitmap1002', at: [-10.5, -6.2], scale: 0.5 },
    5: { show: 'Bitmap14', at: [-23.9, -13.8], scale: 0.5 },
    6: smile,
    8: { show: 'Bitmap1002', at: [-12, -8.7], scale: 0.531, turn: 3.7 },
    9: smallLaugh,
    12: laugh,
  }),
  frown34: frown(sad, { draw: straightMouth(22, '#A5323A', 3), turn: 15 }),
  leaps34lipsing: flipBook(77, {
    0: smile,
    7: laugh,
    11: narrow,
    16: smile,
    20: smallLaugh,
    30: smile,
    34: round,
    38: smile,
    45: smallLaugh,
    49: narrow,
    54: smile,
    58: wideLaugh,
    64: smallLaugh,
    68: smile,
    72: round,
    76: smile,
  }),
  leaps34sad_lipsing: flipBook(35, { 0: sad, 4: wail, 7: sad, 11: wail, 15: smallWail, 19: sad, 25: smallWail, 34: sad }),
}
