import { Clip } from '../../src/stage/clip'
import { type Box, type Part, union } from '../../src/stage/part'
import { stageHeight, stageWidth } from '../../src/stage/stage'
import { library } from '../../src/symbol_library'
import { nodeCanvas, nodeStage } from './node_stage'

export interface Cell {
  symbol: string
  /** A frame or a label, and how many ticks later: "5", "normal+30". */
  frame: string
}

const margin = 8
const captionHeight = 16
const widest = 1560

/** The box to fit into a cell: all that it draws, but of a scene only the stage, for much waits far beside it. */
function viewOf(part: Part): Box | null {
  const box = part.box()
  const fillsStage = box && box[0] <= 0 && box[1] <= 0 && box[2] >= stageWidth && box[3] >= stageHeight
  return fillsStage ? [0, 0, stageWidth, stageHeight] : box
}

/** Draws each cell in a box of its own; cells of one symbol share one scale and one frame of view. */
export function contactSheet(cells: readonly Cell[], { size = 240, scale }: { size?: number; scale?: number }) {
  const shown = cells.map(({ symbol, frame }) => {
    const stage = nodeStage(library)
    const part = stage.make({ show: symbol }, new Float64Array([0, 0, 1, 1, 0, 0, 0, 0, 0, 1]))
    const [at, ticks = '0'] = frame.split('+') as [string, string?]
    if (part instanceof Clip) part.stopAt(/^\d+$/.test(at) ? Number(at) : at)
    stage.root.add(part)
    for (let tick = 0; tick < Number(ticks); tick++) stage.tick()
    return { part, caption: `${symbol} ${frame}`, symbol, box: viewOf(part) }
  })
  const views = new Map<string, Box | null>()
  for (const { symbol, box } of shown) views.set(symbol, union(views.get(symbol) ?? null, box))

  const columns = Math.max(1, Math.min(cells.length, Math.floor(widest / size)))
  const { canvas, pen } = nodeCanvas(columns * size, Math.ceil(cells.length / columns) * (size + captionHeight))
  const { canvas: context } = pen
  context.fillStyle = '#D4EFC0'
  context.fillRect(0, 0, canvas.width, canvas.height)
  for (const [i, { part, caption, symbol }] of shown.entries()) {
    const [left, top, right, bottom] = views.get(symbol) ?? [0, 0, 1, 1]
    const room = size - 2 * margin
    const zoom = scale ?? Math.min(room / (right - left), room / (bottom - top), 4)
    const [x, y] = [(i % columns) * size, Math.floor(i / columns) * (size + captionHeight)]
    context.save()
    context.beginPath()
    context.rect(x, y, size - 1, size)
    context.clip()
    const [dx, dy] = [x + size / 2 - ((left + right) / 2) * zoom, y + size / 2 - ((top + bottom) / 2) * zoom]
    part.draw(pen, Float64Array.of(zoom, 0, 0, zoom, dx, dy), 1)
    context.restore()
    context.setTransform(1, 0, 0, 1, 0, 0)
    pen.alpha = context.globalAlpha = 1
    context.fillStyle = '#333'
    context.font = '600 11px Fredoka'
    context.textAlign = 'left'
    context.fillText(caption, x + 4, y + size + 11)
  }
  return canvas.encode('png')
}
