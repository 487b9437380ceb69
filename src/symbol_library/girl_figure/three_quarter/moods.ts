// The girl in the garden, seen three-quarters: how she stands there in each mood, before the storm and after it.
import type { Library } from '../../../stage/symbol'
import { callOnPass } from '../../../stage/verbs'
import { type Move, moving, partWay, pointPartWay, sway } from '../../stances'
import { type Arm, atHerSides, reach, type Side } from './arms'
import { breathe, eyesShut, girl, head, type Look, nod, type Part } from './rig'

const sore: Look = { eyes: ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red'], mouth: 'sad', dusty: true }
/**
 * Just the eyes differ from sore, so her dust and her sad mouth carry over when she turns her gaze
 * to Mom.
 */
const soreAtMom: Look = { ...sore, eyes: ['Eyebkinkwatchtense_red_look_atmom', 'Eyeblinkwacthtense1_red_look_atmom'] }
/**
 * Shared by the two sore clips, which also have the same length and breathing, so that looking at
 * Mom changes nothing but her eyes.
 */
const soreHead = head({ at: [0.2, -75.8], turn: 2.7 })

/**
 * The open end of the clap, with the wrists 56 apart, at -34 and 22. The seated girl in home.ts
 * claps with this look too, so a change here shows in both places.
 */
export const clapping: Look = {
  mouth: 'cheering',
  holds: [
    reach('far', { elbow: [-58, 74], wrist: [-34, 46], hand: 'open', fingers: 190, painted: true }),
    reach('near', { elbow: [56, 76], wrist: [22, 48], hand: 'open', fingers: 165 }),
  ],
  inFront: ['farForearm', 'nearForearm', 'farHand', 'nearHand'],
}

/**
 * The closed end: the wrists come to -16 and 4, now 20 apart. The elbows are the same as in
 * clapping, so the forearms swing while the upper arms stay.
 */
export const clap: Move<Part> = [
  breathe(2),
  head({ at: [6, -76.7], turn: 5.7 }),
  reach('far', { elbow: [-58, 74], wrist: [-16, 50], hand: 'open', fingers: 200, painted: true }),
  reach('near', { elbow: [56, 76], wrist: [4, 52], hand: 'open', fingers: 155 }),
]

/** Her face bent, and her near hand held before her shut eyes. */
export const shielding: Move<Part> = [
  head({ at: [-21.9, -63.4], turn: -10.2 }),
  reach('near', { elbow: [77, 17], wrist: [29, -15], hand: 'open', fingers: 124 }),
]

/**
 * The wrist is raised above the elbow, up to where Mom holds her hand. As the two are carried
 * together, moving it would part her hand from Mom's.
 */
export const ledByTheHand = reach('far', { elbow: [-76, 28], wrist: [-114, -9], hand: 'gripping', fingers: 155 })

/** Both hands over her eyes. */
const handsOnEyes: Look = {
  eyes: eyesShut,
  mouth: 'sad',
  dusty: true,
  holds: [shielding, reach('far', { elbow: [-78, 46], wrist: [-74, -8], hand: 'open', fingers: 200, painted: true })],
  inFront: ['nearForearm', 'nearHand', 'farForearm', 'farHand'],
}

/**
 * Kept as plain numbers and not as finished moves, because handsSink has to mix them with the arms
 * at her sides.
 */
const fistsOnEyes: Record<Side, Arm> = {
  far: { elbow: [-78, 46], wrist: [-71, -8], hand: 'fist', fingers: 194, painted: true },
  near: { elbow: [77, 17], wrist: [29, -17], hand: 'fist', fingers: 130 },
}

/**
 * These holds replace those of handsOnEyes. Shielding comes first for its bent head; the near fist
 * listed after it takes the place of its open hand, so the order matters.
 */
const handsRubbing: Look = {
  ...handsOnEyes,
  holds: [shielding, reach('far', fistsOnEyes.far), reach('near', fistsOnEyes.near)],
}

/**
 * The fists slide inwards over the eyes, the far wrist from -71 to -63 and the near one from 29 to
 * 20, and both hands turn by 12.
 */
const rubs: Move<Part> = [
  breathe(1.2),
  head({ at: [-23, -61.4], turn: -10.9 }),
  reach('far', { elbow: [-77, 43], wrist: [-63, -13], hand: 'fist', fingers: 182, painted: true }),
  reach('near', { elbow: [76, 14], wrist: [20, -20], hand: 'fist', fingers: 142 }),
]

/** From her eyes to her sides, while her head comes up. Each frame needs a key, or her arms would tear. */
function handsSink(done: number): Move<Part> {
  // Spreading the starting arm first keeps the fist and its paint all the way down; just elbow,
  // wrist and fingers are mixed towards her side.
  const arm = (side: Side) => {
    const [from, to] = [fistsOnEyes[side], atHerSides[side]]
    return reach(side, {
      ...from,
      elbow: pointPartWay(from.elbow, to.elbow, done),
      wrist: pointPartWay(from.wrist, to.wrist, done),
      fingers: partWay(from.fingers, to.fingers, done),
    })
  }
  // The head starts from the numbers written in shielding, so the two must be changed together. At
  // 0 its turn is -10.2 and at 1 it is 1.5; at 0.38 it is about -5.8.
  return [head({ at: pointPartWay([-21.9, -63.4], [-1.5, -73.6], done), turn: partWay(-10.2, 1.5, done) }), arm('far'), arm('near')]
}

/**
 * In the rubbing clip the empty move at 19 brings the fists back to where handsSink begins. Its
 * seven parts then fill frames 20 to 26, the last of 27. They are uneven on purpose of the
 * movement: the steps grow from 0.14 to 0.24 in the middle and shrink to 0.06, so the arms start
 * and land softly. Another part added to the list would need a longer clip and a later script
 * frame.
 */
export const threeQuarterMoods: Library = {
  Babystndstp1normalL: sway(girl({}), 24, [breathe(1), head({ at: [1.6, -73.2], turn: 3.7 })]),
  Babystndstp1laughL: sway(girl({ mouth: 'laughing' }), 13, [breathe(2.7), head({ at: [1.6, -76.7] })]),
  Babystndstp1watchL_01: sway(girl({ eyes: 'Eyeblinkwacth1_01', mouth: 'laughing' }), 24, [
    breathe(1.7),
    head({ at: [1.7, -76.7], turn: 3.5 }),
  ]),
  Babystndstp1tenseL: sway(girl({ eyes: 'Eyebkinkwatchtense_01', mouth: 'sad' }), 25, [breathe(2), head({ at: [-1.5, -76.7] })]),
  Babystndstp1sobL: sway(girl({ eyes: 'Eyeblinksobbing_001', mouth: 'sad' }), 20, [breathe(4), head({ at: [2.6, -78.2], turn: 4.5 })]),
  Babystndstp1clapL: sway(girl(clapping), 11, clap),

  Babystndstp1tens_red_eyes: sway(girl(sore), 25, [breathe(2), soreHead]),
  Babystndstp1tens_red_eyeslookatmom: sway(girl(soreAtMom), 25, [breathe(2), soreHead]),
  girlWalkingToMom: {
    frames: 14,
    layers: moving(girl({ ...soreAtMom, outfit: 'walkingOutdoors' }), { 3: nod(3), 6: [], 10: nod(-3), 13: [] }),
  },
  Babystndstp1_hand_on_eyes: sway(girl(handsOnEyes), 27, [
    breathe(1.2, ['farHand', 'nearHand']),
    head({ at: [-24.8, -60.1], turn: -11.9 }, 'farHand', 'nearHand'),
  ]),
  Babystndstp1_eyes_rubbingcopy: {
    frames: 27,
    layers: moving(girl(handsRubbing), {
      5: rubs,
      10: [],
      15: rubs,
      19: [],
      ...Object.fromEntries([0.06, 0.2, 0.38, 0.62, 0.8, 0.94, 1].map((done, i) => [20 + i, handsSink(done)])),
    }),
    scripts: { 26: callOnPass(1, 'eyeRubAnimDone') },
  },

  /** Carried together with Mom, who holds her hand: nothing but her eyes moves. */
  Babystndstpdrag: {
    layers: moving(
      girl({
        ...sore,
        eyes: ['Eyebkinknormalreddust', 'Eyeblinknormalreddust'],
        holds: ledByTheHand,
      }),
    ),
  },
}
