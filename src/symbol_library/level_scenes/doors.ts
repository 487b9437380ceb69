// How doors swing: the level sends a door to its frame at once, and the leaf follows within a few ticks.
import type { Action, Layer, SymbolRecord } from '../../stage/symbol'
import { goTo, stop } from '../../stage/verbs'

/** The frames on which a leaf is wide open, and closed again as on frame 0. */
export const wideOpen = 4
export const closedAgain = 8

export const doorLeaf = (...layers: readonly Layer[]): SymbolRecord => ({
  frames: closedAgain + 1,
  layers,
  scripts: { 0: stop, [wideOpen]: stop, [closedAgain]: goTo(0) },
})

// Scripts for the frames of a door whose leaf is called `leaf`.
export const opens: Action = door => door.part('leaf').playFrom(1)
export const shuts: Action = door => {
  const swinging = door.part('leaf')
  if (swinging.currentFrame) swinging.playFrom(wideOpen + 1)
}
