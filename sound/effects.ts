/*
 * Synthesizes short sound effects from the helpers in materials and signal, and lists them under
 * their ids. The functions ahead of the table build reusable waves; the table's entries layer them
 * with mix and repeat and add limits, loop lengths and levels. Nothing is computed until an
 * entry's make is called, which index.ts does when a sound is wanted, folding the wave into a loop
 * if there is a loopLength. Noise generators, filters and running phases are created within each
 * call, so sounds share no state and the fixed seeds give the same result every time.
 */
import { air, bubble, creak, drops, hit, type Material, rustle } from './materials'
import { along, lowpass, mix, movingBand, type Placed, repeat, sampleRate, seededNoise, strike, through, type Wave, wave } from './signal'

/**
 * Index.ts fills the gaps: no limit, no loop, level 0, and a recording looked up by the entry's
 * id. The master step cuts a sound that does not loop 0.045 seconds short of `most`, so a limit of
 * 0.5 leaves room for 0.455 seconds. It does not apply `most` to a loop.
 */
export interface Effect {
  /** Seconds it may last; what sounds on is faded out there. */
  most?: number
  /** Seconds after which a sound that repeats starts over. What sounds on then is mixed into its start. */
  loopLength?: number
  /** Decibels against others of its kind. */
  level?: number
  /** One without this is a recording. */
  make?: () => Wave
}

/** Bells, each at its time and pitch, that ring on for so many seconds. */
const bells = (seconds: number, ...notes: readonly (readonly [at: number, hertz: number, gain?: number])[]) =>
  mix(...notes.map(([at, hertz, gain]): Placed => [hit('bell', hertz, seconds, 0.05), at, gain]))

/** A deep blow with a short tone high above it: a tablet's loudspeaker gives next to nothing below 500 Hertz. */
const thud = (material: Material, deep: number, high: number, seconds: number, touch: number, seed = 1) =>
  mix([hit(material, deep, seconds, touch, seed), 0, 0.7], [hit(material, high, 0.8 * seconds, 0)])

/** A soft shoe on a floor. */
const step = (hertz: number, seed: number) =>
  mix([thud('rubber', hertz, 540 + hertz, 0.12, 0.25, seed)], [rustle(0.09, 1400, [0.5, 0], 900, 0.6, seed), 0.012, 0.5])

/** A spring that was plucked: a tone that bounces around its pitch. */
function boing(from: number, to: number, seconds: number): Wave {
  // The phase is summed sample by sample because the pitch changes all the time; multiplying the
  // current pitch by t would make the phase jump. This relies on the samples being computed in
  // order.
  let turn = 0
  return wave(seconds, t => {
    // Fifteen bounces a second, at first up to 16 percent off the pitch; after 0.1 seconds the
    // factor exp(-0.6) leaves about 9 percent.
    const bounce = 1 + 0.16 * Math.sin(2 * Math.PI * 15 * t) * Math.exp(-6 * t)
    // The factor 1.5 ends the glide after two thirds of the time: of 0.24 seconds, the last 0.08
    // stay around `to`.
    turn += (2 * Math.PI * along([from, to], (t / seconds) * 1.5) * bounce) / sampleRate
    return (Math.sin(turn) + 0.25 * Math.sin(2 * turn) + 0.08 * Math.sin(3 * turn)) * strike(t, 0.008, seconds)
  })
}

/** A small electric motor between two speeds. */
function whir(seconds: number, path: readonly number[], swell: readonly number[]): Wave {
  let turn = 0
  const soft = lowpass(1500)
  const noise = seededNoise(4)
  return wave(seconds, t => {
    turn += (2 * Math.PI * along(path, t / seconds)) / sampleRate
    // All overtones derive from the one phase, so they stay in tune with each other while the
    // speed changes.
    const hum = Math.sin(turn) + 0.5 * Math.sin(2 * turn) + 0.3 * Math.sin(3 * turn + 0.5) + 0.15 * Math.sin(5 * turn)
    // The noise swells between nothing and double once per turn, which ties the hiss to the
    // motor's speed.
    return soft(hum + 0.25 * noise() * (1 + Math.sin(turn))) * along(swell, t / seconds)
  })
}

