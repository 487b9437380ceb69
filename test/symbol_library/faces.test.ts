import { expect, test } from 'vitest'
import { mouthOf } from '../faces'
import { watch } from './watch'

test.each([
  ['Mc_BNstanding_step1', 'normal', 'tense', 'sobbing'],
  ['Mc_BabystndFstep1', 'normal', 'tense', 'sobbing'],
  ['Mc_BN_level3sittingcopy', 'normal', 'waterInEyes', 'eyeDropAnim'],
  ['Mc_momstp2', 'normal', 'ExpTenselPaper', 'tense'],
  ['doctor_standing_step3', 'normal', 'tense', 'ExpTensePad'],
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

test('after the lollipop, too, Nuvi is tense bit by bit, but in a cheer she laughs at once', () => {
  const { clip, during } = watch('Mc_BN_level2sitting')
  const mouths = ['eatLollipop', 'ExpTenseChair', 'yeahAnim'].map(label => {
    clip.stopAt(label)
    during(1)
    return mouthOf(clip)
  })
  expect(mouths).toEqual([undefined, 'straight', undefined])
})
