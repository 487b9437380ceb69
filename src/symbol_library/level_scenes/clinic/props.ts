// The side table, and what the Doctor puts on it: a bowl of lollipops and his torch.
// The origin of what can be carried is the point that the finger holds.
import { type Layer, type Library, type Point, touchShape } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { popIn } from '../../pop_in'

/** In the units of the stage, as the whole table is. They pop up to these very places, where the things that can be picked up take over. */
export const onTheTable = {
  bowl: { show: 'candybowl', at: [236.7, 426.4], scale: 0.9 },
  torch: { show: 'torch_01', at: [612.8, 428], scale: 0.9 },
} satisfies Record<string, Layer>

const tableTop: Point = [404.1, 471.2]
const lollipop = (at: Point, turn: number): Layer => ({ show: 'cakepop_1', at, scale: 0.384, turn })

const spark = { path: 'M0 -20Q2 -2 20 0Q2 2 0 20Q-2 2 -20 0Q-2 -2 0 -20z', fill: '#fff', stroke: '#FFD83D', width: 1.6 }
const twinkle = (at: Point, scale: number, from: number): Layer => ({
  draw: spark,
  at,
  scale: 0.1,
  on: [from, from + 12],
  keys: { [from + 6]: { scale }, [from + 12]: { scale: 0.1 } },
})

export const props: Library = {
  // It springs up by itself, unless the level sends it to "blank" on its first tick.
  table_1copy2: {
    frames: 17,
    labels: { blank: 16 },
    layers: [
      popIn({ show: 'table_2copy2', on: [0, 14], at: tableTop }, { from: { at: [404.1, 544.7], scale: 0.402 }, hop: 13 }),
      { show: 'table_2copy3', name: 'mc', on: [15, 15] },
    ],
    scripts: { 3: play('TableAppears'), 15: stop, 16: stop },
  },
  table_2copy3: {
    frames: 2,
    layers: [
      { show: 'table_2copy2', at: tableTop },
      { show: 'candy_battery', name: 'objectAppear', on: [1] },
    ],
    scripts: { 0: stop },
  },
  // As it stands while the torch is in use.
  laidTable: {
    layers: [
      { show: 'table_2copy2', at: tableTop },
      { ...onTheTable.bowl, held: 1 },
    ],
  },
  candy_battery: {
    frames: 17,
    layers: [
      popIn({ ...onTheTable.bowl, on: [0, 15] }, { hop: 8 }),
      popIn({ ...onTheTable.torch, on: [0, 15] }, { hop: 8, wideFirst: true }),
    ],
    scripts: { 2: play('MachinNot', 'machinAppearSND'), 16: [stop, call('objectAppearDone')] },
  },

  // On frame 1 a lollipop has been taken.
  candybowl: {
    frames: 2,
    layers: [
      { show: 'SHADOO', at: [-46.2, 30.9], scale: 0.435 },
      { show: '_63', at: [-82, -34], scale: 0.83 },
      lollipop([-8.9, -34], -13),
      lollipop([39.6, -32], 13.5),
      lollipop([-56.7, -23.8], -26.5),
      { ...lollipop([80, -24], 42), on: [0, 0] },
      { show: '_64', at: [-85, -36] },
      { show: '_62', at: [-84, -19], scale: 0.83 },
      { draw: touchShape(-90, -92, 214, 142) },
    ],
    scripts: { 0: stop },
  },

  torch_01: {
    layers: [{ show: 'Bitmap73', at: [-107, -11] }, { show: '_65', at: [-106, -62] }, { draw: touchShape(-107, -62, 213, 125) }],
  },
  // Carried, it shines on the point under the finger.
  torch_01copy: {
    layers: [{ show: 'dfdfdfd', name: 'hitLight', at: [10, 10] }, { show: 'twinkles' }, { show: '_65', at: [133, 48] }],
  },
  twinkles: {
    frames: 25,
    layers: [twinkle([-66, -52], 1.6, 0), twinkle([44, -74], 1.3, 4), twinkle([-60, 58], 1.2, 8), twinkle([22, -26], 1.1, 12)],
  },

  ...pieces({
    dfdfdfd: { show: 'Bitmap127', at: [-106, -105], scale: 0.5 },
    cakepopcopy3: { show: 'cakepop', at: [-36, -114] },
    cakepop_1: { show: 'cakepop', at: [-39, -112] },
    table_2copy2: { show: 'frontpanal', at: [0, 0.1], scale: [1, 1.429], skew: [3.2, 0], pivot: [382.2, 63.3] },
  }),
}
