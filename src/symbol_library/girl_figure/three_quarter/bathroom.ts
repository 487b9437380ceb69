// The girl back from the basin: she hears from Mom that her eyes are still red, and says OK.
import type { Library } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { speechBox } from '../../speech_boxes/boxes'
import { moving, sway } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { herFigure } from '../figure'
import { breathe, girl, head } from './rig'

/**
 * The clip ending in _L draws her own right eye: eyes.ts builds its single eyes as right, then
 * left, so the order of this pair follows that table and not the names.
 */
const sad = girl({ eyes: ['Bnvieye34redeyesad_with_dirtlookatmom_L', 'Bnvieye34redeyesad_with_dirtlookatmom_R'], mouth: 'sad' })
const tilted = [breathe(1), head({ at: [1.6, -73.2], turn: 3.7 })]

/**
 * In the OK clip the tilt, the mouth and the sound share frame 10, so they must be moved together.
 * Frames count from 0: 46 is the last of 47, where the clip stops and calls okSayDone.
 */
export const threeQuarterBathroom: Library = {
  Mc_BabystndFstep1copy: herFigure({
    normal: 'Babystndstp1normalLcopy',
    ExpTenseBack: 'Babystndstp1sadlookatmom',
    okSay: 'Babystndstp1sadlookatmomok',
  }),
  Babystndstp1normalLcopy: sway(girl({ eyes: ['Bnvieye34redeye_with_dirt_L', 'Bnvieye34redeye_with_dirt_R'] }), 24, tilted),
  Babystndstp1sadlookatmom: sway(sad, 24, tilted),
  Babystndstp1sadlookatmomok: {
    frames: 47,
    layers: [
      ...moving(sad, { 10: tilted, 23: [], 34: tilted, 46: [] }, { mouth: talkingMouth('leaps34sad_lipsing', 'OkSound', 10) }),
      speechBox({ box: 'texbnuviSTEP1', line: 4, frames: [3, 10, 36, 44], from: [-20, -130], to: [36, -195], scale: 1.7 }),
    ],
    scripts: { 10: play('OkSound', 'okSND'), 46: [stop, call('okSayDone')] },
  },
}
