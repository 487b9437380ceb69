import { expect, test } from 'vitest'
import type { Layer } from '../../src/stage/symbol'
import { popIn } from '../../src/symbol_library/pop_in'
import { nodeStage } from '../../tools/look/node_stage'

const chair: Layer = { show: 'chair', name: 'chair', at: [10, 20], scale: 2 }
const rises = popIn(chair, { from: { at: [10, 200], alpha: 0 }, hop: 12, until: 17, gone: 23 })

test.each([
  ['starts small where it comes from', rises, 0, [200, 0.4, 0.4, 0]],
  ['shoots above its place, stretched', rises, 7, [8, 1.86, 2.24, 1]],
  ['falls back, squashed', rises, 11, [24, 2.24, 1.86, 1]],
  ['stands exactly as it is written', rises, 15, [20, 2, 2, 1]],
  ['waits', rises, 17, [20, 2, 2, 1]],
  ['shrinks straight back', rises, 20, [110, 1.2, 1.2, 0.5]],
  ['is gone', rises, 24, null],
  ['stays if it is not to go', popIn(chair), 24, [20, 2, 2, 1]],
  ['may be later, and squashed first', popIn(chair, { stands: 16, wideFirst: true }), 8, [20, 2.24, 1.86, 1]],
  ['keeps keys of its own', popIn({ ...chair, keys: { 7: { alpha: 0.5 } } }), 7, [20, 1.86, 2.24, 0.5]],
])('what pops in %s', (_, layer, frame, expected) => {
  const clip = nodeStage({ room: { frames: 25, layers: [layer] } }).create('room')
  clip.stopAt(frame)
  const { present, y, scaleX, scaleY, alpha } = clip.part('chair')
  expect(present ? [y, scaleX, scaleY, alpha].map(value => Number(value.toFixed(3))) : null).toEqual(expected)
})
