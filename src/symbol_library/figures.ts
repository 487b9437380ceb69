// The characters as the game sees them: it sends a figure to a label, and the figure shows the pose that belongs there.
import type { Clip } from '../stage/clip'
import type { Action, Layer, Placement, SymbolRecord } from '../stage/symbol'
import { answerAsOne, stop } from '../stage/verbs'

/** A pose stands where all do, unless it says otherwise. */
type Poses = Readonly<Record<string, string | Layer>>

interface Around {
  place?: Placement
  /** What goes when the figure does, or when it says: shadows and touch areas. */
  behind?: readonly Layer[]
  inFront?: readonly Layer[]
  /** Happens whenever the figure takes up a pose. */
  entered?: Action<Clip>
}

/** A figure with a pose for each label. Last of all is "blank", where it is not there. */
export function figure(poses: Poses, { place, behind = [], inFront = [], entered }: Around): SymbolRecord {
  const labels = [...Object.keys(poses), 'blank']
  const shown = Object.values(poses)
  const always = (layer: Layer): Layer => ({ on: [0, shown.length - 1], ...layer })
  return {
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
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
      ...(entered && Object.fromEntries(shown.map((_, frame) => [frame, entered]))),
      0: [stop, answerAsOne, ...(entered ? [entered] : [])],
    },
  }
}
