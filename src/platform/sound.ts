// Plays sounds by id through Web Audio. Each is decoded when it is played or prepared, so that the start does not wait for it.

/** One playing sound. Its volume multiplies the player's. Stopping it twice, or after its end, does nothing. */
export interface SoundHandle {
  volume: number
  stop(): void
}

/** Where a sound that loops starts over, in seconds, so that no gap is heard. */
export type LoopPoints = readonly [start: number, end: number]

interface Sound {
  file: ArrayBuffer
  buffer?: Promise<AudioBuffer>
  loop?: LoopPoints
  playing: Map<SoundHandle, AudioBufferSourceNode>
}

/** That of the files: at a higher one they would only take more room. */
const sampleRate = 32_000
/** As many instances of one sound play together; the earliest makes room for the next. */
const channels = 8
/** A sound that is cut off fades this long, or it would click. */
const fade = 0.02
/** So many milliseconds a single sound waits for the audio that its own press is waking. Later it would be out of place. */
const wakingTime = 300

const unheard = (): SoundHandle => ({ volume: 1, stop() {} })

/** Without Web Audio the game is played in silence. */
export function createSoundPlayer(): Pick<SoundPlayer, keyof SoundPlayer> {
  try {
    return new SoundPlayer()
  } catch (error) {
    console.error('No sound can be played here.', error)
    return { volume: 1, add() {}, hold() {}, play: unheard, sleep() {}, wake() {} }
  }
}

class SoundPlayer {
  private readonly context = new AudioContext({ sampleRate })
  private readonly output = this.context.createGain()
  private readonly sounds = new Map<string, Sound>()
  private waking: Promise<void> | undefined
  private sleeping = false

  constructor() {
    this.output.connect(this.context.destination)
    // A browser keeps quiet until the first press, and a phone call may silence it again. A touch counts when it ends.
    for (const press of ['pointerdown', 'pointerup', 'keydown']) {
      window.addEventListener(press, () => this.resume(), { capture: true })
    }
    // The game goes on while the phone holds the audio, and what was being said is over by the time it is given back.
    this.context.addEventListener('statechange', () => {
      if (!this.isRunning && !this.sleeping) this.stopSingleSounds()
    })
  }

  add(id: string, file: ArrayBuffer, loop?: LoopPoints) {
    this.sounds.set(id, { file, loop, playing: new Map() })
  }

  /**
   * Decodes these ahead of their time, and forgets the others that do not play: decoded, a minute of music takes 15 MB.
   * A long one holds up the page for a moment when it is ready.
   */
  hold(ids: readonly string[]) {
    for (const [id, sound] of this.sounds) {
      if (ids.includes(id)) this.decoded(sound).catch(() => {})
      else if (!sound.playing.size) sound.buffer = undefined
    }
  }

  private decoded(sound: Sound) {
    if (!sound.buffer) {
      const { file } = sound
      const copy = file.slice(0)
      const buffer = this.context.decodeAudioData(file)
      sound.buffer = buffer
      // The browser has taken the file away, and it may be needed again.
      if (!file.byteLength) sound.file = copy
      // Memory may only be short for a moment.
      buffer.catch(() => {
        if (sound.buffer === buffer) sound.buffer = undefined
      })
    }
    return sound.buffer
  }

  set volume(volume: number) {
    this.output.gain.value = volume
  }

  /** Plays a sound from its start, with `loop` for ever. An unknown one plays nothing. */
  play(id: string, loop = false): SoundHandle {
    const sound = this.sounds.get(id)
    if (!sound) return unheard()

    const { playing } = sound
    if (playing.size === channels) playing.keys().next().value!.stop()
    const gain = this.context.createGain()
    const source = this.context.createBufferSource()
    source.connect(gain).connect(this.output)

    const handle: SoundHandle = {
      get volume() {
        return gain.gain.value
      },
      set volume(volume) {
        gain.gain.value = volume
      },
      stop: () => {
        if (!playing.delete(handle) || !source.buffer) return
        const now = this.context.currentTime
        gain.gain.setTargetAtTime(0, now, fade / 4)
        source.stop(this.isRunning ? now + fade : now)
      },
    }
    playing.set(handle, source)
    source.onended = () => {
      playing.delete(handle)
      gain.disconnect()
    }
    source.loop = loop
    if (sound.loop) [source.loopStart, source.loopEnd] = sound.loop
    const start = (buffer: AudioBuffer) => {
      if (!playing.has(handle)) return
      source.buffer = buffer
      source.start()
    }
    // While the audio stands still, all that is started would wait, and then burst out at once. Only what loops is still due then.
    Promise.all([this.decoded(sound), loop || this.isRunning || this.wakesInTime()])
      .then(([buffer, isDue]) => (isDue ? start(buffer) : handle.stop()))
      .catch(() => handle.stop())
    return handle
  }

  /** Everything that plays stands still until `wake`. */
  sleep() {
    this.sleeping = true
    this.context.suspend()
  }

  wake() {
    this.sleeping = false
    this.resume()
  }

  private get isRunning() {
    return this.context.state === 'running'
  }

  /** A phone that holds the audio refuses, or keeps the answer until it lets go. */
  private resume() {
    if (!this.sleeping) this.waking = this.context.resume().catch(() => {})
  }

  private async wakesInTime() {
    await Promise.race([this.waking, new Promise(resolve => setTimeout(resolve, wakingTime))])
    return this.isRunning
  }

  private stopSingleSounds() {
    for (const { playing } of this.sounds.values()) for (const [handle, source] of playing) if (!source.loop) handle.stop()
  }
}
