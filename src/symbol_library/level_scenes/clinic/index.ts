/*
 * Joins the clinic's hint hand, letter, props and scene into one library.
 */
import { gathered } from '../../families'
import { hintHand } from './hint_hand'
import { letter } from './letter'
import { props } from './props'
import { scene } from './scene'

export const clinic = gathered(hintHand, letter, props, scene)
