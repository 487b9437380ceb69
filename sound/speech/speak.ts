import { along, clamp, type Wave } from '../signal'
import type { Speaker, Tone } from '../speakers'
import { type Phone, readAloud } from './speech_engine'
import { analyse, FRAME, type Speech, synthesise } from './vocoder'

/** Where the engine's own voices lie, in Hertz. */
const engines = { slt: { mean: 172, lowest: 110, highest: 300 }, rms: { mean: 96, lowest: 60, highest: 200 } }

/** How much the formants stand out against the engine's smooth average. */
const CLARITY = 1.12

/** Seconds that even the smallest word takes: the engine swallows a lone "Hi". */
const SHORTEST = 0.5

/** Says the words in the speaker's voice and the given tone, within `most` seconds. */
export async function speak(words: string, speaker: Speaker, tone: Tone, most: number): Promise<Wave> {
  const { mean, lowest, highest } = engines[speaker.engine]
  const { wave, phones } = await readAloud({ words }, speaker.engine)
  const timing = drawOut(phones.slice(1, -1), speaker.pace * tone.pace, speaker.pause, most)
  const length = timing.at(-1)!.to
  const speech = reshape(
    analyse(wave, lowest, highest),
    length,
    now => {
      const { from, to, phone } = timing.find(place => now < place.to) ?? timing.at(-1)!
      return phone.start + ((phone.end - phone.start) * (now - from)) / (to - from)
    },
    (now, own) =>
      speaker.pitch * 2 ** (grounded(along(tone.tune, now / length) + tone.swing * 12 * Math.log2(own / mean) + waver(now)) / 12),
  )
  return synthesise(speech, { ...speaker, breath: speaker.breath + tone.breath, clarity: CLARITY })
}

/** One syllable of a laugh, a sob or a hum. */
export interface Syllable {
  /** Names of the speech sounds that shape the mouth. */
  sounds: string
  seconds: number
  /** Semitones above the speaker's pitch, evenly spaced from start to end. */
  tune: readonly number[]
  /** Loudness, evenly spaced from start to end. */
  swell: readonly number[]
  /** Share of air: 1 is a mere breath. */
  breath?: number
}

export async function utter({ sounds, seconds, tune, swell, breath = 0.15 }: Syllable, speaker: Speaker): Promise<Wave> {
  const { lowest, highest } = engines[speaker.engine]
  const { wave, phones } = await readAloud({ sounds }, speaker.engine)
  const [start, end] = [phones[1]!.start, phones.at(-1)!.start]
  const speech = reshape(
    analyse(wave, lowest, highest),
    seconds,
    now => start + ((end - start) * now) / seconds,
    now => speaker.pitch * 2 ** ((along(tune, now / seconds) + waver(now)) / 12),
  )
  const voice = synthesise(speech, { ...speaker, breath, clarity: CLARITY })
  return voice.map((v, i) => v * along(swell, i / voice.length))
}

/** A voice has a floor: what would fall more than three semitones below its middle falls only a third of the rest. */
const grounded = (steps: number) => Math.max(steps, (steps - 6) / 3)

/** No throat holds a pitch quite still: a fraction of a semitone, slowly wandering. */
const waver = (now: number) =>
  0.12 * (Math.sin(2 * Math.PI * 4.7 * now) + Math.sin(2 * Math.PI * 7.1 * now) + Math.sin(2 * Math.PI * 12.7 * now))

/** Frames for a new length: each takes its mouth from another moment of the speech, and its pitch from the one there. */
function reshape(speech: Speech, seconds: number, source: (now: number) => number, pitch: (now: number, own: number) => number): Speech {
  const frames = Math.ceil(seconds / FRAME)
  const shaped: Speech = { pitch: new Float64Array(frames), voicing: new Float64Array(frames), envelope: [] }
  for (let i = 0; i < frames; i++) {
    const place = clamp(source(i * FRAME) / FRAME, 0, speech.pitch.length - 1.001)
    const k = Math.floor(place)
    const between = (a: number, b: number) => a + (b - a) * (place - k)
    const next = speech.envelope[k + 1]!
    shaped.pitch[i] = pitch(i * FRAME, between(speech.pitch[k]!, speech.pitch[k + 1]!))
    shaped.voicing[i] = between(speech.voicing[k]!, speech.voicing[k + 1]!)
    shaped.envelope.push(speech.envelope[k]!.map((v, bin) => between(v, next[bin]!)))
  }
  return shaped
}

/** How readily a sound gives way when a sentence is drawn out or hurried: pauses and vowels do, a burst or a hiss hardly. */
const yielding = (name: string) => (name === 'pau' ? 1.3 : /^[aeiou]/.test(name) ? 1 : /^[mnlrwy]/.test(name) ? 0.6 : 0.25)

/** Gives every sound its new time: the asked pace and pauses, or less of both where the sentence would not fit. */
function drawOut(said: readonly Phone[], pace: number, pause: number, most: number): { from: number; to: number; phone: Phone }[] {
  const sum = (measure: (phone: Phone) => number) => said.reduce((total, phone) => total + measure(phone), 0)
  const own = ({ start, end }: Phone) => end - start
  const give = (phone: Phone) => own(phone) * yielding(phone.name)
  const held = ({ name }: Phone) => (name === 'pau' ? pause : 0)
  const spare = Math.min(Math.max(sum(own) / pace + sum(held), SHORTEST), most) - sum(own)
  // Pauses are served first, but leave half of the spare time to the words.
  const holding = sum(held) && clamp(spare / 2 / sum(held), 0, 1)
  const change = (spare - holding * sum(held)) / sum(give)
  let from = 0
  return said.map(phone => {
    const to = from + own(phone) + change * give(phone) + holding * held(phone)
    const place = { from, to, phone }
    from = to
    return place
  })
}
