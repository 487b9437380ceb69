import { inRoom, instruments } from './instruments'
import { RATE, seededNoise, type Wave } from './signal'

/**
 * Music as text. Bars stand between strokes, and the signs of a bar share its time evenly: `c5 - e5 .` is a note of two beats, one of one
 * beat and a rest. `-` holds on, `.` rests.
 */
export interface Part {
  instrument: keyof typeof instruments
  /**
   * Notes by name (`f#5`), or a pattern repeated for every bar: `r` and `f` are the chord's root and fifth in the bass, `1` to `9` its
   * notes from below (several at once: `135`), `x` and `o` a loud and a soft stroke.
   */
  plays: string
  gain?: number
  /** -1 left to 1 right. */
  pan?: number
  /** Octaves up or down. */
  octave?: number
}

export interface Section {
  chords: string
  parts: readonly Part[]
}

export interface Piece {
  /** Beats a minute and beats a bar. */
  tempo: number
  beats: number
  /** How late every second eighth comes: 0 even, 0.33 a triplet's skip. */
  swing?: number
  sections: readonly Section[]
}

interface Sign {
  sign: string
  /** In bars from the start. */
  at: number
  long: number
}

function read(text: string): Sign[] {
  return text.split('|').flatMap((bar, index) => {
    const signs = bar.trim().split(/\s+/)
    const long = 1 / signs.length
    return signs.flatMap((sign, i) => {
      if (sign === '-') return []
      const held = signs.slice(i + 1).findIndex(next => next !== '-')
      return { sign, at: index + i * long, long: long * (held < 0 ? signs.length - i : held + 1) }
    })
  })
}

const steps: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }
const colours: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
}

const step = (letter: string, sharp: string) => steps[letter.toLowerCase()]! + (sharp === '#' ? 1 : sharp === 'b' ? -1 : 0)

/** The pitches that a sign stands for while a chord lasts, in semitones as keyboards count them. */
function pitches(sign: string, chord: string): number[] {
  if (sign === 'x' || sign === 'o') return [72]
  const named = /^([a-g])([#b]?)(\d)$/.exec(sign)
  if (named) return [12 * (Number(named[3]) + 1) + step(named[1]!, named[2]!)]

  const [, letter, sharp, colour, low, lowSharp] = /^([A-G])([#b]?)(\w*)(?:\/([A-G])([#b]?))?$/.exec(chord) ?? fail(chord)
  const root = step(letter!, sharp!)
  const tones = colours[colour!] ?? fail(chord)
  const bass = (pitch: number) => 43 + ((pitch + 5) % 12)
  if (sign === 'r') return [bass(low ? step(low, lowSharp!) : root)]
  if (sign === 'f') return [bass(root + tones[2]!)]
  // Counted from the same depth in every chord, so that neighbouring chords move by small steps.
  const above = Array.from({ length: 24 }, (_, i) => 55 + i).filter(pitch => tones.some(tone => (pitch - root - tone) % 12 === 0))
  return [...sign].map(digit => above[Number(digit) - 1] ?? fail(sign))
}

function fail(sign: string): never {
  throw new Error(`not a sign of music: ${sign}`)
}

/** Plays a piece as a ring in stereo: what still sounds at its end goes on under its start. */
export function perform({ tempo, beats, swing = 0, sections }: Piece): Wave[] {
  const bar = (60 / tempo) * beats
  const bars = sections.map(({ chords }) => chords.split('|').length)
  const length = Math.round(bars.reduce((a, b) => a + b) * bar * RATE)
  const stage = [new Float64Array(length), new Float64Array(length)] as const
  const random = seededNoise(length)
  const known = new Map<string, Wave>()

  sections.forEach(({ chords, parts }, index) => {
    const start = bars.slice(0, index).reduce((a, b) => a + b, 0)
    const harmony = read(chords)
    for (const part of parts) {
      const { release, play } = instruments[part.instrument]
      for (const { sign, at, long } of read(repeated(part, bars[index]!))) {
        if (sign === '.') continue
        const chord = harmony.findLast(place => place.at <= at + 1e-6)!.sign
        const beat = ((at % 1) * beats) % 1
        const late = Math.abs(beat - 0.5) < 0.01 ? (swing / 2) * (60 / tempo) : 0
        const accent = (beat < 0.01 ? 1 : 0.85) * (sign === 'o' ? 0.5 : 1) * (1 + 0.06 * random())
        pitches(sign, chord).forEach((pitch, finger) => {
          const hertz = 440 * 2 ** ((pitch + 12 * (part.octave ?? 0) - 69) / 12)
          const seconds = long * bar
          const key = `${part.instrument} ${hertz} ${release ? '' : seconds}`
          const sound = known.get(key) ?? play(hertz, seconds * 0.94)
          known.set(key, sound)
          // Fingers are never quite together.
          const from = (start + at) * bar + late + 0.004 * (random() + 1) + 0.009 * finger
          const held = release ? damped(sound, seconds, release) : sound
          place(held, from, (part.gain ?? 1) * accent, part.pan ?? 0)
        })
      }
    }
  })

  function place(sound: Wave, at: number, gain: number, pan: number) {
    const from = Math.round(at * RATE)
    const [left, right] = [gain * Math.sqrt((1 - pan) / 2), gain * Math.sqrt((1 + pan) / 2)]
    sound.forEach((v, i) => {
      stage[0][(from + i) % length]! += v * left
      stage[1][(from + i) % length]! += v * right
    })
  }

  return inRoom(stage)
}

/** A part's bars as often as they fit into its section. */
function repeated({ instrument, plays }: Part, bars: number): string {
  const own = plays.split('|').length
  if (bars % own) fail(`${own} bars of ${instrument} in ${bars}`)
  return Array(bars / own)
    .fill(plays)
    .join('|')
}

/** The note as it sounds when the hand stops it after so many seconds. */
const damped = (sound: Wave, seconds: number, release: number) =>
  sound.subarray(0, Math.round((seconds + release) * RATE)).map((v, i) => v * Math.min(1, 1 - (i / RATE - seconds) / release))
