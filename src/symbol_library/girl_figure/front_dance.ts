// The girl dances for joy that her eyes are well, her sunglasses twirling in one hand.
import type { Layer, Library } from '../../stage/symbol'
import { callOnPass } from '../../stage/verbs'
import { moving } from '../stances'
import { type Girl, girl, lean, nod, reach, rise } from './front_rig'
import { heartsOfJoy } from './hearts'

const { leftUpperArm, leftForearm, leftHand, legs, ...others } = girl({
  outfit: 'holiday',
  eyes: 'BNeye',
  mouth: 'laughing',
  holds: [
    reach('right', { wrist: [-106, 46], fingers: 130, hand: 'twirlingGlasses' }),
    reach('left', { wrist: [44, 106], fingers: -20, hand: 'dancing' }),
  ],
})

/** Her left arm, its hand on her hip, is behind her. Her feet step once a pass, a half for each side. */
const dancing: Girl = {
  leftUpperArm,
  leftForearm,
  leftHand,
  legs: {
    ...legs,
    show: 'nvilegcopy3',
    follow: 0,
    once: true,
    keys: { 10: { follow: 9 }, 20: { follow: 18 }, 30: { follow: 27 }, 40: { follow: 0 } },
  },
  ...others,
}

const dance: readonly Layer[] = moving(dancing, {
  10: [reach('right', { wrist: [-88, 20], fingers: 165 }), reach('left', { wrist: [50, 104], fingers: -14 }), lean(3), rise(3), nod(13.6)],
  20: [],
  30: [
    reach('right', { wrist: [-112, 26], fingers: 145 }),
    reach('left', { wrist: [50, 104], fingers: -14 }),
    lean(-3),
    rise(4),
    nod(-11.7),
  ],
  40: [],
})

export const frontDance: Library = {
  BN_step4_dance: { frames: 41, layers: dance, scripts: { 40: callOnPass(2, 'danceWithglassDone') } },
  BN_step4_danceendlaugh: { frames: 41, layers: [...dance, ...heartsOfJoy] },
  BN_step4_dancecopy: { frames: 41, layers: [{ show: 'shdw', at: [0.2, 235.9], scale: 2.134 }, ...dance] },
}
