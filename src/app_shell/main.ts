// The services that the game calls by name: sound, the pause overlay and the cursor.
import type { Flags, Game } from '../game_logic/shell'
import { createSoundPlayer } from '../platform/sound'
import { page, showState } from './page'

export const player = createSoundPlayer()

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

/** Over the stage only: beside it nothing stands in for the cursor. */
export const hideMouse = () => {
  page.canvas.style.cursor = 'none'
}
export const showMouse = () => {
  page.canvas.style.cursor = ''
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
