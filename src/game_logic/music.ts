// Music goes on from one screen to the next until another piece takes its place.
import type { GameCore } from './game'

/**
 * playMusic stops all of these before it starts a piece. A handle missing here would play on
 * beneath the next piece.
 */
const handles = ['welcomeMSC', 'ingame1MSC', 'ingame2MSC', 'ingame3MSC', 'ingame4MSC', 'ingame5MSC', 'winMSC']
const levelMusic = ['IngameSound1', 'IngameSound1A', 'IngameSound2', 'IngameSound3', 'IngameSound4']

const characterSounds = ['watchSND', 'tenseSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND', 'danceSND', 'knockSND']

export function playMusic(game: GameCore, sound: string, handle: string, volume?: number) {
  game.stopSound(...handles)
  game.play(sound, handle, true, volume)
}

export function playLevelMusic(game: GameCore, volume = 0.5) {
  const { currentLevel } = game.state
  // The handle follows the level, not the name of the sound: level 3 plays IngameSound2 as
  // ingame3MSC.
  playMusic(game, levelMusic[currentLevel - 1]!, `ingame${currentLevel}MSC`, volume)
}

export const stopAllSounds = (game: GameCore) => game.stopSound(...characterSounds)
