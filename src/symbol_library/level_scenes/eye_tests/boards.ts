// The boards on which fingers, number plates and colours are asked: a dark display with a tick and a cross, and keys beside it.
import { type Layer, type Library, type Point, rectangle, rest, type SymbolRecord } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { labelled, pieces } from '../../families'
import { popIn } from '../../pop_in'
import { poppingTick } from '../row_ticks'
import { boardPlaces, colourKeys, digitKeys } from './keys'
import { panel } from './table'

/** The middle of the display, from left to right. */
const middle = -174

const board = (display: readonly Layer[], keys: readonly Layer[]): SymbolRecord => ({
  layers: [
    { show: 'Bitmap158', at: [-300, -65], scale: 0.5 },
    ...display,
    { show: 'wrongsing_1', name: 'wrongmc', at: [-88, -46], scale: 1.15 },
    { show: 'rightsign_inplate', name: 'rightTickMc', at: [-88, -46], scale: 1.15 },
    ...keys,
  ],
})

const digits = (words: string, size: number, [x, y]: Point, colour = '#fff'): Layer => ({
  write: { words, size, colour, align: 'center' },
  at: [x, y + 0.35 * size],
})

const keypad = Object.entries(digitKeys).flatMap(([name, at]): Layer[] => [
  { show: 'buttons_number', name, at, scale: 1.4, pivot: [21.4, 19.3] },
  digits(name.slice(-1), 44, [at[0], at[1] - 2], '#112446'),
])

const paints: Record<keyof typeof colourKeys, string> = {
  hitorange: 'Bitmap160',
  hitgreen: 'Bitmap161',
  hitblack: 'Bitmap162',
  hitred: 'Bitmap163',
  hitSky: 'Bitmap164',
  hitBlue: 'Bitmap165',
  hityellow: 'Bitmap168',
  hitExtra: 'Bitmap167',
  hitpink: 'Bitmap166',
}

const paintBox = Object.entries(colourKeys).flatMap(([name, at]): Layer[] => [
  { show: 'Bitmap159', at, scale: 0.55, pivot: [58, 52.5] },
  { show: paints[name as keyof typeof paints], name, at, scale: 0.6, pivot: [45, 40.5] },
])

/** All of the room that the table leaves to be seen. */
const behindTheTable = rectangle(0, 0, 800, 363)

/** Where the Doctor's own hand hangs, in the room and in the drawing of the large one. */
const hisHand = { at: [116, 350], pivot: [26, 196] } as const
/** He holds it out to show his fingers, and draws it back. So it always covers the one at his side: he has no third. */
const drawnBack = 0.32

/** A board springs out of the table, and sinks into it again. */
const springsUp = (layer: Layer & { at: Point }, gone = 22) => popIn(layer, { from: { at: [layer.at[0], 436] }, hop: 8, gone })

export const boards: Library = {
  // How many fingers?
  finger_test_1: panel({ handNumberLbl: 'handNumberAnimDone', handNumBackAnim: 'handNumBackAnimDone' }, [
    {
      show: 'hand_test1_01',
      name: 'handMc',
      on: [15, 21],
      ...hisHand,
      scale: 0.46,
      mask: behindTheTable,
      keys: { 15: {}, 22: { scale: 0.46 * drawnBack } },
    },
    springsUp({ show: 'panal_number', name: 'plate', at: boardPlaces.fingers }),
  ]),
  panal_number: board([{ ...digits('', 110, [middle, 0]), name: 'numberTxt' }], keypad),
  hand_test1_01: {
    frames: 25,
    labels: { goBack: 17, blank: 24 },
    layers: [
      {
        show: 'palm_1',
        name: 'hand1',
        on: [1, 23],
        at: hisHand.pivot,
        pivot: hisHand.pivot,
        scale: drawnBack,
        keys: {
          9: { scale: 1.03, turn: -2.5, ease: 1 },
          13: { scale: 0.98, turn: 1.5 },
          16: { scale: 1, turn: 0 },
          23: { scale: drawnBack },
        },
      },
    ],
    scripts: { 0: stop, 16: [stop, call('handUpDone')], 23: [stop, call('handUpgoBackDone')], 24: stop },
  },

  // Which number is on the plate?
  short_vision_colour_num_test: panel({ visualNumTask: 'visualNumAnimZoomDone', visMidLbl: 'visMidLblDone' }, [
    springsUp({ show: 'colorl_number', name: 'vPannel', at: boardPlaces.plates }),
  ]),
  colorl_number: board(
    [
      { show: '_2s', at: [middle - 50, 0], scale: [0.36, 0.46], pivot: [164.5, 94.5] },
      { show: 'text_color', name: 'visNumMc', at: [middle - 50, 0] },
      { ...digits('', 52, [middle + 62, 8]), name: 'txtNum' },
    ],
    keypad,
  ),
  text_color: {
    frames: 18,
    labels: { midGoOut: 12 },
    layers: [
      {
        show: 'text1',
        name: 'vis',
        scale: 0.2,
        alpha: 0,
        keys: { 7: { scale: 1.05, alpha: 0.62 }, 11: { scale: 1, alpha: 0.8 }, 17: rest },
      },
    ],
    scripts: { 0: stop, 11: [stop, call('colorNumZoomDone')], 17: [stop, call('midGoOutDone')] },
  },

  // Which colour has the fruit?
  colour_test: panel(
    { boxColorTask: 'colorBoxAnimZoom', boxColorMid: 'boxColorMidDone' },
    [springsUp({ show: 'colorl_color', name: 'colorPannel', at: boardPlaces.colours }, 23)],
    25,
  ),
  colorl_color: board([{ show: 'azsdresdfgdh', name: 'fruitMc', at: [middle - 10, 0] }], paintBox),
  azsdresdfgdh: {
    frames: 21,
    labels: { midGoOutFruit: 14 },
    layers: [
      {
        show: 'Allfruits',
        name: 'f1',
        scale: 0.2,
        alpha: 0,
        keys: { 8: { scale: 1.05, alpha: 1, ease: 1 }, 13: { scale: 1, ease: 1 }, 20: { ...rest, ease: 1 } },
      },
    ],
    scripts: { 0: stop, 13: [stop, call('fruitZoomDone')], 20: [stop, call('midGoOutFruitDone')] },
  },
  Allfruits: labelled({
    green: { show: '_127', at: [-55, -49] },
    orange: { show: '_128', at: [-55, -46] },
    yellow: { show: 'Bit98map3', at: [-70, -45], scale: 0.5 },
    red: { show: '_130', at: [-42, -49] },
    pink: { show: 'draganfruit', at: [0, 2], scale: 0.35 },
  }),

  // Played from frame 1, the tick pops up and the cross pulses; both then stay.
  rightsign_inplate: {
    frames: 17,
    labels: { blank: 16 },
    layers: [poppingTick([1, 15])],
    scripts: { 15: stop, 16: stop },
  },
  wrongsing_1: {
    frames: 13,
    labels: { blank: 12 },
    layers: [{ show: 'wrongsing', on: [0, 11], scale: 0.492, keys: { 4: { scale: 0.56 }, 8: { scale: 0.46 }, 11: rest } }],
    scripts: { 11: stop, 12: stop },
  },

  ...pieces({
    buttons_number: { show: 'Bit0282map1', scale: 0.5 },
    text1: { ...digits('', 62, [0, 0]), name: 'inText' },
    draganfruit: { show: '_131', at: [-112, -151] },
    wrongsing: { show: 'Bitmap100', at: [-51, -49] },
  }),
}
