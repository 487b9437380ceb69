// Level 2, the bathroom. Level 5 comes back to it.
import { type Layer, type Library, mirrored, type Placement } from '../../../stage/symbol'
import { behindTheCounter } from '../../girl_figure/front/bathroom'
import { linkButtons } from '../../menu_screens/link_buttons'
import { lightBetweenScenes } from '../home/covers'
import { handWaits } from './hint_hand'

/**
 * Both the level and roomBehindHer draw this very layer, so a change to its place or size shows in
 * the close-up too.
 */
const wall: Layer = { show: 'bathroom_apk_bg', at: [-8, -5], scale: 1.02 }
/** At the counter beside her daughter: a head taller, and cut off at the waist. */
const momsPlace: Placement = { at: [607, 168], scale: 1.35, skew: mirrored }

/**
 * Later layers lie over earlier ones, so the basin has to come first. It has no place here because
 * its own piece already sets it down in the room, at (-74.3, 313.7). The names matter:
 * hitBowlPlace hangs on bowlConMc, and counterBeforeHer finds the glass of buds by budsMc.
 */
const counter: readonly Layer[] = [
  { show: 'mc_basin', name: 'tabelMc' },
  { show: 'water_tap', name: 'tapMc', at: [266.1, 371.3], scale: 0.916 },
  { show: 'water_bowl', name: 'bowlConMc', at: [137.4, 348], scale: 0.781 },
  { show: 'hand_shower', name: 'fawaraaa', at: [572.5, 413.2], scale: 0.916 },
  { show: 'cloth_01', name: 'towelMc1', at: [676, 436.7], scale: 0.916 },
  { show: 'cloth_01', name: 'towelMc', at: [686.8, 414.9], scale: [0.825, 0.916], turn: 5.5 },
  { show: 'earbudsglass', name: 'budsMc', at: [693.1, 343.5], scale: 0.916 },
  { show: 'handwash', name: 'shampooMc', at: [183.1, 438.7], scale: 0.556 },
  { show: 'soap', name: 'soapMc', at: [303.3, 456.4], scale: [0.828, 0.698] },
]

/**
 * In Step2 the order of layers is their depth: nuvi comes before the counter, so it covers her,
 * and what is carried comes late, to pass over everything on it. Carried things wait to the right
 * of the stage, with x beyond 800. A touch area with `by` is placed from the layer of that name,
 * so renaming nuvi, nuvi2, bowlConMc or goggleMc means changing `by` as well. In counterBeforeHer
 * each thing loses its name, and the glass is held on frame 1, where nine of its ten buds are
 * left.
 */
export const scene: Library = {
  Step2: {
    layers: [
      wall,
      { show: 'Mc_momstp1', name: 'mom', ...momsPlace },
      { show: 'Mc_BabystndFstep1copy', name: 'nuvi2', at: [428, 283], scale: 0.541, skew: mirrored },
      { show: 'Mc_BNstanding_bathroom', name: 'nuvi', ...behindTheCounter },
      { show: 'BN_Normaldragobject', name: 'DNuvi', at: [1162.2, 289.2], scale: 0.53 },
      ...counter,
      { show: 'gogales_1copy', name: 'goggleMc', at: [133.7, 356.6], scale: 1.79 },
      lightBetweenScenes,

      { show: 'Nuvihintbubble_stp2', name: 'bubbleH', at: [590, 135] },
      { show: 'Nuvihintbubble_stp2frmom', name: 'bubbleM', at: [895.7, 153.3] },

      { show: 'hitfrstep11111', name: 'hitHandPosition', by: 'nuvi', at: [-0.9, 66], scale: [0.9, 0.42] },
      { show: 'hitfrstep11111', name: 'hitFace', by: 'nuvi', at: [0, -78.6], scale: [1.25, 0.7] },
      { show: 'hitfrstep11111', name: 'hitBowlPlace', by: 'bowlConMc', at: [7.8, -13], scale: [1.091, 0.61] },
      { show: 'hitfrstep11111', name: 'hitGoglsPlace', by: 'nuvi', at: [-2, -79], scale: [1.4, 0.463] },
      { show: 'hitfrstep11111', name: 'placeGoggleHit', by: 'goggleMc', at: [3.5, -1.3], scale: [1.125, 0.352] },
      { show: 'hitfrstep11111', name: 'hitBackNuvi', by: 'nuvi2', at: [-20, -68.2], scale: [1.069, 1.144] },
      // Either eye will do.
      { show: 'hitnew', name: 'hitEyesPlace', by: 'nuvi', at: [0, -19], scale: [2.1, 1.1] },

      ...linkButtons,
      { show: 'hand_shower_2', name: 'Dfawaraaa', at: [1130.2, 34.2], scale: 0.74 },
      { show: 'towel', name: 'DtowelMc', at: [1478.3, 268.3], turn: -1 },
      { show: 'ear_buddrag', name: 'DbudsMc', at: [1530.9, 482.1], scale: 0.9, turn: 63 },
      { show: 'ear_buddrag', name: 'DbudsNewMc', at: [1438.4, 482.1], scale: 0.9, turn: 63 },
      // Below the finger they are clear of her eyes.
      { show: 'sidegogalesdrag', name: 'DGoggls', at: [1161.1, 125.1], scale: 1.79, turn: -8, pivot: [0, -36] },
      { show: 'gogales_1copydrag', name: 'DgoggleMc', at: [983.4, 250.1], scale: 1.79 },
      { show: 'Symbolforstep22222step2', name: 'hand1', at: handWaits },
      { show: 'bigHandSy', name: 'bigHand', at: [956.3, 0] },
    ],
  },

  // The room once more, for her close-up. One bud is gone by then.
  roomBehindHer: { layers: [wall, { show: 'Mom_normal', ...momsPlace }] },
  counterBeforeHer: { layers: counter.map(({ name, ...thing }) => (name === 'budsMc' ? { ...thing, held: 1 } : thing)) },
}
