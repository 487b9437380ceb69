import { expect, test } from 'vitest'
import type { Layer, Point } from '../../src/stage/symbol'
import { timelineOf } from '../../src/stage/timeline'
import { inMotion, ledBy, type Move, moving, together, trace } from '../../src/symbol_library/stances'

type Part = 'face' | 'nose' | 'hat'

/** The nose is mirrored, and this figure wears no hat. */
const body = { face: { at: [0, -10] }, nose: { at: [5, -10], skew: [0, 180] } } satisfies Partial<Record<Part, Layer>>
const nod = together<Part>(['face', 'nose', 'hat'], [0, 0])
const head = ledBy<Part>('face', ['nose', 'hat'])

test.each<[string, Move<Part>, Point]>([
  ['turns about the point, then moves on', nod(90, [1, 2]), [11, 6]],
  ['follows the part that leads', head({ at: [20, 0], scale: 2, turn: 90 }), [20, 8]],
  ['does one move after the other', [{ nose: { at: [7, -10] } }, [nod(0, [0, -3]), nod(90)]], [13, 6]],
])('a piece of a body %s, and comes back to rest', (_, move, there) => {
  const tipOfTheNose = trace(inMotion(body, { 1: move, 2: [] }).nose, [1, 0], 3)
  expect(tipOfTheNose.map(point => point.map(value => Number(value.toFixed(6))))).toEqual([[4, -10], there, [4, -10]])
})

test('a part that changes its look in the middle of a move goes on evenly, and keeps that look past the next key', () => {
  const mouth: Layer = { show: 'lips', held: 0, at: [0, 0] }
  const layers = moving({ mouth }, { 4: { mouth: { at: [8, 0] } }, 6: [] }, { mouth: { 2: { held: 3 } } })
  const timelines = timelineOf({ frames: 7, layers }).layers
  const seen = Array.from({ length: 7 }, (_, frame) =>
    timelines.filter(({ on }) => on![frame]).map(({ layer, shows }) => `${shows![frame]} at ${trace(layer, [0, 0], 7)[frame]![0]}`),
  )
  expect(seen.flat()).toEqual(['0 at 0', '0 at 2', '3 at 4', '3 at 6', '3 at 8', '3 at 4', '3 at 0'])
})
