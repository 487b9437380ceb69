/** Who speaks, and how. A tone is the same for everyone: a sad girl and a sad mother fall by the same steps. */

export interface Speaker {
  /** Voice of the speech engine that lends the words. */
  engine: 'slt' | 'rms'
  /** Hertz of a calm sentence. */
  pitch: number
  /** Formants against the engine's voice: above 1 for a smaller head. */
  formants: number
  breath: number
  /** Lift of the upper half of the voice, where words are understood. */
  presence: number
  /** Speed against the engine's, where a line has the time. */
  pace: number
  /** Seconds by which a comma or a full stop is held longer, where a line has the time. */
  pause: number
}

export const speakers = {
  girl: { engine: 'slt', pitch: 295, formants: 1.2, breath: 0.06, presence: 1.4, pace: 1.02, pause: 0 },
  mom: { engine: 'slt', pitch: 196, formants: 1, breath: 0.08, presence: 0.9, pace: 0.7, pause: 0.3 },
  doctor: { engine: 'rms', pitch: 102, formants: 0.97, breath: 0.04, presence: 0.4, pace: 0.72, pause: 0.3 },
  narrator: { engine: 'slt', pitch: 158, formants: 0.92, breath: 0.12, presence: 0.9, pace: 0.95, pause: 0 },
} satisfies Record<string, Speaker>

export interface Tone {
  /** How far the engine's own melody swings out. */
  swing: number
  /** Semitones above the speaker's pitch from the first sound to the last, evenly spaced. */
  tune: readonly number[]
  pace: number
  /** Air on top of the speaker's own. */
  breath: number
}

export const tones = {
  calm: { swing: 1.3, tune: [1, 0, -2], pace: 0.97, breath: 0.03 },
  friendly: { swing: 1.8, tune: [2, 1, -1], pace: 1, breath: 0 },
  asking: { swing: 1.7, tune: [2, 0, 1, 5], pace: 1.02, breath: 0 },
  praising: { swing: 2, tune: [3, 4, -2], pace: 0.95, breath: 0 },
  proud: { swing: 0.7, tune: [2, 3, 1.5], pace: 0.87, breath: 0 },
  joyful: { swing: 1.3, tune: [2, 3, 4, 5], pace: 0.84, breath: 0 },
  cheering: { swing: 1.3, tune: [2, 3, 4, 5], pace: 1.05, breath: 0 },
  calling: { swing: 1.5, tune: [1, 5, 3], pace: 0.7, breath: 0.02 },
  sad: { swing: 1.1, tune: [0, -1, -3], pace: 0.88, breath: 0.12 },
  stubborn: { swing: 1.9, tune: [3, 2, 0], pace: 1.02, breath: 0.04 },
  worried: { swing: 1.4, tune: [1, 0, -2], pace: 0.95, breath: 0.05 },
  firm: { swing: 1.6, tune: [2, 0, -2], pace: 0.98, breath: 0 },
  startled: { swing: 0.8, tune: [4, 3, 1.5], pace: 1, breath: 0.02 },
  sleepy: { swing: 1.1, tune: [0, -1, -4], pace: 0.8, breath: 0.2 },
  whispered: { swing: 1.2, tune: [0, 0, -3], pace: 0.92, breath: 0.45 },
} satisfies Record<string, Tone>
