// The eyes of the girl seen from the front. All her poses put them on her face at one point and one scale.
import { type Layer, type Library, mirrored, type Point, rest } from '../../../stage/symbol'
import { childsBlink, type Dips, type Eye, everyWay, type LidFrames, lookAbout, quickBlink, shifted } from '../../blink'
import { records, steps } from '../../families'

// Right and left are the girl's own: her right eye is on the viewer's left.
type Side = 'right' | 'left'

export const lids = {
  right: {
    open: { show: '_7', at: [-11.2, -12.8], scale: [0.332, 0.336], skew: [4.1, -177.8] },
    half: { show: '_9', at: [-10.7, -12.6], scale: [0.331, 0.336], skew: [4.5, -177] },
    closed: { show: '_11', at: [-12.4, -12.3], scale: [0.326, 0.332], skew: [1.7, -177.5] },
  },
  left: {
    open: { show: '_7', at: [4.5, -12.5], scale: [0.332, 0.336], skew: [-4.1, -2.2] },
    half: { show: '_9', at: [4.6, -12.5], scale: [0.331, 0.336], skew: [-4.5, -3] },
    closed: { show: '_11', at: [5.7, -12.5], scale: [0.326, 0.332], skew: [-1.7, -2.5] },
  },
} satisfies Record<Side, Eye['lids']>

/** Neither is mirrored: the light comes from one side. */
export const irises = {
  right: { at: [-38.6, -0.6], scale: [0.217, 0.206], skew: [-1.2, 0] },
  left: { at: [32, -0.4], scale: [0.217, 0.206], skew: [1.2, 0], pivot: [96, 0] },
} satisfies Record<Side, Layer>

export const redness = {
  right: { at: [-42, -6], scale: [0.357, 0.343] },
  left: { at: [35, -6], scale: [0.359, 0.343], skew: mirrored },
} satisfies Record<Side, Layer>

export const dirt = {
  right: { show: 'Bitmap44', at: [-41, 1], scale: [0.46, 0.428] },
  left: { show: 'Bitmap44', at: [34.4, 1], scale: [0.448, 0.428], skew: mirrored },
} satisfies Record<Side, Layer>

/** Long enough to show below the rim of her goggles. */
const tears: Record<Side, Layer> = {
  right: { show: 'BNteardrop', at: [-27.4, 22.2], scale: [0.84, 1.22] },
  left: { show: 'BNteardrop', at: [21.2, 22.2], scale: [0.84, 1.22], skew: mirrored },
}

/** The tense brows are the calm one upside down, so that the inner ends rise. `dips` tells how far they come down with the lids. */
export const brows = {
  calm: {
    dips: { half: 1, closed: 2.4 },
    right: { at: [-38.7, -24.6], scale: [0.117, 0.116], skew: [-4.1, -1.2] },
    left: { at: [32, -24.3], scale: [0.117, 0.116], skew: [4.1, -178.8] },
  },
  tense: {
    dips: { half: 0.6, closed: 1.2 },
    right: { at: [-37.8, -12.8], scale: [0.116, 0.116], skew: [168.1, -14.8] },
    left: { at: [32.5, -12.8], scale: [0.108, 0.116], skew: [-169.4, -166.5] },
  },
  anxious: {
    dips: { half: 0.6, closed: 1.2 },
    right: { at: [-37, -12.4], scale: [0.117, 0.116], skew: [161.6, -21.2] },
    left: { at: [32, -10.7], scale: [0.117, 0.116], skew: [-162.7, -159.8] },
  },
} satisfies Record<string, Record<Side, Layer> & { dips: Dips }>

/** Where she looks: how far the irises stand from straight ahead. */
const gazes = {
  aside: [-2.4, -0.6],
  atDoctor: [-3.8, -3],
  atMom: [4, -4],
  atGlasses: [3.3, 0],
  atCat: [2.9, 0.8],
  atBall: [-3, 3],
  intoMirror: [4.2, 1.5],
  up: [2.2, -5.5],
  atBottle: [0, -5.5],
} satisfies Record<string, Point>

