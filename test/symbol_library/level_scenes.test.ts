import { expect, test } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import type { PictureSource } from '../../src/stage/part'
import { Stage } from '../../src/stage/stage'
import { library } from '../../src/symbol_library'
import { pictureRows } from '../../tools/pictures/table'

const pictures = new Map<string, PictureSource>(pictureRows.map(({ id, width, height }) => [id, { width, height, image: null }]))

function open(symbol: string) {
  const calls: Record<string, number> = {}
  let tick = 0
  const stage = new Stage(library, pictures, {
    call(name) {
      calls[name] = tick
    },
    play() {},
    stopSound() {},
  })
  const scene = stage.create(symbol)
  stage.root.add(scene)
  const ticks = (count: number) => {
    for (const end = tick + count; tick < end; ) {
      tick++
      stage.tick()
    }
  }
  return { scene, calls, ticks }
}

test('the dust storm takes the tree, changes the garden under its veil, and ends', () => {
  const { scene, calls, ticks } = open('tornado_3')
  ticks(1)
  scene.playFrom(1)
  ticks(400)
  expect(calls).toEqual({ soilAnim: 86, frameChangeDone: 159, tornadoAnimDone: 181 })
})

test.each([
  ['Step1', 'nuviLbl', 'hitBackPos'],
  ['Step1', 'swingLbl', 'hitSwingPlace'],
  ['Step1', 'ropeLbl', 'skipngRope'],
  ['Step1', 'hitKiteTap', 'hitKitePlace'],
  ['Step1', 'doorLbl', 'hitNearDoor'],
  ['Step4', 'eyeHitLbl', 'hitEyesPlace'],
  ['Step4', 'nuviEyes', 'hitEyesGoggle'],
  ['Step4', 'paperLbl', 'hitPaper'],
  ['Step4', 'docLbl', 'doc'],
  ['Step4', 'paperStlLbl', 'hitHandPaper'],
  ['Step4', 'mom1Lbl', 'mom1'],
  ['Step4', 'momStandLbl', 'hitMomStand'],
])('in %s the hand at "%s" taps where a tap on %s counts', (level, label, target) => {
  const { scene } = open(level)
  const hand = scene.part('hand1')
  hand.stopAt(label)
  const fingertip = hand.children[0]!.toStage([24.9, 7.3])
  expect(scene.part(target).hits(fingertip)).toBe(true)
})

test('the chair springs up once, calls back and stands', () => {
  const { scene, calls, ticks } = open('Doctorchair')
  scene.stopAt('blank')
  ticks(5)
  expect(scene.box()).toBe(null)
  scene.playFrom(1)
  ticks(60)
  expect([calls, scene.currentLabel]).toEqual([{ chairAnimUpDone: 5 + 14 }, 'chairTask'])
})

test.each([
  ['that is ticked calls back once, when its tick stands', 'tickAnim', { tickAnimDone: 17 }],
  ['that was ticked before shows its tick and calls nobody', 'endLabFTxt', {}],
])('a row %s', (_, label, expected) => {
  const { scene, calls, ticks } = open('tick_01')
  ticks(1)
  scene.stopAt(label)
  ticks(40)
  scene.stopAt('endLabFTxt')
  ticks(40)
  expect([calls, (scene.children[1] as Clip).currentFrame]).toEqual([expected, 15])
})
