// The girl in the garden, seen three-quarters: how she stands there in each mood, before the storm and after it.
import type { Library } from '../../stage/symbol'
import { callOnPass } from '../../stage/verbs'
import { records } from '../families'
import { breath, girl, headMoved, type Look, type Moves, moves, sway } from './three_quarter_rig'

const sore: Look = { eyes: ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red'], mouth: 3, dusty: true }
const soreSway = { ...sore, frames: 25, peak: 12, face: { at: [0.2, -75.8], turn: 2.7 }, rise: 2 } as const

const clapping: Look = {
  mouth: 5,
  holds: {
    farUpperArm: { at: [-32, 33.5], scale: [0.942, 1.177], skew: [29.5, 22], pivot: [0, -25.4] },
    farForearm: { at: [-64.3, 84], scale: [1.009, 1.063], skew: [-138.2, -139], pivot: [-1.4, -24.9] },
    farHand: { held: 5, at: [-44, 49.7], scale: 1.045, skew: [156.8, -23.2], pivot: [0, 0] },
    nearUpperArm: { at: [35.2, 29], scale: [1.082, 1.169], skew: [-7, 173], pivot: [0, -26.9] },
    nearForearm: { at: [49.7, 86.7], scale: [1.036, 1.4], skew: [125.4, -53.8], pivot: [-0.3, -25] },
    nearHand: { held: 5, at: [12, 47], scale: 1.045, skew: [-156.8, -156.8], pivot: [0, 0] },
  },
  inFront: ['farForearm', 'nearForearm', 'farHand', 'nearHand'],
}

/** Her face bent, and her near hand held before her shut eyes. */
export const shielding: Moves = {
  face: { at: [-21.9, -63.4], turn: -10.2 },
  nearUpperArm: { at: [30.3, 48.8], scale: [1.082, 0.986], skew: [-141.8, -141.8], pivot: [0.1, -26.9] },
  nearForearm: { at: [66.5, 26.2], scale: [1.267, 1.45], skew: [136.4, 135.6], pivot: [0.1, -24.9] },
  nearHand: { held: 5, at: [19, -28], scale: 1.5, skew: [133, 133], pivot: [6.5, 3.4] },
}

/** Both hands over her eyes. */
const handsOnEyes: Look = {
  eyesShut: true,
  mouth: 3,
  dusty: true,
  holds: {
    ...shielding,
    farUpperArm: { at: [-26.7, 41.4], scale: [0.942, 1.126], skew: [92.4, 90.4], pivot: [-0.2, -25.7] },
    farForearm: { at: [-79.6, 43.5], scale: [0.994, 1.35], skew: [-176.6, 4.2] },
    farHand: { held: 10, at: [-79, -9], scale: 1.45, skew: [166, -14] },
  },
  inFront: ['nearForearm', 'nearHand', 'farForearm', 'farHand'],
}

const handsRubbing: Look = {
  ...handsOnEyes,
  holds: {
    ...handsOnEyes.holds,
    farUpperArm: { at: [-25.4, 39.6], scale: [0.942, 1.126], skew: [84.1, 82.7], pivot: [-0.2, -25.7] },
    farForearm: { at: [-76.7, 49.2], scale: [0.994, 1.45], skew: [171.9, -7.3] },
    farHand: { held: 10, at: [-87, -11], scale: 1.45, skew: [-169.1, 10.9] },
    nearUpperArm: { at: [30.5, 48.2], scale: [1.082, 0.986], skew: [-136.5, -136.5], pivot: [0.1, -26.9] },
    nearForearm: { at: [68.4, 29.4], scale: [1.267, 1.35], skew: [141.1, 140.3], pivot: [0.2, -24.9] },
    nearHand: { held: 5, at: [27, -26], scale: 1.5, skew: [118.5, 118.5], pivot: [6.5, 3.3] },
  },
}

const sobbing = () => {
  const her = girl(handsOnEyes)
  const bowed = headMoved(her, { at: [-24.8, -60.1], turn: -11.9 }, 'farHand', 'nearHand')
  return { frames: 27, layers: moves(her, { 13: { ...breath(her, 1.2), ...bowed }, 26: {} }) }
}

export const threeQuarterMoods: Library = {
  ...records(
    {
      Babystndstp1normalL: { frames: 24, peak: 11, face: { at: [1.6, -73.2], turn: 3.7 }, rise: 1 },
      Babystndstp1laughL: { frames: 13, peak: 6, mouth: 1, face: { at: [1.6, -76.7] }, rise: 2.7 },
      Babystndstp1watchL_01: {
        frames: 24,
        peak: 11,
        eyes: 'Eyeblinkwacth1_01',
        mouth: 1,
        face: { at: [1.7, -76.7], turn: 3.5 },
        rise: 1.7,
      },
      Babystndstp1tenseL: { frames: 25, peak: 12, eyes: 'Eyebkinkwatchtense_01', mouth: 3, face: { at: [-1.5, -76.7] }, rise: 2 },
      Babystndstp1sobL: { frames: 20, peak: 9, eyes: 'Eyeblinksobbing_001', mouth: 3, face: { at: [2.6, -78.2], turn: 4.5 }, rise: 4 },
      Babystndstp1clapL: {
        ...clapping,
        frames: 11,
        peak: 5,
        face: { at: [6, -76.7], turn: 5.7 },
        rise: 2,
        moves: {
          farForearm: { at: [-61.3, 80.9], scale: [1.009, 1.15], skew: [-119.3, -120.2] },
          farHand: { at: [-27.8, 54.8], skew: [168.8, -11.2] },
          nearForearm: { at: [50.1, 82.3], skew: [113.2, -66.1] },
          nearHand: { at: [-5, 52], skew: [-168.8, -168.8] },
        },
      },

      Babystndstp1tens_red_eyes: soreSway,
      Babystndstp1tens_red_eyescopy: soreSway,
      Babystndstp1tens_red_eyeslookatmom: {
        ...soreSway,
        eyes: ['Eyebkinkwatchtense_red_look_atmom', 'Eyeblinkwacthtense1_red_look_atmom'],
      },
    },
    sway,
  ),
  Babystndstp1_hand_on_eyes: sobbing(),
  Babystndstp1_eyes_rubbingcopy: {
    ...sway({
      ...handsRubbing,
      frames: 27,
      peak: 13,
      face: { at: [-23, -61.4], turn: -10.9 },
      rise: 1.2,
      moves: {
        farUpperArm: { at: [-26.1, 40.5], skew: [94.1, 92.6] },
        farForearm: { at: [-78.8, 39.8], scale: [0.994, 1.45], skew: [193.8, 14.9] },
        farHand: { at: [-69, -16], skew: [-208.4, -29.1] },
        nearUpperArm: { at: [33.5, 49.1], skew: [-169.9, -169.3] },
        nearForearm: { at: [52.7, 11.6], skew: [125.3, 123.7] },
        nearHand: { at: [9, -29], skew: [150, 150] },
      },
    }),
    scripts: { 26: callOnPass(1, 'eyeRubAnimDone') },
  },

  /** Carried together with Mom: nothing but her eyes moves. */
  Babystndstpdrag: { layers: moves(girl({ ...sore, eyes: ['Eyebkinknormalreddust', 'Eyeblinknormalreddust'] }), {}) },
}
