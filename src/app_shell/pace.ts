// A coarser picture is better than a slow game: tells from the lengths of its frames how many pixels a device can afford.

/** Milliseconds; longer frames make fewer than 25 a second. */
const slowFrame = 40
/** Only a device that is as quick as this has time for twice the pixels. */
const quickFrame = 20
/** A few slow frames are only a stumble. */
const tooManySlow = 5

export class Pace {
  /** How often the pixels of the canvas are to be halved. */
  halvings = 0
  /** Slow frames, less the others since. */
  private slow = 0
  /** A screen that saves power shows no quick frame, however little there is to draw. */
  private shortest = slowFrame
  /** Quick milliseconds, less four times the others. */
  private calmFor = 0
  /** So much calm earns a finer canvas; more after each fall, for each change costs a few long frames. */
  private patience = 5000

  /** Hears how long a frame took, and tells whether `halvings` has changed. */
  frame(milliseconds: number, mostHalvings: number) {
    this.slow = Math.max(0, Math.min(tooManySlow, this.slow + (milliseconds > slowFrame ? 1 : -1)))
    this.shortest = Math.min(this.shortest, milliseconds)
    const isQuick = milliseconds < Math.max(quickFrame, 1.2 * this.shortest)
    this.calmFor = Math.max(0, this.calmFor + (isQuick ? 1 : -4) * milliseconds)
    if (this.slow === tooManySlow && this.halvings < mostHalvings) {
      // Down in a long stride and up in short ones: a device that lags has no time to feel its way.
      this.halvings = Math.min(this.halvings + 2, mostHalvings)
      this.patience *= 2
    } else if (this.calmFor > this.patience && this.halvings > 0) this.halvings--
    else return false
    this.slow = this.calmFor = 0
    return true
  }
}
