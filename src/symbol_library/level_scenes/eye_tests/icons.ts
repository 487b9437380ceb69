// The round icons of the eye tests, in the menus on the table and on the checklist.
import { ellipse, type Layer, type Library, roundedRectangle, type SymbolRecord } from '../../../stage/symbol'
import { labelled, records } from '../../families'

/** A one and a two at the left of what is counted or read. */
const numberCards = (beside: Layer): Layer[] => [
  beside,
  { show: 'Bitmap155', at: [-20, -14], scale: 0.27, turn: -8, pivot: [43, 52] },
  { show: 'Bitmap156', at: [-20, 14], scale: 0.29, turn: 6, pivot: [41.5, 45.5] },
]

/**
 * Pictures without their round ground, placed about the middle of the icon. "satisfies" checks the
 * layers but keeps the exact names, on which the keyof in Icon depends.
 */
const emblems = {
  test_iconn_2_1_1: [{ show: 'BT002', at: [2, -1], scale: 0.495, pivot: [63.5, 59] }],
  test_iconn_3_1_1: [{ show: 'BT03', at: [0, -1], scale: 0.52, pivot: [69, 52] }],
  livelyShapes: [{ show: 'Bitmap149', at: [0, -1], scale: 0.6, pivot: [62.5, 48.5] }],
  test_iconn_4_1_1: [
    { show: 'Bitmap150', at: [-17, -12], scale: 0.42, turn: -10, pivot: [42, 38] },
    { show: 'Bitmap151', at: [13, 9], scale: 0.52, pivot: [43, 43.5] },
  ],
  icon_test_mirror: [{ show: 'Bitmap153', at: [0, -0.5], scale: 0.55, pivot: [57.5, 51] }],
  icon_test_number: numberCards({ show: 'Bitmap154', at: [13, -1], scale: 0.48, pivot: [45, 65] }),
  icon_test_numbercopy2: numberCards({ show: 'Bit234map3', at: [15, 0], scale: 0.39, pivot: [62.5, 65] }),
  icon_test4_color: [
    { show: 'Bitmap151', at: [-24, -36], scale: 0.56 },
    { show: 'Bitmap157', at: [-24, -7], scale: 0.86 },
  ],
  eyeDropsCard: [
    { show: 'cloth_01', at: [0, 16], scale: 0.34 },
    { show: 'Bit45map3', at: [4, -5], scale: 0.24, turn: -25, pivot: [68, 136] },
  ],
} satisfies Record<string, readonly Layer[]>

/**
 * One entry yields two symbols: the icon itself, and the swollen look that it shows by the name in
 * "over".
 */
interface Icon {
  card: keyof typeof emblems
  /** Under the pointer it shows this one instead. */
  livelier?: keyof typeof emblems
  /** The name of its look under the pointer, with the caption. */
  over: string
  caption: string
  /** Its label when there is nothing more to do behind it. */
  done: string
}

const captioned = (words: string): Layer[] => {
  // The width is reckoned from the number of letters, not measured: "Shapes" gets 26 + 8.4 * 6 =
  // 76.4. A caption must stay on one line, since the height is fixed.
  const width = 26 + 8.4 * words.length
  // The label spans y -82 to -58. A disc of radius 49, swollen by 1.1 and lifted by 3, reaches up
  // to about -56.9, so the two just clear each other.
  return [
    { draw: { path: roundedRectangle(-width / 2, -82, width, 24, 12), fill: '#2F7FD6', stroke: '#fff', width: 2 } },
    { write: { words, size: 17, colour: '#fff', align: 'center' }, at: [0, -64] },
  ]
}

/**
 * Each key and each "over" becomes a symbol name, so none may repeat another or the name of an
 * emblem.
 */
const tests: Readonly<Record<string, Icon>> = {
  icon_test2: { card: 'test_iconn_2_1_1', over: 'test_iconn_2_2', caption: 'Eye machine', done: 'eyeDropDone' },
  icon_test3: {
    card: 'test_iconn_3_1_1',
    livelier: 'livelyShapes',
    over: 'test_iconn_3_2',
    caption: 'Shapes and fingers',
    done: 'shapeNumDone',
  },
  icon_test4: { card: 'test_iconn_4_1_1', over: 'test_iconn_4_2', caption: 'Numbers and colors', done: 'numberColorDone' },
  shap_sy: { card: 'icon_test_mirror', over: 'icon_test_mirrorcopy', caption: 'Shapes', done: 'shapeDone' },
  num_sy: { card: 'icon_test_number', over: 'icon_test_numbercopy3', caption: 'Numbers', done: 'numberDone' },
  num_sycopy: { card: 'icon_test_numbercopy2', over: 'icon_test_numbercopy', caption: 'Numbers', done: 'visualNumDone' },
  colour_sy: { card: 'icon_test4_color', over: 'icon_test4_colorcopy', caption: 'Colors', done: 'colorDone' },
}

/**
 * The label of the finished look differs from test to test, hence the computed key. Its white veil
 * pales the card, and the tick comes after the veil so that it stays bright.
 */
const icon = ({ card, over, done }: Icon): SymbolRecord =>
  labelled({
    normal: { show: card },
    over: { show: over },
    [done]: [{ show: card }, { draw: { path: ellipse(0, 0, 49), fill: '#fff', alpha: 0.72 } }, { show: 'rightsign' }],
  })

/**
 * Without a livelier picture the card itself swells. The caption is a layer of its own, so it is
 * neither turned nor enlarged.
 */
const swollen = ({ card, livelier = card, caption }: Icon): SymbolRecord => ({
  layers: [{ show: livelier, at: [0, -3], scale: 1.1, turn: -10 }, ...captioned(caption)],
})

/**
 * The ground comes first in the list, so that the emblem lies on it.
 */
const cards = records<readonly Layer[]>(emblems, emblem => ({ layers: [{ show: 'BT01', at: [-49, -49], scale: 0.485 }, ...emblem] }))

export const icons: Library = {
  ...cards,
  ...records(tests, icon),
  ...Object.fromEntries(Object.values(tests).map(test => [test.over, swollen(test)])),
}
