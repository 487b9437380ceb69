// A thing that was picked up hangs under the pointer until a press puts it where it belongs.
import { Part } from '../../stage/part'
import type { Point } from '../../stage/symbol'
import type { GameCore } from '../game'

const putAwayX = -300

/** Whether the part draws under the pointer. */
export const getHitPoint = (game: GameCore, path: string) => game.part(path, Part).hits(game.stage.pointer.point)

export function attachDragObject(game: GameCore, copyName: string, at: Point) {
  const { state } = game
  if (state.dragObject) return
  const copy = game.part(copyName)
  state.dragObject = copy
  copy.name = copyName
  copy.y = keptHeight(game.story) ?? copy.y
  copy.stopAt(0)
  copy.takesPresses = false
  copy.visible = true
  putHandAway(game)
  moveDragObject(game, at)
}

const keptHeight = (story: GameCore['story']) => story?.openWant?.carry?.height

export function moveDragObject({ clock, state, story }: GameCore, [x, y]: Point) {
  const { dragObject } = state
  if (!dragObject) return
  // It may still be gliding into the hand.
  clock.stop(dragObject, 'x')
  dragObject.x = x
  if (keptHeight(story) !== undefined) return
  clock.stop(dragObject, 'y')
  dragObject.y = y
}

export function removeDragObject(game: GameCore) {
  const { state } = game
  if (!state.dragObject) return
  state.dragObject.x = putAwayX
  state.dragObject = null
  putHandAway(game)
}

/** On a device with a mouse a large hand stands in for the cursor, while a level runs and nothing is carried. */
const showHand = ({ shell, state }: GameCore) => !(shell.isMobile || shell.flags.Paused || state.levelupDone || state.dragObject)

export function attachHand(game: GameCore, [x, y]: Point) {
  if (!showHand(game)) return
  Object.assign(game.part('bigHand'), { x, y, visible: true, takesPresses: false })
  game.shell.hideMouse()
}

/** While the hand is hidden, the carried thing replaces the cursor, unless it is held at a fixed height and so lies beside the pointer. */
export function putHandAway({ shell, state, story }: GameCore) {
  const hand = state.currentStep?.find('bigHand')
  if (hand) hand.visible = false
  if (state.dragObject && keptHeight(story) === undefined) shell.hideMouse()
  else shell.showMouse()
}
