// Plays sounds by id through Web Audio. Each is decoded once, when it is first played, so that the start does not wait for it.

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
  playing: Set<SoundHandle>
}

/** That of the files: at a higher one they would only take more room. */
const sampleRate = 32_000
/** As many instances of one sound play together; the earliest makes room for the next. */
const channels = 8
/** A sound that is cut off fades this long, or it would click. */
const fade = 0.02

export class SoundPlayer {
  readonly #context = new AudioContext({ sampleRate })
  readonly #output = this.#context.createGain()
  readonly #sounds = new Map<string, Sound>()
  #pressed = false
  #sleeping = false

  constructor() {
    this.#output.connect(this.#context.destination)
    // A browser keeps quiet until the first press, and a phone call may silence it again. A touch counts when it ends.
    for (const press of ['pointerdown', 'pointerup', 'keydown']) {
      window.addEventListener(press, () => this.#onPress(), { capture: true })
    }
  }

  add(id: string, file: ArrayBuffer, loop?: LoopPoints) {
    this.#sounds.set(id, { file, loop, playing: new Set() })
  }

  set volume(volume: number) {
    this.#output.gain.value = volume
  }

  /** Plays a sound from its start, with `loop` for ever. An unknown one plays nothing. */
  play(id: string, loop = false): SoundHandle {
    const sound = this.#sounds.get(id)
    // What was said before the first press is over by then. Only music begins with it.
    const unheard = !loop && !this.#pressed && this.#context.state !== 'running'
    if (!sound || unheard) return { volume: 1, stop() {} }

    const { playing } = sound
    if (playing.size === channels) playing.values().next().value!.stop()
    const gain = this.#context.createGain()
    const source = this.#context.createBufferSource()
    source.connect(gain).connect(this.#output)

    const handle: SoundHandle = {
      get volume() {
        return gain.gain.value
      },
      set volume(volume) {
        gain.gain.value = volume
      },
      stop: () => {
        if (!playing.delete(handle) || !source.buffer) return
        const now = this.#context.currentTime
        gain.gain.setTargetAtTime(0, now, fade / 4)
        source.stop(now + fade)
      },
    }
    playing.add(handle)
    source.onended = () => {
      playing.delete(handle)
      gain.disconnect()
    }
    source.loop = loop
    if (sound.loop) [source.loopStart, source.loopEnd] = sound.loop
    sound.buffer ??= this.#context.decodeAudioData(sound.file)
    const start = (buffer: AudioBuffer) => {
      if (!playing.has(handle)) return
      source.buffer = buffer
      source.start()
    }
    sound.buffer.then(start, () => playing.delete(handle))
    return handle
  }

  /** Everything that plays stands still until `wake`. */
  sleep() {
    this.#sleeping = true
    this.#context.suspend()
  }

  wake() {
    this.#sleeping = false
    this.#context.resume()
  }

  #onPress() {
    this.#pressed = true
    if (!this.#sleeping) this.#context.resume()
  }
}
