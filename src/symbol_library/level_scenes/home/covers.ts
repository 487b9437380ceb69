// The dark behind which things change: on the way to the close-up and back, and while the days pass.
import type { Library } from '../../../stage/symbol'
import { call, goTo, stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { daysPass } from './words'

export const covers: Library = {
  tran_anime: {
    frames: 20,
    layers: [
      {
        show: 'tran_patch',
        on: [1, 17],
        at: [-480.2, -290.4],
        scale: 3.807,
        alpha: 0,
        keys: { 7: { alpha: 1 }, 11: {}, 17: { alpha: 0 } },
      },
    ],
    scripts: { 0: stop, 9: call('screenChangeDone'), 19: goTo(0) },
  },

  // The lamp goes out. It stays dark on frame 4 until it is played on into the morning.
  black_patch: {
    frames: 30,
    labels: { midDayAnim: 5, blank: 29 },
    layers: [
      { show: 'black_patch_2', on: [0, 28], alpha: 0, keys: { 4: { alpha: 1 }, 28: { alpha: 0 } } },
      { show: 'TEXT_2', name: 'textDay', on: [4, 4], at: [7, 20] },
    ],
    scripts: { 0: stop, 4: [stop, call('afterDayPatchDone')], 28: [stop, call('midDayAnimDone')], 29: stop },
  },
  TEXT_2: {
    frames: 16,
    layers: [
      {
        show: 'TEXT_1',
        at: [-617.5, 0],
        keys: { 7: { at: [14.7, 0], scale: [1.08, 0.84] }, 11: { at: [-6.3, 0], scale: [0.98, 1.25] }, 15: { at: [0, 0], scale: 1 } },
      },
    ],
    scripts: { 0: stop, 15: [stop, call('textDayZoomDone')] },
  },
  TEXT_1: {
    layers: [
      { draw: { path: 'M6-112A36 36 0 1 0 34-62A30 30 0 0 1 6-112Z', fill: '#FFE9A0' } },
      { write: { words: daysPass, size: 44, colour: '#fff', align: 'center' }, at: [0, 15] },
    ],
  },

  ...pieces({
    tran_patch: { show: 'Bitmap94', at: [2, -7], scale: [0.37, 0.292] },
    black_patch_2: { show: 'Bitmap94', at: [-411, -240], scale: [1.149, 0.904] },
  }),
}
