import { loudness, peak } from './loudness'
import { highpass, mix, sampleRate, through, type Wave } from './signal'

/** Decibels of each kind: voices in front, music well behind them. */
export const kindLevels = { voice: -16, mood: -18, effect: -21, music: -28 }

/** The highest a sample may reach; the encoder adds a little. */
const ceiling = 0.8

/** A voice has few, high peaks that would keep it quiet. They may reach this far before they are clipped softly to the ceiling. */
const voicePeak = 1

function softlyClipped(v: number): number {
  const knee = 0.8 * ceiling
  const over = Math.abs(v) - knee
  return over > 0 ? Math.sign(v) * (knee + (ceiling - knee) * Math.tanh(over / (ceiling - knee))) : v
}

/** Seconds by which the file goes on before and after a loop, so that the loop stays seamless whatever a browser cuts off there. */
const loopMargin = 0.04

/** Seconds of silence ahead of a sound: the encoder blurs a sudden start, and the blur would begin with a click. */
const leadIn = 0.006

/** Seconds by which an MP3 file, made of whole frames, may outlast its sound. */
const padding = 0.045

export interface Take {
  kind: keyof typeof kindLevels
  loop: boolean
  /** Seconds it may last. */
  most: number
  /** Decibels against others of its kind. */
  level: number
  channels: Wave[]
}

/** Makes a raw take ready for its file: removes hum and silence, sets the loudness of its kind, and fades both ends against clicks. */
export function master({ kind, loop, most, level, channels }: Take): { channels: Wave[]; loop?: [start: number, end: number] } {
  const spoken = kind === 'voice'
  const clean = channels.map(channel => through(channel, highpass(spoken ? 90 : 45), loop))
  const gain = Math.min(10 ** ((kindLevels[kind] + level - loudness(clean)) / 20), (spoken ? voicePeak : ceiling) / peak(clean))
  const levelled = clean.map(channel => channel.map(v => (spoken ? softlyClipped(v * gain) : v * gain)))
  if (!loop) return { channels: faded(trimmed(levelled, most)).map(channel => mix([channel, leadIn])) }
  const length = levelled[0]!.length
  const margin = Math.round(loopMargin * sampleRate)
  const longer = levelled.map(channel => new Float64Array(length + 2 * margin).map((_, i) => channel[i % length]!))
  return { channels: faded(longer), loop: [loopMargin, loopMargin + length / sampleRate] }
}

/** Cuts off silence at both ends, and what lasts too long. A sound that fades out counts as heard at a lower level than one that begins. */
function trimmed(channels: Wave[], most: number): Wave[] {
  const top = peak(channels)
  const heard = (i: number, least: number) => channels.some(channel => Math.abs(channel[i]!) > top * least)
  let start = 0
  let end = channels[0]!.length
  while (!heard(start, 0.01)) start++
  while (!heard(end - 1, 0.004)) end--
  const from = Math.max(0, start - Math.round(0.003 * sampleRate))
  return channels.map(channel => channel.slice(from, Math.min(end, from + Math.floor((most - padding) * sampleRate))))
}

function faded(channels: Wave[]): Wave[] {
  const [rise, fall] = [0.002 * sampleRate, 0.012 * sampleRate]
  return channels.map(channel => channel.map((v, i) => v * Math.min(1, i / rise, (channel.length - 1 - i) / fall)))
}
