// Small things of the girl's room at home. The origin of what can be carried is the point that the finger holds.
import { type Library, rest, type SymbolRecord } from '../../../stage/symbol'
import { letPressesThrough } from '../../../stage/verbs'
import { pieces, secondNames } from '../../families'

const stills = pieces({
  // Carried.
  srwerscopy: { show: 'Bi7655tmap15', at: [-43, -80], scale: 0.5 },
  towelcopy2: { show: 'srwerscopy', at: [-7.9, 36] },
  VIDEOGAMES: { show: 'Bitmap190', at: [-21, -13], scale: 0.5 },
  rfgsdfggsg: { show: '_148', at: [-49, -45] },
  ball_011copy2: { show: 'rfgsdfggsg', at: [4.8, 0.3] },
  dxfdsfdsfdsf: { show: 'SUNGLASS', at: [-53.1, -18.4], scale: [0.521, 0.503], skew: [5.5, 0] },
  gogales_1copy4: { show: 'SUNGLASS', at: [-35, -11], scale: 0.345 },
  dfdsfdsfdsf: { show: '_147', at: [-89, -30] },

  Nightlamptable: { show: '_166', at: [-51, -53] },
  nightlamp_01: { show: '_167', at: [-41, -51] },
  asdasf: { show: '_190', at: [-79, -69] },
  ball_011: { show: '_148', at: [0, 1] },
  ball_011_1: { show: '_148', at: [0, -1] },
  pillo1: { show: '_157', at: [-93.1, -27.7], scale: [0.911, 1.114], skew: [-28.4, -8.7] },
  bedshit_1: { show: '_159', at: [-155, -12] },

  // Television and music.
  Symbol1scsc: { show: 'Bit94map3', at: [-102, -91], scale: [0.527, 0.632] },
  mc_focustvscsc: { show: 'Bitmap113', at: [-120, -124] },
  s1: { show: '_187', at: [-5, -5], scale: 0.5 },
  s2: { show: 'Bitmap114', at: [-4, -5], scale: 0.367 },
  waedfgtfgj: { show: 'Bitmap193', at: [-43, -43], scale: 0.5 },

  // The precaution list and the question cards.
  next_3: { show: 'Bitmap199', at: [-44, -44], scale: 0.5 },
  WRONG_1: { show: 'Bitmap183', at: [-75, -82], scale: 0.67 },
  mask_patch: { show: 'Bitmap185', at: [-172, -8] },
  Babyhand01copy: { show: '_0006', at: [13.6, -30.3], scale: [0.498, 0.546], skew: [1.9, 180] },
  B_leg1copy: { show: '_350', at: [-0.9, -29.7], scale: [0.654, 0.67], skew: [40, 37.9] },
  B_leg2copy: { show: '_25', at: [-19.5, -29.7], scale: [0.505, 0.501], skew: [0.9, -1.8] },

  // The eye drops, seen close.
  eye_drop_1: { show: 'Bitmap111', at: [-23, -14] },

  // Dark covers: between two scenes, and for the night.
  tran_patch: { show: 'Bitmap94', at: [2, -7], scale: [0.37, 0.292] },
  black_patch_2: { show: 'Bitmap94', at: [-411, -240], scale: [1.149, 0.904] },
})

/** Around an eye that waits for its drop. A press on it is a press on the eye. */
const glow: SymbolRecord = {
  layers: [{ show: 'Bitm0876ap11', at: [-54, -27], scale: 0.5 }],
  scripts: { 0: letPressesThrough },
}

export const props: Library = {
  ...stills,
  ...secondNames(stills, { VIDEOGAMES: ['mc_minigamedrag'] }),
  glow_1: glow,
  glow_1left: glow,
  music_button_1copy: { frames: 13, layers: [{ show: 'waedfgtfgj', keys: { 6: { scale: 1.1 }, 12: rest } }] },
}
