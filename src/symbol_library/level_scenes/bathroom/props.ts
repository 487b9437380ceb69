// Small things of the bathroom. The origin of what can be carried is the point that the finger holds.
import { type Layer, type Library, rectangle, rest, touchShape } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { pieces } from '../../families'

const stills = pieces({
  // Carried.
  ear_buddrag: { show: 'Mc_ear_budscopy', at: [0.1, 0], scale: 0.926 },
  gogales_1copydrag: { show: 'SUNGLASS', at: [-37, -16], scale: 0.345 },

  /** Where the counter stands in the room; her poses lay her arms on it. */
  mc_basin: { show: '_49', at: [-74.3, 313.7], scale: 0.533 },
  water_tap: { show: '_52', at: [-67, -74], scale: 0.67 },
  Mc_ear_buds: { show: 'Mc_ear_budscopy', at: [-7.5, 8] },
  soap: { show: '_54', at: [-51, -32], scale: 0.67 },
  Symbol11: { show: 'Bitmap64', at: [-34.5, -53.5] },
  smoke01: { show: 'Symbol11', at: [0, 10], scale: 1.05 },
  ear_bud_glass_1: { show: '_58', at: [-30, -31], scale: 0.677 },
  ear_bud_glass_2: { show: '_59_1', at: [-30, -36], scale: 0.677 },
})

/** Five buds stand in a fan, in the back of the glass and once more before them. */
const fan = (dx: number, dy: number) =>
  (
    [
      [2.9, -8.6, 117.1],
      [-1.9, -10.4, 102.2],
      [-6.8, -12.6, 88.2],
      [-12.3, -12, 76.9],
      [-17.9, -8.7, 65.9],
    ] as const
  ).map(([x, y, turn]): Layer => ({ show: 'Mc_ear_buds', at: [x + dx, y + dy], scale: 0.431, turn }))
const buds = [...fan(0, 0), ...fan(13.6, 7.4)]

export const props: Library = {
  ...stills,
  handwash: {
    layers: [
      { show: 'SHADOO', at: [-35, 42], scale: [0.332, 0.294] },
      { show: '_53', at: [-47, -99], scale: [0.745, 0.74] },
    ],
  },

  /** On frame 1 a bud has been taken. */
  earbudsglass: {
    frames: 2,
    layers: [
      { show: 'SHADOO', at: [-29, 31], scale: [0.218, 0.237] },
      { show: 'ear_bud_glass_2', at: [-1, 10.9] },
      ...buds.slice(0, -1),
      { ...buds.at(-1), on: [0, 0] },
      { show: 'ear_bud_glass_1', at: [-1, 15.6] },
      { draw: touchShape(-48, -58, 96, 112) },
    ],
    scripts: { 0: stop },
  },

  /** Played, a bud is dipped into the warm water. */
  water_bowl: {
    frames: 17,
    layers: [
      { show: 'SHADOO', at: [-49, 30], scale: 0.443 },
      { show: '_51', at: [-84, -36], scale: 0.67 },
      { show: 'Bitmap65', at: [-68, -12], scale: 0.67 },
      { show: 'smoke01', at: [12, -61.1], scale: 0.8, alpha: 0.45 },
      {
        show: 'Mc_ear_buds',
        on: [1, 15],
        at: [14.3, -105],
        // As large as it was in the hand.
        scale: 1.06,
        turn: 95.4,
        mask: rectangle(-109, -200, 244, 198),
        keys: { 8: { at: [14.3, -50], ease: 1 }, 15: rest },
      },
      { show: '_50', at: [-84, -20], scale: 0.67 },
    ],
    scripts: { 0: stop, 16: [stop, call('attachBuds')] },
  },
  Mc_ear_budscopy: {
    layers: [
      { show: 'Bitmap62', at: [-51.9, -12.6], scale: 0.5 },
      { show: 'Bitmap61', at: [53.1, -18.6], scale: 0.5 },
      { show: 'Bitmap70', at: [-77.5, -18], scale: 0.5 },
    ],
  },
}
