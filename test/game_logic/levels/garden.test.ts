import { expect, test } from 'vitest'
import type { Clip } from '../../../src/stage/clip'
import type { Part } from '../../../src/stage/part'
import { Player } from '../../player'

/** Where something stands on the stage, and how large. */
const placeOf = (part: Part) => [...part.toStage([0, 0]), ...part.toStage([0, 100])].map(Math.round)

test.each([12, 25, 90])('Mom takes Nuvi in from where she stands, also if the door is pressed %i ticks later', wait => {
  const player = new Player().begin(1).playUntil('momClick')
  const { game } = player
  const [shownMom] = game
    .part('mom')
    .children.filter(part => part.isShown)
    .slice(-1)
  const before = placeOf(shownMom!)
  player.tap('mom', 1)
  expect(game.part('DNuvi.way').children.map(placeOf)).toContainEqual(before.map(at => expect.closeTo(at, -1)))
  player.ticks(wait)
  const together = placeOf(game.part('DNuvi.way.pair'))
  player.tap('hitNearDoor')
  const walk = game.part('momCome').children.find(part => part.present) as Clip
  expect(placeOf(walk.children[1]!)).toEqual(together.map(at => expect.closeTo(at, -1)))
})
