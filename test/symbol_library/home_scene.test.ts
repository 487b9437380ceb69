// The clips of Nuvi's room, driven as the level drives them.
import { expect, test } from 'vitest'
import type { Point } from '../../src/stage/symbol'
import { library } from '../../src/symbol_library'
import { nodeStage } from '../../tools/look/node_stage'

const pad = 'preList.pad'
const card = 'testCases.choosePan'

function atHome() {
  /** Callbacks and sounds, each with the tick on which it came. */
  const heard: string[] = []
  let tick = 0
  const hear = (name: string) => void heard.push(`${name} ${tick}`)
  const stage = nodeStage(library, { call: hear, play: hear, stopSound() {} })
  const scene = stage.create('Step5')
  stage.root.add(scene)
  const ticks = (count: number) => {
    for (let i = 0; i < count; i++) {
      tick++
      stage.tick()
    }
  }
  /** What is heard in ten seconds after the deed, counted from it. */
  const after = (deed: () => void) => {
    heard.length = tick = 0
    deed()
    ticks(300)
    return [...heard]
  }
  const untouched = after(() => {})
  const ask = (question: string) => {
    scene.part('testCases').playFrom(1)
    scene.part(card).stopAt(question)
    ticks(18)
  }
  return { scene, ticks, after, ask, untouched }
}

test('nothing starts by itself, neither at first nor when the room comes back from the close-up', () => {
  const { scene, ticks, after, untouched } = atHome()
  scene.stopAt(1)
  ticks(5)
  expect([untouched, after(() => scene.stopAt(0))]).toEqual([[], []])
})

test.each([
  ['preList', 1, ['discriptionsound 0', 'preListZoomDone 15']],
  ['preList', 'midList', ['midListZoomDone 6']],
  ['testCases', 1, ['discriptionsound 3', 'testZoomDone 18']],
  ['testCases', 'testMid', ['testMidDone 9']],
  ['screenGoes', 2, ['screenChangeDone 7']],
  ['afterDay', 1, ['afterDayPatchDone 65']],
  ['afterDay', 'midDayAnim', ['midDayAnimDone 33']],
])('%s, played from %s, calls back once and rests', (path, from, heard) => {
  const { scene, after } = atHome()
  expect(after(() => scene.part(path).playFrom(from))).toEqual(heard)
})

test.each([
  ['firstText', 2, ['firstTextDone 69']],
  ['secondText', 1, ['Textreadout 0', 'secondTextDone 28']],
  ['thirdText', 1, ['Textreadout 0', 'thirdTextTextDone 29']],
  ['fourthText', 1, ['Textreadout 0', 'fourthTextDone 50']],
  ['fifthText', 1, ['Textreadout 0', 'fifthTextDone 23']],
])('the precaution %s is blank until it is typed', (name, from, heard) => {
  const { scene, after } = atHome()
  after(() => scene.part('preList').playFrom(1))
  const page = scene.part(`${pad}.${name}`)
  expect(page.box()).toBe(null)
  expect(after(() => page.playFrom(from))).toEqual(heard)
  expect(page.children.map(({ mask }) => mask).filter(Boolean)).toEqual([])
})

test.each([
  ['eyesEtchLbl', 'txt', 'eyeRubTextDone 64'],
  ['tvAwayLbl', 'txt2', 'disTvTextDone 68'],
  ['midicinAwayLbl', 'txt3', 'eyeDropTextDone 96'],
  ['gamePlayLbl', 'txt4', 'gotoBedTextDone 128'],
])('the card comes back for %s without the marks of the question before, and types it', (question, text, heard) => {
  const { scene, after, ask } = atHome()
  const marks = ['wrongMc', 'rightMc'].map(mark => scene.part(`${card}.${mark}`))
  ask('eyesEtchLbl')
  expect(after(() => marks.map(mark => mark.playFrom(1)))).toEqual(['closeAnimDone 10', 'righTickMarkDone 16'])
  after(() => scene.part('testCases').playFrom('testMid'))
  ask(question)
  expect(marks.map(mark => mark.box())).toEqual([null, null])
  expect(after(() => scene.part(`${card}.${text}`).playFrom(1))).toEqual([heard])
})

