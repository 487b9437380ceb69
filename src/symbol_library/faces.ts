// Between a smile and a frown the mouth is neutral for a moment when a figure takes up its next pose.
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

/** The pose that each figure showed last, as it was left. */
const poses = new WeakMap<Clip, Clip>()

/** None, if the mouth is open. */
const closedIn = (mouth: Clip): Clip | undefined =>
  mouth.name === 'smile' || mouth.name === 'frown'
    ? mouth
    : mouth.children.map(part => (part instanceof Clip ? closedIn(part) : undefined)).find(found => found)

const shownIn = (mouth: Clip, name: string) => mouth.children.find(part => part.name === name)

/** Runs whenever a figure takes up a pose. Only a laugh breaks out at once. */
export const changeFace: Action = figure => {
  const pose = figure.children.find((part): part is Clip => part instanceof Clip && !!part.find('mouth'))
  if (!pose) return
  const last = poses.get(figure) ?? pose
  poses.set(figure, pose)
  const [mouthBefore, mouth] = [last, pose].map(one => one.part('mouth')) as [Clip, Clip]

  // Any of this may have been left before it was done.
  const laughterEnds = shownIn(mouth, 'laughter') as Clip | undefined
  laughterEnds?.comeOn()
  if (shownIn(mouthBefore, 'laugh')) laughterEnds?.playFrom(1)

  const [before, now] = [closedIn(mouthBefore), closedIn(mouth)]
  now?.comeOn()
  if (now && (before?.name === 'frown') !== (now.name === 'frown')) now.playFrom(1)

  // A pose that has the label of the one before begins there.
  if (last !== pose && last.currentLabel && pose.hasLabel(last.currentLabel)) pose.playFrom(last.currentLabel)
}
