// The girl and her kite, seen three-quarters: on the lawn, thrown by the rabbit, in the sky and in the storm.
import { type Layer, type Library, mirrored, type Point, rest, type SymbolRecord } from '../../../stage/symbol'
import { call, goTo, play } from '../../../stage/verbs'
import { inMotion, type Move, trace } from '../../stances'
import { atHerSides, hands, reach } from './arms'
import { shielding } from './moods'
import { breathe, eyesShut, type Girl, girl, head, type Look, type Part } from './rig'

const reel: readonly Layer[] = [
  { show: 'Bitmap12', at: [73, 225] },
  { show: 'Bitmap2', at: [52, 181], scale: 0.505 },
]

/** Where the string is held or tied, in the units of each thing. */
const tied: Readonly<Record<string, Point>> = { kitecopy: [11.6, -5.7], kite_1: [-33, -1], farHand: [7, -4], nearHand: [10, 0] }
const reelEnd: Point = [90.1, 219.8]

const span = ([x1, y1]: Point, [x2, y2]: Point, sag: number, whip = 0) => {
  const bend = (part: number, aside: number) => [x1 + (x2 - x1) * part, y1 + (y2 - y1) * part + sag + aside].map(Math.round)
  return `C${bend(1 / 3, whip)} ${bend(2 / 3, -whip)} ${x2.toFixed(1)} ${y2.toFixed(1)}`
}

interface Flight {
  her: Girl
  moves: Readonly<Record<number, Move<Part>>>
  frames: number
  kite: Layer
  sag: number
  /** How far the string lashes in the wind on a frame. */
  whip?: (frame: number) => number
  behind?: readonly Layer[]
  scripts?: SymbolRecord['scripts']
}

/** Her string runs from the kite through her hands to the reel at her feet, drawn anew on each frame. */
function flight({ her, moves, frames, kite, sag, whip = () => 0, behind = [], scripts }: Flight): SymbolRecord {
  const body = inMotion(her, moves)
  const through = (hand: 'farHand' | 'nearHand') => trace(body[hand], tied[hand]!, frames)
  const kites = trace({ ...kite, on: undefined }, tied[kite.show!]!, frames)
  const farHands = through('farHand')
  const nearHands = her.nearHand.held === hands.roundReel.held ? through('nearHand') : farHands
  const strings = kites.map(([x, y], frame): Layer => {
    const [far, near] = [farHands[frame]!, nearHands[frame]!]
    const path = `M${x.toFixed(1)} ${y.toFixed(1)}${span([x, y], far, sag, whip(frame))}${span(far, near, 14)}${span(near, reelEnd, 8)}`
    return { draw: { path, stroke: '#D95C0D', width: 2.2 }, on: [frame, frame] }
  })
  const { nearHand, ...others } = body
  return { frames, layers: [...Object.values(others), ...behind, ...reel, ...strings, nearHand, kite], scripts }
}

/** She holds the string with both hands. */
const holding: Look = {
  holds: [
    reach('far', { elbow: [-48, 74], wrist: [-86, 84], hand: 'gripping', fingers: -11 }),
    reach('near', { ...atHerSides.near, hand: 'roundReel', fingers: -3 }),
  ],
  inFront: ['nearHand'],
}

/** Her eyes and her far arm go up with the kite. */
const lookingUp: Move<Part> = [
  head({ at: [4.7, -72.3], turn: 5.5 }),
  reach('far', { elbow: [-53, 72], wrist: [-91, 67], hand: 'gripping', fingers: 5 }),
  reach('near', { elbow: [48, 81], wrist: [32, 122], hand: 'roundReel', fingers: 6 }),
]

/** She leans back, so high is it. */
const leaningBack: Move<Part> = [
  head({ at: [32, -66.8], turn: 16.3 }),
  reach('far', { shoulder: [-27, 35], elbow: [-49, 67], wrist: [-77, 44], hand: 'gripping', fingers: 39 }),
  { body: { at: [14.6, 131.5], skew: [-8.1, -171.1] }, dress: { at: [3, 112.7], skew: [7, 6.5] } },
  reach('near', { shoulder: [46, 43], elbow: [55, 86], wrist: [43, 128], hand: 'roundReel', fingers: -2 }),
]

