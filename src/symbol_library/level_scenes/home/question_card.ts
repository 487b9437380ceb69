// The card on which Mom asks her four questions. Its two pictures are the answers; the one on the right is always the right one.
import { type VoiceId, wordsOf } from '../../../../sound/voices'
import type { Clip } from '../../../stage/clip'
import type { Layer, Library, Point, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { pieces, pulse, states } from '../../families'
import { typed, uncovered } from '../typing'
import { panels } from './answer_pictures'

interface Question {
  /** The label of its page on the card. */
  page: string
  picture: string
  /** The symbol of what is written under the picture, and the name by which it is found there. */
  text: string
  name: string
  /** Mom asks what is written. */
  voice: VoiceId
  /** The frame on which Mom has asked it and its last letter is there, and what it calls then. */
  asked: number
  done: string
}

export const questions = {
  washing: {
    page: 'eyesEtchLbl',
    picture: 'test2',
    text: 'q_1copy',
    name: 'txt',
    voice: 'WhatshouldwedoCh1',
    asked: 65,
    done: 'eyeRubTextDone',
  },
  television: {
    page: 'tvAwayLbl',
    picture: 'test3',
    text: 'q_1copy3',
    name: 'txt2',
    voice: 'ShouldtheTVview',
    asked: 69,
    done: 'disTvTextDone',
  },
  medicine: {
    page: 'midicinAwayLbl',
    picture: 'test5',
    text: 'q_1copy2',
    name: 'txt3',
    voice: 'Shouldwegoforselfmedi',
    asked: 117,
    done: 'eyeDropTextDone',
  },
  sleep: {
    page: 'gamePlayLbl',
    picture: 'test4',
    text: 'q_1copy5',
    name: 'txt4',
    voice: 'Whathelpsinquickrec',
    asked: 129,
    done: 'gotoBedTextDone',
  },
} as const satisfies Record<string, Question>

function questionText({ voice, asked, done }: Question): SymbolRecord {
  const lines = wordsOf[voice].split('\n')
  return {
    frames: asked + 1,
    layers: typed(lines, asked, { size: lines.length > 1 ? 20 : 26, align: 'center' }),
    scripts: { 0: stop, [asked]: [stop, call(done)] },
  }
}

/** The corner of the picture in the card, and the middle of each of its panels in the picture. */
const corner: Point = [-252, -169]
const middles = { wrong: [136, 157], right: [371.7, 157] } as const
const over = (side: keyof typeof panels): Point => [corner[0] + middles[side][0], corner[1] + middles[side][1]]

const touchArea = (side: keyof typeof panels, path: string): Layer => ({ draw: { path, fill: '#fff', alpha: 0.008 }, pivot: middles[side] })

/** Keeps the two answers apart while they shine. */
const outline = (side: keyof typeof panels): Layer => ({ draw: { path: panels[side], stroke: '#3A2440', width: 4 }, pivot: middles[side] })

const glows: Library = {
  // Lit on frame 1. Unlit, the wrong answer lies under a veil.
  caseglowhit: states([{ show: 'Bitmap182', at: [-140, -158.5] }, outline('wrong')], [{ show: 'Symbol130' }, outline('wrong')]),
  case2glowhit: states(outline('right'), [{ show: 'Symbol132' }, outline('right')]),
  // Both shine alike, so that neither gives the answer away.
  Symbol130: {
    ...pulse({ show: 'Tween10' }, 24, 0.96),
    scripts: { 2: [stopSound('highLightSND'), play('HighlightSoundLoop', 'highLightSND')] },
  },
  Symbol132: pulse({ show: 'Symbol133' }, 24, 0.96),
  Tween10: { layers: Array(2).fill({ show: 'edcf', pivot: [151, 171.5] }) },
  Symbol133: { layers: Array(2).fill({ show: 'qwerty', pivot: [162.5, 170.5] }) },
}

const marks: Library = {
  rightandwrong: {
    frames: 18,
    layers: [uncovered({ show: 'Bitmap184', at: [-115, -83], scale: 0.67 }, [-115, -83, 232, 165], 1, 14)],
    scripts: { 0: stop, 17: [stop, call('righTickMarkDone')] },
  },
  rightandwrong_01: {
    frames: 12,
    layers: [{ show: 'WRONG_1', on: [1], at: [-7.7, 1.3], keys: { 6: { scale: 1.13 }, 11: { scale: 1 } } }],
    scripts: { 0: stop, 11: [stop, call('closeAnimDone')] },
  },
}

/** It is one and the same card each time, and the marks of the last question are still on it. */
function wipe(card: Clip) {
  for (const mark of ['rightMc', 'wrongMc']) card.part(mark).stopAt(0)
}

const small = { at: [0, 0], scale: 0.2 } as const

export const questionCard: Library = {
  pro_test_2: {
    frames: 31,
    labels: { testZoomLbl: 19, testMid: 20, blank: 30 },
    layers: [
      // As dark as the list has left the room.
      { show: 'black_patch_1', on: [1, 26], at: [-36, -30.2], alpha: 0.801, keys: { 19: {}, 26: { alpha: 0 } } },
      {
        show: 'pro_test1q',
        name: 'choosePan',
        on: [1, 26],
        ...small,
        keys: { 9: { scale: [0.96, 1.07] }, 14: { scale: [1.03, 0.91] }, 18: { at: [-36, 18], scale: 0.9 }, 19: {}, 26: small },
      },
    ],
    scripts: { 0: stop, 4: play('discriptionsound'), 19: [stop, call('testZoomDone')], 29: [stop, call('testMidDone')], 30: stop },
  },
  pro_test1q: {
    frames: 4,
    labels: Object.fromEntries(Object.values(questions).map(({ page }, frame) => [page, frame])),
    layers: [
      { show: 'Bitmap152', at: [-290, -204], scale: 0.5 },
      ...Object.values(questions).flatMap(({ picture, text, name }, frame): Layer[] => [
        { show: picture, on: [frame, frame], at: corner },
        { show: text, name, on: [frame, frame], at: [7, 178] },
      ]),
      { show: 'vxcvxcvcxv', name: 'rightHit', at: over('right') },
      { show: 'cfgfgfdgfdhytr', name: 'wrongHit', at: over('wrong') },
      { show: 'case2glowhit', name: 'rightGlow', at: over('right') },
      { show: 'caseglowhit', name: 'wrongGlow', at: over('wrong') },
      { show: 'rightandwrong', name: 'rightMc', at: [100, 72], scale: 0.85 },
      { show: 'rightandwrong_01', name: 'wrongMc', at: [-120, -5.4] },
      { show: 'doctorpopup', name: 'doc', at: [-272, -168], scale: 0.74 },
    ],
    scripts: Object.values(questions).map(() => [stop, wipe]),
  },
  ...Object.fromEntries(Object.values(questions).map(question => [question.text, questionText(question)])),
  ...glows,
  ...marks,
  ...pieces({
    vxcvxcvcxv: touchArea('right', panels.right),
    // Without the corner where Mom looks out of her window: a tap on her is no answer.
    cfgfgfdgfdhytr: touchArea('wrong', 'M42 1.5H272L219 312.5H0V62H42Z'),
    WRONG_1: { show: 'Bitmap183', at: [-75, -82], scale: 0.67 },
  }),
}
