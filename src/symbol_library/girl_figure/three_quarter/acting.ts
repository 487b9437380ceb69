// The girl seen three-quarters acts a little scene: she goes from posture to posture.
import type { Layer } from '../../../stage/symbol'
import { takingTurns } from '../../families'
import { along, wayTo } from '../../limbs'
import { type Looks, type Move, moving, nearestTurn, partWay, pointPartWay, together, wayOn } from '../../stances'
import { type Arm, atHerSides, reach } from './arms'
import { arms, breathe, type Girl, nod, type Part } from './rig'

/** What is left out is at ease. */
export interface Posture {
  /** Degrees clockwise: all of her above the hips, and her head on top of that. Clockwise lifts her face. */
  lean?: number
  nod?: number
  /** How high she bounces on each beat of a song, and how far laughter shakes her. */
  bounce?: number
  shake?: number
  /** How far her dangling legs swing, in degrees. Each has a time of its own. */
  swing?: number
  far?: Arm
  near?: Arm
}

/** By the frames on which she has taken them. She starts at ease, unless frame 0 says otherwise. */
export type Postures = Readonly<Record<number, Posture>>

/** On these frames she takes the postures in turn, again and again. */
export const inTurn = takingTurns<Posture>

/** The forearm turns about the elbow the way the fingers do, and passes towards the viewer, where it looks shorter. */
function armOnItsWay(from: Arm, to: Arm, done: number): Arm {
  const [start, end] = [wayTo(from.elbow, from.wrist, from.fingers), wayTo(to.elbow, to.wrist, to.fingers)]
  const far = Math.min(1, Math.abs(end.direction - start.direction) / 180)
  const length = partWay(start.length, end.length, done) * (1 - 0.4 * far * Math.sin(Math.PI * done))
  const elbow = pointPartWay(from.elbow, to.elbow, done)
  return {
    ...(done < 0.5 ? from : to),
    elbow,
    wrist: along(elbow, partWay(start.direction, end.direction, done), length),
    fingers: partWay(from.fingers, to.fingers, done),
  }
}

/** All postures with both arms. They turn from each to the next the short way. */
function withArms(postures: Postures) {
  let { far, near } = atHerSides
  return Object.entries<Posture>({ 0: {}, ...postures }).map(([frame, posture]) => {
    const after = (before: Arm, next: Arm): Arm => ({ ...next, fingers: nearestTurn(next.fingers, before.fingers) })
    far = after(far, posture.far ?? atHerSides.far)
    near = after(near, posture.near ?? atHerSides.near)
    return { ...posture, frame: Number(frame), far, near }
  })
}

const aboveTheHips: readonly Part[] = [...arms, 'body', 'dress', 'face', 'mouth', 'hair', 'eyes', 'goggles']
const leanOver = together(aboveTheHips, [0, 145])

/** Ticks from beat to beat, and from one shake of laughter to the next. */
const beat = 15
const laugh = 7

/**
 * Her layers, going through these postures, and what her parts show on the way. Each move starts and ends softly.
 * Every third frame is a key, so that her arms stay whole however far they swing.
 */
export function acting(her: Girl, postures: Postures, looks?: Partial<Record<Part, Looks>>): Layer[] {
  const taken = withArms(postures)
  const onFrame = (frame: number): Move<Part> => {
    const [from, to, done] = wayOn(taken, frame)
    const mix = (what: 'lean' | 'nod' | 'bounce' | 'shake' | 'swing') => partWay(from[what] ?? 0, to[what] ?? 0, done)
    // Her head follows a little later.
    const up = (late: number) =>
      mix('bounce') * Math.abs(Math.sin((Math.PI * (frame - late)) / beat)) +
      mix('shake') * Math.abs(Math.sin((Math.PI * (frame - late)) / laugh))
    return [
      reach('far', armOnItsWay(from.far, to.far, done)),
      reach('near', armOnItsWay(from.near, to.near, done)),
      breathe(up(0)),
      nod(mix('nod'), [0, -up(2)]),
      leanOver(mix('lean')),
      {
        farShin: { turn: mix('swing') * Math.sin((Math.PI * frame) / 20) },
        nearShin: { turn: mix('swing') * Math.sin((Math.PI * frame) / 15) },
      },
    ]
  }
  // A hand that takes another shape turns over between two frames: on the way it would be torn.
  const turnsOver = taken.flatMap((to, i) => {
    const from = taken[Math.max(0, i - 1)]!
    const half = Math.ceil((from.frame + to.frame) / 2)
    return from.far.hand === to.far.hand && from.near.hand === to.near.hand ? [] : [half - 1, half]
  })
  const keys = [...Array.from({ length: Math.floor(taken.at(-1)!.frame / 3) + 1 }, (_, i) => 3 * i), ...turnsOver]
  return moving(her, Object.fromEntries(keys.map(frame => [frame, onFrame(frame)])), looks)
}
