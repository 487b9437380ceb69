// Every blinking eye of the game: open, half closed on frames 4 to 6, closed on 7 to 9, and open again to the end.
import type { Key, Layer, Point, Span, SymbolRecord } from '../../stage/symbol'
import { steps } from '../families'

const open: readonly Span[] = [[0, 3], [10]]
const seeing: readonly Span[] = [[0, 6], [10]]

export interface Eyes {
  frames: number
  /** What shows while the eye is open, half closed and closed. */
  lids: readonly [open: readonly Layer[], half: readonly Layer[], closed: readonly Layer[]]
  /** The outline of the open and of the half-closed eye. Only inside it are iris, redness and dirt seen. */
  opening: readonly [open: string, half: string]
  inside: readonly Layer[]
  /** Brows come down as the eye closes: where they stand on frames 4 and 7. */
  brows: readonly (Layer & { lowered: readonly [Point, Point] })[]
  tears?: readonly Layer[]
}

export const blink = ({ frames, lids, opening, inside, brows, tears = [] }: Eyes): SymbolRecord => ({
  frames,
  layers: [
    ...lids[0].map(lid => ({ ...lid, on: open })),
    ...lids[1].map(lid => ({ ...lid, on: [4, 6] as const })),
    ...lids[2].map(lid => ({ ...lid, on: [7, 9] as const })),
    ...inside.map(layer => ({
      ...layer,
      on: seeing,
      mask: opening[0],
      keys: { 4: { mask: opening[1] }, 10: { mask: opening[0] }, ...layer.keys },
    })),
    ...brows.map(({ lowered, ...brow }) => ({ ...brow, keys: steps({ 4: { at: lowered[0] }, 7: { at: lowered[1] }, 10: { at: brow.at } }) })),
    ...tears,
  ],
})

const gazeFrames = [16, 19, 29, 32, 42, 46, 57, 60] as const

/** A look to one side and to the other: a place for each of the eight steps. */
export const gaze = (...places: readonly [Point, Point, Point, Point, Point, Point, Point, Point]): Record<number, Key> =>
  steps(Object.fromEntries(gazeFrames.map((frame, i) => [frame, { at: places[i] }])))
