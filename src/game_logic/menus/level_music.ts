// The music of the levels.
import type { SoundId } from '../../stage/symbol'
import type { GameCore } from '../game'

/** For each level its own piece, and what else may be heard before the next screen. The first two are one story, and replayed as one. */
const pieces: readonly (readonly [SoundId, ...SoundId[]])[] = [
  ['IngameSound1', 'IngameSound1A'],
  ['IngameSound1A', 'IngameSound1'],
  ['IngameSound2'],
  ['IngameSound3'],
  ['IngameSound4', 'Ifyouare', 'DanceLoop'],
]

export function bgSound(game: GameCore, volume = 0.5) {
  const { currentLevel } = game.state
  game.playMusic(pieces[currentLevel - 1]![0], volume)
  holdMusic(game, currentLevel)
}

/** Gets the music of these levels ready, for a moment at which little moves. Behind the last level comes the win screen. */
export const holdMusic = (game: GameCore, ...levels: readonly number[]) =>
  // The welcome screen can be reached from everywhere.
  game.shell.holdSounds(['WelcomeSound', ...levels.flatMap(level => pieces[level - 1] ?? ['WinSound'])])
