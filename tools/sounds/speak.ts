import type { Speaker, Tone } from '../../sound/speakers.ts'
import { along, clamp } from './signal.ts'
import { type Phone, readAloud } from './speech_engine.ts'
import { analyse, FRAME, type Speech, synthesise } from './vocoder.ts'

/** Where the engine's own voices lie, in Hertz. */
const engines = { slt: { mean: 172, lowest: 110, highest: 300 }, rms: { mean: 96, lowest: 60, highest: 200 } }

/** How readily a sound gives way when a sentence is drawn out or hurried; consonants keep nearly their own time. */
const yielding = (name: string) => (name === 'pau' ? 1.3 : /^[aeiou]/.test(name) ? 1 : 0.6)

const CLARITY = 1.18

/** Says the words in the speaker's voice and the given tone, within `most` seconds. */
export async function speak(words: string, speaker: Speaker, tone: Tone, most: number): Promise<Float64Array> {
  const { mean, lowest, highest } = engines[speaker.engine]
  const { wave, phones } = await readAloud(words, speaker.engine)
  const said = phones.slice(1, -1)
  const speech = analyse(wave, lowest, highest)
  const timing = drawOut(said, speaker.pace * tone.pace, most)
  const length = timing.at(-1)!.to
  const frames = Math.ceil(length / FRAME)
  const shaped: Speech = { pitch: new Float64Array(frames), voicing: new Float64Array(frames), envelope: [] }
  for (let i = 0; i < frames; i++) {
    const now = i * FRAME
    const { from, to, phone } = timing.find(t => now < t.to) ?? timing.at(-1)!
    const source = (phone.start + ((phone.end - phone.start) * (now - from)) / (to - from)) / FRAME
    const k = clamp(Math.floor(source), 0, speech.pitch.length - 2)
    const part = clamp(source - k, 0, 1)
    const between = (values: Float64Array) => values[k]! + (values[k + 1]! - values[k]!) * part
    const steps = tone.swing * 12 * Math.log2(between(speech.pitch) / mean) + along(tone.tune, now / length)
    shaped.pitch[i] = speaker.pitch * 2 ** (steps / 12)
    shaped.voicing[i] = between(speech.voicing)
    shaped.envelope.push(speech.envelope[k]!.map((v, b) => v + (speech.envelope[k + 1]![b]! - v) * part))
  }
  return synthesise(shaped, { formants: speaker.formants, breath: speaker.breath + tone.breath, clarity: CLARITY })
}

/** Gives every sound its new time: the asked pace, or quicker where the sentence would not fit. */
function drawOut(said: readonly Phone[], pace: number, most: number): { from: number; to: number; phone: Phone }[] {
  const sum = (weigh: (phone: Phone) => number) => said.reduce((total, phone) => total + weigh(phone) * (phone.end - phone.start), 0)
  const own = sum(() => 1)
  const wanted = Math.min(own / pace, most - 0.07)
  const change = (wanted - own) / sum(phone => yielding(phone.name))
  let from = 0
  return said.map(phone => {
    const to = from + (phone.end - phone.start) * (1 + change * yielding(phone.name))
    const place = { from, to, phone }
    from = to
    return place
  })
}
