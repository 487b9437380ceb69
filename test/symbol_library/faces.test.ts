/*
 * Follows faces and hands from tick to tick to see that one pose leads into the next without a
 * jump. The tests send a clip to a label, let it run and read its mouth or hand after the ticks.
 * They keep using the same clip, because what a label shows at first depends on the face before
 * it. The last test only compares the symbols that two poses use.
 */
import { expect, test } from 'vitest'
import { library } from '../../src/symbol_library'
import { mouthOf } from '../faces'
import { watch } from './watch'

test.each([
  ['Mc_BNstanding_step1', 'normal', 'tense', 'sobbing'],
  ['Mc_BabystndFstep1', 'normal', 'tense', 'sobbing'],
  ['Mc_BN_level3sittingcopy', 'normal', 'waterInEyes', 'eyeDropAnim'],
])('%s goes from a smile to a frown and back by way of a straight mouth', (figure, smiling, frowning, frowningToo) => {
  const { clip, during } = watch(figure)
  const mouths = (label: string) => {
    clip.stopAt(label)
    const seen = Array.from({ length: 12 }, () => {
      during(1)
      return mouthOf(clip)
    })
    // Counts the ticks for each mouth, in order of first appearance, as in "straight 8,frown 4".
    return [...new Set(seen)].map(mouth => `${mouth} ${seen.filter(other => other === mouth).length}`).join()
  }
  // The third label finds a face that frowns already, so there is no straight mouth in between.
  expect([smiling, frowning, frowningToo, smiling, frowning].map(mouths)).toEqual([
    'smile 12',
    'straight 8,frown 4',
    'frown 12',
    'straight 8,smile 4',
    'straight 8,frown 4',
  ])
})

test.each([
  ['Mc_BN_level2sitting', 'eatLollipop', 124, 'ExpTenseChair', 'straight'],
  ['Mc_BN_level2sitting', 'dntTestTalk', 94, 'ExpTenseChair', 'frown'],
  ['Mc_BN_level2sitting', 'lookAtDocFrSit', 10, 'yeahAnim', undefined],
  ['Mc_BNstanding_step42', 'playWuthBall', 96, 'ExpTenseLook', 'frown'],
])('%s goes on from the face with which "%s" ends', (figure, label, ticks, next, mouth) => {
  const { clip, during } = watch(figure)
  clip.stopAt(label)
  during(ticks)
  clip.stopAt(next)
  during(1)
  expect(mouthOf(clip)).toBe(mouth)
})

test.each([
  ['Mc_BN_level3sittingcopy', 'laugh', 'expTenseRed'],
  ['Mc_BabystndFstep_4', 'laugh', 'ExpNormalGog'],
  ['mom34_sitting', 'happyLookMH', 'lookAtHSit'],
  ['doctor_standing_step3', 'laugh', 'normal'],
])('the mouth of %s closes little by little after "%s"', (figure, laughing, calm) => {
  const { clip, ticks } = watch(figure)
  const heights = (label: string) => {
    clip.stopAt(label)
    return Array.from({ length: 9 }, () => {
      ticks(1)
      return clip.search('mouth')!.box()![3]
    })
  }
  const [open] = heights(laughing)
  const closing = heights(calm)
  // Starts within half a unit of the open mouth, passes through more than two heights and is at
  // rest by the eighth tick.
  expect(closing[0]).toBeCloseTo(open!, 0)
  expect(new Set(closing).size).toBeGreaterThan(2)
  expect(closing[7]).toBe(closing[8])
})

test('her hands come down when she has clapped', () => {
  const { clip, ticks } = watch('Mc_BN_level3sittingcopy')
  const hand = () => clip.search('mouth')!.parent!.children.at(-1)!
  clip.stopAt('clap')
  ticks(50)
  let before = hand()
  clip.stopAt('expTenseRed')
  const ways = Array.from({ length: 40 }, () => {
    // Copied before the tick, which may move this same hand.
    const { x, y } = before
    ticks(1)
    before = hand()
    return Math.hypot(before.x - x, before.y - y)
  })
  expect(Math.max(...ways)).toBeLessThan(30)
})

test('a lollipop does not take the worry from her eyes', () => {
  const eyesOf = (pose: string) => library[pose]!.layers.find(({ show }) => show?.startsWith('BNeye'))!.show
  expect(eyesOf('BN_tense_red_eye_loly')).toBe(eyesOf('BN_tense_red_eye_sit'))
})
