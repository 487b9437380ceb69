// The story of level 4: its checklist, its questions and its machine.

import { describe, expect, onTestFinished, test } from 'vitest'
import { Story } from '../../../src/game_logic/level_player/story'
import { eyeTests } from '../../../src/game_logic/levels/eye_tests'
import { clearStage } from '../../../src/game_logic/menus/screen'
import { Clip } from '../../../src/stage/clip'
import { Part } from '../../../src/stage/part'
import { Text } from '../../../src/stage/text'
import { fingertip } from '../../../src/symbol_library/level_scenes/hands'
import { mouthOf } from '../../faces'
import { Player } from '../../player'

/** The icons that lead to each test, by its row on the checklist. */
const ways = {
  compCheckmc: ['hitcompSel'],
  numberCheckmc: ['hitshapeNumSel', 'hitNum'],
  shapeCheckmc: ['hitshapeNumSel', 'hitshape'],
  fruitCheckmc: ['hitnumberColorSel', 'hitcolorMc'],
  visualCheckmc: ['hitnumberColorSel', 'hitvisualMc'],
}
type Test = keyof typeof ways
const tests = Object.keys(ways) as Test[]

const table = 'tableMc.sqrTable'
const machine = 'eyeMachine.greenMachine'

class Patient extends Player {
  part = (path: string) => this.game.part(path)

  /** From the ticked checklist to the first thing that is wanted in a test. */
  choose(test: Test) {
    // Playing on to chooseTest also closes the checklist of a test just finished, so calls can
    // follow one another. A test with two icons needs the wait after the first, because the second
    // lies in the menu that the first one opens.
    this.playUntil('chooseTest')
    for (const icon of ways[test]) {
      this.tap(icon)
      this.nextWant()
    }
    return this
  }

  /**
   * Compares the name of the part at each place with the want, not the path. It is undefined when
   * no place bears that name.
   */
  get rightKey() {
    return this.places.find(path => this.game.part(path, Part).name === this.want)
  }

  /** Without a mistake, up to the next tick. */
  finishTest() {
    // Stops with closeChecklist still wanted. The checklist is then open with its new tick, and
    // closing it is left to the caller.
    while (this.nextWant() !== 'closeChecklist') this.act(this.rightKey)
  }

  get ticked() {
    // The row eyeDropMc belongs to no test, and is expected to be ticked from the first test on.
    return ['eyeDropMc', ...tests].filter(row => this.part(`checkListMc.mc.${row}`).currentLabel === 'endLabFTxt')
  }
}

/**
 * The seed decides which eye and which questions come first, so a fixed one makes a run
 * repeatable.
 */
const patient = (seed = 1) => new Patient(seed).begin(4)

/**
 * Puts each test first in turn and appends all the orders of the others: three tests give 3 × 2 ×
 * 1 = 6 orders, five give 120. An empty rest gives one empty order rather than none, since with
 * none there would be nothing to put a first test in front of, and the whole result would be
 * empty.
 */
const orders = (rest: readonly Test[]): Test[][] =>
  rest.length ? rest.flatMap(first => orders(rest.filter(other => other !== first)).map(others => [first, ...others])) : [[]]

/** Half a million ticks go by faster if nothing moves inside the limbs and eyes of a pose: what calls back lies nearer to a name. */
function keepLimbsStill() {
  // Taken from the prototype before it is replaced, both to be called for the clips that still
  // move and to be put back afterwards.
  const { advance } = Clip.prototype
  Clip.prototype.advance = function (tick) {
    // A clip with a name of its own goes on, and so does one without a parent, since undefined
    // differs from any string. A clip that is skipped does not advance what lies inside it either.
    if (this.name || this.parent?.name !== '') advance.call(this, tick)
  }
  // The change is made to the prototype and so reaches every clip, also those of later tests. It
  // has to be undone even when the test fails, which onTestFinished sees to.
  onTestFinished(() => void Object.assign(Clip.prototype, { advance }))
}

