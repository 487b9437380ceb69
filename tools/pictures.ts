// Turns art/pictures/*.svg into the game's picture files, and lists them in the manifest.
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { putIntoManifest } from './manifest'
import { faultsOf } from './pictures/check'
import { drawingOf, render, sharedColours, sourceOf } from './pictures/drawing'
import { type PictureRow, pictureRows, root } from './pictures/table'

const cacheFile = join(root, '.cache/pictures.json')
// What was built by other code or with other settings is built again.
const ownCode = ['pictures.ts', 'pictures/drawing.ts'].map(file => readFileSync(join(root, 'tools', file), 'utf8')).join()

const fileOf = ({ id, format }: PictureRow) => `images/${id}.${format}`

function build(row: PictureRow, drawing: string) {
  const image = sharp(render(drawing, row.fineness))
  const file = join(root, 'www', fileOf(row))
  // JPEG has no transparency, so what is clear in the drawing is laid on white.
  if (row.format === 'jpg')
    return image.flatten({ background: '#fff' }).jpeg({ quality: 92, chromaSubsampling: '4:4:4', mozjpeg: true }).toFile(file)
  // 256 colours do for a thing, but not for soft colours over a large one.
  const palette = row.width * row.height < 30_000
  // The limit counts the table's units, not the rendered pixels: 150 by 150 is 22,500 and gets a
  // palette, 200 by 150 is exactly 30,000 and does not.
  return image.png(palette ? { palette, quality: 100, effort: 7, dither: 0.6 } : { compressionLevel: 9 }).toFile(file)
}

for (const folder of ['www/images', '.cache']) mkdirSync(join(root, folder), { recursive: true })
const cache: Record<string, string> = existsSync(cacheFile) ? JSON.parse(readFileSync(cacheFile, 'utf8')) : {}
const save = () => writeFileSync(cacheFile, JSON.stringify(cache))
const ids = new Set(pictureRows.map(({ id }) => id))
const faults = readdirSync(join(root, 'art/pictures'))
  .filter(file => !ids.has(file.replace('.svg', '')))
  .map(file => `art/pictures/${file}: no picture of the table has this name`)

const files = new Set(pictureRows.map(fileOf))
// This also clears the old file of a picture whose format has changed, since the extension is part
// of the name.
for (const file of readdirSync(join(root, 'www/images'))) if (!files.has(`images/${file}`)) rmSync(join(root, 'www/images', file))

const colours = sharedColours()
const jobs: (() => Promise<void>)[] = []
for (const row of pictureRows) {
  if (!existsSync(sourceOf(row))) {
    faults.push(`art/pictures/${row.id}.svg is missing`)
    continue
  }
  const drawing = drawingOf(row, colours)
  // The drawing already contains the shared colours and parts it refers to, so a change in one of
  // those gives a new stamp too. The format is not in the stamp; a changed one is noticed because
  // the file of that name does not exist yet.
  const stamp = createHash('md5').update(`${drawing}${row.fineness}`).update(ownCode).digest('hex')
  if (cache[row.id] === stamp && existsSync(join(root, 'www', fileOf(row)))) continue
  // Without its stamp, a faulty drawing is checked and reported again on the next run.
  delete cache[row.id]
  const wrong = faultsOf(row, drawing)
  faults.push(...wrong)
  if (wrong.length === 0)
    jobs.push(async () => {
      await build(row, drawing)
      cache[row.id] = stamp
    })
}
// What an interrupted run has changed must not pass for what was there before.
save()
const changed = jobs.length
const worker = async () => {
  // The workers share one list. Taking a job is synchronous, so no two of them get the same one.
  for (let job = jobs.pop(); job; job = jobs.pop()) await job()
}
await Promise.all(Array.from({ length: availableParallelism() }, worker))
// If a build fails, this line is not reached, and the cache saved before the jobs makes the next
// run build them again.
save()

putIntoManifest(
  'image_manifest',
  pictureRows.map(row => ({ src: fileOf(row), id: row.id, width: row.width, height: row.height })),
)

console.log(`${changed} pictures built`)
// Faults do not stop the other pictures from being built; they only make the command fail at its
// end.
if (faults.length) {
  console.error(faults.join('\n'))
  process.exitCode = 1
}
