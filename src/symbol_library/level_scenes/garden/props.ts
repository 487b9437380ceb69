// What lies, hangs and grows in the garden of level 1.
import { type Drawing, type Layer, type Library, mirrored, type Point, rest, touchShape } from '../../../stage/symbol'
import { answerAsOne, goTo, stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { closedAgain, doorLeaf, opens, shuts, wideOpen } from '../doors'

/**
 * The two scales differ slightly, so the picture is a little squashed before it is turned. Both
 * the rope on the lawn and the dragged one take their pair from here, which keeps them alike. The
 * rope that the storm leaves takes only one, because its other handle needs a scale and skew of
 * its own.
 */
const handle = (at: Point, turn: number): Layer => ({ show: 'Bitmap21', at, scale: [0.397, 0.372], turn })

/**
 * Only the curve differs from one string to the next. Colour and width are shared by the kite on
 * the lawn, the dragged kite and the string lying in scene.ts after the storm. No layer there
 * scales the kite or the loose string, so 1.2 gives the same thickness in both. Without a fill the
 * loops stay open lines.
 */
export const kiteString = (path: string): Drawing => ({ path, stroke: '#D95C0D', width: 1.2 })

/**
 * The rope and the kite on the lawn have a touch shape and answerAsOne; their dragged copies have
 * neither. In gardenDoorLeaf the closed picture is on frame 0 alone, and the open one runs from 1
 * to closedAgain - 1, so its keys move with the numbers in doors. In front_grass_1 frame 0 stops,
 * and the bushes stand until something plays them on. From then on frame 8 sends them back to 1,
 * not to 0, where the stop would end the swaying. Key 4 is the furthest lean, and rest on 8 leads
 * back to the first pose.
 */
export const props: Library = {
  skipingonfloor: {
    layers: [
      { show: 'SHADOO', at: [-41.4, -12.6], scale: [0.117, 0.058], turn: 11.2 },
      handle([-12, -3.7], -168.3),
      { show: 'SHADOO', at: [-12.4, -27.3], scale: [0.11, 0.073], skew: [12.9, 30.6] },
      handle([11.1, -9.3], -143.5),
      { show: 'Bitmap32', at: [-32, -14], scale: 0.642 },
      { draw: touchShape(-55.8, -47.1, 120.5, 94.7) },
    ],
    scripts: { 0: answerAsOne },
  },
  skipingonfloordragobj: {
    layers: [handle([-12.9, -3.4], -168.3), handle([10.2, -9], -143.5), { show: 'Bitmap32', at: [-32.9, -13.7], scale: 0.642 }],
  },
  // As the storm leaves it.
  skipingonfloorcopy: {
    layers: [
      { show: 'SHADOO', at: [-69.4, -2.8], scale: [0.117, 0.058], turn: 11.2 },
      handle([-39.9, 6.1], -168.3),
      { show: 'SHADOO', at: [38.4, -41], scale: [0.111, 0.084], skew: [-8.3, 159.3] },
      { show: 'Bitmap21', at: [12.5, -26.7], scale: [0.397, 0.437], skew: [151.1, -27.6] },
      { show: 'Bitmap40', at: [-40, -33], scale: [0.646, 0.657] },
    ],
  },

  kite: {
    layers: [
      { show: '_31_1', at: [8.3, -31.6], scale: [0.319, 0.316], skew: mirrored },
      { draw: kiteString('M-10-13C-14 3-42-8-42 6C-42 20-14 22-2 12S6-8 12-6') },
      { show: 'Bitma000000p3', at: [-24, -15], scale: 0.33 },
      { draw: touchShape(-38.6, -44.1, 101.1, 92.6) },
    ],
    scripts: { 0: answerAsOne },
  },
  kitedrag: {
    layers: [
      { show: '_31_1', at: [9.2, -37.4], scale: 0.32, skew: [1.1, -178.9] },
      { draw: kiteString('M-9-19C-13-3-41-14-41 0C-41 14-14 16-2 6S6-14 12-11') },
      { show: 'Bitmap14_1', at: [-25.2, -20.9], scale: 0.507 },
    ],
  },

  ...pieces({
    swing_part1: { show: '_2', at: [-75, -26], scale: 0.67 },
    swing_part2: { show: 'Bitmap3', at: [-4, -141] },
    swing_part3: { show: 'Bitmap3', at: [-6, -141] },
    bushes: { show: 'bush_4', at: [-148, -62] },
    // In the shade of those before them.
    shadedBushes: { show: 'bushes', filter: { multiply: [0.63, 0.63, 0.63] } },
    front_bush_1: { show: 'bush_3', at: [-77, -88], scale: 1.031 },
    front_bush_2: { show: 'bush_3', at: [-55, -63], scale: 0.727 },
  }),
  // The empty swing.
  nvi_step1_swingcopy3: {
    layers: [
      { show: 'swing_part3', at: [-42.1, -34] },
      { show: 'swing_part1', at: [-4.5, 129.9] },
      { show: 'swing_part2', at: [38.9, 10.5] },
    ],
  },

  // Closed, and open.
  doo_1: {
    frames: 2,
    layers: [{ show: 'gardenDoorLeaf', name: 'leaf' }],
    scripts: { 0: [stop, answerAsOne, shuts], 1: opens },
  },
  gardenDoorLeaf: doorLeaf(
    { show: 'Bitmap38', on: [0, 0], at: [-28.9, -49.3], scale: [0.757, 0.748] },
    {
      show: 'Bitmap39',
      on: [1, closedAgain - 1],
      at: [29.5, 49.1],
      pivot: [57, 151],
      scale: [0.92, 0.65],
      keys: { [wideOpen]: { scale: 0.623 }, [closedAgain - 1]: rest },
    },
  ),

  _4grondbushess: { layers: [{ show: 'front_grass_1', name: 'mc', at: [24.1, -170.4] }] },
  // The wind leans every bush its own way. Frame 8 is never seen while they sway.
  front_grass_1: {
    frames: 9,
    layers: [
      { show: 'shadedBushes', at: [128.9, -15.7], skew: [-2.9, -2.6], keys: { 4: { at: [144, -16.3], skew: [2.8, 0] }, 8: rest } },
      { show: 'shadedBushes', at: [-248.4, -25.9], skew: [-3.4, -3.4], keys: { 4: { at: [-262.8, -25], skew: [-8.9, -3.4] }, 8: rest } },
      {
        show: 'front_bush_1',
        at: [323.1, -50],
        keys: { 4: { at: [312.6, -49.9], scale: [1, 1.01], skew: [-6.4, 0] }, 8: rest },
      },
      {
        show: 'front_bush_2',
        at: [-22.4, -23.6],
        keys: { 4: { at: [-18.9, -26.6], scale: [1, 1.06], skew: [8.8, 0] }, 8: rest },
      },
    ],
    scripts: { 0: stop, 8: goTo(1) },
  },
}
