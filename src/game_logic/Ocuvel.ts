// The whole game, ready to be started by the page.
import { GameCore } from './game'
import { LevelChain } from './menus/level_chain'
import type { CreateGame } from './shell'

export const createGame: CreateGame = (shell, pictures) => {
  const game = new GameCore(shell, pictures)
  const chain = new LevelChain(game)
  // The methods are added to `game` itself, so the page gets the very object that the chain works
  // with.
  return Object.assign(game, {
    createWelcome: () => chain.createWelcome(),
    // Before the first level `story` is null, and the call does nothing.
    callPause: () => game.story?.callPause(),
    callUnpause: () => game.story?.callUnpause(),
    levelupLockUnlock: () => chain.levelupLockUnlock(),
  })
}
