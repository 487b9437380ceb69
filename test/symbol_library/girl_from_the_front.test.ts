/*
 * Examines poses and eyes from their recorded layers alone, without putting them on a stage or
 * letting time pass. For the arms it traces one joint through each of the two parts that meet
 * there and measures how far they drift apart. For the eyes it lists which pictures are on at each
 * frame.
 */
import { expect, test } from 'vitest'
import type { Point } from '../../src/stage/symbol'
import { timelineOf } from '../../src/stage/timeline'
import { library } from '../../src/symbol_library'
import { trace } from '../../src/symbol_library/stances'

/** Where a point of each layer that shows the symbol stands, on every frame. */
function path(pose: string, symbol: RegExp, point: Point) {
  const { frames = 1, layers } = library[pose]!
  return layers.filter(({ show = '' }) => symbol.test(show)).map(layer => trace(layer, point, frames))
}

/**
 * Compares the first layer of one kind with the first of the other, the second with the second,
 * frame by frame. The layers of both arms must therefore be listed in the same order.
 */
const farthest = (ones: Point[][], others: Point[][]) =>
  Math.max(...ones.flatMap((one, arm) => one.map(([x, y], frame) => Math.hypot(x - others[arm]![frame]![0], y - others[arm]![frame]![1]))))

test.each([
  'BN_Normalbagstep1',
  'BN_sobbagstep1',
  'BN_Laughstep1',
  'BN_Normalbag_skipping',
  'BN_step4_dance',
  'BN_clap_redeye',
  'BN_sit_tense_eye_rubcopy',
  'BNhurry',
  'BN_sit_tense_eye_doc_dont_rub',
  'BN_tense_red_eye_loly',
  'BN_say_no',
  'BN_step_3_hifi',
  'BN_tense_red_eyefocussday',
])('in %s her arms hold together at the elbow and at the wrist, also on the way', pose => {
  // Each pair gives the same joint twice, once in the coordinates of either part.
  const elbows = [path(pose, /^BNarm1copy/, [3.6, 16.1]), path(pose, /^BNhand1copy2/, [-0.1, -26.7])] as const
  const wrists = [path(pose, /^BNhand1copy2/, [6.7, 19.3]), path(pose, /^BNpam/, [6.3, -14.2])] as const
  expect(farthest(...elbows)).toBeLessThan(5)
  expect(farthest(...wrists)).toBeLessThan(5)
})

test.each([
  ['BNeyetense_red_eye', 73, [4, 7, 10]],
  ['BNeyesob', 40, [3, 5, 8]],
])('%s blinks once in %i frames, and shows no iris while it is shut', (symbol, frames, [half, closed, open]) => {
  const names: Record<string, string> = { _7: 'open', _9: 'half', _11: 'closed', _01: 'iris' }
  const { layers } = timelineOf(library[symbol]!)
  const seen = Array.from({ length: frames }, (_, frame) => {
    const shown = layers.filter(({ on }) => !on || on[frame]).map(({ layer }) => names[layer.show!])
    // Both eyes show the same pictures, so the set leaves each name once, and sorting makes the
    // text independent of the layer order.
    return [...new Set(shown.filter(Boolean))].sort().join(' ')
  })
  // The three numbers are the first frames of each state. With [4, 7, 10] the eyes are open on 0
  // to 3, half shut on 4 to 6, closed on 7 to 9 and open again from 10.
  expect(seen).toEqual(seen.map((_, frame) => (frame < half! || frame >= open! ? 'iris open' : frame < closed! ? 'half iris' : 'closed')))
})
