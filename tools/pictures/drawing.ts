// A picture's drawing: its SVG source with the shared colours, or a soft stand-in while nobody has drawn it.
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { type PictureRow, root } from './table'

export const fontFiles = ['400Regular/Fredoka_400Regular.ttf', '600SemiBold/Fredoka_600SemiBold.ttf'].map(file =>
  join(root, 'node_modules/@expo-google-fonts/fredoka', file),
)

export const sharedColours = () => readFileSync(join(root, 'art/defs.svg'), 'utf8').match(/<defs>([\s\S]*)<\/defs>/)![1]!

export const sourceOf = ({ id }: PictureRow) => join(root, 'art/pictures', `${id}.svg`)

function standIn({ id, width, height }: PictureRow) {
  const size = Math.min(height * 0.4, (width * 1.6) / id.length)
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="${Math.min(width, height) / 5}" fill="#C9D8F0" fill-opacity=".55" stroke="#8FA6CC"/>
<text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="Fredoka" font-size="${size}" fill="#5A74A0">${id}</text></svg>`
}

/** The drawings that others show by their name: `<use href="#NAME"/>` is art/parts/NAME.svg, or a picture. */
function partsOf(svg: string, found = new Map<string, string>()) {
  for (const [, name] of svg.matchAll(/<use href="#([^"]+)"/g)) {
    const file = ['parts', 'pictures'].map(folder => join(root, 'art', folder, `${name}.svg`)).find(existsSync)
    if (!file || found.has(name!)) continue
    const part = readFileSync(file, 'utf8')
      .replace(/<svg[^>]*>/, `<g id="${name}">`)
      .replace('</svg>', '</g>')
    found.set(name!, part)
    partsOf(part, found)
  }
  return [...found.values()].join('')
}

export const complete = (svg: string, colours: string) =>
  /(url\(|href=")#/.test(svg) ? svg.replace(/<svg[^>]*>/, head => `${head}<defs>${colours}${partsOf(svg)}</defs>`) : svg

export function drawingOf(row: PictureRow, colours: string) {
  const source = sourceOf(row)
  return complete(existsSync(source) ? readFileSync(source, 'utf8') : standIn(row), colours)
}

export const render = (svg: string, fineness = 1) =>
  new Resvg(svg, { fitTo: { mode: 'zoom', value: fineness }, font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Fredoka' } })
    .render()
    .asPng()
