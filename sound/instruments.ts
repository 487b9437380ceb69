import { clap } from './effects'
import { bubble, hit, partials } from './materials'
import { along, bandpass, highpass, lowpass, RATE, seededNoise, strike, through, type Wave, wave } from './signal'

/** The band. A played note is a wave; struck and plucked ones ring on by themselves and are damped when the note is over. */
export interface Instrument {
  /** Seconds in which a note fades once it is over. */
  release: number
  play: (hertz: number, seconds: number) => Wave
}

/** Partials that each die away at their own pace: frequency, loudness, seconds to a thousandth. */
function ringing(partials: readonly (readonly [hertz: number, gain: number, decay: number])[], attack: number): Wave {
  const heard = partials.filter(([hertz]) => hertz < RATE * 0.4)
  const out = wave(Math.max(...heard.map(([, , decay]) => decay)), () => 0)
  for (const [hertz, gain, decay] of heard) {
    const shrink = 0.001 ** (1 / (decay * RATE))
    const turn = (2 * Math.PI * hertz) / RATE
    const [cos, sin] = [shrink * Math.cos(turn), shrink * Math.sin(turn)]
    let [a, b] = [gain, 0]
    for (let i = 0; i < out.length; i++) {
      out[i]! += b * Math.min(1, i / (attack * RATE))
      const next = a * cos - b * sin
      b = a * sin + b * cos
      a = next
    }
  }
  return out
}

/** A string plucked at `place` of its length: the softer the finger, the sooner the high partials vanish. */
const plucked =
  (place: number, softness: number, ring: number) =>
  (hertz: number): Wave =>
    ringing(
      Array.from({ length: 14 }, (_, i) => {
        const k = i + 1
        return [
          hertz * k * Math.sqrt(1 + 0.00008 * k * k),
          Math.sin(Math.PI * k * place) / k ** softness,
          (ring * (220 / hertz) ** 0.4) / (1 + 0.35 * i),
        ]
      }),
      0.002,
    )

/** A bar or a string that is struck; `ring` in seconds for the middle a. */
const struck =
  (sounds: ReturnType<typeof partials>, ring: number, attack = 0.002) =>
  (hertz: number): Wave =>
    ringing(
      sounds.map(partial => [hertz * partial.ratio, partial.gain, partial.ring * ring * (440 / hertz) ** 0.5]),
      attack,
    )

/**
 * A tone that lasts as long as it is blown or bowed. Its partials join in with the swell, as breath does; `detune` in hundredths of a
 * semitone makes several players of one.
 */
const sustained = (partials: readonly number[], attack: number, vibrato: number, breath: number, detune = 0) => {
  const cycle = (count: number) =>
    Float64Array.from({ length: 2049 }, (_, i) =>
      partials.slice(0, count).reduce((sum, gain, k) => sum + gain * Math.sin((2 * Math.PI * (k + 1) * i) / 2048), 0),
    )
  const [dark, bright] = [cycle(1), cycle(partials.length)]
  return (hertz: number, seconds: number): Wave => {
    const release = attack * 1.5
    const noise = seededNoise(Math.round(hertz))
    const wind = bandpass(hertz * 2, 1.5)
    const players = (detune ? [0, detune, -detune] : [0]).map((cents, i) => ({ phase: i * 0.37, speed: 2 ** (cents / 1200) }))
    return wave(seconds + release, t => {
      const swell = Math.min(1, t / attack) * Math.min(1, (seconds + release - t) / release)
      const shake = 1 + vibrato * Math.sin(2 * Math.PI * 5.1 * t) * Math.min(1, t / 0.5)
      let sum = 0
      for (const player of players) {
        player.phase = (player.phase + (hertz * player.speed * shake) / RATE) % 1
        const place = Math.floor(player.phase * 2048)
        sum += dark[place]! + (bright[place]! - dark[place]!) * swell
      }
      return (sum / players.length + breath * wind(noise())) * swell
    })
  }
}

function shaken(): Wave {
  const noise = seededNoise(5)
  const band = bandpass(5200, 0.8)
  const soft = lowpass(7500)
  return wave(0.07, t => soft(band(noise())) * along([0, 1, 0.3, 0], t / 0.07))
}

