// Mom's list of five precautions. It drops in over the darkened room, a line is typed, a row is ticked, and Next leads on.
import { type Layer, type Library, type Point, roundedRectangle, type SymbolRecord } from '../../../stage/symbol'
import { call, goTo, play, stop } from '../../../stage/verbs'
import { pieces, pulse, records } from '../../families'
import { popIn } from '../../pop_in'
import { rowTick } from '../row_ticks'
import { typed } from '../typing'
import { outline, type PrecautionPicture, precautionPicture } from './precaution_pictures'
import { listHeading, precautions } from './words'

interface Precaution {
  name: string
  lines: readonly string[]
  picture: PrecautionPicture
  /** How far its words stand to the right of the picture's middle, clear of the flower that a service may show in the corner. */
  aside?: number
  /** The frame on which its last letter is there, and what it calls then. */
  typeEnd: number
  done: string
  /** The label at which its page and its tick stand finished. */
  finished: string
}

const { glasses, washing, television, medicine, sleep } = precautions

const rows: Readonly<Record<string, Precaution>> = {
  pre_1: { name: 'firstText', lines: glasses, picture: 'wearGlasses', typeEnd: 71, done: 'firstTextDone', finished: 'endLabFTxt' },
  pre_3: { name: 'secondText', lines: washing, picture: 'washEyes', typeEnd: 29, done: 'secondTextDone', finished: 'endLabSTxt' },
  pre_4: {
    name: 'thirdText',
    lines: television,
    picture: 'watchTv',
    aside: 18,
    typeEnd: 30,
    done: 'thirdTextTextDone',
    finished: 'endLabTTxt',
  },
  pre_5: { name: 'fourthText', lines: medicine, picture: 'useDrops', typeEnd: 51, done: 'fourthTextDone', finished: 'endLabFrTxt' },
  pre_6: { name: 'fifthText', lines: sleep, picture: 'goToBed', typeEnd: 24, done: 'fifthTextDone', finished: 'endLabFvTxt' },
}

const size = 18

/** From the middle of its picture to the middle of its words. */
const toWords = ({ lines, aside = 0 }: Precaution): Point => [aside, 76 + 0.6 * size * lines.length]

/** Blank until it is played. The first page is played from frame 2, and whoever does so starts the sound of the pencil. */
const page = (precaution: Precaution): SymbolRecord => {
  const { lines, picture, typeEnd, done, finished } = precaution
  const [aside, below] = toWords(precaution)
  return {
    frames: typeEnd + 2,
    labels: { normal: 0, over: 1, typeEnd, [finished]: typeEnd + 1 },
    layers: [...typed(lines, typeEnd, { size, align: 'center' }), popIn({ ...precautionPicture(picture), on: [1], at: [-aside, -below] })],
    scripts: { 0: stop, 1: play('Textreadout', 'textreadSND', true), [typeEnd]: [stop, call(done)], [typeEnd + 1]: stop },
  }
}

/** The middles of the pictures: first of Mom, then of the precautions. */
const [momAt, ...picturesAt] = [-138, 106].flatMap(y => [-287.5, -66.5, 154.5].map((x): Point => [x, y])) as [Point, ...Point[]]

const paper: Layer = {
  draw: [
    { path: roundedRectangle(-408, -231, 683, 509, 30), fill: '#FFB8D8', stroke: '#C4588F', width: 3 },
    { path: roundedRectangle(-398, -221, 663, 489, 21), fill: '#FFFDF6' },
    { path: picturesAt.map(middle => outline(middle)).join(''), fill: '#F3EEF6' },
  ],
}

const nextButton: Library = {
  // It lights up on frame 1. Its halo is a part of it, and as good to press.
  next_1: {
    frames: 2,
    layers: [
      { show: 'MC_glowNext', name: 'glowNext', scale: 1.3 },
      { show: 'next_2', on: [0, 0] },
      { show: 'next_2copy', on: [1, 1] },
    ],
    scripts: { 0: stop },
  },
  next_2: {
    layers: [
      { show: 'BT01', at: [-44, -44], scale: 0.436 },
      { show: 'Bitmap192', at: [-22, -21], scale: 0.5 },
    ],
  },
  next_2copy: pulse({ show: 'next_3' }, 19, 1.1),
  MC_glowNext: {
    ...pulse({ show: 'Symbol135', on: [0, 18] }, 19, 1.1),
    frames: 20,
    labels: { blank: 19 },
    scripts: { 18: goTo(0), 19: stop },
  },
  Symbol135: { layers: Array(2).fill({ show: 'xsd', scale: 0.81, pivot: [59.5, 57] }) },
  ...pieces({ next_3: { show: 'Bitmap199', at: [-44, -44], scale: 0.5 } }),
}

const aboveTheStage = { at: [0, -555.5], scale: 0.9 } as const

export const precautionList: Library = {
  Precautionlist_1: {
    frames: 25,
    labels: { preListZoomLbl: 16, midList: 17, blank: 24 },
    layers: [
      // A question may follow, and the room stays dark for it.
      { show: 'black_patch_1', name: 'dark', on: [1, 23], alpha: 0, keys: { 8: { alpha: 0.801 } } },
      {
        show: 'Precautionlist',
        name: 'pad',
        on: [1, 23],
        ...aboveTheStage,
        keys: {
          8: { at: [0, 17.1], scale: [0.9, 0.93] },
          12: { at: [0, -15.8], scale: [0.94, 0.87] },
          16: { at: [0, 0], scale: 0.9 },
          23: aboveTheStage,
        },
      },
    ],
    scripts: { 0: stop, 1: play('discriptionsound'), 16: [stop, call('preListZoomDone')], 23: [stop, call('midListZoomDone')], 24: stop },
  },
  Precautionlist: {
    layers: [
      paper,
      { show: 'doctorpopup', name: 'doc', at: momAt, scale: 0.93 },
      { write: { words: listHeading, size: 32, colour: '#E6247A', align: 'center' }, at: [momAt[0], momAt[1] + 110] },
      ...Object.entries(rows).flatMap(([symbol, precaution], row): Layer[] => {
        const [x, y] = picturesAt[row]!
        const [aside, below] = toWords(precaution)
        return [
          { show: symbol, name: precaution.name, at: [x + aside, y + below] },
          { show: `tick_0${row + 1}`, name: `option${row + 1}Mc`, at: [x - 76, y + 52], scale: 2 },
        ]
      }),
      { show: 'next_1', name: 'nextMc', at: [345, 212] },
    ],
  },
  ...records(rows, page),
  // The first row's tick is that of the Doctor's checklist.
  ...records({ tick_02: rows.pre_3!, tick_03: rows.pre_4!, tick_04: rows.pre_5!, tick_05: rows.pre_6! }, ({ finished }) =>
    rowTick(finished),
  ),
  ...nextButton,
}
