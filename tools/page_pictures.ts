// Turns art/page/*.svg into the page's own pictures. They stay drawings, and so are sharp in any window; words become outlines.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { root } from './pictures/table'

const sources = join(root, 'art/page')
const shared = readFileSync(join(root, 'art/defs.svg'), 'utf8').match(/<defs>[\s\S]*<\/defs>/)![0]
const typeface = join(root, 'node_modules/@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf')

for (const file of readdirSync(sources)) {
  const drawing = readFileSync(join(sources, file), 'utf8').replace(/<svg[^>]*>/, head => head + shared)
  const picture = new Resvg(drawing, { font: { fontFiles: [typeface], loadSystemFonts: false, defaultFontFamily: 'Fredoka' } })
  const flat = picture
    .toString()
    .replace(/>\s+</g, '><')
    .replace(/(\.\d\d)\d+/g, '$1')
  writeFileSync(join(root, 'www', file), flat)
}
