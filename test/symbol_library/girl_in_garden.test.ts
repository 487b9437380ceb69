/*
 * Sets the garden figures to a pose, lets ticks pass and compares what is heard, and when, with
 * what the story expects. A figure first gets one tick in `standing`, so the ticks named here
 * count from the change of pose. The last tests look at what carries over from one pose to the
 * next: the place of the swing and the sounds still playing.
 */
import { expect, test } from 'vitest'
import { watch } from './watch'

/** The figure has had its first tick. */
function standing(symbol: string) {
  const watched = watch(symbol)
  watched.during(1)
  // Forgets the sounds stopped while the figure was set up, so that only later ones are counted.
  watched.stopped.length = 0
  return watched
}

// The story of the garden hangs on these: each pose speaks or sounds, and tells the game when it is over.
test.each([
  ['Mc_BabystndFstep1', 'kiteTalk', 78, ['12 HiBunnyletsflythekite', '77 kiteTalkDone']],
  ['Mc_BabystndFstep1', 'rabUpKite', 32, ['9 KiteThrowTwo', '31 rabUpKiteDone']],
  ['Mc_BabystndFstep1', 'eyeRubAnim', 100, ['26 eyeRubAnimDone']],
  ['Mc_BabystndFstep1', 'momCall', 59, ['13 CallMomSound', '58 momCallDone']],
  ['Mc_BabystndFstep1', 'dueToTalk', 95, ['12 Iamhavingirritationinmyeyes', '94 dueToTalkDone']],
])('%s at "%s"', (symbol, label, length, expected) => {
  const { clip, during } = standing(symbol)
  clip.stopAt(label)
  expect(during(length)).toEqual(expected)
})

test('she skips four times, then tells the game once and skips on', () => {
  const { clip, during } = standing('Mc_BNstanding_step1')
  clip.stopAt('ropeAnim')
  // 300 ticks are nearly three times as long as the callback takes, so a repeat would be caught.
  expect(during(300).filter(line => line.endsWith('Done'))).toEqual(['103 ropeAnimDone'])
})

test('the girl on the swing calls once, after the third time, and swings on', () => {
  const { clip, during } = standing('tree_2')
  clip.stopAt('swingAnim')
  expect(during(300).filter(line => line.endsWith('Done'))).toEqual(['116 swingAnimDone'])
})

test('taken from her game, she goes on from where the swing is, and swings out', () => {
  const { clip, ticks } = standing('tree_2')
  clip.stopAt('swingAnim')
  ticks(7)
  const seatOf = (swing: string) => clip.part(swing).children[1]!.x
  // Read before the pose changes, because afterwards another swing is shown.
  const before = seatOf('baby')
  clip.stopAt('normalSwing')
  expect(seatOf('babynormal.slowing')).toBe(before)
  // The waits add up, to 5, 45 and 85 ticks, and each time the seat is less far out to the left.
  const leftEnds = [5, 40, 40].map(wait => {
    ticks(wait)
    return Math.round(seatOf('babynormal.slowing'))
  })
  expect(leftEnds).toEqual([-78, -50, -13])
})

test('a new mood ends the sounds of the others', () => {
  const { clip, news, stopped } = standing('Mc_BabystndFstep1')
  clip.stopAt('tense')
  expect([...news, ...stopped].sort()).toEqual(['clapSND', 'crySND', 'laughSND', 'sobbingSND', 'watchSND'])
})
