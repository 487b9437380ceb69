import { expect, test, vi } from 'vitest'
import { GameCore } from '../src/game_logic/game'
import type { Shell } from '../src/game_logic/shell'
import { Story } from '../src/game_logic/story'

test('a want without a bubble is answered by the next press, once, and nobody grows impatient over it', () => {
  const shell = { flags: {}, isMobile: true, allBtnName() {}, playSound: () => ({ volume: 1, stop() {} }), draw() {} }
  const game = new GameCore(shell as unknown as Shell, new Map())
  const happens = vi.fn()
  const story = new Story(game, story => ({
    container: 'Step1',
    opensAt: 1,
    setUp() {
      story.ignorePresses('nuvi', 'hitBackPos')
      story.nuviIs('nuvi')
    },
    decideFirstAction() {},
    wants: { tapMe: { press: 'nuvi', happens } },
    callbacks: {},
  }))
  const tap = () => game.stage.pointer.press([183, 290])
  game.clock.ticks(2)
  tap()
  expect(happens).not.toHaveBeenCalled()
  story.want('tapMe')
  game.clock.ticks(200)
  expect(game.part('nuvi').currentLabel).toBe('normal')
  tap()
  tap()
  expect(happens).toHaveBeenCalledOnce()
})
