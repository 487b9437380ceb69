// The arms of the girl seen three-quarters, by their joints: say where elbow and wrist are, and the pictures follow.
import type { Key, Point } from '../../stage/symbol'

export type Side = 'far' | 'near'
type Limb = `${Side}${'UpperArm' | 'Forearm'}`

interface Arm {
  shoulder?: Point
  elbow: Point
  wrist: Point
  /** A frame of the hand sheet. */
  hand: keyof typeof hands
  /** Where the fingers point: 0 is down, 90 to the viewer's left, 180 up, 270 to the right. */
  fingers: number
  handSize?: number
  /** The hand is seen as it is painted; otherwise mirrored. */
  painted?: true
}

const shoulders: Record<Side, Point> = { far: [-30, 36], near: [34, 36] }

/** The upper and the lower joint of each limb, in its own units, and how wide it is shown. */
const limbs: Record<Limb, { joints: readonly [Point, Point]; width: number; painted?: true }> = {
  farUpperArm: { joints: [[0, -19], [-0.5, 17]], width: 0.942, painted: true }, // biome-ignore format: one row a limb
  farForearm: { joints: [[0.5, -19], [1, 19]], width: 0.994 }, // biome-ignore format: one row a limb
  nearUpperArm: { joints: [[-1.5, -19], [-1, 17]], width: 1.082 }, // biome-ignore format: one row a limb
  nearForearm: { joints: [[0, -17], [3.5, 19]], width: 1.094 }, // biome-ignore format: one row a limb
}

/** Frames of the hand sheet: the wrist, and where the fingers point in the picture. */
const hands = {
  5: { wrist: [4.5, 2.8], fingers: -36 },
  10: { wrist: [2, -9], fingers: 18 },
} satisfies Record<number, { wrist: Point; fingers: number }>

const degrees = 180 / Math.PI
/** How far a way turns from straight down, clockwise. */
const turnOf = (x: number, y: number) => Math.atan2(-x, y) * degrees

function limb(name: Limb, from: Point, to: Point): Key {
  const { joints, width, painted } = limbs[name]
  const [[x, y], [endX, endY]] = joints
  const [across, down] = [to[0] - from[0], to[1] - from[1]]
  const length = Math.hypot(across, down) / (endY - y)
  const own = turnOf((endX - x) * width, (endY - y) * length)
  const turn = turnOf(across, down) + (painted ? -own : own)
  return { at: from, scale: [width, length], skew: [turn, painted ? turn : 180 + turn], pivot: [x, y] }
}

export function arm(side: Side, { shoulder = shoulders[side], elbow, wrist, hand, fingers, handSize = 1.2, painted }: Arm) {
  const own = hands[hand]
  const turn = painted ? fingers - own.fingers : fingers + own.fingers
  return {
    [`${side}UpperArm`]: limb(`${side}UpperArm`, shoulder, elbow),
    [`${side}Forearm`]: limb(`${side}Forearm`, elbow, wrist),
    [`${side}Hand`]: { held: hand, at: wrist, scale: handSize, skew: [turn, painted ? turn : 180 + turn], pivot: own.wrist },
  }
}
