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

function layerTimeline(layer: Layer, { layers }: SymbolRecord, frames: number): LayerTimeline {
  const spans = spansOf(layer.on)
  const start = placementNumbers(layer)
  const begin = spans[0]![0]
  const keys: { frame: number; key: Key; numbers: Place }[] = [{ frame: begin, key: layer, numbers: start }]
  for (const frame of Object.keys(layer.keys ?? {}).map(Number)) {
    const key = layer.keys![frame]!
    const numbers = write((key.rest ? start : keys.at(-1)!.numbers).slice(), key)
    keys.push({ frame, key, numbers })
  }
  if (layer.by) {
    const [x, y] = layers.find(({ name }) => name === layer.by)!.at!
    for (const { numbers } of keys) {
      numbers[slots.x]! += x
      numbers[slots.y]! += y
    }
  }

  const tracks: Track[] = []
  for (let slot = 0; slot < placementSize; slot++) {
    if (keys.every(({ numbers }) => numbers[slot] === start[slot])) continue
    const values = new Float64Array(frames).fill(start[slot]!)
    for (const [i, { frame, numbers }] of keys.entries()) {
      const next = keys[i + 1]
      const [from, to] = [numbers[slot]!, next && !next.key.jump ? next.numbers[slot]! : numbers[slot]!]
      const end = next ? next.frame : frames
      for (let f = frame; f < end; f++) values[f] = from + (to - from) * eased((f - frame) / (end - frame), next?.key.ease)
    }
    tracks.push({ slot, values })
  }

  let on: Uint8Array | null = null
  if (layer.on) {
    on = new Uint8Array(frames)
    for (const [first, last = frames - 1] of spans) on.fill(1, first, last + 1)
  }

  let shows: Int16Array | null = null
  if (layer.flips || [layer, ...Object.values(layer.keys ?? {})].some(({ held, follow }) => held !== undefined || follow !== undefined)) {
    shows = new Int16Array(frames).fill(-1)
    let mode: Key = layer
    let since = begin
    let flipped: number | undefined
    for (let f = begin; f < frames; f++) {
      const key = layer.keys?.[f]
      if (key && (key.held !== undefined || key.follow !== undefined || key.alone)) mode = key
      else if (key?.rest) mode = layer
      if (key || spans.some(([first]) => first === f)) since = f
      flipped = layer.flips?.[f] ?? flipped
      if (flipped !== undefined) shows[f] = flipped
      else if (mode.held !== undefined) shows[f] = mode.held
      else if (mode.follow !== undefined) shows[f] = mode.follow + Math.floor((f - since) * (mode.pace ?? 1) + 1e-6)
    }
  }

  let masks: (string | null)[] | null = null
  if (keys.some(({ key }) => key.mask !== undefined)) {
    masks = []
    let mask = layer.mask ?? null
    for (let f = 0; f < frames; f++) {
      const key = layer.keys?.[f]
      if (key?.mask !== undefined) mask = key.mask
      else if (key?.rest) mask = layer.mask ?? null
      masks.push(mask)
    }
  }
  return { layer, start, tracks, on, shows, masks }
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
