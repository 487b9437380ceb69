// Every blinking eye of the game: how its lids, its iris and its brow move together.
import type { Key, Layer, Point, Span, SymbolRecord } from '../../stage/symbol'
import { steps } from '../families'

type Lid = 'open' | 'half' | 'closed'

/** From which frame on the lids stand open, half closed or closed. */
export type LidFrames = Readonly<Record<number, Lid>>

export const oneBlink: LidFrames = { 0: 'open', 4: 'half', 7: 'closed', 10: 'open' }
export const quickBlink: LidFrames = { 0: 'open', 3: 'half', 5: 'closed', 8: 'open' }

export interface Eye {
  /** The whole eye behind the iris, a picture for each state of its lids. */
  lids: Readonly<Record<Lid, Layer>>
  /** Only inside this outline are the iris, redness and dirt seen. */
  opening: Readonly<Record<Exclude<Lid, 'closed'>, string>>
  inside: readonly Layer[]
  /** A brow may come down with the lids: where it stands over the half-closed and over the closed eye. */
  brow: Layer & { lowered?: readonly [half: Point, closed: Point] }
  tear?: Layer
  /** One blink at the start of the loop, if left out. */
  lidFrames?: LidFrames
}

export function blink(frames: number, eyes: readonly Eye[]): SymbolRecord {
  return { frames, layers: eyes.flatMap(eye => eyeLayers(frames, eye)) }
}

function eyeLayers(frames: number, { lids, opening, inside, brow: { lowered, ...brow }, tear, lidFrames = oneBlink }: Eye): Layer[] {
  const moves = Object.entries(lidFrames).map(([frame, lid]) => ({ frame: Number(frame), lid }))
  const first = moves[0]!.lid
  const spans = (...wanted: Lid[]): Span[] =>
    moves.flatMap(({ frame, lid }, i) => (wanted.includes(lid) ? [[frame, (moves[i + 1]?.frame ?? frames) - 1] as const] : []))
  const keysOf = (key: (lid: Lid) => Key) => Object.fromEntries(moves.slice(1).map(({ frame, lid }) => [frame, key(lid)]))
  const outline = (lid: Lid) => ({ mask: lid === 'closed' ? null : opening[lid] })
  const height = (lid: Lid) => ({ at: lowered ? { open: brow.at, half: lowered[0], closed: lowered[1] }[lid] : brow.at })

  return [
    ...[...new Set(moves.map(({ lid }) => lid))].map(lid => ({ ...lids[lid], on: spans(lid) })),
    ...inside.map(layer => ({ ...layer, mask: opening.open, on: spans('open', 'half'), keys: merge(keysOf(outline), layer.keys) })),
    { ...brow, ...height(first), keys: steps(keysOf(height)) },
    ...(tear ? [tear] : []),
  ]
}

const merge = (keys: Record<number, Key>, others: Layer['keys'] = {}) => {
  const merged = { ...keys }
  for (const frame of Object.keys(others).map(Number)) merged[frame] = keys[frame] ? { ...keys[frame], ...others[frame] } : others[frame]!
  return merged
}

const glanceFrames = [16, 19, 29, 32, 42, 46, 57, 60]

/** The iris looks to one side and to the other: how far it stands from its place at each of the eight steps. */
export const lookAbout = ([x, y]: Point, far: readonly number[]): Record<number, Key> =>
  steps(Object.fromEntries(glanceFrames.map((frame, i) => [frame, { at: [x + far[i]!, y] }])))
