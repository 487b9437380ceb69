import type { Library } from '../../stage/symbol'

export const rabbitParts: Library = {
  Mc_Rabbit_ear: { layers: [{ show: 'bny', at: [0, -58], scale: 0.821 }] },
  Mc_Rabbit_teal: { layers: [{ show: 'bnyt', at: [-11, -16], scale: 0.748 }] },
  Mc_rabbit_arm: { layers: [{ show: 'bnyhhh', at: [-13, -20], scale: 0.836 }] },
  Mc_Rabbit_bodycopy: { layers: [{ show: 'bnyy_1', at: [-52, -36], scale: 0.741 }] },
  Mc_Rabbit_bodycopy2: { frames: 2, layers: [{ show: 'Bitmap16', at: [-65, -43], scale: 0.608 }] },
  Mc_Rabbit_frontleg: { frames: 8, layers: [{ show: 'bnyyl', at: [-18.4, -18], scale: 0.75, on: [0, 0] }] },
  Mc_Rabbit_back_leg: { frames: 3, layers: [{ show: 'bnybk', at: [-24, -27.8], scale: 0.75, on: [0, 0] }] },
  Mc_Rabbit_body: { frames: 4, layers: [{ show: 'bnyy', at: [-60, -39.3], scale: 0.741, on: [0, 1] }] },
  Mc_Rabbit_face: { frames: 4, layers: [{ show: 'bnyh', at: [-46.8, -42.6], scale: 0.82 }] },
  Mc_Rabbit_lip: { frames: 9, layers: [{ show: 'Bitmap15', at: [-17, -11], scale: 0.52, on: [0, 0] }] },
  Mc_Rabbit_eyes1looktibo_R: {
    frames: 40,
    layers: [
      { show: 'bni_1', at: [-2.7, -14], scale: 0.526, skew: [0, 180] },
      { show: 'catib1', at: [-30, -3], scale: 0.359 },
    ],
  },
  Mc_Rabbit_eyes1looktibo_L: {
    frames: 40,
    layers: [
      { show: 'bni_1', at: [1, -14], scale: 0.526 },
      { show: 'catib1', at: [6, -3], scale: 0.359 },
    ],
  },
  Mc_rabbit_normal: {
    frames: 25,
    layers: [
      { show: 'Mc_Rabbit_frontleg', held: 0, at: [-39.6, 72.3], turn: 13.8 },
      { show: 'Mc_Rabbit_teal', at: [70.5, 19.5], scale: 0.95 },
      { show: 'Mc_Rabbit_back_leg', held: 0, at: [8.1, 53] },
      { show: 'Mc_Rabbit_body', held: 0, at: [9.1, 43.4] },
      { show: 'Mc_Rabbit_ear', at: [-43.3, -31.8], scale: 0.931, skew: [11.1, -168.9] },
      { show: 'Mc_Rabbit_face', held: 0, at: [-27.1, -8.5] },
      { show: 'Mc_Rabbit_eyes1looktibo_L', held: 0, at: [-33.5, -18.3] },
      { show: 'Mc_Rabbit_eyes1looktibo_R', held: 0, at: [-33.5, -18.3] },
      { show: 'Mc_Rabbit_lip', held: 0, at: [-39.6, 14.2] },
      { show: 'Mc_Rabbit_ear', at: [-12.7, -31.8], scale: 1.02 },
      { show: 'Mc_Rabbit_frontleg', held: 0, at: [-9.1, 77.6], turn: 4 },
      { show: 'Mc_Rabbit_back_leg', held: 0, at: [38.1, 59] },
    ],
  },
}
