/*
 * Hands the five symbol libraries of the garden to gathered and exports the result.
 */
import { gathered } from '../../families'
import { dustStorm } from './dust_storm'
import { hintHand } from './hint_hand'
import { leaves } from './leaves'
import { props } from './props'
import { scene } from './scene'

export const garden = gathered(dustStorm, hintHand, leaves, props, scene)
