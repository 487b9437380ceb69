// Turns art/page/*.svg into the page's own pictures. They stay drawings, sharp in any window; words become outlines.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { complete, fontFiles, sharedColours } from './pictures/drawing'
import { root } from './pictures/table'

const sources = join(root, 'art/page')
const colours = sharedColours()
for (const file of readdirSync(sources)) {
  const drawing = complete(readFileSync(join(sources, file), 'utf8'), colours)
  const picture = new Resvg(drawing, { font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Fredoka' } }).toString()
  const shorter = picture.replace(/>\s+</g, '><').replace(/ d="[^"]*"/g, path => path.replace(/(\.\d\d)\d+/g, '$1'))
  writeFileSync(join(root, 'www', file), shorter)
}
