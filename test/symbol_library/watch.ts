// A symbol alone on a stage, without the game's logic, and what its scripts have to say.
import { Clip } from '../../src/stage/clip'
import type { Part } from '../../src/stage/part'
import { Picture } from '../../src/stage/picture'
import { library } from '../../src/symbol_library'
import { nodeStage, pictures } from '../../tools/look/node_stage'

export function watch(symbol: string) {
  /** Sounds and callbacks, each behind the tick on which it came: "14 OkSound". The first tick is 0. */
  const news: string[] = []
  /** The handles of the sounds that were stopped. */
  const stopped: string[] = []
  let tick = 0
  const hear = (name: string) => void news.push(`${tick} ${name}`)
  const stage = nodeStage(library, { call: hear, play: hear, stopSound: handle => void stopped.push(handle) })
  const clip = stage.create(symbol)
  stage.root.add(clip)

  function ticks(count: number) {
    for (const end = tick + count; tick < end; tick++) stage.tick()
  }

  /** Takes out the news of so many ticks, counted anew: a pose that has just come on shows its frame 0 on tick 0. */
  function during(count: number) {
    tick = 0
    ticks(count)
    return news.splice(0)
  }

  /** The news of a deed on tick 0, and of the ten seconds that follow. */
  function after(deed: () => void) {
    news.length = tick = 0
    deed()
    tick++
    ticks(300)
    return news.splice(0)
  }

  return { stage, clip, news, stopped, ticks, during, after }
}

export const withoutTicks = (news: readonly string[]) => news.map(line => line.split(' ')[1])

/** Whether one of these pictures is there now, however deep it lies. */
export const shows = (part: Part, ids: readonly string[]): boolean =>
  part instanceof Clip
    ? part.children.some(child => shows(child, ids))
    : part instanceof Picture && ids.some(id => pictures.get(id) === Reflect.get(part, 'source'))
