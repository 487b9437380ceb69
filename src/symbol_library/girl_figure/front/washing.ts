// The girl washes her face: she holds her hands under the shower until they are full, and throws the water on her face.
import { type Layer, type Library, rectangle, type SymbolRecord } from '../../../stage/symbol'
import { call, goTo, play, stop } from '../../../stage/verbs'
import { onDemand, onEachFrame, records } from '../../families'
import { type Move, moving, posed, stretch, together } from '../../stances'
import { asOnTheStage } from './bathroom'
import { type Arm, girl, type Look, nod, type Part, reach } from './rig'

/** The same as the room's, which is hidden meanwhile: her arms lie on it. */
const counter: Layer = { show: 'mc_basin', ...asOnTheStage }
const aboveTheCounter = rectangle(-150, -100, 300, 195)

/** Her right arm is the mirror image of the left. */
const onTheRight = (left: Arm): Arm => ({ ...left, wrist: [-left.wrist[0] - 2, left.wrist[1]] })
const bothArms = (left: Arm): Move<Part> => [reach('left', left), reach('right', onTheRight(left))]

const cupped = { wrist: [27.4, 119], fingers: 0, elbow: 34, hand: 'cupped' } satisfies Arm

const atTheBasin = (look: Look) => {
  const { legs: _, ...her } = girl({ ...look, holds: bothArms(cupped) })
  return { counter, ...her, dress: { ...her.dress, mask: aboveTheCounter } }
}

const pool = { at: [-1, 127], scale: [0.86, 1] } as const

const limbs = ['left', 'right'].flatMap(side => ['UpperArm', 'Forearm', 'Hand'].map(limb => side + limb))

const behindTheCounter = limbs.map(limb => ({ [limb]: { mask: aboveTheCounter } }))
const overTheCounter = limbs.map(limb => ({ [limb]: { mask: null } }))

/** Her arms along her chest: up at her cheeks, or so far sunk behind the counter. Her hands turn over on the way. */
const sinking = (sunk: number) => {
  const hand = sunk < 0.3 ? ({ fingers: 205, hand: 'flat' } as const) : ({ fingers: 0, hand: 'relaxed' } as const)
  return bothArms({ wrist: [46 + 9 * sunk, 14 + 103 * sunk], elbow: 92 - 56 * sunk, ...hand })
}

/** From this frame on she holds her hands over the basin. At first they hang behind the counter, and come up. */
const heldOut = 8
const comingUp: Readonly<Record<number, Move<string>>> = {
  0: [sinking(0.9) as Move<string>, behindTheCounter],
  3: [sinking(0.5) as Move<string>, behindTheCounter],
  4: [bothArms({ ...cupped, wrist: [44, 66], elbow: 60 }) as Move<string>, overTheCounter],
  [heldOut]: [],
}

function holdingOut(look: Look): SymbolRecord {
  const her = { ...atTheBasin(look), water: { show: 'water_1', name: 'waterUp', ...pool } }
  const breath: Move<string> = [nod(-1.5, [0, -2]) as Move<string>, stretch('dress', 1, 1.02)]
  const frames = heldOut + 26
  return {
    frames,
    layers: moving(her, { ...(look.wet ? {} : comingUp), [heldOut + 12]: breath, [frames - 1]: [] }),
    scripts: { [frames - 1]: goTo(heldOut) },
  }
}

const washFrames = 42
/** From this frame of the wash on her face is wet. The splash hides the change. */
const splashed = 18

/** From 0 to 1 between two frames, and back between two more. */
const thereAndBack = (frame: number, ...[begins, there, leaves, back]: readonly [number, number, number, number]) =>
  Math.max(0, Math.min(1, (frame - begins) / (there - begins), (back - frame) / (back - leaves)))

/** Her features slide down her face as she bows it. */
const features = together(['eyes', 'nose', 'mouth', 'dust', 'drops'], [0, 0])

/** From this frame of the last wash on her elbows are clear of the counter, and she lets her arms sink behind it. */
const finished = 28

/** Her hands part only at her chin, and on her cheeks they rub a little. */
function armsAt(frame: number, isLast?: true): Move<Part> {
  const onCheek = (up: number, rubs = 0): Arm => ({
    wrist: [12 + 34 * up, 62 - 48 * up + rubs],
    fingers: 205,
    elbow: 92 * up,
    hand: 'flat',
  })
  if (isLast && frame >= finished) return sinking(Math.min(1, (frame - finished) / 12))
  const lifted = thereAndBack(frame, 9, 16, finished, 36)
  if (lifted < 0.65)
    return bothArms({ ...cupped, wrist: [cupped.wrist[0], cupped.wrist[1] - 136 * lifted], elbow: cupped.elbow + 36 * lifted })
  return bothArms(onCheek(lifted, lifted === 1 ? 4 * Math.sin(((frame - 16) * Math.PI) / 3) : 0))
}

