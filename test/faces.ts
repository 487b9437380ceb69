import { Clip } from '../src/stage/clip'
import type { Part } from '../src/stage/part'
import { closedMouthIn } from '../src/symbol_library/faces'

/** Nuvi's closed mouth: "smile", "frown" or, between them, "straight". None, if it is open. */
export function mouthOf(her: Clip) {
  const mouth = closedMouthIn(her)
  return mouth?.currentFrame ? 'straight' : mouth?.name
}

/** The heads that are seen in a scene: each lies right behind a mouth. */
export function headsIn(part: Part): Part[] {
  if (!(part instanceof Clip) || !part.isShown) return []
  const { children } = part
  const mouth = children.findIndex(({ name }) => name === 'mouth')
  const box = children[mouth]?.box()
  if (!box) return children.flatMap(headsIn)
  const [left, top, right, bottom] = box
  const middle = children[mouth]!.toStage([(left + right) / 2, (top + bottom) / 2])
  const head = children.slice(0, mouth).findLast(behind => behind.hits(middle))
  return head ? [head] : []
}
