import { type InstrumentName, type Player, play } from './band'
import { bandpass, highpass, lowpass, seededNoise, through, type Wave } from './signal'

/**
 * Music as text. Bars stand between strokes, and the signs of a bar share its time evenly: `c5 - e5 .` is a note of two beats, one of one
 * beat and a rest. `-` holds on, `.` rests.
 */
export interface Part {
  instrument: InstrumentName
  /**
   * Notes by name (`f#5`), or a pattern repeated for every bar: `r` and `f` are the chord's root and fifth in the bass, `1` to `9` its
   * notes from below (several at once: `135`), `x` and `o` a loud and a soft stroke.
   */
  plays: string
  /** Decibels against the tune. */
  level?: number
  /** Its notes ring on to the end of the bar. */
  rings?: boolean
  /** -1 left to 1 right. */
  pan?: number
  /** Octaves up or down. */
  octave?: number
}

interface Section {
  chords: string
  parts: readonly Part[]
}

export interface Piece {
  /** Beats a minute and beats a bar. */
  tempo: number
  beats: number
  /** How late every second eighth comes: 0 even, 0.33 a triplet's skip. */
  swing?: number
  /** Whether it comes from a small loudspeaker. */
  thin?: boolean
  /** Decibels against other pieces. */
  level?: number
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
/** The notes of each kind of chord, in semitones above its root. */
const chordKinds: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
}

const step = (letter: string, sharp: string) => steps[letter.toLowerCase()]! + (sharp === '#' ? 1 : sharp === 'b' ? -1 : 0)

/** The notes that a sign stands for while a chord lasts, by their numbers in MIDI. */
function pitches(sign: string, chord: string): number[] {
  if (sign === 'x' || sign === 'o') return [72]
  const named = /^([a-g])([#b]?)(\d)$/.exec(sign)
  if (named) return [12 * (Number(named[3]) + 1) + step(named[1]!, named[2]!)]

  const [, letter, sharp, kind, low, lowSharp] = /^([A-G])([#b]?)(\w*)(?:\/([A-G])([#b]?))?$/.exec(chord) ?? fail(chord)
  const root = step(letter!, sharp!)
  const tones = chordKinds[kind!] ?? fail(chord)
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

/** Plays a piece as a seamless loop, in stereo unless it is `thin`. */
export async function perform({ tempo, beats, swing = 0, thin = false, sections }: Piece): Promise<Wave[]> {
  const bar = (60 / tempo) * beats
  const bars = sections.map(({ chords }) => chords.split('|').length)
  const random = seededNoise(tempo)
  const players = sections.flatMap(({ chords, parts }, index) => {
    const start = bars.slice(0, index).reduce((a, b) => a + b, 0)
    const harmony = read(chords)
    return parts.map((part): Player => {
      const notes = read(repeated(part, bars[index]!)).flatMap(({ sign, at, long }) => {
        if (sign === '.') return []
        const chord = harmony.findLast(place => place.at <= at + 1e-6)!.sign
        const beat = ((at % 1) * beats) % 1
        const late = Math.abs(beat - 0.5) < 0.01 ? (swing / 2) * (60 / tempo) : 0
        const accent = (beat < 0.01 ? 1 : 0.85) * (sign === 'o' ? 0.6 : 1) * (1 + 0.06 * random())
        // As by a player, the notes of a chord begin one just after the other.
        return pitches(sign, chord).map((pitch, i) => ({
          at: (start + at) * bar + late + 0.004 * (random() + 1) + 0.009 * i,
          long: (part.rings ? 1 - (at % 1) : long) * bar * 0.94 - late,
          key: pitch + 12 * (part.octave ?? 0),
          force: 0.75 * accent,
        }))
      })
      return { instrument: part.instrument, level: part.level ?? 0, pan: part.pan ?? 0, notes }
    })
  })
  const heard = await play(players, bars.reduce((a, b) => a + b) * bar)
  return thin ? [thinned(heard)] : heard
}

/** A part's bars as often as they fit into its section. */
function repeated({ instrument, plays }: Part, bars: number): string {
  const own = plays.split('|').length
  if (bars % own) fail(`${own} bars of ${instrument} in ${bars}`)
  return Array(bars / own)
    .fill(plays)
    .join('|')
}

/** Music as a small loudspeaker plays it: in mono, without its lows and highs. */
const thinned = ([left, right]: Wave[]) =>
  [highpass(350), lowpass(3600), bandpass(1300, 0.4)].reduce<Wave>(
    (sound, filter) => through(sound, filter, true),
    left!.map((v, i) => (v + right![i]!) / 2),
  )
