// The data format of a symbol: layers from back to front on a timeline of keyframes, with labels and frame scripts.
import type { Clip } from './clip'

export type Point = readonly [x: number, y: number]

/** Where and how a thing stands. Its pivot, a point in its own units, lands on `at`. Angles are degrees; see matrix.ts. */
export interface Placement {
  at?: Point
  /** One number for both axes, or [across, down]. */
  scale?: number | Point
  turn?: number
  /** [x, y]. A pair that lies 180 degrees apart shows the thing mirrored. */
  skew?: Point
  pivot?: Point
  alpha?: number
}

/** The skew that swaps left and right. */
export const mirrored: Point = [0, 180]

/** How a layer's clip runs: held at one frame, following its parent's playhead from a frame, or on its own. */
interface Mode {
  held?: number
  follow?: number
  /** A following clip stays on its last frame instead of starting over. */
  once?: true
  /** How many of its frames a following clip moves on per frame of the parent. Usually 1. */
  pace?: number
  alone?: true
}

/** What changes at a frame. Whatever a key leaves out stays as the key before it had it. */
export interface Key extends Placement, Mode {
  /** Stand still until this frame and then be here at once, instead of moving here from the key before. */
  jump?: true
  /** How the way to this key is covered: from -1 (slow start) to 1 (slow end). Evenly if left out. */
  ease?: number
  /** The window through which the layer shows from this frame on; null takes it away. */
  mask?: string | null
  /** Everything that the key does not name is as the layer itself has it, not as the key before had it. */
  rest?: true
}

/** A key that brings everything back to the layer's own placement. */
export const rest: Key = Object.freeze({ rest: true })

/** Frames from the first to the last one named; without a last one to the end. */
export type Span = readonly [first: number, last?: number]

/** Fixed changes to the picture of a layer, worked out once. */
export interface Filter {
  blur?: Point
  /** Each from -100 to 100, hue in degrees. */
  adjust?: { brightness?: number; saturation?: number; hue?: number }
  /** Multiplies red, green and blue. */
  multiply?: readonly [number, number, number]
  /** Paints everything in one colour and keeps only the outline. */
  colour?: string
}

export interface Layer extends Placement, Mode {
  /** A clip or a picture of the library ... */
  show?: string
  /** ... or a drawn shape, or several ... */
  draw?: Drawing | readonly Drawing[]
  /** ... or words. */
  write?: Writing
  /** The name by which the game finds it. */
  name?: string
  /** The name of a layer beside which it stands: its `at` counts from where that one begins, so both move together. */
  by?: string
  /** The frames on which it is there. Always, if left out. */
  on?: Span | readonly Span[]
  keys?: Readonly<Record<number, Key>>
  /** Frames of its clip, each held from a frame of ours on. Unlike keys they leave the layer's way alone: lips move while a head nods. */
  flips?: Readonly<Record<number, number>>
  /** A path in the units of the clip that holds the layer: only what lies inside is seen. */
  mask?: string
  filter?: Filter
  /** A picture without any edge, like a haze: it is enlarged without smoothing, which is much quicker and looks the same. */
  hazy?: true
  /**
   * Frames that the clip shows while the pointer is over it and presses it; it rests at frame 0. `hit` is the frame that takes the
   * press. While the game has it at any other frame, or playing, the pointer leaves it alone.
   */
  button?: { over: number; down: number; hit?: number }
}

export type Paint = string | Gradient
export interface Gradient {
  from: Point
  to: Point
  /** With a radius the colours run outwards from `from`. */
  radius?: number
  colours: readonly (readonly [offset: number, colour: string])[]
}

/** A drawn shape. `path` is written as in an SVG file. */
export interface Drawing {
  path: string
  fill?: Paint
  stroke?: Paint
  width?: number
  alpha?: number
}

export interface Writing {
  /** Lines are parted by "\n". */
  words: string
  size: number
  colour?: string
  align?: 'left' | 'center' | 'right'
  /** From one line to the next; 1.25 times the size, if left out. */
  lineHeight?: number
  weight?: 400 | 600
}

/** The module that makes the sounds adds their ids to this interface, as its keys. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be added to
export interface Sounds {}
export type SoundId = keyof Sounds extends never ? string : keyof Sounds

/** Something that happens when the playhead enters a frame. `needs` names what must exist elsewhere. */
export interface Action {
  (clip: Clip): void
  needs?: { callback?: string }
}

export interface SymbolRecord {
  /** One, if left out. */
  frames?: number
  labels?: Readonly<Record<string, number>>
  /** For some labels, the one that comes next. The game decides when the clip goes there. */
  nextLabels?: Readonly<Record<string, string>>
  layers: readonly Layer[]
  scripts?: Readonly<Record<number, Action | readonly Action[]>>
  /** Its form is what matters: a circle stays round where the window stretches the stage. */
  trueForm?: true
}

export type Library = Readonly<Record<string, SymbolRecord>>

export const rectangle = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}z`

export const roundedRectangle = (x: number, y: number, width: number, height: number, radius: number) => {
  const corner = (across: number, down: number) => `a${radius} ${radius} 0 0 1 ${across * radius} ${down * radius}`
  const [across, down] = [width - 2 * radius, height - 2 * radius]
  return `M${x + radius} ${y}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}z`
}

export const ellipse = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0z`

/** A shape that nobody sees but that takes presses and answers hit tests. */
export const touchShape = (x: number, y: number, width: number, height: number): Drawing => ({
  path: rectangle(x, y, width, height),
  fill: '#fff',
  alpha: 0.008,
})
