import { highpass, lowpass, sampleRate, type Wave } from './signal'

const blockLength = Math.round(0.1 * sampleRate)

/**
 * Loudness as an ear weighs it, in decibels against full scale: low notes count little, the upper middle counts more (the K curve of
 * broadcasting), and quiet stretches between the sounds are left out.
 */
export function loudness(channels: readonly Wave[]): number {
  const blocks = new Float64Array(Math.ceil(channels[0]!.length / blockLength))
  for (const channel of channels) {
    const deep = highpass(38, 0.5)
    const below = lowpass(1680)
    channel.forEach((sample, i) => {
      const v = deep(sample)
      const weighed = 1.585 * v - 0.585 * below(v)
      blocks[Math.floor(i / blockLength)]! += weighed ** 2 / channels.length / blockLength
    })
  }
  const gate = Math.max(...blocks) / 10
  const heard = blocks.filter(power => power > gate)
  return 10 * Math.log10(heard.reduce((a, b) => a + b, 0) / heard.length + 1e-12)
}

export const peak = (channels: readonly Wave[]) =>
  Math.max(...channels.map(channel => channel.reduce((top, v) => Math.max(top, Math.abs(v)), 0)))
