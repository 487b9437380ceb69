// Nuvi in her room: the story waits for her callbacks, and where one pose or thing takes over from another nothing may jump.
import { expect, test } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import { apply } from '../../src/stage/matrix'
import type { Layer, Point } from '../../src/stage/symbol'
import { timelineOf } from '../../src/stage/timeline'
import { library } from '../../src/symbol_library'
import { matrixOf, trace } from '../../src/symbol_library/stances'
import { nodeCanvas } from '../../tools/look/node_stage'
import { valuesApart } from '../pixels'
import { watch, withoutTicks } from './watch'

/**
 * Frame 0 of the scene is the room with the standing girl, and frame 1 is the close-up of her
 * face. The scene has had one tick when this returns, so the ticks that the tests count start
 * after that one.
 */
function atHome(frame = 0) {
  const { stage, clip: scene, during } = watch('Step5')
  scene.stopAt(frame)
  during(1)
  /** What is seen of the standing girl below her eyes, which blink as they please, and beside the table. */
  const herPicture = () => {
    // A new canvas for each picture, so that nothing of an earlier drawing shows through.
    const { canvas, renderer } = nodeCanvas(800, 480)
    // The other parts stay hidden afterwards, since nothing makes them visible again. That does no
    // harm here because each test builds its own scene.
    for (const part of scene.children) part.visible = part === scene.part('nuvi2')
    stage.draw(renderer)
    // The cut runs from x 380 to 800 and from y 222 to 480, the right and bottom edges of the
    // canvas.
    return canvas.getContext('2d').getImageData(380, 222, 420, 258)
  }
  return { scene, during, herPicture }
}

/**
 * Gives '5 BallHit', '23 BallHit' and so on: the tick, counted from the start of the pose, and
 * then what was heard.
 */
const bounces = [5, 23, 41, 59].map(tick => `${tick} BallHit`)

test.each([
  ['nuvi', 'switchOnTv', ['14 RemotPress', '30 switchOnTvDone']],
  ['nuvi', 'switchOffTv', ['14 RemotPress', '30 switchOnTvDone']],
  ['nuvi', 'okTvSay', ['11 OkSound', '46 okTvSayDone']],
  ['nuvi', 'okSay', ['14 OkSound', '41 okSayDone']],
  ['nuvi', 'prayerAnim', ['298 prayerAnimDone']],
  ['bedmc.nuvi2', 'goodNightSay', ['7 GoodNight', '36 goodNightSayDone']],
  ['nuvi2', 'playWuthBall', [...bounces, '72 BallHitHead', '83 BallHit', '88 BallHitHead', '96 playWuthBallDone']],
  ['nuvi2', 'ExpTenseLook', ['49 ExpTenseLookDone']],
  ['nuvi2', 'thinkAnim', ['74 thinkAnimDone']],
  ['nuvi2', 'marriorAnim', ['61 NuviHurray', '79 marriorAnimDone']],
  ['nuvi2', 'marriorTalk', ['22 HurrayMyitchyeyesarehealed', '109 marriorTalkDone']],
  ['nuvi2', 'danceTalk', ['14 NowIdontwearglasses', '103 danceTalkDone']],
  ['nuvi2', 'danceWithglass', ['119 danceWithglassDone']],
])('%s at "%s" is heard and calls back once', (figure, label, heard) => {
  const { scene, during } = atHome()
  scene.part('bedmc').stopAt('sleepLbl')
  // The blanket makes its own sound and callback at ticks 2 and 12 after `sleepLbl`. These twenty
  // ticks let them pass, so that they don't turn up in the list of the pose under test.
  during(20)
  scene.part(figure).stopAt(label)
  // The longest pose calls back at tick 298. Listening for 400 ticks would therefore also catch a
  // second callback from a pose that started over.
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
  // Each count is one more than the tick at which the pose calls back in the table above: 79, 109
  // and 103. The picture is thus the last that a player sees before the game, having been called,
  // sets the next pose.
  during(ticks)
  const before = herPicture()
  her.stopAt(next)
  during(1)
  expect(valuesApart(herPicture(), before)).toBe(0)
})

