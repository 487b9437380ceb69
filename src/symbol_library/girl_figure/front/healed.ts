// The mirror shows her that her eyes are healed: she cheers, says so, and asks the cat to dance.
import type { Key, Layer, Library } from '../../../stage/symbol'
import { onEachFrame } from '../../families'
import { type Speech, speechBox } from '../../speech_boxes/boxes'
import { talkingMouth } from '../../talking_mouth'
import { sparklingEyes } from '../sparkles'
import { act, inTurn, type Posture, saying } from './acting'
import type { Arm } from './rig'

const mirrorLow: Arm = { wrist: [84, 102], fingers: 72, hand: 'withMirror' }
const mirrorUp: Arm = { wrist: [112, 42], fingers: 118, hand: 'withMirror' }
const seesHerself: Arm = { ...mirrorUp, hand: 'withReflection' }

const cheers = (y: number, more: Posture): Posture => ({
  right: { wrist: [-108, y], fingers: 155, hand: 'raised' },
  left: { wrist: [116, y], fingers: 105, hand: 'withReflection' },
  ...more,
})
const hurray = cheers(6, { nod: 3.5 })
/** How long she cheers, and the frame on which she shouts it. */
const [cheerFrames, hurrayAt] = [80, 61]

/** Her right hand goes up as she speaks, and beats time to her words. */
const speaks = (frames: readonly number[], left?: Arm) =>
  inTurn(
    frames,
    { right: { wrist: [-104, 40], fingers: 140, hand: 'raised' }, left, nod: 5.6 },
    { right: { wrist: [-106, 48], fingers: 124, hand: 'raised' }, left, nod: 2.5, rise: 2 },
  )

const layingItDown = { left: { wrist: [8, 104], fingers: -100, hand: 'withMirror' }, lean: -7, nod: -4 } as const
/** The frame on which the mirror leaves her hand, and the one on which it lies on the table. */
const [letsGo, lies] = [91, 101]
const lying = { at: [-289.5, 297.5], scale: 0.57, turn: -75.9 } as const

/** It goes over to the table in a low arc. There the room has its own, which takes over from this one. */
const onItsWay = (frame: number): Key => {
  const t = (frame - letsGo) / (lies - letsGo)
  return { at: [-40 - 236 * t, 152 - 200 * t + 348 * t * t], turn: -152 + 66.6 * t, scale: [0.66 - 0.27 * t, 0.66 - 0.1 * t] }
}
const mirror: readonly Layer[] = [
  {
    show: 'handmirror',
    held: 0,
    on: [letsGo, lies - 1],
    keys: onEachFrame(letsGo, lies - 1, onItsWay),
  },
  { show: 'handmirror_1', on: [lies], ...lying },
]

/** Her box stands on the side of the door, between the banner and the cat. */
const says = (line: number, frames: Speech['frames']) => [
  speechBox({ box: 'texbnuviSTEP4', line, frames, from: [96, -20], to: [158, -14], scale: 1.6, mirrored: true }),
]

export const frontHealed: Library = {
  BN_step4handmirror: act({
    frames: cheerFrames,
    outfit: 'holiday',
    eyes: 'BNeyedn',
    laterEyes: { 50: { show: 'BNeye' } },
    postures: {
      0: { left: mirrorLow },
      6: { left: mirrorLow, nod: -1.5 },
      ...inTurn([15, 26], { left: mirrorUp, nod: 1 }),
      32: { left: { ...mirrorUp, fingers: 108 }, nod: -3.7 },
      ...inTurn([40, 45], { left: seesHerself, nod: 3.5 }),
      50: { left: seesHerself, nod: -3.4 },
      ...inTurn([56, 62, 68, 73, 79], hurray, cheers(-9, { nod: 4.7, rise: 6, hop: 30 })),
    },
    lips: { 36: 'laughing' },
    inFront: sparklingEyes(24, 2),
    ...saying(hurrayAt, 'NuviHurray', 'hurraySND'),
    done: 'marriorAnimDone',
  }),
  BN_step4d5: act({
    frames: 110,
    outfit: 'holiday',
    eyes: 'BNeye',
    postures: {
      0: hurray,
      9: { left: mirrorLow },
      13: { left: mirrorLow, nod: -5.5 },
      ...speaks([22, 40, 58, 76], mirrorLow),
      [letsGo - 3]: layingItDown,
      [letsGo - 1]: layingItDown,
      [letsGo]: { ...layingItDown, left: { ...layingItDown.left, hand: 'open' } },
      103: {},
    },
    // She is still cheering from the pose before: this one starts on its last frame.
    lips: talkingMouth('BNlipsing', 'NuviHurray', hurrayAt - (cheerFrames - 1)),
    inFront: [...sparklingEyes(0, 4), ...says(2, [15, 22, 93, 99]), ...mirror],
    ...saying(22, 'HurrayMyitchyeyesarehealed'),
    done: 'marriorTalkDone',
  }),
  BN_step4d6: act({
    frames: 104,
    outfit: 'holiday',
    eyes: 'BNeyelook_sela',
    postures: { 5: { nod: -5.5 }, ...speaks([14, 34, 54, 74, 94]), 103: {} },
    inFront: says(3, [7, 14, 94, 101]),
    ...saying(14, 'NowIdontwearglasses'),
    done: 'danceTalkDone',
  }),
}
