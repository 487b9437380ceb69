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
  playing: Set<PlayingSound>
}

/** That of the files. A higher one would only take more memory. */
const sampleRate = 32_000
/** So many instances of one sound can play at once. One more stops the earliest. */
const channels = 8
/** Seconds of fade-out for a sound that is stopped. Without it there would be a click. */
const fade = 0.02
/** Milliseconds that a sound waits for the audio to resume after a press. Then it is dropped, because it would come too late. */
const wakingTime = 300
/** Milliseconds for which the audio's clock may stand: a Bluetooth speaker needs some seconds to start. */
const longestStandstill = 5000

const unheard = (): SoundHandle => ({ volume: 1, stop() {} })

/** Without Web Audio the game is played in silence. */
export function createSoundPlayer(): Pick<SoundPlayer, keyof SoundPlayer> {
  try {
    return new SoundPlayer()
  } catch (error) {
    console.error('No sound can be played here.', error)
    return { volume: 1, add() {}, hold() {}, play: unheard, async sleep() {}, wake() {} }
  }
}

/** The handle of a sound. Its nodes belong to one audio context; in a new one it gets new nodes, and goes on from where it was. */
class PlayingSound implements SoundHandle {
  private nodes?: { context: AudioContext; source: AudioBufferSourceNode; gain: GainNode; startTime: number }
  private level = 1

  constructor(
    readonly sound: Sound,
    readonly loop: boolean,
  ) {}

  get volume() {
    return this.level
  }

  set volume(volume) {
    this.level = volume
    if (this.nodes) this.nodes.gain.gain.value = volume
  }

  start(buffer: AudioBuffer, context: AudioContext, output: AudioNode) {
    const { sound, loop, nodes } = this
    const gain = context.createGain()
    gain.gain.value = this.level
    const source = context.createBufferSource()
    source.connect(gain).connect(output)
    source.buffer = buffer
    source.onended = () => {
      sound.playing.delete(this)
      gain.disconnect()
    }
    const [loopStart, loopEnd] = sound.loop ?? [0, buffer.duration]
    Object.assign(source, { loop, loopStart, loopEnd })
    // Where it was in the context before, counted without the laps of its loop.
    let position = nodes ? nodes.context.currentTime - nodes.startTime : 0
    if (loop) position = loopStart + ((position - loopStart) % (loopEnd - loopStart))
    source.start(0, position)
    this.nodes = { context, source, gain, startTime: context.currentTime - position }
  }

  stop() {
    if (!this.sound.playing.delete(this) || !this.nodes) return
    const { context, source, gain } = this.nodes
    const now = context.currentTime
    gain.gain.setTargetAtTime(0, now, fade / 4)
    source.stop(context.state === 'running' ? now + fade : now)
  }
}

class SoundPlayer {
  private context!: AudioContext
  private output!: GainNode
  private readonly sounds = new Map<string, Sound>()
  private waking: Promise<void> | undefined
  private sleeping = false
  /** On iOS a call can silence a context for good that was set up without a press. */
  private isReplacementDue = isSafari
  /** What the audio's clock showed at the last press, and since when presses have found it there. */
  private clock = { time: -1, since: 0 }

  constructor() {
    this.setUp()
    // Browsers start audio only at a press, and a phone call may suspend it again. Which event of a touch counts as a press differs.
    for (const press of ['pointerdown', 'pointerup', 'touchend', 'click', 'keydown']) {
      window.addEventListener(press, () => this.onPress(press), { capture: true })
    }
  }

  private setUp(volume = 1) {
    const context = new AudioContext({ sampleRate })
    // On iOS all contexts of a page share one output, and each joins it with its first node. If a call has kept the output from starting, it
    // starts anew only after all contexts have left it, so the old one closes first.
    this.context?.close()
    const output = context.createGain()
    output.gain.value = volume
    output.connect(context.destination)
    // The game goes on while a call suspends the audio, so what was being said is out of date when the audio resumes.
    context.addEventListener('statechange', () => {
      if (context === this.context && !this.isRunning && !this.sleeping) this.stopSingleSounds()
    })
    this.context = context
    this.output = output
  }

  /** `renew` is called once if the file cannot be decoded, for it may be damaged. */
  add(id: string, file: ArrayBuffer, loop?: LoopPoints, renew?: Sound['renew']) {
    this.sounds.set(id, { file, loop, renew, playing: new Set() })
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
    if (playing.size === channels) playing.values().next().value!.stop()
    const instance = new PlayingSound(sound, loop)
    playing.add(instance)
    this.begin(instance)
    return instance
  }

  private begin(instance: PlayingSound) {
    const { context, output } = this
    const { sound, loop } = instance
    // Sounds that are started while the audio is suspended would all begin at once when it resumes. Only those that loop may.
    Promise.all([this.decoded(sound), loop || this.isRunning || this.wakesInTime()])
      .then(([buffer, isDue]) => {
        // It may have been stopped meanwhile, or have begun in a new context.
        if (!sound.playing.has(instance) || context !== this.context) return
        if (isDue) instance.start(buffer, context, output)
        else instance.stop()
      })
      .catch(() => instance.stop())
  }

  /** Suspends everything that plays until `wake`. */
  async sleep() {
    this.sleeping = true
    // Chromium can leave audio silent for good that is suspended while it resumes. On iOS it may never resume unless it is suspended first.
    if (!isSafari) await this.waking
    if (this.sleeping) this.context.suspend()
  }

  wake() {
    this.sleeping = false
    this.resume()
  }

  private get isRunning() {
    return this.context.state === 'running'
  }

  private onPress(press: string) {
    if (this.sleeping) return
    // Only as a press begins: later this would stop what the press itself has started.
    if (press === 'pointerdown' || press === 'keydown') this.checkClock()
    // For iOS the events of a pointer are no press.
    if (this.isReplacementDue && !press.startsWith('pointer')) this.replaceContext()
    else this.resume()
  }

  /** After a call or a stay in another app, the clock of iOS can stand for good, whatever the state of the context. */
  private checkClock() {
    const time = this.context.currentTime
    const now = performance.now()
    if (time !== this.clock.time) this.clock = { time, since: now }
    else if (isSafari && now >= this.clock.since + longestStandstill) {
      // What was said meanwhile is out of date.
      this.stopSingleSounds()
      this.isReplacementDue = true
    }
  }

  /** Everything goes on in a new context. If there can be none, the old one stays. */
  private replaceContext() {
    this.isReplacementDue = false
    try {
      this.setUp(this.output.gain.value)
    } catch {
      return this.resume()
    }
    this.clock.time = -1
    this.resume()
    for (const { playing } of this.sounds.values()) for (const instance of playing) this.begin(instance)
  }

  /** During a phone call the promise is rejected, or pending until the call ends. */
  private resume() {
    this.waking = this.context.resume().catch(() => {})
  }

  private async wakesInTime() {
    await Promise.race([this.waking, new Promise(resolve => setTimeout(resolve, wakingTime))])
    return this.isRunning
  }

  private stopSingleSounds() {
    for (const { playing } of this.sounds.values()) for (const instance of playing) if (!instance.loop) instance.stop()
  }
}
