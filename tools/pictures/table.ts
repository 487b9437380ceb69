import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

/** What the tools read of a row of art/pictures.tsv. Its other columns tell whoever draws the picture what it shows. */
export interface PictureRow {
  id: string
  /** Of the drawing, in pixels. */
  width: number
  height: number
  /** JPEG for backgrounds without transparency. */
  format: 'png' | 'jpg'
  /** Pixels of the file to one of the drawing: 2 for what the game shows so large that it would be blurred on a tablet. */
  fineness: number
}

const [columns, ...lines] = readFileSync(`${root}art/pictures.tsv`, 'utf8')
  .trim()
  .split('\n')
  .map(line => line.split('\t'))

export const pictureRows = lines.map(cells => {
  const row = Object.fromEntries(columns!.map((column, i) => [column, cells[i]]))
  return { ...row, width: Number(row.width), height: Number(row.height), fineness: Number(row.fineness) } as PictureRow
})
