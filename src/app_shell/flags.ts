// The flags that decide whether the game is heard, and the sound player that obeys them.
import type { Flags } from '../game_logic/shell'
import { createSoundPlayer } from '../platform/sound'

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
