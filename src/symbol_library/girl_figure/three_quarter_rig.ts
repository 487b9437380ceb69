// The girl seen three-quarters, put together: how she stands, and how head and body move as one.
import type { Key, Layer, Placement, Point } from '../../stage/symbol'
import { carried, moving, type Stance } from '../stances'
import { arm } from './three_quarter_arms'
import { goggles } from './three_quarter_eyes'

/** She stands at ease. */
const standing = {
  legs: { show: 'nvi34leg', at: [-11.8, 179.7] },
  ...arm('far', { elbow: [-48, 75], wrist: [-72, 108], hand: 'farRelaxed', fingers: 8 }),
  body: { show: 'bclbodycopy', at: [14.9, 129.1], scale: [1.191, 1.184], skew: [-13.7, -176.7], pivot: [-1.6, 57.1] },
  dress: { show: 'Baby34Dress', at: [1.6, 111.4], scale: [1.56, 1.512], skew: [1.3, 0.8] },
  ...arm('near', { elbow: [53, 80], wrist: [44, 122], hand: 'nearRelaxed', fingers: 19 }),
  face: { show: 'baby_face', at: [-1.5, -73.6], scale: [1.56, 1.52], turn: 1.5 },
  mouth: { show: 'leaps34', held: 0, at: [-19.2, -9.7], scale: [1.403, 1.232], skew: [16.9, -165] },
  hair: { show: 'babyhairL', held: 1, at: [-5.2, -99.5], scale: [1.082, 0.938], skew: [-8.2, 172.2], pivot: [0.2, 0.1] },
} satisfies Record<string, Layer>

const onHerFace = { eyes: [-20.6, -59.6], goggles: [-20.6, -47.6], dust: [-2.9, -8.5] } satisfies Record<string, Point>

export type Part = keyof typeof standing | 'leftEye' | 'rightEye' | 'dust' | 'goggles'
export type Girl = Partial<Record<Part, Layer>>
export type Moves = Stance<Part>

/** Frames of the mouth sheet. */
const mouths = { calm: 0, laughing: 1, sad: 3, cheering: 5 }

export interface Look {
  /** One clip of both eyes, or one for each. */
  eyes?: string | readonly [right: string, left: string]
  eyesShut?: boolean
  mouth?: keyof typeof mouths
  /** The frame of the hair sheet: 1 in the garden and the bathroom, 0 on the swing and at home. */
  hair?: 0 | 1
  legs?: string
  dress?: string
  /** Dust from the storm on her face. */
  dusty?: boolean
  goggles?: boolean
  /** How she holds herself, where that is otherwise than standing at ease. */
  holds?: Moves
  /** What is in front of her face, from back to front. */
  inFront?: readonly Part[]
}

export function girl(look: Look): Girl {
  const { eyes = ['Bnvieye_R', 'Bnvieye_L'], eyesShut, mouth = 'calm', hair = 1, dusty, holds = {}, inFront = [] } = look
  const [right, left] = typeof eyes === 'string' ? [eyes] : eyes
  const her: Girl = {
    ...standing,
    legs: { ...standing.legs, show: look.legs ?? standing.legs.show },
    dress: { ...standing.dress, show: look.dress ?? standing.dress.show },
    mouth: { ...standing.mouth, held: mouths[mouth] },
    hair: { ...standing.hair, held: hair },
    ...(eyesShut
      ? { rightEye: { show: 'Bnvieyetens', held: 8, at: onHerFace.eyes } }
      : { ...(left && { leftEye: { show: left, at: onHerFace.eyes } }), rightEye: { show: right, at: onHerFace.eyes } }),
    ...(look.goggles && { goggles: { ...goggles, at: onHerFace.goggles } }),
    ...(dusty && { dust: { show: 'face_dirtcopy', at: onHerFace.dust, scale: [0.917, 0.966], skew: [3.7, -176.3] } }),
  }
  for (const part of inFront) {
    const layer = her[part]
    delete her[part]
    her[part] = layer
  }
  return posed(her, holds)
}

const onTheHead = ['mouth', 'hair', 'leftEye', 'rightEye', 'dust', 'goggles'] as const

/** The whole head, moved as its face is, with the hands that she holds to it. */
export const headMoved = (her: Girl, face: Placement, ...hands: readonly Part[]): Moves => ({
  ...Object.fromEntries([...onTheHead, ...hands].flatMap(part => (her[part] ? [[part, carried(her[part], her.face!, face)]] : []))),
  face,
})

const withHead = (her: Girl, stance: Moves): Moves => (stance.face ? { ...headMoved(her, stance.face), ...stance } : stance)

/** She, but at rest in this stance. */
export function posed(her: Girl, stance: Moves): Girl {
  const whole = withHead(her, stance)
  return Object.fromEntries(Object.entries(her).map(([part, layer]) => [part, { ...layer, ...whole[part as Part] }]))
}

const arms = ['farUpperArm', 'farForearm', 'farHand', 'nearUpperArm', 'nearForearm', 'nearHand'] as const

/** She breathes in: her arms rise by so much, unless they hold on to something, and her dress and her body stretch. */
export const breath = (her: Girl, rise: number, holdsOn = false): Moves => ({
  ...Object.fromEntries((holdsOn ? [] : arms).map(part => [part, { at: [her[part]!.at![0], her[part]!.at![1] - rise] }])),
  body: { at: [14.9, 129.1 - rise / 2], scale: [1.191, 1.184 + rise / 150] },
  dress: { at: [1.6, 111.4 - rise * 0.6], scale: [1.56, 1.512 + rise / 120] },
})

/** Her layers, moving from each stance to the next. Her head follows her face. */
export const moves = (her: Girl, stances: Readonly<Record<number, Moves>>): Layer[] =>
  moving(her as Record<Part, Layer>, Object.fromEntries(Object.entries(stances).map(([frame, stance]) => [frame, withHead(her, stance)])))

export interface Sway extends Look {
  frames: number
  /** The frame on which she has gone farthest; by the last one she is back. */
  peak: number
  face: Key
  rise: number
  holdsOn?: boolean
  moves?: Moves
}

/** A pose that goes to and fro as long as it is shown. */
export function sway({ frames, peak, face, rise, holdsOn, moves: more, ...look }: Sway) {
  const her = girl(look)
  return { frames, layers: moves(her, { [peak]: { ...breath(her, rise, holdsOn), face, ...more }, [frames - 1]: {} }) }
}
