// The characters as the game sees them: it sends a figure to a label, and the figure shows the pose that belongs there.
import type { Action, Layer, Placement, SymbolRecord } from '../stage/symbol'
import { answerAsOne, stop } from '../stage/verbs'
import { changePose } from './faces'

/** A pose stands where all do, unless it says otherwise. */
type Poses<Label extends string> = Readonly<Record<Label, string | Layer>>

/** Moods as they follow each other in one who has to wait. */
type Ladder<Label extends string> = readonly Label[]

/** After sobbing a figure goes back to the mood before. Where moods end at tense, it stays tense. */
export const nextMoods = (...ladders: readonly Ladder<string>[]): Record<string, string> =>
  Object.fromEntries(
    ladders.flatMap(ladder =>
      ladder.flatMap((mood, i) => {
        const next = /sob/i.test(mood) ? ladder[i - 1] : ladder[i + 1]
        return next ? [[mood, next]] : []
      }),
    ),
  )

/** Nuvi's moods, and those of a grown-up. */
export const allMoods = ['normal', 'watch', 'tense', 'sobbing'] as const
export const growsTense = ['normal', 'tense'] as const

interface Around<Label extends string> {
  moods?: readonly Ladder<Label>[]
  place?: Placement
  /** What goes when the figure does, or when it says: shadows and touch areas. */
  behind?: readonly Layer[]
  inFront?: readonly Layer[]
  /** Happens whenever the figure takes up a pose. */
  entered?: Action
}

/** A figure with a pose for each label. Last of all is "blank", where it is not there. */
export function figure<Label extends string>(poses: Poses<Label>, around: Around<NoInfer<Label>> = {}): SymbolRecord {
  const { moods = [], place, behind = [], inFront = [], entered } = around
  const labels = [...Object.keys(poses), 'blank']
  const shown = Object.values<string | Layer>(poses)
  const entering = [changePose, ...(entered ? [entered] : [])]
  const always = (layer: Layer): Layer => ({ on: [0, shown.length - 1], ...layer })
  return {
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
    nextLabels: nextMoods(...moods),
    layers: [
      ...behind.map(always),
      // A pose with two labels is one and the same, and goes on undisturbed from the one to the other.
      ...[...new Set(shown)].map((pose): Layer => {
        const on = shown.flatMap((other, frame) => (other === pose ? [[frame, frame] as const] : []))
        return { ...place, ...(typeof pose === 'string' ? { show: pose } : pose), on }
      }),
      ...inFront.map(always),
    ],
    scripts: {
      ...Object.fromEntries(shown.map((_, frame) => [frame, entering])),
      0: [stop, answerAsOne, ...entering],
    },
  }
}
