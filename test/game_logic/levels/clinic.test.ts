/*
 * Drives level 3 through a simulated player and compares what is heard, shown and carried with
 * what the story should give at that moment. A test starts a fresh player, usually plays on to a
 * named want, then taps, rubs or lets ticks pass by hand. The helpers act on one running game, so
 * the order of the calls within a test is part of what it checks.
 */
import { expect, test } from 'vitest'
import type { Clip } from '../../../src/stage/clip'
import { mouthOf } from '../../faces'
import { Player } from '../../player'

const atTheClinic = () => new Player().begin(3)

test.each(['Paused', 'lockGame'] as const)('nobody comes in and nothing springs up while the level waits to begin: %s', flag => {
  const player = atTheClinic()
  const before = player.heard.length
  player.flags[flag] = true
  player.ticks(200)
  player.flags[flag] = false
  player.tap('hitDoorPlace', 20)
  // The filter leaves out only ids that start with Ingame, Welcome or Click. Whatever remains, or
  // a call recorded by the stepper, means that the level went on while it was held.
  expect([player.heard.filter(id => !/^(Ingame|Welcome|Click)/.test(id)), player.stepper.calls]).toEqual([[], []])
  player.nextWant()
  // Counted from before the pause and unfiltered, so even a click for the early tap on the door
  // would show up here.
  expect(player.heard.slice(before)).toEqual(['KnockKnock'])
})

test('the letter cannot be closed until it is written, and the pencil is silent by then', () => {
  const player = atTheClinic().playUntil('wantPaper')
  const isWriting = () => player.looping.includes('Textreadout')
  const closeBtn = player.game.part('casePaperMC.letterMc.closeBtn')
  player.tap('hitHandPaper')
  player.tap('hitDocPad', 70)
  player.tap('hitClose')
  expect([isWriting(), closeBtn.isShown]).toEqual([true, false])
  expect([player.nextWant(), isWriting(), closeBtn.isShown]).toEqual(['closeZoom', false, true])
})

test('Nuvi stays in the hand until the chair has risen', () => {
  const player = atTheClinic().playUntil('wantNuvi')
  const { stage, state } = player.game
  const chair = player.game.part('chairAnim')
  player.tap('nuvi')
  // The ticks add up: the chair is pressed 5 ticks after Nuvi is taken, and again at 15.
  const carried = [5, 10].map(ticks => {
    player.ticks(ticks)
    stage.pointer.press([chair.x, chair.y])
    return state.dragObject?.name
  })
  expect(carried).toEqual(['DNuvi', undefined])
})

test('Nuvi is carried in the size in which she sits, and she, Mom and the door behind them come near together', () => {
  const player = atTheClinic().playUntil('wantNuvi')
  const [carried, seated, mom, door] = ['DNuvi', 'nuvi1', 'mom1', 'doorMc'].map(path => player.game.part(path)) as [Clip, Clip, Clip, Clip]
  player.tap('nuvi', 20)
  const size = carried.scaleX
  player.playUntil('frontCall')
  expect(seated.scaleX).toBe(size)
  const besideMom = seated.scaleX / mom.scaleX
  const farDoor = door.scaleX
  player.playUntil('wantCandy')
  expect(seated.scaleX).toBeGreaterThan(1.5 * size)
  // A precision of 1 allows a difference below 0.05, so Nuvi and Mom must have grown by nearly the
  // same factor.
  expect(seated.scaleX / mom.scaleX).toBeCloseTo(besideMom, 1)
  expect(door.scaleX).toBeGreaterThan(1.1 * farDoor)
})

test.each([
  ['hitRightEye', 'leftEyeLbl', 'hitLeftEye'],
  ['hitLeftEye', 'rightEyeLbl', 'hitRightEye'],
])('however long the torch shines on %s, the meter stays half full and the hand shows the other eye', (first, hint, second) => {
  const player = atTheClinic().playUntil('lightEyes')
  const [meter, hand] = ['nuvi1.baby.barMc', 'hand1'].map(path => player.game.part(path))
  player.rub(first, 600)
  expect([meter!.currentFrame, hand!.currentLabel]).toEqual([15, hint])
  player.rub(second, 45)
  expect([meter!.currentLabel, player.game.state.dragObject]).toEqual(['endLevel', null])
  expect(player.nextWant()).toBe('dailogeFirst1')
})

test('Nuvi has no smile for the torch', () => {
  const player = atTheClinic().playUntil('wantTorch')
  player.ticks(8)
  // The condition itself moves the story on to its next want, so each want is checked before it is
  // acted on. The last one ends the loop and is checked below it.
  while (player.nextWant() !== 'dailogeFirst1') {
    expect(mouthOf(player.game.part('nuvi1')), player.want).toBe('frown')
    player.act()
  }
  expect(mouthOf(player.game.part('nuvi1'))).toBe('frown')
})

test('while the Doctor tells what is wrong with her eyes, he and Mom stay calm', () => {
  const player = atTheClinic().playUntil('dailogeFirst1')
  const faces = ['doc1', 'mom1', 'nuvi1'].map(path => player.game.part(path))
  // A Set keeps the order of first appearance and drops repeats, so the ticks shrink to the
  // distinct combinations of the three poses.
  const seen = new Set<string>()
  player.act()
  while (!player.game.state.levelupDone) {
    seen.add(faces.map(({ currentLabel }) => currentLabel).join(' '))
    player.ticks(1)
  }
  expect([...seen]).toEqual([
    'longTalk lookAtDocN lookAtDocFrSit',
    'normal okSay shockExp',
    'lookAtMom lookAtDocN dntTestTalk',
    'thinkAnim lookAtHSit ExpTenseChair',
    'okNuvi normal lookAtDocFrSit',
    'lookAtMom lookAtHSit yeahAnim',
    'happy happy endLaugh',
  ])
})

test.each([
  ['wantPaper', 'mom'],
  ['wantNuvi', 'doc'],
])('left waiting for %s, %s grows tense, and is not heard', (want, figure) => {
  const player = new Player().begin(3).playUntil(want)
  player.heard.length = 0
  player.ticks(350)
  // Lower case lets labels such as ExpTenseChair match as well.
  expect([player.game.part(figure).currentLabel.toLowerCase(), player.heard]).toEqual([expect.stringContaining('tense'), []])
})