test.each([
  ['BN_Normalgoggles', 'BNeyeredcopynodustnormal'],
  ['Babystndstp4normalLcopy', 'Bnvieyegoggles'],
])('in %s the lashes of her shut eyes lie clear of the rim of her goggles', (pose, eyes) => {
  const { stage, clip, during } = watch(pose)
  during(9)
  // Enlarged three times and moved into the canvas, so that the narrow strip between lashes and
  // rim is wide enough to be probed by single pixels.
  Object.assign(clip, { x: 400, y: 350, scaleX: 3, scaleY: 3 })
  const { canvas, renderer } = nodeCanvas(800, 480)
  stage.draw(renderer)
  // Skin has more red than blue in it. A pixel of the rim or of the lashes is expected to fail
  // this.
  const isSkin = ([x, y]: Point) => {
    const [red, , blue] = canvas.getContext('2d').getImageData(x, y, 1, 1).data
    return red! > blue!
  }
  // The children of a clip stand in the order of its layers, so the index of a layer also finds
  // the clip that it shows.
  const onHerFace = clip.children[library[pose]!.layers.findIndex(({ show }) => show === eyes)]!
  const shut = library[eyes]!.layers.filter(({ show = '' }) => /^(_11|_35)$/.test(show))
  // These points are in the coordinates of the lid's own picture, just under the curve of the
  // lashes.
  const belowTheLashes: Point[] = [
    [24, 95],
    [45, 99],
    [66, 95],
  ]
  // Each point goes through the matrix of the lid into the eyes, and from there through the face
  // onto the canvas. The result counts, for each lid, how many of the three points show skin, so
  // [3, 3] also demands that there are exactly two lids.
  const seen = shut.map(lid => belowTheLashes.filter(point => isSkin(onHerFace.toStage(apply(matrixOf(lid), point)))).length)
  expect(seen).toEqual([3, 3])
})

test.each([
  ['playWuthBall', 97, ['rebanGlass', 'ballNew']],
  ['marriorTalk', 109, ['mirrorMc']],
])('what "%s" has put down after %i ticks lies where the room then has it', (label, ticks, things) => {
  const { scene, during } = atHome()
  scene.part('nuvi2').stopAt(label)
  during(ticks)
  // Two points instead of one, so that a thing that lies in the right place but is turned or
  // scaled differently is noticed too.
  const corners = (thing: Clip) => [thing.toStage([0, 0]), thing.toStage([40, 20])].flat()
  const pose = scene.part('nuvi2').children[1] as Clip
  const lying = things.flatMap(name => corners(scene.part(name)))
  // The things put down are the last children of the pose, and they must come in the same order as
  // `things`. With 0 digits, `closeTo` allows a difference of less than half a unit.
  expect((pose.children.slice(-things.length) as Clip[]).flatMap(corners)).toEqual(lying.map(at => expect.closeTo(at, 0)))
})

test('her eyes are open as she says good night, and then fall shut', () => {
  // The layers that are on at this frame. A layer without `on` is there all the time.
  const seenOf = (symbol: string, frame: number) => timelineOf(library[symbol]!).layers.filter(({ on }) => !on || on[frame])
  // Her voice starts at tick 7 and the callback comes at 36, so frame 20 lies within the talk and
  // frame 36 at its end.
  const isOpen = [20, 36].map(frame => {
    const eyes = seenOf('Babystndstp4d4', frame).find(({ layer }) => layer.show === 'Bnvieyelookmom1')!
    // `shows` tells which frame of the eyes is seen at this frame of the pose. Where it is missing
    // or negative, frame 0 is taken.
    return seenOf('Bnvieyelookmom1', Math.max(eyes.shows?.[frame] ?? 0, 0)).some(({ layer }) => layer.show === 'iball3_4')
  })
  expect(isOpen).toEqual([true, false])
})

