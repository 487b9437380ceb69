// The soft shadow on the ground, squeezed to fit under each kind of figure.
import { pieces } from './families'

export const groundShadows = pieces({
  shdw: { show: 'SHADOO', at: [-32, -9], scale: [0.247, 0.257] },
  shadow000: { show: 'SHADOO', at: [-56, -13], scale: [0.545, 0.383] },
  SHFDFDF: { show: 'SHADOO', at: [-49.3, -5.7], scale: [0.375, 0.289], turn: -5.1 },
  shadowcat: { show: 'SHADOO', at: [-50.5, -2.1], scale: [0.383, 0.257], turn: -5.7 },
})
