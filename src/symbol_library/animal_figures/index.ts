import { gathered } from '../families'
import { catDance } from './cat_dance'
import { catParts } from './cat_parts'
import { catPoses } from './cat_poses'
import { rabbitHops } from './rabbit_hops'
import { rabbitWithKite } from './rabbit_kite'
import { rabbitParts } from './rabbit_parts'
import { rabbitPoses } from './rabbit_poses'

export const animalFigures = gathered(rabbitParts, rabbitPoses, rabbitHops, rabbitWithKite, catParts, catPoses, catDance)
