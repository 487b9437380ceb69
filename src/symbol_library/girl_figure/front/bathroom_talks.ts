// Two lines that the girl could say at the basin. The story gives them to Mom and to her second figure instead.
import type { Library } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { type Speech, speechBox } from '../../speech_boxes/boxes'
import { moving } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { breath, girl, nod, reach, rise } from './rig'

/**
 * The second of the four frames comes no later than the voice: 15 and 15 for the long line, 10 and
 * 11 for the short one.
 */
const says = (line: number, frames: Speech['frames'], scale: number) =>
  speechBox({ box: 'texbnuviSTEP1', line, frames, from: [-70, -40], to: [-112, -22], scale })

/**
 * Only the longer line uses these parts; the shorter one has other eyes.
 */
const complaining = girl({ eyes: 'BNeyetense_red_eye_look_mom', mouth: 'sad' })
/**
 * Set on both 15 and 74, so she keeps the pose while she talks; the empty list on 82 ends it.
 */
const toMom = [nod(-5.5), reach('left', { wrist: [100, 30], fingers: 140, hand: 'open' })]

/**
 * Each call stands on the last frame, 82 of 83 and 48 of 49, and its name is the pose's key in
 * frontBathroom with Done added.
 */
export const frontBathroomTalks: Library = {
  BN_tense_step1_d3: {
    frames: 83,
    layers: [
      ...moving(complaining, { 7: nod(2.9), 15: toMom, 74: toMom, 82: [] }, { mouth: talkingMouth('BNsad_lipsing', 'NuviTalk', 15) }),
      says(3, [8, 15, 74, 81], 0.92),
    ],
    scripts: { 15: play('NuviTalk', 'talkSND', true), 73: stopSound('talkSND'), 82: [stop, call('eyesRedTalkDone')] },
  },
  BN_tense_step1_d4: {
    frames: 49,
    layers: [
      ...moving(
        girl({ eyes: 'BNeyetense_red_eye_look_momcopy', mouth: 'sad' }),
        { 12: breath, 18: rise(1.3), 24: [], 36: breath, 48: [] },
        { mouth: talkingMouth('BNsad_lipsing', 'OkSound', 11) },
      ),
      says(4, [3, 10, 38, 45], 1.24),
    ],
    scripts: { 11: play('OkSound', 'okSND'), 48: [stop, call('okSayDone')] },
  },
}
