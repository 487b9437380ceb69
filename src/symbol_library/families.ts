// Ways to write many symbols as rows.
import { type Key, type Layer, type Library, rest, type Span, type SymbolRecord } from '../stage/symbol'
import { stop } from '../stage/verbs'

/** Several tables as one. Unlike a spread, it lets no entry take the place of another of the same name. */
export function gathered<Entry>(...tables: readonly Readonly<Record<string, Entry>>[]) {
  const all: Record<string, Entry> = {}
  for (const [name, entry] of tables.flatMap(table => Object.entries(table))) {
    if (name in all) throw new Error(`two entries are called "${name}"`)
    all[name] = entry
  }
  return all
}

/** Symbols of one frame that hold one thing at one place. */
export const pieces = (rows: Readonly<Record<string, Layer>>): Library => records(rows, layer => ({ layers: [layer] }))

/** One record a row, by the function of the family. */
export const records = <Row>(rows: Readonly<Record<string, Row>>, make: (row: Row, name: string) => SymbolRecord): Library =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, make(row, name)]))

/** A symbol whose layers are worked out when it is first shown: all poses and eyes at once would hold up the start of the game. */
export function onDemand(record: Omit<SymbolRecord, 'layers'>, make: () => readonly Layer[]): SymbolRecord {
  let layers: readonly Layer[] | undefined
  return {
    ...record,
    get layers() {
      layers ??= make()
      return layers
    },
  }
}

/** A clip whose frames are variants of one thing, such as the shapes of a hand. Whoever shows it holds the frame it needs. */
export const sheet = (frames: number, variants: Readonly<Record<number, Layer | readonly Layer[]>>): SymbolRecord => ({
  frames,
  layers: Object.entries(variants).flatMap(([frame, variant]) =>
    [variant].flat().map((layer: Layer): Layer => ({ ...layer, on: [Number(frame), Number(frame)] })),
  ),
})

/** For things that follow each other, each from its frame on: the frames on which those are there that are wanted. */
export function spansOf<Thing>(things: Readonly<Record<number, Thing>>, wanted: (thing: Thing) => boolean): Span[] {
  const starts = Object.keys(things).map(Number)
  return starts.flatMap((start, i): Span[] =>
    wanted(things[start]!) ? [i + 1 < starts.length ? [start, starts[i + 1]! - 1] : [start]] : [],
  )
}

/** A clip that shows each thing from its frame on until the next one comes, as talking lips do. */
export const flipBook = (frames: number, pages: Readonly<Record<number, Layer>>): SymbolRecord => ({
  frames,
  layers: [...new Set(Object.values(pages))].map(page => ({ ...page, on: spansOf(pages, other => other === page) })),
})

/** A sheet that stands on its first frame until it is sent to another: a door that is closed or open. */
export const states = (...looks: readonly (Layer | readonly Layer[])[]): SymbolRecord => ({
  ...sheet(looks.length, looks),
  scripts: { 0: stop },
})

/** A clip that stands at the label it is sent to, at the first one to begin with, and shows what belongs to that label. */
export function labelled(
  looks: Readonly<Record<string, Layer | readonly Layer[]>>,
  { behind = [], inFront = [] }: { behind?: readonly Layer[]; inFront?: readonly Layer[] } = {},
): SymbolRecord {
  const labels = Object.keys(looks)
  return {
    frames: labels.length,
    labels: Object.fromEntries(labels.map((label, frame) => [label, frame])),
    layers: [...behind, ...sheet(labels.length, Object.values(looks)).layers, ...inFront],
    scripts: { 0: stop },
  }
}

/** What waits to be pressed swells to this size and is back by the last frame. */
export const pulse = (layer: Layer, frames: number, scale: number): SymbolRecord => ({
  frames,
  layers: [{ ...layer, keys: { [(frames - 1) >> 1]: { scale }, [frames - 1]: rest } }],
})

/** The same things as the other symbol, under names of their own. */
export const secondNames = (library: Library, names: Readonly<Record<string, readonly string[]>>): Library =>
  Object.fromEntries(Object.entries(names).flatMap(([name, others]) => others.map(other => [other, library[name]!])))

/** Keys that are reached at once, without a way from the one before. */
export const steps = (keys: Readonly<Record<number, Key>>): Record<number, Key> =>
  Object.fromEntries(Object.entries(keys).map(([frame, key]) => [frame, { ...key, jump: true }]))

/** A table with an entry for every frame from the first to the last: keys, or moves. */
export const onEachFrame = <Entry>(first: number, last: number, entryOf: (frame: number) => Entry): Record<number, Entry> =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, i) => [first + i, entryOf(first + i)]))

/** On these frames the entries take turns, again and again. */
export const takingTurns = <Entry>(frames: readonly number[], ...entries: readonly Entry[]): Record<number, Entry> =>
  Object.fromEntries(frames.map((frame, i) => [frame, entries[i % entries.length]!]))

/** Two sets of keys as one. Where both name the same thing on a frame, the second holds. */
export function merged(keys: Readonly<Record<number, Key>>, others: Layer['keys'] = {}) {
  const all = { ...keys }
  for (const frame of Object.keys(others).map(Number)) all[frame] = keys[frame] ? { ...keys[frame], ...others[frame] } : others[frame]!
  return all
}
