// The laughter of the grown-ups, alone and with Nuvi's.
import type { GameCore } from '../game'

export function grownUpsLaugh(game: GameCore) {
  game.play('MomLaugh', 'momlaughSND')
  game.play('DoctorLaugh', 'doclaughSND')
}

/** After her figure has taken up the pose: a new label ends the sounds of other moods. */
export function everybodyLaughs(game: GameCore) {
  game.play('LaughSound', 'laughSND', true)
  grownUpsLaugh(game)
}
