// No smile turns into a frown at once, nor a frown into a smile: when a figure takes up such a pose, its mouth is neither for a moment.
import { Clip } from '../stage/clip'
import type { Action, Drawing, Layer, SymbolRecord } from '../stage/symbol'
import { stop } from '../stage/verbs'

const ticksBetween = 8

/** A closed mouth, which a sheet of mouths calls "smile" or "frown". Played from frame 1 on, it comes by way of a straight one. */
export const closedMouth = (mouth: Layer, straight: Layer): SymbolRecord => ({
  frames: 1 + ticksBetween,
  layers: [
    { ...mouth, on: [0, 0] },
    { ...straight, on: [1] },
  ],
  scripts: { 0: stop },
})

export const straightMouth = (width: number, stroke: string, thickness: number): Drawing => ({
  path: `M${-width / 2} 0Q0 ${width / 12} ${width / 2} 0`,
  stroke,
  width: thickness,
})

/** The mouth that each figure showed last. */
const mouths = new WeakMap<Clip, Clip>()

/** None, if it is open. */
const closedIn = (mouth: Clip): Clip | undefined =>
  mouth.name === 'smile' || mouth.name === 'frown'
    ? mouth
    : mouth.children.map(part => (part instanceof Clip ? closedIn(part) : undefined)).find(found => found)

/** Runs whenever a figure takes up a pose. Only a laugh breaks out at once. */
export const changeFace: Action<Clip> = figure => {
  const mouth = figure.children.map(pose => (pose instanceof Clip ? pose.find('mouth') : undefined)).find(found => found)
  if (!mouth) return
  const [before, now] = [closedIn(mouths.get(figure) ?? mouth), closedIn(mouth)]
  mouths.set(figure, mouth)
  if (!now || (before?.name === 'frown') === (now.name === 'frown')) return
  now.comeOn()
  now.playFrom(1)
}