interface Wash extends Look {
  isLast?: true
}

/** How she holds herself on a frame of the wash. */
function washing(frame: number, { isLast }: Wash): Move<string> {
  const bowed = thereAndBack(frame, 0, 6, 35, 41)
  return [
    armsAt(frame, isLast),
    isLast && frame >= finished ? behindTheCounter : [],
    nod(0, [0, 8 * bowed]),
    features(0, [0, 8 * bowed]),
    stretch('mouth', 1 - 0.18 * bowed, 1 - 0.29 * bowed),
    { face: { held: frame > 35 ? (frame - 29) % 12 : Math.min(frame, 6) }, eyes: { held: frame < 4 || frame > 39 ? 0 : 8 } },
  ]
}

const thrownWater = {
  lifted: { show: 'Symbol8', on: [0, 12], ...pool, keys: { 9: {}, 12: { at: [-1, 68.7] } } },
  thrown: { show: 'Symbol4', on: [13, 16], at: [-1, 30], scale: 0.65, keys: { 16: { at: [-1, -20], scale: 1.25 } } },
} satisfies Record<string, Layer>

const splash = {
  bursts: {
    show: 'Symbol5',
    on: [16, 22],
    at: [-1, -24],
    keys: { 20: { at: [-1, -34], scale: 1.5, ease: 1 }, 23: { at: [-1, -26], scale: 1.65, alpha: 0 } },
  },
  runsDown: {
    show: 'Symbol6',
    on: [17, 31],
    at: [-1, -36],
    scale: 0.9,
    keys: { 28: { at: [-1, 20], ease: -0.7 }, 32: { at: [-1, 64], alpha: 0 } },
  },
} satisfies Record<string, Layer>

function throwing(wash: Wash): SymbolRecord {
  const { leftForearm, rightForearm, leftHand, rightHand, drops, ...her } = atTheBasin({ ...wash, wet: true })
  const body = {
    ...her,
    face: { ...her.face, show: 'BNfacecopy2' },
    nose: { show: 'nuvi_nose_1', at: [0, -26.5] },
    drops: { ...drops, on: [wash.wet ? 0 : splashed] },
    ...splash,
    leftForearm,
    rightForearm,
    leftHand,
    rightHand,
    ...thrownWater,
  } satisfies Record<string, Layer>
  const scripts = { 1: play('WashFaceSound'), [washFrames - 1]: [stop, call(wash.wet ? 'faceWash1Done' : 'faceWashDone')] }
  return onDemand({ frames: washFrames, scripts }, () => {
    const moves = onEachFrame(0, washFrames - 1, frame => washing(frame, wash))
    return moving(posed(body, moves[0]!), moves)
  })
}

const afterTheStorm: Look = { eyes: 'BNeyesore', mouth: 'sad', dusty: true }
const gettingWell: Look = { outfit: 'evening', eyes: 'BNeyeredcopynodustnormal' }

export const frontWashing: Library = {
  ...records<Look>(
    {
      BN_tense_step_1_waternowaterface: afterTheStorm,
      BN_tense_step_1_water_pouring: { ...afterTheStorm, wet: true },
      BN_normal_step_4_water_pouringcopy: gettingWell,
      BN_normal_step_4_water_pouring: { ...gettingWell, wet: true },
    },
    holdingOut,
  ),
  ...records<Wash>(
    {
      BN_tense_step_1_water_nosplash: afterTheStorm,
      BN_tense_step_1_water_splash: { ...afterTheStorm, wet: true },
      lastWashAfterTheStorm: { ...afterTheStorm, wet: true, isLast: true },
      BN_normal_step_4_water_splashcopy: gettingWell,
      BN_normal_step_4_water_splash: { ...gettingWell, wet: true },
      lastWashGettingWell: { ...gettingWell, wet: true, isLast: true },
    },
    throwing,
  ),

  /** Played, the water rises in her hands, slowly enough for a child to watch. At first the shower is still on its way. */
  water_1: {
    frames: 25,
    layers: [{ show: 'Symbol8', on: [6], scale: [0.35, 0.42], keys: { 24: { scale: 1 } } }],
    scripts: { 0: stop, 24: [stop, call('waterUpAnimDone')] },
  },
}
