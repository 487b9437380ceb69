// What the tools share that show symbols without the game: how much of a symbol is seen, and what is missing in it.
import { type Box, union } from '../../src/stage/box'
import { Clip } from '../../src/stage/clip'
import type { Part } from '../../src/stage/part'
import { type ScriptCalls, type Stage, stageHeight, stageWidth } from '../../src/stage/stage'
import type { Library } from '../../src/stage/symbol'
import { placementNumbers } from '../../src/stage/timeline'

/** For a stage without the game's logic. */
export const noGame: ScriptCalls = { call() {}, play() {}, stopSound() {} }

export const wholeStage: Box = [0, 0, stageWidth, stageHeight]

/** Puts a symbol or a picture on an empty stage. */
export function putOn(stage: Stage, symbol: string): Part {
  const part = stage.make({ show: symbol }, placementNumbers({}))
  stage.root.add(part)
  return part
}

/** The box around all that it draws now. Of a scene it is the stage, because parts of a scene also wait far outside. */
export function viewOf(part: Part): Box | null {
  const box = part.box()
  const isScene = part instanceof Clip && box && box[0] <= 0 && box[1] <= 0 && box[2] >= stageWidth && box[3] >= stageHeight
  return isScene ? wholeStage : box
}

/** One view for many moments, so that what moves is seen to move. */
export const commonView = (views: readonly (Box | null)[]): Box =>
  views.includes(wholeStage) ? wholeStage : (views.reduce(union, null) ?? [0, 0, 1, 1])

/** The stage will draw the middle of the view in the middle of a canvas of this size, at `zoom` pixels a unit. */
export function aim({ root }: Stage, [left, top, right, bottom]: Box, zoom: number, canvas: { width: number; height: number }) {
  root.scaleX = (zoom * stageWidth) / canvas.width
  root.scaleY = (zoom * stageHeight) / canvas.height
  root.x = (stageWidth - (left + right) * root.scaleX) / 2
  root.y = (stageHeight - (top + bottom) * root.scaleY) / 2
}

/** What the symbol shows, on any frame and at any depth, that does not exist. The stage draws it as nothing. */
export function missingIn(symbol: string, library: Library, pictures: { has(id: string): boolean }): string[] {
  const exists = (name: string) => name in library || pictures.has(name)
  const missing = new Set(exists(symbol) ? [] : [`"${symbol}" is no symbol and no picture.`])
  const reached = new Set([symbol])
  for (const name of reached)
    for (const { show } of library[name]?.layers ?? []) {
      if (!show) continue
      if (exists(show)) reached.add(show)
      else missing.add(`${name} shows "${show}", which is no symbol and no picture.`)
    }
  return [...missing]
}
