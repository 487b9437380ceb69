// Where the next level plays: each picture covers the whole stage, with something to spare.
import type { Library } from '../../stage/symbol'

export const levelPictures: Library = {
  level_info_2: { layers: [{ show: 'step_3_apk_bg', at: [-412, -231], scale: 1.02 }] },

  // The clinic with its door closed and the chair waiting.
  level_info_3: {
    layers: [
      { show: 'step_3_apk_bg', at: [-413, -259], scale: 1.03 },
      { show: '_93', at: [0.4, -209.1], scale: 0.95 },
      { show: '_94', at: [11.7, -197.7], scale: [0.996, 0.95] },
      { show: '_88', at: [-225, -101], scale: 1.19 },
      { show: '_66', at: [-460.3, 122.4], scale: [1.169, 1.177], skew: [1.1, 0] },
    ],
  },

  // The room at home. The bed would stand behind the text.
  level_info_4: {
    layers: [
      { show: 'step_6_apk_bg', at: [-406, -232] },
      { show: 'window', at: [-250.9, -60.7] },
      { show: 'BathroomDoor', at: [332.2, -67.9] },
      { show: 'Tv_table_01', at: [-218.5, 270.1] },
      { show: 'ball', at: [45.4, 191.6] },
    ],
  },
}
