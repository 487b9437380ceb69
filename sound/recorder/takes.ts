import { createHash } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'

/** What a recording says. */
interface Take {
  words: string
  /** As the voices read these words; empty, if the table only has the sounds of other words. */
  sounds: string
}

const file = 'sound/recordings/takes.tsv'

/** Tells for which words the sounds of a row were made, since somebody may change the words by hand. */
const stampOf = (words: string) => createHash('sha256').update(words).digest('hex').slice(0, 8)

export function readTakes() {
  const rows = readFileSync(file, 'utf8').trim().split('\n').slice(1)
  return new Map<string, Take>(
    rows.map(row => {
      const [id, words, sounds, stamp] = row.split('\t') as [string, string, string, string]
      return [id, { words, sounds: stamp === stampOf(words) ? sounds : '' }]
    }),
  )
}

export function writeTakes(takes: [id: string, take: Take][]) {
  const rows = takes.map(([id, { words, sounds }]) => [id, words, sounds, stampOf(words)])
  writeFileSync(file, `${[['id', 'words', 'sounds', 'stamp'], ...rows].map(row => row.join('\t')).join('\n')}\n`)
}
