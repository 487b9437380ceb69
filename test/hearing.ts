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

/** Lines into which another one falls, or Nuvi's laughter, and those that are cut off. Only for the next line may one be stopped early. */
export async function spokenOver({ times }: Player) {
  const said = times.filter(({ id }) => lines.has(id) || id === 'LaughSound')
  const faults: string[] = []
  for (const [i, { id, from, until }] of said.entries()) {
    const next = said[i + 1]
    const end = from + (lines.get(id) ?? 0)
    // Making a sound takes a while, so only a line that may last so long is listened to.
    const goesOn = async (tick: number) => tick < end && (await audible(id)).includes(true, tick - from)
    const givesWay = next?.from === until && lines.has(next.id)
    if (!givesWay && (await goesOn(until))) faults.push(`${id} is cut off`)
    if (next && next.from < until && (await goesOn(next.from))) faults.push(`${next.id} falls into ${id}`)
  }
  return faults
}
