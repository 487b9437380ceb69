// The girl seen from the front acts a little scene: she goes from posture to posture, may say a line, and tells the game at the end.
import type { VoiceId } from '../../../../sound/voices'
import type { Layer, SoundId, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { onDemand, takingTurns } from '../../families'
import { type Looks, type Move, moving, partWay, wayOn } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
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

function onTheWay(from: Posture, to: Posture, done: number): Move<Part> {
  const mix = (what: 'lean' | 'nod' | 'rise' | 'bow' | 'hop' | 'step') => partWay(from[what] ?? 0, to[what] ?? 0, done)
  return [
    swing('right', done, from.right, to.right),
    swing('left', done, from.left, to.left),
    nod(mix('nod'), [0, mix('bow')]),
    lean(mix('lean'), [0, -mix('rise')]),
    mix('hop') || mix('step') ? leap(0, [mix('step'), -mix('hop')]) : [],
  ]
}

/**
 * Her layers, going through these postures, and what her parts show on the way. Each move starts and ends softly.
 * Every frame is a key, so that her arms stay whole however far they swing.
 * A loop has fewer `frames`: it starts anew instead of taking the last posture.
 */
export function acting(her: Girl, postures: Postures, looks?: Partial<Record<Part, Looks>>, frames?: number): Layer[] {
  const taken = Object.entries<Posture>({ 0: {}, ...postures }).map(([frame, posture]) => ({ ...posture, frame: Number(frame) }))
  const moves = Array.from({ length: frames ?? taken.at(-1)!.frame + 1 }, (_, frame) => onTheWay(...wayOn(taken, frame)))
  return moving(her, moves, looks)
}

/** On these frames she takes the postures in turn, again and again. */
export const inTurn = takingTurns<Posture>

/** Her arms as mirror images of each other. */
export const mirroredArms = (left: Arm): Posture => ({ left, right: { ...left, wrist: [-left.wrist[0], left.wrist[1]] } })

export interface Act extends Omit<Look, 'holds'>, Pick<SymbolRecord, 'labels'> {
  frames: number
  postures: Postures
  /** From which frame on her mouth has which shape, where no line of hers moves it. */
  lips?: Readonly<Record<number, keyof typeof mouths | Looks[number]>>
  /** The line that she says, and the frame from which on she is heard. */
  says?: readonly [line: VoiceId, from: number]
  /** Clips that take the place of her eyes, from these frames on. */
  laterEyes?: Looks
  /** The Doctor, her speech box. */
  behind?: readonly Layer[]
  inFront?: readonly Layer[]
  scripts?: SymbolRecord['scripts']
  /** What the last frame calls, if the story waits for her. */
  done?: string
}

/** The scripts of an act with a sound on this frame. */
export const sounding = (frame: number, sound: SoundId, handle: string) => ({ 0: stopSound(handle), [frame]: play(sound, handle) })

/** What makes her say a line from this frame on. */
export const saying = (frame: number, line: VoiceId, handle?: string) => ({
  says: [line, frame] as const,
  scripts: handle ? sounding(frame, line, handle) : { [frame]: play(line) },
})

/** What talks in place of a mouth that does not smile. */
const talkingMouths: Readonly<Record<string, string>> = { sad: 'BNsad_lipsing', earnest: 'BNearnest_lipsing' }

/** What her mouth shows, up to the end of the act: a line that goes on after it belongs to the next one, too. */
const mouthOf = ({ frames, lips = {}, says, mouth }: Act): Looks =>
  Object.fromEntries(
    Object.entries({ ...lips, ...(says && talkingMouth(talkingMouths[String(mouth)] ?? 'BNlipsing', ...says)) })
      .filter(([frame]) => Number(frame) < frames)
      .map(([frame, shape]) => [frame, typeof shape === 'string' ? { held: mouths[shape] } : shape]),
  )

export function act(row: Act): SymbolRecord {
  const { frames, labels, postures, laterEyes, behind = [], inFront = [], scripts, done } = row
  return onDemand({ frames, labels, scripts: { ...scripts, [frames - 1]: done ? [stop, call(done)] : stop } }, () => [
    ...behind,
    ...acting(girl(row), postures, { eyes: laterEyes, mouth: mouthOf(row) }),
    ...inFront,
  ])
}
