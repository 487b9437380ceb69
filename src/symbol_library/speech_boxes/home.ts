// What Nuvi and Mom want at home. For a bubble that is mirrored, or hangs below its tail, the picture is turned so that it stands right.
import { type Layer, type Library, mirrored, type Point } from '../../stage/symbol'
import { pieces } from '../families'
import { bubble } from './hint_bubbles'
import { wantPicture } from './want_pictures'

const middle: Point = [66, -55]

const remote: readonly Layer[] = [{ show: 'mc_dvdremotedrag', at: middle, scale: 1.7, turn: 12, skew: mirrored, pivot: [-1, 3.6] }]
const game = { show: 'VIDEOGAMES', pivot: [0, 2.5] } as const

export const home: Library = {
  hintbubblenvi4: bubble({ wants: 'Mc_hintbubblenvi4', grows: [0.217, 1.08], opened: 'actHintH_step5' }),
  Mc_hintbubblenvi4: wantPicture({
    wantRemote: remote,
    wantRemote1: remote,
    pickfrBed: [{ show: 'Bitmap195', at: [66, -52], scale: 0.34, skew: mirrored, pivot: [106, 138] }],
    wantVideoGame: [{ ...game, at: middle, scale: 1.7, turn: -8 }],
    // What is to be put away is shown where it belongs.
    wantVideoGame1: [
      { show: 'Nightlamptable', at: [66, -17], scale: 0.8 },
      { ...game, at: [66, -66], scale: 1.15 },
    ],
    wantEndGoggl: [
      { show: '_188', at: [-4, -52], scale: 0.4 },
      { show: 'SUNGLASS', at: [66, -56], scale: 0.46, pivot: [102, 35.5] },
    ],
    clickMeFrPrayer: [{ show: 'Babystndstp4pray', held: 0, at: [68, -45], scale: 0.26 }],
    clickMeFrBed: [{ show: 'Bitmap188', at: [66, -50], scale: 0.3, pivot: [167.5, 124.5] }],
    wantMirrorMc: [{ show: 'dfdsfdsfdsf', at: middle, scale: 0.58, turn: -15 }],
    wantMusicOn: [{ show: 'waedfgtfgj', at: middle, scale: 0.68, skew: mirrored }],
    wantDanceGlass: [{ show: 'sidegogalesdragcopy', at: middle, scale: 0.9 }],
    wantBallYelw: [{ show: 'ball_011_1', at: middle, scale: 0.75, pivot: [47.5, 42] }],
    // The story never asks for these.
    wantBedSheet: [{ show: '_165', at: middle, scale: 0.2, pivot: [160, 124] }],
    wantEyeGoggle: [{ show: 'SUNGLASS', at: middle, scale: 0.46, pivot: [102, 35.5] }],
  }),

  hintbubblenvimom4leve: bubble({ wants: 'Mc_hintbubblemom', grows: [0.217, 1], opened: 'actHintM_step5' }),
  Mc_hintbubblemom: wantPicture({
    wantPrecPaper: [{ show: 'zczxcxzcpaperdrag', at: middle, scale: 0.8 }],
    clickLamp: [{ show: 'nightlamp_01', at: middle, scale: 0.6, skew: mirrored }],
    clickMeFrTvTalk: [{ show: 'Symbol129', at: middle }],
  }),
  ...pieces({ Symbol129: { show: 'momstep4normalstandcopy', held: 0, scale: 0.42, turn: 180, pivot: [-10, -76] } }),
}
