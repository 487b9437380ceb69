// With a mouse the player always points with one thing: the cursor, the large hand, or what is carried.
import { expect, test } from 'vitest'
import { Player } from '../../player'

/**
 * Begins a level as on a computer and plays it up to the want. The shell is replaced before the
 * level begins, so that hiding and showing the cursor is noted from the start.
 */
function atADesk(level: number, want: string) {
  const player = new Player()
  const { game } = player
  let cursor = true
  Object.assign(game.shell, { isMobile: false, hideMouse: () => (cursor = false), showMouse: () => (cursor = true) })
  player.begin(level).playUntil(want)
  const pointers = () => {
    const hand = game.part('bigHand')
    // The large hand counts only left of 800, the edge of the stage. Things that point together
    // are joined, as in "cursor+DNuvi", and an empty text would mean that nothing points at all.
    return [cursor && 'cursor', hand.isShown && hand.x < 800 && 'hand', game.state.dragObject?.name].filter(Boolean).join('+')
  }
  const move = () => game.stage.pointer.move([400, 240])
  /** What points after each of these. */
  const after = (...steps: (() => unknown)[]) =>
    steps.map(step => {
      step()
      return pointers()
    })
  return { player, game, move, after }
}

test.each([
  { want: 'wantShower', seen: ['hand', 'cursor', 'cursor', 'cursor', 'hand'] },
  { want: 'moveTowel', seen: Array(5).fill('DtowelMc') },
])('through a pause during $want', ({ want, seen }) => {
  const { game, move, after } = atADesk(2, want)
  // The end of the pause alone does not bring the hand back; the next movement does. A towel that
  // is carried stays visible through it all.
  expect(after(move, game.callPause, move, game.callUnpause, move)).toEqual(seen)
})

test('while Nuvi goes from side to side whatever the height of the pointer, the cursor tells where it is', () => {
  const { player, game, move, after } = atADesk(2, 'wantBackNuvi')
  const up = () => game.stage.pointer.move([500, 100])
  expect(after(() => player.tap('nuvi'), move, up)).toEqual(Array(3).fill('cursor+DNuvi'))
  // She follows the pointer across, to 500, but keeps the height set by the want instead of the
  // pointer's 100.
  expect([game.part('DNuvi').x, game.part('DNuvi').y]).toEqual([500, game.story!.openWant!.carry!.height])
})

test('a finger on the glass brings no hand, also where a mouse could', () => {
  const { game, after } = atADesk(2, 'moveTowel')
  const { pointer } = game.stage
  const rub = () => {
    for (let tick = 0; game.state.dragObject; tick++) {
      // The finger goes to and fro by one unit, because a finger at rest does not rub.
      pointer.move(game.part('hitFace').toStage([tick % 2, 0]), 5)
      game.clock.ticks(1)
    }
    pointer.move([410, 200], 5)
  }
  expect(after(() => pointer.press([400, 200], 5), rub)).toEqual(['DtowelMc', 'cursor'])
})

test('beside the stage, and into the next chapter', () => {
  const { player, game, move, after } = atADesk(5, 'answer')
  const leave = () => game.stage.pointer.leave()
  const toTheBathroom = () => player.playUntil('wantGoggles')
  // After the edge of the stage and after a change of chapter the cursor points until the mouse
  // moves again.
  expect(after(move, leave, move, toTheBathroom, move)).toEqual(['hand', 'cursor', 'hand', 'cursor', 'hand'])
})

test('over a panel that has come during a pause', () => {
  const { player, game, move, after } = atADesk(2, 'wantBackNuvi')
  player.tap('nuvi')
  player.tap('hitBackNuvi')
  const wait = () => player.ticks(400)
  expect(after(move, game.callPause, wait, game.callUnpause, move)).toEqual(['hand', 'cursor', 'cursor', 'cursor', 'cursor'])
  // Makes sure that the panel really came during the 400 ticks; without it the cursors above would
  // prove little.
  expect(game.state.levelupDone).toBe(true)
})