const blinksAtDrops: LidFrames = { 0: 'open', 24: 'half', 25: 'closed', 34: 'half', 36: 'open', 61: 'half', 62: 'closed' }
/** The player aims at her pupil. */
const staysOpen: LidFrames = { 0: 'open' }

const sweep = [-1.6, -3.8, -1.6, 0, 1.8, 3.8, 1.8, 0]

/** She opens her eyes, finds the Doctor, blinks and looks ahead again. */
const wakingUp: LidFrames = { 0: 'closed', 26: 'half', 28: 'open', 57: 'half', 60: 'closed', 63: 'open' }

/** Sore eyes open only half. */
const heavyLids: LidFrames = { 0: 'half', 7: 'closed', 11: 'half' }

/** A little larger than the eye, so that no white rim shows in the close-up. */
const overTheRim = { scale: 0.4, pivot: [4.2, 4] } as const
const glow: Layer = { show: 'Bitm00000ap19', ...overTheRim, alpha: 0.6, keys: { 31: { alpha: 0.9 }, 75: rest } }

interface Look {
  frames: number
  brow?: keyof typeof brows
  /** The brows do not move with the lids. */
  still?: true
  gaze?: keyof typeof gazes | 'about'
  /** From this frame on she looks straight ahead again. */
  ahead?: number
  /** The white of her eyes is red. */
  red?: true
  /** The red of the sore eyes swells and fades, as under the torch. */
  glows?: true
  /** Dust from the storm in them. */
  dirty?: true
  cries?: true
  lidFrames?: LidFrames
  shut?: Side
}

function eye(side: Side, { brow = 'calm', still, gaze, ahead, red, glows, dirty, cries, lidFrames = childsBlink, shut }: Look): Eye {
  const { at: straight, ...iris } = irises[side]
  const looking = gaze && gaze !== 'about' ? shifted(straight, gazes[gaze]) : straight
  const turns = gaze === 'about' ? lookAbout(straight, sweep) : ahead && steps({ [ahead]: { at: straight } })
  const { dips, [side]: place } = brows[brow]
  return {
    lids: lids[side],
    inside:
      shut === side
        ? []
        : [
            ...(red ? [{ show: 'Bitmap19', ...redness[side], ...overTheRim }] : []),
            ...(glows ? [{ ...redness[side], ...glow }] : []),
            { show: '_01', ...iris, at: looking, keys: turns || undefined },
            ...(dirty ? [dirt[side]] : []),
          ],
    over: [{ show: '_011', ...place, dips: still ? undefined : dips }, ...(cries ? [tears[side]] : [])],
    lidFrames: shut === side ? { 0: 'closed' } : lidFrames,
  }
}

