// npm run shot -- SYMBOL FRAME ... [SYMBOL FRAME ...] -o sheet.png [--size 240] [--scale 1]
// A contact sheet: each symbol or picture at the frames or labels behind it; "normal+30" shows a label after 30 more ticks.
import { writeFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { library } from '../src/symbol_library'
import { type Cell, contactSheet } from './look/sheet'
import { pictureRows } from './pictures/table'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { output: { type: 'string', short: 'o', default: 'sheet.png' }, size: { type: 'string' }, scale: { type: 'string' } },
})
const pictures = new Set(pictureRows.map(({ id }) => id))

function fail(message: string): never {
  console.error(message)
  process.exit(1)
}

const wanted: { symbol: string; frames: string[] }[] = []
for (const word of positionals) {
  const last = wanted.at(-1)
  const frame = word.replace(/\+\d+$/, '')
  if (last && (/^\d+$/.test(frame) || frame in (library[last.symbol]?.labels ?? {}))) last.frames.push(word)
  else if (word in library || pictures.has(word)) wanted.push({ symbol: word, frames: [] })
  else fail(`"${word}" is no symbol and no picture${last ? `, and no frame or label of ${last.symbol}` : ''}.`)
}
if (wanted.length === 0) fail('Which symbol? For example: npm run shot -- Mc_Rabbit normal normal+30 -o sheet.png')
const cells: Cell[] = wanted.flatMap(({ symbol, frames }) => (frames.length ? frames : ['0']).map(frame => ({ symbol, frame })))

writeFileSync(values.output, await contactSheet(cells, { size: Number(values.size ?? 240), scale: Number(values.scale) || undefined }))
console.log(`${values.output}: ${cells.length} pictures`)
