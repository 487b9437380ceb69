// The eyes of the girl seen three-quarters, drawn at their places on her face.
import { type Layer, type Library, mirrored, type Point } from '../../../stage/symbol'
import { blink, childsBlink, type Dips, type Eye, lookAbout, shifted } from '../../blink'
import { records } from '../../families'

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

export const redness = {
  right: { show: 'Bitmap19', at: [-55, -9], scale: 0.56 },
  left: { show: 'Bitmap19', at: [56, -9], scale: 0.56, skew: mirrored },
} satisfies Record<Side, Layer>
const dirt: Record<Side, Layer> = {
  right: { show: 'Bitmap44', at: [-52.5, 2], scale: 0.67 },
  left: { show: 'Bitmap44', at: [53.5, 2], scale: 0.67, skew: mirrored },
}

/** Long enough to show below the rim of her goggles. */
const tears: Record<Side, Layer> = {
  right: { show: 'sobingdrop', at: [-32.6, 37], scale: [1.05, 1.5] },
  left: { show: 'sobingdrop', at: [35, 37], scale: [1.05, 1.5], skew: mirrored },
}

/** A brow turned upside down, with its inner end up, looks worried. */
const brows = {
  calm: {
    right: { at: [-52.8, -29.4], scale: [0.165, 0.169], skew: [-4.1, -6.2], dips: { half: 0.8, closed: 3.6 } },
    left: { at: [49.8, -34.8], scale: [0.178, 0.169], skew: [4.1, -178.2], dips: { half: 1.2, closed: 3.6 } },
  },
  tense: {
    right: { at: [-50.5, -18.5], scale: [0.165, 0.169], turn: -26, skew: [180, 0], dips: { half: 1.6, closed: 3.2 } },
    left: { at: [49.7, -20], scale: [0.178, 0.169], turn: -154, dips: { half: 1.6, closed: 3.2 } },
  },
  shut: {
    right: { at: [-48.5, -19.7], scale: [0.156, 0.169], skew: [153.1, -24.9], dips: { half: 3.6, closed: 5.1 } },
    left: { at: [46.4, -16.9], scale: [0.178, 0.169], skew: [-148.9, -146.6], dips: { half: 3.5, closed: 5 } },
  },
} satisfies Record<string, Record<Side, Layer & { dips: Dips }>>

/** Where she looks: how far the irises stand from straight ahead. */
const gazes = {
  atMom: [-8.5, -5.5],
  atKite: [-5.7, -4.4],
  atRabbit: [-8.5, 1],
  atTelevision: [-7.5, 1.5],
  atGame: [0, 5],
  upAtMom: [4.3, -6],
  overHerShoulder: [7, -5.5],
} satisfies Record<string, Point>

/** How far the irises go when she looks to one side and to the other. */
const sweep = [-2.4, -6.6, -2.4, 0, 3.6, 7.2, 3.6, 0]
const sweeps = { about: sweep, aboutRightFirst: sweep.map(far => -far) }

/** Her goggles, seen from the side, over both eyes: low enough that her lashes are seen in them when her eyes are shut. */
export const goggles = { show: 'sidegogales', at: [0, 14], scale: 2.2 } satisfies Layer

interface Look {
  frames: number
  brow?: keyof typeof brows
  gaze?: keyof typeof gazes | keyof typeof sweeps
  /** The white of her eyes is red. */
  red?: true
  /** Dust from the storm in them. */
  dirty?: true
  cries?: true
  /** Only for both eyes in one clip. */
  goggles?: true
}

