import { hintHand } from './hint_hand'
import { props } from './props'
import { scene } from './scene'
import { shower } from './shower'

export const bathroom = {
  ...hintHand,
  ...props,
  ...scene,
  ...shower,
}
