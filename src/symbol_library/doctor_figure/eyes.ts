// The Doctor's eyes behind his glasses: both in one clip, drawn about the middle of his head.
import type { Layer, Library, Point } from '../../stage/symbol'
import { blink, type Dips, type Eye, everyWay, type LidFrames, shifted } from '../blink'
import { records } from '../families'

/** Left and right are the viewer's. The right eye is the left one mirrored, and a little narrower. */
const sides = {
  left: { x: -26.5, across: 1, iris: { at: [-25.7, 10.3], scale: 0.575 } },
  right: { x: 28, across: -0.96, iris: { at: [27.8, 10.3], scale: [0.558, 0.575] } },
} as const

const brows = {
  calm: { show: 'IB', pivot: [52, 18], y: -22.5, size: [0.4, 0.4], tilt: -2, dips: { half: 0.2, slit: 0.6, closed: 1.1 } },
  worried: { show: 'Bitmap36', pivot: [34, 19], y: -23, size: [-0.56, 0.46], tilt: 0, dips: { half: 1, slit: 2, closed: 3 } },
} satisfies Record<string, Layer & { y: number; size: Point; tilt: number; dips: Dips }>

/** Quick, and not at the start of a pose: behind his glasses a slow blink looks like a leer. */
const blinking: LidFrames = { 0: 'open', 24: 'half', 25: 'slit', 26: 'closed', 29: 'half', 30: 'open' }

/** His cheeks push a laughing eye shut from below. */
const laughingLid = [
  { path: 'M-17 6Q0 -20 17 6Q0 -9 -17 6z', fill: '#4A2412', stroke: '#4A2412', width: 2 },
  { path: 'M-9 10Q0 5 9 10', stroke: '#E9A98F', width: 1.5 },
]

interface Look {
  brow?: keyof typeof brows
  /** How far the irises stand from straight ahead. */
  gaze?: Point
  /** On which frames his eyes are shut with laughter, instead of blinking. */
  laughs?: LidFrames
}

function eye({ x, across, iris }: (typeof sides)[keyof typeof sides], { brow = 'calm', gaze, laughs }: Look): Eye {
  const lid = (show: string, middle: Point): Layer => ({ show, pivot: middle, at: [x, 9], scale: [0.48 * across, 0.54] })
  const { y, size, tilt, ...picture } = brows[brow]
  return {
    lids: {
      open: lid('DE1', [50.5, 27.5]),
      half: lid('DE2', [46.5, 25.5]),
      slit: lid('DE3', [47.5, 25.5]),
      closed: laughs ? { draw: laughingLid, at: [x, 9] } : lid('DE4', [46.5, 27.5]),
    },
    lidFrames: laughs ?? blinking,
    inside: [{ show: 'Bitmap77', pivot: [19, 18.5], ...iris, at: shifted(iris.at, gaze) }],
    over: [{ ...picture, at: [x, y], scale: [size[0] * across, size[1]], turn: tilt * across }],
  }
}

/** The sides of a single eye are his own: `R` is the one on the viewer's left. */
export const bothEyes = (look: Look) => ({ R: eye(sides.left, look), L: eye(sides.right, look) })

const frames = 70
const atThePad = bothEyes({ gaze: [1.5, 3.4] })

export const doctorEyes: Library = {
  ...everyWay<Look & { frames: number }>(
    {
      doc_eye_: { frames },
      doc_eye_tens: { frames, brow: 'worried' },
      doc_eye_look_nuvi: { frames, gaze: [5, 0] },
      doc_eye_look_atmom: { frames, gaze: [6.2, -1.8] },
      doc_eye_think: { frames, gaze: [2, -6.5] },
    },
    bothEyes,
  ),
  ...records<Look>(
    {
      doctorFondEyes: { gaze: [5, 0], laughs: { 0: 'open', 20: 'half', 22: 'closed', 54: 'half', 56: 'open' } },
      doctorLaughingEyes: { laughs: { 0: 'closed', 54: 'half', 56: 'open', 68: 'half' } },
    },
    look => blink(frames, Object.values(bothEyes(look))),
  ),
  // These alone are named from the viewer's side.
  ...records(
    { doc_eye_01_look_pad: [atThePad.R, atThePad.L], doc_eye_01_look_padL: [atThePad.R], doc_eye_01_look_padR: [atThePad.L] },
    eyes => blink(frames, eyes),
  ),
}
