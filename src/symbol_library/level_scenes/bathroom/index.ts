/*
 * Joins the bathroom's hint hand, props, scene and shower into one library.
 */
import { gathered } from '../../families'
import { hintHand } from './hint_hand'
import { props } from './props'
import { scene } from './scene'
import { shower } from './shower'

export const bathroom = gathered(hintHand, props, scene, shower)
