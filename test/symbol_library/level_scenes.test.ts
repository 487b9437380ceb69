/*
 * Drives the clips of the levels and compares them with what the game relies on. Animations are
 * checked by the ticks at which they call back, and the pointing hand, the badge and the cat by
 * asking which clip a point on the stage hits. The doors are drawn after each tick and compared as
 * pictures.
 */
import { expect, test } from 'vitest'
import { Clip } from '../../src/stage/clip'
import { targetAt } from '../../src/stage/pointer'
import type { Point } from '../../src/stage/symbol'
import { fingertip } from '../../src/symbol_library/level_scenes/hands'
import { nodeCanvas } from '../../tools/look/node_stage'
import { watch } from './watch'

test('the dust storm takes the tree, changes the garden under its veil, and ends', () => {
  const { clip, after } = watch('tornado_3')
  // The order counts as much as the ticks: `frameChangeDone` comes before `tornadoAnimDone`, so
  // the garden is exchanged while the storm still runs.
  expect(after(() => clip.playFrom(1))).toEqual(['86 soilAnim', '144 SwishTwo', '159 frameChangeDone', '181 tornadoAnimDone'])
})

test.each([
  ['Step1', 0, 'nuviLbl', 'hitBackPos'],
  ['Step1', 0, 'swingLbl', 'hitSwingPlace'],
  ['Step1', 0, 'ropeLbl', 'skipngRope'],
  ['Step1', 0, 'hitKiteTap', 'hitKitePlace'],
  ['Step1', 0, 'doorLbl', 'hitNearDoor'],
  ['Step4', 0, 'eyeHitLbl', 'hitEyesPlace'],
  ['Step4', 0, 'nuviEyes', 'hitEyesGoggle'],
  ['Step4', 0, 'paperLbl', 'hitPaper'],
  ['Step4', 0, 'docLbl', 'doc'],
  ['Step4', 0, 'paperStlLbl', 'hitHandPaper'],
  ['Step4', 0, 'mom1Lbl', 'mom1'],
  ['Step4', 0, 'momStandLbl', 'hitMomStand'],
  ['Step4', 0, 'rightBtnLbl', 'eyeMachine.greenMachine.rMc'],
  ['Step4', 0, 'leftBtnLbl', 'eyeMachine.greenMachine.lMc'],
  ['Step4', 0, 'downArrowLbl', 'arrowMcNew.arrwDwn'],
  ['Step5', 0, 'paperLbl', 'prePaperMc'],
  ['Step5', 0, 'switchLbl', 'remoteMc'],
  ['Step5', 1, 'bigGogLbl', 'hitBigGoggle'],
  ['Step5', 1, 'bigGogLbl', 'hitWaterLeft'],
  ['Step5', 1, 'gogPlaceLbl', 'placeGoggleHit'],
  ['Step5', 1, 'eyeDropLbl', 'eyeDrop'],
  ['Step5', 1, 'eyesDropLbl', 'hitBigGoggle'],
  ['Step5', 1, 'eyesDropLbl', 'hitWaterRight'],
  ['Step5', 1, 'tissueLbl', 'towelMc'],
  ['Step5', 0, 'bedSitLbl', 'hitBedPlace'],
  ['Step5', 0, 'vgameLbl', 'vgameMc'],
  ['Step5', 0, 'vgame1Lbl', 'hitVideoGame'],
  ['Step5', 0, 'vgameBackLbl', 'hitVGamePlace'],
  ['Step5', 0, 'sleepBedLbl', 'hitSleepPlace'],
  ['Step5', 0, 'endGogLbl', 'hitEndGog'],
  ['Step5', 0, 'gogBackLbl', 'hitBackGog'],
  ['Step5', 0, 'lampLbl', 'hitLampPlace'],
  ['Step5', 0, 'mirrorLbl', 'mirrorMc'],
  ['Step5', 0, 'rebGlassLbl', 'rebanGlass'],
])('in %s on frame %i the hand at "%s" taps where a tap on %s counts', (level, frame, label, target) => {
  const { clip: scene } = watch(level)
  scene.stopAt(frame)
  // Only some scenes have these clips, hence the optional call. Several targets are parts of them,
  // and those are tested with their parent on frame 16.
  for (const name of ['eyeMachine', 'arrowMcNew']) scene.find(name, Clip)?.stopAt(16)
  const hand = scene.part('hand1')
  hand.stopAt(label)
  // The fingertip is given in the coordinates of the drawn hand, the first child of `hand1`. Taken
  // to the stage, it must lie within the area in which the game accepts the tap.
  expect(scene.part(target).hits(hand.children[0]!.toStage(fingertip))).toBe(true)
})

