// In the morning she bounces her ball. The fourth bounce knocks her goggles off; she looks at them, and wonders.
import type { Key, Layer, Library, Point } from '../../../stage/symbol'
import { callOnPass, play } from '../../../stage/verbs'
import { onEachFrame, pieces } from '../../families'
import { partWay, sway } from '../../stances'
import { act, inTurn, type Posture } from './acting'
import { breath, girl } from './rig'

/** The frames on which she pushes the ball down, and the one on which her goggles are off. */
const beats = [0, 18, 36, 54]
const knockedOff = 73

/** The same again from each of these frames on. */
const repeated = <Step>(from: readonly number[], steps: Readonly<Record<number, Step>>): Record<number, Step> =>
  Object.fromEntries(from.flatMap(start => Object.entries(steps).map(([frame, step]) => [start + Number(frame), step])))

const up: Posture = { right: { wrist: [-108, 62], fingers: 108, hand: 'patting' }, nod: -3 }
const down = (nod: number): Posture => ({ right: { wrist: [-104, 84], fingers: 84, hand: 'patting' }, nod })

const round = 0.98
const inHerHand = { at: [-128, 108], scale: round } satisfies Key
const falling: Key = { at: [-128, 200], scale: [0.92, 1.04], ease: -0.7 }
const squashed: Key = { at: [-128, 214], scale: [1.1, 0.76] }
const rising: Key = { at: [-128, 202], scale: round }

const bounced: Layer = {
  show: 'ball_01copy',
  on: [0, 62],
  ...inHerHand,
  keys: {
    ...repeated(beats.slice(0, -1), { 3: { at: [-128, 132] }, 7: falling, 9: squashed, 11: rising, 18: { ...inHerHand, ease: 1 } }),
    57: { at: [-128, 150] },
    59: falling,
    61: squashed,
    62: rising,
  },
}

/** Where ball and goggles come to lie. There the room has its own, which take over from these. */
const rolled: Point = [-120, 315]
const lying = { at: [229, 290.4], scale: 2, turn: 8 } as const

const landed: Point = [-72, 308]
const flying: Layer = {
  show: 'ball_01copy',
  on: [63],
  at: [-124, 186],
  scale: round,
  keys: {
    72: { at: [-62, -42], scale: [0.9, 1.02], ease: 0.3 },
    76: { at: [-135, -70], scale: round, ease: 1 },
    84: { at: landed, scale: [0.92, 1.04], ease: -1 },
    85: { at: [landed[0] - 3, landed[1] + 9], scale: [1.08, 0.8] },
    86: { at: [landed[0] - 6, landed[1]], scale: round },
    96: { at: rolled, turn: -69.9, ease: 0.53 },
  },
}

const under = ([x, y]: Point): Point => [x, y + 38]
const shadows: readonly Layer[] = [
  {
    show: 'sh_ball',
    on: [0, 66],
    at: under([-128, 202]),
    scale: 0.48,
    keys: { ...repeated(beats.slice(0, -1), { 9: { scale: 1 }, 18: { scale: 0.48 } }), 61: { scale: 1 }, 66: { scale: 0.3 } },
  },
  { show: 'sh_ball', on: [80], at: under(landed), scale: 0.3, keys: { 85: { scale: 1 }, 96: { at: under(rolled), ease: 0.53 } } },
]

const onHerEyes: Point = [10, -62]
/** The frame on which the goggles lie on the floor. */
const landing = 90

/** They fly in an arc, turn over once and land the right way up. */
const onTheirWay = (frame: number): Key => {
  const t = (frame - knockedOff) / (landing - knockedOff)
  return {
    at: [partWay(onHerEyes[0], lying.at[0], 1.6 * t - 0.6 * t * t), partWay(onHerEyes[1], lying.at[1], t * t) - 500 * t * (1 - t)],
    turn: (360 + lying.turn) * t,
  }
}
const goggles: readonly Layer[] = [
  {
    show: 'sidegogalescopy2',
    on: [knockedOff, landing - 1],
    scale: lying.scale,
    keys: onEachFrame(knockedOff, landing - 1, onTheirWay),
  },
  { show: 'sidegogalescopy3', on: [landing], ...lying },
]

const ponders = (fingers: number, nod: number): Posture => ({ right: { wrist: [-42, 50], fingers, hand: 'thinking' }, nod })

export const frontBall: Library = {
  BN_Normalbagstep4playing: act({
    frames: 97,
    outfit: 'holiday',
    eyes: 'BNeyegoggleslooking_ball',
    laterEyes: { [knockedOff]: { show: 'BNeyetense' }, 87: { show: 'BNeyetenselookatglasses' } },
    postures: {
      ...repeated(beats, { 0: up, 3: down(-5), 6: down(-7), 12: { ...up, nod: -7, rise: 2 } }),
      71: up,
      74: { ...up, nod: 7 },
      81: { nod: 1.3 },
      87: { nod: -1.4, rise: 2.6 },
      96: {},
    },
    lips: { 0: 'laughing', [knockedOff]: 'shocked', 87: 'sad' },
    behind: [...shadows, bounced],
    inFront: [...goggles, flying],
    scripts: { ...repeated([5, 23, 41, 59, 83], { 0: play('BallHit') }), ...repeated([72, 88], { 0: play('BallHitHead') }) },
    done: 'playWuthBallDone',
  }),
  ...pieces({
    sh_ball: { show: 'SHADOO', at: [-40, -10.6], scale: 0.313 },
    sidegogalescopy2: { show: '_182', at: [-19.3, -12.7], scale: [0.682, 0.591], skew: [0, 3.7] },
  }),

  BN_tensebagstep4lookatglases: {
    ...sway(girl({ outfit: 'holiday', eyes: 'BNeyetenselookatglasses', mouth: 'sad' }), 25, breath),
    scripts: { 24: callOnPass(2, 'ExpTenseLookDone') },
  },
  BN_thinkingstep4: act({
    frames: 75,
    outfit: 'holiday',
    eyes: 'BNeyethinking',
    postures: { ...inTurn([10, 21, 32, 43, 54], ponders(200, 0), ponders(219, -5.7)), 63: ponders(200, 4), 74: {} },
    done: 'thinkAnimDone',
  }),
}
