// Nuvi in her room: the story waits for her callbacks, and where one pose or thing takes over from another nothing may jump.
import { expect, test } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import type { Point } from '../../src/stage/symbol'
import { library } from '../../src/symbol_library'
import { trace } from '../../src/symbol_library/stances'
import { nodeCanvas, nodeStage } from '../../tools/look/node_stage'
import { valuesApart } from '../pixels'

function atHome(frame = 0) {
  const heard: string[] = []
  let tick = 0
  const hear = (name: string) => void heard.push(`${name} ${tick}`)
  const stage = nodeStage(library, { call: hear, play: hear, stopSound() {} })
  const scene = stage.create('Step5')
  stage.root.add(scene)
  scene.stopAt(frame)
  stage.tick()
  /** What is heard in so many ticks. A pose that has just come on shows its frame 0 on tick 0. */
  const during = (ticks: number) => {
    heard.length = 0
    for (tick = 0; tick < ticks; tick++) stage.tick()
    return [...heard]
  }
  /** What is seen of the standing girl below her eyes, which blink as they please. */
  const herPicture = () => {
    const { canvas, pen } = nodeCanvas(800, 480)
    for (const part of scene.children) part.visible = part === scene.part('nuvi2')
    stage.draw(pen)
    return canvas.getContext('2d').getImageData(0, 222, 800, 258)
  }
  return { scene, during, herPicture }
}

const bounces = [5, 23, 41, 59].map(tick => `BallHit ${tick}`)

test.each([
  ['nuvi', 'switchOnTv', ['RemotPress 14', 'switchOnTvDone 30']],
  ['nuvi', 'switchOffTv', ['RemotPress 14', 'switchOnTvDone 30']],
  ['nuvi', 'okTvSay', ['OkSound 11', 'okTvSayDone 46']],
  ['nuvi', 'okSay', ['OkSound 14', 'okSayDone 41']],
  ['nuvi', 'prayerAnim', ['prayerAnimDone 298']],
  ['bedmc.nuvi2', 'goodNightSay', ['GoodNight 7', 'goodNightSayDone 36']],
  ['nuvi2', 'playWuthBall', [...bounces, 'BallHitHead 72', 'BallHit 83', 'BallHitHead 88', 'playWuthBallDone 96']],
  ['nuvi2', 'ExpTenseLook', ['ExpTenseLookDone 49']],
  ['nuvi2', 'thinkAnim', ['thinkAnimDone 74']],
  ['nuvi2', 'marriorAnim', ['NuviHurray 61', 'marriorAnimDone 79']],
  ['nuvi2', 'marriorTalk', ['HurrayMyitchyeyesarehealed 22', 'marriorTalkDone 109']],
  ['nuvi2', 'danceTalk', ['NowIdontwearglasses 14', 'danceTalkDone 103']],
  ['nuvi2', 'danceWithglass', ['danceWithglassDone 179']],
])('%s at "%s" is heard and calls back once', (figure, label, heard) => {
  const { scene, during } = atHome()
  scene.part('bedmc').stopAt('sleepLbl')
  during(20)
  scene.part(figure).stopAt(label)
  expect(during(400)).toEqual(heard)
})

test.each([
  ['marriorAnim', 80, 'marriorTalk'],
  ['marriorTalk', 110, 'normal'],
  ['danceTalk', 104, 'normal'],
])('below her eyes "%s" ends, after %i ticks, as "%s" begins', (label, ticks, next) => {
  const { scene, during, herPicture } = atHome()
  const her = scene.part('nuvi2')
  her.stopAt(label)
  during(ticks)
  const before = herPicture()
  her.stopAt(next)
  during(1)
  expect(valuesApart(herPicture(), before)).toBe(0)
})

test('the ball and the goggles of the room lie where her game leaves them', () => {
  const { scene, during } = atHome()
  scene.part('nuvi2').stopAt('playWuthBall')
  during(97)
  const corners = (thing: Clip) => [thing.toStage([0, 0]), thing.toStage([40, 20])].flat()
  const [goggles, ball] = (scene.part('nuvi2').children[1] as Clip).children.slice(-2) as Clip[]
  const lying = ['rebanGlass', 'ballNew'].flatMap(name => corners(scene.part(name)))
  expect([goggles!, ball!].flatMap(corners)).toEqual(lying.map(at => expect.closeTo(at, 0)))
})

test('in the close-up no drop falls unasked, and each eye tells when it has had its own', () => {
  const { scene, during } = atHome(1)
  expect(during(60)).toEqual([])
  scene.part('nuviZoom').stopAt('normal')
  const drops = ['wat1', 'wat2'].map(name => scene.part(`nuviZoom.eyesMc.${name}`))
  for (const drop of drops) drop.stopAt('blank')
  expect(during(60)).toEqual([])
  const heard = drops.map(drop => {
    drop.playFrom(0)
    return during(60).map(news => news.split(' ')[0])
  })
  expect(heard).toEqual([['wat1RightDone'], ['wat2LeftDone']])
})

test.each([
  ['wat1', 'hitWaterRight', 8],
  ['wat2', 'hitWaterLeft', 11],
])('the tear %s lies inside %s, waits for the tissue, and is gone after %i strokes', (name, area, strokes) => {
  const { scene, during } = atHome(1)
  scene.part('nuviZoom').stopAt('sleep')
  during(60)
  const tear = scene.part(`nuviZoom.sleepeyesMc.${name}`)
  const rim: Point[] = [
    [-16, 0],
    [16, 0],
    [0, -10],
    [0, 9],
  ]
  expect(rim.filter(point => !scene.part(area).hits(tear.toStage(point)))).toEqual([])
  tear.stopAt(tear.currentFrame + strokes)
  expect([tear.currentLabel, ...tear.children.map(({ alpha }) => alpha)]).toEqual(['endTask', 0, 0])
})

test.each(['Babystndstp4playing_game', 'Babystndstp4OK', 'Babystndstp4pray'])('in %s her hands stay on her wrists', pose => {
  const { frames, layers } = library[pose]!
  const [forearms, hands] = ['bhand1', 'bpaw'].map(sheet => layers.filter(({ show }) => show === sheet))
  const wrists = hands!.map(hand => trace(hand, hand.pivot!, frames!))
  const gaps = forearms!.flatMap(forearm =>
    trace(forearm, [2.5, 18], frames!).map(([x, y], frame) =>
      Math.min(...wrists.map(way => Math.hypot(x - way[frame]![0], y - way[frame]![1]))),
    ),
  )
  expect(gaps).toHaveLength(2 * frames!)
  expect(Math.max(...gaps)).toBeLessThan(5)
})
