// The cat dances on its hind legs for as long as the music plays. Right and left are the viewer's.
import { type Layer, type Library, mirrored, type Point } from '../../stage/symbol'
import { goTo } from '../../stage/verbs'
import { onDemand, pieces } from '../families'
import { wayTo } from '../limbs'
import { eased, type Move, moving, together } from '../stances'

/** One bar of the tune, as the girl dances it. The cat lands on each of the four beats. */
const frames = 60
/** From this frame on it stands on its hind legs. */
const upright = 4

const hips: Point = [10, 27]
const dancing = {
  tail: { show: 'cattealstan', at: [20, 36] },
  leftLeg: { show: 'dancingLeg', at: [0, 27] },
  rightLeg: { show: 'dancingLeg', at: [20, 27], skew: mirrored },
  leftArm: { show: 'dancingArm', at: [-4, -8] },
  rightArm: { show: 'dancingArm', at: [24, -8], skew: mirrored },
  torso: { show: 'dancingTorso', at: hips },
  face: { show: 'catface', at: [9, -48], turn: 8 },
  eyes: { show: 'cateye', held: 0, at: [7, -36.7], turn: 8 },
  mouth: { show: 'catlip', held: 6, at: [5, -10.2], scale: 1.2, skew: mirrored },
} satisfies Record<string, Layer>
type Part = keyof typeof dancing

const leanOver = together<Part>(['tail', 'leftArm', 'rightArm', 'torso', 'face', 'eyes', 'mouth'], hips)
const nod = together<Part>(['face', 'eyes', 'mouth'], [10, -14])

type Both<Thing> = Readonly<Record<'left' | 'right', Thing>>

interface Step {
  /** How far the hips and each foot are from rest, to the right and down. */
  hips: Point
  feet: Both<Point>
  /** How far each arm is raised from its side, and how far the cat leans to the right. */
  arms: Both<number>
  lean: number
}

/** From hip to sole. */
const legLength = 35

/** The leg reaches from the hip to where the foot is. */
function leg(side: keyof Both<Point>, { hips: [x, y], feet }: Step): Move<Part> {
  const part = `${side}Leg` as const
  const [restX, restY] = dancing[part].at
  const { direction, length } = wayTo([x, y], [feet[side][0], feet[side][1] + legLength])
  return { [part]: { at: [restX + x, restY + y], scale: [1, length / legLength], turn: direction } }
}

const taken = (step: Step): Move<Part> => [
  { leftArm: { turn: step.arms.left }, rightArm: { turn: -step.arms.right }, tail: { turn: -3 * step.lean } },
  nod(0.8 * step.lean),
  leanOver(step.lean, step.hips),
  leg('left', step),
  leg('right', step),
]

const flipped = ([x, y]: Point): Point => [-x, y]
const toTheRight = ({ hips, feet, arms, lean }: Step): Step => ({
  hips: flipped(hips),
  feet: { left: flipped(feet.right), right: flipped(feet.left) },
  arms: { left: arms.right, right: arms.left },
  lean: -lean,
})

const bent: Step = { hips: [0, 6], feet: { left: [-3, 0], right: [3, 0] }, arms: { left: 48, right: 48 }, lean: 0 }
const hop: Step = { hips: [-5, -10], feet: { left: [-7, -5], right: [3, -6] }, arms: { left: 60, right: 84 }, lean: -3 }
const kick: Step = { hips: [-9, 3], feet: { left: [-11, 0], right: [20, -9] }, arms: { left: 72, right: 104 }, lean: -8 }

const onTheBeat = { 0: bent, 15: kick, 30: bent, 45: toTheRight(kick), 59: bent }
const between = { 7: hop, 22: hop, 37: toTheRight(hop), 52: toTheRight(hop) }

const each = <From, To>(row: Readonly<Record<number, From>>, make: (from: From) => To): Record<number, To> =>
  Object.fromEntries(Object.entries(row).map(([frame, from]) => [frame, make(from)]))

export const catDance: Library = {
  standdance_2: onDemand({ frames }, () => {
    const itsEyes = { 37: { show: 'laughingEyes' }, 52: { show: 'cateye', held: 0 } }
    const cat = moving(dancing, each({ ...onTheBeat, ...between }, taken), { eyes: itsEyes })
    // It rises slower and slower, and falls faster and faster.
    const eases = { ...each(onTheBeat, () => -0.8), ...each(between, () => 0.8) }
    return [{ show: 'SHFDFDF', at: [10, 60.5], scale: 0.8 }, ...eased(cat, eases)]
  }),

  // Gets up from all fours, and falls in with the bar that has begun.
  catJoinsIn: {
    frames: upright + frames + 1,
    layers: [
      { show: 'standdance', on: [0, upright - 1], follow: 0, pace: 2 },
      { show: 'standdance_2', on: [upright], follow: upright },
    ],
    scripts: { [upright + frames]: goTo(upright) },
  },

  laughingEyes: { layers: [{ draw: { path: 'M-32 12Q-24 -5 -13 8M4 6Q13 -12 25 2', stroke: '#5A2E14', width: 3.2 } }] },
  ...pieces({
    dancingTorso: { show: 'catTorso', at: [-26, -47], scale: 0.4 },
    dancingArm: { show: 'catArm', at: [-11.2, -6.4], scale: 0.4 },
    dancingLeg: { show: 'catLeg', at: [-20, -5.6], scale: 0.4 },
  }),
}
