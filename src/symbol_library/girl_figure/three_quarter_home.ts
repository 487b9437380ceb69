// The girl at home, sitting before the television in her goggles.
import type { Library, SymbolRecord } from '../../stage/symbol'
import { call, play, stop } from '../../stage/verbs'
import { secondNames } from '../families'
import { arm } from './three_quarter_arms'
import { girl, type Look, moves, sway } from './three_quarter_rig'

const sitting: Look = { legs: 'nvi34legsit_1', dress: 'Baby34Dresscopy', hair: 0 }

/** She points the remote at the television and presses it. */
function switching(): SymbolRecord {
  const her = girl({
    ...sitting,
    eyes: 'Bnvieyegoggles_look_tv',
    holds: arm('far', { elbow: [-48, 75], wrist: [-72, 104], hand: 'withRemote', fingers: 8 }),
  })
  const aiming = { elbow: [-58, 72], wrist: [-92, 78], hand: 'withRemote' } as const
  const looksUp = { at: [-0.9, -73.5], turn: 1.9 } as const
  return {
    frames: 31,
    layers: moves(her, {
      7: { face: { at: [-12, -70], turn: -6.2 }, ...arm('far', { elbow: [-48, 76], wrist: [-72, 107], hand: 'withRemote', fingers: 8 }) },
      15: { face: looksUp, ...arm('far', { ...aiming, fingers: 33 }) },
      21: { face: looksUp, ...arm('far', { ...aiming, fingers: 16 }) },
      30: {},
    }),
    scripts: { 14: play('RemotPress'), 30: [stop, call('switchOnTvDone')] },
  }
}

const poses: Library = {
  Babystndstp4_tv_onoffcopy: switching(),
  Babystndstp4watchLwithremote: sway({
    ...sitting,
    eyes: ['Eyebkinkwatchred', 'Eyeblinkwacth1red'],
    goggles: true,
    mouth: 'laughing',
    frames: 25,
    peak: 12,
    face: { at: [0.2, -75.8], turn: 2.7 },
    rise: 2,
  }),
}

export const threeQuarterHome: Library = {
  ...poses,
  ...secondNames(poses, {
    Babystndstp4_tv_onoffcopy: ['Babystndstp4_tv_onoff'],
    Babystndstp4watchLwithremote: ['Babystndstp4watchLcopy'],
  }),
}
