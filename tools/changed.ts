// npm run changed [-- REVISION]
// The symbols that look otherwise than they did at the last commit, or where this branch left the revision.
// It compares what stands where on every frame, but not the pictures themselves: for those see `git diff art`.
import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Library } from '../src/stage/symbol'
import { library } from '../src/symbol_library'
import { differences } from './changed/differences'

const git = (...words: string[]) => execFileSync('git', words, { maxBuffer: 1 << 28 })

async function libraryAt(commit: string): Promise<Library> {
  const folder = mkdtempSync(join(tmpdir(), 'library-'))
  try {
    execFileSync('tar', ['-x', '-C', folder], { input: git('archive', commit) })
    return (await import(pathToFileURL(join(folder, 'src/symbol_library/index.ts')).href)).library
  } finally {
    rmSync(folder, { recursive: true })
  }
}

const commit = String(git('merge-base', 'HEAD', process.argv[2] ?? 'HEAD')).trim()
const before = await libraryAt(commit)
const changed = differences(before, library)
const added = Object.keys(library).filter(symbol => !before[symbol])

for (const [symbol, difference] of changed) console.log(`${symbol}: ${difference}`)
console.log(
  `Since ${commit.slice(0, 7)}: ${changed.size} of ${Object.keys(before).length} symbols look otherwise, ${added.length} are new.`,
)
