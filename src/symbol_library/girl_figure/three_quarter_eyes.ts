// The eyes of the girl seen three-quarters, drawn at their places on her face.
import type { Layer, Library, Point } from '../../stage/symbol'
import { records } from '../families'
import { blink, type Eye, lookAbout } from './blink'

// Right and left are the girl's own: her right eye is on the viewer's left.
type Side = 'right' | 'left'

export const lids = {
  right: {
    open: { show: '_33', at: [-13.6, -21.5], scale: [0.528, 0.494], skew: [-6, 173.1] },
    half: { show: '_34', at: [-14, -22.2], scale: [0.532, 0.495], skew: [-6.7, 172.2] },
    closed: { show: '_35', at: [-14.2, -22.5], scale: [0.537, 0.498], skew: [-7.5, 172] },
  },
  left: {
    open: { show: '_7', at: [11, -19], scale: 0.5 },
    half: { show: '_9', at: [11, -19], scale: 0.5 },
    closed: { show: '_11', at: [11, -19], scale: 0.5 },
  },
} satisfies Record<Side, Eye['lids']>

const irises: Record<Side, Point> = { right: [-29.4, 13.6], left: [36.1, 13.2] }
export const iris = (side: Side) => ({ show: 'iball3_4', at: irises[side], scale: [0.925, 0.986], skew: [-9.1, -6.2] }) satisfies Layer

const redness: Record<Side, Layer> = {
  right: { show: 'Bitmap19', at: [-55, -9], scale: 0.56 },
  left: { show: 'Bitmap19', at: [56, -9], scale: 0.56, skew: [0, 180] },
}
const dirt: Record<Side, Layer> = {
  right: { show: 'Bitmap44', at: [-52.5, 2], scale: 0.67 },
  left: { show: 'Bitmap44', at: [53.5, 2], scale: 0.67, skew: [0, 180] },
}

const tears: Record<Side, Layer> = {
  right: { show: 'sobingdrop', at: [-30.6, 32.5], scale: 1.05 },
  left: { show: 'sobingdrop', at: [35, 32.5], scale: 1.05, skew: [0, 180] },
}

interface Brow extends Layer {
  at: Point
  /** How far it comes down over the half-closed and over the closed eye. */
  dips: readonly [half: number, closed: number]
}

/** A brow turned upside down, with its inner end up, looks worried. */
const brows = {
  calm: {
    right: { at: [-52.8, -29.4], scale: [0.165, 0.169], skew: [-4.1, -6.2], dips: [0.8, 3.6] },
    left: { at: [49.8, -34.8], scale: [0.178, 0.169], skew: [4.1, -178.2], dips: [1.2, 3.6] },
  },
  tense: {
    right: { at: [-50.5, -18.5], scale: [0.165, 0.169], turn: -26, skew: [180, 0], dips: [1.6, 3.2] },
    left: { at: [49.7, -20], scale: [0.178, 0.169], turn: -154, dips: [1.6, 3.2] },
  },
  shut: {
    right: { at: [-48.5, -19.7], scale: [0.156, 0.169], skew: [153.1, -24.9], dips: [3.6, 5.1] },
    left: { at: [46.4, -16.9], scale: [0.178, 0.169], skew: [-148.9, -146.6], dips: [3.5, 5] },
  },
} satisfies Record<string, Record<Side, Brow>>

/** How far the irises go when she looks to one side and to the other. */
const sweep = [-2.4, -6.6, -2.4, 0, 3.6, 7.2, 3.6, 0]

/** Her goggles, seen from the side, over both eyes. */
export const goggles = { show: 'sidegogales', at: [0, 12], scale: 2.144 } satisfies Layer

interface Look {
  frames: number
  brow?: keyof typeof brows
  /** She looks to one side and to the other, first to the viewer's left or to the right. */
  about?: 'left first' | 'right first'
  /** She looks at something: how far her irises stand from their places. */
  at?: Point
  /** The white of her eyes is red; after the storm there is dust on it too. */
  sore?: 'red' | 'dusty'
  cries?: true
  /** Only for both eyes in one clip. */
  goggles?: true
}

const eye = (side: Side, { brow = 'calm', about, at: [dx, dy] = [0, 0], sore, cries }: Look): Eye => {
  const { dips, ...layer }: Brow = brows[brow][side]
  const [half, closed] = dips.map((dip): Point => [layer.at[0], layer.at[1] + dip]) as [Point, Point]
  const gaze: Point = [irises[side][0] + dx, irises[side][1] + dy]
  const path = about === 'right first' ? sweep.map(far => -far) : sweep
  return {
    lids: lids[side],
    inside: [
      ...(sore ? [redness[side]] : []),
      { ...iris(side), at: gaze, keys: about && lookAbout(gaze, path) },
      ...(sore === 'dusty' ? [dirt[side]] : []),
    ],
    brow: { show: '_011', ...layer, lowered: [half, closed] },
    tear: cries && tears[side],
  }
}

/** Both eyes in one clip. */
const pairs = (looks: Readonly<Record<string, Look>>): Library =>
  records(looks, look => {
    const { frames, layers } = blink(look.frames, [eye('right', look), eye('left', look)])
    return { frames, layers: look.goggles ? [...layers, goggles] : layers }
  })

/** A clip for each eye, to be shown at the same place: [right, left]. */
const singles = (looks: readonly (readonly [right: string, left: string, look: Look])[]): Library =>
  Object.fromEntries(
    looks.flatMap(([right, left, look]) => [
      [right, blink(look.frames, [eye('right', look)])],
      [left, blink(look.frames, [eye('left', look)])],
    ]),
  )

const atMom: Point = [-8.5, -5.5]

export const threeQuarterEyes: Library = {
  ...pairs({
    Eyeblinkwacth1_01: { frames: 75, about: 'left first' },
    Eyebkinkwatchtense_01: { frames: 75, brow: 'tense', about: 'left first' },
    Eyeblinksobbing_001: { frames: 75, brow: 'tense', about: 'left first', cries: true },
    Bnvieyewatch34_001: { frames: 75, about: 'right first' },
    Bnvieyetens_001: { frames: 75, brow: 'tense', about: 'right first' },
    BnvieyeSOB1_001: { frames: 40, brow: 'tense', cries: true },
    Bnvieyegoggles_look_tv: { frames: 40, sore: 'red', at: [1.3, 0], goggles: true },
    Bnvieyetens: { frames: 75, brow: 'shut', about: 'right first' },
  }),
  ...singles([
    ['Bnvieye_R', 'Bnvieye_L', { frames: 40 }],
    ['Bnvieyelooking_atkite_L', 'Bnvieyelooking_atkite_R', { frames: 40, at: [-5.7, -4.4] }],
    ['Eyeblin_Look_at_Bunny_03', 'Eyeblin_Look_at_Bunny_3', { frames: 40, at: [-8.5, 1] }],
    ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red', { frames: 75, brow: 'tense', about: 'left first', sore: 'dusty' }],
    ['Eyebkinkwatchtense_red_look_atmom', 'Eyeblinkwacthtense1_red_look_atmom', { frames: 45, brow: 'tense', at: atMom, sore: 'dusty' }],
    ['Eyebkinkwatchred', 'Eyeblinkwacth1red', { frames: 75, about: 'left first', sore: 'red' }],
    ['Eyebkinknormalreddust', 'Eyeblinknormalreddust', { frames: 40, brow: 'tense', sore: 'dusty' }],
  ]),
}
