// The eye drops, seen close: the bottle, its way from eye to eye, and the tissue for the tears.
// Right and left are the girl's own.
import { type Layer, type Library, type Placement, rest, type Span, type SymbolRecord, touchShape } from '../../../stage/symbol'
import { call, goTo, stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { fingertip } from '../hands'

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

/** The bottle waits above an eye long enough for the youngest, crosses to the other, and turns back beside her face. */
const [waiting, crossing, turning] = [60, 16, 18]

/** The frames on which it arrives above an eye: right, left, left again and right again. */
const first = 9
const second = first + waiting + crossing
const third = second + waiting + turning
const fourth = third + waiting + crossing
const lastFrame = fourth + waiting + turning / 2

/** Where each eye is on its way across her face. */
const stops = {
  right: { arrivals: [first, fourth], across: -49.6 },
  left: { arrivals: [second, third], across: 57.4 },
} as const
const besideHerFace = { right: -96, left: 97 } as const
const waits = (arrival: number): Span => [arrival, arrival + waiting - 1]

const overHerFace = { scale: 0.588, turn: -2.3 } as const

/** Whoever gives the drop hides the glow, and it stays hidden. The touch area reaches from the bottle down over the eye. */
function waitsAbove(eye: keyof typeof stops, ...[bottle, glow, touch]: readonly Layer[]): Layer[] {
  const { arrivals, across } = stops[eye]
  const on = arrivals.map(waits)
  return [
    { ...bottle, on, at: [0, across], ...overHerFace },
    { ...glow, on, at: [-10.7, across - 3.3] },
    { ...touch, on, at: [-50, across], scale: [1.95, 1.45] },
  ]
}

/** A hand taps the shining bottle, from the side of her ear. */
const asksForATap = (hand: Placement): SymbolRecord => ({
  layers: [
    { show: 'Bitm0876ap11', at: [-54, -27], scale: 0.5 },
    { show: 'handCursor11', scale: 1.1, pivot: fingertip, ...hand },
  ],
})

const stills = pieces({
  eye_d_01copy4: bottle,
  eye_drop_1: { show: 'Bitmap111', at: [-23, -14] },
  eye_drop_2cdrag: { show: 'eyedrop_01', scale: 0.768, turn: 0.9 },

  asdasf: { show: '_190', at: [-79, -69] },
  srwerscopy: { show: 'Bi7655tmap15', at: [-43, -80], scale: 0.5 },
  towelcopy2: { show: 'srwerscopy', at: [-7.9, 36] },
})

export const eyeDrops: Library = {
  eye_drop: {
    frames: lastFrame + 1,
    // Here it leaves for the other eye.
    labels: { blank: 0, toLeft: first + waiting, toRight: third + waiting },
    layers: [
      {
        show: 'eye_d_01copy4',
        name: 'mcBttl',
        on: [
          [0, first - 1],
          [first + waiting, second - 1],
          [second + waiting, third - 1],
          [third + waiting, fourth - 1],
          [fourth + waiting],
        ],
        at: [0, besideHerFace.right],
        ...overHerFace,
        keys: Object.fromEntries([
          ...Object.values(stops).flatMap(({ arrivals, across }) => arrivals.flatMap(waits).map(frame => [frame, { at: [0, across] }])),
          [second + waiting + turning / 2, { at: [0, besideHerFace.left] }],
          [lastFrame, { at: [0, besideHerFace.right] }],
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
    scripts: { 0: stop, [lastFrame]: goTo(1) },
  },
  glow_1: asksForATap({ at: [16, -10], turn: 105 }),
  glow_1left: asksForATap({ at: [16, 12], skew: [75, -105] }),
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
}
