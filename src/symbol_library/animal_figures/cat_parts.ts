// What the cat is made of. It looks to the left; right and left are the viewer's.
import { ellipse, type Key, type Layer, type Library, type Point, type Span, type SymbolRecord } from '../../stage/symbol'
import { pieces, records, sheet, steps } from '../families'

/** Its left eye is a little smaller and lower: the head is tilted. */
const leftEye = { at: [-22, 8.3], radius: 10.2 } as const
const rightEye = { at: [14.8, 1.6], radius: 11 } as const

/** Both eyes with the same lids. `middle` is the middle of the eye in the picture, drawn for the eye on the side named. */
const lids = (show: string, middle: Point, scale: number, drawnFor: 'left' | 'right') => ({
  layers: [
    { show, at: leftEye.at, pivot: middle, scale: scale * 0.93, skew: drawnFor === 'left' ? [-10, -10] : [-10, 170] },
    { show, at: rightEye.at, pivot: middle, scale, skew: drawnFor === 'left' ? [-10, 170] : [-10, -10] },
  ] satisfies Layer[],
})

type Lids = 'open' | 'half' | 'closed'

const shows: Record<Lids, string> = { open: 'Symbol020', half: 'Symbol040', closed: 'Symbol060' }
const openings = {
  open: ellipse(...leftEye.at, leftEye.radius) + ellipse(...rightEye.at, rightEye.radius),
  half: ellipse(-22, 14.5, leftEye.radius, 4.8) + ellipse(14.8, 8.1, rightEye.radius, 5.2),
}

interface Brow {
  layer: Layer & { at: Point }
  /** How far it comes down with the lids. */
  half: Point
  closed: Point
}

interface Eyes {
  frames: number
  /** What the lids do from a frame on, and how far the cat looks aside. */
  blink: Readonly<Record<number, readonly [Lids, Point?]>>
  brows: readonly Brow[]
}

const plus = ([x, y]: Point, [dx, dy]: Point = [0, 0]): Point => [x + dx, y + dy]

function eyes({ frames, blink, brows }: Eyes): SymbolRecord {
  const phases = Object.entries(blink).map(([frame, [state, look]], i, all) => {
    const on: Span = [Number(frame), Number(all[i + 1]?.[0] ?? frames) - 1]
    return { frame: Number(frame), on, state, look }
  })
  const keys = (of: (phase: (typeof phases)[number]) => Key) =>
    steps(Object.fromEntries(phases.slice(1).map(phase => [phase.frame, of(phase)])))
  const iris = (at: Point, scale: number): Layer => ({
    show: 'Symbol070',
    at,
    scale,
    on: phases.filter(({ state }) => state !== 'closed').map(({ on }) => on),
    mask: openings.open,
    keys: keys(({ state, look }) => ({ at: plus(at, look), mask: openings[state === 'open' ? 'open' : 'half'] })),
  })
  return {
    frames,
    layers: [
      ...phases.map(({ state, on }): Layer => ({ show: shows[state], on })),
      iris(leftEye.at, 1),
      iris(rightEye.at, 1.104),
      ...brows.map(
        ({ layer, ...lower }): Layer => ({
          ...layer,
          keys: keys(({ state }) => ({ at: plus(layer.at, state === 'open' ? undefined : lower[state]) })),
        }),
      ),
    ],
  }
}

const oneBlink = { 0: ['open'], 4: ['half'], 7: ['closed'], 11: ['half'], 13: ['open'] } as const
const calm: Brow[] = [
  { layer: { show: 'Symbol090', at: [-25.1, -8] }, half: [0.1, 0.8], closed: [0.2, 1.3] },
  { layer: { show: 'Symbol0140', at: [11.8, -14.9] }, half: [0.1, 0.8], closed: [0.2, 1.3] },
]
const angry: Brow[] = [
  { layer: { show: '_0620', at: [-35, -8], scale: 0.134 }, half: [1, 1], closed: [1, 3] },
  { layer: { show: '_0620', at: [26, -17], scale: 0.142, skew: [-10, 170] }, half: [0.2, 0.9], closed: [0.7, 3.6] },
]

export const catParts: Library = {
  ...pieces({
    catface: { show: '_530', at: [-54, -49], scale: 0.431 },
    catfacecopy: { show: 'catface' },
    catbodystand: { show: '_0560', at: [-35, -20], scale: 0.348 },
    catbackleg: { show: '_0540', at: [-13.3, -15.1], scale: [0.179, 0.191], turn: -3.2 },
    catlegstand: { show: '_0550', at: [-11, -13], scale: 0.149 },
    cattealstan: { show: '_0570', at: [0, -75], scale: 0.388 },
    Symbol070: { show: '_382', at: [-6.9, -6.6], scale: [0.15, 0.144] },
    Symbol090: { show: '_393', at: [-6.3, -3.9], scale: 0.099 },
    Symbol0140: { show: '_393', at: [-7, -4.3], scale: 0.11 },
  }),

  Symbol020: lids('_394', [76, 62], 0.25, 'right'),
  Symbol040: lids('_395', [96, 57], 0.2, 'left'),
  Symbol060: lids('_396', [90, 61], 0.196, 'left'),

  ...records(
    {
      cateye: { frames: 43, blink: oneBlink, brows: calm },
      cateyeangry: { frames: 45, blink: oneBlink, brows: angry },
      cateyewatch: {
        frames: 85,
        blink: {
          0: ['open'],
          4: ['half'],
          7: ['closed'],
          11: ['half', [4.8, 1.8]],
          14: ['open', [6.6, 0.8]],
          47: ['half', [3, 1.8]],
          50: ['closed'],
          53: ['half', [3, 1.8]],
          57: ['open'],
        },
        brows: calm,
      },
    } satisfies Record<string, Eyes>,
    eyes,
  ),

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
