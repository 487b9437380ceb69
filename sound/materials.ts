import { along, bandpass, lowpass, mix, movingBand, type Placed, sampleRate, seededNoise, strike, type Wave, wave } from './signal'

/** What things sound like: air, water, wood, rubber, bells. Frequencies in Hertz, times in seconds. */

/** Moving air: noise through a band that wanders along `path`, as loud as `swell`. */
export function air(seconds: number, path: readonly number[], swell: readonly number[], width = 1.2, seed = 1): Wave {
  const noise = seededNoise(seed)
  const band = movingBand(width)
  const soft = lowpass(5000)
  return wave(seconds, t => soft(band(noise(), along(path, t / seconds))) * along(swell, t / seconds))
}

/** A bubble that bursts: a short tone gliding from one pitch to another. */
export function bubble(from: number, to: number, seconds: number): Wave {
  let turn = 0
  return wave(seconds, t => {
    turn += (2 * Math.PI * from * (to / from) ** Math.min(1, (1.6 * t) / seconds)) / sampleRate
    return (Math.sin(turn) + 0.12 * Math.sin(2 * turn)) * strike(t, 0.003, seconds)
  })
}

/** What rings in a struck thing: frequencies against the lowest, their loudness, and how long each rings against the longest. */
const partials = (ratios: readonly number[], gains: readonly number[], rings: readonly number[]) =>
  ratios.map((ratio, i) => ({ ratio, gain: gains[i]!, ring: rings[i]! }))

const materials = {
  wood: partials([1, 2.57, 4.2, 6.1], [1, 0.45, 0.2, 0.08], [1, 0.6, 0.35, 0.2]),
  plastic: partials([1, 1.83, 3.1, 5.3], [1, 0.6, 0.35, 0.15], [1, 0.8, 0.5, 0.3]),
  rubber: partials([1, 1.52, 2.1], [1, 0.3, 0.1], [1, 0.5, 0.3]),
  bell: partials([1, 2.76, 5.4], [1, 0.3, 0.1], [1, 0.45, 0.2]),
}
export type Material = keyof typeof materials

/** One blow on a thing: its partials ring, and the contact itself adds a short noise, as loud as `touch`. */
export function hit(material: Material, hertz: number, seconds: number, touch = 0.3, seed = 1): Wave {
  const noise = seededNoise(seed)
  const puff = bandpass(Math.min(hertz * 2.5, 5000), 0.8)
  return wave(seconds, t => {
    const ringing = materials[material].reduce(
      (sum, { ratio, gain, ring }) => sum + gain * Math.sin(2 * Math.PI * hertz * ratio * t) * strike(t, 0.0015, seconds * ring),
      0,
    )
    return ringing + touch * 4 * puff(noise()) * strike(t, 0.001, 0.025)
  })
}

/** Dry rustling, as of cloth, paper or a pencil: noise in a band, roughened by many small grains. */
export function rustle(seconds: number, hertz: number, swell: readonly number[], grain: number, width = 0.9, seed = 1): Wave {
  const noise = seededNoise(seed)
  const grains = lowpass(grain)
  const band = bandpass(hertz, width)
  const soft = lowpass(6000)
  const rough = () => Math.min(2.5, Math.abs(grains(noise())) * Math.sqrt(sampleRate / grain))
  return wave(seconds, t => soft(band(noise()) * rough()) * along(swell, t / seconds))
}

/** Drops and bubbles of water, `many` in a second, each with its own pitch and loudness. */
export function drops(seconds: number, many: number, lowest: number, highest: number, swell: readonly number[], seed = 1): Wave {
  const random = seededNoise(seed)
  const chance = () => (random() + 1) / 2
  const drop = (): Placed => {
    const hertz = lowest * (highest / lowest) ** chance()
    const at = chance() * seconds
    return [bubble(hertz, hertz * (1.2 + 0.8 * chance()), 0.015 + 22 / hertz), at, (0.2 + 0.8 * chance() ** 2) * along(swell, at / seconds)]
  }
  return mix(...Array.from({ length: Math.round(many * seconds) }, drop))
}

/** Wood or rope that sticks and slips: a train of small knocks whose rate follows `path`. */
export function creak(seconds: number, path: readonly number[], body: number, swell: readonly number[], seed = 1): Wave {
  const random = seededNoise(seed)
  const knock = bandpass(body, 5)
  const second = bandpass(body * 2.3, 6)
  let phase = 0
  return wave(seconds, t => {
    phase += (along(path, t / seconds) * (1 + 0.3 * random())) / sampleRate
    const slip = phase >= 1 ? 1 + 0.4 * random() : 0
    phase %= 1
    return (knock(slip) + 0.5 * second(slip)) * along(swell, t / seconds) * 8
  })
}
