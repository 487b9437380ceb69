import { fork } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'

/** Builds every sound under sound/ into www/sounds, with a manifest. Does nothing when no source has changed since the last time. */

interface Entry {
  src: string
  id: string
  /** Seconds between which a sound that repeats must go round. */
  loop?: [start: number, end: number]
}

const FOLDER = 'www/sounds'
const MANIFEST = `${FOLDER}/manifest.json`
const STAMP = '.cache/sounds'

const sources = [
  'tools/sounds.ts',
  ...['sound', 'tools/sounds'].flatMap(folder => readdirSync(folder, { recursive: true }).map(file => `${folder}/${file}`)),
]
const stamp = createHash('sha256')
for (const file of sources.filter(name => name.endsWith('.ts')).sort()) stamp.update(file).update(readFileSync(file))
const state = stamp.digest('hex')

const fresh = () =>
  existsSync(STAMP) &&
  readFileSync(STAMP, 'utf8') === state &&
  existsSync(MANIFEST) &&
  JSON.parse(readFileSync(MANIFEST, 'utf8')).every(({ src }: Entry) => existsSync(`www/${src}`))

if (!fresh()) await build()

async function build(): Promise<void> {
  const { sounds } = await import('../sound/index')
  rmSync(FOLDER, { recursive: true, force: true })
  mkdirSync(FOLDER, { recursive: true })
  mkdirSync('.cache', { recursive: true })
  // Music takes longest: it stands last in the list and goes first.
  const waiting = sounds.map((_, index) => index)
  const entries: Entry[] = []
  await Promise.all(
    Array.from({ length: availableParallelism() }, () => {
      const worker = fork(new URL('./sounds/worker.ts', import.meta.url))
      return new Promise<void>((resolve, reject) => {
        const next = () => {
          const index = waiting.pop()
          if (index === undefined) worker.disconnect()
          else worker.send({ index, folder: FOLDER })
        }
        worker.on('message', (entry: Entry) => {
          entries.push(entry)
          next()
        })
        worker.on('exit', code => (code === 0 ? resolve() : reject(new Error('a sound could not be made'))))
        next()
      })
    }),
  )
  entries.sort((a, b) => a.id.toLowerCase().localeCompare(b.id.toLowerCase(), 'en'))
  writeFileSync(MANIFEST, `${JSON.stringify(entries, null, 1)}\n`)
  writeFileSync(STAMP, state)
  console.log(`${entries.length} sounds made`)
}
