// What the bubbles show: a thought cloud with the thing that is wanted in it. The label is the name of the want.
import type { Layer, SymbolRecord } from '../../stage/symbol'
import { answerAsOne, stop } from '../../stage/verbs'
import { labelled } from '../families'

/** Inside the rim of the cloud. A picture may be larger than that: it is cut off there. */
const inside =
  'M32-27C17-21 5-33 8-45C0-57 5-69 18-71C22-85 40-92 54-86C64-93 84-93 93-86C108-90 123-82 123-70C134-64 135-48 125-41C123-28 108-22 97-27C87-19 67-18 57-25C49-20 38-22 32-27Z'

const cloud: Layer = { show: '_43', at: [-2.6, -97.6], scale: 0.545 }

export function wantPicture(wants: Readonly<Record<string, readonly Layer[]>>): SymbolRecord {
  const inTheCloud = Object.entries(wants).map(([want, parts]) => [want, parts.map(part => ({ ...part, mask: inside }))])
  return { ...labelled(Object.fromEntries(inTheCloud), { behind: [cloud] }), scripts: { 0: [stop, answerAsOne] } }
}
