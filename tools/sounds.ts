/*
 * Compares a hash of the sources with the one kept from the last complete build, and calls build()
 * only if they differ or an MP3 is gone. build() forks workers that take one id at a time and
 * answer with a stamp, which goes into cache.made. The manifest is written from that cache either
 * way, so build() has to finish first.
 */
import { fork } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { putIntoManifest } from './manifest'
import type { Made, Task } from './sounds/worker'

/** Builds every sound under sound/ that has changed since the last time into www/sounds, and lists all in the manifest. */

const soundFolder = 'www/sounds'
const cacheFile = '.cache/sounds.json'
const fileOf = (id: string) => `${soundFolder}/${id}.mp3`

/** The sounds in the folder, and the state of all sources when they were complete. */
const cache: { sources?: string; made: Record<string, Made> } = existsSync(cacheFile)
  ? JSON.parse(readFileSync(cacheFile, 'utf8'))
  : { made: {} }
const save = () => writeFileSync(cacheFile, JSON.stringify(cache))

const hash = createHash('sha256')
const files = ['sound', 'tools/sounds'].flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`))
// Folder names have no extension, so the pattern keeps them from readFileSync. Sorting makes the
// hash independent of the order in which the folders are listed.
for (const file of ['package-lock.json', 'tools/sounds.ts', ...files.filter(name => /^(?!.*node_modules).*\.\w+$/.test(name)).sort()])
  hash.update(file).update(readFileSync(file))
const sources = hash.digest('hex')

const complete = cache.sources === sources && Object.keys(cache.made).every(id => existsSync(fileOf(id)))
const changed = complete ? 0 : await build()
const entries = Object.values(cache.made)
  .sort((a, b) => a.id.toLowerCase().localeCompare(b.id.toLowerCase(), 'en'))
  .map(({ id, loop }) => ({ src: `sounds/${id}.mp3`, id, loop }))
putIntoManifest('sound_manifest', entries)
console.log(`${changed} sounds made`)

async function build(): Promise<number> {
  const ids = (await import('../sound/index')).sounds.map(({ id }) => id)
  for (const folder of [soundFolder, '.cache']) mkdirSync(folder, { recursive: true })
  // Saves during the build thus hold no source hash: an interrupted run does not pass for
  // complete, yet keeps the stamps of what it finished.
  cache.sources = undefined
  // An entry without its file goes too, so the worker gets no stamp for it and makes the sound
  // again.
  cache.made = Object.fromEntries(Object.entries(cache.made).filter(([id]) => ids.includes(id) && existsSync(fileOf(id))))
  for (const file of readdirSync(soundFolder)) if (!cache.made[file.replace('.mp3', '')]) rmSync(`${soundFolder}/${file}`)

  // Music takes longest: it stands last in the list and goes first.
  const waiting = [...ids]
  let [ready, changed] = [0, 0]
  const progress = setInterval(() => console.log(`${ready} of ${ids.length} sounds are ready`), 5000)
  const work = () => {
    const worker = fork(new URL('./sounds/worker.ts', import.meta.url))
    const next = () => {
      const id = waiting.pop()
      // Once no id is left, closing the channel lets the worker exit, which settles the promise
      // below.
      if (id) worker.send({ id, file: fileOf(id), stamp: cache.made[id]?.stamp } satisfies Task)
      else worker.disconnect()
    }
    worker.on('message', (made: Made) => {
      ready++
      // On an equal stamp the worker made nothing and its answer lacks the loop, so the cached
      // entry must stay.
      if (made.stamp !== cache.made[made.id]?.stamp) {
        changed++
        cache.made[made.id] = made
        save()
      }
      next()
    })
    next()
    return new Promise<void>((resolve, reject) => {
      worker.on('exit', code => (code === 0 ? resolve() : reject(new Error('a sound could not be made'))))
    })
  }
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), ids.length) }, work))
  clearInterval(progress)

  cache.sources = sources
  save()
  return changed
}
