// Nuvi's answers in the eye tests. The game sends a box to the label of the answer, and her pose says what it finds there.
import type { Library, SoundId } from '../../stage/symbol'
import { labelled, records } from '../families'
import { line } from './boxes'

export const answers: Readonly<Record<string, Readonly<Record<string, readonly [word: string, voice: SoundId]>>>> = {
  texbnuviSTEP3copy: {
    one: ['One', 'OneSay'],
    two: ['Two', 'TwoSay'],
    three: ['Three', 'ThreeSay'],
    four: ['Four', 'FourSay'],
    five: ['Five', 'FiveSay'],
    triangle: ['Triangle', 'TriangleSay'],
    sqaure: ['Square', 'SquareSay'],
    circle: ['Circle', 'CircleSay'],
    rect: ['Rectangle', 'RectangleSay'],
    star: ['Star', 'StarSay'],
    green: ['Green', 'GreenSay'],
    orange: ['Orange', 'OrangeSay'],
    yellow: ['Yellow', 'YellowSay'],
    red: ['Red', 'RedSay'],
    pink: ['Pink', 'PinkSay'],
  },
  texbnuviSTEP3copy2: {
    Lbl100: ['A hundred', 'HumdredSay'],
    Lbl68: ['Sixty-eight', 'SixtyEightSay'],
    Lbl7: ['Seven', 'SevenSay'],
    Lbl43: ['Forty-three', 'FourtThreeSay'],
    Lbl55: ['Fifty-five', 'FiftyFiveSay'],
  },
}

export const answerBoxes: Library = records(answers, rows =>
  labelled(Object.fromEntries(Object.entries(rows).map(([label, [word]]) => [label, line(word)]))),
)