test('in all 120 orders each test ticks its own row, and the sixth tick leads on to the prescription', () => {
  const player = new Patient()
  keepLimbsStill()
  for (const order of orders(tests)) {
    // One player serves all the orders. The stage is emptied before the next Story builds its
    // scene, so nothing of the last run is left on it.
    clearStage(player.game)
    // To find the front-most thing under every press would take most of the time, and a level does not ask for it.
    const { children } = new Story(player.game, eyeTests).scene
    // Of the parts directly in the scene only bgMC still takes presses, which spares the search
    // among all the others.
    for (const part of children) part.takesPresses = part.name === 'bgMC'
    for (const [i, test] of order.entries()) {
      player.choose(test).finishTest()
      // Compared as sets, because ticked lists the rows as they stand in the table of tests while
      // the order is that of play. After two tests, exactly those two and eyeDropMc must be
      // ticked. The joined order is the message, so a failure names which of the 120 it was.
      expect(new Set(player.ticked), order.join()).toEqual(new Set(['eyeDropMc', ...order.slice(0, i + 1)]))
    }
    // Closes the sixth tick's checklist. After the earlier ones the story goes back to chooseTest,
    // but here Mom must be next.
    player.act()
    expect(player.nextWant(), order.join()).toBe('clickMeMom')
  }
})

test('an icon is done when all its tests are, and then neither lights up nor takes a press', () => {
  const player = patient()
  // Passes over the icon for one tick to see that its label stays at done instead of lighting up,
  // then taps it and lets 30 ticks go by, in which the want must not change.
  const ignores = (area: string, icon: string, label: string) => {
    const { want } = player
    player.rub(area, 1)
    expect(player.part(`${table}.${icon}`).currentLabel).toBe(label)
    player.tap(area, 30)
    expect(player.want).toBe(want)
  }
  // The number test is played to its end first. The icon hitshapeNumSel must still open after it,
  // because the shape test behind it has not been done.
  player.choose('numberCheckmc').playUntil('chooseTest').tap('hitshapeNumSel')
  player.nextWant()
  ignores('hitNum', 'ShapeNumAnim_mc.numberMc', 'numberDone')
  // With the number done, this plays the shape test, the last one behind hitshapeNumSel. Only then
  // may that icon be done too.
  player.playUntil('chooseTest')
  ignores('hitshapeNumSel', 'iconAppear_mc.shapeNumSel', 'shapeNumDone')
})

test('the icon of the finger test stays lit until its menu has gone', () => {
  const player = patient()
  player.playUntil('chooseTest').tap('hitshapeNumSel')
  player.nextWant()
  // Six ticks are few enough to look at the icon while its menu is still there.
  player.tap('hitNum', 6)
  expect(player.part(`${table}.ShapeNumAnim_mc.numberMc`).currentLabel).toBe('over')
})

test('nothing starts by itself when the room comes on, neither at first nor after the mirror', () => {
  const player = patient()
  player.nextWant()
  expect(player.stepper.calls).toEqual(['chairAnimUpDone', 'zoomOutAllMcDone', 'actHintD_step4'])
  player.choose('shapeCheckmc').finishTest()
  const { calls } = player.stepper
  // Cut after the last chairAnimUpDone, so only the calls since the room came back are compared. A
  // test that started by itself would add a call to this list.
  expect(calls.slice(calls.lastIndexOf('chairAnimUpDone') + 1)).toEqual([
    'zoomOutAllMcDone',
    'shapeTestTalkDone',
    'checkListMcZoomDone',
    'checkListMcDone',
  ])
})

