// The letter that Mom brings. It opens over the darkened room, is typed out and closes again; afterwards it lies on the desk.
import type { Layer, Library, Placement, Point, Span, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { pieces, pulse } from '../../families'
import { letterWidth, uncovered } from '../typing'

const size = 19
/** What is printed on the form, and what has been filled in. */
const [printed, filledIn] = ['#33294F', '#7E1517']

type Entry = readonly [words: string, colour: string, at: Point, typed: Required<Span>]

/** Blank until it is played. The pencil is heard for as long as it writes. */
const text = (entries: readonly Entry[], frames: number, done: string): SymbolRecord => ({
  frames,
  layers: entries.map(([words, colour, at, typed]) =>
    uncovered({ write: { words, size, colour }, at }, [at[0], at[1] - size, letterWidth * size * words.length, 1.5 * size], ...typed),
  ),
  scripts: {
    0: stop,
    [entries[0]![3][0]]: play('Textreadout', 'textreadSND', true),
    [entries.at(-1)![3][1]]: stopSound('textreadSND'),
    [frames - 1]: [stop, call(done)],
  },
})

const atTheDoctor: Placement = { at: [-215, -30], scale: 0.154 }
const opened: Placement = { at: [16.4, 38], scale: 1 }
const onTheDesk: Placement = { at: [-330, -2], scale: 0.15 }

const onceRead = (layer: Layer): Layer => ({ ...layer, on: [1] })

export const letter: Library = {
  appointment: {
    frames: 22,
    labels: { midPaper: 12 },
    layers: [
      { show: 'black_patch_1', on: [1], at: [-1.4, -1.4], alpha: 0, keys: { 11: { alpha: 0.75 }, 21: { alpha: 0 } } },
      { show: 'app_latter', name: 'letterMc', on: [1], ...atTheDoctor, keys: { 11: opened, 21: onTheDesk } },
    ],
    scripts: { 0: stop, 11: [stop, call('paperZoomDone')], 21: [stop, call('paperZoomOutDone')] },
  },
  app_latter: {
    layers: [
      { show: 'Bitmap105', at: [-108, -164] },
      { show: 'Bitmap120', at: [-122, -164], scale: 0.5 },
      { show: 'Symbol7', at: [-58, 20], scale: 0.7, pivot: [5.5, 0.6], alpha: 0.32 },
      { show: 'pre_1copy', name: 'text1Mc', at: [-10, -106] },
      { show: 'pre_1copy2', name: 'text2Mc', at: [-98, 126] },
      { show: 'Bitmap132', at: [42, -22] },
      { show: 'Bitmap131', at: [-100, -135], scale: 0.5 },
      { show: 'closeLetter', name: 'closeBtn', at: [136, -152] },
    ],
  },
  // Nothing else tells that the letter is to be closed. So it swells by as many pixels as the title's large button, and as calmly.
  closeLetter: pulse({ show: 'sdfsfgdgdf' }, 43, 1.3),
  pre_1copy: text(
    [
      ['Patient name:', printed, [0, 0], [9, 23]],
      ['Nuvi', filledIn, [0, 24], [24, 29]],
      ['Age:', printed, [0, 54], [30, 35]],
      ['4 yrs', filledIn, [44, 54], [36, 43]],
    ],
    45,
    'text1McDone',
  ),
  pre_1copy2: text(
    [
      ['Problem:', printed, [0, 0], [9, 17]],
      ['Itchy, watery eyes', filledIn, [0, 24], [18, 36]],
    ],
    46,
    'text2McDone',
  ),

  // On the desk: the Doctor's pad, and on frame 1 the letter on it.
  app_letter_1: {
    frames: 2,
    layers: [
      { show: 'pad_01', at: [-2.3, 0], scale: [0.656, 0.394], skew: [30, 3] },
      onceRead({ show: '_91', at: [-41, -11], scale: 0.67 }),
      onceRead({ show: 'Symbol7', at: [-16.3, 2.5], scale: [0.145, 0.121], skew: [59.1, 13.2], pivot: [6.2, 0.7], alpha: 0.32 }),
      onceRead({ show: 'Bitmap87', at: [-16, -10], scale: 0.5 }),
      onceRead({ show: 'Bitmap86', at: [-21, 5] }),
    ],
    scripts: { 0: stop },
  },

  ...pieces({ Symbol7: { show: 'Bitmap85', at: [-36, -117] } }),
}
