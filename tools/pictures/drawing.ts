// A picture's drawing: its SVG source with the shared colours and parts that it uses.
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { type PictureRow, root } from './table'

export const fontFiles = ['400Regular/Fredoka_400Regular.ttf', '600SemiBold/Fredoka_600SemiBold.ttf'].map(file =>
  join(root, 'node_modules/@expo-google-fonts/fredoka', file),
)

/**
 * Only the inside of the element is taken, because complete() wraps it in a new one together with
 * the parts.
 */
export const sharedColours = () => readFileSync(join(root, 'art/defs.svg'), 'utf8').match(/<defs>([\s\S]*)<\/defs>/)![1]!

export const sourceOf = ({ id }: PictureRow) => join(root, 'art/pictures', `${id}.svg`)

/** The drawings that others show by their name: `<use href="#NAME"/>` is art/parts/NAME.svg, or a picture. */
function partsOf(svg: string, found = new Map<string, string>()) {
  // The map is shared by the whole recursion and filled before going deeper, so a part used twice
  // is put in once and parts that use each other come to an end. Names without a file are passed
  // over.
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

/**
 * A drawing without references stays as it is, so a change of the shared colours does not touch
 * it.
 */
export const complete = (svg: string, colours: string) =>
  /(url\(|href=")#/.test(svg) ? svg.replace(/<svg[^>]*>/, head => `${head}<defs>${colours}${partsOf(svg)}</defs>`) : svg

export const drawingOf = (row: PictureRow, colours: string) => complete(readFileSync(sourceOf(row), 'utf8'), colours)

/**
 * At a fineness of 2, a drawing of 100 by 50 becomes 200 by 100 pixels. System fonts are left out,
 * so words do not depend on what the machine has installed.
 */
export const parsed = (svg: string, fineness = 1) =>
  new Resvg(svg, { fitTo: { mode: 'zoom', value: fineness }, font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Fredoka' } })

export const render = (svg: string, fineness: number) => parsed(svg, fineness).render().asPng()