describe('questions', () => {
  const fingers = `${table}.handNumberAnim_mc`
  const fruit = `${table}.colorBoxAnim_mc.colorPannel`
  const plate = `${table}.visualNumAnim_mc.vPannel`
  // Takes the path first and the player later, so that the table of cases below can be written
  // before any player exists.
  const label = (path: string) => (player: Patient) => player.part(path).currentLabel
  const words = (path: string) => (player: Patient) => player.game.story!.scene.part(path, Text).words
  // The position is the digit, so digits[6] is 'six6'. Each key also starts with its number word,
  // which is how the label of a hand finds its key.
  const digits = ['zero0', 'one1', 'two2', 'three3', 'four4', 'five5', 'six6', 'seven7', 'eight8', 'nine9']
  const slots = [1, 2, 3].map(slot => `iconPannel.mc.answer${slot}`)

  /** What a child sees, the keys that it takes from that, and Nuvi's five answers. */
  test.each<[Test, (player: Patient) => string, (seen: string, player: Patient) => string[], string]>([
    ['numberCheckmc', label(`${fingers}.handMc.hand1`), seen => digits.filter(key => key.startsWith(seen)), 'Five Four One Three Two'],
    ['fruitCheckmc', label(`${fruit}.fruitMc.f1`), seen => [`hit${seen}`], 'Green Orange Pink Red Yellow'],
    [
      'visualCheckmc',
      words(`${plate}.visNumMc.vis.inText`),
      seen => [...seen].map(digit => digits[Number(digit)]!),
      'FiftyFive FourtThree Humdred Seven SixtyEight',
    ],
    [
      'shapeCheckmc',
      label('mirrorMc.shapeIndiMc'),
      (seen, player) => slots.filter(slot => player.part(slot).currentLabel === seen),
      'Circle Rectangle Square Star Triangle',
    ],
  ])('%s asks each of its five once, and a wrong answer can be made good', (test, read, keysFor, answers) => {
    const player = patient().choose(test)
    const before = player.heard.length
    for (let asked = 0; asked < 5; asked++) {
      const seen = read(player)
      const keys = keysFor(seen, player)
      // Any key but the first right one is wrong here. For 68 even the 8 is, since the digits have
      // to come in order.
      player.tap(player.places.find(key => key !== keys[0])!)
      // Not while she has her say.
      player.tap(keys[0]!)
      // Lets her finish. The question must then be the same one, because neither the wrong key nor
      // the right one tapped too early may have moved it on.
      player.nextWant()
      expect(read(player)).toBe(seen)
      // Taps every key in turn, so 55 takes two taps on the same key.
      for (const key of keys) player.tap(key)
      player.nextWant()
    }
    const heard = player.heard.slice(before)
    // One for each question: the early tap on the right key must not have counted as a mistake.
    expect(heard.filter(id => id === 'WrongSelection02')).toHaveLength(5)
    // Takes the part before a closing Say out of each id and drops the ids without one. Sorting
    // makes the check independent of the order in which the seed asks, so the expected answers are
    // listed alphabetically.
    expect(heard.flatMap(id => /(.+)Say$/.exec(id)?.[1] ?? []).sort()).toEqual(answers.split(' '))
    expect(player.want).toBe('closeChecklist')
  })

  test('a wrong digit stays with its cross until Nuvi has had her say; then the number is typed from its start', () => {
    const player = patient().choose('visualCheckmc').playUntil('six6')
    const display = () => [words(`${plate}.txtNum`)(player), label(`${plate}.wrongmc`)(player) !== 'blank']
    player.tap('six6')
    expect(display()).toEqual(['6', false])
    // Only 4 ticks, so that the display is read while Nuvi is still to have her say.
    player.tap('nine9', 4)
    expect(display()).toEqual(['69', true])
    // Nobody smiles about it.
    expect([label('doc')(player), mouthOf(player.part('nuvi'))]).toEqual(['normal', undefined])
    // The first digit is wanted again, although the 6 had been right.
    expect([player.nextWant(), ...display()]).toEqual(['six6', '', false])
  })

  test('a digit that is tapped again and again is typed once, unless the number has it twice', () => {
    const player = patient().choose('visualCheckmc')
    const before = player.heard.length
    for (let asked = 0; asked < 5; asked++) {
      // A Set of the text gives each digit once, in the order of first appearance: 68 gives 6 and
      // 8, 55 a single 5.
      for (const digit of new Set(words(`${plate}.visNumMc.vis.inText`)(player))) {
        const key = digits[Number(digit)]!
        // Five taps on one key, the first four followed by 10 ticks and the last by 40. For 68 the
        // four extra taps on the 6 must be ignored, while for 55 one of them has to supply the
        // second 5.
        for (const rest of [10, 10, 10, 10, 40]) {
          player.tap(key, 2)
          player.ticks(rest)
        }
      }
      player.nextWant()
    }
    expect(player.heard.slice(before)).not.toContain('WrongSelection02')
  })

  test('the three shapes on the tray differ, and one that is crossed out is closed until the next question', () => {
    const player = patient().choose('shapeCheckmc')
    for (let asked = 0; asked < 5; asked++) {
      // A size of 3 shows both that three shapes are open to be pressed and that no two are alike.
      expect(new Set(player.places.map(slot => label(slot)(player))).size).toBe(3)
      const wrong = slots.find(slot => slot !== player.rightKey)!
      player.tap(wrong)
      const want = player.nextWant()
      // The second tap on the crossed slot must neither change the want nor take away its red
      // mark.
      player.tap(wrong)
      expect([player.want, label(`${wrong}.Tick`)(player)]).toEqual([want, 'redWrngLbl'])
      player.act(player.rightKey)
      player.nextWant()
    }
  })
})

