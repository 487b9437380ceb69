// The hand that shows a child where to tap, and the one that follows the mouse.
import { type Key, type Library, rest, type SymbolRecord } from '../../stage/symbol'
import { letPressesThrough, stop } from '../../stage/verbs'
import { pieces, records, steps } from '../families'

/**
 * One frame of a hint hand. Its place in the array is its frame number, so the first entry is what
 * stands there until a label is called for: frame 0 stops the timeline.
 */
interface Spot {
  /**
   * Becomes a key of the record's labels, pointing at this spot's frame. It must be unique within
   * its list, since a later duplicate would replace the earlier one.
   */
  label: string
  /**
   * Goes into the key as it is, without a pivot. The rings spread at [24.9, 7.3] in the hand's own
   * units, so the point touched lies off this one and shifts with turn and scale.
   */
  at: readonly [number, number]
  /**
   * Degrees. Used for both skew angles when the hand is not mirrored, which makes a plain
   * rotation: -7 gives [-7, -7].
   */
  turn: number
  /**
   * Takes 180 from the second skew angle, which flips the hand over: a turn of -51.9 gives [-51.9,
   * -231.9]. Leave it out for a hand that is not flipped.
   */
  mirrored?: true
  /**
   * 0.861 when left out.
   */
  scale?: number
}

/** One spot a frame. The hand itself taps on all the time; "blank" keeps it off the stage. */
const handOfLevel = (spots: readonly Spot[]): SymbolRecord => ({
  frames: spots.length,
  labels: Object.fromEntries(spots.map(({ label }, frame) => [label, frame])),
  layers: [
    {
      show: 'handCursor11',
      keys: steps(
        Object.fromEntries(
          spots.map(({ at, turn, mirrored, scale = 0.861 }, frame): [number, Key] => [
            frame,
            { at, scale, skew: [turn, mirrored ? turn - 180 : turn] },
          ]),
        ),
      ),
    },
  ],
  scripts: { 0: [stop, letPressesThrough] },
})

/** Hand and finger are drawn pointing left; both are shown mirrored and pointing down to the right. */
const pointing = { scale: 0.72, skew: [41.7, -138.3] } as const

/**
 * The finger is bent furthest on frame 7, just as the first ring appears; the second follows on
 * frame 9. Each ring's fading key lies one frame after its last, so it goes while nearly
 * invisible. The lists below become symbols through handOfLevel, one frame a spot:
 * Symbolforstep3333 has eleven, with docClickFrD1 on frame 10. A spot put in between moves the
 * later frames, and their labels move along.
 */
export const hintHands: Library = {
  // The finger bends, and where it touches two rings spread.
  handCursor11: {
    frames: 20,
    layers: [
      { show: 'mc_wave_handcursorcopy', on: [7, 13], at: [24.9, 7.3], scale: 0.576, keys: { 14: { scale: 1.04, alpha: 0 } } },
      { show: 'mc_wave_2_handcursorcopy', on: [9, 15], at: [24.9, 7.3], scale: 0.369, keys: { 16: { scale: 0.66, alpha: 0 } } },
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

  ...records(
    {
      Symbolforstep22222hand1: [
        { label: 'blank', at: [5.9, -4.4], turn: -7 },
        { label: 'nuviLbl', at: [345.4, 280], turn: -25.2 },
        { label: 'swingLbl', at: [800.1, 299.9], turn: 31 },
        { label: 'ropeLbl', at: [740, 320], turn: -51.9, mirrored: true },
        { label: 'hitKiteTap', at: [640, 320], turn: -56.8, mirrored: true },
        { label: 'doorLbl', at: [510.1, 210], turn: -25.9 },
      ],
      Symbolforstep22222step2: [
        { label: 'blank', at: [2, -3.1], turn: -37.7 },
        { label: 'handWater', at: [570, 270], turn: 16 },
        { label: 'bowlLbl', at: [340, 250], turn: 48.2 },
        { label: 'eyePoseLbl', at: [610, 200], turn: 7, mirrored: true, scale: 1.24 },
        { label: 'goggleLbl', at: [510, 130], turn: -7 },
        { label: 'gogPlaceLbl', at: [340, 300], turn: 88.6 },
        { label: 'backNuviLbl', at: [710, 200], turn: -33.3, mirrored: true },
      ],
      Symbolforstep3333: [
        { label: 'blank', at: [0.6, -10.1], turn: -7 },
        { label: 'doorOpenLbl', at: [620, 100], turn: -7 },
        { label: 'paperLbl', at: [810, 240], turn: -39.5, mirrored: true },
        { label: 'docPadLbl', at: [440, 150], turn: 7, mirrored: true },
        { label: 'chairLbl', at: [481.3, 264.2], turn: 35.3 },
        { label: 'chairMomLbl', at: [900, 300.1], turn: -68.8, mirrored: true },
        { label: 'nuvi1Lbl', at: [730, 290], turn: 7, mirrored: true },
        { label: 'rightEyeLbl', at: [582.4, 192], turn: 7, mirrored: true, scale: 1.35 },
        { label: 'leftEyeLbl', at: [602.4, 192], turn: -7, scale: 1.35 },
        { label: 'docClickFrD', at: [330, 150], turn: -7 },
        { label: 'docClickFrD1', at: [480, 210], turn: 7, mirrored: true },
      ],
    } satisfies Record<string, readonly Spot[]>,
    handOfLevel,
  ),

  // The middle of the picture stands on the pointer.
  bigHandSy: { layers: [{ show: '_171', scale: 0.448, turn: 2.5, pivot: [54, 50] }] },
}
