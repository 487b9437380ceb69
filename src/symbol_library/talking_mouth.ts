// Lips that follow the words: the shapes of a mouth, and which of them it has while a line is heard.
import recordings from '../../sound/recordings/lips.json'
import { wordsOf } from '../../sound/voices'
import type { Layer, SymbolRecord } from '../stage/symbol'
import { stop } from '../stage/verbs'
import { sheet } from './families'
import type { Looks } from './stances'

const shapes = ['shut', 'little', 'open', 'wide', 'round'] as const
type Shape = (typeof shapes)[number]

/** The sheet of a mouth that talks. Shut, it looks as it does while the speaker is silent. */
export const mouthShapes = (drawn: Readonly<Record<Shape, Layer>>): SymbolRecord =>
  sheet(
    shapes.length,
    shapes.map(shape => drawn[shape]),
  )

/** What the lips do for these sounds and letters. For all others they part a little. */
const signs: readonly (readonly [Shape, string])[] = [
  ['shut', 'mbp,.:;!?'],
  ['open', 'aeiɪɛæʌɜəɐA'],
  ['wide', 'ɑ'],
  ['round', 'ouʊɔwO'],
]
const shapeOf = (sign: string) => shapes.indexOf(signs.find(([, all]) => all.includes(sign))?.[0] ?? 'little')

/** Two vowels that run into each other. */
const glides: Readonly<Record<string, string>> = { I: 'ɑɪ', W: 'ɑʊ', Y: 'ɔɪ' }

const ticksPerSecond = 30
/** A shape that is gone sooner would flicker. */
const leastTicks = 2
const lettersPerSecond = 20

type Sound = readonly [second: number, sign: string]

/** When each sound of a line begins, and last of all its end. Of a line that was never recorded, the letters take their place. */
function soundsOf(line: string): Sound[] {
  const recorded = (recordings as Readonly<Record<string, string>>)[line]
  if (recorded) return recorded.split(' ').map(sound => [Number.parseFloat(sound), sound.slice(sound.indexOf(':') + 1)])
  const words = (wordsOf as Readonly<Record<string, string>>)[line] ?? line
  return [...`${words.toLowerCase()}.`]
    .map((letter, i): Sound => [i / lettersPerSecond, letter])
    .filter(([, letter]) => /[a-z.,!?]/.test(letter))
}

/** The frames of the sheet, each from a frame of the speaker's pose on. With the last one the line has ended. */
function lipsOf(line: string, from: number): [frame: number, shape: number][] {
  const spoken = soundsOf(line).flatMap(([second, sign], i, all) =>
    [...(glides[sign] ?? sign)].map((part, j): Sound => [second + (j / 2) * ((all[i + 1]?.[0] ?? second) - second), part]),
  )
  // Lips look in time when they are a tick ahead of the sound.
  const frames = spoken.map(([second]) => from - 1 + Math.round(second * ticksPerSecond))
  const lips: [number, number][] = [[from - 1 - leastTicks, 0]]
  for (const [i, [, sign]] of spoken.entries()) {
    const [since, before] = lips.at(-1)!
    const frame = Math.max(frames[i]!, since + leastTicks)
    const shape = shapeOf(sign)
    // A sound that is over by then is not seen, but for one that needs the lips to meet.
    if (shape !== before && (shape === 0 || frame < frames[i + 1]!)) lips.push([frame, shape])
  }
  return lips
}

const flipsOf = (lips: readonly (readonly [number, number])[]) =>
  Object.fromEntries(lips.map(([frame, shape]) => [Math.max(0, frame), shape]))

/** The frame on which a line has ended if it is heard from this one on. */
export const endOfLine = (line: string, from: number) => lipsOf(line, from).at(-1)![0]

/** What a mouth shows that says a line from this frame on: the sheet `mouth`, until the line has ended. */
export function talkingMouth(mouth: string, line: string, from: number): Looks {
  const lips = lipsOf(line, from)
  return { [Math.max(0, lips[0]![0])]: { show: mouth, flips: flipsOf(lips) }, [lips.at(-1)![0]]: {} }
}

/** A mouth that says any of these lines, from its label on, and then stays shut. If it is not sent anywhere, it says the first. */
export function mouthSaying(mouth: string, lines: readonly string[]): SymbolRecord {
  const labels: Record<string, number> = {}
  const scripts: Record<number, typeof stop> = {}
  let flips: Record<number, number> = {}
  let frames = 0
  for (const line of lines) {
    labels[line] = frames
    // On the label's own frame it is still shut: there it may have to wait for a tick until it is sent to another line.
    const lips = lipsOf(line, frames + 2)
    flips = { ...flips, ...flipsOf(lips) }
    frames = lips.at(-1)![0] + 1
    scripts[frames - 1] = stop
  }
  return { frames, labels, scripts, layers: [{ show: mouth, flips }] }
}
