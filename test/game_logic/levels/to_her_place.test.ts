/*
 * Plays a level up to one want, lets the player act to take a figure up and then to put her down,
 * and checks that no single tick covers 40 percent or more of the way the faces travel.
 */
import { expect, test } from 'vitest'
import type { Point } from '../../../src/stage/symbol'
import { headsIn } from '../../faces'
import { Player } from '../../player'

const distance = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y)

test.each([
  [1, 'wantSwing'],
  [1, 'backPosition'],
  [2, 'wantBackNuvi'],
  [3, 'wantNuvi'],
  [3, 'wantChair'],
  [4, 'clickMeMom'],
  [5, 'pickfrBed'],
  [5, 'clickMeFrBed'],
])('in level %i, "%s", whoever is put down is seen on the way to her place', (level, want) => {
  const player = new Player().begin(level).playUntil(want)
  const { stage, story } = player.game
  const faces = () => headsIn(story!.scene).map(head => head.toStage([0, 0]))
  player.act()
  const [x, y] = stage.pointer.point
  stage.pointer.move([x - 60, y])
  player.ticks(20)

  const steps: number[] = []
  let before = faces()
  player.act()
  for (let ticks = 0; ticks < 12; ticks++) {
    const now = faces()
    // Each face is measured against the nearest one of the moment before, so nobody has to be
    // matched by name. The first step spans the putting down itself, with no tick in between.
    steps.push(Math.max(...now.map(face => Math.min(...before.map(other => distance(face, other))))))
    before = now
    player.ticks(1)
  }
  const wholeWay = steps.reduce((sum, step) => sum + step)
  expect(Math.max(...steps)).toBeLessThan(wholeWay * 0.4)
})
