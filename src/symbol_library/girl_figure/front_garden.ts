// The girl in the garden, seen from the front: waiting, and skipping with the rope.
import type { Layer, Library } from '../../stage/symbol'
import { callOnPass, play } from '../../stage/verbs'
import { figure } from './figures'
import { girl, moves, nod, reach, rise, touchArea } from './front_rig'

const shadow: Layer = { show: 'shdw', scale: 2.134 }

/** The loop of the rope, by the middle of its lower edge, which stays between her hands while the loop swings over. */
const rope: Layer = { show: 'Sy31210mbol1', at: [1.5, 74], pivot: [0, 158.5] }
const hanging = { at: [2.2, 48], scale: [0.97, -0.47] } as const

const skipping = girl({
  eyes: 'BNeye',
  mouth: 7,
  hands: { right: { shape: 38, at: [-103, 71], turn: 166 }, left: { shape: 38, at: [103, 73], turn: 157 } },
})

/** Her feet come together as she rises, frame by frame with her. */
const jumping: Layer = {
  show: 'nvilegcopy',
  follow: 0,
  once: true,
  at: [0.4, 185.1],
  keys: { 12: { follow: 12, at: [0.4, 151.6] }, 25: { follow: 25, at: [0.4, 185.1] } },
}

export const frontGarden: Library = {
  Mc_BNstanding_step1: figure(
    {
      normal: 'BN_Normalbagstep1',
      laugh: 'BN_Laughstep1',
      watch: 'BN_watchbagstep1',
      tense: 'BN_tensebagstep1',
      sobbing: 'BN_sobbagstep1',
      ropeAnim: 'BN_Normalbag_skipping',
    },
    { behind: [{ ...shadow, at: [-2.2, 180.7], on: [0, 4] }], inFront: [touchArea] },
  ),

  BN_Normalbag_skipping: {
    frames: 26,
    layers: [
      { ...shadow, at: [0.4, 235.9], keys: { 12: { scale: 1.23 }, 25: { scale: 2.134 } } },
      { ...rope, on: [13], ...hanging, keys: { 17: { scale: [0.97, 0.06] }, 25: { at: [1.5, 74], scale: 1 } } },
      ...moves(
        { ...skipping, legs: jumping },
        { 12: [reach('right', [-100, 76], 127), reach('left', [100, 79], 135), rise(33.5), nod(3.4)], 25: [] },
      ),
      { ...rope, on: [0, 12], keys: { 7: { at: [1.5, 66.8], scale: [1, 0.22] }, 12: hanging } },
    ],
    scripts: { 10: play('ropeSound'), 19: play('NuviJump'), 25: callOnPass(4, 'ropeAnimDone') },
  },
}
