// The green machine that drops from above: a screen with Nuvi's eye, a light for each side, and a picture that comes into focus.
// Right and left are Nuvi's own.
import type { Clip } from '../../../stage/clip'
import { type Layer, type Library, type Point, rest, roundedRectangle, type SymbolRecord } from '../../../stage/symbol'
import { call, goTo, play, stop } from '../../../stage/verbs'
import { labelled, pieces, records, secondNames } from '../../families'
import { popIn } from '../../pop_in'

/** Where the screen shows the pupil of the eye that is tested, and how near to its middle the marker must come. */
export const pupils = { right: { x: -90.9, y: -71.65 }, left: { x: -78.75, y: -68.4 } }
export const pupilRadius = 10

const emptyScreen = (machine: Clip) => machine.part('greenMachine').stopAt(0)
const leaveScreen = (machine: Clip) => machine.part('greenMachine.face').playFrom('leaves')

/** A light in its housing, with its letter. The left one is the mirror image of the right one. */
function buttonLight(side: 'r' | 'l', x: number, light: string, scanLines: string): Layer[] {
  const place = { at: [x, 102], skew: [0, side === 'l' ? 180 : 0] } as const
  return [
    { show: 'Bitmap142', ...place, scale: 0.67, pivot: [78, 73] },
    { show: light, name: `${side}Mc`, ...place, scale: 1.1, pivot: [39, 36.5] },
    { show: scanLines, ...place, scale: 1.1, pivot: [40, 37.5] },
    { show: 'Symbol136', at: [x, 122.5] },
    { show: `${side.toUpperCase()}_icon`, name: `${side}alphaMc`, at: [x, 88] },
  ]
}

/** Pairs of bright bars sweep down. */
const sweep = (frames: number): SymbolRecord => ({
  frames,
  layers: [-10, -21, -40, -51, -72, -83].map(y => ({ show: 'linestreep_01', at: [-3, y], keys: { [frames - 1]: { at: [-3, y + 158] } } })),
})
const glass = roundedRectangle(4, 4, 72, 67, 20)

/** How far the machine is lifted off the stage. It is heavy, and starts slowly. */
const lift = 656
const liftEase = -1

const onScreen = { at: [-84.4, -112.9], scale: 1.357, mask: roundedRectangle(-218, -186, 272, 213, 52) } as const

const onThePole = { at: [154, -5.5], scale: 1.25 } as const
const pictureWindow = roundedRectangle(-51, -42, 104, 83.5, 12)
const view = (beach: string, backyard: string, [beachAt, backyardAt]: readonly [Point, Point]) =>
  labelled({ beachLabel: { show: beach, at: beachAt, scale: 0.5 }, backyardLabel: { show: backyard, at: backyardAt, scale: 0.5 } })

const twins: Library = {
  lightscreen: {
    frames: 2,
    labels: { glow: 1 },
    layers: [
      { show: 'Bitmap128', on: [0, 0], at: [-1, -1] },
      { show: 'Symbol126', on: [1], at: [39.3, 37.1] },
    ],
    scripts: { 0: stop },
  },
  // Blurred on frame 0, sharp on frame 19.
  MC_New1: {
    frames: 20,
    layers: [
      { show: 'MC_beachImage2', name: 'clearImage', mask: pictureWindow },
      { show: 'MC_beachImage1', name: 'blurImage', mask: pictureWindow, keys: { 19: { alpha: 0 } } },
    ],
    scripts: { 0: stop, 19: [stop, call('beachImageblurDone')] },
  },
}

