// Of the girl's moods only the one that shows is heard.
import type { Action } from '../../stage/symbol'

/** The handles of her mood sounds, and the word by which a label names the mood. */
export const moodWords = { watchSND: 'watch', tenseSND: 'tense', sobbingSND: 'sob', crySND: 'cry', clapSND: 'clap', laughSND: 'laugh' }

/** Ends the sounds of all moods but the one that the new label names. */
export const stopNuviLoopSounds: Action = ({ currentLabel, stage }) => {
  const label = currentLabel.toLowerCase()
  for (const [handle, mood] of Object.entries(moodWords)) if (!label.includes(mood)) stage.game.stopSound(handle)
}
