// The scene of level 4: what a child sees is where a tap counts, and nothing jumps or starts by itself.
import { expect, test } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import { Part } from '../../src/stage/part'
import type { Point } from '../../src/stage/symbol'
import { colourKeyPlaces, digitKeyPlaces } from '../../src/symbol_library/level_scenes/eye_tests/keys'
import { nodeCanvas } from '../../tools/look/node_stage'
import { watch, withoutTicks } from './watch'

const top = 'tableMc.sqrTable'

/** The room with everything put away, and what is heard from then on. */
function room() {
  // The parts are put away only after a first tick, and what was heard until then is dropped. The
  // list is emptied in place because watch goes on writing to the same array.
  const { clip: scene, news, ticks } = watch('Step4')
  ticks(1)
  for (const name of ['eyeMachine', 'bttlTowelMc', 'sparkAnim', 'darkMc', 'chairMc']) scene.part(name).stopAt('blank')
  news.length = 0
  return { scene, news, ticks }
}

/** On the stage: the middle of what a part draws, and four points towards its corners. */
function allOver(part: Part, reach = 0.45): Point[] {
  const [left, upper, right, lower] = part.box()!
  // Takes shares of the part's own box, 0 to 1 across and down, and gives a point on the stage, so
  // scales and places of the parents are counted in.
  const at = (across: number, down: number) => part.toStage([left + (right - left) * across, upper + (lower - upper) * down])
  // With a reach of 0.45 the four outer points lie at 5 and 95 percent of the width and height.
  return [at(0.5, 0.5), ...[-reach, reach].flatMap(across => [-reach, reach].map(down => at(0.5 + across, 0.5 + down)))]
}

test.each([
  ['handNumberAnim', 'plate', digitKeyPlaces.fingers],
  ['visualNumAnim', 'vPannel', digitKeyPlaces.plates],
  ['colorBoxAnim', 'colorPannel', colourKeyPlaces],
])('at "%s" a tap anywhere on a drawn key counts for that key alone', (label, board, places: Readonly<Record<string, Point>>) => {
  const { scene, ticks } = room()
  scene.part(top).stopAt(label)
  ticks(20)
  const names = Object.keys(places)
  // The keys exist twice under the same names: those drawn inside the board, and those directly in
  // the scene that take the tap. The latter are put on the places from the table, then compared
  // with what is drawn.
  for (const [name, [x, y]] of Object.entries(places)) Object.assign(scene.part(name), { x, y })
  for (const name of names)
    for (const point of allOver(scene.part(`${top}.${label}_mc.${board}.${name}`, Part)))
      expect(names.filter(key => scene.part(key).hits(point))).toEqual([name])
})

test('the hand that the Doctor holds out always covers the one at his side', () => {
  const { scene, ticks } = room()
  scene.part(top).stopAt('handNumberAnim')
  ticks(20)
  const panel = scene.part(`${top}.handNumberAnim_mc`)
  const hand = panel.part('handMc')
  const atHisSide: Point = [116, 355]
  // Looks at each of the first five frames after the start, since a single uncovered frame would
  // show two hands.
  const covers = (start: () => void) => {
    start()
    return Array.from({ length: 5 }, () => {
      ticks(1)
      return hand.hits(atHisSide)
    })
  }
  expect(covers(() => hand.playFrom(1))).not.toContain(false)
  ticks(20)
  expect(covers(() => hand.playFrom('goBack'))).not.toContain(false)
  // The run of "goBack" has moved the hand on, so it is set again before the panel itself starts
  // to leave with it.
  hand.stopAt(16)
  expect(covers(() => panel.playFrom('handNumBackAnim'))).not.toContain(false)
})

test('a tap on a glowing arrow holds that arrow alone', () => {
  const { scene, ticks } = room()
  const pad = scene.part('arrowMcNew')
  pad.stopAt(16)
  const arrows = ['arrwUp', 'arrwDwn', 'arrwLeft', 'arrwRight'].map(name => pad.part(name))
  // The points are measured before the arrows change to frame 1. The smaller reach, 15 to 85
  // percent of the box, keeps them away from the corners.
  const taps = arrows.map(arrow => allOver(arrow.children[1]!, 0.35))
  // All four glow at once, so an arrow whose area reaches into its neighbour's would answer as
  // well.
  for (const arrow of arrows) arrow.stopAt(1)
  ticks(1)
  for (const [i, points] of taps.entries())
    for (const point of points) expect(arrows.filter(arrow => arrow.hits(point)).map(({ name }) => name)).toEqual([arrows[i]!.name])
})

