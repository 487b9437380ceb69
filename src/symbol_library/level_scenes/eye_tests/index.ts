import { countingHand } from './counting_hand'
import { props } from './props'
import { scene } from './scene'

export const eyeTests = {
  ...countingHand,
  ...props,
  ...scene,
}
