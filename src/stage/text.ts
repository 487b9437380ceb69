// Text, which the game may change.
import { type Box, boxThrough, widened } from './box'
import { type Matrix, unmoved } from './matrix'
import { Part } from './part'
import type { Drawable, DrawCommand, Mask } from './renderer'
import type { Writing } from './symbol'
import type { Place } from './timeline'

/** The game's one typeface, loaded by the page. */
export const typeface = 'Fredoka'

/** In sizes of the type. */
const letterWidths = { usual: 0.52, widest: 1.1 }

const opposite = { left: 'right', center: 'center', right: 'left' } as const

export class Text extends Part implements Drawable {
  readonly isStill = false
  private lines: string[]
  private readonly lineHeight: number
  private readonly font: string

  constructor(
    private readonly writing: Writing,
    place?: Place,
  ) {
    super(place)
    this.lines = writing.words.split('\n')
    this.lineHeight = writing.lineHeight ?? writing.size * 1.25
    this.font = `${writing.weight ?? 600} ${writing.size}px ${typeface}, sans-serif`
  }

  /** What it reads now; the game may give it other words. */
  get words() {
    return this.lines.join('\n')
  }
  set words(words) {
    this.lines = words.split('\n')
    this.command = null
  }

  /** Text takes no press: what lies behind it does. */
  covers() {
    return false
  }

  /** About the size of the words, which only a canvas knows. */
  box(through = unmoved) {
    return boxThrough(through, this.roomFor(letterWidths.usual))
  }

  get bounds() {
    return widened(this.roomFor(letterWidths.widest), this.writing.size / 5)
  }

  private roomFor(letterWidth: number): Box {
    const { size, align = 'left' } = this.writing
    const width = Math.max(...this.lines.map(line => line.length)) * size * letterWidth
    const left = { left: 0, center: -width / 2, right: -width }[align]
    return [left, -size, left + width, (this.lines.length - 1) * this.lineHeight + size * 0.3]
  }

  addContent(commands: DrawCommand[], world: Matrix, alpha: number, mask: Mask | null) {
    this.addCommand(commands, this, world, alpha, mask)
  }

  draw(context: CanvasRenderingContext2D, { matrix }: DrawCommand) {
    const { align = 'left' } = this.writing
    // On a mirrored figure the text is mirrored back: it can be read, and stands in the same place.
    const mirrored = matrix[0]! * matrix[3]! < matrix[1]! * matrix[2]!
    if (mirrored) context.scale(-1, 1)
    context.font = this.font
    context.textAlign = mirrored ? opposite[align] : align
    context.fillStyle = this.writing.colour ?? '#000'
    for (const [i, line] of this.lines.entries()) context.fillText(line, 0, i * this.lineHeight)
  }
}
