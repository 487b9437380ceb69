// The girl's lids, irises, brows, redness and dust, each as a symbol of its own. Her poses have eyes put together by `blink` instead.
import type { Layer, Library, Point } from '../../stage/symbol'
import { records, secondNames } from '../families'
import * as front from '../girl_figure/front/eyes'
import * as threeQuarter from '../girl_figure/three_quarter/eyes'

type Placed = Layer & { at: Point }
type Pair = readonly [right: Placed, left: Placed]

const pair = (eye: (side: 'right' | 'left') => Placed): Pair => [eye('right'), eye('left')]

const open = pair(side => front.lids[side].open)
const half = pair(side => front.lids[side].half)
const closed = pair(side => front.lids[side].closed)
const irises = pair(side => ({ show: '_01', ...front.irises[side] }))
const smallIrises: Pair = [
  { ...irises[0], at: [-38, -0.2], scale: [0.204, 0.198] },
  { ...irises[1], at: [31.2, 0.1], scale: [0.204, 0.198] },
]
const redness = pair(side => ({ show: 'Bitmap19', ...front.redness[side] }))
const dirt = pair(side => front.dirt[side])
const brows = pair(side => ({ show: '_011', ...front.brows.tense[side] }))

/** Irises that stand a little nearer or further apart, as they do when she looks aside. */
const irisesApart = (width: number): Pair => [irises[0], { ...irises[1], at: [irises[0].at[0] + width, irises[1].at[1]] }]

/** The point of her face that becomes the origin of the piece, and what is in it. */
type Row = readonly [origin: Point, ...Placed[]]

const eyePiece = ([[x, y], ...layers]: Row) => ({
  layers: layers.map(layer => ({ ...layer, at: [layer.at[0] - x, layer.at[1] - y] as const })),
})

const sources = records<Row>(
  {
    // Both eyes, about the point between them.
    Symbol139: [[-3.4, 4.3], ...open],
    Symbol140: [[-3, 4.2], ...half],
    Symbol141: [[-3.4, 4.8], ...closed],
    Symbol142: [[-3.3, 9.3], ...irises],
    Symbol151: [[-3.3, 9.4], ...smallIrises],
    cfgcdfg: [[0, 0], ...dirt],
    Symbol10: [[-0.5, 8.2], ...pair(side => threeQuarter.lids[side].open)],
    Symbol12: [[-0.5, 8.1], ...pair(side => threeQuarter.lids[side].half)],
    Symbol13: [[0.7, 8.1], ...pair(side => threeQuarter.lids[side].closed)],
    Symbol17: [[0.5, 11.4], ...pair(side => threeQuarter.redness[side])],
    Symbol146: [[-1.2, 15.3], ...pair(threeQuarter.iris)],
    Symbol147: [[0.2, 14.7], ...pair(threeQuarter.iris)],

    // Both eyes, from their upper left corner.
    Symbol110: [[-49.9, -14.2], ...open],
    Symbol111: [[-48.9, -14.5], ...half],
    Symbol112: [[-48.4, -14.1], ...closed],
    Symbol81: [[-39, -22.7], ...brows],
    Symbol82: [[-41, 1], ...dirt],
    Symbol83: [[-42, -6], ...redness],
    Symbol84: [[-38, -0.2], ...irises],
    Symbol78: [
      [0, 0],
      { show: '_01', at: [2.1, 0], scale: [0.204, 0.198], skew: [6.2, 7.4] },
      { show: '_01', at: [52.7, 0.8], scale: [0.204, 0.197], skew: [10.8, 12] },
    ],
    Symbol87: [[-38, -0.2], ...irisesApart(68.4)],
    Symbol88: [[-38, -0.2], ...irisesApart(69.6)],
    Symbol90: [[-38, -0.2], ...irisesApart(70.2)],
    Symbol91: [[-38, -0.2], ...irisesApart(68.8)],

    // Her right eye.
    Symbol62: [[-39, -22.7], brows[0]],
    Symbol63: [[-42, -6], redness[0]],
    Symbol64: [[-38, -0.2], irises[0]],
    Symbol65: [[-49.9, -14.2], open[0]],
    Symbol66: [[-48.9, -14.5], half[0]],
    Symbol67: [[-48.4, -13.8], closed[0]],

    // Her left eye.
    Symbol68: [[16.6, -22], brows[1]],
    Symbol69: [[7, -6], redness[1]],
    Symbol70: [[11.4, 0], irises[1]],
    Symbol71: [[4.5, -13.9], open[1]],
    Symbol72: [[4.6, -14.4], half[1]],
    Symbol73: [[5.7, -14], closed[1]],
  },
  eyePiece,
)

export const girlEyes: Library = {
  ...sources,
  ...secondNames(sources, {
    Symbol139: ['Symbol125', 'Symbol26', 'Symbol148', 'Symbol18', 'Symbol22', 'Symbol30'],
    Symbol140: ['Symbol131', 'Symbol27', 'Symbol149', 'Symbol20', 'Symbol23', 'Symbol31'],
    Symbol141: ['Symbol138', 'Symbol28', 'Symbol150', 'Symbol19', 'Symbol24', 'Symbol32'],
    Symbol142: ['Symbol121', 'Symbol33', 'Symbol21', 'Symbol25', 'Symbol29'],
    Symbol10: ['Symbol143'],
    Symbol12: ['Symbol144'],
    Symbol13: ['Symbol145'],
    Symbol110: ['Symbol38', 'Symbol75', 'Symbol92'],
    Symbol111: ['Symbol39', 'Symbol76', 'Symbol93'],
    Symbol112: ['Symbol40', 'Symbol77', 'Symbol94'],
    Symbol81: ['Symbol34', 'Symbol80', 'Symbol101'],
    Symbol82: ['Symbol35'],
    Symbol83: ['Symbol36', 'Symbol79'],
    Symbol84: ['Symbol37', 'Symbol106', 'Symbol102'],
    Symbol87: ['Symbol85', 'Symbol105', 'Symbol103'],
    Symbol88: ['Symbol86', 'Symbol104'],
    Symbol90: ['Symbol108'],
    Symbol91: ['Symbol89', 'Symbol109', 'Symbol107'],
    Symbol69: ['Symbol74'],
  }),
}
