/*
 * Records the lines named on the command line and stores for each its sound, its words and its lip
 * movements. The names are checked first, then the packages are installed and the model is loaded,
 * and then the lines are spoken one after another. Each is stored before the next begins, so a
 * failure keeps those already done.
 */
import { execSync } from 'node:child_process'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { sampleRate } from '../signal'
import { type Line, voices } from '../voices'
import { type Speaker, speak } from './speaker'
import { readTakes, writeTakes } from './takes'

/** Speaks lines of voices.ts anew: `npm run record -- Backyard`. */

const recordings = 'sound/recordings'
const lipsFile = `${recordings}/lips.json`

/**
 * Returns `never`, so that after `??` the values below count as present.
 */
function refuse(reason: string): never {
  console.error(reason)
  process.exit(1)
}

const lines = (Object.entries(voices) as [Speaker, readonly Line[]][]).flatMap(([who, said]) => said.map(line => ({ who, line })))
const folder = process.env.VOICE_MODEL ?? refuse('VOICE_MODEL has to name the folder of the voices: see sound/recorder/README.md')
const ids = process.argv.slice(2)
if (!ids.length) refuse('Name the lines, such as: npm run record -- Backyard')
const wanted = ids.map(id => lines.find(({ line }) => line[0] === id) ?? refuse(`sound/voices.ts has no line ${id}`))

// These packages are large, and nothing else needs them.
execSync('npm install', { cwd: import.meta.dirname, stdio: 'inherit' })
/**
 * Imported only here, because an import at the top would look for the packages before they are
 * installed.
 */
const { kokoro } = await import('./kokoro')
const { soundsOf } = await import('./pronunciation')
const { flac } = await import('./flac')

try {
  const model = await kokoro(folder)
  for (const { who, line } of wanted) {
    const [id, text, tone, most] = line
    const words = text.replaceAll('\n', ' ')
    // Read anew for each line, so that it includes what the line before has written.
    const takes = readTakes()
    const last = takes.get(id)
    // Somebody may have corrected the sounds of these words.
    const sounds = (last?.words === words && last.sounds) || (await soundsOf(words, tone))
    process.stdout.write(`${id}: ${sounds} `)
    const { wave, lips } = await speak(model, who, tone, sounds, most)

    // Old files go whatever their ending, since `recorded` refuses two for one name. This comes
    // after `speak`, so a line that does not fit its time keeps its old recording.
    for (const file of readdirSync(recordings)) if (file.startsWith(`${id}.`)) rmSync(`${recordings}/${file}`)
    writeFileSync(`${recordings}/${id}.flac`, await flac(wave))
    writeTakes(alphabetically([...takes.set(id, { words, sounds })]))
    // The new row comes last and so replaces an older one of the same name.
    const allLips = alphabetically(Object.entries({ ...JSON.parse(readFileSync(lipsFile, 'utf8')), [id]: lips }))
    writeFileSync(lipsFile, `${JSON.stringify(Object.fromEntries(allLips), null, 2)}\n`)
    console.log(`${(wave.length / sampleRate).toFixed(2)} of ${most} seconds`)
  }
} catch (error) {
  refuse((error as Error).message)
}

function alphabetically<Value>(rows: [id: string, value: Value][]) {
  return rows.sort(([a], [b]) => a.toLowerCase().localeCompare(b.toLowerCase(), 'en'))
}
