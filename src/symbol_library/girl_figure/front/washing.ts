// The girl washes her face: she holds her hands under the shower until they are full, and throws the water on her face.
import { type Layer, type Library, type Point, rectangle, type SymbolRecord } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { onDemand, records } from '../../families'
import { type Move, moving, posed, stretch, sway, together } from '../../stances'
import { girl, type Look, nod, type Part, reach } from './rig'

/** The same as the room's, which is hidden meanwhile: her arms lie on it. */
const counter: Layer = { show: '_49', at: [-456.3, 46.3], scale: 0.5 }
const aboveTheCounter = rectangle(-100, -50, 200, 96.6)

const bothHands = ([x, y]: Point, fingers: number, hand: 'cupped' | 'open'): Move<Part> => [
  reach('left', { wrist: [x, y], fingers, hand }),
  reach('right', { wrist: [-x - 2, y], fingers, hand }),
]

const atTheBasin = (look: Look) => {
  const { legs: _, ...her } = girl({ ...look, holds: bothHands([22.6, 87], 0, 'cupped') })
  return { counter, ...her, dress: { ...her.dress, mask: aboveTheCounter } }
}

const pool = { at: [-1, 88], scale: [0.84, 0.78] } as const

const holdingOut = (look: Look): SymbolRecord =>
  sway({ ...atTheBasin(look), water: { show: 'water_1', name: 'waterUp', ...pool } }, 26, [nod(-1.5, [0, -2]), stretch('dress', 1, 1.02)])

const washFrames = 42
/** From this frame of the wash on her face is wet, and less dusty. The splash hides the change. */
const splashed = 18

/** From 0 to 1 between two frames, and back between two more. */
const thereAndBack = (frame: number, ...[begins, there, leaves, back]: readonly [number, number, number, number]) =>
  Math.max(0, Math.min(1, (frame - begins) / (there - begins), (back - frame) / (back - leaves)))

/** Her features slide down her face as she bows it. */
const features = together(['eyes', 'nose', 'mouth', 'dust'], [0, 0])

/** How she holds herself on a frame of the wash. `open` is the frame of her eyes while they are not shut. */
function washing(frame: number, open: number): Move<string> {
  const bowed = thereAndBack(frame, 0, 6, 35, 41)
  const lifted = thereAndBack(frame, 10, 16, 25, 31)
  // Her hands part only at her chin, and on her face they rub a little.
  const rubs = lifted === 1 ? 3 * Math.sin(((frame - 16) * 2 * Math.PI) / 9) : 0
  const arms =
    lifted < 0.6 ? bothHands([22.6, 87 - 70 * lifted], 0, 'cupped') : bothHands([22 + 20 * lifted, 62 - 36 * lifted + rubs], 190, 'open')
  return [
    arms as Move<string>,
    nod(0, [0, 8 * bowed]) as Move<string>,
    features(0, [0, 8 * bowed]),
    stretch('mouth', 1 - 0.18 * bowed, 1 - 0.29 * bowed),
    { face: { held: frame > 35 ? (frame - 29) % 12 : Math.min(frame, 6) }, eyes: { held: frame < 4 || frame > 39 ? open : 8 } },
    frame < splashed ? [] : { dust: { held: 1 } },
  ]
}

const thrownWater = {
  lifted: { show: 'Symbol8', on: [0, 12], ...pool, keys: { 10: {}, 12: { at: [-1, 64.7] } } },
  thrown: { show: 'Symbol4', on: [13, 16], at: [-1, 42], scale: [0.552, 0.423], keys: { 16: { at: [-1, -15], scale: 1 } } },
} satisfies Record<string, Layer>

const splash = {
  bursts: {
    show: 'Symbol5',
    on: [16, 23],
    at: [-1, -18],
    keys: { 19: { at: [-1, -28], scale: 1.45, alpha: 0.8, ease: 1 }, 24: { scale: 1.6, alpha: 0 } },
  },
  runsDown: { show: 'Symbol6', on: [19, 29], at: [-1, -30], scale: 0.9, keys: { 24: { at: [-1, -15] }, 30: { at: [-1, 30], alpha: 0 } } },
} satisfies Record<string, Layer>

function throwing({ wet, ...look }: Look): SymbolRecord {
  const { leftForearm, rightForearm, leftHand, rightHand, drops, ...her } = atTheBasin({ ...look, wet: true })
  const open = her.eyes.held ?? 0
  const body = {
    ...her,
    face: { ...her.face, show: 'BNfacecopy2' },
    nose: { show: 'nuvi_nose_1', at: [0, -26.5] },
    drops: { ...drops, on: [wet ? 0 : splashed] },
    ...splash,
    leftForearm,
    rightForearm,
    leftHand,
    rightHand,
    ...thrownWater,
  } satisfies Record<string, Layer>
  const scripts = { 1: play('WashFaceSound'), [washFrames - 1]: [stop, call(wet ? 'faceWash1Done' : 'faceWashDone')] }
  return onDemand({ frames: washFrames, scripts }, () => {
    const moves = Object.fromEntries(Array.from({ length: washFrames }, (_, frame) => [frame, washing(frame, open)]))
    return moving(posed(body, moves[0]!), moves)
  })
}

const afterTheStorm: Look = { eyes: { show: 'BNeyetense_red_eye', held: 5 }, mouth: 'sad', dusty: true }
const gettingWell: Look = { eyes: 'BNeyeredcopynodustnormal' }

export const frontWashing: Library = {
  ...records<Look>(
    {
      BN_tense_step_1_waternowaterface: afterTheStorm,
      BN_tense_step_1_water_pouring: { ...afterTheStorm, rinsed: 1, wet: true },
      BN_normal_step_4_water_pouringcopy: gettingWell,
      BN_normal_step_4_water_pouring: { ...gettingWell, wet: true },
    },
    holdingOut,
  ),
  ...records<Look>(
    {
      BN_tense_step_1_water_nosplash: afterTheStorm,
      BN_tense_step_1_water_splash: { ...afterTheStorm, rinsed: 1, wet: true },
      BN_normal_step_4_water_splashcopy: gettingWell,
      BN_normal_step_4_water_splash: { ...gettingWell, wet: true },
    },
    throwing,
  ),

  /** Played, the water rises in her hands, slowly enough for a child to watch. */
  water_1: {
    frames: 25,
    layers: [{ show: 'Symbol8', on: [1], scale: [0.35, 0.42], keys: { 24: { scale: 1 } } }],
    scripts: { 0: stop, 24: [stop, call('waterUpAnimDone')] },
  },
}
