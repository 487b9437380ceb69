// Every blinking eye of the game: how its lids, its iris and its brow move together.
import { apply } from '../stage/matrix'
import type { Key, Layer, Library, Point, SymbolRecord } from '../stage/symbol'
import { merged, onDemand, spansOf, steps } from './families'
import { matrixOf } from './stances'

type Lids = 'open' | 'half' | 'slit' | 'closed'

/** From which frame on the lids stand how. */
export type LidFrames = Readonly<Record<number, Lids>>

export const childsBlink: LidFrames = { 0: 'open', 4: 'half', 7: 'closed', 10: 'open' }
export const quickBlink: LidFrames = { 0: 'open', 3: 'half', 5: 'closed', 8: 'open' }

/** What is seen of the ball of each eye, in the pixels of its picture: only there the iris, redness and dirt show. */
const openings: Readonly<Record<string, string>> = {
  _7: 'M4 63C10 42 23 27 47 27C72 27 87 42 89 64C89 84 70 97 48 97C22 97 5 84 4 63Z',
  _9: 'M5 67C22 38 76 38 90 67C86 85 70 95 48 95C24 95 9 85 5 67Z',
  _33: 'M6 63C11 42 23 27 43 27C65 27 78 42 80 64C80 84 63 97 43 97C21 97 6 84 6 63Z',
  _34: 'M7 67C22 38 69 38 81 67C77 85 63 95 43 95C22 95 10 85 7 67Z',
  M015: 'M11 62C20 40 40 32 62 33C86 35 101 50 103 66C96 80 76 88 56 87C34 86 18 78 11 62Z',
  M0015: 'M11 67C30 39 84 39 104 70C96 82 76 88 56 87C34 86 18 79 11 67Z',
  M00015: 'M14 74C34 82 82 83 103 76C92 84 76 88 56 87C38 86 24 82 14 74Z',
  DE1: 'M10 35C15 17 31 8 50 8C70 8 86 18 91 36C85 47 69 52 50 52C31 52 16 46 10 35Z',
  DE2: 'M7 36C20 8 70 7 88 37C82 46 65 50 46 50C28 50 14 45 7 36Z',
  DE3: 'M12 41C32 34 66 34 85 42C77 48 63 50 47 50C32 50 19 47 12 41Z',
}

/** The whole eye behind the iris. Its picture has a row in `openings`, or it names its opening itself, in the units of the clip. */
type Lid = Layer & { opening?: string }

function openingOf(lid: Lid) {
  if (lid.opening) return lid.opening
  const matrix = matrixOf(lid)
  return openings[lid.show!]!.replace(/(\d+) (\d+)/g, (_, x, y) =>
    apply(matrix, [Number(x), Number(y)])
      .map(at => at.toFixed(1))
      .join(' '),
  )
}

/** How far a brow comes down with the lids: straight down, or [across, down]. */
export type Dips = Readonly<Partial<Record<Lids, number | Point>>>

export interface Eye {
  lids: Readonly<Partial<Record<Lids, Lid>>>
  lidFrames: LidFrames
  /** Seen through the opening, and not at all while the eye is closed. */
  inside: readonly Layer[]
  /** In front of the lids: a brow, a tear. */
  over: readonly (Layer & { dips?: Dips })[]
}

export const shifted = ([x, y]: Point, by: number | Point = 0): Point => (typeof by === 'number' ? [x, y + by] : [x + by[0], y + by[1]])

export const blink = (frames: number, eyes: readonly Eye[]): SymbolRecord => onDemand({ frames }, () => eyes.flatMap(eyeLayers))

function eyeLayers({ lids, lidFrames, inside, over }: Eye): Layer[] {
  const phases = Object.entries(lidFrames).map(([frame, state]) => ({ frame: Number(frame), state }))
  const keysOf = (key: (state: Lids) => Key) => Object.fromEntries(phases.slice(1).map(({ frame, state }) => [frame, key(state)]))
  const outline = (state: Lids) => ({ mask: state === 'closed' ? null : openingOf(lids[state]!) })

  return [
    ...[...new Set(Object.values(lidFrames))].map(state => ({ ...lids[state], on: spansOf(lidFrames, other => other === state) })),
    ...inside.map(layer => ({
      ...layer,
      mask: outline(phases[0]!.state).mask ?? undefined,
      on: spansOf(lidFrames, state => state !== 'closed'),
      keys: merged(keysOf(outline), layer.keys),
    })),
    ...over.map(({ dips, ...layer }) => {
      if (!dips) return layer
      const height = (state: Lids) => ({ at: shifted(layer.at!, dips[state]) })
      return { ...layer, ...height(phases[0]!.state), keys: steps(keysOf(height)) }
    }),
  ]
}

/** Every look as one clip of both eyes, and as one clip an eye, `_R` and `_L`, for poses that place them one by one. */
export const everyWay = <Look extends { frames: number }>(
  looks: Readonly<Record<string, Look>>,
  eyes: (look: Look) => Readonly<Record<'R' | 'L', Eye>>,
): Library =>
  Object.fromEntries(
    Object.entries(looks).flatMap(([name, look]) => {
      const both = eyes(look)
      const singles = Object.entries(both).map(([side, eye]) => [name.replace(/_?$/, `_${side}`), blink(look.frames, [eye])])
      return [[name, blink(look.frames, Object.values(both))], ...singles]
    }),
  )

const glanceFrames = [16, 19, 29, 32, 42, 46, 57, 60]

/** The iris looks to one side and to the other: how far it stands from its place at each of the eight steps. */
export const lookAbout = ([x, y]: Point, far: readonly number[]): Record<number, Key> =>
  steps(Object.fromEntries(glanceFrames.map((frame, i) => [frame, { at: [x + far[i]!, y] }])))
