// Compares what two libraries draw, however their records are written.
import { type Matrix, multiply, placementMatrix, unmoved } from '../../src/stage/matrix'
import { memoize } from '../../src/stage/memoize'
import type { Library } from '../../src/stage/symbol'
import { slots, timelineOf } from '../../src/stage/timeline'

/** A picture, a shape or words, with all that the clips around it do to it. */
interface Drawn {
  what: string
  matrix: Matrix
  alpha: number
  masks: readonly { path: string; matrix: Matrix }[]
  filters: string
}

const asText = memoize((thing: object) => JSON.stringify(thing))

/** What a symbol draws on a frame, from back to front. Clips that run on their own are as far on as the one that holds them. */
function drawings(library: Library) {
  const timeline = memoize((symbol: string) => timelineOf(library[symbol]!))

  function* draw(symbol: string, frame: number, above: Omit<Drawn, 'what'>): Generator<Drawn> {
    for (const { layer, start, tracks, on, shows, masks } of timeline(symbol).layers) {
      const place = start.slice()
      for (const { slot, values } of tracks) place[slot] = values[frame]!
      if (on?.[frame] === 0 || place[slots.alpha] === 0) continue
      const matrix = new Float64Array(6)
      placementMatrix(place, matrix)
      multiply(above.matrix, matrix, matrix)
      const path = masks ? masks[frame] : layer.mask
      const here = {
        matrix,
        alpha: above.alpha * place[slots.alpha]!,
        masks: path ? [...above.masks, { path, matrix: above.matrix }] : above.masks,
        filters: above.filters + (layer.filter ? asText(layer.filter) : ''),
      }
      if (layer.show && library[layer.show]) {
        const { frames } = timeline(layer.show)
        const shown = shows && shows[frame]! >= 0 ? shows[frame]! : frame
        yield* draw(layer.show, layer.once ? Math.min(shown, frames - 1) : shown % frames, here)
      } else yield { what: layer.show ?? asText(layer.draw ?? layer.write!), ...here }
    }
  }
  return (symbol: string, frame: number) => [...draw(symbol, frame, { matrix: unmoved, alpha: 1, masks: [], filters: '' })]
}

/** About how far the one matrix puts a thing of 100 units from where the other puts it. */
const apart = (a: Matrix, b: Matrix) => Math.max(...a.map((value, i) => Math.abs(value - b[i]!) * (i < 4 ? 100 : 1)))
const unseen = 0.05

const nameOf = ({ what }: Drawn) => (what.length > 40 ? `${what.slice(0, 40)}...` : what)

function difference(before: readonly Drawn[], after: readonly Drawn[]) {
  for (const [i, now] of after.entries()) {
    const was = before[i]
    if (was?.what !== now.what) return `${nameOf(now)} in place of ${was ? nameOf(was) : 'nothing'}`
    const far = apart(was.matrix, now.matrix)
    if (!(far <= unseen)) return `${nameOf(now)} has moved by ${far.toFixed(1)}`
    if (Math.abs(was.alpha - now.alpha) > 0.002) return `${nameOf(now)} has another opacity`
    if (was.filters !== now.filters) return `${nameOf(now)} has another filter`
    const sameMasks = now.masks.every(({ path, matrix }, m) => path === was.masks[m]?.path && apart(matrix, was.masks[m].matrix) <= unseen)
    if (!sameMasks || was.masks.length !== now.masks.length) return `${nameOf(now)} has another mask`
  }
  return before.length > after.length ? `${nameOf(before[after.length]!)} is missing` : undefined
}

/** For each symbol that is gone or looks otherwise, the first thing that differs. */
export function differences(before: Library, after: Library) {
  const [drawnBefore, drawnAfter] = [drawings(before), drawings(after)]

  function firstDifference(symbol: string, frames: number) {
    if (!after[symbol]) return 'is gone'
    const { frames: now = 1 } = after[symbol]
    if (now !== frames) return `${now} frames in place of ${frames}`
    for (let frame = 0; frame < frames; frame++) {
      const found = difference(drawnBefore(symbol, frame), drawnAfter(symbol, frame))
      if (found) return `frame ${frame}, ${found}`
    }
  }

  const changed = new Map<string, string>()
  for (const [symbol, { frames = 1 }] of Object.entries(before)) {
    const found = firstDifference(symbol, frames)
    if (found) changed.set(symbol, found)
  }
  return changed
}
