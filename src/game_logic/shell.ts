// What the game asks of the page around it, and what the page asks of the game. The page starts it with `createGame` of Ocuvel.ts.
import type { AdType } from '../platform/ad_client'
import type { SoundHandle } from '../platform/sound'
import type { Clip } from '../stage/clip'
import type { Clock } from '../stage/clock'
import type { PictureSource } from '../stage/picture'
import type { Stage } from '../stage/stage'
import type { SoundId } from '../stage/symbol'
import type { State } from './state'

/** They decide whether the game is heard and whether a level runs. Setting one adjusts the volume. */
export interface Flags {
  /** The player's sound setting. */
  isSound: boolean
  /** The app is in the foreground. */
  active: boolean
  /** A level is paused. */
  Paused: boolean
  /** The device is held upright, and play is locked. */
  lockGame: boolean
  /** An ad is on screen. */
  isAdPlaying: boolean
}

export interface Shell {
  readonly flags: Flags
  /** A phone or tablet. */
  readonly isMobile: boolean
  /** Plays a sound from its start, with `loop` for ever. An unknown id plays nothing, and can be stopped all the same. */
  playSound(id: string, loop?: boolean): SoundHandle
  /** Decodes long sounds ahead of time, so that they start at once, and releases the others. */
  holdSounds(ids: readonly string[]): void
  hideMouse(): void
  showMouse(): void
  showBlackPatch(shown: boolean): void
  loadAd(type: AdType): void
  playAd(type: AdType, closeAction: 'levelup' | 'welcome'): void
  /** Sets up the link buttons of a screen or level, its full-screen button included. */
  allBtnName(screen: Clip): void
  allBtnLinks(button: string): void
  /** Brings the stage to the screen. */
  draw(stage: Stage): void
}

export interface Game {
  readonly stage: Stage
  readonly clock: Clock
  readonly state: State
  /** From 0 up to 1. */
  random: () => number
  playMusic(piece: SoundId): void
  createWelcome(): void
  callPause(): void
  callUnpause(): void
  levelupLockUnlock(): void
}

export type CreateGame = (shell: Shell, pictures: ReadonlyMap<string, PictureSource>) => Game