function eye(side: Side, { brow = 'calm', gaze, red, dirty, cries }: Look): Eye {
  const straight = irises[side]
  const looking =
    gaze === 'about' || gaze === 'aboutRightFirst'
      ? { keys: lookAbout(straight, sweeps[gaze]) }
      : gaze && { at: shifted(straight, gazes[gaze]) }
  return {
    lids: lids[side],
    lidFrames: childsBlink,
    inside: [...(red ? [redness[side]] : []), { ...iris(side), ...looking }, ...(dirty ? [dirt[side]] : [])],
    over: [{ show: '_011', ...brows[brow][side] }, ...(cries ? [tears[side]] : [])],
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

export const threeQuarterEyes: Library = {
  ...pairs({
    Eyeblinkwacth1_01: { frames: 75, gaze: 'about' },
    Eyebkinkwatchtense_01: { frames: 75, brow: 'tense', gaze: 'about' },
    Eyeblinksobbing_001: { frames: 75, brow: 'tense', gaze: 'about', cries: true },
    Bnvieyewatch34_001: { frames: 75, gaze: 'aboutRightFirst' },
    Bnvieyetens_001: { frames: 75, brow: 'tense', gaze: 'aboutRightFirst' },
    BnvieyeSOB1_001: { frames: 40, brow: 'tense', cries: true },
    Bnvieyetens: { frames: 75, brow: 'shut', gaze: 'aboutRightFirst' },

    // At home.
    Bnvieye: { frames: 40 },
    Bnvieyegoggles: { frames: 40, red: true, goggles: true },
    Bnvieyegoggles_look_tv: { frames: 40, red: true, gaze: 'atTelevision', goggles: true },
    Bnvieyegoggleslooking_atmom: { frames: 40, red: true, gaze: 'upAtMom', goggles: true },
    BnvieyelookMOM: { frames: 40, red: true, gaze: 'overHerShoulder', goggles: true },
    Bnvieyelookdn: { frames: 40, red: true, gaze: 'atGame', goggles: true },

    // In bed.
    Bnvieyecopy2red: { frames: 40, red: true },
    Bnvieyelookmom1: { frames: 40, red: true, gaze: 'upAtMom' },
    BnvieyeTENSred: { frames: 75, brow: 'tense', gaze: 'aboutRightFirst', red: true },
    BnvieyegogglesTENSred: { frames: 75, brow: 'tense', gaze: 'aboutRightFirst', red: true, goggles: true },
    BnvieyeSOBred: { frames: 75, brow: 'tense', gaze: 'aboutRightFirst', red: true, cries: true },
    BnvieyegogglesSOBred: { frames: 40, brow: 'tense', red: true, cries: true, goggles: true },
  }),
  ...singles([
    ['Bnvieye_R', 'Bnvieye_L', { frames: 40 }],
    ['Bnvieyelooking_atkite_L', 'Bnvieyelooking_atkite_R', { frames: 40, gaze: 'atKite' }],
    ['Eyeblin_Look_at_Bunny_03', 'Eyeblin_Look_at_Bunny_3', { frames: 40, gaze: 'atRabbit' }],
    ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red', { frames: 75, brow: 'tense', gaze: 'about', red: true, dirty: true }],
    [
      'Eyebkinkwatchtense_red_look_atmom',
      'Eyeblinkwacthtense1_red_look_atmom',
      { frames: 45, brow: 'tense', gaze: 'atMom', red: true, dirty: true },
    ],
    ['Eyebkinkwatchred', 'Eyeblinkwacth1red', { frames: 75, gaze: 'about', red: true }],
    ['Bnvieye34redeye_with_dirt_L', 'Bnvieye34redeye_with_dirt_R', { frames: 40, red: true }],
    [
      'Bnvieye34redeyesad_with_dirtlookatmom_L',
      'Bnvieye34redeyesad_with_dirtlookatmom_R',
      { frames: 40, brow: 'tense', gaze: 'atMom', red: true },
    ],
    ['Eyebkinknormalreddust', 'Eyeblinknormalreddust', { frames: 40, brow: 'tense', red: true, dirty: true }],
    ['Eyebkinkwatchtensered', 'Eyeblinkwacthtense1red', { frames: 75, brow: 'tense', gaze: 'about', red: true }],
    ['Eyebkinksobbingred', 'Eyeblinksobbing1red', { frames: 40, brow: 'tense', red: true, cries: true }],
    ['Eyebkink001red', 'Eyeblink002', { frames: 40, red: true }],
  ]),
}
