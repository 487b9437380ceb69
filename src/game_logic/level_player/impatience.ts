// Who waits too long for the player grows tense, and Nuvi sad. Each figure knows which of its moods comes next.
import { moodWords } from '../../symbol_library/girl_figure/mood_sounds'
import type { GameCore } from '../game'
import type { Character } from '../state'

/** Only Nuvi's moods have sounds. */
const moodSounds = [
  { sound: 'WatchSound', handle: 'watchSND', loop: false },
  { sound: 'TensedSound', handle: 'tenseSND', loop: false },
  { sound: 'sobbingSound', handle: 'sobbingSND', loop: true },
] as const

/** One tick of waiting. */
export function growImpatient(game: GameCore, character: Character) {
  const { figure, patience } = character
  if (character.waited === null || !figure || character.waited++ < patience) return
  character.waited = 1
  const mood = figure.nextLabel
  if (!mood) return
  // The label comes first: entering it ends the sounds of the other moods.
  figure.stopAt(mood)
  if (character !== game.state.characters.nuvi) return
  for (const { sound, handle, loop } of moodSounds) if (mood.toLowerCase().includes(moodWords[handle])) game.play(sound, handle, loop)
}
