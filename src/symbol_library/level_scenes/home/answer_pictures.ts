// The two answers to each of Mom's questions, as pictures: on the left what hurts the eyes, on the right what helps them.
import type { Layer, Library } from '../../../stage/symbol'
import { records } from '../../families'
import { girl as fromTheFront, reach } from '../../girl_figure/front/rig'
import { girl as threeQuarters } from '../../girl_figure/three_quarter/rig'

/** The outlines of the two panels. They meet in a slanted line. */
export const panels = { wrong: 'M0 1.5H272L219 312.5H0Z', right: 'M278 4H518.5V310H225Z' }

/**
 * Kept as named parts, not as a plain list, because the eyes have to be found again: only one eye
 * is given here, and the other is added from shutEye.
 */
const rubbing = fromTheFront({
  outfit: 'evening',
  eyes: { show: 'BNeyeredcopynodustnormal_L', held: 0 },
  mouth: 'sad',
  dusty: true,
  holds: reach('right', { wrist: [-54, -20], fingers: 255, hand: 'rubbing' }),
})
/**
 * Takes its placement from the first eye, so both move together if the rig changes. The spread
 * must come first, or it would overwrite the symbol and the held frame.
 */
const shutEye: Layer = { ...rubbing.eyes, show: 'BNeyeredcopynodustnormal_R', held: 8 }

/**
 * Both eyes are given at once, so its parts can be used just as they come.
 */
const staring = threeQuarters({
  outfit: 'seatedAtHome',
  eyes: ['Eyebkinkwatchred', 'Eyeblinkwacth1red'],
  goggles: true,
  mouth: 'sad',
})

/**
 * Each key becomes the name of a symbol. Layers run from back to front, as with the basin before
 * the girl. Both sides share the card's coordinates, so the right bathroom is the left one moved
 * 250.1 across.
 */
export const answers = {
  test2: {
    wrong: [
      { show: 'bathroom_testbg', at: [-46.6, -17.8], scale: 1.02 },
      { show: 'rubsHerEye', at: [128, 169], scale: 0.69 },
      { draw: { path: 'M58 140q-6 10-1 22M49 136q-8 14-1 30', stroke: '#A9573C', width: 2.5 } },
      { show: 'basin', at: [-69, 244] },
    ],
    right: [
      { show: 'bathroom_testbg', at: [203.5, -17.8], scale: 1.02 },
      { show: 'Bitmap174', at: [263, -8], scale: 0.64 },
      { show: 'basin', at: [215.4, 244] },
      { show: 'Bitmap175', at: [358, 245] },
    ],
  },
  test3: {
    wrong: [
      { show: 'eye_test_bg_1', at: [-17.9, -17] },
      { show: 'sitsTooClose', at: [170, 162], scale: 0.52 },
      { show: 'eye_test_bg_2', at: [-8, 58], scale: 1.3 },
    ],
    right: [
      { show: 'eyetestbg', at: [218.4, -15] },
      { show: 'Bitmap176', at: [368, 64], scale: 0.56 },
    ],
  },
  test5: {
    wrong: [{ show: 'Bitmap179', at: [-167, -105] }],
    right: [{ show: 'Bitmap178', at: [87, -122] }],
  },
  test4: {
    wrong: [
      { show: 'test_game_bg', at: [-4.6, -7.7] },
      { show: 'Bitmap186', at: [44, 50], scale: 0.71 },
    ],
    right: [
      { show: 'Bitmap9', at: [192.3, -11.6] },
      { show: 'Bitmap188', at: [272, 112], scale: 0.71 },
    ],
  },
} satisfies Record<string, Record<keyof typeof panels, readonly Layer[]>>

/**
 * The mask is set on each layer, as backgrounds reach past the slanted line and would cover the
 * other answer; Bitmap170 lies unmasked beneath both. The shut eye goes in directly after the
 * first, so parts later in the rig still cover it.
 */
export const answerPictures: Library = {
  ...records(answers, ({ wrong, right }) => ({
    layers: [
      { show: 'Bitmap170', at: [-4, -4], scale: 0.5 },
      ...wrong.map(layer => ({ ...layer, mask: panels.wrong })),
      ...right.map(layer => ({ ...layer, mask: panels.right })),
    ],
  })),
  rubsHerEye: { layers: Object.entries(rubbing).flatMap(([part, layer]) => (part === 'eyes' ? [layer, shutEye] : [layer])) },
  sitsTooClose: { layers: Object.values(staring) },
}
