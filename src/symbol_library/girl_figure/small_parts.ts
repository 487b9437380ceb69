// Small things of the girl, and what lies on her face: tears, water, dust, glows. The origin is the point by which a pose takes them.
import type { Library } from '../../stage/symbol'
import { pieces } from '../families'

const z = 'M-7.4 -12H7.4V-7.5L-1.5 7.5H7.4V12H-7.4V7.5L1.5 -7.5H-7.4Z'

export const smallParts: Library = pieces({
  ball_01copy: { show: 'ball_011_1', at: [-2.3, -0.9], pivot: [45.5, 40.9] },
  speedline: { show: 'Bitmap108', at: [-29, -13] },
  Mc_Baloon11: { show: 'hrt', at: [-78.4, -43.2] },
  DSDDF: { show: 'Bitmap3sss', at: [-33, -18], scale: 0.5 },

  // Tears and eye drops.
  eyedropshspe01: { show: 'SHOBINGGG', at: [-16, -10], scale: [0.301, 0.309] },
  eyedropshspe01copy: { show: 'Bitmap197', at: [-17, -11], scale: 0.5 },

  // Water from the tap.
  Symbol4: { show: 'Bitmap45', at: [-50.5, -37], scale: 0.67 },
  Symbol5: { show: 'Bitmap46', at: [-87.5, -48.5], scale: 0.634 },
  Symbol6: { show: 'Bitmap47', at: [-78.7, -80.4], scale: 0.67 },
  Symbol8: { show: 'Bitmap48', at: [-28, -10] },
  Symbol53: { show: 'Bitmap50', at: [-2, -5], scale: 0.67 },
  w1: { show: 'Bitmap49', at: [-31, -51], scale: 0.5 },
  w23: { show: 'Bitmap51', at: [-33, -30], scale: 0.5 },
  w3: { show: 'Bitmap53', at: [-37, -29], scale: 0.5 },
  w4: { show: 'Bitmap54', at: [-30, -49], scale: 0.5 },
  w5: { show: 'Bitmap52', at: [-16, -26], scale: 0.5 },

  face_dirt: { show: 'face_dirtcopy' },

  // What is wrong with her eyes, and the ear buds that take it away: clean, and used.
  Tween7: { show: 'wert', at: [-35.5, -29.5] },
  cotton_1: { show: 'Bitmap70', at: [-19, -11], scale: 0.5 },
  cotten_2: { show: 'Bitmap61', at: [-18, -10], scale: 0.5 },
  cotten_3: { show: '_3s', at: [-18, -10], scale: 0.5 },
  cotton_4: { show: '_4s', at: [-19, -12], scale: [0.502, 0.555] },

  /** One of the letters that rise while she sleeps. */
  Symbol44: { draw: { path: z, fill: '#2F6FC4' } },
  sleepGlow: { draw: { path: z, stroke: '#fff', width: 5 }, filter: { blur: [8, 8] } },
})
