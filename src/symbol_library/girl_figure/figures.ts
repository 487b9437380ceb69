// The girl's figures in the levels: one label a pose, and only the sound of the mood that shows.
import type { Clip } from '../../stage/clip'
import type { Action, Layer, SymbolRecord } from '../../stage/symbol'
import { answerAsOne, stop } from '../../stage/verbs'

/** The handles of her mood sounds, and the word by which a label names the mood. */
export const moodWords = { watchSND: 'watch', tenseSND: 'tense', sobbingSND: 'sob', crySND: 'cry', clapSND: 'clap', laughSND: 'laugh' }

/** Ends the sounds of all moods but the one that the new label names. */
export const endOtherMoods: Action<Clip> = ({ currentLabel, stage }) => {
  const label = currentLabel.toLowerCase()
  for (const [handle, mood] of Object.entries(moodWords)) if (!label.includes(mood)) stage.game.stopSound(handle)
}

/** A figure with a pose for each label, and last of all "blank". What is behind and in front of her goes when she does, or when it says. */
export function figure(poses: Readonly<Record<string, string | Layer>>, { behind = [] as Layer[], inFront = [] as Layer[] }): SymbolRecord {
  const labels = [...Object.keys(poses), 'blank']
  const always = { on: [0, labels.length - 2] } as const
  return {
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
    layers: [
      ...behind.map(layer => ({ ...always, ...layer })),
      ...Object.values(poses).map((pose, frame): Layer => {
        const layer = typeof pose === 'string' ? { show: pose } : pose
        return { at: [-2.4, -55.2], ...layer, on: [frame, frame] }
      }),
      ...inFront.map(layer => ({ ...always, ...layer })),
    ],
    scripts: Object.fromEntries(Object.keys(poses).map((_, frame) => [frame, frame ? endOtherMoods : [stop, answerAsOne, endOtherMoods]])),
  }
}
