// Filters (blur, color, masks): rendered once into an offscreen canvas and drawn from that cache afterwards.

import { type Bitmap, blankCanvas } from './bitmap_cache'
import { area, type Box, boxOf, overlap, widened } from './box'
import { type Matrix, multiply, unmoved } from './matrix'
import { memoize } from './memoize'
import type { Part } from './part'
import { outline } from './path'
import { type Drawable, type DrawCommand, Renderer } from './renderer'
import type { Filter } from './symbol'

type Row = [red: number, green: number, blue: number, plus: number]

const luminance = [0.3086, 0.6094, 0.082] as const

/** How red, green and blue of a pixel mix into its new colour. */
function colourRows({ adjust = {}, multiply = [1, 1, 1], colour }: Filter): Row[] {
  if (colour) return [1, 3, 5].map(at => [0, 0, 0, Number.parseInt(colour.slice(at, at + 2), 16)])
  const { brightness = 0, saturation = 0, hue = 0 } = adjust
  const vivid = 1 + (saturation > 0 ? 3 : 1) * (saturation / 100)
  const [cos, sin] = [Math.cos((hue * Math.PI) / 180), Math.sin((hue * Math.PI) / 180)]
  return [0, 1, 2].map(i => {
    const mix = [0, 1, 2].map(j => {
      const same = i === j ? 1 : 0
      const across = i === j ? 0 : (j - i + 3) % 3 === 1 ? -1 : 1
      const turned = luminance[j]! + (same - luminance[j]!) * cos + (across / Math.sqrt(3)) * sin
      return multiply[i]! * (turned * vivid + luminance[j]! * (1 - vivid))
    })
    return [mix[0]!, mix[1]!, mix[2]!, brightness * multiply[i]!]
  })
}

function recolour(data: Uint8ClampedArray, rows: Row[]) {
  const [r, g, b] = rows as [Row, Row, Row]
  for (let i = 0; i < data.length; i += 4) {
    if (data[i + 3] === 0) continue
    const red = data[i]!
    const green = data[i + 1]!
    const blue = data[i + 2]!
    data[i] = r[0] * red + r[1] * green + r[2] * blue + r[3]
    data[i + 1] = g[0] * red + g[1] * green + g[2] * blue + g[3]
    data[i + 2] = b[0] * red + b[1] * green + b[2] * blue + b[3]
  }
}

/** Averages each pixel with its neighbours along one direction, weighed by their opacity. */
function smear(data: Uint8ClampedArray, width: number, height: number, radius: number, step: number) {
  const from = data.slice()
  const [lines, length, lineStep] = step === 4 ? [height, width, width * 4] : [width, height, 4]
  for (let line = 0; line < lines; line++) {
    // The sums cover a window that slides along the line: each step adds one pixel and removes another.
    let [red, green, blue, alpha] = [0, 0, 0, 0]
    const count = (at: number, times: number) => {
      if (at < 0 || at >= length) return
      const i = line * lineStep + at * step
      const weight = times * from[i + 3]!
      red += from[i]! * weight
      green += from[i + 1]! * weight
      blue += from[i + 2]! * weight
      alpha += weight
    }
    for (let at = 0; at < radius; at++) count(at, 1)
    for (let at = 0; at < length; at++) {
      count(at + radius, 1)
      count(at - radius - 1, -1)
      const i = line * lineStep + at * step
      if (alpha) {
        data[i] = red / alpha
        data[i + 1] = green / alpha
        data[i + 2] = blue / alpha
      }
      data[i + 3] = alpha / (2 * radius + 1)
    }
  }
}

export interface CachedDrawable extends Drawable, Bitmap {
  /** It looks sharp with up to so many pixels to a unit of the part. */
  resolution: number
}

export const resolutionOf = ([a, b, c, d]: Matrix) => Math.min(3, Math.max(Math.hypot(a!, b!), Math.hypot(c!, d!), 0.1))

/** Draws what lies in a box on a canvas of its own. `through` takes the part's units to those of the box. */
function drawApart(part: Part, through: Matrix, mask: string | null, [left, top, right, bottom]: Box, resolution: number) {
  const width = Math.ceil((right - left) * resolution)
  const height = Math.ceil((bottom - top) * resolution)
  const canvas = blankCanvas(width, height)
  const context = canvas.getContext('2d')!
  const matrix = Float64Array.of(resolution, 0, 0, resolution, -left * resolution, -top * resolution)
  const world = new Float64Array(6)
  multiply(matrix, through, world)
  const commands: DrawCommand[] = []
  part.addContent(commands, world, 1, mask === null ? null : { path: mask, matrix, outer: null })
  new Renderer(context).draw(commands)

  const picture: CachedDrawable = {
    canvas,
    resolution,
    bounds: [left, top, left + width / resolution, top + height / resolution],
    draw: onto => onto.drawImage(canvas, left, top, width / resolution, height / resolution),
  }
  return { width, height, context, picture }
}

const nothing: CachedDrawable = { resolution: Infinity, bounds: [0, 0, 0, 0], draw() {} }

export function filtered(part: Part, filter: Filter): CachedDrawable {
  const box = part.box()
  if (!box) return nothing
  const [blurX, blurY] = filter.blur ?? [0, 0]
  const needed = resolutionOf(part.world)
  // A wide blur leaves no detail that would need more pixels.
  const resolution = Math.min(needed, 8 / Math.min(blurX, blurY))
  const { width, height, context, picture } = drawApart(part, unmoved, null, widened(box, 2 * blurX + 1, 2 * blurY + 1), resolution)

  const image = context.getImageData(0, 0, width, height)
  if (filter.adjust || filter.multiply || filter.colour) recolour(image.data, colourRows(filter))
  // Two passes of an even average come close to a soft, round blur.
  for (const [blur, step] of [
    [blurX, 4],
    [blurY, width * 4],
  ] as const)
    for (let pass = 0; blur && pass < 2; pass++) smear(image.data, width, height, Math.max(1, Math.round((blur * resolution) / 2)), step)
  context.putImageData(image, 0, 0)
  return { ...picture, resolution: needed }
}

/** Behind a larger mask, cut-outs would take longer to make than they save. */
export const isSmall = memoize((mask: string) => area(boxOf(outline(mask).flat()) ?? nothing.bounds) < 150 * 150)

/** A little finer than needed, for a cut-out is turned with the head. In steps, so that it does not matter at which size it came on. */
export const cutOutResolution = (above: Matrix) => 1.5 * 2 ** (Math.round(2 * Math.log2(resolutionOf(above))) / 2)

/** What is seen of a part through its mask, in the units of its parent. */
export function cutOut(part: Part, mask: string, resolution: number): CachedDrawable {
  const [window, drawn] = [boxOf(outline(mask).flat()), part.box(part.placed())]
  const box = window && drawn && overlap(window, drawn)
  return box ? drawApart(part, part.placed(), mask, box, resolution).picture : nothing
}
