// Pictures: images of the library on the stage.
import { blankCanvas, cached } from './bitmap_cache'
import { type Box, boxThrough } from './box'
import { resolutionOf } from './filters'
import { type Matrix, unmoved } from './matrix'
import { Part } from './part'
import type { Drawable, DrawCommand, Mask } from './renderer'
import type { Point } from './symbol'
import type { Place } from './timeline'

/** A picture of the library: its size from the table, its image once it is loaded. The image may have finer pixels. */
export interface PictureSource {
  width: number
  height: number
  image: HTMLImageElement | ImageBitmap | null
  /** One byte a pixel, 1 where something is drawn; in bands, each made when the pointer first comes into it. */
  drawn?: Uint8Array[]
}

function shrunk(image: NonNullable<PictureSource['image']>, scale: number) {
  const canvas = blankCanvas(Math.ceil(image.width * scale), Math.ceil(image.height * scale))
  const context = canvas.getContext('2d')!
  context.imageSmoothingQuality = 'high'
  context.drawImage(image, 0, 0, canvas.width, canvas.height)
  return { canvas }
}

/** Shown small, a fine image would glitter and take long to draw. Then it is drawn from a copy of about that size. */
function imageFor(source: PictureSource, resolution: number) {
  const image = source.image!
  if (resolution > 1 || image.width === source.width) return image
  // Each copy has half the pixels of the one before.
  const halvings = Math.floor(-2 * Math.log2((resolution * source.width) / image.width))
  return halvings > 0 ? cached(source, halvings, () => shrunk(image, 2 ** (-halvings / 2))).canvas : image
}

/** To read a whole background would hold up the game at the first press. */
const bandHeight = 32

function drawnPixels({ image, width, height }: PictureSource, band: number) {
  const canvas = blankCanvas(width, bandHeight).getContext('2d', { willReadFrequently: true })!
  canvas.drawImage(image!, 0, -band * bandHeight, width, height)
  const { data } = canvas.getImageData(0, 0, width, bandHeight)
  return new Uint8Array(width * bandHeight).map((_, i) => (data[4 * i + 3]! > 1 ? 1 : 0))
}

export class Picture extends Part implements Drawable {
  readonly isStill = true

  constructor(
    private readonly source: PictureSource,
    place?: Place,
    private readonly hazy = false,
  ) {
    super(place)
  }

  /** Without its image a picture answers over its whole box, so that a thing can still be picked up. */
  covers([x, y]: Point) {
    const { width, height, image } = this.source
    if (!(x >= 0 && y >= 0 && x < width && y < height)) return false
    if (!image) return true
    const band = Math.floor(y / bandHeight)
    this.source.drawn ??= []
    this.source.drawn[band] ??= drawnPixels(this.source, band)
    return this.source.drawn[band][Math.floor(y % bandHeight) * width + Math.floor(x)] === 1
  }

  get bounds(): Box {
    return [0, 0, this.source.width, this.source.height]
  }

  box(through = unmoved) {
    return boxThrough(through, this.bounds)
  }

  addContent(commands: DrawCommand[], world: Matrix, alpha: number, mask: Mask | null) {
    if (this.source.image) this.addCommand(commands, this, world, alpha, mask)
  }

  draw(context: CanvasRenderingContext2D, { matrix }: DrawCommand) {
    const { source } = this
    if (this.hazy) context.imageSmoothingEnabled = false
    context.drawImage(imageFor(source, resolutionOf(matrix)), 0, 0, source.width, source.height)
    if (this.hazy) context.imageSmoothingEnabled = true
  }
}
