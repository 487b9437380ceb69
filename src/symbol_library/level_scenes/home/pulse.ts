import { type Layer, rest, type SymbolRecord } from '../../../stage/symbol'

/** What waits to be pressed swells to this size and is back by the last frame. */
export const pulse = (layer: Layer, frames: number, scale: number): SymbolRecord => ({
  frames,
  layers: [{ ...layer, keys: { [(frames - 1) >> 1]: { scale }, [frames - 1]: rest } }],
})
