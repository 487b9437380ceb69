// The room of a level whose story is not told yet. Nuvi is there already.
import type { Layer, SymbolRecord } from '../../stage/symbol'
import { linkButtons } from '../menu_screens/link_buttons'

export const untoldRoom = (...scene: readonly Layer[]): SymbolRecord => ({
  layers: [...scene, ...linkButtons, { show: 'bigHandSy', name: 'bigHand', at: [906.5, -44.5] }],
})
