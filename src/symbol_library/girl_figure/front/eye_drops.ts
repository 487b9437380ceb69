// The Doctor's eye drops: a drop falls into each eye and leaves a tear, for the towel to dry.
import { type Key, type Layer, type Library, mirrored, rest } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { pieces, secondNames } from '../../families'
import { moving, sway } from '../../stances'
import { frontEyes } from './eyes'
import { breath, girl, nod, rise } from './rig'

// Her right eye is on the viewer's left.
const tears = { right: { at: [-33.5, -28.6], scale: 0.79 }, left: { at: [33.5, -28.6], scale: 0.79, skew: mirrored } } as const

const runsDown = (tear: (typeof tears)[keyof typeof tears], from: number): Layer => ({
  show: 'BNteardropcopy',
  ...tear,
  on: [from],
  at: [tear.at[0], -46.9],
  scale: [1.122, 0.825],
  keys: { [from + 13]: { ...tear, ease: 0.65 } },
})

/** The bottle is turned so far while it drips. */
const tipped = -130
/** Its nozzle stays well above the eye. */
const over = (eye: keyof typeof tears): Key => ({ at: [tears[eye].at[0] + 50, -130], turn: tipped })

/** Each drop makes her blink and duck a little. */
const tickled = [rise(-3), nod(0, [0, 2])]

/** It lies on her face, and goes where her eyes go. */
const wet = (eye: keyof typeof tears, name: string) => sway({ eyes: { show: 'BNteardropcopy2', name, ...tears[eye] } }, 25, breath).layers

export const frontEyeDrops: Library = {
  BN_sob_eye_drop_sit: {
    frames: 90,
    layers: [
      ...moving(girl({ outfit: 'seated', eyes: 'eyesUnderTheBottle', mouth: 'sad' }), {
        23: [],
        26: tickled,
        36: [],
        60: [],
        63: tickled,
        73: [],
      }),
      runsDown(tears.left, 24),
      runsDown(tears.right, 61),
      {
        show: 'eye_d_01copy2',
        held: 0,
        at: [98, -96],
        scale: 0.729,
        turn: -65,
        keys: {
          8: over('left'),
          11: { follow: 0 },
          31: { held: 0 },
          35: {},
          45: over('right'),
          48: { follow: 0 },
          68: { held: 0 },
          75: {},
          89: { at: [140, -28], scale: 0.948, turn: 0 },
        },
      },
    ],
    scripts: { 89: [stop, call('eyeDropAnimDone')] },
  },
  // The bottle is squeezed; a drop swells at its nozzle and falls. It is drawn for the bottle as it is tipped.
  eye_d_01copy2: {
    frames: 21,
    layers: [
      {
        show: 'eyedrop_01',
        at: [0.8, -8.7],
        keys: { 5: { at: [0.8, -14.5], scale: [1.24, 0.93] }, 10: { at: [0.8, -5.9], scale: [0.93, 1.03] }, 15: rest },
      },
      {
        draw: { path: 'M0 0C3 7 8 11 8 16a8 8 0 0 1 -16 0C-8 11 -3 7 0 0Z', fill: '#A9DDFB', stroke: '#2A86D1', width: 1.8 },
        on: [1, 13],
        at: [-1, -89],
        scale: 0.2,
        turn: -tipped,
        keys: { 8: { scale: 1 }, 13: { at: [-28, -112], ease: -1 } },
      },
    ],
  },

  BN_tense_eye_drop_wipe: {
    frames: 25,
    layers: [
      ...sway(girl({ outfit: 'seated', eyes: { show: 'BNeyeredcopy', held: 7 }, mouth: 'sad' }), 25, breath).layers,
      ...wet('right', 'wat1'),
      ...wet('left', 'wat2'),
    ],
  },
  ...secondNames(frontEyes, { BNteardrop: ['BNteardropcopy'] }),
  ...pieces({ BNteardropcopy2: { show: 'eyedropshspe01', at: [0.1, 0.7] } }),
}
