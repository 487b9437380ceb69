// The girl in the garden, seen three-quarters: how she stands there in each mood.
import { type Layer, type Library, type Placement, rest } from '../../stage/symbol'
import { records } from '../families'

/** She stands at ease. Near is the arm in front of her body, on the viewer's right. */
const standing = {
  legs: { show: 'nvi34leg', at: [-11.8, 179.7] },
  farUpperArm: { show: 'barmcopy2', at: [-33.6, 30], scale: [0.942, 1.063], skew: [16.8, 11.2], pivot: [0.1, -25.4] },
  farForearm: { show: 'bhand1', held: 0, at: [-43.7, 74.9], scale: [0.994, 0.973], skew: [36.3, -142.9], pivot: [-1.9, -25.4] },
  farHand: { show: 'bpaw', held: 8, at: [-69, 103.1], scale: 1.144, skew: [8.5, -171.5], pivot: [-10.2, -10.9] },
  body: { show: 'bclbodycopy', at: [14.9, 129.1], scale: [1.191, 1.184], skew: [-13.7, -176.7], pivot: [-1.6, 57.1] },
  dress: { show: 'Baby34Dress', at: [1.6, 111.4], scale: [1.56, 1.512], skew: [1.3, 0.8] },
  nearUpperArm: { show: 'barm', held: 4, at: [33.9, 28.8], scale: [1.082, 1.229], skew: [-17.9, 162.1], pivot: [-0.1, -26.8] },
  nearForearm: { show: 'bhand1', held: 3, at: [56, 71.1], scale: [1.094, 1.211], skew: [9.1, -170.1], pivot: [-0.2, -24.9] },
  nearHand: { show: 'bpaw', held: 0, at: [43.5, 114.3], scale: [1.204, 1.173], skew: [18.9, -161.1], pivot: [-0.5, -13.5] },
  face: { show: 'baby_face', at: [-1.5, -73.6], scale: [1.56, 1.52], turn: 1.5 },
  mouth: { show: 'leaps34', held: 0, at: [-19.2, -9.7], scale: [1.403, 1.232], skew: [16.9, -165] },
  hair: { show: 'babyhairL', held: 1, at: [-5.2, -99.5], scale: [1.082, 0.938], skew: [-8.2, 172.2], pivot: [0.2, 0.1] },
  leftEye: { show: 'Bnvieye_L', at: [-20.6, -59.6] },
  rightEye: { show: 'Bnvieye_R', at: [-20.6, -59.6] },
} satisfies Record<string, Layer>

type Body = keyof typeof standing

interface Mood {
  frames: number
  /** The frame on which she has breathed in; by the last one she is back at rest. */
  peak: number
  moves: Partial<Record<Body, Placement>>
}

const mood = ({ frames, peak, moves }: Mood) => ({
  frames,
  layers: Object.entries(standing).map(([part, layer]): Layer => {
    const move = moves[part as Body]
    return move ? { ...layer, keys: { [peak]: move, [frames - 1]: rest } } : layer
  }),
})

export const threeQuarterMoods: Library = records(
  {
    Babystndstp1normalL: {
      frames: 24,
      peak: 11,
      moves: {
        farUpperArm: { at: [-33.6, 28.7], skew: [16.8, 11.1] },
        farForearm: { at: [-43.9, 73.6] },
        farHand: { at: [-69, 101.9] },
        body: { at: [14.9, 128.3] },
        dress: { at: [1.6, 110.7] },
        nearUpperArm: { at: [33.9, 28] },
        nearForearm: { at: [56, 70.3] },
        nearHand: { at: [43.5, 113.5] },
        face: { at: [1.6, -73.2], turn: 3.7 },
        mouth: { at: [-18.5, -10.2], skew: [19, -162.8] },
        hair: { at: [-1, -99.4], skew: [-5.9, 174.4] },
        leftEye: { at: [-18, -60], skew: [0, 2] },
        rightEye: { at: [-18, -59.9], turn: 2.2 },
      },
    },
  },
  mood,
)
