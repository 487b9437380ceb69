// The commands of frame scripts. Anything special is a small function beside the symbol that needs it.
import type { Clip } from './clip'
import type { Action, SoundId } from './symbol'

type Verb = Action<Clip>

export const stop: Verb = clip => clip.stop()

export const goTo =
  (frame: string | number): Verb =>
  clip =>
    clip.playFrom(frame)

/** From now on a press on anything in the clip is a press on the clip. */
export const answerAsOne: Verb = clip => {
  clip.childrenTakePresses = false
}

/** From now on presses go through the clip to what lies behind it. */
export const letPressesThrough: Verb = clip => {
  clip.takesPresses = false
}

export const call = (callback: string): Verb => Object.assign((clip: Clip) => clip.stage.game.call(callback), { needs: { callback } })

/** For a pose that repeats: calls back on one pass only, while the pose plays on. The first pass is 1. */
export const callOnPass = (pass: number, callback: string): Verb =>
  Object.assign(
    (clip: Clip) => {
      if (clip.passes + 1 === pass) clip.stage.game.call(callback)
    },
    { needs: { callback } },
  )

/** Plays a sound; the handle is the name by which it can be stopped again. */
export const play =
  (sound: SoundId, handle?: string, loop = false): Verb =>
  clip =>
    clip.stage.game.play(sound, handle, loop)

export const stopSound =
  (handle: string): Verb =>
  clip =>
    clip.stage.game.stopSound(handle)