test.each<[string, Point, string[]]>([
  ['left of the slanted line, at its top', [405, 130], ['wrongHit']],
  ['right of it, at its foot', [385, 385], ['rightHit']],
  ['on Mom in her window', [190, 150], []],
])('a tap on the card %s', (_, point, answers) => {
  const { scene, ask } = atHome()
  ask('tvAwayLbl')
  expect(['wrongHit', 'rightHit'].filter(answer => scene.part(`${card}.${answer}`).hits(point))).toEqual(answers)
})

test('the bottle waits three seconds above each eye in turn, and then a tap on that eye counts', () => {
  const { scene, ticks } = atHome()
  scene.stopAt(1)
  scene.part('dropAnim').playFrom(1)
  const eyes: Record<string, Point> = { hitRightMc: [332, 283], hitLeftMc: [462, 284] }
  const offered = Array.from({ length: 430 }, () => {
    ticks(1)
    return Object.keys(eyes).find(eye => scene.part(`dropAnim.${eye}`).hits(eyes[eye]!))?.[3] ?? ' '
  })
  expect(offered.join('').trim().split(/ +/)).toEqual([...'RLRL'].map(eye => eye.repeat(90)))
})

test.each([
  [19, 'mcBttlR', 'righEyeDropDone 36'],
  [125, 'mcBttlL', 'leftEyeDropDone 35'],
])('stopped on frame %i, the bottle %s gives its drop', (frame, bottle, heard) => {
  const { scene, ticks, after } = atHome()
  scene.stopAt(1)
  scene.part('dropAnim').stopAt(frame)
  ticks(1)
  expect(after(() => scene.part(`dropAnim.${bottle}`).playFrom(1))).toEqual([heard])
})

test('the blanket draws itself up when she lies down, and is down again in the morning without a sound', () => {
  const { scene, after } = atHome()
  const bed = scene.part('bedmc')
  const empty = bed.box()
  expect(after(() => bed.stopAt('sleepLbl'))).toEqual(['subpannelgout01 2', 'bedShitUpDone 12'])
  expect([after(() => bed.stopAt('blank')), bed.box()]).toEqual([[], empty])
})

test.each([
  ['paperLbl', 0, 'prePaperMc'],
  ['switchLbl', 0, 'remoteMc'],
  ['bigGogLbl', 1, 'hitBigGoggle'],
  ['bigGogLbl', 1, 'hitWaterLeft'],
  ['gogPlaceLbl', 1, 'placeGoggleHit'],
  ['eyeDropLbl', 1, 'eyeDrop'],
  ['eyesDropLbl', 1, 'hitBigGoggle'],
  ['eyesDropLbl', 1, 'hitWaterRight'],
  ['tissueLbl', 1, 'towelMc'],
  ['bedSitLbl', 0, 'hitBedPlace'],
  ['vgameLbl', 0, 'vgameMc'],
  ['vgame1Lbl', 0, 'hitVideoGame'],
  ['vgameBackLbl', 0, 'hitVGamePlace'],
  ['sleepBedLbl', 0, 'hitSleepPlace'],
  ['endGogLbl', 0, 'hitEndGog'],
  ['gogBackLbl', 0, 'hitBackGog'],
  ['lampLbl', 0, 'hitLampPlace'],
  ['mirrorLbl', 0, 'mirrorMc'],
  ['rebGlassLbl', 0, 'rebanGlass'],
])('the hand at "%s" taps where a tap counts, on frame %i for %s', (label, frame, target) => {
  const { scene } = atHome()
  scene.stopAt(frame)
  const hand = scene.part('hand1')
  hand.stopAt(label)
  expect(scene.part(target).hits(hand.children[0]!.toStage([24.9, 7.3]))).toBe(true)
})
