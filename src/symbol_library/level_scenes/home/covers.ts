// What things change behind: a light on the way to the close-up or the bathroom and back, and the dark of night while the days pass.
import { wordsOf } from '../../../../sound/voices'
import { type Layer, type Library, rectangle } from '../../../stage/symbol'
import { call, goTo, stop } from '../../../stage/verbs'
import { pieces } from '../../families'
import { star } from '../../girl_figure/sparkles'
import { lamp } from './room'

/** The frames on which it is quite dark, and quite light again. */
const [night, day] = [66, 100]

const stars = [
  [-320, -130, 11],
  [-190, -165, 7],
  [-150, -50, 13],
  [-290, 30, 7],
  [-210, 160, 10],
  [-20, 175, 7],
  [130, -110, 12],
  [220, -20, 7],
  [330, -100, 9],
  [180, 165, 13],
  [315, 95, 9],
] as const

/** The frame on which the light covers all. */
export const lit = 7

const light: Layer = {
  show: 'tran_patch',
  on: [1, 17],
  at: [-480.2, -290.4],
  scale: 3.807,
  alpha: 0,
  keys: { [lit]: { alpha: 1 }, 11: {}, 17: { alpha: 0 } },
}
const overTheStage = { at: [395.5, 221], scale: 1.031, pivot: [39.4, 23.8] } as const

/** In the room, on the way to the close-up and back. */
export const screenGoes: Layer = { show: 'tran_anime', name: 'screenGoes', ...overTheStage }
/** Bedroom and bathroom are two scenes: it rises over the one that goes, and sinks over the one that comes. */
export const lightBetweenScenes: Layer = { show: 'lightBetweenScenes', name: 'lightBetweenScenes', ...overTheStage }

export const covers: Library = {
  tran_anime: { frames: 20, layers: [light], scripts: { 0: stop, 9: call('screenChangeDone'), 19: goTo(0) } },
  lightBetweenScenes: { frames: 20, labels: { sinks: 10 }, layers: [light], scripts: { 0: stop, 9: stop, 19: goTo(0) } },

  // The lamp goes out, and for a while she is seen asleep. Then it is night, until it is played on into the morning.
  black_patch: {
    frames: day + 2,
    labels: { midDayAnim: night + 1, blank: day + 1 },
    layers: [
      { ...lamp, on: [1, night], at: [lamp.at[0] - 400, lamp.at[1] - 240], filter: { multiply: [0.55, 0.52, 0.8] } },
      {
        show: 'black_patch_2',
        on: [1, day],
        alpha: 0.4,
        keys: { 4: { alpha: 0.56 }, [night - 24]: {}, [night]: { alpha: 1 }, [night + 6]: {}, [day]: { alpha: 0 } },
      },
      { show: 'TEXT_2', name: 'textDay', on: [night, night + 10], keys: { [night + 10]: { alpha: 0 } } },
    ],
    scripts: { 0: stop, [night]: [stop, call('afterDayPatchDone')], [day]: [stop, call('midDayAnimDone')], [day + 1]: stop },
  },
  /** Moon and stars come out, and the words slide in from the left, a little too far, and settle. */
  TEXT_2: {
    frames: 16,
    layers: [
      { show: 'moonAndStars', alpha: 0, keys: { 15: { alpha: 1, ease: 1 } } },
      {
        show: 'TEXT_1',
        at: [-617.5, 75],
        keys: { 7: { at: [14.7, 75], scale: [1.08, 0.84] }, 11: { at: [-6.3, 75], scale: [0.98, 1.25] }, 15: { at: [0, 75], scale: 1 } },
      },
    ],
    scripts: { 0: stop, 15: [stop, call('textDayZoomDone')] },
  },
  TEXT_1: { layers: [{ write: { words: wordsOf.AfterFewDaysText, size: 44, colour: '#fff', align: 'center' } }] },
  moonAndStars: {
    layers: [
      { draw: { path: stars.map(star).join(''), fill: '#FFF6D0' } },
      { draw: { path: 'M6-112A36 36 0 1 0 34-62A30 30 0 0 1 6-112Z', fill: '#FFE9A0' }, at: [0, 70], scale: 1.6 },
    ],
  },

  ...pieces({
    // The question before it has a dark of its own: two in a row would flicker.
    tran_patch: { draw: { path: rectangle(2, -7, 270.9, 171.3), fill: '#FFF3E2' } },
    black_patch_2: { draw: { path: rectangle(-400, -240, 800, 480), fill: '#1B2478' } },
  }),
}
