// What is heard when, by the sounds as they are made.
import { sounds } from '../sound'
import { sampleRate } from '../sound/signal'
import { memoize } from '../src/stage/memoize'
import type { Player } from './player'

/** For each tick of a sound, whether anything is heard. */
export const audible = memoize(async (id: string) => {
  const [wave] = await sounds.find(sound => sound.id === id)!.make()
  const tick = sampleRate / 30
  const peaks = Array.from({ length: wave!.length / tick }, (_, i) => Math.max(...wave!.subarray(i * tick, (i + 1) * tick).map(Math.abs)))
  return peaks.map(peak => peak > Math.max(...peaks) / 30)
})

const lines = new Map(sounds.filter(({ kind }) => kind === 'voice').map(({ id, most }) => [id, most * 30]))

/** Lines into which another one falls, or Nuvi's laughter. */
export async function spokenOver({ times }: Player) {
  const said = times.filter(({ id }) => lines.has(id) || id === 'LaughSound')
  const faults: string[] = []
  for (const [i, next] of said.slice(1).entries()) {
    const { id, from, until } = said[i]!
    // Making a sound takes a while, so only a line that may last so long is listened to.
    const mayLast = next.from < Math.min(until, from + (lines.get(id) ?? 0))
    if (mayLast && (await audible(id)).includes(true, next.from - from)) faults.push(`${next.id} falls into ${id}`)
  }
  return faults
}
