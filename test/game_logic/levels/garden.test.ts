/*
 * Plays level 1 with a simulated player and checks that figures keep their place when one clip
 * takes over from another, that wishes come in a valid order, and that moods and props fit the
 * moment. Different seeds bring the first two wishes in different orders. Most tests play on to a
 * named want, then let ticks pass or act by hand and compare positions, labels or recorded calls.
 */
import { expect, test } from 'vitest'
import type { Clip } from '../../../src/stage/clip'
import type { Part } from '../../../src/stage/part'
import { Player } from '../../player'
import { shows } from '../../symbol_library/watch'

/** Where something stands on the stage, and how large. */
const placeOf = (part: Part) => [...part.toStage([0, 0]), ...part.toStage([0, 100])].map(Math.round)

test.each([12, 25, 90])('Mom takes Nuvi in from where she stands, also if the door is pressed %i ticks later', wait => {
  const player = new Player().begin(1).playUntil('momClick')
  const { game } = player
  // The last of the shown children is the pose in which she is seen.
  const [shownMom] = game
    .part('mom')
    .children.filter(part => part.isShown)
    .slice(-1)
  const before = placeOf(shownMom!)
  player.tap('mom', 1)
  // With a precision of -1 values may differ by less than 5 units. Two points are compared, so a
  // change of size fails as well as a change of place.
  expect(game.part('DNuvi.way').children.map(placeOf)).toContainEqual(before.map(at => expect.closeTo(at, -1)))
  player.ticks(wait)
  const together = placeOf(game.part('DNuvi.way.pair'))
  player.tap('hitNearDoor')
  const walk = game.part('momCome').children.find(part => part.present) as Clip
  expect(placeOf(walk.children[1]!)).toEqual(together.map(at => expect.closeTo(at, -1)))
})

test.each([
  { seed: 1, first: ['wantSwing', 'backPosition', 'wantSkkiping', 'wantClkdFrDialog'], calls: ['swingAnimDone', 'ropeAnimDone'] },
  { seed: 7, first: ['wantSkkiping', 'wantSwing', 'backPosition1'], calls: ['ropeAnimDone', 'swingAnimDone'] },
])('Nuvi has her first two wishes in any order, here $first.0 first; then the rabbit comes', ({ seed, first, calls }) => {
  const player = new Player(seed).begin(1)
  const wants = new Set<string>()
  player.playUntil('wantKite', want => wants.add(want))
  // The Set drops wants that come back, and calls for hints are left out, since they depend on
  // waiting and not on the order of the wishes.
  expect([[...wants].slice(0, first.length), player.stepper.calls.filter(call => !call.startsWith('actHint')).slice(0, 3)]).toEqual([
    first,
    [...calls, 'rabComeDone'],
  ])
})

test('she sobs over every wish that has to wait, until the kite is hers', () => {
  const player = new Player(7).begin(1)
  const moods: Record<string, string> = {}
  player.playUntil(undefined, want => {
    // A want can come up more than once. Only its first mood is kept, which also saves the 380
    // ticks of waiting.
    if (moods[want]) return
    player.ticks(380)
    moods[want] = player.game.state.characters.nuvi.figure!.currentLabel
  })
  expect(moods).toMatchObject({
    wantSkkiping: 'sobbing',
    wantSwing: 'sobbing',
    backPosition1: 'sobbing',
    wantKite: 'sobbing',
    wantRabKite: 'ExpNormalKite',
    clickMeFrRub: 'eyesAnim',
    momClick: 'ExpNormalRed',
  })
})

test('lifted off the swing she sobs no more', () => {
  const player = new Player(7).begin(1).playUntil('backPosition1')
  player.ticks(380)
  const before = player.looping
  player.act()
  player.ticks(1)
  expect([before, player.game.state.dragObject?.name, player.looping]).toEqual([['sobbingSound'], 'DNuvi', []])
})

test('she hops onto the swing with an empty hand, and then has the rope in it on every pass', () => {
  const player = new Player().begin(1).playUntil('wantSwing')
  player.tap('nuvi', 12)
  player.tap('hitSwingPlace')
  const her = player.game.part('nuvi2.baby.her')
  const hasRope = Array.from({ length: 110 }, () => {
    player.ticks(1)
    return her.isShown && shows(her, ['Bitmap7_1'])
  })
  // Every tick without the rope must come before the first one with it: false, false, true, true
  // gives 1 on both sides. A rope lost later moves the last false further back, and one that never
  // appears gives 109 against -2.
  expect(hasRope.lastIndexOf(false)).toBe(hasRope.indexOf(true) - 1)
})
