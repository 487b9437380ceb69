// The girl at home, sitting before the television in her goggles.
import type { Library, SymbolRecord } from '../../stage/symbol'
import { call, play, stop } from '../../stage/verbs'
import { secondNames } from '../families'
import { moving, sway } from '../stances'
import { reach } from './three_quarter_arms'
import { breathe, girl, head } from './three_quarter_rig'

/** She points the remote at the television and presses it. */
function switching(): SymbolRecord {
  const her = girl({
    outfit: 'seatedAtHome',
    eyes: 'Bnvieyegoggles_look_tv',
    holds: reach('far', { elbow: [-48, 75], wrist: [-72, 104], hand: 'withRemote', fingers: 8 }),
  })
  const aiming = { elbow: [-58, 72], wrist: [-92, 78], hand: 'withRemote' } as const
  const looksUp = head({ at: [-0.9, -73.5], turn: 1.9 })
  return {
    frames: 31,
    layers: moving(her, {
      7: [head({ at: [-12, -70], turn: -6.2 }), reach('far', { elbow: [-48, 76], wrist: [-72, 107], hand: 'withRemote', fingers: 8 })],
      15: [looksUp, reach('far', { ...aiming, fingers: 33 })],
      21: [looksUp, reach('far', { ...aiming, fingers: 16 })],
      30: [],
    }),
    scripts: { 14: play('RemotPress'), 30: [stop, call('switchOnTvDone')] },
  }
}

const poses: Library = {
  Babystndstp4_tv_onoffcopy: switching(),
  Babystndstp4watchLwithremote: sway(
    girl({ outfit: 'seatedAtHome', eyes: ['Eyebkinkwatchred', 'Eyeblinkwacth1red'], goggles: true, mouth: 'laughing' }),
    25,
    [breathe(2), head({ at: [0.2, -75.8], turn: 2.7 })],
  ),
}

export const threeQuarterHome: Library = {
  ...poses,
  ...secondNames(poses, {
    Babystndstp4_tv_onoffcopy: ['Babystndstp4_tv_onoff'],
    Babystndstp4watchLwithremote: ['Babystndstp4watchLcopy'],
  }),
}
