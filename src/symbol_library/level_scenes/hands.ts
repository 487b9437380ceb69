// The hand that shows a child where to tap, and the one that follows the mouse.
import { type Key, type Library, type Point, rest, type SymbolRecord } from '../../stage/symbol'
import { letPressesThrough, stop } from '../../stage/verbs'
import { pieces, steps } from '../families'

/** Where the hint hand touches, in its own units. */
export const fingertip = [24.9, 7.3] as const

interface Spot {
  label: string
  /** Where the finger taps, in stage coordinates. */
  at: Point
  turn: number
  mirrored?: true
  scale?: number
}

/** One spot a frame. The hand itself taps on all the time; "blank" keeps it where it waits, off the stage. */
export const handOfLevel = ([waitsX, waitsY]: Point, spots: readonly Spot[]): SymbolRecord => ({
  frames: spots.length,
  labels: Object.fromEntries(spots.map(({ label }, frame) => [label, frame])),
  layers: [
    {
      show: 'handCursor11',
      name: 'hand1',
      keys: steps(
        Object.fromEntries(
          spots.map(({ at: [x, y], turn, mirrored, scale = 0.861 }, frame): [number, Key] => [
            frame,
            { at: [x - waitsX, y - waitsY], pivot: fingertip, scale, skew: [turn, mirrored ? turn - 180 : turn] },
          ]),
        ),
      ),
    },
  ],
  scripts: { 0: [stop, letPressesThrough] },
})

/** Hand and finger are drawn pointing left; both are shown mirrored and pointing down to the right. */
const pointing = { scale: 0.72, skew: [41.7, -138.3] } as const

export const hands: Library = {
  // The finger bends, and where it touches two rings spread.
  handCursor11: {
    frames: 20,
    labels: { fingerDown: 7 },
    layers: [
      { show: 'mc_wave_handcursorcopy', on: [7, 13], at: fingertip, scale: 0.576, keys: { 14: { scale: 1.04, alpha: 0 } } },
      { show: 'mc_wave_2_handcursorcopy', on: [9, 15], at: fingertip, scale: 0.369, keys: { 16: { scale: 0.66, alpha: 0 } } },
      {
        show: 'mc_fingercopy',
        ...pointing,
        at: [3.4, -7.4],
        pivot: [18.9, 10.2],
        keys: { 1: rest, 7: { at: [4.5, -6.2], skew: [62, -118] }, 13: rest },
      },
      { show: 'mc_handcopy', ...pointing, at: [-11.2, -2], pivot: [20, -4.7], keys: { 1: rest, 7: { skew: [46.2, -133.8] }, 13: rest } },
    ],
  },
  ...pieces({
    mc_handcopy: { show: '_0127', at: [-27.9, -24.7], scale: 0.5 },
    mc_fingercopy: { show: '_0128', at: [-18.6, -17.2], scale: 0.5 },
    mc_wave_handcursorcopy: { show: '_0130', at: [-11.2, -11.4], scale: 0.5 },
    mc_wave_2_handcursorcopy: { show: '_0129', at: [-10.9, -11], scale: 0.5 },
  }),

  // The middle of the picture stands on the pointer.
  bigHandSy: { layers: [{ show: '_171', scale: 0.448, turn: 2.5, pivot: [54, 50] }] },
}
