// The commands of frame scripts. Anything special is a small function beside the symbol that needs it.
import type { Clip } from './clip'
import type { Action, SoundId } from './symbol'

export const stop: Action = clip => clip.stop()

export const goTo =
  (frame: string | number): Action =>
  clip =>
    clip.playFrom(frame)

/** From now on a press on anything in the clip is a press on the clip. */
export const answerAsOne: Action = clip => {
  clip.childrenTakePresses = false
}

/** From now on presses go through the clip to what lies behind it. */
export const letPressesThrough: Action = clip => {
  clip.takesPresses = false
}

export const call = (callback: string): Action => Object.assign((clip: Clip) => clip.stage.game.call(callback), { needs: { callback } })

/** For a pose that repeats: calls back on one pass only, while the pose plays on. The first pass is 1. */
export const callOnPass = (pass: number, callback: string): Action =>
  Object.assign(
    (clip: Clip) => {
      if (clip.passes + 1 === pass) clip.stage.game.call(callback)
    },
    { needs: { callback } },
  )

/** Plays a sound; the handle is the name by which it can be stopped again. */
export const play =
  (sound: SoundId, handle?: string, loop = false): Action =>
  clip =>
    clip.stage.game.play(sound, handle, loop)

export const stopSound =
  (handle: string): Action =>
  clip =>
    clip.stage.game.stopSound(handle)