const holdingHer = girl(holding)
const kiteOnLawn = flight({
  her: holdingHer,
  moves: { 11: [breathe(1.5), head({ at: [-7.1, -73.7], turn: -1.9 })], 23: [] },
  frames: 24,
  kite: { show: 'kitecopy', at: [-451.8, 223.1], scale: 2.037, skew: mirrored },
  sag: 80,
})

/** The kite climbs from frame 13 on. Until then the rabbit draws it, and only the string needs to know where its paws are. */
const thrown: Layer = {
  show: 'kite_1',
  on: [13],
  at: [-452, 223.1],
  scale: 0.952,
  skew: mirrored,
  turn: -70,
  keys: {
    6: { at: [-499.9, 112.5], turn: 0 },
    12: { at: [-495.1, 4] },
    13: { at: [-494.6, -5.8] },
    17: { at: [-478, -51] },
    31: { at: [-533.6, -215.2], scale: 1.12, skew: [16.5, 196.5] },
  },
}

const inTheSky = { show: 'kite_1', at: [-533.6, -215.2], scale: 1.118 } as const

const inStorm = girl({
  eyes: eyesShut,
  mouth: 'sad',
  holds: [lookingUp, shielding],
  inFront: ['nearForearm', 'nearHand'],
})

/** The first gust: her head ducks and her hand flies up from the string. The storm repeats from the frame after these. */
const flinching: readonly Move<Part>[] = [
  leaningBack,
  [head({ at: [15, -70], turn: 10 }), reach('near', { elbow: [58, 78], wrist: [30, 112], hand: 'open', fingers: 25 })],
  [head({ at: [6, -70], turn: 5 }), reach('near', { elbow: [66, 68], wrist: [24, 82], hand: 'open', fingers: 60, handSize: 1.5 })],
  [head({ at: [-4, -68], turn: 0 }), reach('near', { elbow: [73, 52], wrist: [26, 44], hand: 'open', fingers: 90, handSize: 1.6 })],
  [head({ at: [-13, -66], turn: -5 }), reach('near', { elbow: [76, 33], wrist: [26, 10], hand: 'open', fingers: 108, handSize: 1.6 })],
  [head({ at: [-19, -64], turn: -9 }), reach('near', { elbow: [75, 16], wrist: [22, -15], hand: 'open', fingers: 115, handSize: 1.6 })],
]

export const threeQuarterKite: Library = {
  Babystndstp1_withkite: kiteOnLawn,
  Babystndstp1_withkitecopy: kiteOnLawn,
  Babystndstp1_withkite_fly: flight({
    her: holdingHer,
    moves: { 13: [], 31: lookingUp },
    frames: 32,
    kite: thrown,
    sag: 40,
    behind: [{ show: 'Mc_rabbitstnd_ballthrowcatcopy', follow: 0, at: [-554.8, 63.5], scale: 0.952, skew: mirrored }],
    scripts: { 9: play('KiteThrowTwo'), 31: call('rabUpKiteDone') },
  }),
  Babystndstp1_withkite_fly_normal: flight({
    her: girl({ ...holding, eyes: ['Bnvieyelooking_atkite_L', 'Bnvieyelooking_atkite_R'], mouth: 'laughing', holds: lookingUp }),
    moves: { 15: leaningBack, 30: [] },
    frames: 31,
    kite: { ...inTheSky, skew: [16.5, 196.5], keys: { 15: { at: [-487, -263.9], skew: [38.8, 218.8] }, 30: rest } },
    sag: 40,
  }),
  Babystndstp1_withkite_fly_tornado: flight({
    her: inStorm,
    moves: {
      ...Object.fromEntries(flinching.entries()),
      6: [],
      20: [breathe(1, ['nearHand']), head({ at: [-29.8, -62.1], turn: -15.2 }, 'nearHand')],
      34: [],
    },
    frames: 35,
    kite: {
      ...inTheSky,
      skew: [72.5, -107.5],
      keys: {
        0: { at: [-497, -253], skew: [34, -146] },
        6: rest,
        19: { at: [-565.8, -77.6], scale: [0.51, 1.18], skew: [-46, -226] },
        26: { at: [-667.7, -202.2], scale: [1.42, 0.7], skew: [-13.1, -193.1] },
        34: rest,
      },
    },
    sag: 20,
    whip: frame => 70 * Math.sin((frame * Math.PI) / 7),
    scripts: { 34: goTo(flinching.length) },
  }),
}
