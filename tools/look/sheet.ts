/*
 * Draws moments of symbols as a grid of captioned cells on one canvas. contactSheet() first brings
 * every cell to its moment on a stage of its own and measures it, and draws only after that,
 * because the scale of a cell depends on the views of all cells with the same symbol. cellFor()
 * turns the shared view into a zoom and a size in pixels.
 */
import type { Box } from '../../src/stage/box'
import type { Library } from '../../src/stage/symbol'
import { captionOf, type Moment, stageMoment } from './moments'
import { nodeCanvas, nodeStage } from './node_stage'
import { aim, commonView, viewOf, wholeStage } from './view'

interface Cell extends Moment {
  symbol: string
}

const margin = 8
const captionHeight = 16
const widest = 1600

/** How large a view is drawn in a cell of this width. A scene fills it, and nothing beside the stage is seen. */
function cellFor(view: Box, size: number, scale?: number) {
  const [across, down] = [view[2] - view[0], view[3] - view[1]]
  // This compares identity, not numbers. It works because viewOf() and commonView() hand on the
  // wholeStage object itself.
  const around = view === wholeStage ? 0 : 2 * margin
  // With a size of 240, a view of 100 by 50 gets a zoom of 224 / 100 = 2.24 and a height of 50 *
  // 2.24 + 16 = 128. A given scale skips the fitting, and what then exceeds the size is cut off.
  const zoom = scale ?? Math.min((size - around) / Math.max(across, down), 4)
  const pixels = (length: number) => Math.min(size, Math.round(length * zoom + around))
  return { zoom, width: view === wholeStage ? pixels(across) : size, height: pixels(down) }
}

/** Draws each cell in a box of its own; cells of one symbol share one view. */
export function contactSheet(library: Library, cells: readonly Cell[], { size = 240, scale }: { size?: number; scale?: number }) {
  const staged = cells.map(cell => {
    const stage = nodeStage(library)
    return { cell, stage, view: viewOf(stageMoment(stage, cell.symbol, cell)) }
  })
  const drawn = staged.map(({ cell, stage }) => {
    const view = commonView(staged.filter(other => other.cell.symbol === cell.symbol).map(other => other.view))
    const { zoom, width, height } = cellFor(view, size, scale)
    const { canvas, renderer } = nodeCanvas(width, height)
    aim(stage, view, zoom, canvas)
    stage.draw(renderer)
    return { canvas, caption: `${cell.symbol}   ${captionOf(cell)}` }
  })

  // At a size of 240, 1600 pixels hold 6 columns. Fewer cells make a narrower sheet, and a size
  // above 1600 still gets one column.
  const columns = Math.max(1, Math.min(cells.length, Math.floor(widest / size)))
  const height = Math.max(...drawn.map(({ canvas }) => canvas.height))
  const { canvas: sheet } = nodeCanvas(columns * size, Math.ceil(cells.length / columns) * (height + captionHeight))
  const context = sheet.getContext('2d')
  context.fillStyle = '#D4EFC0'
  context.fillRect(0, 0, sheet.width, sheet.height)
  context.fillStyle = '#333'
  context.font = '600 11px Fredoka'
  for (const [i, { canvas, caption }] of drawn.entries()) {
    const [x, y] = [(i % columns) * size, Math.floor(i / columns) * (height + captionHeight)]
    context.drawImage(canvas, x + Math.floor((size - canvas.width) / 2), y + Math.floor((height - canvas.height) / 2))
    context.fillText(caption, x + 4, y + height + 11, size - 8)
  }
  return sheet
}
