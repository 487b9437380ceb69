// Small things of the girl's room at home. The origin of what can be carried is the point that the finger holds.
// Around what lies ready to be picked up there is room for a small finger to miss it.
import { ellipse, type Layer, type Library, touchShape } from '../../../stage/symbol'
import { pieces, secondNames } from '../../families'

const stills = pieces({
  // Carried.
  VIDEOGAMES: { show: 'Bitmap190', at: [-21, -13], scale: 0.5 },
  rfgsdfggsg: { show: '_148', at: [-49, -45] },
  ball_011copy2: { show: 'rfgsdfggsg', at: [4.8, 0.3] },
  dxfdsfdsfdsf: { show: 'SUNGLASS', at: [-53.1, -18.4], scale: [0.521, 0.503], skew: [5.5, 0] },
  gogales_1copy4: { show: 'SUNGLASS', at: [-35, -11], scale: 0.345 },
  dfdsfdsfdsf: { show: '_147', at: [-89, -30] },
  sidegogalesdragcopy: { show: '_182', at: [-47, -29] },

  zczxcxzcpaper: { show: 'Bitmap192_1', at: [-43, -38], scale: 0.5 },
  ball_011: { show: '_148', at: [0, 1] },
  ball_011_1: { show: '_148', at: [0, -1] },
})

const onThePaper = { at: [-40, -37], scale: 0.67 } as const
const onItsShadow: Layer = { at: [-2.3, -0.9], pivot: [45.5, 40.9] }

export const props: Library = {
  ...stills,
  ...secondNames(stills, { VIDEOGAMES: ['mc_minigamedrag'] }),
  // The list as it is carried, a mark before each of its lines.
  zczxcxzcpaperdrag: {
    layers: [
      { show: '_151', ...onThePaper },
      { draw: { path: [25, 38, 51, 64, 78].map(y => ellipse(14, y, 4)).join(''), fill: '#4CAF3A' }, ...onThePaper },
    ],
  },
  mc_minigame: {
    layers: [{ show: 'Bitmap93', at: [-21, -11], scale: 0.5 }, { show: 'VIDEOGAMES' }, { draw: touchShape(-40, -34, 80, 68) }],
  },
  ball_01: {
    layers: [
      { show: 'SHADOO', at: [-42, 23], scale: 0.313 },
      { show: 'ball_011', ...onItsShadow },
      { draw: touchShape(-58, -52, 116, 104) },
    ],
  },
  // Where it has rolled. The scene turns it; its shadow is turned back.
  ball_01copy2: {
    layers: [
      { show: 'SHADOO', at: [-39.8, -32.1], scale: [0.31, 0.336], skew: [74.9, 71.1] },
      { show: 'ball_011_1', ...onItsShadow },
    ],
  },
  handmirror_1: {
    layers: [
      { show: 'Bitmap118', at: [-64, -106] },
      { show: '_147', at: [23.7, -106.3], scale: 1.417, turn: 80.5 },
      { draw: touchShape(-107.3, -136.7, 215.5, 332) },
    ],
  },
  // The sunglasses.
  sidegogalescopy3: {
    layers: [
      { show: 'Bitmap109', at: [-16, -13] },
      { show: '_182', at: [-19.3, -12.7], scale: [0.682, 0.591], skew: [0, 3.7] },
      { draw: touchShape(-25.8, -27.8, 81.8, 70.8) },
    ],
  },
}