/** The rounded square wave of an old toy's loudspeaker. */
const beep = (hertz: number, seconds: number) =>
  through(
    wave(seconds, t => Math.tanh(3 * Math.sin(2 * Math.PI * hertz * t)) * Math.min(1, t / 0.004, (seconds - t) / 0.012)),
    lowpass(3200),
  )

/** Two short bursts of noise, one just after the other. */
function clap(hertz: number, seed: number): Wave {
  const noise = seededNoise(seed)
  const palm = movingBand(1.6)
  const soft = lowpass(4500)
  return wave(0.14, t => {
    // The second burst comes 7 milliseconds later, softer but longer. The condition keeps strike
    // from being given a negative time.
    const burst = strike(t, 0.0008, 0.03) + 0.7 * (t > 0.007 ? strike(t - 0.007, 0.0008, 0.11) : 0)
    return soft(palm(noise(), hertz)) * burst
  })
}

/** Strokes of a pencil, seven a second, each a little different. */
function writing(seconds: number): Wave {
  const random = seededNoise(21)
  // Noise between -1 and 1 gives strokes of 0.055 to 0.125 seconds, shorter than the 0.143 between
  // their starts, so they do not run into each other. Length and pitch draw from the same
  // generator, so swapping them changes the sound.
  const stroke = (i: number) => rustle(0.09 + 0.035 * random(), 2600 + 700 * random(), [0.2, 1, 0.7, 0], 1500, 0.8, i + 1)
  return repeat(Math.round(seconds * 7), 1 / 7, stroke, [1, 0.7, 0.9, 0.8, 1.1])
}

/** A few hard grains in a small plastic bottle. */
function rattle(seconds: number): Wave {
  const random = seededNoise(9)
  // Adding 1 keeps the delay between 0 and 16 milliseconds, never ahead of the grain's slot. The
  // last grain may ring a little past the end, which the loop mixes into its start.
  const grain = (i: number) => mix([hit('plastic', 900 + 250 * random(), 0.04, 0.25, i), 0.008 * (random() + 1)])
  return repeat(18, seconds / 18, grain, [1, 0.8, 0.4, 0.2, 0.4, 0.8])
}

/** Many small bells in quick succession. */
function sparkle(): Wave {
  const random = seededNoise(12)
  const scale = [1047, 1175, 1319, 1568, 1760, 2093, 2349]
  // Steps of five leap about the scale: indices 0, 5, 3, then 2, 0, 5. The added third of i shifts
  // the pattern; without it the same seven notes would simply come round again. The last bell is
  // over by 1.23 seconds, within the entry's limit.
  const star = (i: number) => bells(0.45, [0.012 * (random() + 1), scale[(i * 5 + Math.floor(i / 3)) % 7]!])
  return repeat(22, 0.036, star, [1, 0.7, 0.85])
}

/** The tune of a handheld game. */
function game(): Wave {
  // A 0 is a rest: the sine of beep stays at zero. The 25 steps of an eighth of a second take
  // 3.125 seconds, so the closing beep at 3.1 follows right on the last note.
  const tune = [523, 659, 784, 659, 0, 784, 880, 988, 0, 523, 587, 659, 784, 0, 1047, 0, 440, 523, 587, 659, 0, 784, 988, 1047, 1319]
  const high = repeat(tune.length, 0.125, i => beep(tune[i]!, 0.11))
  const low = repeat(6, 0.5, i => beep([131, 175, 196][i % 3]!, 0.2))
  return mix([high, 0, 0.6], [low, 0, 0.45], [beep(1568, 0.13), 3.1, 0.4])
}

/** Gusts of wind that rise, howl softly and die away. */
function storm(seconds: number): Wave {
  const swell = [0.12, 0.5, 0.85, 0.7, 1, 0.9, 0.65, 0.4, 0.25, 0.1]
  // Squaring holds the howl back until the wind is strong: a swell of 0.5 counts as 0.25, while 1
  // stays 1.
  const gusts = swell.map(loud => loud ** 2)
  const howl = [260, 420, 520, 430, 610, 540, 400, 330, 260]
  const above = howl.map(hertz => hertz * 1.52)
  // Each layer has its own seed; with equal ones they would be cut from the same noise.
  return mix(
    [air(seconds, [300, 700, 900, 700, 1100, 800, 500, 300], swell, 0.6, 3)],
    [air(seconds, howl, gusts, 9, 5), 0, 4.5],
    [air(seconds, above, gusts, 12, 8), 0, 2],
    [rustle(seconds, 3800, gusts, 300, 0.7, 6), 0, 0.2],
  )
}

