// Compiles a symbol's keyframes into one value per frame, once for all clips that show it.
import type { Key, Layer, Placement, Point, Span, SymbolRecord } from './symbol'

/** Where a part keeps its numbers; see part.ts. */
export const slots = { x: 0, y: 1, scaleX: 2, scaleY: 3, skewX: 4, skewY: 5, turn: 6, pivotX: 7, pivotY: 8, alpha: 9 } as const
const placementSize = 10

/** A plain array: thousands are made for one pose, and a typed one of this length is slow to make. */
export type Place = number[]

/** A number that changes: its slot and its value on every frame. */
interface Track {
  slot: number
  values: Float64Array
}

export interface LayerTimeline {
  layer: Layer
  start: Place
  tracks: Track[]
  /** 1 on every frame that has the layer, or null if all have it. */
  on: Uint8Array | null
  /** The frame that the layer's clip shows on every frame of ours, -1 where it plays on its own, or null if it always does. */
  shows: Int16Array | null
  masks: (string | null)[] | null
}

export interface Timeline {
  record: SymbolRecord
  frames: number
  layers: LayerTimeline[]
  /** The label in force on every frame. */
  labels: string[]
}

function writePair(numbers: Place, slot: number, value: number | Point) {
  numbers[slot] = typeof value === 'number' ? value : value[0]
  numbers[slot + 1] = typeof value === 'number' ? value : value[1]
}

function write(numbers: Place, place: Placement) {
  const { at, scale, skew, pivot, turn, alpha } = place
  if (at) writePair(numbers, slots.x, at)
  if (scale !== undefined) writePair(numbers, slots.scaleX, scale)
  if (skew) writePair(numbers, slots.skewX, skew)
  if (turn !== undefined) numbers[slots.turn] = turn
  if (pivot) writePair(numbers, slots.pivotX, pivot)
  if (alpha !== undefined) numbers[slots.alpha] = alpha
  return numbers
}

export function placementNumbers(place: Placement) {
  const numbers = new Array<number>(placementSize).fill(0)
  numbers[slots.scaleX] = numbers[slots.scaleY] = numbers[slots.alpha] = 1
  return write(numbers, place)
}

const spansOf = (on: Layer['on']): readonly Span[] =>
  on === undefined ? [[0]] : typeof on[0] === 'number' ? [on as Span] : (on as readonly Span[])

const eased = (t: number, ease = 0) => (ease >= 0 ? t * ((2 - t) * ease + 1 - ease) : t * (1 + ease - ease * t))

/** A key of a layer with the placement that it leads to. The first one is the layer itself. */
interface Keyframe {
  frame: number
  key: Key
  numbers: Place
}

function keyframesOf(layer: Layer, first: number, { layers }: SymbolRecord) {
  const start = placementNumbers(layer)
  const keyframes: Keyframe[] = [{ frame: first, key: layer as Key, numbers: start }]
  for (const frame of Object.keys(layer.keys ?? {}).map(Number)) {
    const key = layer.keys![frame]!
    const numbers = write((key.rest ? start : keyframes.at(-1)!.numbers).slice(), key)
    keyframes.push({ frame, key, numbers })
  }
  if (layer.by) {
    const [x, y] = layers.find(({ name }) => name === layer.by)!.at!
    for (const { numbers } of keyframes) {
      numbers[slots.x]! += x
      numbers[slots.y]! += y
    }
  }
  return keyframes
}

function tracksOf(keyframes: readonly Keyframe[], frames: number) {
  const start = keyframes[0]!.numbers
  const tracks: Track[] = []
  for (let slot = 0; slot < placementSize; slot++) {
    if (keyframes.every(({ numbers }) => numbers[slot] === start[slot])) continue
    const values = new Float64Array(frames).fill(start[slot]!)
    keyframes.forEach(({ frame, numbers }, i) => {
      const next = keyframes[i + 1]
      const end = next ? next.frame : frames
      const from = numbers[slot]!
      const way = next && !next.key.jump ? next.numbers[slot]! - from : 0
      if (way === 0) values.fill(from, frame, end)
      else for (let f = frame; f < end; f++) values[f] = from + way * eased((f - frame) / (end - frame), next!.key.ease)
    })
    tracks.push({ slot, values })
  }
  return tracks
}

function presence(spans: readonly Span[], frames: number) {
  const on = new Uint8Array(frames)
  for (const [first, last = frames - 1] of spans) on.fill(1, first, last + 1)
  return on
}

function shownFrames(layer: Layer, spans: readonly Span[], frames: number) {
  const modes = [layer, ...Object.values(layer.keys ?? {})]
  if (!layer.flips && modes.every(({ held, follow }) => held === undefined && follow === undefined)) return null
  const shows = new Int16Array(frames).fill(-1)
  let mode: Key = layer as Key
  let since = spans[0]![0]
  let flipped: number | undefined
  for (let f = since; f < frames; f++) {
    const key = layer.keys?.[f]
    if (key && (key.held !== undefined || key.follow !== undefined || key.alone)) mode = key
    else if (key?.rest) mode = layer as Key
    if (key || spans.some(([first]) => first === f)) since = f
    flipped = layer.flips?.[f] ?? flipped
    if (flipped !== undefined) shows[f] = flipped
    else if (mode.held !== undefined) shows[f] = mode.held
    else if (mode.follow !== undefined) shows[f] = mode.follow + Math.floor((f - since) * (mode.pace ?? 1) + 1e-6)
  }
  return shows
}

function masksOf(layer: Layer, keyframes: readonly Keyframe[], frames: number) {
  if (keyframes.every(({ key }) => key.mask === undefined)) return null
  let mask = layer.mask ?? null
  return Array.from({ length: frames }, (_, frame) => {
    const key = layer.keys?.[frame]
    if (key?.mask !== undefined) mask = key.mask
    else if (key?.rest) mask = layer.mask ?? null
    return mask
  })
}

function layerTimeline(layer: Layer, record: SymbolRecord, frames: number): LayerTimeline {
  const spans = spansOf(layer.on)
  const keyframes = keyframesOf(layer, spans[0]![0], record)
  return {
    layer,
    start: keyframes[0]!.numbers,
    tracks: tracksOf(keyframes, frames),
    on: layer.on ? presence(spans, frames) : null,
    shows: shownFrames(layer, spans, frames),
    masks: masksOf(layer, keyframes, frames),
  }
}

function labelsByFrame(labels: Readonly<Record<string, number>>, frames: number) {
  const named = Object.entries(labels).sort((a, b) => a[1] - b[1])
  return Array.from({ length: frames }, (_, frame) => named.findLast(([, at]) => at <= frame)?.[0] ?? '')
}

export function timelineOf(record: SymbolRecord): Timeline {
  const frames = record.frames ?? 1
  return {
    record,
    frames,
    layers: record.layers.map(layer => layerTimeline(layer, record, frames)),
    labels: record.labels ? labelsByFrame(record.labels, frames) : [],
  }
}
