// Plays sounds by id through Web Audio. Each is decoded when it is played or prepared, so that the start does not wait for it.
import { isSafari } from './safari'

/** One playing sound. Its volume multiplies the player's. Stopping it twice, or after its end, does nothing. */
export interface SoundHandle {
  volume: number
  stop(): void
}

/** Where a sound that loops starts over, in seconds, so that no gap is heard. */
export type LoopPoints = readonly [start: number, end: number]

interface Sound {
  file: ArrayBuffer
  /** Requests the file anew. */
  renew?: () => Promise<ArrayBuffer>
  buffer?: Promise<AudioBuffer>
  loop?: LoopPoints
  playing: Map<SoundHandle, AudioBufferSourceNode>
}

/** That of the files. A higher one would only take more memory. */
const sampleRate = 32_000
/** So many instances of one sound can play at once. One more stops the earliest. */
const channels = 8
/** Seconds of fade-out for a sound that is stopped. Without it there would be a click. */
const fade = 0.02
/** Milliseconds that a sound waits for the audio to resume after a press. Then it is dropped, because it would come too late. */
const wakingTime = 300
/** Milliseconds for which the audio's clock may stand though it runs: a Bluetooth speaker needs some seconds to start. */
const longestStandstill = 5000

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
  /** What the audio's clock showed at the last press, and since when presses have found it there. */
  private clock = { time: 0, since: 0 }

  constructor() {
    this.output.connect(this.context.destination)
    // Browsers start audio only at a press, and a phone call may suspend it again. Which event of a touch counts as a press differs.
    for (const press of ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown']) {
      window.addEventListener(press, () => this.onPress(), { capture: true })
    }
    // The game goes on while a call suspends the audio, so what was being said is out of date when the audio resumes.
    this.context.addEventListener('statechange', () => {
      if (!this.isRunning && !this.sleeping) this.stopSingleSounds()
    })
  }

  /** `renew` is called once if the file cannot be decoded, for it may be damaged. */
  add(id: string, file: ArrayBuffer, loop?: LoopPoints, renew?: Sound['renew']) {
    this.sounds.set(id, { file, loop, renew, playing: new Map() })
  }

  /**
   * Decodes these sounds ahead of time, and releases the others that do not play: a decoded minute of music takes 15 MB.
   * Decoding a long one blocks the page for a moment.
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
      // Decoding has detached the buffer, and the file may be needed again. Where it has not, the file stays the same object: programs that
      // play the game with sounds of their own know each by it.
      if (!file.byteLength) sound.file = copy
      buffer.catch(async () => {
        // The cause may be temporary, such as too little memory.
        if (sound.buffer === buffer) sound.buffer = undefined
        const { renew } = sound
        sound.renew = undefined
        if (renew) sound.file = await renew().catch(() => sound.file)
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
    // Sounds that are started while the audio is suspended would all begin at once when it resumes. Only those that loop may.
    Promise.all([this.decoded(sound), loop || this.isRunning || this.wakesInTime()])
      .then(([buffer, isDue]) => (isDue ? start(buffer) : handle.stop()))
      .catch(() => handle.stop())
    return handle
  }

  /** Suspends everything that plays until `wake`. */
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

  private onPress() {
    const time = this.context.currentTime
    const now = performance.now()
    const isStanding = this.isRunning && time === this.clock.time
    const isStuck = isStanding && now >= this.clock.since + longestStandstill
    if (!isStanding || isStuck) this.clock = { time, since: now }
    // Presses during a phone call can leave the audio of iOS stuck: it runs, but its clock stands until it is suspended and resumed.
    if (isSafari && isStuck) {
      // What was said meanwhile is out of date. In WebKit no statechange event sees the audio suspended.
      this.stopSingleSounds()
      this.context.suspend()
    }
    this.resume()
  }

  /** During a phone call the promise is rejected, or pending until the call ends. */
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
