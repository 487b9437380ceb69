// Each level has a tune of its own, from its briefing on.
import type { GameCore } from './game'

const pieces = ['IngameSound1', 'IngameSound1A', 'IngameSound2', 'IngameSound3', 'IngameSound4'] as const

export const playLevelMusic = (game: GameCore, volume = 0.5) => game.playMusic(pieces[game.state.currentLevel - 1]!, volume)