/** A skin whose pitch falls as the blow fades. */
const drum = (from: number, to: number, seconds: number) => (): Wave => {
  let turn = 0
  return wave(seconds, t => {
    turn += (2 * Math.PI * (to + (from - to) * Math.exp(-t / 0.025))) / RATE
    return Math.sin(turn) * strike(t, 0.003, seconds)
  })
}

export const instruments = {
  ukulele: { release: 0.08, play: plucked(0.27, 1.5, 1.6) },
  guitar: { release: 0.15, play: plucked(0.2, 1.6, 3) },
  pizzicato: { release: 0.05, play: plucked(0.35, 1.7, 0.55) },
  bass: { release: 0.06, play: plucked(0.3, 2.1, 1.8) },
  marimba: { release: 0.2, play: struck(partials([1, 3.93, 9.2], [1, 0.16, 0.04], [1, 0.35, 0.12]), 0.9) },
  kalimba: { release: 0.3, play: struck(partials([1, 2, 5.4], [1, 0.12, 0.07], [1, 0.6, 0.15]), 1.4) },
  vibraphone: { release: 0.4, play: struck(partials([1, 3.98, 9.5], [1, 0.1, 0.02], [1, 0.4, 0.1]), 3, 0.004) },
  celesta: { release: 0.3, play: struck(partials([1, 2, 3.9, 6.8], [1, 0.22, 0.12, 0.03], [1, 0.7, 0.4, 0.2]), 1.6) },
  piano: { release: 0.2, play: struck(partials([1, 2, 3, 4.01, 7], [1, 0.35, 0.14, 0.06, 0.04], [1, 0.7, 0.5, 0.35, 0.1]), 2.6, 0.004) },
  flute: { release: 0, play: sustained([1, 0.28, 0.1, 0.03], 0.05, 0.004, 0.12) },
  whistle: { release: 0, play: sustained([1, 0.08, 0.05], 0.035, 0.006, 0.1) },
  clarinet: { release: 0, play: sustained([1, 0.04, 0.42, 0.03, 0.16, 0.02, 0.06], 0.04, 0.002, 0.03) },
  accordion: { release: 0, play: sustained([1, 0.5, 0.35, 0.22, 0.14, 0.08, 0.05], 0.04, 0, 0, 7) },
  strings: { release: 0, play: sustained([1, 0.45, 0.25, 0.13, 0.07, 0.04], 0.28, 0.002, 0, 6) },
  kick: { release: 1, play: drum(120, 52, 0.22) },
  tom: { release: 1, play: drum(190, 110, 0.25) },
  shaker: { release: 1, play: shaken },
  woodblock: { release: 1, play: () => hit('wood', 740, 0.08, 0.1) },
  clap: { release: 1, play: () => clap(1200, 5) },
  drop: { release: 1, play: (hertz: number) => bubble(hertz, hertz * 1.7, 0.09) },
} satisfies Record<string, Instrument>

/** A small wooden room around a ring of stereo sound: four echoes that feed each other, softer and duller every time round. */
export function inRoom([left, right]: readonly [Wave, Wave]): Wave[] {
  const lines = [1116, 1356, 1557, 1777].map(length => ({ memory: new Float64Array(length), at: 0, dull: lowpass(3200, 0.5) }))
  const clear = highpass(180)
  const wet = [left.slice(), right.slice()] as const
  const hear = () => {
    for (let i = 0; i < left.length; i++) {
      const heard = lines.map(({ memory, at }) => memory[at]!)
      const all = heard.reduce((a, b) => a + b, 0) / 2
      const input = clear((left[i]! + right[i]!) / 2)
      lines.forEach((line, k) => {
        line.memory[line.at] = line.dull((heard[k]! - all) * 0.74 + input)
        line.at = (line.at + 1) % line.memory.length
      })
      wet[0][i] = left[i]! + 0.1 * (heard[0]! + heard[2]!)
      wet[1][i] = right[i]! + 0.1 * (heard[1]! + heard[3]!)
    }
  }
  // Twice round, so that the first bar stands in the echo of the last.
  hear()
  hear()
  return wet.map(wave => through(wave, lowpass(9000), true))
}
