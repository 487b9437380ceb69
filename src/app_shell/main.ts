// The services that the game calls by name: sound, the pause overlay and the cursor.
import type { Flags, Game } from '../game_logic/shell'
import { SoundPlayer } from '../platform/sound'
import { page, showState } from './page'

export const player = new SoundPlayer()

/** The one place that decides how loud the game is. Silence is never quite 0. */
const volumeFor = ({ isSound, active, Paused, lockGame, isAdPlaying }: Flags) =>
  isSound && active && !Paused && !lockGame && !isAdPlaying ? 1 : 0.0001

export const flags: Flags = new Proxy(
  { isSound: true, active: true, Paused: false, lockGame: false, isAdPlaying: false },
  {
    set(values, flag: keyof Flags, value) {
      values[flag] = value
      player.volume = volumeFor(values)
      return true
    },
  },
)

export const showBlackPatch = (shown: boolean) => showState('paused', shown)

export const hideMouse = () => {
  document.body.style.cursor = 'none'
}
export const showMouse = () => {
  document.body.style.cursor = ''
}

/** Lets the game pause with the app, and go on with a tap. */
export function onPause(game: Game | null) {
  player.sleep()
  flags.active = false
  if (!flags.isAdPlaying && !flags.lockGame) game?.callPause()
}

export function onResume() {
  player.wake()
  flags.active = true
}
