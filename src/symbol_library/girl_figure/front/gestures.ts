// What the girl does with her hands at the clinic, seen from the front: rub her eyes, start with fright, clap and cheer.
import type { Layer, Library } from '../../../stage/symbol'
import { goTo, stop } from '../../../stage/verbs'
import { onDemand } from '../../families'
import { sway } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { act, acting, inTurn, mirroredArms, type Posture } from './acting'
import { type Arm, girl, mouths, nod, reach } from './rig'

/** Both hands in the air, waving. */
export const cheering = {
  down: { right: { wrist: [-102, 9], fingers: 160, hand: 'open' }, left: { wrist: [103, 10], fingers: 160, hand: 'open' } },
  up: {
    right: { wrist: [-98, -6], fingers: 170, hand: 'open' },
    left: { wrist: [106, -3], fingers: 170, hand: 'open' },
    lean: 0.9,
    rise: 3.5,
    nod: 3.5,
  },
} satisfies Record<string, Posture>

const both = ({ right, left }: { right: Arm; left: Arm }) => [reach('right', right), reach('left', left)]

/** From her hands: on her cheek it would look like something that she has in her mouth. */
const hurray: Layer[] = [1, -1].map(side => ({
  show: 'HURRA',
  on: [5],
  follow: 0,
  once: true,
  at: [132 * side, -66],
  turn: -58 * side,
  scale: [1.2 * side, 1.2],
}))

/** She throws up her hands, waves them, up on the first of these frames, and has them down again by the last frame. */
const cheer = (frames: number, waves: readonly number[], done: string, from: Posture = {}) =>
  act({
    frames,
    outfit: 'seated',
    eyes: 'BNeyered',
    mouth: 'laughing',
    postures: { 0: from, ...inTurn(waves, cheering.up, cheering.down), [frames - 1]: {} },
    // The game starts her voice as she begins.
    says: ['NuviHurray', 0],
    inFront: hurray,
    done,
  })

/** How long she cheers at the clinic, and the frame of the next pose on which she begins to laugh. */
const [cheerFrames, laughsAt] = [26, 11]

/** Wide and high enough to be seen above the table. */
const clapping = (out: number, fingers: number, body: Posture): Posture => ({
  ...body,
  ...mirroredArms({ wrist: [out, 58], fingers, hand: 'clapping' }),
})

/** How she waits for a question. After clapping she starts on this frame, and her hands come down. */
const handsSink = 26
const waits = () =>
  acting(girl({ outfit: 'seated', eyes: 'BNeyeredcopynodustnormal' }), {
    12: { rise: 2.6, nod: -0.7 },
    24: {},
    [handsSink]: clapping(16, 215, { rise: 12, nod: 3 }),
    [handsSink + 7]: {},
  })

const fistsAtChin = (fingers: number) =>
  ({
    right: { wrist: [-30, 42], fingers, hand: 'rubbing' },
    left: { wrist: [28, 42], fingers, hand: 'rubbing' },
  }) as const
/** Her hands come there before her chest. */
export const underChin = fistsAtChin(-150)
/** The same angle, but from here they open outwards. */
const fromChin = fistsAtChin(210)

/** Her hands fly to her cheeks. */
export const frightened = {
  right: { wrist: [-42, 44], fingers: 205, hand: 'shocked' },
  left: { wrist: [42, 43], fingers: 205, hand: 'shocked' },
} as const

/** Her fists at the corners of her eyes, and on them. */
export const rubbing = {
  out: { right: { wrist: [-54, -20], fingers: -105, hand: 'rubbing' }, left: { wrist: [54, -21], fingers: -98, hand: 'rubbing' } },
  in: { right: { wrist: [-37, -18], fingers: -140, hand: 'rubbing' }, left: { wrist: [36, -18], fingers: -140, hand: 'rubbing' } },
} as const

export const frontGestures: Library = {
  /** A burst of rays and stars. */
  HURRA: {
    frames: 18,
    layers: [{ show: 'DSDDF', at: [-27, 0], pivot: [-33, -1.5], keys: { 9: { scale: 1.5 }, 17: { scale: 1.6, alpha: 0 } } }],
  },
  BN_sit_tense_eye_rubcopy: sway(
    girl({
      outfit: 'seated',
      eyes: { show: 'BNeyetense_0001', held: 7 },
      mouth: 'sad',
      holds: both(rubbing.out),
    }),
    17,
    [both(rubbing.in), nod(0, [0, 2.4])],
  ),
  BN_shoking: act({
    frames: 52,
    outfit: 'seated',
    eyes: 'BNeyetense_red_eyewithoutdirt',
    mouth: 'shocked',
    postures: { 0: fromChin, ...inTurn([5, 20, 36, 51], { ...frightened, rise: 5, nod: 2.5 }, frightened) },
  }),
  BN_tense_red_eye_sit_qvm: onDemand(
    { frames: handsSink + 8, labels: { clapping: handsSink }, scripts: { [handsSink - 1]: goTo(0) } },
    waits,
  ),
  BN_clap_redeye: act({
    frames: 61,
    labels: { clapping: 0 },
    outfit: 'seated',
    eyes: 'BNeyered',
    mouth: 'laughing',
    postures: inTurn(
      [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60],
      clapping(78, 168, { rise: 8, nod: -2 }),
      clapping(16, 215, { rise: 12, nod: 3 }),
    ),
  }),
  BNhurry: cheer(cheerFrames, [5, 10, 15, 20], 'yeahAnimDone3', fromChin),
  /** Her mouth in the next pose, which starts on the last frame of the cheer: it ends the word, and smiles until she is heard laughing. */
  hurrayThenLaughter: {
    frames: laughsAt + 1,
    layers: [
      { ...talkingMouth('BNlipsing', 'NuviHurray', 1 - cheerFrames)[0], on: [0, laughsAt - 1] },
      { show: 'BNlips', held: mouths.laughing, on: [laughsAt] },
    ],
    scripts: { [laughsAt]: stop },
  },
  BNhurrycopyend: cheer(39, [5, 11, 16, 22, 27, 32], 'hurrayEndDone'),
}
