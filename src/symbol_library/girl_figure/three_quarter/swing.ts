// The tree with the swing, and the girl on it, seen three-quarters.
import type { Clip } from '../../../stage/clip'
import type { Key, Layer, Library, Placement, SymbolRecord } from '../../../stage/symbol'
import { placementNumbers, slots } from '../../../stage/timeline'
import { answerAsOne, callOnPass, play, stop } from '../../../stage/verbs'
import { allMoods, nextMoods } from '../../figures'
import { type Move, partWay, type Stance, sway } from '../../stances'
import { stopNuviLoopSounds } from '../mood_sounds'
import { type Arm, hands, reach } from './arms'
import { arms, breathe, girl, head, type Look, type Part } from './rig'

/** When the swing is at an end of its arc, and how high it comes there. Ten frames later it hangs straight. */
type Arcs = readonly (readonly [frame: number, end: 'left' | 'right', height: number])[]

const once: Arcs = [
  [10, 'left', 1],
  [30, 'right', 1],
]
const andOut: Arcs = [...once, [50, 'left', 0.62], [70, 'right', 0.34], [90, 'left', 0.12]]

/** Fast at the bottom, slow at the ends. */
function swinging(arcs: Arcs, layer: Layer, left: Key, right: Key): Layer {
  const rest = placementNumbers(layer)
  const ends = { left: placementNumbers({ ...layer, ...left }), right: placementNumbers({ ...layer, ...right }) }
  function key(frame: number, ease: number, place: Placement): [number, Key] {
    return [frame, { ...place, ease, ...(layer.follow !== undefined && { follow: frame }) }]
  }
  function towards(end: readonly number[], height: number): Placement {
    const number = (slot: number) => partWay(rest[slot]!, end[slot]!, height)
    const pair = (slot: number) => [number(slot), number(slot + 1)] as const
    return { at: pair(slots.x), scale: pair(slots.scaleX), skew: pair(slots.skewX), turn: number(slots.turn) }
  }
  const keys = arcs.flatMap(([frame, end, height]) => [
    key(frame, 0.5, towards(ends[end], height)),
    key(frame + 10, -0.5, towards(rest, 0)),
  ])
  return { ...layer, keys: Object.fromEntries(keys) }
}

/** She holds a rope with each hand. */
const onRopes = (far: Pick<Arm, 'elbow' | 'wrist'>, near: Pick<Arm, 'elbow' | 'wrist'>) => ({
  ...reach('far', { ...far, hand: 'roundRope', fingers: 52 }),
  ...reach('near', { ...near, hand: 'gripping', fingers: -72, painted: true }),
})

const seated: Look = {
  outfit: 'onSwing',
  holds: onRopes({ elbow: [-48, 70], wrist: [-87, 46] }, { elbow: [60, 73], wrist: [84, 38] }),
}

const shadow: Layer = { show: 'nvishadow', at: [-8.5, 154.7], scale: [0.984, 1.124], skew: [-9.3, -2.4] }

/** Her arms follow the ropes to the left and to the right end of the arc. */
const left: Stance<Part> = onRopes({ elbow: [-53, 68], wrist: [-92, 44] }, { elbow: [68, 68], wrist: [93, 32] })
const right: Stance<Part> = onRopes({ elbow: [-51, 69], wrist: [-91, 44] }, { elbow: [61, 73], wrist: [85, 38] })

const onSeat = { at: [-0.4, 49], scale: 0.485, turn: 3.5 } as const
const backRope: Layer = { show: 'swing_part3', at: [-42.1, -34] }
const seat: Layer = { show: 'swing_part1', at: [-4.5, 129.9] }
const frontRope: Layer = { show: 'swing_part2', at: [38.9, 10.5] }
/** Over the front rope, so that her hand closes round it. */
const fingers: Layer = { show: 'bpawcopy', name: 'fingers', at: [44.9, 70.8], scale: [0.58, 0.566], turn: -68.5, pivot: [1.2, 5.3] }

const waiting = {
  normal: 'Babyseaat_step1_swing_normal',
  watch: 'Babyseaat_step1_swing_watch',
  tense: 'Babyseaat_step1_swing_tens',
  sobbing: 'Babyseaat_step1_swing_sob',
}
const calmly = [breathe(3, arms), head({ at: [-6.9, -73.9], turn: -1.7 })]
const uneasily = [breathe(5, arms), head({ at: [-7.9, -76.7], turn: -2.4 })]

function sitting(look: Look, there: Move<Part>): SymbolRecord {
  const { frames, layers } = sway(girl({ ...seated, ...look }), 27, there)
  return { frames, layers: [shadow, ...layers] }
}

