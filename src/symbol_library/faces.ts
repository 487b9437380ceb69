// Between a smile and a frown the mouth is neutral for a moment when a figure takes up its next pose.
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

/** The pose that each figure showed last, as it was left. */
const poses = new WeakMap<Clip, Clip>()

/** None, if the mouth is open. */
const closedIn = (mouth: Clip): Clip | undefined =>
  mouth.name === 'smile' || mouth.name === 'frown'
    ? mouth
    : mouth.children.map(part => (part instanceof Clip ? closedIn(part) : undefined)).find(found => found)

/** Runs whenever a figure takes up a pose. Only a laugh breaks out at once. */
export const changeFace: Action = figure => {
  const pose = figure.children.find((part): part is Clip => part instanceof Clip && !!part.find('mouth'))
  if (!pose) return
  const [before, now] = [poses.get(figure) ?? pose, pose].map(one => closedIn(one.part('mouth')))
  poses.set(figure, pose)
  if (!now) return
  // The pose may have been left before the mouth was done.
  now.comeOn()
  if ((before?.name === 'frown') !== (now.name === 'frown')) now.playFrom(1)
}
