import { hintHand } from './hint_hand'
import { props } from './props'
import { scene } from './scene'

export const bathroom = {
  ...hintHand,
  ...props,
  ...scene,
}
