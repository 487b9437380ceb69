// The close-up in which a wet ear bud wipes the dust off her lashes. It comes slowly, and her eyes are shut before it is near.
import { type Layer, type Library, type Placement, type Point, rest, type SymbolRecord } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { moving } from '../../stances'
import { asOnTheStage } from './bathroom'
import { dirt } from './eyes'
import { girl } from './rig'

type Side = keyof typeof dirt

/** The bud takes so many frames for an eye: first her right one, then her left. */
const anEye = 47
const begins = { right: 1, left: 1 + anEye }
const wiped = 1 + 2 * anEye

/** What is left of the dust, and from which frame of its eye on. It goes from the nose outwards, as the bud does. */
const dustLeft = [
  ['Bitmap55', 10],
  ['Bitmap56', 16],
  ['Bitmap57', 23],
  ['Bitmap58', 31],
  ['Bitmap59', 38],
] as const
const dustGone = 42

function shrinkingDust(side: Side): Layer[] {
  const { at, skew } = dirt[side] as Layer
  const start = begins[side]
  return [
    { ...dirt[side], on: [0, start + dustLeft[0][1] - 1] },
    { show: 'Bitmap63', on: [0, start + 22], at, skew, scale: 0.33, pivot: [-22, -50] },
    ...dustLeft.map(
      ([show, from], i): Layer => ({
        show,
        on: [start + from, start + (dustLeft[i + 1]?.[1] ?? dustGone) - 1],
        at,
        skew,
        scale: 0.5,
        // The last grain has a picture of its own size.
        pivot: show === 'Bitmap59' ? [-2, -12] : undefined,
      }),
    ),
  ]
}

/** The tip goes along the lower lid from the nose outwards; the stick points away from the eye. */
function sweep(side: Side, show: string): Layer {
  const [middle, out] = side === 'right' ? [-27, -1] : [20.5, 1]
  const place = (done: number): Placement => {
    const angle = ((25 + 135 * done) * Math.PI) / 180
    return { at: [middle - out * 15 * Math.cos(angle), 8 + 15 * Math.sin(angle)], turn: 90 - out * (15 + 45 * done) }
  }
  const start = begins[side]
  const keys = Array.from({ length: 11 }, (_, leg) => [start + 3 + 4 * leg, { ...place(leg / 10), alpha: 1 }])
  return {
    show,
    on: [start, start + anEye - 1],
    ...place(0),
    scale: 0.25,
    pivot: [-72, 0],
    alpha: 0.3,
    keys: { ...Object.fromEntries(keys), [start + anEye - 1]: { alpha: 0.3 } },
  }
}

/** The tip that wipes takes up the dust. For the second eye the bud has been turned round. */
const bud = (otherTip: string): SymbolRecord => ({
  frames: anEye,
  layers: [
    { show: 'Bitmap62', at: [-59.4, -4.6], scale: 0.5 },
    { show: 'cotton_1', at: [-66, 1] },
    { show: otherTip, at: [63.6, -0.6] },
    { show: 'cotton_4', at: [-66, 1], alpha: 0, keys: { [dustGone]: { alpha: 1 } } },
  ],
})

const her = girl({ eyes: { show: 'BNeyetense_red_eyecopy3', name: 'eyesMc' }, mouth: 'sad' })

const betweenHerEyes: Point = [0, -45]
const near: Placement = { at: [0, 24], scale: 3.65 }
const [nearest, clean, leaves, away] = [14, 15, 40, 52]

export const frontEyeCleaning: Library = {
  nuvi_zoom_eyes: {
    frames: away + 1,
    labels: { midLev: clean },
    layers: [
      {
        show: 'BN_tense_dirt_reemovecopy',
        name: 'mc',
        on: [0, away - 1],
        held: 0,
        at: betweenHerEyes,
        pivot: betweenHerEyes,
        keys: { [nearest]: { ...near, ease: 0.6 }, [clean]: { held: 1 }, [leaves]: {}, [away]: { ...rest, held: 1, ease: 0.6 } },
      },
      { show: 'BN_tense_dirt_reemove', on: [away] },
    ],
    scripts: { [nearest]: [stop, call('zoomNuviDone')], [leaves]: play('subpannelgout01'), [away]: [stop, call('zoomNuviOutDone')] },
  },

  /** The whole room comes nearer with her. On frame 1 the dust is gone, and she opens her eyes again. */
  BN_tense_dirt_reemovecopy: {
    frames: 2,
    layers: [
      { show: 'roomBehindHer', ...asOnTheStage },
      ...moving({ ...her, eyes: { ...her.eyes, on: [0, 0] } }),
      { ...girl({ eyes: 'eyesOpenAgain' }).eyes, on: [1] },
      { show: 'counterBeforeHer', ...asOnTheStage },
    ],
  },

  /** She shuts her eyes before the bud comes near them. */
  BNeyetense_red_eyecopy3: {
    frames: 73,
    layers: [
      { show: 'BNeyesore_withoutdirt', follow: 0 },
      { show: 'eye_dirt_1', name: 'dustAnim' },
      { show: 'yfvgyfygycopy', name: 'animMc1' },
    ],
    scripts: { 72: stop },
  },

  /** Clean on frame 1. */
  eye_dirt_1: { frames: 2, layers: [{ show: 'yfvgyfygy', name: 'animMc', on: [0, 0] }], scripts: { 0: stop } },

  // The dust and the bud are played together.
  yfvgyfygy: {
    frames: wiped + 1,
    layers: [...shrinkingDust('right'), ...shrinkingDust('left')],
    scripts: { 0: stop, [wiped]: [stop, call('EyeBudAnimDone')] },
  },
  yfvgyfygycopy: {
    frames: wiped + 1,
    layers: [sweep('right', 'Mc_ear_budscopy2'), sweep('left', 'Mc_ear_budscopy3')],
    scripts: { 0: stop },
  },
  Mc_ear_budscopy2: bud('cotten_2'),
  Mc_ear_budscopy3: bud('cotten_3'),
}