test('the eye machine takes no face along when it leaves: she stays where she is', () => {
  const { scene, ticks } = room()
  const machine = scene.part('eyeMachine')
  machine.stopAt(16)
  machine.part('greenMachine').stopAt('normal')
  ticks(12)
  const height = () => machine.part('greenMachine.face').children[0]!.toStage([0, 0])[1]
  const looksIn = height()
  machine.playFrom('midMachine')
  // Seven frames are compared, the first of them before any tick, and the height may differ by
  // less than 0.005.
  for (let frame = 17; frame <= 23; frame++) {
    expect(height()).toBeCloseTo(looksIn)
    ticks(1)
  }
})

test.each(['moveUpStart', 'moveDownStart', 'moveLeftStart', 'moveRightStart'])('the joystick holds "%s" until it is let go', label => {
  const { scene, ticks } = room()
  scene.part('eyeMachine').stopAt(16)
  const joystick = scene.part('eyeMachine.greenMachine.joystick')
  ticks(1)
  const upright = joystick.box()
  joystick.playFrom(label)
  ticks(30)
  expect([joystick.currentLabel, joystick.playing]).toEqual([label, false])
  // It must really lean; a joystick that stopped upright under this label would pass the check
  // before.
  expect(joystick.box()).not.toEqual(upright)
  joystick.play()
  ticks(30)
  expect([joystick.currentFrame, joystick.box()]).toEqual([0, upright])
})

test.each([
  ['bttlTowelMc', ['towelMc', 'blueBttl']],
  [`${top}.gogalBttlAnim_mc`, ['blueBttl1', 'goggleMc']],
])('what pops up in %s ends where the things stand that take over', (path, things) => {
  const { scene } = room()
  const popUp = scene.part(path)
  popUp.stopAt(15)
  // The copies are compared in the order of their layers, so the names in the table must be listed
  // in that order. The middle and four outer points together catch a wrong place, size or turn.
  expect(popUp.children.map(copy => allOver(copy))).toEqual(things.map(name => allOver(scene.part(name))))
})

test('the mirror opens with nothing starting by itself, and closes on the room', () => {
  const { scene, news, ticks } = room()
  scene.play()
  ticks(60)
  // After 60 ticks the opening itself must be the only thing heard.
  expect(withoutTicks(news)).toEqual(['anotherScreenAppear'])
  scene.playFrom('screenGoOut1')
  ticks(11)
  expect([withoutTicks(news).at(-1), scene.currentFrame, scene.playing]).toEqual(['zoomOutAllMcDone', 0, false])
})

test.each([
  { window: 'a phone', width: 844, height: 390 },
  { window: 'a tablet', width: 1024, height: 768 },
])('$window stretches the stage, but no shape of the mirror and the tray', ({ width, height }) => {
  const { stage, clip: scene, ticks } = watch('Step4')
  scene.stopAt(11)
  scene.part('iconPannel').stopAt(15)
  scene.part('iconPannel.mc').stopAt(16)
  const { renderer } = nodeCanvas(width, height)
  for (const shape of ['triangle', 'sqaure', 'circle', 'rect', 'star']) {
    const [onTheWall, onTheTray] = [scene.part('mirrorMc.shapeIndiMc'), scene.part('iconPannel.mc.answer1')]
    for (const place of [onTheWall, onTheTray]) place.stopAt(shape)
    ticks(13)
    // The size of the window reaches the stage only through this draw, so it has to come before
    // the measuring.
    stage.draw(renderer)
    for (const part of [(onTheWall.children[0] as Clip).children[0]!, onTheTray.part(`hit${shape}`)]) {
      const [left, upper, right, lower] = part.box()!
      const [[x1, y1], [x2, y2]] = [part.toStage([left, upper]), part.toStage([right, lower])]
      // Turns stage lengths into pixels of the window. On the phone the stage is stretched by
      // 1.055 across and 0.8125 down, so a square has to be about 1.3 times as high as wide on the
      // stage to look square.
      const seen = (((x2 - x1) / 800) * width) / (((y2 - y1) / 480) * height)
      expect(seen, shape).toBeCloseTo((right - left) / (lower - upper))
    }
  }
})
