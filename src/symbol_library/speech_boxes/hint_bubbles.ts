// The bubbles in which the characters show what they want. A bubble waits on frame 0 and is open at "canAct".
import type { SymbolRecord } from '../../stage/symbol'
import { call, stop } from '../../stage/verbs'

interface Bubble {
  wants: string
  /** The size at which its picture starts to grow, and its full size. */
  grows: readonly [number, number]
  /** Called when it is open. */
  opened?: string
}

/** The picture grows out of the end of its tail. Full-grown, its middle lies on the bubble's origin. */
export const bubble = ({ wants, grows: [small, large], opened }: Bubble): SymbolRecord => ({
  frames: 10,
  labels: { canAct: 9 },
  layers: [
    { show: wants, name: 'hint', at: [-67.6 * large, 47.5 * large], scale: small, alpha: 0, keys: { 9: { scale: large, alpha: 1 } } },
  ],
  scripts: { 0: stop, 9: opened ? [stop, call(opened)] : stop },
})
