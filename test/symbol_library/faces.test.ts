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
    return [...new Set(seen)].map(mouth => `${mouth} ${seen.filter(other => other === mouth).length}`).join()
  }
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

test('a lollipop does not take the worry from her eyes', () => {
  const eyesOf = (pose: string) => library[pose]!.layers.find(({ show }) => show?.startsWith('BNeye'))!.show
  expect(eyesOf('BN_tense_red_eye_loly')).toBe(eyesOf('BN_tense_red_eye_sit'))
})
