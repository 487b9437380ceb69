import { expect, test } from 'vitest'
import { type Layer, type Library, rectangle } from '../../src/stage/symbol'
import { differences } from '../../tools/changed/differences'

const hands = { frames: 2, layers: [{ show: 'open', on: [0, 0] } satisfies Layer, { show: 'fist', on: [1] } satisfies Layer] }
const hand: Layer = { show: 'hands', held: 0, at: [10, 0] }
const dress: Layer = { show: 'dress' }
const girl = (...layers: Layer[]): Library => ({ hands, girl: { frames: 5, layers } })

test.each<[string, Library, string | undefined]>([
  ['the same, written otherwise', girl(dress, { show: 'open', at: [20, 0], pivot: [10, 0], turn: 360 }), undefined],
  ['a late movement', girl(dress, { ...hand, keys: { 3: {}, 4: { at: [12, 0] } } }), 'frame 4, open has moved by 2.0'],
  ['a place that is no number', girl(dress, { ...hand, turn: Number.NaN }), 'frame 0, open has moved by NaN'],
  ['another frame of a sheet', girl(dress, { ...hand, keys: { 2: { held: 1 } } }), 'frame 2, fist in place of open'],
  ['another order', girl(hand, dress), 'frame 0, open in place of dress'],
  ['a part that goes', girl(dress, { ...hand, on: [0, 2] }), 'frame 3, open is missing'],
  ['a fainter clip', girl(dress, { ...hand, alpha: 0.5 }), 'frame 0, open has another opacity'],
  ['a mask on a clip', girl(dress, { ...hand, mask: rectangle(0, 0, 5, 5) }), 'frame 0, open has another mask'],
  ['a filter on a clip', girl(dress, { ...hand, filter: { colour: '#f00' } }), 'frame 0, open has another filter'],
  ['another length', { hands, girl: { frames: 6, layers: [dress, hand] } }, '6 frames in place of 5'],
  ['a lost symbol', { hands }, 'is gone'],
])('the list of changed symbols tells of %s', (_, after, told) => {
  expect([...differences(girl(dress, hand), after)]).toEqual(told ? [['girl', told]] : [])
})
