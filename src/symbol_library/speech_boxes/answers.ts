// Nuvi's answers in the eye tests. The game sends a box to the label of the answer, and her pose says what it finds there.
import { type VoiceId, wordsOf } from '../../../sound/voices'
import type { Library } from '../../stage/symbol'
import { labelled, records } from '../families'
import { line } from './boxes'

export const answers: Readonly<Record<string, Readonly<Record<string, VoiceId>>>> = {
  texbnuviSTEP3copy: {
    one: 'OneSay',
    two: 'TwoSay',
    three: 'ThreeSay',
    four: 'FourSay',
    five: 'FiveSay',
    triangle: 'TriangleSay',
    sqaure: 'SquareSay',
    circle: 'CircleSay',
    rect: 'RectangleSay',
    star: 'StarSay',
    green: 'GreenSay',
    orange: 'OrangeSay',
    yellow: 'YellowSay',
    red: 'RedSay',
    pink: 'PinkSay',
  },
  texbnuviSTEP3copy2: {
    Lbl100: 'HumdredSay',
    Lbl68: 'SixtyEightSay',
    Lbl7: 'SevenSay',
    Lbl43: 'FourtThreeSay',
    Lbl55: 'FiftyFiveSay',
  },
}

export const answerBoxes: Library = records(answers, rows =>
  labelled(Object.fromEntries(Object.entries(rows).map(([label, voice]) => [label, line(wordsOf[voice])]))),
)
