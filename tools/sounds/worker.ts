import { createHash } from 'node:crypto'
import { writeFileSync } from 'node:fs'
import { sounds } from '../../sound/index'
import { master } from '../../sound/master'
import { codeOf } from './code'
import { encode } from './encode'

export interface Task {
  id: string
  file: string
  /** Of the sound that the file holds already. */
  stamp?: string
}

export interface Made {
  id: string
  stamp: string
  /** Seconds between which a sound that repeats must go round. */
  loop?: [start: number, end: number]
}

/** What every sound goes through, and how music is played. */
const finishing = codeOf('sound/master.ts', 'tools/sounds/encode.ts')
const playing = codeOf('sound/score.ts')

/** Makes one sound after the other as the main process asks for them, unless it is made already. */
process.on('message', async ({ id, file, stamp: old }: Task) => {
  const { make, score, ...settings } = sounds.find(sound => sound.id === id)!
  const hash = createHash('sha256').update(finishing).update(JSON.stringify(settings))
  // Music takes long to play, so its stamp is made from the score; that of any other sound, from its samples.
  const take = score ? undefined : await make()
  for (const part of take ?? [playing, JSON.stringify(score)]) hash.update(part)
  const made: Made = { id, stamp: hash.digest('hex') }
  if (made.stamp !== old) {
    const { channels, loop } = master({ ...settings, channels: take ?? (await make()) })
    writeFileSync(file, await encode(channels))
    made.loop = loop
  }
  process.send!(made)
})
