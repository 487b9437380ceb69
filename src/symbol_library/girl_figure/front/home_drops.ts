// Her face from close by, for the eye drops: she holds still for each drop, and shuts her eyes until the tissue has dried them.
import type { Layer, Library, Point, SymbolRecord } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { labelled, pulse, sheet } from '../../families'
import { brows, lids } from './eyes'
import { girl } from './rig'

const soreEyes = 'BNeyeredcopynodustnormal'
const { leftUpperArm, rightUpperArm, dress, face, mouth, eyes, goggles } = girl({ outfit: 'evening', eyes: soreEyes, goggles: true })

const liquid = { show: 'eyedropshspe01copy', scale: [1, 1] } satisfies Layer
const glow = { show: 'MC_DropGlow', name: 'dropGlow', scale: [0.72, 0.6] } satisfies Layer

/** The drop melts away in her eye and gathers on the lower lid. */
const dropLands = (done: string): SymbolRecord => ({
  frames: 19,
  labels: { blank: 18 },
  layers: [
    { ...liquid, on: [5, 17], scale: 0.932, alpha: 0, keys: { 17: { scale: 1, alpha: 1 } } },
    {
      show: 'eye_drop_1',
      on: [0, 13],
      at: [0, -20],
      scale: 0.9,
      turn: -43.1,
      alpha: 0.27,
      keys: { 13: { at: [0, 0], scale: [0.7, 0.5], turn: -81.6, alpha: 0 } },
    },
  ],
  scripts: { 17: [stop, call(done)], 18: stop },
})

/** It never plays: each stroke of the tissue takes it one frame on. It shrinks, and stays plain until the last one takes it away. */
const tear = (strokes: number): SymbolRecord => ({
  frames: strokes + 2,
  labels: { endTask: strokes, blank: strokes + 1 },
  layers: [glow, liquid].map(layer => {
    const [across, down] = layer.scale
    const nearlyDry = { scale: [0.6 * across, 0.6 * down] } as const
    return { ...layer, on: [0, strokes], keys: { [strokes - 1]: nearlyDry, [strokes]: { alpha: 0, jump: true } } }
  }),
  scripts: { 0: stop, [strokes]: stop, [strokes + 1]: stop },
})

const underHerEyes = (right: string, left: string, y: number, scale: Point): Layer[] => [
  { show: right, name: 'wat1', at: [-30, y], scale },
  { show: left, name: 'wat2', at: [23.5, y], scale: [-scale[0], scale[1]] },
]

export const frontHomeDrops: Library = {
  // She comes with blinking eyes. Whoever sends her to "normal" sends the drops to "blank" after that, or they fall at once.
  BN_Normalbagstep4copy2: labelled(
    {
      staticNormal: [
        { ...eyes, show: `${soreEyes}_R`, name: 'eyesMc1' },
        { ...eyes, show: `${soreEyes}_L`, name: 'eyesMc2' },
      ],
      normal: { ...eyes, show: 'BNeyeredcopy4', name: 'eyesMc' },
      sleep: { ...eyes, show: 'BNeyeredcopy3', name: 'sleepeyesMc' },
    },
    { behind: [leftUpperArm, rightUpperArm, dress, face, mouth], inFront: [{ ...goggles, name: 'gogMc' }] },
  ),

  BNeyeredcopy4: {
    layers: [{ show: soreEyes, name: 'lids' }, ...underHerEyes('BNteardropcopy5right', 'BNteardropcopy4', 21, [0.75, 0.55])],
  },
  BNteardropcopy5right: dropLands('wat1RightDone'),
  BNteardropcopy4: dropLands('wat2LeftDone'),

  BNeyeredcopy3: {
    layers: [
      ...underHerEyes('BNteardropcopy3', 'BNteardropcopy5ew', 23, [0.9, 0.8]),
      ...(['right', 'left'] as const).flatMap(side => [
        { show: '_011', ...brows.calm[side] },
        { ...lids[side].closed, show: 'BNeyelid', held: 2 },
      ]),
    ],
  },
  BNeyelid: sheet(4, { 2: { show: 'Bitmap112' } }),
  BNteardropcopy3: tear(8),
  BNteardropcopy5ew: tear(11),
  MC_DropGlow: pulse({ show: 'Tween7' }, 20, 1.15),
}
