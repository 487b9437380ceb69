// Level 1, the garden: before the dust storm on frame 0, after it on frame 1.
import { type Layer, type Library, mirrored, type Span } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { linkButtons } from '../../menu_screens/link_buttons'
import { handWaits } from './hint_hand'
import { paleLeaf } from './leaves'
import { kiteString } from './props'

/**
 * A span names its first and last frame, so this one is frame 0 alone. The whole rope and the kite
 * take it, and are gone as soon as the scene stands on frame 1. Layers that have no span, such as
 * the door, the rabbits and the people, are there on both frames.
 */
const before: Span = [0, 0]
/**
 * What the storm leaves takes this span. In dust_storm.ts the veil is at full alpha from frame 157
 * to 162 and frameChangeDone is called on 159, so a switch from frame 0 to 1 at that call is
 * covered. If the veil's keys move, the call has to stay between them.
 */
const after: Span = [1, 1]

/** Leaves that the storm has left: where they lie, their size and turn. */
const scattered = (leaf: Layer, ...places: readonly (readonly [x: number, y: number, scale: number, turn: number])[]): Layer[] =>
  places.map(([x, y, scale, turn]) => ({ ...leaf, on: after, at: [x, y], scale, turn }))

/**
 * Layers are listed from back to front, so the order matters: the first leaves lie behind the door
 * and the figures, those after plant in front of the bushes. Two leaves are written out because
 * scattered sets a turn but no skew. A touch area with by counts its place from the layer named
 * there: hitBackPos at [0.2, -5.4] is almost at nuvi's own point, and moving doorMc here takes
 * hitNearDoor along. The dragged copies wait to the right of the 800 wide stage; DskipngRope has
 * the same turn of 15 as the rope it stands for.
 */
export const scene: Library = {
  Step1: {
    frames: 2,
    layers: [
      { show: 'bg_l_1', at: [-2, -29] },

      { show: 'mc_clowd_01copy', on: after, at: [265.9, 605.7], scale: [0.45, 3.07], skew: mirrored, pivot: [449.4, 74.7], alpha: 0.352 },
      ...scattered({ show: 'leaf_13' }, [152, 402, 0.5, 20], [318, 322, 0.35, -60], [498, 398, 0.45, 130]),
      { show: 'mc_leaf_2', on: after, at: [262, 372], scale: 0.562, skew: [30, 210] },
      { show: 'mc_leaf_2', on: after, at: [441, 297], scale: 0.376, skew: [-70, 110] },
      ...scattered(paleLeaf, [92, 381, 1.219, -15]),
      ...scattered({ show: 'mc_leaf_3' }, [389, 426, 1.22, 160]),
      ...scattered(paleLeaf, [596, 351, 0.871, 40]),
      ...scattered({ show: 'drgerty' }, [214, 429, 0.769, 0], [355, 352, 0.613, 75], [540, 290, 0.769, -140]),
      ...scattered({ show: 'laf_5' }, [455, 361, 0.5, 25]),

      { show: 'doo_1', name: 'doorMc', at: [332.5, 211.1], scale: 0.918 },
      { show: '_42', at: [270.3, 236.2], scale: 0.329 },
      { show: 'Mc_mom_step_1in_out', name: 'momCome', at: [440.2, 172], scale: 0.857, skew: mirrored },
      { show: 'Mc_momstp1', name: 'mom', at: [376.9, 157.8], scale: 0.857, skew: mirrored },

      { show: 'skipingonfloor', name: 'skipngRope', on: before, at: [507.1, 363.7], turn: 15 },
      { show: 'kite', name: 'kite', on: before, at: [403.3, 364.4] },
      { show: 'skipingonfloorcopy', on: after, at: [559.7, 318.8], scale: 0.775, turn: 15 },
      { draw: kiteString('M102 308C90 318 74 322 76 334C80 350 112 340 116 332C122 320 92 322 96 338C100 354 124 356 134 350'), on: after },
      { show: 'Bitmap12', on: after, at: [113.7, 311.5], scale: [0.406, 0.409], skew: [-15.1, 164.9] },
      { show: 'Bitmap2', on: after, at: [117.3, 291.8], scale: [0.205, 0.206], skew: [-15.1, 164.9] },

      { show: 'Mc_Rabbit', name: 'rab1', at: [291, 335.5], scale: 0.462 },
      { show: 'Mc_Rabbit', name: 'rab2', at: [452.5, 298.7], scale: 0.42 },
      { show: 'Mc_Rabbitjumplefttorightcopy2', name: 'rab', at: [-40, 240], scale: 0.291 },
      { show: 'Mc_BNstanding_step1', name: 'nuvi', at: [183.3, 282.4], scale: 0.476 },
      { show: 'Mc_BabystndFstep1', name: 'nuvi1', at: [183.3, 283], scale: 0.485, skew: mirrored },

      { show: '_4grondbushess', name: 'plant', at: [383.4, 466.2], scale: [1.122, 1.05], turn: 1.3, pivot: [0, -196.3] },
      ...scattered({ show: 'leaf_13' }, [100, 452, 0.809, -30], [178, 467, 0.999, 50], [246, 437, 0.699, 140]),
      ...scattered(paleLeaf, [274, 464, 1.741, 10], [402, 438, 1.42, -150], [621, 455, 1.742, 35]),
      { show: 'Bitmap31_1', on: after, at: [451, 414], scale: 0.706 },

      { show: 'tornado_3', name: 'tornadoMc', at: [787.9, 212.9] },
      { show: 'tree_2', name: 'nuvi2', at: [580.7, 97.9] },
      { show: 'Nuvihintbubble_stp1', name: 'bubbleH', at: [1149.8, 30.2] },

      { show: 'hitfrstep11111', name: 'hitSwingPlace', by: 'nuvi2', at: [73.9, 179.2] },
      { show: 'hitfrstep11111', name: 'hitBackPos', by: 'nuvi', at: [0.2, -5.4], scale: [0.926, 0.971] },
      { show: 'hitfrstep11111', name: 'hitKitePlace', by: 'nuvi1', at: [234.8, 86.6], scale: [0.86, 0.414] },
      { show: 'hitfrstep11111', name: 'hitNearDoor', by: 'doorMc', at: [10.5, -11.1], scale: [0.925, 0.88] },

      ...linkButtons,
      { show: 'BN_Normaldragobjectcopy', name: 'DNuvi', at: [1165.6, 247.2], scale: 0.504 },
      { show: 'skipingonfloordragobj', name: 'DskipngRope', at: [968.7, 305.2], turn: 15 },
      { show: 'kitedrag', name: 'Dkite', at: [946.2, 378] },
      { show: 'Symbolforstep22222hand1', name: 'hand1', at: handWaits },
      { show: 'bigHandSy', name: 'bigHand', at: [906.5, -44.5] },
    ],
    scripts: { 0: stop },
  },
}
