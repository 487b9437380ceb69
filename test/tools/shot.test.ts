// The contact sheet shows what is asked for, and tells what it cannot show.
import { expect, test } from 'vitest'
import { type Library, rectangle } from '../../src/stage/symbol'
import { stop } from '../../src/stage/verbs'
import { captionOf, momentsOf } from '../../tools/look/moments'
import { contactSheet } from '../../tools/look/sheet'
import { missingIn } from '../../tools/look/view'

const red = (x: number, y: number, width: number, height: number) => ({ path: rectangle(x, y, width, height), fill: '#f00' })

const library: Library = {
  scene: { layers: [{ draw: { path: rectangle(-300, -300, 1400, 1100), fill: '#00f' } }, { draw: red(0, 0, 800, 480) }] },
  walker: { frames: 11, layers: [{ draw: red(0, 0, 10, 10), keys: { 10: { at: [100, 0] } } }], scripts: { 0: stop } },
  room: { frames: 2, layers: [{ show: 'walker' }, { show: 'wall' }, { show: 'shelf', on: [1, 1] }] },
  shelf: { layers: [{ show: 'bok' }] },
  sign: { layers: [{ draw: red(0, 0, 60, 60) }], trueForm: true },
}

test.each([
  ['5', ['5']],
  ['normal+30', ['normal+30']],
  ['0..10/4', ['0', '4', '8']],
  ['0+1..2', ['0+1', '0+2']],
  ['normal+0..6/3', ['normal', 'normal+3', 'normal+6']],
  ['nromal+3', []],
  ['0..6/0', []],
])('"%s" asks for %j', (word, captions) => {
  expect(momentsOf(word, { normal: 0 }).map(captionOf)).toEqual(captions)
})

test('of a scene it shows the stage from corner to corner, and no more', () => {
  const sheet = contactSheet(library, [{ symbol: 'scene', at: 0, ticks: 0 }], { size: 800 })
  const { data } = sheet.getContext('2d').getImageData(0, 0, 800, 480)
  expect(data.every((value, i) => value === [255, 0, 0, 255][i % 4])).toBe(true)
})

test('a square sign is square in a cell of any shape', () => {
  const context = contactSheet(library, [{ symbol: 'sign', at: 0, ticks: 0 }], { size: 200, scale: 1 }).getContext('2d')
  const redIn = (width: number, height: number) =>
    context.getImageData(100, 38, width, height).data.filter((value, i) => i % 4 === 0 && value === 255).length
  expect([redIn(100, 1), redIn(1, 38)]).toEqual([30, 30])
})

test('on a strip what moves is seen to move', () => {
  const cells = momentsOf('0..10/5').map(moment => ({ symbol: 'walker', ...moment }))
  const context = contactSheet(library, cells, { size: 130, scale: 1 }).getContext('2d')
  const firstRed = (cell: number) => (context.getImageData(130 * cell, 13, 130, 1).data.indexOf(0) - 1) / 4
  expect([0, 1, 2].map(firstRed)).toEqual([10, 60, 110])
})

test('it names what is missing, also deep inside and on a later frame', () => {
  expect(missingIn('room', library, new Set(['wall']))).toEqual(['shelf shows "bok", which is no symbol and no picture.'])
})