test('in the close-up no drop falls unasked, and each eye tells when it has had its own', () => {
  const { scene, during } = atHome(1)
  expect(during(60)).toEqual([])
  scene.part('nuviZoom').stopAt('normal')
  const drops = ['wat1', 'wat2'].map(name => scene.part(`nuviZoom.eyesMc.${name}`))
  // At `blank` both drops must stay silent for sixty ticks. This shows that what is heard below
  // comes from `playFrom` alone.
  for (const drop of drops) drop.stopAt('blank')
  expect(during(60)).toEqual([])
  // One drop after the other, each with sixty ticks of its own, so that a callback can be assigned
  // to the drop that gave it.
  const heard = drops.map(drop => {
    drop.playFrom(0)
    return withoutTicks(during(60))
  })
  expect(heard).toEqual([['wat1RightDone'], ['wat2LeftDone']])
})

test.each([
  ['wat1', 'hitWaterRight', 8],
  ['wat2', 'hitWaterLeft', 11],
])('the tear %s lies inside %s, waits for the tissue, and is plain until stroke %i takes it away', (name, area, strokes) => {
  const { scene, during } = atHome(1)
  scene.part('nuviZoom').stopAt('sleep')
  during(60)
  const tear = scene.part(`nuviZoom.sleepeyesMc.${name}`)
  // The outermost points of the tear to the left, right, top and bottom, in its own coordinates.
  const rim: Point[] = [
    [-16, 0],
    [16, 0],
    [0, -10],
    [0, 9],
  ]
  // Collects the points that miss the area, so that a failure names them.
  expect(rim.filter(point => !scene.part(area).hits(tear.toStage(point)))).toEqual([])
  const after = (stroke: number) => {
    tear.stopAt(stroke)
    return tear.children.map(({ alpha }) => alpha)
  }
  // The entries are evaluated from left to right, so the label is read after the last stroke. For
  // `wat1` that means: at stroke 7 both children are fully visible, at stroke 8 both are gone and
  // the tear stands at `endTask`.
  expect([after(strokes - 1), after(strokes), tear.currentLabel]).toEqual([[1, 1], [0, 0], 'endTask'])
})

/** Only where its pivot is: that lies elsewhere in every shape of a hand. */
const joint = ({ at, keys = {} }: Layer): Layer => ({
  at,
  keys: Object.fromEntries(Object.entries(keys).map(([frame, key]) => [frame, { at: key.at ?? at }])),
})

test.each(['Babystndstp4playing_game', 'Babystndstp4OK', 'Babystndstp4pray', 'Babystndstp4watching_tv'])(
  'in %s her hands stay on her wrists',
  pose => {
    const { frames, layers } = library[pose]!
    const [forearms, hands] = ['bhand1', 'bpaw'].map(sheet => layers.filter(({ show }) => show === sheet))
    // For each hand, the way of its pivot over all frames. `joint` drops everything but the
    // position, so the origin traces exactly that pivot.
    const wrists = hands!.map(hand => trace(joint(hand), [0, 0], frames!))
    // The lower end of each forearm is measured against whichever hand is nearest on the same
    // frame, so the layers of hands and forearms need not be listed in matching order.
    const gaps = forearms!.flatMap(forearm =>
      trace(forearm, [2.5, 18], frames!).map(([x, y], frame) =>
        Math.min(...wrists.map(way => Math.hypot(x - way[frame]![0], y - way[frame]![1]))),
      ),
    )
    // Without this, a pose in which no forearm was found would pass, because the largest of no
    // gaps is -Infinity. It also pins the number of forearms at two.
    expect(gaps).toHaveLength(2 * frames!)
    expect(Math.max(...gaps)).toBeLessThan(5)
  },
)