/** A chord that swells, each note played by two slightly detuned voices. */
function glow(seconds: number): Wave {
  // The two voices drift in and out of step at 0.008 times the pitch, about three times a second
  // for 392 Hertz.
  const voice = (hertz: number) =>
    wave(
      seconds,
      t => (Math.sin(2 * Math.PI * hertz * 0.996 * t) + Math.sin(2 * Math.PI * hertz * 1.004 * t)) * along([0, 1, 0.4, 0], t / seconds),
    )
  // The notes enter 0.04 seconds apart. With 0.63 seconds each, the last ends at 0.75, just inside
  // the limit of 0.8 less the padding.
  return mix([voice(392)], [voice(494), 0.04, 0.6], [voice(587), 0.08, 0.5], [voice(784), 0.12, 0.2])
}

/** An even spray of water, and the drops in it. */
function spray(seconds: number): Wave {
  const noise = seededNoise(17)
  const band = movingBand(0.5)
  const soft = lowpass(6000)
  // The hiss has no fade at its ends since it is to be looped; `true` tells the filter so, as
  // master does with its loop flag.
  const hiss = through(wave(seconds, noise), v => soft(band(v, 2600)), true)
  return mix([hiss, 0, 0.9], [drops(seconds, 420, 900, 3600, [1, 1], 5)])
}

/** A piece of cloth in the wind. */
const flutter = (seconds: number) =>
  rustle(seconds, 1500, [0, 1, 0.8, 0], 200).map((v, i) => v * (0.5 + 0.5 * Math.sin((2 * Math.PI * 24 * i) / sampleRate)))

/**
 * `satisfies` checks the entries yet keeps their exact keys, from which index.ts builds the type
 * of valid ids. Renaming a key therefore renames the sound.
 */
