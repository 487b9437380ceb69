// What all of Nuvi's figures have in common.
import { type Layer, touchShape } from '../../stage/symbol'
import { figure } from '../figures'
import { stopNuviLoopSounds } from './mood_sounds'

/** Where her poses stand in a figure. */
export const place = { at: [-2.4, -55.2] } as const

export const herFigure: typeof figure = (poses, around) => figure(poses, { place, entered: stopNuviLoopSounds, ...around })

/** For where she stands, seen from the front. All of her takes presses and drops, the gaps between her limbs too. */
export const shadow: Layer = { show: 'shdw', at: [-2.2, 180.7], scale: 2.134 }
export const touchArea: Layer = { draw: touchShape(-94, -176, 164, 308) }

/** Her moods while she wears the goggles. */
export const inGoggles = ['ExpNormalGog', 'ExpTenseGog', 'ExpSobbingGog'] as const