describe('the eye machine', () => {
  const steering = (seed?: number) => patient(seed).choose('compCheckmc').playUntil('steer')

  /** The first round or the second, whichever shows this eye. */
  function steeringOver(eye: 'left' | 'right') {
    const player = steering()
    // In the first round steer is wanted already, so the way to the second leads over
    // clickDoctor1, which comes once the first pupil has been found. Each eye has one round, so
    // the second must show the eye that the first did not.
    if (player.part(machine).currentLabel !== `${eye}EyesZoom`) player.playUntil('clickDoctor1').playUntil('steer')
    return player
  }

  interface Manner {
    held?: number
    late?: number
    times?: number
  }

  /** Holds whatever arrow the hand shows, for so many ticks, or until so many after the hand has gone on to another; maybe several times. */
  function followTheHand(player: Patient, { held = 200, late = 200, times = 1 }: Manner) {
    const hand = player.part('hand1')
    // The limit makes a hand that leads nowhere end in false instead of an endless loop.
    for (let holds = 0; holds < 60; holds++) {
      const shown = hand.currentLabel
      // Worked out once for each arrow shown. The press stays where the finger pointed, even after
      // the hand has gone on to another arrow.
      const tip = hand.children[0]!.toStage(fingertip)
      for (let presses = 0; presses < times; presses++) {
        player.game.stage.pointer.press(tip)
        // Counts the ticks since the hand changed and stops when they exceed late: with late 0 the
        // press ends after the first such tick, with 12 after the thirteenth. A pupil that is
        // found ends it at once.
        for (let ticks = 0, over = 0; ticks < held && over <= late; ticks++) {
          player.ticks(1)
          if (player.want !== 'steer') return true
          if (hand.currentLabel !== shown) over++
        }
        player.game.stage.pointer.release(tip)
        player.ticks(10)
      }
    }
    return false
  }

  /** By so many ticks of each arrow: to the side first, since the marker starts above a pupil. */
  const astray: Record<string, number>[] = [
    {},
    { Right: 20 },
    { Left: 15, Dwn: 15 },
    { Left: 25, Dwn: 40 },
    { Left: 80, Dwn: 80 },
    { Right: 15, Dwn: 40 },
    { Right: 25, Dwn: 15 },
    { Right: 80, Dwn: 80 },
  ]

  // The first four vary how late the child lets go. In the others held is at most 150, so the
  // default late of 200 is never exceeded and only the length and number of presses matter. A held
  // of 3 gives short pecks with 10 ticks between them.
  const manners: Manner[] = [
    ...[0, 12, 24, 32].map(late => ({ late })),
    ...[3, 45, 90, 150].map(held => ({ held })),
    ...[15, 30].map(held => ({ held, times: 2 })),
  ]

  test.each(manners)('who does only what the hand shows finds both pupils from anywhere, either eye first: %j', manner => {
    // Two seeds with eight ways to go astray make 16 games for each manner, and each game has two
    // rounds.
    for (const [seed, steered] of [1, 7].flatMap(seed => astray.map(steered => [seed, steered] as const))) {
      const player = steering(seed)
      const findsIt = () => {
        // The arrows are pressed in the order in which the record lists them, sideways before
        // down. An empty record leaves the marker where the round put it.
        for (const [arrow, ticks] of Object.entries(steered)) player.tap(`arrowMcNew.arrw${arrow}`, ticks)
        return `${player.part(machine).currentLabel} ${followTheHand(player, manner)}`
      }
      const first = findsIt()
      player.playUntil('clickDoctor1').playUntil('steer')
      // The second search runs here, when the machine already shows the other eye. Sorting the two
      // results allows either eye to be first.
      expect([first, findsIt()].sort(), JSON.stringify(steered)).toEqual(['leftEyesZoom true', 'rightEyesZoom true'])
    }
  })

  test('the finger of the hand stays down on the arrow, since that wants to be held', () => {
    const player = steering()
    const finger = player.part('hand1.hand1')
    player.ticks(10)
    expect([finger.currentLabel, finger.playing]).toEqual(['fingerDown', false])
    player.playUntil('clickDoctor1')
    expect(finger.playing).toBe(true)
  })

  test('the marker stops at the edge of the screen, and an arrow without room moves nothing', () => {
    const player = steering()
    const [marker, stick] = [player.part(`${machine}.eyeIndicationMc`), player.part(`${machine}.joystick`)]
    player.tap('arrowMcNew.arrwRight', 100)
    player.ticks(10)
    // Counted only once the marker has reached the right edge, so a single further sound means
    // that an arrow without room was answered.
    const before = player.heard.length
    for (const arrow of ['arrwRight', 'arrwUp', 'arrwUp']) {
      player.tap(`arrowMcNew.${arrow}`, 10)
      player.ticks(10)
    }
    // Up was pressed without any Dwn before it, so the marker has to be at its upper limit from
    // the start. Frame 0 is the joystick at rest.
    expect([Math.round(marker.x), Math.round(marker.y), stick.currentFrame, player.heard.length]).toEqual([-22, -100, 0, before])
  })

  test.each([
    { right: 8, counts: true },
    { right: 13, counts: false },
  ])('a marker that comes down $right beside the middle of the left pupil counts: $counts', ({ right, counts }) => {
    const player = steeringOver('left')
    // The press gets one tick less than the distance wanted: 7 for 8, and 12 for 13.
    player.tap('arrowMcNew.arrwRight', right - 1)
    player.tap('arrowMcNew.arrwDwn', 80)
    expect(player.want !== 'steer').toBe(counts)
  })

  test('her right eye lies aside: down alone misses it, and the other arrows bring the marker back', () => {
    const player = steeringOver('right')
    // The three presses build on each other, each starting where the last one left the marker: far
    // down, part of the way up again, then left, where the pupil is found.
    const isFound = (['Dwn', 'Up', 'Left'] as const).map(arrow => {
      player.tap(`arrowMcNew.arrw${arrow}`, arrow === 'Up' ? 24 : 80)
      return player.want !== 'steer'
    })
    expect(isFound).toEqual([false, false, true])
  })

  test.each([1, 7])('each eye has its round, the beach first, and each round starts with the plain marker (seed %i)', seed => {
    const player = steering(seed)
    const round = () => {
      const [eye, picture, marker] = ['', '.firstImg.clearImage', '.eyeIndicationMc'].map(path => player.part(machine + path))
      return { eye: eye!.currentLabel, rest: [picture!.currentLabel, marker!.currentFrame] }
    }
    const first = round()
    player.playUntil('clickDoctor1').playUntil('steer')
    const second = round()
    // Which eye is first depends on the seed, so the eyes are sorted. The pictures are not,
    // because the beach must come first with either seed.
    expect([first.eye, second.eye].sort()).toEqual(['leftEyesZoom', 'rightEyesZoom'])
    expect([...first.rest, ...second.rest]).toEqual(['beachLabel', 0, 'backyardLabel', 0])
  })
})

