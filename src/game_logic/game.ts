// What all of the game's logic shares: the stage, the clock, the sounds, the state and the level that is played.
import type { SoundHandle } from '../platform/sound'
import type { Clip, PartClass } from '../stage/clip'
import { Clock } from '../stage/clock'
import type { Part } from '../stage/part'
import type { PictureSource } from '../stage/picture'
import { Stage } from '../stage/stage'
import type { SoundId } from '../stage/symbol'
import { library } from '../symbol_library'
import type { Story } from './level_player/story'
import type { Shell } from './shell'
import { newState } from './state'

const music = 'music'

export class GameCore {
  readonly state = newState()
  readonly stage: Stage
  readonly clock: Clock
  /** The level that is played. */
  story: Story | null = null
  /** Called when a level or one of its chapters is over. The level chain sets it. */
  storyDone = () => {}
  /** How often the stage has been drawn. */
  drawings = 0
  /** From 0 up to 1. */
  random = Math.random
  private readonly handles = new Map<string, SoundHandle>()

  constructor(
    readonly shell: Shell,
    pictures: ReadonlyMap<string, PictureSource>,
  ) {
    this.stage = new Stage(library, pictures, {
      call: name => this.story?.callBack(name),
      play: (sound, handle, loop) => this.play(sound, handle, loop),
      stopSound: handle => this.stopSound(handle),
    })
    this.clock = new Clock(
      () => {
        const { story } = this
        this.stage.tick()
        // A callback may have started the next level: the old one is over, and the new one waits for its own first tick.
        if (story === this.story) story?.update()
      },
      () => {
        this.drawings++
        shell.draw(this.stage)
      },
    )
  }

  /** Plays a sound. Under a handle it can be stopped, and a new sound under the same handle ends the old one. */
  play(sound: SoundId, handle?: string, loop = false, volume = 1) {
    if (handle) this.stopSound(handle)
    const playing = this.shell.playSound(sound, loop)
    playing.volume = volume
    if (handle) this.handles.set(handle, playing)
  }

  stopSound(...handles: readonly string[]) {
    for (const handle of handles) {
      this.handles.get(handle)?.stop()
      this.handles.delete(handle)
    }
  }

  /** Background music: it plays on across screens until another piece replaces it. */
  playMusic(piece: SoundId, volume?: number) {
    this.play(piece, music, true, volume)
  }

  /** Plays music that belongs to the scene, such as a television's. The background music is muted until this is stopped. */
  playTune(tune: SoundId, handle: string) {
    this.stopSound(handle)
    const background = this.handles.get(music)!
    const { volume } = background
    const playing = this.shell.playSound(tune, true)
    background.volume = 0
    this.handles.set(handle, {
      volume: playing.volume,
      stop() {
        playing.stop()
        background.volume = volume
      },
    })
  }

  /** Stops all sounds but the background music. */
  stopAllSounds() {
    this.stopSound(...[...this.handles.keys()].filter(handle => handle !== music))
  }

  /** Puts a new screen or level on top. */
  show(symbol: string): Clip {
    const clip = this.stage.create(symbol)
    clip.name = symbol
    this.stage.root.add(clip)
    return clip
  }

  /** A part of the level that is played: a clip, unless another kind is asked for. */
  part<Kind extends Part = Clip>(path: string, kind?: PartClass<Kind>) {
    return this.state.currentStep!.part(path, kind)
  }
}
