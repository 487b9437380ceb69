// Things for the rooms.
import { ellipse, type Library, mirrored, rectangle, touchShape } from '../../stage/symbol'
import { answerAsOne, stop } from '../../stage/verbs'
import { pieces, pulse, records } from '../families'

const touchArea = (...box: Parameters<typeof touchShape>) => ({ layers: [{ draw: touchShape(...box) }], scripts: { 0: answerAsOne } })

export const things: Library = {
  ...pieces({
    // Running water. The stream of the shower is drawn instead.
    Symbol14: { show: 'Bitmap68', at: [-17.1, -10.3], scale: 0.67 },
    Symbol15: { show: 'Bitmap69', at: [-18, -10] },
    // A second bottle of hand wash, and a blue patch.
    handwashcopy2: { show: '_53', at: [-50, -98], scale: [0.771, 0.766] },
    dfdffrswappur: { draw: { path: rectangle(0, 0, 106, 72.1), fill: '#0066CC' } },
    // A strip to lie over a question. Its letters are uncovered one by one instead.
    mask_patch: { show: 'Bitmap185', at: [-172, -8] },
    // The clear outline of a colour on its board, and a faint dot for the point at which the marker aims.
    dfdsfdsfdhicolr: { draw: { path: rectangle(-29.5, -27.2, 59, 54.5), fill: '#666', alpha: 0 } },
    fgfdgfdgfhit: { draw: { path: rectangle(-2.5, -2.5, 5, 5), fill: '#000', alpha: 0.047 } },
    // An empty thought cloud, the swing, and the cat's face.
    hintshapecopy: { show: '_43', at: [95.7, -81], scale: 0.747, skew: mirrored },
    nvi_step1_swingcopy: { show: 'nvi_step1_swingcopy3' },
    catfacecopy: { show: 'catface' },
    // A flower of the bedspread, and the grain of the bed's wood.
    sunflorwe_bedggdg: {
      draw: {
        path: ellipse(12.4, 3.4, 3.4) + ellipse(12.4, 10.9, 3.4) + ellipse(5, 7.1, 5, 3) + ellipse(19.8, 7.1, 5, 3),
        fill: '#FFDE43',
      },
    },
    woodetesture: {
      draw: [
        { path: rectangle(0, -0.1, 214.4, 122.1), fill: '#fff' },
        { path: 'M0 20Q107 8 214 20V26Q107 14 0 26zM0 62Q107 50 214 62V67Q107 56 0 67z', fill: '#957676' },
        { path: 'M0 40Q107 52 214 40V45Q107 58 0 45zM0 92Q107 104 214 92V97Q107 110 0 97z', fill: '#AF7676' },
      ],
    },
  }),
  // A second torch. On frame 1 it glows.
  torch_01drag: {
    frames: 2,
    layers: [
      { show: 'Bitmap126', on: [1], at: [-250, -181], scale: 0.5 },
      { show: '_65', at: [-108, -66] },
    ],
    scripts: { 0: stop },
  },
  // The large icons of the eye tests, pulsing.
  ...records({ test_iconn_2_1: 'test_iconn_2_1_1', test_iconn_3_1: 'test_iconn_3_1_1', test_iconn_4_1: 'test_iconn_4_1_1' }, show =>
    pulse({ show }, 21, 1.1),
  ),
  // For the girl, between her limbs too, and for the hand shower.
  hitnuvi1: touchArea(-87.6, -107.3, 159.2, 208.5),
  xdfdfdsfds: touchArea(-68, -50.8, 153.4, 116.7),
  starw3q5352: { layers: [] },
}