test('the badge with the name takes presses where it is drawn, and leaves the scene beside and below it free', () => {
  const { stage } = watch('Step3')
  // One point on the badge, one to its left at the same height and one straight below it. Only the
  // first may reach `BtnBrand`, as the others would take presses away from the game.
  const pressed = [
    [720, 20],
    [600, 20],
    [720, 55],
  ].map(([x, y]) => targetAt(stage.root, [x!, y!])?.name === 'BtnBrand')
  expect(pressed).toEqual([true, false, false])
})

test.each([
  ['doo_1', 1],
  ['BathroomDoor', 1],
  ['door_wood', 2],
])('%s stands closed, swings open by frame %i, and swings shut again', (door, open) => {
  const { stage, clip, ticks } = watch(door)
  const { canvas, renderer } = nodeCanvas(200, 300)
  // Moves the door away from the corner, so that what lies left of or above its origin is drawn
  // too.
  Object.assign(clip, { x: 100, y: 150 })
  // Six pictures, one after each tick. Equal pictures give equal strings.
  const looks = () =>
    Array.from({ length: 6 }, () => {
      ticks(1)
      stage.draw(renderer)
      return canvas.toDataURL()
    })
  const closed = looks()
  clip.stopAt(open)
  const opening = looks()
  clip.stopAt(0)
  const shutting = looks()
  // Closed, all six pictures are the same. Opening and shutting each show three different ones, so
  // the leaf is seen on its way and then rests.
  expect([closed, opening, shutting].map(seen => new Set(seen).size)).toEqual([1, 3, 3])
  // After shutting, the door looks exactly as it did before it was first opened.
  expect(shutting.at(-1)).toBe(closed[0])
})

test('the cat comes from behind the open door, not through it', () => {
  const { clip: room, ticks } = watch('Step5')
  ticks(1)
  room.part('doorMc').stopAt(1)
  const cat = room.part('caty')
  cat.stopAt('comeNuvi')
  // Fifteen points down the edge of the open leaf, from y 100 to y 240.
  const onTheLeaf = Array.from({ length: 15 }, (_, i): Point => [762, 100 + 10 * i])
  for (let tick = 0; tick < 19; tick++) {
    ticks(1)
    // Checked after each of the 19 ticks, since a cat that crossed the leaf only briefly would be
    // missed at the end.
    expect(onTheLeaf.filter(point => cat.hits(point))).toEqual([])
  }
})

test('the chair springs up once, calls back and stands', () => {
  const { clip, during, after } = watch('Doctorchair')
  clip.stopAt('blank')
  expect([during(5), clip.box()]).toEqual([[], null])
  // The label is read after the animation has run, and shows that the chair has come to rest and
  // not started over.
  expect([after(() => clip.playFrom(1)), clip.currentLabel]).toEqual([['0 PinkchariUp', '14 chairAnimUpDone'], 'chairTask'])
})

test.each([
  ['that is ticked calls back once, when its tick stands', 'tickAnim', ['16 tickAnimDone']],
  ['that was ticked before shows its tick and calls nobody', 'endLabFTxt', []],
])('a row %s', (_, label, expected) => {
  const { clip, news, ticks } = watch('tick_01')
  ticks(1)
  clip.stopAt(label)
  ticks(40)
  // The ticked row is now set to the state of one ticked before. It may not call back a second
  // time, and its tick has to stay complete.
  clip.stopAt('endLabFTxt')
  ticks(40)
  // Both rows must end on frame 15 of the tick, whether it was drawn stroke by stroke or shown at
  // once.
  expect([news, (clip.children[1] as Clip).currentFrame]).toEqual([expected, 15])
})
