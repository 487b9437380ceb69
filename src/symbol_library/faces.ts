// Transitions from one pose of a figure to the next: a smile turns into a frown by way of a straight mouth, and a laugh closes in steps.
import { Clip } from '../stage/clip'
import type { Action, Drawing, Layer, SymbolRecord } from '../stage/symbol'
import { stop } from '../stage/verbs'
import { stretched } from './stances'

const ticksBetween = 8
const ticksOfLaughter = 6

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

/** What is left of a laugh for some ticks. A sheet lays it over its closed mouth and calls it "laughter"; an open one is its "laugh". */
export const laughter = (laugh: Layer): SymbolRecord => ({
  frames: 1 + ticksOfLaughter,
  layers: [{ ...laugh, on: [1], keys: { [ticksOfLaughter]: { scale: stretched(laugh.scale, 0.7, 0.2) } } }],
  scripts: { 0: stop },
})

/** The closed mouth in a figure. None, if its mouth is open. */
export const closedMouthIn = (figure: Clip) => figure.search('smile', 'frown') as Clip | undefined

function changeMouth(before: Clip, mouth: Clip) {
  const named = ({ children }: Clip, name: string) => children.find(part => part.name === name)
  // Any of this may have been left before it was done.
  const endOfLaugh = named(mouth, 'laughter') as Clip | undefined
  endOfLaugh?.comeOn()
  if (named(before, 'laugh')) endOfLaugh?.playFrom(1)

  const closed = closedMouthIn(mouth)
  closed?.comeOn()
  if (closed && (closedMouthIn(before)?.name === 'frown') !== (closed.name === 'frown')) closed.playFrom(1)
}

/** The pose that each figure showed last, as it was left. */
const poses = new WeakMap<Clip, Clip>()

/** Runs whenever a figure takes up a pose. Only a laugh breaks out at once. */
export const changePose: Action = figure => {
  const pose = figure.children.find((part): part is Clip => part instanceof Clip && !!part.find('mouth'))
  if (!pose) return
  const before = poses.get(figure) ?? pose
  poses.set(figure, pose)
  changeMouth(before.part('mouth'), pose.part('mouth'))
  // If the pose has the label of the one before, it begins there.
  if (before !== pose && before.currentLabel && pose.hasLabel(before.currentLabel)) pose.playFrom(before.currentLabel)
}
