// The girl seen three-quarters, put together: how she stands, and how head and body move as one.
import type { Layer, Placement, Point } from '../../../stage/symbol'
import { type Body, ledBy, type Move, posed, together } from '../../stances'
import { atHerSides, reach } from './arms'
import { goggles } from './eyes'

const { nearUpperArm, ...nearArm } = reach('near', atHerSides.near)

/** She stands at ease. Both sleeves come out from behind her dress. */
const standing = {
  legs: { at: [-11.8, 179.7] },
  nearUpperArm,
  ...reach('far', atHerSides.far),
  body: { show: 'bclbodycopy', at: [14.9, 129.1], scale: [1.191, 1.184], skew: [-13.7, -176.7], pivot: [-1.6, 57.1] },
  dress: { at: [1.6, 111.4], scale: [1.56, 1.512], skew: [1.3, 0.8] },
  ...nearArm,
  face: { show: 'baby_face', at: [-1.5, -73.6], scale: [1.56, 1.52], turn: 1.5 },
  mouth: { show: 'leaps34', name: 'mouth', at: [-19.2, -9.7], scale: [1.403, 1.232], skew: [16.9, -165] },
  hair: { show: 'babyhairL', at: [-5.2, -99.5], scale: [1.082, 0.938], skew: [-8.2, 172.2], pivot: [0.2, 0.1] },
} satisfies Record<string, Layer>

/** Where only her thighs are drawn, her shins dangle from the knees. */
const shin = { show: 'eveningShin', scale: 0.67, pivot: [37.5, 22.5] } satisfies Layer
const shins = { farShin: { ...shin, at: [-62.7, 154.2] }, nearShin: { ...shin, at: [-19.8, 166.3] } } satisfies Record<string, Layer>

const onHerFace = { eyes: [-20.6, -59.6], goggles: [-20.6, -45.6], dust: [-2.9, -8.5] } satisfies Record<string, Point>

export type Part = keyof typeof standing | keyof typeof shins | 'eyes' | 'leftEye' | 'rightEye' | 'dust' | 'goggles'
export type Girl = Body<Part> & Readonly<Record<keyof typeof standing, Layer>>

interface Outfit {
  legs: string
  shins?: typeof shins
  dress: string
  /** Her upper arms, where they are not those of the garden. */
  sleeves?: Body<Part>
  /** The frame of the hair sheet. */
  hair: number
}

const evening = {
  dress: 'Baby34Dresscopy',
  sleeves: { farUpperArm: { show: 'farEveningArm' }, nearUpperArm: { show: 'nearEveningArm' } },
  hair: 0,
}
const outfits = {
  outdoors: { legs: 'nvi34leg', dress: 'Baby34Dress', hair: 1 },
  walkingOutdoors: { legs: 'nvi34legWalking', dress: 'Baby34Dress', hair: 1 },
  onSwing: { legs: 'nvi34leg_sit', dress: 'Baby34Dress', hair: 0 },
  seatedAtHome: { legs: 'nvi34legsit_1', ...evening },
  onTheBedsEdge: { legs: 'eveningThighs', shins, ...evening },
  carriedToBed: { legs: 'nvi34legsit_1copy2', ...evening },
  inBed: { legs: 'nvi34legsit_1copy', ...evening },
} satisfies Record<string, Outfit>

/** Frames of the mouth sheet. */
export const mouths = { calm: 0, laughing: 1, agape: 2, sad: 3, cheering: 5 }

export interface Look {
  outfit?: keyof typeof outfits
  /** A clip of both eyes; as a layer it can be held at a frame. Or a clip for each eye. */
  eyes?: string | Layer | readonly [right: string, left: string]
  mouth?: keyof typeof mouths
  /** Dust from the storm on her face. */
  dusty?: true
  goggles?: true
  /** How she holds herself, where that is otherwise than at ease. */
  holds?: Move<Part>
  /** What is in front of her face, from back to front. */
  inFront?: readonly Part[]
}

export const eyesShut: Layer = { show: 'Bnvieyetens', held: 8 }

function placed(eyes: NonNullable<Look['eyes']>): Body<Part> {
  const at = onHerFace.eyes
  if (typeof eyes === 'string') return { eyes: { show: eyes, at } }
  return 'length' in eyes ? { leftEye: { show: eyes[1], at }, rightEye: { show: eyes[0], at } } : { eyes: { ...eyes, at } }
}

export function girl(look: Look): Girl {
  const { outfit = 'outdoors', eyes = ['Bnvieye_R', 'Bnvieye_L'], mouth = 'calm', dusty, holds = [], inFront = [] } = look
  const worn: Outfit = outfits[outfit]
  const { legs, ...others } = standing
  const her: Girl = {
    legs: { ...legs, show: worn.legs },
    ...worn.shins,
    ...others,
    dress: { ...standing.dress, show: worn.dress },
    mouth: { ...standing.mouth, held: mouths[mouth] },
    hair: { ...standing.hair, held: worn.hair },
    ...placed(eyes),
    ...(look.goggles && { goggles: { ...goggles, at: onHerFace.goggles } }),
    ...(dusty && { dust: { show: 'face_dirtcopy', at: onHerFace.dust, scale: [0.917, 0.966], skew: [3.7, -176.3] } }),
  }
  const backToFront = Object.entries(her).sort(([a], [b]) => inFront.indexOf(a as Part) - inFront.indexOf(b as Part))
  return posed(Object.fromEntries(backToFront) as Girl, [holds, worn.sleeves ?? []])
}

const onHerHead: readonly Part[] = ['mouth', 'hair', 'eyes', 'leftEye', 'rightEye', 'dust', 'goggles']

/** Her whole head goes where her face is put, with the hands that she holds to it. */
export const head = (face: Placement, ...hands: readonly Part[]) => ledBy<Part>('face', [...onHerHead, ...hands])(face)

/** Her head turns about the neck. Clockwise lifts her face. */
export const nod = together<Part>(['face', ...onHerHead], [0, 20])

export const arms = ['farUpperArm', 'farForearm', 'farHand', 'nearUpperArm', 'nearForearm', 'nearHand'] as const

const { body, dress } = standing
/** She breathes in: her arms rise by so much, but for what holds on to something, and her dress and her body stretch. */
export const breathe = (by: number, holdingOn: readonly Part[] = []): Move<Part> => [
  together(
    arms.filter(part => !holdingOn.includes(part)),
    [0, 0],
  )(0, [0, -by]),
  {
    body: { at: [body.at[0], body.at[1] - by / 2], scale: [body.scale[0], body.scale[1] + by / 150] },
    dress: { at: [dress.at[0], dress.at[1] - by * 0.6], scale: [dress.scale[0], dress.scale[1] + by / 120] },
  },
]
