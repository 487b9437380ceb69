import { props } from './props'
import { scene } from './scene'

export const home = {
  ...props,
  ...scene,
}
