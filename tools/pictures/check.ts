/*
 * Checks a drawing as plain text, without parsing or rendering it, and returns one message for
 * each fault, or an empty list. It needs the completed drawing, with shared colours and parts put
 * in, because a reference counts as found only if its id stands in the same text.
 */
import type { PictureRow } from './table'

const colourNames = new Set(['none', 'white', 'black', 'transparent', 'currentColor', 'inherit'])
const colour = /^(#[0-9a-f]{3}|#[0-9a-f]{6}|rgba?\([\d\s.,%]+\))$/i

/** What a drawing gets wrong: a size that isn't the table's, a colour that is none, or a name that nothing has. */
export function faultsOf(row: Pick<PictureRow, 'id' | 'width' | 'height'>, drawing: string): string[] {
  const file = `art/pictures/${row.id}.svg`
  const faults: string[] = []
  const head = drawing.match(/<svg[^>]*>/)?.[0] ?? ''
  // The space before the name keeps stroke-width from passing for width.
  const has = (name: string, value: string) => head.includes(` ${name}="${value}"`)
  const { width, height } = row
  if (!has('width', `${width}`) || !has('height', `${height}`) || !has('viewBox', `0 0 ${width} ${height}`))
    faults.push(`${file}: must be ${width} by ${height}, with the viewBox "0 0 ${width} ${height}"`)
  for (const [, id] of drawing.matchAll(/(?:url\(|href=")#([^)"]+)/g))
    if (!drawing.includes(`id="${id}"`)) faults.push(`${file}: nothing is called #${id}`)
  for (const [, value] of drawing.matchAll(/(?:fill|stroke|stop-color)="([^"]*)"/g))
    if (!value!.startsWith('url(#') && !colourNames.has(value!) && !colour.test(value!)) faults.push(`${file}: unknown colour ${value}`)
  return faults
}
