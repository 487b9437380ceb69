// npm run shot -- SYMBOL FRAME ... [SYMBOL FRAME ...] -o sheet.png [--size 240] [--scale 1]
// A contact sheet: each symbol or picture at the frames or labels behind it. "normal+30" shows a label after 30 more ticks;
// "0..60/3" is a strip of every third tick on the way through its frames, "normal+0..60/3" one while it stands at that label.
import { writeFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { library } from '../src/symbol_library'
import { type Moment, momentsOf } from './look/moments'
import { pictures } from './look/node_stage'
import { contactSheet } from './look/sheet'
import { missingIn } from './look/view'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { output: { type: 'string', short: 'o', default: 'sheet.png' }, size: { type: 'string' }, scale: { type: 'string' } },
})

function fail(message: string): never {
  console.error(message)
  process.exit(1)
}

const wanted: { symbol: string; moments: Moment[] }[] = []
for (const word of positionals) {
  const last = wanted.at(-1)
  const moments = last ? momentsOf(word, library[last.symbol]?.labels) : []
  if (last && moments.length) last.moments.push(...moments)
  else if (word in library || pictures.has(word)) wanted.push({ symbol: word, moments: [] })
  else fail(`"${word}" is no symbol and no picture${last ? `, and no frame, label or strip of ${last.symbol}` : ''}.`)
}
if (wanted.length === 0) fail('Which symbol? For example: npm run shot -- Mc_Rabbit normal normal+0..30/3 -o sheet.png')
const cells = wanted.flatMap(({ symbol, moments }) =>
  (moments.length ? moments : [{ at: 0, ticks: 0 }]).map(moment => ({ symbol, ...moment })),
)

const sheet = contactSheet(library, cells, { size: Number(values.size ?? 240), scale: Number(values.scale) || undefined })
writeFileSync(values.output, await sheet.encode('png'))
console.log(`${values.output}: ${cells.length} pictures`)
for (const line of new Set(wanted.flatMap(({ symbol }) => missingIn(symbol, library, pictures)))) console.error(`Missing: ${line}`)
