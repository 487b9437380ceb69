// A thing that was picked up hangs under the pointer until a press puts it where it belongs.
import type { Point } from '../stage/symbol'
import type { GameCore } from './game'

const putAwayX = -300

/** Whether the part draws under the pointer. */
export const getHitPoint = (game: GameCore, path: string) => game.part(path).hits(game.stage.pointer.point)

export function attachDragObject(game: GameCore, copyName: string, at: Point) {
  const { state, shell } = game
  if (state.dragObject) return
  const copy = game.part(copyName)
  state.dragObject = copy
  copy.stopAt(0)
  copy.takesPresses = false
  copy.visible = true
  state.showHand = false
  game.part('bigHand').visible = false
  shell.hideMouse()
  moveDragObject(game, at)
}

export function moveDragObject({ state }: GameCore, [x, y]: Point) {
  if (!state.dragObject) return
  state.dragObject.x = x
  state.dragObject.y = y
}

export function removeDragObject({ state, shell }: GameCore) {
  if (!state.dragObject) return
  state.dragObject.x = putAwayX
  state.dragObject = null
  if (state.levelupDone) return
  shell.showMouse()
  state.showHand = true
}

/** On a device with a mouse a large hand stands in for the cursor. */
export function attachHand(game: GameCore, [x, y]: Point) {
  const { shell, state } = game
  if (shell.isMobile || !state.showHand) return
  const hand = game.part('bigHand')
  hand.takesPresses = false
  hand.visible = true
  hand.x = x
  hand.y = y
  shell.hideMouse()
}

export function putHandAway(game: GameCore, x: number) {
  const hand = game.state.currentStep?.find('bigHand')
  game.state.showHand = false
  game.shell.showMouse()
  if (!hand) return
  hand.visible = false
  hand.x = x
}
