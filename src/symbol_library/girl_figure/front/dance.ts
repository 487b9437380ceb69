// The girl dances for joy that her eyes are well, her sunglasses twirling in one hand.
import type { Layer, Library, SymbolRecord } from '../../../stage/symbol'
import { callOnPass } from '../../../stage/verbs'
import { onDemand } from '../../families'
import { heartsOfJoy } from '../hearts'
import { sparklesAroundHer } from '../sparkles'
import { acting, type Posture, type Postures } from './acting'
import { type Arm, girl } from './rig'

/** One bar of the tune. She lands on each of its four beats. */
const frames = 60

/**
 * Her right is the viewer's left, so x is negated here and both helpers take a distance outwards.
 */
const twirling = (x: number, y: number, fingers: number): Arm => ({ wrist: [-x, y], fingers, hand: 'twirlingGlasses' })
const waving = (x: number, y: number, fingers: number): Arm => ({ wrist: [x, y], fingers, hand: 'raised' })

/**
 * It serves frames 0, 30 and 60.
 */
const inTheMiddle: Posture = { right: twirling(112, 62, 110), left: waving(110, 62, 110), rise: -6 }
/**
 * The sign of step picks the side; 14 is halfway to the 28 of the side poses.
 */
const inTheAir = (step: number): Posture => ({ right: twirling(118, 0, 140), left: waving(116, 0, 150), hop: 34, rise: 4, step })

/**
 * Landings are 60 / 4 = 15 frames apart. Key 60 lies one past the last frame, 59, and repeats key
 * 0 so that the bar loops without a jump.
 */
const postures: Postures = {
  0: inTheMiddle,
  7: inTheAir(14),
  15: { right: twirling(116, -4, 150), left: waving(78, 98, 62), step: 28, lean: 7, nod: 9, rise: -6 },
  22: inTheAir(14),
  30: inTheMiddle,
  37: inTheAir(-14),
  45: { right: twirling(108, 80, 90), left: waving(114, -4, 160), step: -28, lean: -7, nod: -9, rise: -6 },
  52: inTheAir(-14),
  60: inTheMiddle,
}

/**
 * Only the symbol of the legs is swapped, for the stepping ones; their placement stays.
 */
function dancing() {
  const her = girl({ outfit: 'holiday', eyes: 'BNeye', mouth: 'laughing' })
  return acting({ ...her, legs: { ...her.legs, show: 'nvilegcopy3' } }, postures, {}, frames)
}

/**
 * The layers are passed as a function, so onDemand decides when they are built.
 */
const dance = (behind: readonly Layer[], inFront: readonly Layer[], scripts?: SymbolRecord['scripts']): SymbolRecord =>
  onDemand({ frames, scripts }, () => [...behind, ...dancing(), ...inFront])

/**
 * Only the first reports its end, from its last frame, 59.
 */
export const frontDance: Library = {
  BN_step4_dance: dance([], sparklesAroundHer, { [frames - 1]: callOnPass(2, 'danceWithglassDone') }),
  BN_step4_danceendlaugh: dance(heartsOfJoy, sparklesAroundHer),
  BN_step4_dancecopy: dance([{ show: 'shdw', at: [0.2, 235.9], scale: 2.134 }], []),
}
