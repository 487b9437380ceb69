// Turns art/page/*.svg into the page's own pictures. They stay drawings, sharp in any window; words become outlines.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { complete, parsed, sharedColours } from './pictures/drawing'
import { root } from './pictures/table'

const sources = join(root, 'art/page')
const colours = sharedColours()
for (const file of readdirSync(sources)) {
  const picture = parsed(complete(readFileSync(join(sources, file), 'utf8'), colours)).toString()
  const shorter = picture.replace(/>\s+</g, '><').replace(/ d="[^"]*"/g, path => path.replace(/(\.\d\d)\d+/g, '$1'))
  writeFileSync(join(root, 'www', file), shorter)
}
