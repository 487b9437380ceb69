// The girl seen from the front, put together: how she holds herself, and how her head, her body and her arms move.
// Right and left are her own: her right hand is on the viewer's left.
import { type Layer, type Placement, type Point, touchShape } from '../../stage/symbol'
import { type Move, nearestTurn, posed, together } from '../stances'

const outfits = {
  outdoors: { legs: 'nvileg', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  seated: { legs: 'nvileg_sit', dress: 'BNdresscopy', upperArm: 'BNarm1copy' },
  holiday: { legs: 'nvilegcopy2', dress: 'BNdresscopy2', upperArm: 'BNarm1copy2' },
  evening: { legs: 'nvilegcopy4', dress: 'BNdresscopy3', upperArm: 'BNarm1copy' },
}

type Side = 'right' | 'left'
type Limb = 'UpperArm' | 'Forearm' | 'Hand'
export type Part = 'legs' | 'dress' | 'face' | 'mouth' | 'dust' | 'eyes' | 'goggles' | `${Side}${Limb}`
export type Girl = Readonly<Record<Exclude<Part, 'dust' | 'goggles'>, Layer>> & { dust?: Layer; goggles?: Layer }

interface Arm {
  wrist: Point
  /** Where they point, from straight down outwards and up: at 90 away from her body, at 180 up. */
  fingers: number
  /** As it was, if left out. */
  hand?: keyof typeof hands
}

const atHerSides: Record<Side, Arm> = { right: { wrist: [-57, 118], fingers: -14 }, left: { wrist: [55, 117], fingers: 0 } }
const shoulders: Record<Side, Point> = { right: [-37.6, 36.5], left: [35.8, 36.5] }

const degrees = 180 / Math.PI

/**
 * How an arm bends to reach a point so far outwards and down from the shoulder: the elbow points down and outwards.
 * To a point close to her chest only the forearm rises; it looks shorter as it comes towards the viewer.
 */
function bend(out: number, down: number) {
  const [upperArm, forearm] = [43.5, 46]
  const far = Math.hypot(out, down)
  const longer = Math.max(1, far / (upperArm + forearm))
  const spread = Math.acos(Math.min(1, (((upperArm ** 2 - forearm ** 2) * longer) / far + far / longer) / (2 * upperArm))) * degrees
  const direction = nearestTurn(Math.atan2(out, down) * degrees, 45)
  const raised = far < 50 ? 14 : direction + (direction < 45 ? spread : -spread)
  const elbow: Point = [upperArm * longer * Math.sin(raised / degrees), upperArm * longer * Math.cos(raised / degrees)]
  const [on, below] = [out - elbow[0], down - elbow[1]]
  return {
    elbow,
    upperArm: { angle: raised, longer },
    forearm: { angle: Math.atan2(on, below) * degrees, longer: Math.hypot(on, below) / forearm },
  }
}

/** The upper arm and the hand are drawn for her left side, the forearm for her right; on the other side they are mirrored. */
function arm(side: Side, { wrist: [x, y], fingers }: Arm): Record<Limb, Placement> {
  const [shoulderX, shoulderY] = shoulders[side]
  const out = side === 'left' ? 1 : -1
  const { elbow, upperArm, forearm } = bend(out * (x - shoulderX), y - shoulderY)
  const turned = (angle: number, mirrored: boolean): Point => (mirrored ? [angle, 180 + angle] : [-angle, -angle])
  return {
    UpperArm: {
      at: [shoulderX, shoulderY],
      scale: [1, upperArm.longer],
      skew: turned(upperArm.angle - 15.3, side === 'right'),
      pivot: [-7.9, -25.9],
    },
    Forearm: {
      at: [shoulderX + out * elbow[0], shoulderY + elbow[1]],
      scale: [1, forearm.longer],
      skew: turned(-forearm.angle - 8.4, side === 'left'),
      pivot: [-0.1, -26.7],
    },
    Hand: { at: [x, y], skew: turned(fingers, side === 'right'), pivot: [6.3, -14.2] },
  }
}

/** Frames of the mouth sheet and of the hand sheet. */
const mouths = { sad: 0, calm: 1, shocked: 5, laughing: 7 }
const hands = {
  relaxed: 0,
  open: 2,
  rubbing: 3,
  dancing: 4,
  clapping: 5,
  shocked: 22,
  twirlingGlasses: 36,
  onRopeHandle: 38,
  cupped: 39,
}

export interface Look {
  outfit?: keyof typeof outfits
  /** A clip of both eyes; as a layer it can be held at a frame. */
  eyes: string | Layer
  mouth?: keyof typeof mouths
  /** Dust from the storm on her face. */
  dusty?: true
  goggles?: true
  /** How she holds herself, where that is otherwise than at ease. */
  holds?: Move<Part>
}

export function girl({ outfit = 'outdoors', eyes, mouth = 'calm', dusty, goggles, holds = [] }: Look): Girl {
  const { legs, dress, upperArm } = outfits[outfit]
  const [rightArm, leftArm] = [arm('right', atHerSides.right), arm('left', atHerSides.left)]
  const her: Girl = {
    legs: { show: legs, at: [0.4, 185.1] },
    leftUpperArm: { show: upperArm, ...leftArm.UpperArm },
    rightUpperArm: { show: upperArm, ...rightArm.UpperArm },
    dress: { show: dress, at: [-4.1, 41.4], scale: [1.172, 1.051] },
    face: { show: 'BNfacecopy', at: [0, -81.5], scale: 0.966 },
    mouth: { show: 'BNlips', held: mouths[mouth], at: [-1.9, -4.3], scale: 0.966 },
    ...(dusty && { dust: { show: 'face_dirtcopy', at: [-3, -18], scale: 1, turn: -4 } }),
    eyes: { ...(typeof eyes === 'string' ? { show: eyes } : eyes), at: [4.3, -56.9], scale: 1.387 },
    ...(goggles && { goggles: { show: 'gogales', at: [-1, -53.2], scale: 2.093 } }),
    leftForearm: { show: 'BNhand1copy2', ...leftArm.Forearm },
    rightForearm: { show: 'BNhand1copy2', ...rightArm.Forearm },
    leftHand: { show: 'BNpam', held: hands.relaxed, ...leftArm.Hand },
    rightHand: { show: 'BNpam', held: hands.relaxed, ...rightArm.Hand },
  }
  return posed(her, holds)
}

const onTheNeck: readonly Part[] = ['face', 'mouth', 'dust', 'eyes', 'goggles']
const trunk: readonly Part[] = ['leftUpperArm', 'rightUpperArm', 'dress', 'leftForearm', 'rightForearm', 'leftHand', 'rightHand']

/** Her head turns about the neck. */
export const nod = together(onTheNeck, [-1.5, 26])
/** All of her above the legs turns about the hips. */
export const lean = together([...onTheNeck, ...trunk], [0, 130])
export const rise = (by: number) => lean(0, [0, -by])

/** Brings a wrist to a point, the short way. The elbow finds its place. */
export const reach =
  (side: Side, to: Arm): Move<Part> =>
  her => {
    const limbs = Object.entries(arm(side, to)) as [Limb, Required<Placement>][]
    const moved = limbs.map(([limb, { skew, ...place }]) => {
      const [x, y] = her[`${side}${limb}`]!.skew!
      const shape = limb === 'Hand' && to.hand && { held: hands[to.hand] }
      return [`${side}${limb}`, { ...place, ...shape, skew: [nearestTurn(skew[0], x), nearestTurn(skew[1], y)] }]
    })
    return Object.fromEntries(moved)
  }

/** All of her takes presses and drops, the gaps between her limbs too. In the units of her figures. */
export const touchArea: Layer = { draw: touchShape(-94, -176, 164, 308) }
