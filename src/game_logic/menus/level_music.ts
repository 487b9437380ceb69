import type { SoundId } from '../../stage/symbol'
import type { GameCore } from '../game'

/** For each level its own piece, and the tunes that things in it play. */
const pieces: readonly (readonly [SoundId, ...SoundId[]])[] = [
  ['IngameSound1'],
  ['IngameSound1A'],
  ['IngameSound2'],
  ['IngameSound3'],
  ['IngameSound4', 'Ifyouare', 'DanceLoop'],
]

export const playLevelMusic = (game: GameCore, volume = 0.5) => game.playMusic(pieces[game.state.currentLevel - 1]![0], volume)

/** For a moment at which little moves. Behind the last level comes the win screen. */
export function prepareLevelMusic(game: GameCore, level: number) {
  for (const piece of pieces[level - 1] ?? ['WinSound']) game.shell.prepareSound(piece)
}
