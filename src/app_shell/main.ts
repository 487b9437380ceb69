// The services that the game calls by name: sound, the pause overlay and the cursor.
import type { Flags, Game } from '../game_logic/shell'
import { SoundPlayer } from '../platform/sound'
import { showState } from './page'

export const player = new SoundPlayer()

/** The one place that decides how loud the game is. Silence is never quite 0. */
const volumeFor = ({ isSound, active, Paused, lockGame, isAdPlaying }: Flags) =>
  isSound && active && !Paused && !lockGame && !isAdPlaying ? 1 : 0.0001

const values: Flags = { isSound: true, active: true, Paused: false, lockGame: false, isAdPlaying: false }

export const flags = new Proxy(values, {
  set(_, flag: keyof Flags, value: boolean) {
    values[flag] = value
    player.volume = volumeFor(values)
    return true
  },
})

export const showBlackPatch = (shown: boolean) => showState('paused', shown)

export const hideMouse = () => {
  document.body.style.cursor = 'none'
}
export const showMouse = () => {
  document.body.style.cursor = ''
}

/** The app goes to the background. A level is paused until a tap, unless something lies over it anyway. */
export function onPause(game: Game | null) {
  player.sleep()
  flags.active = false
  if (!flags.isAdPlaying && !flags.lockGame) game?.callPause()
}

export function onResume() {
  player.wake()
  flags.active = true
}
