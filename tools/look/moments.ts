// The moments of a symbol that `shot` is asked for.
import { Clip } from '../../src/stage/clip'
import type { Stage } from '../../src/stage/stage'
import { putOn } from './view'

export interface Moment {
  /** The frame or label at which it stands while the ticks pass. Without one it goes through its frames, one a tick. */
  at?: number | string
  ticks: number
}

/** "5", "normal", "normal+30", and strips: "0..60/3", "normal+0..60/3". None, if the word is no such thing. */
export function momentsOf(word: string, labels: Readonly<Record<string, number>> = {}): Moment[] {
  const frameOf = (name: string) => (/^\d+$/.test(name) ? Number(name) : name in labels ? name : undefined)
  if (frameOf(word) !== undefined) return [{ at: frameOf(word), ticks: 0 }]
  const [, name, first, last = first, step = 1] = word.match(/^(?:(.+)\+)?(\d+)(?:\.\.(\d+)(?:\/([1-9]\d*))?)?$/) ?? []
  const at = name && frameOf(name)
  if (!first || (name && at === undefined)) return []
  const length = Math.floor((Number(last) - Number(first)) / Number(step)) + 1
  return Array.from({ length }, (_, i) => ({ at, ticks: Number(first) + i * Number(step) }))
}

export const captionOf = ({ at, ticks }: Moment) => (at === undefined ? `${ticks}` : ticks ? `${at}+${ticks}` : `${at}`)

/** Puts the symbol on the stage as it is at that moment. */
export function stageMoment(stage: Stage, symbol: string, { at, ticks }: Moment) {
  const part = putOn(stage, symbol)
  if (!(part instanceof Clip)) return part
  if (at !== undefined) {
    part.stopAt(at)
    for (let tick = 0; tick < ticks; tick++) stage.tick()
  } else
    for (let tick = 0; tick <= ticks; tick++) {
      part.stopAt(tick % part.totalFrames)
      // Its script may have set it playing.
      part.stop()
      stage.tick()
    }
  return part
}
