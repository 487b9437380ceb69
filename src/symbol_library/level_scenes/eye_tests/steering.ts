// What steers the eye machine: four arrows to hold, the joystick that leans with them, and the marker that they move.
import type { Clip } from '../../../stage/clip'
import { type Drawing, ellipse, type Key, type Layer, type Library, mirrored, rest, touchShape } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { pieces, states } from '../../families'
import { popIn } from '../../pop_in'

/** Far enough apart that the glow of one does not lie on the next. */
const arrows: readonly Layer[] = [
  { show: 'arrow_4', name: 'arrwUp', at: [0, -68], skew: [90, -90] },
  { show: 'arrow_4', name: 'arrwDwn', at: [0, 68], turn: 90 },
  { show: 'arrow_4', name: 'arrwLeft', at: [-68, 0], skew: mirrored },
  { show: 'arrow_4', name: 'arrwRight', at: [68, 0] },
]

/** They lie on a disc in the machine's green, so that they belong to it. */
const disc: readonly Drawing[] = [
  { path: ellipse(0, 0, 114), fill: '#8FD795', stroke: '#23694A', width: 2.5 },
  { path: ellipse(0, 0, 105), fill: '#2F7F5C', stroke: '#EAF8DC', width: 4 },
]

/** Each push leans for three frames from its label, and holds. Played on from there, it swings back in four. */
const pushes = [
  { label: 'moveUpStart', grip: { at: [-1.9, -82.9], scale: 0.68 }, stick: { scale: [0.56, 1.03] } },
  { label: 'moveDownStart', grip: { at: [-2.2, -57.1], scale: 1.4 }, stick: { at: [-0.9, -20.6], scale: [1.35, 0.58] } },
  { label: 'moveLeftStart', grip: { at: [-32.2, -69.5], turn: -22.5 }, stick: { at: [-16, -34.8], turn: -22.5 } },
  { label: 'moveRightStart', grip: { at: [30.7, -69.6], turn: 23.7 }, stick: { at: [15.3, -34.2], turn: 23.7 } },
] as const

const hold = (push: number) => 5 + 8 * push

const leaning = (part: 'grip' | 'stick'): Record<number, Key> =>
  Object.fromEntries(
    pushes.flatMap((push, i) => [
      [hold(i) - 4, rest],
      [hold(i), push[part]],
      [hold(i) + 4, rest],
    ]),
  )

const comeToRest = (joystick: Clip) => joystick.stopAt(0)

export const steering: Library = {
  // It pops in and out as one picture; only in between are the arrows buttons.
  arrow_3: {
    frames: 21,
    labels: { midFourArws: 17, blank: 20 },
    layers: [
      popIn({ draw: disc }, { until: 17, gone: 19, wideFirst: true }),
      popIn(
        {
          show: 'arrow_2',
          on: [
            [0, 15],
            [17, 19],
          ],
        },
        { until: 17, gone: 19, wideFirst: true },
      ),
      ...arrows.map((arrow): Layer => ({ ...arrow, on: [16, 16] })),
    ],
    scripts: { 0: stop, 16: [stop, call('arrowZoomDone')], 20: stop },
  },
  arrow_2: { layers: arrows.map(({ name, ...arrow }) => arrow) },
  // Plain on frame 0, glowing on frame 1. A finger beside the thin shaft holds it, too.
  arrow_4: {
    frames: 2,
    layers: [
      { draw: touchShape(-34, -34, 82, 68) },
      { show: 'Mc_arrow_1', on: [0, 0], at: [-13.4, 0], scale: 0.797 },
      { show: 'Mc_arrow_1_with_glow', on: [1], at: [-13.4, 0], scale: 0.797 },
    ],
    scripts: { 0: stop },
  },
  Mc_arrow_1_with_glow: {
    frames: 21,
    layers: [{ show: 'arrowglow', at: [17.9, 0.3], scale: 1.21, keys: { 10: { scale: 1 }, 20: rest } }, { show: 'Mc_arrow_1' }],
  },

  handle: {
    frames: 34,
    labels: Object.fromEntries(pushes.map(({ label }, i) => [label, hold(i) - 3])),
    layers: [
      { show: 'handle_01', at: [-1, -39.7], pivot: [15.1, 42.1], keys: leaning('stick'), mask: ellipse(0, -63.4, 63.5, 45.5) },
      { show: 'grip_01', at: [-2.2, -78.2], keys: leaning('grip') },
    ],
    scripts: {
      0: stop,
      1: stop,
      ...Object.fromEntries(
        pushes.flatMap((_, i) => [
          [hold(i), stop],
          [hold(i) + 4, comeToRest],
        ]),
      ),
    },
  },

  // The marker; on frame 1 it has found the pupil, and pulses.
  indicator_01: states({ show: 'Bitmap147', at: [-13, -13], scale: 0.67 }, { show: 'dxfvxdcvcxv' }),
  dxfvxdcvcxv: { frames: 13, layers: [{ show: 'xdfgs', keys: { 6: { scale: 1.15 }, 12: { scale: 1, ease: -1 } } }] },

  ...pieces({
    Mc_arrow_1: { show: '_132', at: [-27, -27] },
    arrowglow: { show: '_8s', at: [-65, -43] },
    grip_01: { show: 'Bitmap139', at: [-28, -24], scale: 0.5 },
    handle_01: { show: 'Bitmap140', at: [0, 1], scale: 0.5 },
    xdfgs: { show: 'Bitmap148', at: [-13, -13], scale: 0.633 },
  }),
}
