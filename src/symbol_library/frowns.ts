// No smile turns into a frown at once: when a figure takes up a sadder pose, its mouth is neither for a moment.
import { Clip } from '../stage/clip'
import type { Action, Drawing, Layer, SymbolRecord } from '../stage/symbol'
import { stop } from '../stage/verbs'

const ticksBetween = 8

/** For a sheet of mouths, which calls it "frown". Played from frame 1 on, it comes by way of a straight mouth. */
export const frown = (frowning: Layer, straight: Layer): SymbolRecord => ({
  frames: 1 + ticksBetween,
  layers: [
    { ...frowning, on: [0, 0] },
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

const frownOf = (mouth: Clip) => {
  const found = mouth.find('frown')
  return found?.present ? found : undefined
}

/** Runs whenever a figure takes up a pose. */
export const changeFace: Action<Clip> = figure => {
  const mouth = figure.children.map(pose => pose instanceof Clip && pose.find('mouth')).find(found => !!found)
  if (!mouth) return
  const before = mouths.get(figure)
  mouths.set(figure, mouth)
  const turned = frownOf(mouth)
  if (!turned || !before || frownOf(before)) return
  turned.comeOn()
  turned.playFrom(1)
}
