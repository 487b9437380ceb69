/*
 * Performs small pieces and measures their samples: the balance between the instruments, and the
 * seam where a piece repeats.
 */
import { expect, test } from 'vitest'
import { type Instrument, type InstrumentName, instruments } from '../../sound/band'
import { loudness } from '../../sound/loudness'
import { perform } from '../../sound/score'
import { sampleRate } from '../../sound/signal'

test('every instrument of the band is heard, and none drowns the others', async () => {
  const names = Object.keys(instruments) as InstrumentName[]
  // The c in the middle of the treble clef, or the nearest that the instrument has.
  const solo = (instrument: InstrumentName) => {
    const { range: [lowest, highest] = [72, 72] }: Instrument = instruments[instrument]
    // Shifts by whole octaves towards the range: a lowest note of 80 gives ceil(8 / 12) = 1, a
    // highest of 60 gives -1, and no range gives 0.
    const octave = Math.ceil(Math.max(0, lowest - 72) / 12) - Math.ceil(Math.max(0, 72 - highest) / 12)
    return { instrument, plays: '5 5 5 5', octave }
  }
  const piece = await perform({ tempo: 120, beats: 4, sections: names.map(name => ({ chords: 'C', parts: [solo(name)] })) })
  for (const [i, name] of names.entries()) {
    // Four beats at tempo 120 last 2 seconds, so section i fills the seconds from 2i to 2i + 2.
    const bar = piece.map(channel => channel.slice(2 * i * sampleRate, 2 * (i + 1) * sampleRate))
    const level = loudness(bar) + 30
    expect.soft(Math.abs(level), `${name} is ${level.toFixed(1)} decibels louder than the others`).toBeLessThan(3)
  }
})

test('what still sounds at the end of a piece goes on under its start', async () => {
  const parts = [{ instrument: 'vibraphone', plays: '. . . 5' }] as const
  const [left] = await perform({ tempo: 120, beats: 4, sections: [{ chords: 'C', parts }] })
  const [end, start] = [left!.slice(-sampleRate / 20), left!.slice(0, sampleRate / 20)]
  // A precision of -1 allows a difference below 5.
  expect(loudness([start])).toBeCloseTo(loudness([end]), -1)
})
