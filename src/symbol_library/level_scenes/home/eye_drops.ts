// The eye drops, seen close: the bottle, its way from eye to eye, and the tissue for the tears.
// Right and left are the girl's own.
import { type Layer, type Library, rest, type Span, type SymbolRecord, touchShape } from '../../../stage/symbol'
import { call, goTo, stop } from '../../../stage/verbs'
import { pieces, secondNames } from '../../families'

/** The bottle lies on its side, its nozzle to the left. The scene turns all of this, so that left is down. */
const bottle: Layer = { show: 'eyedrop_01', at: [-1.4, 0.1], scale: 1.3, turn: -88.5 }

/** From this frame on the bottle is squeezed; a drop swells at its nozzle, falls, and spreads over the eye. */
const givesADrop = (from: number, done: string): SymbolRecord => ({
  frames: from + 36,
  layers: [
    {
      show: 'eye_drop_1',
      on: [from + 12],
      at: [-186, 1.5],
      scale: [0.888, 0.8],
      pivot: [-11, 0],
      keys: { [from + 35]: { at: [-200, 1.5], scale: [2.4, 3.6], alpha: 0 } },
    },
    {
      ...bottle,
      keys: {
        [from]: rest,
        [from + 3]: { at: [-9.1, -0.1], scale: [1.63, 1.2] },
        [from + 7]: { at: [3.8, 0.2], scale: [1.21, 1.36] },
        [from + 11]: rest,
      },
    },
    {
      show: 'eye_drop_1',
      on: [from, from + 11],
      at: [-104.2, 1.1],
      scale: [0.253, 0.177],
      keys: { [from + 5]: { at: [-103, 1.4], scale: [1.07, 0.8] }, [from + 11]: { at: [-172, 1.5], ease: -1 } },
    },
  ],
  scripts: { 0: stop, [from + 35]: [stop, call(done)] },
})

/** The frames on which the bottle waits above each eye, and where that is on its way across her face. */
const stops = {
  right: { frames: [9, 92], across: -49.6 },
  left: { frames: [36, 65], across: 57.4 },
} as const

const overHerFace = { scale: 0.588, turn: -2.3 } as const

/** Whoever gives the drop hides the glow, and it stays hidden. The touch area reaches from the bottle down over the eye. */
function waitsAbove(eye: keyof typeof stops, ...[bottle, glow, touch]: readonly Layer[]): Layer[] {
  const { frames, across } = stops[eye]
  const during = (length: number) => frames.map((first): Span => [first, first + length - 1])
  return [
    { ...bottle, on: during(11), at: [0, across], ...overHerFace },
    { ...glow, on: during(10), at: [-10.7, across - 3.3] },
    { ...touch, on: during(11), at: [-50, across], scale: [1.95, 1.45] },
  ]
}

const stills = pieces({
  eye_d_01copy4: bottle,
  eye_drop_1: { show: 'Bitmap111', at: [-23, -14] },
  glow_1: { show: 'Bitm0876ap11', at: [-54, -27], scale: 0.5 },
  eye_drop_2cdrag: { show: 'eyedrop_01', scale: 0.768, turn: 0.9 },

  asdasf: { show: '_190', at: [-79, -69] },
  srwerscopy: { show: 'Bi7655tmap15', at: [-43, -80], scale: 0.5 },
  towelcopy2: { show: 'srwerscopy', at: [-7.9, 36] },
})

export const eyeDrops: Library = {
  // To and fro: the right eye, the left, out beyond it, the left again, the right, and out beyond that.
  eye_drop: {
    frames: 113,
    labels: { blank: 0 },
    layers: [
      {
        show: 'eye_d_01copy4',
        name: 'mcBttl',
        on: [
          [0, 8],
          [20, 35],
          [47, 64],
          [76, 91],
          [103, 112],
        ],
        at: [0, -96],
        ...overHerFace,
        keys: Object.fromEntries([
          ...Object.values(stops).flatMap(({ frames, across }) =>
            frames.flatMap(first => [first, first + 10].map(frame => [frame, { at: [0, across] }])),
          ),
          [56, { at: [0, 97] }],
          [112, rest],
        ]),
      },
      ...waitsAbove(
        'right',
        { show: 'eye_d_01copyrightdrop', name: 'mcBttlR' },
        { show: 'glow_1', name: 'righEyeGlow' },
        { show: 'cffcxbvcb', name: 'hitRightMc' },
      ),
      ...waitsAbove(
        'left',
        { show: 'eye_d_01copyleftdrop', name: 'mcBttlL' },
        { show: 'glow_1left', name: 'leftEyeGlow' },
        { show: 'hitLeftMc_left', name: 'hitLeftMc' },
      ),
    ],
    scripts: { 0: stop, 112: goTo(1) },
  },
  eye_d_01copyrightdrop: givesADrop(2, 'righEyeDropDone'),
  eye_d_01copyleftdrop: givesADrop(1, 'leftEyeDropDone'),

  // On the table.
  eye_drop_2: { layers: [{ show: 'Bitmap119', at: [0, -61] }, { show: 'eye_drop_2cdrag' }, { draw: touchShape(-45.3, -63.5, 92, 108) }] },
  cloth_01copy2: {
    layers: [
      { show: 'Bitmap101', at: [37.6, 78.2], scale: [0.214, 0.298], skew: [-151.8, -157.8] },
      { show: 'asdasf', at: [3.8, -1.4] },
    ],
  },

  ...stills,
  ...secondNames(stills, { glow_1: ['glow_1left'] }),
}
