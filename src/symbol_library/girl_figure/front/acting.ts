// The girl seen from the front acts a little scene: she goes from posture to posture, may say a line, and tells the game at the end.
import type { Layer, SoundId, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { onDemand } from '../../families'
import { inMotion, type Looks, type Move, moving } from '../../stances'
import { type Arm, type Girl, girl, type Look, lean, leap, mouths, nod, type Part, swing } from './rig'

/** What is left out is at ease. */
export interface Posture {
  /** Degrees to the viewer's right: all of her above the hips, and her head on top of that. */
  lean?: number
  nod?: number
  /** How far a breath lifts her, and how far her head sinks. */
  rise?: number
  bow?: number
  /** How high her feet are off the ground, and how far to the viewer's right. */
  hop?: number
  step?: number
  right?: Arm
  left?: Arm
}

/** By the frames on which she has taken them. She starts at ease, unless frame 0 says otherwise. */
export type Postures = Readonly<Record<number, Posture>>

/** From which frame on her mouth has which shape. */
export type Lips = Readonly<Record<number, keyof typeof mouths>>

function onTheWay(from: Posture, to: Posture, done: number): Move<Part> {
  const mix = (what: 'lean' | 'nod' | 'rise' | 'bow' | 'hop' | 'step') => (from[what] ?? 0) * (1 - done) + (to[what] ?? 0) * done
  return [
    swing('right', done, from.right, to.right),
    swing('left', done, from.left, to.left),
    nod(mix('nod'), [0, mix('bow')]),
    lean(mix('lean'), [0, -mix('rise')]),
    mix('hop') || mix('step') ? leap(0, [mix('step'), -mix('hop')]) : [],
  ]
}

/** Every frame is a key, so that her arms stay whole however far they swing. Each move starts and ends softly. */
export function acting(her: Girl, frames: number, postures: Postures, lips: Lips = {}): Girl {
  const taken = Object.keys(postures).map(Number)
  let shape: Lips[number] | undefined
  const moves = Array.from({ length: frames }, (_, frame): Move<Part> => {
    const start = taken.findLast(at => at <= frame) ?? 0
    const end = taken.find(at => at > frame) ?? start
    const done = end > start ? (1 - Math.cos((Math.PI * (frame - start)) / (end - start))) / 2 : 0
    shape = lips[frame] ?? shape
    return [onTheWay(postures[start] ?? {}, postures[end] ?? {}, done), shape ? { mouth: { held: mouths[shape] } } : []]
  })
  return inMotion(her, moves)
}

/** On these frames she takes the postures in turn, again and again. */
export const inTurn = (frames: readonly number[], ...postures: readonly Posture[]): Postures =>
  Object.fromEntries(frames.map((frame, i) => [frame, postures[i % postures.length]!]))

const talkingMouths = {
  calm: ['wide', 'smiling', 'round', 'smiling'],
  laughing: ['laughing', 'smiling', 'calm', 'smiling'],
  sad: ['wailing', 'round', 'wailing', 'sad'],
  pursed: ['round', 'pursed', 'wide', 'pursed'],
} as const

/** Her lips move while she is heard, and close again after each phrase. */
export const talking = (mood: keyof typeof talkingMouths, ...phrases: readonly (readonly [first: number, last: number])[]): Lips =>
  Object.fromEntries(
    phrases.flatMap(([first, last]) => [
      ...Array.from({ length: Math.ceil((last - first) / 4) }, (_, i) => [first + 4 * i, talkingMouths[mood][i % 4]]),
      [last + 1, mood],
    ]),
  )

export interface Act extends Omit<Look, 'holds'> {
  frames: number
  postures: Postures
  lips?: Lips
  /** Clips that take the place of her eyes, from these frames on. */
  laterEyes?: Looks
  /** The Doctor, her speech box. */
  behind?: readonly Layer[]
  inFront?: readonly Layer[]
  scripts?: SymbolRecord['scripts']
  /** What the last frame calls, if the story waits for her. */
  done?: string
}

/** The scripts of an act in which she is heard from this frame on. */
export const saying = (frame: number, sound: SoundId, handle: string) => ({ 0: stopSound(handle), [frame]: play(sound, handle) })

export const act = ({ frames, postures, lips, laterEyes, behind = [], inFront = [], scripts, done, ...look }: Act): SymbolRecord =>
  onDemand({ frames, scripts: { ...scripts, [frames - 1]: done ? [stop, call(done)] : stop } }, () => [
    ...behind,
    ...moving(acting(girl(look), frames, postures, lips), {}, { eyes: laterEyes }),
    ...inFront,
  ])
