import type { Library } from '../../stage/symbol'

export const catParts: Library = {
  catface: { layers: [{ show: '_530', at: [-54, -49], scale: 0.431 }] },
  catbodystand: { layers: [{ show: '_0560', at: [-35, -20], scale: 0.348 }] },
  catbackleg: { layers: [{ show: '_0540', at: [-13.3, -15.1], scale: [0.179, 0.191], turn: -3.2 }] },
  catlegstand: { layers: [{ show: '_0550', at: [-11, -13], scale: 0.149 }] },
  cattealstan: { layers: [{ show: '_0570', at: [0, -75], scale: 0.388 }] },
  Symbol0140: { layers: [{ show: '_393', at: [-7, -4.3], scale: 0.11 }] },
  Symbol090: { layers: [{ show: '_393', at: [-6.3, -3.9], scale: 0.099 }] },
  Symbol070: { layers: [{ show: '_382', at: [-6.9, -6.6], scale: [0.15, 0.144] }] },
  Symbol020: {
    layers: [
      { show: '_394', at: [-22, 8.3], pivot: [76, 62], scale: 0.232, skew: [-10, 170] },
      { show: '_394', at: [14.8, 1.6], pivot: [76, 62], scale: 0.25, turn: -10 },
    ],
  },
  catlip: { frames: 8, layers: [{ show: '_0520', at: [-9.7, -5.8], scale: [0.198, 0.195], on: [0, 0] }] },
  cateye: {
    frames: 43,
    layers: [
      { show: 'Symbol020' },
      { show: 'Symbol070', at: [-22, 8.3] },
      { show: 'Symbol070', at: [14.8, 1.6], scale: 1.104 },
      { show: 'Symbol090', at: [-25.1, -8] },
      { show: 'Symbol0140', at: [11.8, -14.9] },
    ],
  },
  standnormal: {
    frames: 30,
    layers: [
      { show: 'catlegstand', at: [-17.1, 56.5] },
      { show: 'catbackleg', at: [12.8, 45.3] },
      { show: 'cattealstan', at: [17.5, 26.1] },
      { show: 'catbodystand', at: [0.9, 37.4] },
      { show: 'catlegstand', at: [-1.4, 59] },
      { show: 'catbackleg', at: [30, 46.6] },
      { show: 'catface', at: [-21.5, -17.5], turn: 7.2 },
      { show: 'cateye', at: [-23.5, -6.2], turn: 7.2 },
      { show: 'catlip', held: 0, at: [-25.6, 20.3], scale: [0.974, 1.003], skew: [0, 180] },
    ],
  },
}
