// The stage outside a browser: a canvas for Node, and the pictures drawn from their sources as they are right now.
import { createCanvas, GlobalFonts, Image, Path2D } from '@napi-rs/canvas'
import type { PictureSource } from '../../src/stage/picture'
import { Renderer } from '../../src/stage/renderer'
import { Stage } from '../../src/stage/stage'
import type { Library } from '../../src/stage/symbol'
import { drawingOf, fontFiles, render, sharedColours } from '../pictures/drawing'
import { pictureRows } from '../pictures/table'
import { noGame } from './view'

for (const file of fontFiles) GlobalFonts.registerFromPath(file, 'Fredoka')
// The stage and renderer run here without a page, so these names are put on the global object
// before any stage is made. Whatever tag createElement is asked for, the answer is a new canvas of
// 1 by 1.
Object.assign(globalThis, {
  Path2D,
  document: { createElement: () => createCanvas(1, 1) },
})

const colours = sharedColours()

export const pictures: ReadonlyMap<string, PictureSource> = new Map(
  pictureRows.map(row => {
    let image: Image | undefined
    const source = {
      width: row.width,
      height: row.height,
      // Rendering waits for the first read and the image is then kept, so pictures that are not
      // drawn cost nothing, and an edit of a source after that read does not show in this process.
      get image() {
        if (!image) {
          image = new Image()
          image.src = render(drawingOf(row, colours), row.fineness)
        }
        return image as unknown as HTMLImageElement
      },
    }
    return [row.id, source]
  }),
)

export const nodeStage = (library: Library, game = noGame) => new Stage(library, pictures, game)

export const nodeCanvas = (width: number, height: number) => {
  const canvas = createCanvas(width, height)
  return { canvas, renderer: new Renderer(canvas.getContext('2d') as unknown as CanvasRenderingContext2D) }
}
