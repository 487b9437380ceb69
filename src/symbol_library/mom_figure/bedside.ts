// Mom at the girl's bed: she prays with her, bends over her, strokes her hair and says good night.
import type { Layer, Library, Point } from '../../stage/symbol'
import { call, goTo, play, stop } from '../../stage/verbs'
import { onDemand, onEachFrame, takingTurns } from '../families'
import { along } from '../limbs'
import { speechBox } from '../speech_boxes/boxes'
import { type Move, moving, partWay, softly, together } from '../stances'
import { talkingMouth } from '../talking_mouth'
import { mom } from './moods'
import { aboveHerLegs, atHome, type Mom, type Part, rigs } from './rigs'

const { legs, hair, farUpperArm, farForearm, farHand, dress, ...inFront } = mom(rigs.standingAtHome, {
  eyes: 'mom_eye_01_look_nuvi_lookpaper',
})
const her = {
  ...{ legs, hair, farUpperArm, farForearm, farHand },
  // Her dress is in two pieces, so that she can bend at the belt.
  skirt: { ...dress, show: 'eveningSkirt' },
  dress: { ...dress, show: 'eveningBodice' },
  ...inFront,
}

const withSkirt = [...aboveHerLegs, 'skirt'] as const

/** She bends over the girl, mostly at the belt, and her hand goes to her hair. `down` is how far it has stroked it. */
const reaching = (done: number, down = 0): Move<Part | 'skirt'> => [
  atHome.farForearm((down - 112) * done),
  atHome.farArm(-47 * done),
  rigs.standingAtHome.nod(-4 * done),
  together(aboveHerLegs, [-6, 70])(18 * done),
  // It reaches up under the belt, which has turned.
  { skirt: { at: [-0.3, 78 - 10 * done], scale: [1.39, 1.39 + 0.11 * done] } },
  together(withSkirt, [0, 147])(4 * done),
  together([...withSkirt, 'legs'], [-10, 370])(2 * done),
]
/** Her hand swings far on the way, and would come off between two keys. */
const bendsDown = onEachFrame(0, 9, frame => reaching(softly(frame / 9)))
const straightensUp = onEachFrame(43, 50, frame => reaching(softly((50 - frame) / 7)))

/** Her arms from her sides to before her chest: where the elbow is, and how forearm and hand turn. */
const folding = {
  near: { elbow: [-43.5, 52], forearm: [178, 52], hand: [176, 28] },
  far: { elbow: [40, 52], forearm: [172, 312], hand: [-8, 156] },
} as const

/** An arm on its way there. It comes towards the viewer, and so looks shorter. */
function folded(side: keyof typeof folding, done: number): Move<Part> {
  const { elbow, forearm, hand } = folding[side]
  const mix = ([from, to]: Point) => partWay(from, to, done)
  const turn = mix(forearm)
  const length = 1 - 0.25 * done - 0.4 * Math.sin(Math.PI * done)
  // Her forearm is drawn upside down.
  const wrist = along(elbow, turn + 180, 66 * length)
  return { [`${side}Forearm`]: { turn, scale: [1.02, 1.02 * length] }, [`${side}Hand`]: { at: wrist, turn: mix(hand) } }
}

/** She folds her hands, listens with her eyes on the girl, and lets them sink again before the prayer ends. */
function praying(): readonly Layer[] {
  const { farForearm, farHand, nearForearm, nearHand, ...others } = mom(rigs.standingAtHome, { eyes: 'mom_eye_01_look_nuvi_copy' })
  const hands = (done: number, bow = 5 * done): Move<Part> => [folded('far', done), folded('near', done), rigs.standingAtHome.nod(bow)]
  const steps = Array.from({ length: 11 }, (_, i) => [i, softly(i / 10)] as const)
  return moving({ ...others, farForearm, farHand, nearForearm, nearHand } as Mom, {
    ...Object.fromEntries(steps.map(([i, done]) => [3 * i, hands(done)])),
    ...takingTurns([60, 95, 130, 165, 200, 235], hands(1, 8), hands(1, 5)),
    ...Object.fromEntries(steps.map(([i, done]) => [276 + 2 * i, hands(1 - done)])),
  })
}

export const momAtTheBed: Library = {
  momPrays: onDemand({ frames: 300 }, praying),
  // She bends down to her once, and stays.
  momstep4normalstanlookabcknuvi: {
    frames: 25,
    layers: moving(her, { ...bendsDown, 17: reaching(1, 9), 24: reaching(1) }),
    scripts: { 24: goTo(9) },
  },
  momstep4d3: {
    frames: 51,
    layers: [
      ...moving(
        her,
        { 0: reaching(1), 20: reaching(1, 9), ...straightensUp },
        { mouth: talkingMouth('momlipsing', 'GoodNightSweetie', 13) },
      ),
      speechBox({ box: 'texbmom4', line: 3, frames: [7, 13, 43, 49], from: [-30, -40], to: [-52, -14], scale: 1.36 }),
    ],
    scripts: { 13: play('GoodNightSweetie'), 50: [stop, call('gdNightMomDone')] },
  },
}
