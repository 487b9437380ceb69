// Adaptive resolution: derives from the duration of the frames how many pixels the canvas may have.

/** Milliseconds; longer frames make fewer than 25 a second. */
const slowFrame = 40
/** Milliseconds. Only shorter frames leave time for twice the pixels. */
const quickFrame = 20
/** So many slow frames lower the resolution; fewer are ignored. */
const tooManySlow = 5

export class Pace {
  /** How often the pixels of the canvas are to be halved. */
  halvings = 0
  /** Slow frames, minus the other frames since. */
  private slow = 0
  /** The shortest frame so far. In a power-saving mode all frames are long, however little there is to draw. */
  private shortest = slowFrame
  /** Milliseconds spent in quick frames, minus four times those in others. */
  private calmFor = 0
  /** The value of `calmFor` that raises the resolution. It doubles whenever that falls, since each change costs a few long frames. */
  private patience = 5000

  /** Takes the duration of a frame, and returns whether `halvings` has changed. */
  frame(milliseconds: number, mostHalvings: number) {
    this.slow = Math.max(0, Math.min(tooManySlow, this.slow + (milliseconds > slowFrame ? 1 : -1)))
    this.shortest = Math.min(this.shortest, milliseconds)
    const isQuick = milliseconds < Math.max(quickFrame, 1.2 * this.shortest)
    this.calmFor = Math.max(0, this.calmFor + (isQuick ? 1 : -4) * milliseconds)
    if (this.slow === tooManySlow && this.halvings < mostHalvings) {
      // Down by two and up by one, so that a slow device reaches its resolution soon.
      this.halvings = Math.min(this.halvings + 2, mostHalvings)
      this.patience *= 2
    } else if (this.calmFor > this.patience && this.halvings > 0) this.halvings--
    else return false
    this.slow = this.calmFor = 0
    return true
  }
}
