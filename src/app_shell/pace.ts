// A coarser picture is better than a slow game: tells from the lengths of its frames how many pixels a device can afford.

/** Milliseconds; longer frames make fewer than 25 a second. */
const slowFrame = 40
/** A few slow frames are only a stumble. */
const tooManySlow = 5

export class Pace {
  /** How often the pixels of the canvas are to be halved. */
  halvings = 0
  /** Slow frames, less the quick ones since. */
  private slow = 0
  private calmFor = 0
  /** So many calm milliseconds earn a finer canvas; more each time, so that the picture does not keep changing. */
  private patience = 3000

  /** Hears how long a frame took, and tells whether `halvings` has changed. */
  frame(milliseconds: number, canBeCoarser: boolean) {
    this.slow = Math.max(0, Math.min(tooManySlow, this.slow + (milliseconds > slowFrame ? 1 : -1)))
    this.calmFor = this.slow > 1 ? 0 : this.calmFor + Math.min(milliseconds, slowFrame)
    if (this.slow === tooManySlow && canBeCoarser) this.halvings++
    else if (this.calmFor > this.patience && this.halvings > 0) {
      this.halvings--
      this.patience *= 1.5
    } else return false
    this.slow = this.calmFor = 0
    return true
  }
}
