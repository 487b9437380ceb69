// The eyes of the girl seen three-quarters, drawn at their places on her face.
import { ellipse, type Layer, type Library, type Point } from '../../stage/symbol'
import { records } from '../families'
import { blink, gaze } from './blink'

// Right and left are the girl's own: her right eye is on the viewer's left.
const lids: Record<Side, readonly [Layer, Layer, Layer]> = {
  right: [
    { show: '_33', at: [-13.6, -21.5], scale: [0.528, 0.494], skew: [-6, 173.1] },
    { show: '_34', at: [-14, -22.2], scale: [0.532, 0.495], skew: [-6.7, 172.2] },
    { show: '_35', at: [-14.2, -22.5], scale: [0.537, 0.498], skew: [-7.5, 172] },
  ],
  left: [
    { show: '_7', at: [11, -19], scale: 0.5 },
    { show: '_9', at: [11, -19], scale: 0.5 },
    { show: '_11', at: [11, -19], scale: 0.5 },
  ],
}

const openings = {
  right: [ellipse(-33, 11, 19.5, 17.8), ellipse(-33, 18.7, 19.5, 10)],
  left: [ellipse(34, 11, 19.5, 17.8), ellipse(34, 18.7, 19.5, 10)],
} as const

const irises: Record<Side, Point> = { right: [-29.4, 14.8], left: [36.1, 14.4] }

type Side = 'right' | 'left'
type Brow = Layer & { lowered: readonly [Point, Point] }

const brows = {
  calm: {
    right: { at: [-52.8, -29.4], scale: [0.165, 0.169], skew: [-4.1, -6.2], lowered: [[-52.5, -28.6], [-52.6, -25.8]] },
    left: { at: [49.8, -34.8], scale: [0.178, 0.169], skew: [4.1, -178.2], lowered: [[49.8, -33.6], [49.8, -31.2]] },
  },
  tense: {
    right: { at: [-52.2, -22.7], scale: [0.168, 0.169], skew: [173.4, -4.6], lowered: [[-52.2, -20.9], [-52.2, -20.3]] },
    left: { at: [48.2, -24.9], scale: [0.17, 0.169], skew: [-178.1, -175.3], lowered: [[48.2, -23.1], [48.2, -21.9]] },
  },
} satisfies Record<string, Record<Side, Brow>>

/** How far the irises go when she looks about: from where they rest. */
const lookAbout = [-2.4, -6.6, -2.4, 0, 3.6, 7.2, 3.6, 0]

const tears: readonly Layer[] = [
  { show: 'sobingdrop', at: [35, 31.8], scale: [0.757, 0.693], skew: [1.6, -178] },
  { show: 'sobingdrop', at: [-30.6, 31.9], scale: [0.757, 0.693], skew: [-1.6, -2] },
]

interface Row {
  sides: readonly Side[]
  frames: number
  brow: keyof typeof brows
  looksAbout?: true
  cries?: true
}

const eyes = ({ sides, frames, brow, looksAbout, cries }: Row) =>
  blink({
    frames,
    lids: [0, 1, 2].map(lid => sides.map(side => lids[side][lid]!)) as [Layer[], Layer[], Layer[]],
    opening: [0, 1].map(half => sides.map(side => openings[side][half]).join('')) as [string, string],
    inside: sides.map(side => {
      const [x, y] = irises[side]
      const keys = looksAbout && gaze(...(lookAbout.map(far => [x + far, y]) as unknown as Parameters<typeof gaze>))
      return { show: 'iball3_4', at: irises[side], scale: [0.925, 0.986], skew: [-9.1, -6.2], keys } satisfies Layer
    }),
    brows: sides.map(side => ({ show: '_011', ...brows[brow][side] })),
    tears: cries && tears,
  })

export const threeQuarterEyes: Library = records(
  {
    Bnvieye_R: { sides: ['right'], frames: 40, brow: 'calm' },
    Bnvieye_L: { sides: ['left'], frames: 40, brow: 'calm' },
    Eyeblinkwacth1_01: { sides: ['right', 'left'], frames: 75, brow: 'calm', looksAbout: true },
    Eyebkinkwatchtense_01: { sides: ['right', 'left'], frames: 75, brow: 'tense', looksAbout: true },
    Eyeblinksobbing_001: { sides: ['right', 'left'], frames: 75, brow: 'tense', looksAbout: true, cries: true },
  },
  eyes,
)
