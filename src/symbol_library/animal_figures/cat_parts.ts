// What the cat is made of. It looks to the left; right and left are the viewer's.
import { ellipse, type Layer, type Library, type Point, type SymbolRecord } from '../../stage/symbol'
import { blink, type Eye, type LidFrames, shifted } from '../blink'
import { pieces, sheet, steps } from '../families'

/** Its left eye is a little smaller and lower: the head is tilted. */
const leftEye = { at: [-22, 8.3], radius: 10.2 } as const
const rightEye = { at: [14.8, 1.6], radius: 11 } as const

/** Both eyes with the same lids. `middle` is the middle of the eye in the picture, drawn for the eye on the side named. */
const bothLids = (show: string, middle: Point, scale: number, drawnFor: 'left' | 'right') => ({
  layers: [
    { show, at: leftEye.at, pivot: middle, scale: scale * 0.93, skew: drawnFor === 'left' ? [-10, -10] : [-10, 170] },
    { show, at: rightEye.at, pivot: middle, scale, skew: drawnFor === 'left' ? [-10, 170] : [-10, -10] },
  ] satisfies Layer[],
})

interface Look {
  frames: number
  brows: Eye['over']
  lidFrames?: LidFrames
  /** From which frame on its irises stand how far from straight ahead. */
  gazes?: Readonly<Record<number, Point>>
}

const oneBlink: LidFrames = { 0: 'open', 4: 'half', 7: 'closed', 11: 'half', 13: 'open' }

/** Its lids are drawn for both eyes at once, so the two blink as one. */
function eyes({ frames, brows, lidFrames = oneBlink, gazes = {} }: Look): SymbolRecord {
  const iris = (at: Point, scale: number): Layer => {
    const keys = Object.entries(gazes).map(([frame, gaze]) => [frame, { at: shifted(at, gaze) }])
    return { show: 'Symbol070', at, scale, keys: steps(Object.fromEntries(keys)) }
  }
  const lids = {
    open: { show: 'Symbol020', opening: ellipse(...leftEye.at, leftEye.radius) + ellipse(...rightEye.at, rightEye.radius) },
    half: { show: 'Symbol040', opening: ellipse(-22, 14.5, leftEye.radius, 4.8) + ellipse(14.8, 8.1, rightEye.radius, 5.2) },
    closed: { show: 'Symbol060' },
  }
  return blink(frames, [{ lids, lidFrames, inside: [iris(leftEye.at, 1), iris(rightEye.at, 1.104)], over: brows }])
}

const calm: Eye['over'] = [
  { show: 'Symbol090', at: [-25.1, -8], dips: { half: [0.1, 0.8], closed: [0.2, 1.3] } },
  { show: 'Symbol0140', at: [11.8, -14.9], dips: { half: [0.1, 0.8], closed: [0.2, 1.3] } },
]
const angry: Eye['over'] = [
  { show: '_0620', at: [-35, -8], scale: 0.134, dips: { half: [1, 1], closed: [1, 3] } },
  { show: '_0620', at: [26, -17], scale: 0.142, skew: [-10, 170], dips: { half: [0.2, 0.9], closed: [0.7, 3.6] } },
]

export const catParts: Library = {
  ...pieces({
    catface: { show: '_530', at: [-54, -49], scale: 0.431 },
    catbodystand: { show: '_0560', at: [-35, -20], scale: 0.348 },
    catbackleg: { show: '_0540', at: [-13.3, -15.1], scale: [0.179, 0.191], turn: -3.2 },
    catlegstand: { show: '_0550', at: [-11, -13], scale: 0.149 },
    cattealstan: { show: '_0570', at: [0, -75], scale: 0.388 },
    Symbol070: { show: '_382', at: [-6.9, -6.6], scale: [0.15, 0.144] },
    Symbol090: { show: '_393', at: [-6.3, -3.9], scale: 0.099 },
    Symbol0140: { show: '_393', at: [-7, -4.3], scale: 0.11 },
  }),

  Symbol020: bothLids('_394', [76, 62], 0.25, 'right'),
  Symbol040: bothLids('_395', [96, 57], 0.2, 'left'),
  Symbol060: bothLids('_396', [90, 61], 0.196, 'left'),

  cateye: eyes({ frames: 43, brows: calm }),
  cateyeangry: eyes({ frames: 45, brows: angry }),
  cateyewatch: eyes({
    frames: 85,
    brows: calm,
    lidFrames: { 0: 'open', 4: 'half', 7: 'closed', 11: 'half', 14: 'open', 47: 'half', 50: 'closed', 53: 'half', 57: 'open' },
    gazes: { 11: [4.8, 1.8], 14: [6.6, 0.8], 47: [3, 1.8], 57: [0, 0] },
  }),

  catlip: sheet(8, {
    0: { show: '_0520', at: [-9.7, -5.8], scale: [0.198, 0.195] },
    2: { show: '_0580', at: [-10.2, -5.9], scale: 0.183 },
    3: { show: '_0610', at: [-10, -6], scale: [0.132, 0.128] },
    6: { show: '_0580', at: [-11.2, -6.5], scale: 0.198 },
  }),
  cattealstancopy: sheet(3, {
    0: { show: '_0570', at: [0, -75], scale: 0.388 },
    1: { show: 'Bitmap0106', at: [0, -90], scale: 0.67 },
  }),
}
