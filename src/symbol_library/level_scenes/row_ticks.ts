// The box before a row of a list and the tick that pops into it: on the checklist of level 4 and the precaution list of level 5.
import type { Library, SymbolRecord } from '../../stage/symbol'
import { answerAsOne, call, stop } from '../../stage/verbs'
import { pieces } from '../families'
import { popIn } from '../pop_in'

/** Empty at "normal". At "tickAnim" the tick pops in and calls back; at the label `ticked` it stands there and calls nobody. */
export const rowTick = (ticked: string): SymbolRecord => ({
  frames: 3,
  labels: { normal: 0, tickAnim: 1, [ticked]: 2 },
  layers: [
    { show: 'Symbol16', at: [-0.5, 0], alpha: 0.199, keys: { 1: { alpha: 1 } } },
    { show: 'rightsign_1lastlevelcopy', on: [1], at: [0, -3.1], scale: 0.499, turn: 9.2, keys: { 2: { held: 15 } } },
  ],
  scripts: { 0: [stop, answerAsOne] },
})

export const rowTicks: Library = {
  tick_01: rowTick('endLabFTxt'),
  // It does not say which row it is in: the level knows which one it has sent to "tickAnim".
  rightsign_1lastlevelcopy: {
    frames: 16,
    layers: [popIn({ show: 'rightsign' }, { from: { at: [0.3, 17.7] }, hop: 3.5 })],
    scripts: { 15: [stop, call('tickAnimDone')] },
  },
  ...pieces({
    rightsign: { show: 'Bitmap152_1', at: [-30, -26], scale: 0.5 },
    Symbol16: { show: '_109', at: [-11.5, -10] },
  }),
}
