// Small things of the eye tests: marks, answers, the eye machine and its sparkling stars.
import { type Library, rectangle } from '../../../stage/symbol'
import { pieces } from '../../families'

const testIcon = { show: 'BT01', at: [-49, -49], scale: 0.485 } as const

const stills = pieces({
  // The answers of the shape test are pressed on their pictures.
  xdvfxdzvxcvcx: { show: '_138', at: [-116, -106] },
  xfdfbcvbvc: { show: '_139', at: [-111, -102] },
  xdvxc: { show: '_140', at: [-104, -103] },
  cfxbvcvbcvbvc: { show: '_141', at: [-119.5, -74.5] },
  xcvbcxbvcxvcxv: { show: '_142', at: [-109, -115] },

  wrongsing: { show: 'Bitmap100', at: [-51, -49] },

  // One star, seen in eight ways.
  staregreen: { show: 'Bitmap96', at: [22.8, -12.6], scale: [1.974, 1.302], skew: [114.1, 118.6] },
  staryellow1: { show: 'Bitmap96', at: [-7.9, -13.7], scale: [0.994, 0.895], skew: [12.5, 23.9] },
  starerow: { show: 'Bitmap96', at: [-18.6, 2.1], scale: [1.303, 0.967], skew: [-47.4, -40.4] },
  starecerilone: { show: 'Bitmap96', at: [20, -1.5], scale: [0.946, 1.272], skew: [112.3, 138.5] },
  starey: { show: 'Bitmap96', at: [-23.4, -0.1], scale: [1.599, 1.293], skew: [-42.9, -35.2] },
  srarepink: { show: 'Bitmap96', at: [-17.4, 22.6], scale: [1.946, 1.587], skew: [-96.1, -88.4] },
  stareyellow: { show: 'Bitmap96', at: [-11, -11] },
  stareblue: { show: 'Bitmap96', at: [20.8, 2.6], scale: [1.492, 1.159], skew: [142.3, 152.2] },
  glow_Star1: { show: 'Bitmap97', at: [-7, -8] },

  // The eye machine.
  Symbol127: { show: 'Bitmap129', at: [-43, -41], scale: 1.02 },
  xdfgs: { show: 'Bitmap148', at: [-13, -13], scale: 0.633 },
  R_icon_1: { show: 'Bitmap145', at: [-14, -18], scale: 0.855 },
  L_icon_1: { show: 'Bitmap146', at: [-8, -17], scale: 0.855 },
  MC_beachImageGlow: { show: '_6s', at: [-56, -48], scale: [0.68, 0.672] },
  linestreep_01: { show: 'Bitmap143', scale: 0.67 },
  grip_01: { show: 'Bitmap139', at: [-28, -24], scale: 0.5 },
  handle_01: { show: 'Bitmap140', at: [0, 1], scale: 0.5 },
  Mc_arrow_1: { show: '_132', at: [-27, -27] },
  arrowglow: { show: '_8s', at: [-65, -43] },

  /** Behind each fruit lies a field without any colour. */
  dfdsfdsfdhicolr: { draw: { path: rectangle(-29.5, -27.2, 59, 54.5), fill: '#666', alpha: 0 } },
  draganfruit: { show: '_131', at: [-112, -151] },
  MC_Step4BG: { show: 'step_4_apk_bg', at: [-408, -267.2], scale: 1.02 },

  // Carried.
  gogales_1copy3: { show: 'SUNGLASS', at: [-35, -12], scale: 0.331 },
  dfgfdgfdgf: { show: '_90', at: [-62, -40], scale: 0.683 },
})

export const props: Library = {
  ...stills,

  icon_test4_color: {
    layers: [testIcon, { show: 'Bitmap151', at: [-26, -30], scale: 0.624 }, { show: 'Bitmap157', at: [-20, -20] }],
  },
  icon_test_number: {
    layers: [
      testIcon,
      { show: 'Bitmap155', at: [-37, -31], scale: 0.5 },
      { show: 'Bitmap154', at: [-17, -41], scale: 0.613 },
      { show: 'Bitmap156', at: [-32, -20], scale: 0.5 },
    ],
  },
  icon_test_numbercopy2: {
    layers: [
      testIcon,
      { show: 'Bitmap155', at: [-41, -28], scale: 0.5 },
      { show: 'Bit234map3', at: [-37, -47], scale: 0.656 },
      { show: 'Bitmap156', at: [-36, -17], scale: 0.5 },
    ],
  },
  starw3q5352: { layers: [] },
  glow_Star: { frames: 20, layers: [{ show: 'glow_Star1', keys: { 19: { turn: 143.1 } } }] },
}
