// The box before a row of a list and the tick that pops into it: on the checklist of level 4 and the precaution list of level 5.
import type { Layer, Library, SymbolRecord } from '../../stage/symbol'
import { answerAsOne, call, stop } from '../../stage/verbs'
import { pieces, records } from '../families'
import { popIn } from '../pop_in'

/** It stands on frame 15. */
export const poppingTick = (on: Layer['on'] = [0]) => popIn({ show: 'rightsign', on }, { from: { at: [0.3, 17.7] }, hop: 3.5 })

/** Empty at "normal". At "tickAnim" the tick pops in and calls back; at the label `ticked` it stands there and calls nobody. */
export const rowTick = (ticked: string, tick = 'rightsign_1lastlevelcopy'): SymbolRecord => ({
  frames: 3,
  labels: { normal: 0, tickAnim: 1, [ticked]: 2 },
  layers: [
    { show: 'Symbol16', at: [-0.5, 0], alpha: 0.199, keys: { 1: { alpha: 1 } } },
    { show: tick, on: [1], at: [0, -3.1], scale: 0.499, turn: 9.2, keys: { 2: { held: 15 } } },
  ],
  scripts: { 0: [stop, answerAsOne] },
})

/** It does not say which row it is in: the level knows which one it has sent to "tickAnim". */
const tickThatCalls = (callback: string): SymbolRecord => ({ frames: 16, layers: [poppingTick()], scripts: { 15: [stop, call(callback)] } })

/** The rows of the checklist after the first, and their ticks. */
const testRows = {
  tick_01copy: 'rightsign_1lastlevelcopy2',
  tick_01copy2: 'rightsign_1lastlevelcopy3',
  tick_01copy3: 'rightsign_1lastlevelcopy4',
  tick_01copy4: 'rightsign_1lastlevelcopy5',
  tick_01copy5: 'rightsign_1lastlevelcopy6',
}

export const rowTicks: Library = {
  // The first row of both lists.
  tick_01: rowTick('endLabFTxt'),
  rightsign_1lastlevelcopy: tickThatCalls('tickAnimDone'),
  ...records(testRows, tick => rowTick('endLabFTxt', tick)),
  ...Object.fromEntries(Object.values(testRows).map(tick => [tick, tickThatCalls('checkListMcDone')])),
  ...pieces({
    rightsign: { show: 'Bitmap152_1', at: [-30, -26], scale: 0.5 },
    Symbol16: { show: '_109', at: [-11.5, -10] },
  }),
}
