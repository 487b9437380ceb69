// The clinic's door and its examination chair, in levels 3 and 4.
import { type Library, rest } from '../../stage/symbol'
import { call, play, stop } from '../../stage/verbs'
import { pieces } from '../families'
import { popIn } from '../pop_in'
import { closedAgain, doorLeaf, opens, shuts, wideOpen } from './doors'

export const doorAndChair: Library = {
  // Closed, knocked at, open.
  door_wood: {
    frames: 3,
    layers: [
      { show: '_93', at: [-1, 0] },
      { show: 'clinicDoorLeaf', name: 'leaf' },
      { show: 'bang_effect', on: [1, 1], at: [42.9, 132.4], scale: 1.576, turn: 86.1 },
    ],
    scripts: { 0: [stop, shuts], 2: opens },
  },
  clinicDoorLeaf: doorLeaf({
    show: '_94',
    at: [11, 12],
    scale: [1.049, 1],
    keys: { [wideOpen]: { at: [66, 7.8], scale: [0.64, 0.99], skew: [0, 2.8] }, [closedAgain]: rest },
  }),
  // A knock, or two hands that meet: it grows in three steps and is gone.
  bang_effect: {
    frames: 11,
    layers: [
      { show: 'Bitmap90', on: [0, 2], at: [-23, -10] },
      { show: 'Bitmap89', on: [3, 6], at: [-32, -16] },
      { show: 'Bitmap88', on: [7, 9], at: [-56, -21] },
    ],
  },

  // It springs out of the floor by itself, unless the level sends it to a label on its first tick.
  Doctorchair: {
    frames: 24,
    labels: { chairTask: 15, blank: 23 },
    layers: [popIn({ show: 'chair_1', at: [-2.9, 0] }, { from: { at: [-2.9, 243.9], scale: 0.392 }, hop: 13, gone: 22 })],
    scripts: { 1: play('PinkchariUp'), 15: [stop, call('chairAnimUpDone')], 23: stop },
  },
  ...pieces({ chair_1: { show: '_88', at: [-193, -200] } }),
}
