// The tree with the swing, and the girl on it, seen three-quarters.
import type { Key, Layer, Library } from '../../stage/symbol'
import { answerAsOne, callOnPass, play, stop } from '../../stage/verbs'
import { records } from '../families'
import { endOtherMoods } from './figures'
import { girl, type Look, sway } from './three_quarter_rig'

/** To the left end of the arc, back, to the right end and back again: fast at the bottom, slow at the ends. */
function swinging(layer: Layer, left: Key, right: Key): Layer {
  const swung = ([frame, place, ease]: [number, Key, number]) => {
    const playhead = layer.follow === undefined ? {} : { follow: frame }
    return [frame, { scale: 1, turn: 0, ...layer, ...place, ...playhead, ease }]
  }
  const arc: [number, Key, number][] = [
    [10, left, 0.5],
    [20, {}, -0.5],
    [30, right, 0.5],
    [40, {}, -0.5],
  ]
  return { ...layer, keys: Object.fromEntries(arc.map(swung)) }
}

/** She holds a rope with each hand. */
const seated: Look = {
  legs: 'nvi34leg_sit',
  hair: 0,
  holds: {
    farUpperArm: { at: [-33.6, 29.9], scale: [0.942, 0.998], skew: [19, 13.4] },
    farForearm: { at: [-44.4, 76.1], scale: [0.994, 1.1], skew: [123.7, -55.5], pivot: [-1.8, -25.4] },
    farHand: { held: 13, at: [-71.4, 45.1], skew: [52.8, -127.2] },
    nearUpperArm: { at: [46.3, 56.4], skew: [-29.2, 150.8], pivot: [0, 0] },
    nearForearm: { at: [56.3, 80.7], scale: [1.094, 1.15], skew: [-142.5, -143.3], pivot: [-0.1, -24.9] },
    nearHand: { held: 4, at: [89.7, 38.5], skew: [-72.4, -72.4], pivot: [0, 0] },
  },
}

const shadow: Layer = { show: 'nvishadow', at: [-8.5, 154.7], scale: [0.984, 1.124], skew: [-9.3, -2.4] }

/** Her arms follow the ropes at the left and at the right end of the arc. */
const arms: Record<string, readonly [left: Key, right: Key]> = {
  farUpperArm: [
    { at: [-33.3, 30.3], skew: [25.2, 19.6] },
    { at: [-33.6, 30.2], skew: [23.2, 17.6] },
  ],
  farForearm: [{ at: [-49.1, 73.9] }, { at: [-47.8, 74.2] }],
  farHand: [
    { at: [-77.2, 43.5], skew: [49.8, -130.2] },
    { at: [-75.4, 43.9], skew: [48.6, -131.4] },
  ],
  nearUpperArm: [
    { at: [51.9, 53.4], skew: [-40.6, 139.4] },
    { at: [47.2, 56], skew: [-30.9, 149.1] },
  ],
  nearForearm: [{ at: [65.6, 74.6] }, { at: [57.9, 80] }],
  nearHand: [{ at: [98.8, 32.4] }, { at: [89.9, 36.8] }],
}

const onSeat = { at: [-0.4, 49], scale: 0.485, turn: 3.5 } as const
const backRope: Layer = { show: 'swing_part3', at: [-42.1, -34] }
const seat: Layer = { show: 'swing_part1', at: [-4.5, 129.9] }
const frontRope: Layer = { show: 'swing_part2', at: [38.9, 10.5] }
/** Over the front rope, so that her hand closes round it. */
const fingers: Layer = { show: 'bpawcopy', at: [44.9, 70.8], scale: [0.58, 0.566], turn: -68.5, pivot: [1.2, 5.3] }

const waiting = {
  normal: 'Babyseaat_step1_swing_normal',
  watch: 'Babyseaat_step1_swing_watch',
  tense: 'Babyseaat_step1_swing_tens',
  sobbing: 'Babyseaat_step1_swing_sob',
}
const calmly = { face: { at: [-6.9, -73.9], turn: -1.7 }, rise: 3 } as const
const uneasily = { face: { at: [-7.9, -76.7], turn: -2.4 }, rise: 5, mouth: 3 } as const

const inTree = { at: [80, 123.7] } as const

export const threeQuarterSwing: Library = {
  ...records(
    {
      [waiting.normal]: calmly,
      [waiting.watch]: { ...calmly, eyes: 'Bnvieyewatch34_001', mouth: 1 },
      [waiting.tense]: { ...uneasily, eyes: 'Bnvieyetens_001' },
      [waiting.sobbing]: { ...uneasily, eyes: 'BnvieyeSOB1_001' },
    },
    mood => {
      const { frames, layers } = sway({ ...seated, ...mood, frames: 27, peak: 13, holdsOn: true })
      return { frames, layers: [shadow, ...layers] }
    },
  ),
  Babysit_step1_swing: {
    frames: 41,
    layers: [
      shadow,
      ...Object.entries(girl({ ...seated, mouth: 1 })).map(([part, layer]) => (arms[part] ? swinging(layer, ...arms[part]) : layer)),
    ],
  },

  nvi_step1_swing: {
    frames: 41,
    layers: [
      swinging(backRope, { at: [-79, -39.4], turn: 15.3 }, { at: [-15.9, -42.2], scale: [1, 0.96], turn: -11.3 }),
      swinging(seat, { at: [-78.3, 123.2], turn: 11.3 }, { at: [55, 103.9], turn: -10.7 }),
      swinging({ show: 'Babysit_step1_swing', follow: 0, ...onSeat }, { at: [-54.6, 43.2], turn: 21.2 }, { at: [43.3, 25.5], turn: -4.8 }),
      swinging(frontRope, { at: [0.6, 9.8], scale: [1, 1.03], turn: 14.9 }, { at: [72.2, -8.5], scale: [1, 0.89], turn: -15.5 }),
      swinging(fingers, { at: [-12.7, 76.4], turn: -51.7 }, { at: [91.2, 39.7], turn: -77 }),
    ],
    scripts: { 2: play('SwingSound', 'swingSND'), 29: play('SwingSound', 'swingSND'), 40: callOnPass(3, 'swingAnimDone') },
  },
  nvi_step1_all_: {
    frames: 4,
    labels: { normal: 0, watch: 1, tense: 2, sobbing: 3 },
    layers: [
      backRope,
      seat,
      ...Object.values(waiting).map((show, frame): Layer => ({ show, on: [frame, frame], ...onSeat })),
      frontRope,
      fingers,
    ],
    scripts: { 0: [stop, endOtherMoods], 1: endOtherMoods, 2: endOtherMoods, 3: endOtherMoods },
  },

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
    scripts: { 0: [stop, answerAsOne, endOtherMoods], 1: endOtherMoods },
  },
}
