import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

export interface PictureRow {
  id: string
  width: number
  height: number
  group: string
  level: string
  shows: string
}

export const pictureRows: PictureRow[] = readFileSync(new URL('../../art/pictures.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  // Two placeholders of the table are never drawn or loaded.
  .filter(line => !/^(fb|utube)\t/.test(line))
  .map(line => {
    const [id, width, height, group, level, shows] = line.split('\t') as [string, string, string, string, string, string]
    return { id, width: Number(width), height: Number(height), group, level, shows }
  })