const looks = {
  BNeye: { frames: 43, still: true },
  BNeyewatch_001: { frames: 73, gaze: 'about' },
  BNeyetense: { frames: 73, brow: 'anxious', gaze: 'about' },
  BNeyesob: { frames: 40, brow: 'anxious', cries: true, lidFrames: quickBlink },
  BNeyetenselookatglasses: { frames: 31, brow: 'anxious', gaze: 'atGlasses' },
  BNeyethinking: { frames: 40, gaze: 'up', still: true },
  BNeyelook_sela: { frames: 40, gaze: 'atCat', still: true },
  BNeyedn: { frames: 40, gaze: 'intoMirror', still: true },

  BNeyered: { frames: 40, red: true, still: true },
  BNeyeredcopynodustnormal: { frames: 40, red: true },
  BNeyewatchrad_wthout_dirt: { frames: 73, gaze: 'about', red: true },
  BNeyeredcopy2: { frames: 73, gaze: 'about', red: true, still: true },
  eyesUnderTheBottle: { frames: 90, gaze: 'atBottle', red: true, lidFrames: blinksAtDrops },
  BNeyeredrcheck: { frames: 1, red: true, lidFrames: staysOpen, shut: 'left' },
  BNeyeredlcheck: { frames: 1, red: true, lidFrames: staysOpen, shut: 'right' },
  BNeyeredwithoutdirtlookatrightside: { frames: 40, gaze: 'aside', red: true, still: true },
  BNeyered_look_docter: { frames: 40, gaze: 'atDoctor', red: true },
  BNeyered_look_docterwithnodust: { frames: 40, gaze: 'atDoctor', red: true, still: true },
  BNeyered_look_docterwithdust: { frames: 40, brow: 'tense', gaze: 'atDoctor', red: true },

  BNeyetense_red_eyecopy4: { frames: 95, brow: 'tense', red: true, still: true },
  BNeyetense_0001: { frames: 34, brow: 'tense', red: true },
  BNeyetense_red_eyewithoutdirt: { frames: 73, brow: 'tense', gaze: 'about', red: true },
  BNeyetense_red_eyelook_doc: { frames: 73, brow: 'tense', gaze: 'atDoctor', red: true },
  BNeyetense_red_eyelook_mom: { frames: 73, brow: 'tense', gaze: 'atMom', red: true },
  BNeyetense_red_eyecopy: { frames: 97, brow: 'tense', gaze: 'atDoctor', ahead: 63, red: true, lidFrames: wakingUp },
  BNeyesob_redwithoutdirt: { frames: 40, brow: 'tense', red: true, cries: true },
  BNeyesob_red: { frames: 73, brow: 'tense', gaze: 'about', red: true, cries: true, lidFrames: quickBlink },
  BNeyetense_red_eye_glow: {
    frames: 90,
    brow: 'tense',
    glows: true,
    lidFrames: { 0: 'open', 32: 'half', 34: 'closed', 37: 'half', 40: 'open', 76: 'half', 78: 'closed', 81: 'half', 84: 'open' },
  },

  BNeyetense_red_eye: { frames: 73, brow: 'tense', gaze: 'about', red: true, dirty: true },
  BNeyesore: { frames: 73, brow: 'tense', red: true, dirty: true, lidFrames: heavyLids },
  BNeyesore_withoutdirt: { frames: 73, brow: 'tense', red: true, lidFrames: { 0: 'half', 13: 'closed' } },
  eyesOpenAgain: { frames: 73, brow: 'tense', red: true, lidFrames: { 0: 'closed', 27: 'half', 30: 'open' } },
  BNeyetense_red_eye_look_mom: { frames: 95, brow: 'tense', gaze: 'atMom', red: true, dirty: true },
  BNeyetense_red_eye_look_momcopy: { frames: 45, brow: 'tense', gaze: 'atMom', red: true, dirty: true },
  BNeyesob_redwithdirt: { frames: 40, brow: 'tense', red: true, dirty: true, cries: true, lidFrames: quickBlink },
} satisfies Record<string, Look>

/** Only the clips of both eyes show the goggles. */
const behindGoggles = {
  BNeyegoggles: { frames: 40, still: true },
  BNeyetensegoggles: { frames: 73, brow: 'anxious', gaze: 'about' },
  BNeyesobgoggles: { frames: 40, brow: 'anxious', cries: true, lidFrames: quickBlink },
  BNeyegoggleslooking_ball: { frames: 40, gaze: 'atBall', still: true },
} satisfies Record<string, Look>

const eyes = everyWay<Look>(
  {
    ...looks,
    ...behindGoggles,
    BNeyesob_001: looks.BNeyesob,
    BNeyeredcopy: looks.BNeyered,
    BNeye_redeye: looks.BNeyeredcopynodustnormal,
    BNeye_redeyewithoutdirt: looks.BNeyered,
    BNeyetense_red_eyefortnormalqvm: looks.BNeyeredcopynodustnormal,
  },
  look => ({ R: eye('right', look), L: eye('left', look) }),
)

/** Low enough that her lashes are seen in them when her eyes are shut. */
const goggles: Layer = { show: 'gogales_1', at: [-3.1, 8.1], scale: 1.586 }

export const frontEyes: Library = {
  ...eyes,
  ...records(behindGoggles, ({ frames }, name) => ({ frames, layers: [...eyes[name]!.layers, goggles] })),
  BNteardrop: {
    frames: 13,
    layers: [{ show: 'eyedropshspe01', at: [0.1, 0.7], keys: { 6: { at: [0.1, -0.5], scale: [1, 0.69] }, 12: rest } }],
  },
}
