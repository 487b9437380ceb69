import { lowpass, RATE, seededNoise, through, type Wave } from '../tools/sounds/signal.ts'
import { instruments, room } from './instruments.ts'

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
    const out: Sign[] = []
    signs.forEach((sign, i) => {
      if (sign === '-' && out.length) out.at(-1)!.long += 1 / signs.length
      else out.push({ sign, at: index + i / signs.length, long: 1 / signs.length })
    })
    return out
  })
}

const steps: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }
const colours: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  '6': [0, 4, 7, 9],
  sus: [0, 5, 7],
  dim: [0, 3, 6],
  add9: [0, 2, 4, 7],
}

const step = (letter: string, sharp: string) => steps[letter.toLowerCase()]! + (sharp === '#' ? 1 : sharp === 'b' ? -1 : 0)

function note(name: string): number {
  const [, letter, sharp, octave] = /^([a-g])([#b]?)(\d)$/.exec(name) ?? fail(name)
  return 12 * (Number(octave) + 1) + step(letter!, sharp!)
}

/** The pitches that a sign of a pattern stands for while the chord lasts. */
function voicing(sign: string, chord: string): number[] {
  const [, letter, sharp, colour, , low, lowSharp] = /^([A-G])([#b]?)(\w*?)(\/([A-G])([#b]?))?$/.exec(chord) ?? fail(chord)
  const root = step(letter!, sharp!)
  const tones = colours[colour!] ?? fail(chord)
  // Of all octaves the nearest to a middle: neighbouring chords then move by small steps.
  const bass = (pitch: number) => 43 + ((pitch + 5) % 12)
  if (sign === 'r') return [bass(low ? step(low, lowSharp!) : root)]
  if (sign === 'f') return [bass(root + tones[2]!)]
  const above = Array.from({ length: 24 }, (_, i) => 55 + i).filter(pitch => tones.some(tone => (pitch - root - tone) % 12 === 0))
  return [...sign].map(digit => above[Number(digit) - 1] ?? fail(sign))
}

function fail(sign: string): never {
  throw new Error(`not a sign of music: ${sign}`)
}

/** Plays a piece as a ring in stereo: what still sounds at its end goes on under its start. */
export function perform({ tempo, beats, swing = 0, sections }: Piece): Wave[] {
  const bar = (60 / tempo) * beats
  const bars = sections.reduce((sum, { chords }) => sum + chords.split('|').length, 0)
  const length = Math.round(bars * bar * RATE)
  const [left, right] = [new Float64Array(length), new Float64Array(length)]
  const random = seededNoise(bars)
  const played = new Map<string, Wave>()

  let start = 0
  for (const { chords, parts } of sections) {
    const harmony = read(chords)
    const long = chords.split('|').length
    for (const { instrument, plays, gain = 1, pan = 0, octave = 0 } of parts) {
      const { release, play } = instruments[instrument]
      const drummed = /^[xo.\s|-]+$/.test(plays)
      const named = /[a-g][#b]?\d/.test(plays)
      const own = plays.split('|').length
      if (long % own) fail(`${own} bars of ${instrument} in ${long}`)
      const signs = read(
        Array(long / own)
          .fill(plays)
          .join('|'),
      )
      for (const { sign, at, long: held } of signs) {
        if (sign === '.' || sign === '-') continue
        const chord = harmony.findLast(place => place.at <= at + 1e-6)!.sign
        const pitches = drummed ? [sign === 'x' ? 72 : 71] : named ? [note(sign)] : voicing(sign, chord)
        const beat = (at % 1) * beats
        const off = Math.abs((beat % 1) - 0.5) < 0.01 ? (swing / 2) * (60 / tempo) : 0
        const accent = (beat % 1 < 0.01 ? 1 : 0.85) * (sign === 'o' ? 0.5 : 1) * (1 + 0.06 * random())
        pitches.forEach((pitch, i) => {
          const hertz = 440 * 2 ** ((pitch + 12 * octave - 69) / 12)
          const seconds = held * bar
          const key = `${instrument} ${hertz} ${release ? '' : seconds}`
          if (!played.has(key)) played.set(key, play(hertz, seconds * 0.94))
          // Fingers are never quite together.
          const from = Math.round(((start + at) * bar + off + 0.004 * (random() + 1) + 0.009 * i) * RATE)
          add(played.get(key)!, from, release ? seconds : Number.POSITIVE_INFINITY, release, gain * accent, pan)
        })
      }
    }
    start += long
  }

  function add(sound: Wave, from: number, seconds: number, release: number, gain: number, pan: number) {
    const over = seconds * RATE
    const [toLeft, toRight] = [gain * Math.sqrt((1 - pan) / 2), gain * Math.sqrt((1 + pan) / 2)]
    for (let i = 0; i < sound.length; i++) {
      const damp = i < over ? 1 : 1 - (i - over) / (release * RATE)
      if (damp <= 0) break
      const place = (from + i) % length
      left[place]! += sound[i]! * damp * toLeft
      right[place]! += sound[i]! * damp * toRight
    }
  }

  const echo = room()
  const hear = () => {
    for (let i = 0; i < length; i++) {
      const [l, r] = echo((left[i]! + right[i]!) / 2)
      wet[0]![i] = l
      wet[1]![i] = r
    }
  }
  const wet = [new Float64Array(length), new Float64Array(length)]
  // Twice round, so that the first bar stands in the echo of the last.
  hear()
  hear()
  return [left, right].map((dry, side) =>
    through(
      dry.map((v, i) => v + 0.1 * wet[side]![i]!),
      lowpass(9000),
      true,
    ),
  )
}