export const eyeMachine: Library = {
  eyecheck_machin_01: {
    frames: 25,
    labels: { midMachine: 17, blank: 24 },
    layers: [
      popIn(
        { show: 'eyecheck_machin_02', name: 'greenMachine', on: [1, 23], at: [24.4, -63.7], keys: { 23: { ease: liftEase } } },
        { stands: 16, gone: 23, from: { at: [24.4, -63.7 - lift], scale: 1 }, hop: -18 },
      ),
    ],
    scripts: {
      1: [play('MachinNot', 'machinAppearSND'), emptyScreen],
      16: [stop, call('eyeMachineZommDone')],
      17: leaveScreen,
      23: [stop, call('eyeMachineOut')],
      24: stop,
    },
  },
  eyecheck_machin_02: {
    frames: 4,
    labels: { normal: 1, rightEyesZoom: 2, leftEyesZoom: 3 },
    layers: [
      { show: 'Bitmap137', at: [80, -277], scale: 0.5 },
      { show: 'Bitmap138', at: [-260, -297], scale: 0.5 },
      { show: 'fdsfsd', name: 'glowMc', ...onThePole },
      { show: 'MC_New1', name: 'firstImg', ...onThePole, pivot: [0.4, -0.1] },
      ...buttonLight('r', -157.7, 'lightscreenright', 'testcomline'),
      ...buttonLight('l', -15.7, 'lightscreen', 'testcomlinecopy'),
      { show: 'Bitmap144', at: [-117, 35], scale: 0.67 },
      { show: 'handle', name: 'joystick', at: [-90, 229.7], scale: 1.1 },
      { show: 'faceOnScreen', name: 'face', on: [1, 1], ...onScreen },
      { show: 'nuvi_r_eye_check_up', name: 'babyR', on: [2, 2], ...onScreen },
      { show: 'nuvi_l_eye_check_up', name: 'babyL', on: [3, 3], ...onScreen },
      { show: 'indicator_01', name: 'eyeIndicationMc', on: [2, 3], at: [-78.8, -100.2], scale: 1.5 },
    ],
    scripts: { 1: stop },
  },

  // She looks in from below. When the machine is lifted she stays where she is, and so the window leaves her.
  faceOnScreen: {
    frames: 16,
    labels: { leaves: 9 },
    layers: [
      {
        show: 'nuvi_r_eye_check_upsingleeyeblink',
        at: [0, 190],
        keys: { 5: { at: [0, -8], ease: 1 }, 8: { at: [0, 0] }, 15: { at: [0, lift / onScreen.scale], ease: liftEase } },
      },
    ],
    scripts: { 8: stop, 15: stop },
  },

  ...twins,
  ...secondNames(twins, { lightscreen: ['lightscreenright'], MC_New1: ['MC_beachImage'] }),

  Symbol126: {
    frames: 10,
    layers: [
      { show: 'Bitmap130', at: [-40, -38] },
      { show: 'Symbol127', keys: { 4: { scale: 0.97 }, 9: rest } },
    ],
  },
  ...records({ linestreepanime: 80, linestreepanimecopy: 56 }, sweep),

  MC_beachImage1: view('blurimg1', 'blurimg2', [
    [-62, -68],
    [-61, -50],
  ]),
  MC_beachImage2: view('img11', 'xzxz', [
    [-57, -62],
    [-56, -44],
  ]),
  // Played from frame 1, a halo swells and fades around the picture until it is sent back to frame 0.
  fdsfsd: {
    frames: 19,
    layers: [
      { show: 'MC_beachImageGlow', on: [1], scale: 1.1, alpha: 0, keys: { 9: { alpha: 1 }, 18: rest } },
      { show: 'MC_beachImage', name: 'beachImage', on: [1], pivot: [0.4, -0.1] },
    ],
    scripts: { 0: stop, 18: goTo(1) },
  },

  ...pieces({
    testcomline: { show: 'linestreepanime', mask: glass },
    testcomlinecopy: { show: 'linestreepanimecopy', mask: glass },
    linestreep_01: { show: 'Bitmap143', scale: 0.67 },
    Symbol127: { show: 'Bitmap129', at: [-43, -41], scale: 1.02 },
    Symbol136: { show: 'Bitmap141', at: [-35.5, -13.5] },
    R_icon: { show: 'R_icon_1' },
    L_icon: { show: 'L_icon_1' },
    R_icon_1: { show: 'Bitmap145', at: [-14, -18], scale: 0.855 },
    L_icon_1: { show: 'Bitmap146', at: [-8, -17], scale: 0.855 },
    MC_beachImageGlow: { show: '_6s', at: [-56, -48], scale: [0.68, 0.672] },
  }),
}
