/*
 * Plays five figures tick by tick and asks `frowns` after each tick whether the drawn face frowns.
 * Each figure goes through a smile, a frowning pose and a second frowning pose on one clip, so the
 * order of the three matters.
 */
import { expect, test } from 'vitest'
import { frowns } from '../faces'
import { watch } from './watch'

const [never, atOnce] = [false, true].map(frowning => Array(12).fill(frowning))
/**
 * Eight ticks without a frown, then four with one, as the index counts from 0.
 */
const afterAMoment = atOnce!.map((_, tick) => tick >= 8)

test.each([
  ['Mc_BNstanding_step1', 'watch', 'tense', 'sobbing'],
  ['Mc_BabystndFstep1', 'watch', 'tense', 'sobbing'],
  ['Mc_BN_level2sitting', 'eatLollipop', 'ExpTenseChair', 'lookAtDocFrSit'],
  ['Mc_momstp2', 'normal', 'ExpTenselPaper', 'tense'],
  ['doctor_standing_step3', 'normal', 'tense', 'ExpTensePad'],
])('%s does not frown at once after a smile, and goes on frowning from then on', (figure, smiling, frowning, frowningToo) => {
  const { clip, during } = watch(figure)
  const at = (label: string) => {
    clip.stopAt(label)
    return atOnce!.map(() => {
      during(1)
      return frowns(clip)
    })
  }
  // The second round enters the smile out of a frown, which shows that a smile clears the frown at
  // once.
  for (const _ of [1, 2]) expect([at(smiling), at(frowning), at(frowningToo)]).toEqual([never, afterAMoment, atOnce])
})
