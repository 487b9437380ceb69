// What stands in the test room, and what the Doctor puts on the table: eye drops, towel and goggles.
import type { Layer, Library } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { labelled, pieces, secondNames } from '../../families'
import { popIn } from '../../pop_in'

/** In the units of the stage. They pop up to these very places, where the things that can be picked up then take over. */
export const onTheTable = {
  towel: { show: 'cloth_3', at: [261.5, 405.3] },
  bottle: { show: 'eye_d_01', at: [563, 391.1] },
  goggles: { show: 'gogales_1copy', at: [272.4, 430], scale: 2.377 },
  secondBottle: { show: 'eye_d_01', at: [563, 415] },
} satisfies Record<string, Layer>

const { towel, bottle, goggles, secondBottle } = onTheTable
const popSound = play('MachinNot', 'machinAppearSND')
const beforeAndAfter = [
  [0, 15],
  [17, 23],
] as const

const things: Library = {
  eye_d_01: {
    layers: [
      { show: 'SHADOO', at: [-29, 34], scale: [0.261, 0.224], skew: [0, -3.2] },
      { show: 'eyedrop_01', at: [0.8, -8.7] },
    ],
  },
  // Two towels; on frame 1 the upper one has been taken.
  cloth_3: {
    frames: 2,
    layers: [
      { show: 'cloth_01', at: [-7.6, 7.8] },
      { show: 'cloth_01', on: [0, 0], at: [5.8, -16], scale: [0.9, 1], turn: 5.5 },
    ],
    scripts: { 0: stop },
  },

  Eyedroppingcleaningotside: {
    frames: 26,
    labels: { bttlTowelTask: 16, twlBtlDis: 17, blank: 25 },
    layers: [
      popIn({ ...towel, on: beforeAndAfter }, { until: 17, gone: 23, wideFirst: true }),
      popIn({ ...bottle, on: beforeAndAfter }, { until: 17, gone: 23, from: { at: [563, 421] } }),
    ],
    scripts: { 2: popSound, 16: [stop, call('bttleTwlAppearDone')], 24: [stop, call('twlBtlDisDone')], 25: stop },
  },
  eye_dropGOGLES: {
    frames: 17,
    labels: { gogleTaskLbl: 16 },
    layers: [popIn({ ...secondBottle, on: [0, 15] }, { hop: 30 }), popIn({ ...goggles, on: [0, 15] }, { hop: 30, wideFirst: true })],
    scripts: { 2: popSound, 16: [stop, call('gogalBttlAnimDone')] },
  },

  // Mom's stool, and the Doctor's pad with its pen.
  dffdxvxcvxcvcx: {
    layers: [
      { show: 'shadow000', at: [-9.5, 53.7], scale: [0.632, 0.976], skew: [1.4, 0] },
      { show: '_96', at: [-53, -61], scale: 0.663 },
    ],
  },
  app_letter_1copy: {
    layers: [
      { show: '_90', scale: [0.46, 0.42], skew: [14, 0], pivot: [88.5, 59] },
      { show: 'Bitmap83', at: [-12, 2], scale: 0.48 },
    ],
  },

  // The room grows dark for the eye machine, and from "midDark" light again.
  dkweijfd: {
    frames: 15,
    labels: { normal: 0, midDark: 9, blank: 14 },
    layers: [{ show: 'dfxgfdxgfdgf', name: 'darkMc1', on: [0, 13], alpha: 0, keys: { 8: { alpha: 0.699 }, 13: { alpha: 0 } } }],
    scripts: { 8: stop, 14: stop },
  },
  dfxgfdxgfdgf: labelled({ normal: { show: 'Bitmap7', scale: [1.01, 0.808] }, blank: [] }),

  ...pieces({
    MC_Step4BG: { show: 'step_4_apk_bg', at: [-408, -267.2], scale: 1.02 },

    // Carried.
    eye_d_01drag: { show: 'eyedrop_01copy', at: [0.8, -8.7] },
    vcbcbvcbvcbvdrgaa: { show: 'eyedrop_01copy', at: [0.8, 3.2] },
    gogales_1copy3: { show: 'SUNGLASS', at: [-35, -12], scale: 0.331 },
    dfgfdgfdgf: { show: '_90', at: [-62, -40], scale: 0.683 },
  }),
}

// The table has bottle and towel as a panel, too. The story never sends for that one.
export const props: Library = { ...things, ...secondNames(things, { Eyedroppingcleaningotside: ['Eyedroppingcleaning'] }) }