export const effects = {
  ActivityCompleted: { most: 0.8, make: () => bells(0.6, [0, 784], [0.09, 988], [0.18, 1175], [0.27, 1568]) },
  Appear01TaskZoom: { most: 0.5, make: () => mix([air(0.26, [400, 1500], [0, 0.5, 1, 0]), 0, 0.9], [boing(300, 420, 0.24), 0.19, 0.8]) },
  Appear04RighAnim: { most: 0.3, make: () => bells(0.3, [0, 1047, 0.7], [0.045, 1568]) },
  Appear09_Convepannel: { most: 0.2, make: () => air(0.15, [1800, 4200], [0.1, 0.6, 1, 0], 2) },
  Appear10_ThreeShapes: { most: 0.5, make: () => repeat(3, 0.11, i => bubble(380 + 80 * i, 700 + 150 * i, 0.12)) },
  Appear6TestCase: {
    most: 1.8,
    make: () =>
      repeat(7, 0.075, i => hit('bell', [523, 659, 784, 880, 1047, 1319, 1568][i]!, 0.9, 0.05), [0.5, 0.6, 0.65, 0.7, 0.8, 0.9, 1]),
  },
  AppearFruit: {
    most: 0.4,
    make: () =>
      mix([bubble(560, 1400, 0.13)], [rustle(0.06, 1800, [1, 0], 2000), 0.01, 0.25], [drops(0.12, 40, 1300, 2200, [1, 0.4]), 0.07, 0.5]),
  },
  AppearSound: { most: 0.5, make: () => mix([step(95, 1)], [step(84, 2), 0.27, 0.9]) },
  BallHit: { most: 0.2, make: () => thud('rubber', 150, 720, 0.14, 0.35) },
  BallHitHead: { most: 0.3, make: () => mix([bubble(520, 260, 0.22)], [hit('rubber', 210, 0.14, 0.4), 0, 0.8]) },
  ButtonSelection: { most: 0.3, level: -5, make: () => hit('wood', 620, 0.05, 0.15) },
  ClapSound: {
    most: 1.7,
    loopLength: 1.6,
    level: 3,
    // The pitches go 1750, 2080, 1970, 1860 and round again, so that neighbouring claps differ.
    // Seven of them fill the loop exactly.
    make: () => repeat(7, 1.6 / 7, i => clap(1750 + 110 * ((i * 3) % 4), i + 1), [0.9, 1]),
  },
  ClickSound: { most: 0.2, level: -3, make: () => mix([hit('wood', 880, 0.06, 0.2)], [bubble(500, 700, 0.05), 0.004, 0.5]) },
  ClockTicking: {
    loopLength: 1,
    level: -3,
    // An even number of ticks keeps high and low alternating across the seam of the loop.
    make: () => repeat(8, 1 / 8, i => hit('plastic', i % 2 ? 1150 : 1380, 0.035, 0.3, 2), [1, 0.8]),
  },
  discriptionsound: { most: 0.5, make: () => rustle(0.44, 2200, [0.4, 1, 0.5, 0.8, 0], 500, 0.6) },
  DoorOpen: {
    most: 0.6,
    make: () =>
      mix(
        [hit('plastic', 700, 0.05, 0.5)],
        [hit('wood', 240, 0.08, 0.4), 0.05],
        [creak(0.4, [45, 90, 70, 120], 520, [0, 0.8, 0.6, 0]), 0.13, 2],
      ),
  },
  HighFive: {
    most: 0.8,
    // The slap lands at 0.1 seconds, before the rush of air ends at 0.13. The low blow has no
    // touch noise, as the clap supplies it.
    make: () => mix([air(0.13, [500, 1300], [0.3, 1, 0.2]), 0, 0.3], [clap(1100, 3), 0.1, 2.4], [hit('rubber', 190, 0.07, 0), 0.1, 0.25]),
  },
  HighlightSoundLoop: { most: 0.8, level: -6, make: () => glow(0.63) },
  JumpSound: { most: 0.7, make: () => mix([boing(240, 460, 0.36), 0, 0.4], [boing(600, 1150, 0.3), 0, 0.45], [step(120, 4), 0.4, 0.9]) },
  KiteThrowTwo: { most: 0.7, make: () => mix([air(0.45, [400, 900, 2200], [0.1, 0.8, 1, 0]), 0, 1.3], [flutter(0.5), 0.12, 0.8]) },
  KnockKnock: {
    loopLength: 1.6,
    // The knocks are over after little more than half a second; the rest of the 1.6 seconds is the
    // pause before they repeat.
    make: () => repeat(3, 0.2, i => thud('wood', 185 + 6 * i, 690 + 15 * i, 0.13, 0.5, i), [1, 0.85]),
  },
  LollipopSound: {
    most: 0.6,
    make: () =>
      mix(
        [rustle(0.2, 1300, [0, 0.5, 1, 0], 900, 2.5), 0, 0.25],
        [drops(0.2, 70, 700, 1900, [0.5, 1], 3), 0.02, 0.5],
        [bubble(420, 1300, 0.06), 0.29],
        [bubble(600, 1500, 0.05), 0.36, 0.5],
      ),
  },
  MachineButtonSelection: {
    most: 0.8,
    make: () => mix([hit('rubber', 130, 0.14, 0.5)], [hit('plastic', 420, 0.06, 0.4), 0.03, 0.5], [beep(880, 0.09), 0.17, 0.16]),
  },
  MachinNot: {
    most: 0.3,
    // The second motor runs at four times the speed of the first throughout, so the two sound as
    // one and a small loudspeaker can still render it.
    make: () =>
      mix(
        [whir(0.2, [120, 210, 190], [0.4, 1, 0.7, 0]), 0, 0.6],
        [whir(0.2, [480, 840, 760], [0.4, 1, 0.7, 0]), 0, 0.3],
        [hit('plastic', 330, 0.06, 0.3), 0.17, 0.6],
      ),
  },
  MagicSparklingTwo: { most: 1.3, make: sparkle },
  MouseOver: { level: -14, make: () => hit('wood', 760, 0.03, 0.1) },
  NuviJump: { most: 0.6, make: () => mix([rustle(0.2, 1900, [1, 0.4, 0], 700), 0, 0.6], [step(110, 6), 0.005]) },
  ObjectSelectedTwo: { make: () => mix([bubble(260, 560, 0.17), 0, 0.6], [bubble(620, 1100, 0.14), 0.02]) },
  ObjectShakeOne: { most: 1, loopLength: 0.86, make: () => rattle(0.86) },
  PinkchariUp: {
    most: 0.6,
    // Here the upper motor keeps to six times the lower one. The thud sets in at 0.42, just before
    // both stop.
    make: () =>
      mix(
        [whir(0.46, [85, 130, 170], [0.2, 1, 0.9, 0]), 0, 0.5],
        [whir(0.46, [510, 780, 1020], [0.2, 1, 0.9, 0]), 0, 0.35],
        [thud('wood', 260, 780, 0.09, 0.4), 0.42, 0.8],
      ),
  },
  PopUp01_Doc: { most: 0.2, make: () => mix([bubble(330, 660, 0.09), 0, 0.7], [bubble(700, 880, 0.09), 0.065]) },
  PopUp02_MusicIcon: { most: 1.2, make: () => mix([bubble(330, 800, 0.12)], [bells(0.8, [0, 784], [0.13, 1175]), 0.08, 0.8]) },
  RemotPress: {
    most: 0.5,
    make: () => mix([hit('plastic', 560, 0.05, 0.4)], [hit('plastic', 700, 0.03, 0.2), 0.07, 0.4], [beep(1175, 0.07), 0.13, 0.15]),
  },
  ropeSound: { most: 0.3, make: () => air(0.25, [500, 1100, 600], [0.1, 1, 0], 1.6) },
  ShowerSound: { most: 0.4, loopLength: 0.28, make: () => spray(0.28) },
  subpannelgout01: { most: 0.2, make: () => air(0.15, [1300, 550], [0.6, 1, 0.5, 0], 2.5, 2) },
  SwingSound: {
    most: 0.5,
    make: () => mix([creak(0.36, [38, 62, 48], 420, [0, 0.9, 0.5, 0]), 0, 1.2], [air(0.44, [350, 700, 400], [0.2, 1, 0]), 0, 0.22]),
  },
  SwishTwo: { most: 0.3, make: () => air(0.25, [500, 1400, 800], [0.3, 1, 0], 0.6) },
  TableAppears: {
    most: 1.2,
    // The second, softer thud is a little higher and starts before the first has ended, like a
    // table settling.
    make: () =>
      mix([bubble(400, 1040, 0.2), 0, 0.5], [thud('wood', 210, 760, 0.14, 0.5), 0.22], [thud('wood', 225, 810, 0.1, 0.3), 0.3, 0.35]),
  },
  Textreadout: { most: 2.3, loopLength: 15 / 7, level: -3, make: () => writing(15 / 7) },
  VideoGame: { most: 3.3, make: game },
  WashFaceSound: {
    most: 1.3,
    // The splash starts at 0.5, when the first drops thin out. The latest drop can last until
    // about 1.252 seconds, and the limit cuts at 1.255, so there is hardly room for more.
    make: () =>
      mix(
        [drops(0.5, 50, 700, 1600, [0.4, 0.7, 0.3], 4), 0, 0.25],
        [rustle(0.6, 1300, [1, 0.55, 0.28, 0.12, 0.05, 0], 4000, 0.5), 0.5, 0.8],
        [drops(0.7, 130, 600, 2600, [1, 0.5, 0.25, 0], 7), 0.5, 0.8],
      ),
  },
  WindTwo: { most: 6, make: () => storm(5.95) },
  WipingLoop: {
    most: 3.1,
    loopLength: 2.96,
    level: -5,
    // Four wipes at 0.74 seconds make up the 2.96 of the loop, each leaving a gap of 0.08. Their
    // number must stay even for the two pitches to alternate across the seam.
    make: () => repeat(4, 0.74, i => rustle(0.66, i % 2 ? 900 : 1150, [0, 0.7, 1, 0.6, 0], 120, 0.6, i + 2), [1, 0.8]),
  },
  WrongSelection02: { most: 0.4, make: () => mix([thud('wood', 262, 786, 0.14, 0.2)], [thud('wood', 208, 624, 0.18, 0.2), 0.13]) },
  ZoomNightScreen: {
    most: 0.1,
    level: -6,
    // Both clicks are over after 0.042 seconds, as the limit of 0.1 leaves only 0.055.
    make: () => mix([hit('plastic', 640, 0.025, 0.4)], [hit('plastic', 480, 0.03, 0.3), 0.012, 0.8]),
  },
} satisfies Record<string, Effect>
