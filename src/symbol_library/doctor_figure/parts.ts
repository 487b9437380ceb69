// What the Doctor is made of. Left and right are the viewer's.
import { pieces } from '../families'

export const doctorParts = pieces({
  dockhead: { show: '_69', at: [-74, -73], scale: 0.5 },
  docor_hairs_back: { show: 'Bitmap76', at: [-74, -33] },
  dresss: { show: 'Bitmap201', at: [-32, -69], scale: 0.336 },

  // The left arm at ease and writing, the right one at ease and with the pad.
  tchr_armcopy_146: { show: '_72', at: [-10, -3], scale: 0.49 },
  tchr_armcopy_147: { show: '_72', at: [-10, -5], scale: 0.5 },
  tchr_hand_144: { show: '_71', at: [-17, 1], scale: 0.49 },
  tchr_hand_145: { show: '_71', at: [-17, -1], scale: 0.5 },
  tchr_arm2copy_145: { show: '_74', at: [-19, -6], scale: 0.5 },
  tchr_arm2copy_146: { show: '_74', at: [-19, -7], scale: 0.5 },
  tchr_handcopy2_145: { show: '_75', at: [-16, -2], scale: 0.5 },
  tchr_handcopy2_cp: { show: '_75', at: [-17, -2], scale: 0.5 },

  docleg: { show: '_77', at: [1, 18], scale: 0.67 },
  leg2copy2: { show: '_79', at: [-23, -11], scale: 0.67 },
  cghghjjjh_16: { show: '_80', at: [-17, -18], scale: 0.67 },

  pad_01: { show: '_90', at: [-60, -39], scale: 0.67 },
  Glitterpen_17: { show: 'Bitmap83', at: [-18, -8], scale: 0.48 },
  vbcvdfgfdg: { show: '_135', at: [-259, -352], scale: 1.691 },
})
