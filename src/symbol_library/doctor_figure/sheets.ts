// The shapes of the Doctor's mouth and hands. All mouths share one middle and all hands one wrist, so they change without a jump.
import { type Layer, type Library, mirrored, type Point } from '../../stage/symbol'
import { laughter } from '../faces'
import { sheet } from '../families'
import { mouthShapes } from '../talking_mouth'

const mouth = (show: string, middle: Point): Layer => ({ show, pivot: middle, scale: 0.5 })
const closed = mouth('_81', [41, 14])
const halfOpen = mouth('_82', [41, 18])
const round = mouth('_84', [31, 20.5])
const flat: Layer = { ...round, scale: [0.55, 0.22] }
const tense = mouth('Bitmap41', [27.5, 18])
const laughing: Layer = { ...mouth('_83', [45.5, 21.5]), scale: 0.6, name: 'laugh' }
const calm: readonly Layer[] = [closed, { show: 'doctorLaughter', name: 'laughter' }]

/** The frames of the hand sheets. */
export const hands = { warning: 0, nearOpen: 2, farOpen: 3, nearAtEase: 5, farAtEase: 6, holding: 7, onChin: 12, five: 13 } as const

/** Every hand points down from its wrist, also those that were drawn pointing up. */
const hand = (show: string, wrist: Point, turn = 0): Layer => ({ show, pivot: wrist, scale: 0.5, turn })
const open = hand('Bitmap84', [26.5, 4])
const nearAtEase = hand('_76', [20.5, 4])
const farAtEase = hand('_70', [21.5, 4])
const holding = hand('Bitmap82', [25.5, 4])
const fingersOverPen = 'M-7.1 14.5L-2.6 21A2.6 2.6 0 0 0 1.6 18L-2.9 11.5M-1.6 11L2.9 17.5A2.6 2.6 0 0 0 7.1 14.5L2.6 8'

export const doctorSheets: Library = {
  doctormouth: sheet(4, { 0: calm, 1: halfOpen, 2: laughing, 3: round }),
  doctormouthtens: sheet(4, { 0: closed, 1: tense, 2: laughing, 3: round }),
  doctorLaughter: laughter(laughing),
  doctormouth_lipsing: mouthShapes({
    shut: closed,
    little: { ...halfOpen, scale: [0.46, 0.27] },
    open: halfOpen,
    wide: { ...halfOpen, scale: [0.5, 0.68] },
    round,
  }),
  // For what is serious: it does not smile.
  doctormouth_lipsingcopy: mouthShapes({
    shut: closed,
    little: flat,
    open: { ...round, scale: [0.6, 0.42] },
    wide: { ...round, scale: [0.6, 0.55] },
    round: { ...round, scale: [0.42, 0.48] },
  }),

  rhandpalm_146: sheet(14, {
    [hands.warning]: hand('_85', [28, 85], 180),
    [hands.nearOpen]: open,
    [hands.farOpen]: { ...open, skew: mirrored },
    [hands.nearAtEase]: nearAtEase,
    [hands.farAtEase]: farAtEase,
    [hands.holding]: holding,
    [hands.onChin]: hand('_87', [28.5, 89], 180),
    [hands.five]: { ...hand('Bitmap98', [30.5, 65], 180), scale: 0.61 },
  }),
  rhandpalm_147: sheet(12, {
    [hands.nearAtEase]: nearAtEase,
    [hands.farAtEase]: farAtEase,
    [hands.holding]: [
      holding,
      { show: 'Glitterpen_17', at: [2, 17], turn: -20, pivot: [-5.5, 1.6] },
      { draw: { path: fingersOverPen, fill: '#FDDCC8', stroke: '#A9573C', width: 1.5 } },
    ],
  }),
}
