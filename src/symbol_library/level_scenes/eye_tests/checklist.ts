// The Doctor's list of the six tests. It lies small on the table, and comes to the front for each new tick.
import { type Layer, type Library, rest } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'

/** Two to a row. */
const cells = [
  { name: 'eyeDropMc', tick: 'tick_01', card: 'eyeDropsCard', words: 'Put in\nthe eye drops' },
  { name: 'compCheckmc', tick: 'tick_01copy', card: 'test_iconn_2_1_1', words: 'Look into\nthe machine' },
  { name: 'shapeCheckmc', tick: 'tick_01copy2', card: 'icon_test_mirror', words: 'Name\nthe shapes' },
  { name: 'numberCheckmc', tick: 'tick_01copy3', card: 'icon_test_number', words: 'Count\nthe fingers' },
  { name: 'fruitCheckmc', tick: 'tick_01copy4', card: 'icon_test4_color', words: 'Name\nthe colors' },
  { name: 'visualCheckmc', tick: 'tick_01copy5', card: 'icon_test_numbercopy2', words: 'Read\nthe numbers' },
].flatMap(({ name, tick, card, words }, i): Layer[] => {
  // The index alone sets the place: odd entries go in the right column, and each pair moves one
  // row of 131.5 down. Entry 3 gets x = 53 and top = -146 + 131.5 = -14.5, so reordering the array
  // moves the cells.
  const [x, top] = [i % 2 ? 53 : -135, -146 + 131.5 * Math.floor(i / 2)]
  // Each cell gives three layers, which flatMap puts into one flat list for the checklist to
  // spread. Only the tick has a name.
  return [
    { write: { words, size: 20, lineHeight: 19, colour: '#2A5F98', align: 'center' }, at: [x, top + 19] },
    { show: card, at: [x - 34, top + 84], scale: 0.8 },
    { show: tick, name, at: [x + 44, top + 86], scale: 1.9 },
  ]
})

/**
 * The list grows from scale 0.169 to 0.76 while the dark patch fades in, and both hold at frame
 * 16, where the first call goes out. Playing on from 17 shrinks it back by frame 23, which makes
 * the second call. On frame 24 neither layer is shown.
 */
export const checklist: Library = {
  checklist_1: {
    frames: 25,
    labels: { checkTasks: 16, halfCheckList: 17, blank: 24 },
    layers: [
      { show: 'black_patch_1', on: [1, 23], at: [292.4, -143.2], alpha: 0, keys: { 8: { alpha: 0.602 }, 16: {}, 23: rest } },
      {
        show: 'checklist',
        name: 'mc',
        on: [0, 23],
        at: [44, 44],
        scale: 0.169,
        keys: {
          8: { at: [317.1, -130.2], scale: [0.76, 0.77], skew: [1.3, -1.6] },
          12: { scale: [0.74, 0.77], skew: [-6.3, 7.1] },
          16: { scale: 0.76, skew: [0, 0] },
          23: rest,
        },
      },
    ],
    scripts: {
      0: stop,
      1: play('discriptionsound'),
      16: [stop, call('checkListMcZoomDone')],
      23: [stop, call('checkListZoomOutDone')],
      24: stop,
    },
  },
  checklist: {
    layers: [
      { show: '_102', at: [-251, -225], scale: 0.918 },
      ...cells,
      { show: 'close_b1', name: 'closeBtn', at: [154.2, -184.9], scale: 1.457 },
    ],
  },
}
