// The lines and wishes of Mom and the Doctor: the story waits for their callbacks, and their words must read the right way round.
import { expect, test } from 'vitest'
import { nodeCanvas, nodeStage } from '../../tools/look/node_stage'
import { audible } from '../hearing'
import { watch } from './watch'

test.each([
  ['Mc_momstp1', 'cleanUTalk', ['15 OhYouneedtorinseyoureyes', '94 cleanUTalkDone']],
  ['Mc_momstp1', 'cleanUrEyes', ['15 Nuvirinseyoureyesproperly', '94 cleanUrEyesDone']],
  ['Mc_momstp1', 'redEyesTalk', ['54 Youreyesarestillred', '169 redEyesTalkDone']],
  ['Mc_mom_step_1in_out', 'insideAnim', ['20 AppearSound', '44 insideAnimDone']],
  ['mom34step4_standing', 'gdNightMom', ['13 GoodNightSweetie', '50 gdNightMomDone']],
  ['doctor_standing', 'hiToMom', ['6 Hidoctor', '37 hiToMomDone']],
  ['doctor_standing', 'longTalk', ['10 Nuvihasinfectioninhereyes', '88 Sheneedsanurgent', '156 longTalkDone']],
  ['doctor_standing', 'thinkAnim', ['62 thinkAnimDone']],
  ['doctor_standing', 'comeNearNuvi', ['9 comeNearNuviDone']],
  ['doctor_standing_step3', 'wellDoneSayColBox', ['6 WellDoneNuvi', '64 wellDoneSayDone']],
  ['doctor_standing_step3', 'wriringAnim', ['10 Taketheseprecaution', '143 wriringAnimDone']],
])('%s at "%s" is heard and calls back once', (figure, label, expected) => {
  const { clip, news, ticks } = watch(figure)
  clip.stopAt('blank')
  clip.stopAt(label)
  ticks(Number(expected.at(-1)!.split(' ')[0]) + 1)
  expect(news).toEqual(expected)
})

test('her prayer has words for all the time that she prays', async () => {
  expect(298 - (await audible('PrayerSound')).lastIndexOf(true)).toBeLessThan(20)
})

test('Mom waits in the house until she is sent for', () => {
  const { clip, news, ticks } = watch('Mc_mom_step_1in_out')
  clip.stopAt('blank')
  ticks(30)
  expect(news).toEqual([])
  clip.stopAt('comeInGarden')
  ticks(17)
  expect(news).toEqual(['35 AppearSound', '46 comeInGardenDone'])
})

test('the Doctor pops up in his frame, waits there with his question, and leaves', () => {
  const { clip, news, ticks } = watch('doctor_1')
  ticks(40)
  clip.part('mc').part('doc').stopAt('guessTalk')
  ticks(100)
  clip.playFrom('backToScreen')
  ticks(40)
  expect(news).toEqual(['15 bubbleDocIconDone', '48 Nameshape', '112 guessTalkDone', '146 backToScreenDone'])
  expect(clip.box()).toBe(null)
})

test('a bubble opens with the picture of its want, and calls back', () => {
  const { clip, news, ticks } = watch('Nuvihintbubble_stp1')
  ticks(5)
  expect(clip.part('hint').isShown).toBe(false)
  clip.part('hint').stopAt('wantKite')
  clip.playFrom(1)
  ticks(20)
  expect([clip.currentLabel, clip.part('hint').currentLabel, clip.part('hint').alpha]).toEqual(['canAct', 'wantKite', 1])
  expect(news).toEqual(['12 actHint_step1'])
})

test.each([
  ['left', 'right'],
  ['center', 'center'],
] as const)('words aligned %s in a mirrored figure read like words aligned %s in any other', (inMirrored, inOther) => {
  const drawn = (align: 'left' | 'center' | 'right', across: number) => {
    const stage = nodeStage({ figure: { layers: [{ write: { words: 'Oh!\nMy eyes', size: 20, align }, at: [0, 30] }] } })
    const { canvas, renderer } = nodeCanvas(800, 480)
    stage.root.add(Object.assign(stage.create('figure'), { x: 100, scaleX: across }))
    stage.draw(renderer)
    return canvas.toBuffer('image/png')
  }
  expect(drawn(inMirrored, -1).equals(drawn(inOther, 1))).toBe(true)
  expect(drawn(inMirrored, -1).equals(nodeCanvas(800, 480).canvas.toBuffer('image/png'))).toBe(false)
})
