// Mom at the girl's bed: she bends over her, strokes her hair and says good night.
import type { Library } from '../../stage/symbol'
import { call, goTo, play, stop } from '../../stage/verbs'
import { speechBox } from '../speech_boxes/boxes'
import { type Move, moving } from '../stances'
import { talkingMouth } from '../talking_mouth'
import { mom } from './moods'
import { atHome, type Part, rigs } from './rigs'

/** Her hand goes over the girl's hair, down and up again. */
const stroking = (down: number): Move<Part> => [
  atHome.farForearm(-124 + down),
  atHome.farArm(-38),
  rigs.standingAtHome.nod(5),
  atHome.leanOver(15),
]

const her = mom(rigs.standingAtHome, { eyes: 'mom_eye_01_look_nuvi_lookpaper' })

export const momAtTheBed: Library = {
  // She bends down to her once, and stays.
  momstep4normalstanlookabcknuvi: {
    frames: 25,
    layers: moving(her, { 9: stroking(0), 17: stroking(9), 24: stroking(0) }),
    scripts: { 24: goTo(9) },
  },
  momstep4d3: {
    frames: 51,
    layers: [
      ...moving(
        her,
        { 0: stroking(0), 18: stroking(9), 36: stroking(0), 50: [] },
        { mouth: talkingMouth('momlipsing', 'GoodNightSweetie', 8) },
      ),
      speechBox({ box: 'texbmom4', line: 3, frames: [2, 8, 38, 44], from: [-30, -40], to: [-52, -14], scale: 1.36 }),
    ],
    scripts: { 8: play('GoodNightSweetie'), 50: [stop, call('gdNightMomDone')] },
  },
}
