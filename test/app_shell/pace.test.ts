/*
 * Plays simulated frames on devices of different speed and checks when Pace coarsens or refines
 * the canvas. The frame lengths depend on the halvings in force, so a coarser canvas feeds back
 * into the frames after it, and the expected lists hold the halvings after each change.
 */
import { expect, test } from 'vitest'
import { Pace } from '../../src/app_shell/pace'

/** Plays for some seconds on a device, and tells each change of the canvas. It can be halved three times. */
function changes(seconds: number, frameLength: (halvings: number, time: number, frame: number) => number) {
  const pace = new Pace()
  const seen: number[] = []
  for (let time = 0, frame = 0; time < seconds * 1000; frame++) {
    // Asked for before pace.frame may change the halvings: in the storm a frame takes 120 ms on
    // the fine canvas and 30 at two halvings.
    const length = frameLength(pace.halvings, time, frame)
    time += length
    if (pace.frame(length, 3)) seen.push(pace.halvings)
  }
  return seen
}

test.each<[string, Parameters<typeof changes>[1], number[]]>([
  ['saves power with 30 frames a second', () => 33.4, []],
  ['stumbles now and then', (_halvings, _time, frame) => (frame % 30 < 3 ? 300 : 17), []],
  ['was put away for a while', (_halvings, _time, frame) => (frame === 9 ? 20_000 : 17), []],
  ['is too slow for a storm', (halvings, time) => (time < 3000 ? 120 / 2 ** halvings : 17), [2, 1, 0]],
  ['saves power, and is too slow for a storm', (halvings, time) => (time > 500 && time < 3000 && !halvings ? 67 : 33.4), [2, 1, 0]],
  ['only just keeps up on the coarser canvas', (halvings, _time, frame) => (halvings ? [17, 33][frame % 2]! : 50), [2]],
  ['is too slow for anything', () => 90, [2, 3]],
])('a device that %s', (_device, frameLength, expected) => {
  expect(changes(60, frameLength)).toEqual(expected)
})

test('a device that is just too slow for the fine canvas tries it ever more seldom', () => {
  const tries = (seconds: number) => changes(seconds, halvings => (halvings ? 17 : 50)).filter(halvings => halvings === 0).length
  expect(tries(120)).toBeGreaterThan(1)
  // Both runs are alike for their first 300 seconds, so the difference counts the later returns to
  // the fine canvas.
  expect(tries(600) - tries(300)).toBeLessThan(3)
})
