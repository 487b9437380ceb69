// When Nuvi or Mom is put down, a figure of the scene replaces the drag copy. These are the movements that lead from one to the other.
import type { Clip } from '../../stage/clip'
import { eases } from '../../stage/clock'
import type { Point } from '../../stage/symbol'
import type { GameCore } from '../game'
import type { Story } from '../level_player/story'

const halfAHop = 133

const ways = {
  up: { time: halfAHop, along: eases.linear, down: eases.sineOut },
  ontoTheStool: { time: 2 * halfAHop, along: eases.sineOut, down: eases.quadIn },
}

/** Where a person is seen on the stage. All poses have a mouth, whatever else they differ in. */
const faceOf = (person: Clip) => person.search('mouth')!.toStage([0, 0])

/** The carried copy goes on until its face is at this point. Then the figure takes its place. */
function goOn({ clock }: GameCore, copy: Clip, figure: Clip, to: Point, way: keyof typeof ways, whenThere = () => {}) {
  const { time, along, down } = ways[way]
  const [x, y] = faceOf(copy)
  figure.visible = false
  clock.move(copy, { x: copy.x + to[0] - x }, time, along)
  clock.move(copy, { y: copy.y + to[1] - y }, time, down, () => {
    copy.visible = false
    figure.visible = true
    whenThere()
  })
}

/** Nuvi hops. At the top, halfway, the figure replaces the copy; there it is still `larger` than in its place, by this factor. */
export const hopsTo =
  ({ game }: Story, path: string, { larger = 1, whenThere = () => {} } = {}) =>
  (copy: Clip) => {
    const figure = game.part(path)
    const [from, to] = [faceOf(copy), faceOf(figure)]
    const top: Point = [(from[0] + to[0]) / 2, Math.min(from[1], to[1]) - 14]
    goOn(game, copy, figure, top, 'up', () => {
      game.clock.moveFrom(figure, { scaleX: figure.scaleX * larger, scaleY: figure.scaleY * larger }, halfAHop)
      const [topX, topY] = figure.parent!.toLocal(top)
      const [faceX, faceY] = figure.parent!.toLocal(faceOf(figure))
      game.clock.moveFrom(figure, { x: figure.x + topX - faceX }, halfAHop)
      game.clock.moveFrom(figure, { y: figure.y + topY - faceY }, halfAHop, eases.quadIn, whenThere)
    })
  }

/** Mom goes to her stool, and sits down behind the desk. */
export const sitsDownAs =
  ({ game }: Story, path: string) =>
  (copy: Clip) => {
    const figure = game.part(path)
    goOn(game, copy, figure, faceOf(figure), 'ontoTheStool')
  }