test.each([
  ['giveDrops', 'blueBttl'],
  ['wantGoggle', 'goggleMc'],
])('for %s a small finger may come down 8 mm beside the tip of the hand', (want, thing) => {
  const player = patient()
  if (want === 'wantGoggle') {
    player.nextWant()
    // Calls the level's own callback to jump past the tests. The wait before it lets the story
    // reach its first want.
    player.game.story!.level.callbacks.hurrayEndDone!()
  }
  player.playUntil(want)
  player.tap(thing)
  const [target] = player.places
  const [x, y] = player.part('hand1.hand1').toStage(fingertip)
  // Sixteen points on a circle around the fingertip, 22.5 degrees apart. Its radius of 32 stage
  // units stands for the 8 mm of the title, so 4 units are one millimetre; the point for i = 4
  // lies at y + 32.
  const aside = Array.from({ length: 16 }, (_, i) => [x + 32 * Math.cos((i * Math.PI) / 8), y + 32 * Math.sin((i * Math.PI) / 8)] as const)
  // Lists the points that miss the target, so a failure shows on which side the area is too small.
  expect(aside.filter(point => !player.part(target!).hits(point))).toEqual([])
})

test('Mom rises from her stool: her head never jumps', () => {
  const player = patient()
  player.nextWant()
  player.game.story!.level.callbacks.hurrayEndDone!()
  while (player.want !== 'clickMeMom') player.ticks(1)
  // The top edge of the figure's box, carried over to the stage. The box is asked for anew each
  // time, because it changes with the pose.
  const heightOf = (path: string) => player.part(path).toStage([0, player.part(path).box()![1]])[1]
  const heights = [heightOf('mom')]
  // Mom is shown by three clips in turn: mom, Dmom and mom1. Their heights go into one list, so a
  // jump at the change from one to the next is measured like any other.
  const watch = (path: string, ticks: number) => {
    for (let i = 0; i < ticks; i++) {
      player.ticks(1)
      heights.push(heightOf(path))
    }
  }
  player.tap('mom')
  watch('Dmom', 30)
  player.tap('hitMomStand')
  watch('mom1', 40)
  // The shifted copy pairs each height with the one before it: 71 heights give 70 steps.
  const steps = heights.slice(1).map((height, i) => Math.abs(height - heights[i]!))
  // Downwards is positive on the stage, so a smaller last value means that she has risen. Without
  // this check a Mom who never moved would pass.
  expect(heights[0]! - heights.at(-1)!).toBeGreaterThan(50)
  expect(Math.max(...steps)).toBeLessThan(12)
})
