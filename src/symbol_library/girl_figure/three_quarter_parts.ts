// What the girl is made of when she is seen three-quarters.
import type { Library } from '../../stage/symbol'
import { pieces } from '../families'

export const threeQuarterParts: Library = {
  ...pieces({
    baby_face: { show: '_31', at: [-59, -63], scale: 0.5 },
    bclbodycopy: { show: '_23', at: [-44, -58], scale: 0.5 },
    Baby34Dress: { show: '_22', at: [-34, -61], scale: 0.5 },
    barmcopy2: { show: '_17', at: [-10.1, -27], scale: 0.5, skew: [1.9, 4.5] },
    hair_bow: { show: '_6', at: [-26, -41.5], scale: [0.375, 0.445], skew: [0.9, 3.3] },
    llggsss: { show: '_25', at: [-17, -32], scale: 0.5 },
    iball3_4: { show: '_432', at: [17, -12.8], scale: [0.358, 0.334], skew: [10.2, -174.4] },
  }),

  // Sheets: every frame is another hand, forearm, mouth ... and a pose holds the frame it needs.
  bpaw: {
    frames: 17,
    layers: [
      { show: '_37', on: [0, 0], at: [-11, -13], scale: 0.7 },
      { show: '_45', on: [8, 8], at: [-15, -13], scale: 0.706 },
    ],
  },
  bhand1: {
    frames: 4,
    layers: [
      { show: '_13', on: [0, 0], at: [-10, -25], scale: 0.5 },
      { show: '_16', on: [3, 3], at: [-11, -23], scale: 0.5 },
    ],
  },
  B_leg3copy: {
    frames: 2,
    layers: [
      { show: '_28', at: [-5, -8], scale: 0.5 },
      { show: '_27', on: [1], at: [-5, -3], scale: 0.5 },
    ],
  },
  B_leg3copy3: {
    frames: 2,
    layers: [
      { show: '_26', at: [-4, -9], scale: 0.5 },
      { show: '_27', on: [1], at: [-5, -3], scale: 0.5 },
    ],
  },
  barm: { frames: 5, layers: [{ show: '_17', on: [4, 4], at: [-12, -26], scale: 0.5 }] },
  leaps34: {
    frames: 15,
    layers: [
      { show: 'Bitmap1copy2', on: [0, 0], at: [-13.1, -9.6], scale: 0.44 },
      { show: 'Bitmap3copy3', on: [1, 1], at: [-21.8, -12.1], scale: 0.5 },
      { show: 'Bitmap11', on: [3, 3], at: [-11.1, -4.4], scale: 0.5 },
    ],
  },
  babyhairL: {
    frames: 2,
    layers: [
      { show: 'hair_bow', at: [75.3, -55.5], scale: [1.095, 1.098], skew: [116.4, -66.1], pivot: [0.3, -0.1] },
      { show: '_4', on: [0, 0], at: [74.9, -86.1], scale: [0.463, 0.533], skew: [-5.2, 172.7] },
      { show: '_5', on: [1, 1], at: [73, -90.5], scale: [0.461, 0.538], skew: [-5.9, 172] },
      { show: 'hair_bow', at: [-91.7, -25.1], scale: [1.243, 1.211], skew: [-3.9, 176.7], pivot: [0.1, -0.1] },
    ],
  },

  nvi34leg: {
    layers: [
      { show: 'llggsss', at: [20.1, 29.2], scale: 1.07, turn: -2.2, pivot: [-10.2, 21.2] },
      { show: 'llggsss', at: [-10.1, 26], turn: -6.2, pivot: [4.3, 23.4] },
      { show: 'B_leg3copy', held: 1, at: [-29.7, 22.3], scale: [1.229, 1.16], turn: 23 },
      { show: 'B_leg3copy3', held: 1, at: [16.7, 30], scale: [1.255, 1.147], turn: 17.3 },
      { show: '_30', at: [-41, -68], scale: 0.5 },
    ],
  },
}
