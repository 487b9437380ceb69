/*
 * Gathers the symbols of the eye tests from their separate modules into one flat record.
 */
import { boards } from './boards'
import { checklist } from './checklist'
import { countingHand } from './counting_hand'
import { eyeMachine } from './eye_machine'
import { hintHand } from './hint_hand'
import { icons } from './icons'
import { mirror } from './mirror'
import { props } from './props'
import { scene } from './scene'
import { spares } from './spares'
import { spark } from './spark'
import { steering } from './steering'
import { table } from './table'

/**
 * With spreads, a later module silently replaces an earlier symbol of the same name, so names must
 * be unique across them.
 */
export const eyeTests = {
  ...boards,
  ...checklist,
  ...countingHand,
  ...eyeMachine,
  ...hintHand,
  ...icons,
  ...mirror,
  ...props,
  ...scene,
  ...spares,
  ...spark,
  ...steering,
  ...table,
}