const withRopes = (arcs: Arcs, look: Look): Layer[] => [
  shadow,
  ...(Object.entries(girl({ ...seated, ...look })) as [Part, Layer][]).map(([part, layer]) =>
    left[part] && right[part] ? swinging(arcs, layer, left[part], right[part]) : layer,
  ),
]

/** A short piece of the rope is painted into her hand. The frame after the swinging has an empty hand, for the hop onto the swing. */
const hopping = 41
const notYetHeld = (layer: Layer): Layer =>
  layer.held === hands.roundRope.held ? { ...layer, flips: { [hopping]: hands.gripping.held } } : layer

const theSwing = (arcs: Arcs, ...her: readonly Layer[]): Layer[] => [
  swinging(arcs, backRope, { at: [-79, -39.4], turn: 15.3 }, { at: [-15.9, -42.2], scale: [1, 0.96], turn: -11.3 }),
  swinging(arcs, seat, { at: [-78.3, 123.2], turn: 11.3 }, { at: [55, 103.9], turn: -10.7 }),
  ...her.map(pose => swinging(arcs, { ...pose, ...onSeat }, { at: [-54.6, 43.2], turn: 21.2 }, { at: [43.3, 25.5], turn: -4.8 })),
  swinging(arcs, frontRope, { at: [0.6, 9.8], scale: [1, 1.03], turn: 14.9 }, { at: [72.2, -8.5], scale: [1, 0.89], turn: -15.5 }),
  swinging(arcs, fingers, { at: [-12.7, 76.4], turn: -51.7 }, { at: [91.2, 39.7], turn: -77 }),
]

/** She goes on from where the swing is, lower each time. */
const swingOut = (tree: Clip) => tree.part('babynormal.slowing').playFrom(tree.part('baby').currentFrame)

const inTree = { at: [80, 123.7] } as const

export const threeQuarterSwing: Library = {
  [waiting.normal]: sitting({}, calmly),
  [waiting.watch]: sitting({ eyes: 'Bnvieyewatch34_001', mouth: 'laughing' }, calmly),
  [waiting.tense]: sitting({ eyes: 'Bnvieyetens_001', mouth: 'sad' }, uneasily),
  [waiting.sobbing]: sitting({ eyes: 'BnvieyeSOB1_001', mouth: 'sad' }, uneasily),
  Babysit_step1_swing: { frames: hopping + 1, labels: { hopping }, layers: withRopes(once, { mouth: 'laughing' }).map(notYetHeld) },

  nvi_step1_swing: {
    frames: 41,
    layers: theSwing(once, { show: 'Babysit_step1_swing', name: 'her', follow: 0 }),
    // The swing hangs still until she has hopped onto it. To make up for that, the third pass calls back before its end.
    scripts: { 2: play('SwingSound', 'swingSND'), 29: play('SwingSound', 'swingSND'), 34: callOnPass(3, 'swingAnimDone') },
  },
  nvi_step1_all_: {
    frames: 4,
    labels: { normal: 0, watch: 1, tense: 2, sobbing: 3 },
    nextLabels: nextMoods(allMoods),
    layers: [
      { show: 'swingingOut', name: 'slowing', on: [0, 0] },
      { ...backRope, on: [1] },
      { ...seat, on: [1] },
      ...[waiting.watch, waiting.tense, waiting.sobbing].map((show, i): Layer => ({ show, on: [i + 1, i + 1], ...onSeat })),
      { ...frontRope, on: [1] },
      { ...fingers, on: [1] },
    ],
    scripts: { 0: [stop, stopNuviLoopSounds], 1: stopNuviLoopSounds, 2: stopNuviLoopSounds, 3: stopNuviLoopSounds },
  },
  swingingOut: {
    frames: 101,
    layers: theSwing(andOut, { show: 'girlSwingingOut', follow: 0, on: [0, 99] }, { show: waiting.normal, on: [100] }),
    scripts: { 100: stop },
  },
  girlSwingingOut: { frames: 101, layers: withRopes(andOut, {}) },

  tree_2: {
    frames: 4,
    labels: { normal: 0, swingAnim: 1, normalSwing: 2, blank: 3 },
    layers: [
      {
        show: 'nvi_step1_swingcopy3',
        on: [
          [0, 0],
          [3, 3],
        ],
        ...inTree,
      },
      { show: 'nvi_step1_swing', name: 'baby', on: [1, 1], ...inTree },
      { show: 'nvi_step1_all_', name: 'babynormal', on: [2, 2], ...inTree },
      { show: '_1', at: [-232, -279] },
    ],
    scripts: { 0: [stop, answerAsOne, stopNuviLoopSounds], 1: stopNuviLoopSounds, 2: swingOut },
  },
}
