// The girl's mouth seen three-quarters: a sheet of expressions to hold, and the shapes of her lips as she talks.
import type { Layer, Library } from '../../../stage/symbol'
import { closedMouth, laughter, straightMouth } from '../../faces'
import { pieces, sheet } from '../../families'
import { mouthShapes } from '../../talking_mouth'

/**
 * Used three times: as frame 6 of the sheet, as the picture behind smile34, and as the shut lips
 * of leaps34lipsing. Moving it shifts all three together, which keeps her mouth in one place when
 * she starts or stops talking.
 */
const smile: Layer = { show: 'Bitmap1copy2', at: [-13.1, -9.6], scale: 0.44 }
const laugh: Layer = { show: 'Bitmap3copy3', name: 'laugh', at: [-21.8, -12.1], scale: 0.5 }
const endOfLaugh: Layer = { show: 'laughter34', name: 'laughter' }

const straight: Layer = { draw: straightMouth(22, '#A5323A', 3), turn: 15 }
/**
 * Serves both frown34 and the shut lips of leaps34sad_lipsing, so a change here touches the held
 * frown and the sad talk alike.
 */
const sad: Layer = { show: 'Bitmap11', at: [-14.1, -6.3], scale: 0.62 }

/** All her mouths slope by so much. They are levelled first, so that they grow wider and higher, not crooked. */
const slope = 17
/**
 * Stretches a levelled picture by across and down, then gives it back the slope that its piece
 * took away with turn: -slope. The little laugh is 0.36 by 0.2 and the wide one 0.44 by 0.52, so
 * speech opens her lips mostly in height.
 */
const spoken = (show: 'levelLaugh' | 'levelWail' | 'levelRound', across: number, down: number): Layer => ({
  show,
  at: [2, 2],
  scale: [across, down],
  turn: slope,
})

/**
 * Frame numbers of leaps34 matter outside: mouths in rig.ts holds 0, 1, 2, 3 and 5 for calm,
 * laughing, agape, sad and cheering.
 */
export const threeQuarterMouths: Library = {
  leaps34: sheet(15, {
    0: [{ show: 'smile34', name: 'smile' }, endOfLaugh],
    1: laugh,
    2: { show: 'Bitmap8', at: [-13.1, -6.3], scale: 0.5 },
    3: [{ show: 'frown34', name: 'frown' }, endOfLaugh],
    4: { show: 'Bitmap1002', at: [-10.5, -6.2], scale: 0.5 },
    5: { show: 'Bitmap14', at: [-23.9, -13.8], scale: 0.5 },
    6: smile,
    8: { show: 'Bitmap1002', at: [-12, -8.7], scale: 0.531, turn: 3.7 },
    9: { show: 'Bitmap3copy3', at: [-19, -11], scale: 0.46 },
    12: laugh,
  }),
  smile34: closedMouth(smile, straight),
  frown34: closedMouth(sad, straight),
  laughter34: laughter({ show: 'levelLaugh', at: [1.7, 3.4], scale: 0.5, turn: slope }),
  ...pieces({
    levelLaugh: { show: 'Bitmap3copy3', pivot: [47, 31], turn: -slope },
    levelWail: { show: 'Bitmap1002', pivot: [25, 22], turn: -slope },
    levelRound: { show: 'Bitmap20', pivot: [36, 29], turn: -slope },
  }),
  leaps34lipsing: mouthShapes({
    shut: smile,
    little: spoken('levelLaugh', 0.36, 0.2),
    open: spoken('levelLaugh', 0.4, 0.38),
    wide: spoken('levelLaugh', 0.44, 0.52),
    round: spoken('levelRound', 0.36, 0.42),
  }),
  leaps34sad_lipsing: mouthShapes({
    shut: sad,
    little: spoken('levelWail', 0.48, 0.28),
    open: spoken('levelWail', 0.54, 0.5),
    wide: spoken('levelWail', 0.58, 0.7),
    round: spoken('levelRound', 0.32, 0.36),
  }),
}
