// How the grown-ups join in when all is well.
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
