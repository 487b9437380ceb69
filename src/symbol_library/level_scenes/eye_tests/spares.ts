// Things of the eye tests that the scene does without, kept as the cheapest rows there are.
import { type Library, rectangle, rest } from '../../../stage/symbol'
import { pieces, records, secondNames } from '../../families'
import { props } from './props'
import { table } from './table'

export const spares: Library = {
  // A second table top.
  ...secondNames(table, { table_2copy4: ['table_2copy'] }),
  // The bottle and towel as a panel of the table. Nothing sends for it: the scene has a pair of its own.
  ...secondNames(props, { Eyedroppingcleaningotside: ['Eyedroppingcleaning'] }),

  // The large icons, pulsing. In their menu they stand still.
  ...records({ test_iconn_2_1: 'test_iconn_2_1_1', test_iconn_3_1: 'test_iconn_3_1_1', test_iconn_4_1: 'test_iconn_4_1_1' }, show => ({
    frames: 21,
    layers: [{ show, keys: { 10: { scale: 1.1 }, 20: rest } }],
  })),

  ...pieces({
    // The clear outline of a colour on its board, and a faint dot for the point at which the marker aims.
    dfdsfdsfdhicolr: { draw: { path: rectangle(-29.5, -27.2, 59, 54.5), fill: '#666', alpha: 0 } },
    fgfdgfdgfhit: { draw: { path: rectangle(-2.5, -2.5, 5, 5), fill: '#000', alpha: 0.047 } },
  }),
  // A place among the stars of the spark that holds nothing.
  starw3q5352: { layers: [] },
}
