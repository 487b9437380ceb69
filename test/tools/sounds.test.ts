import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { resolve } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'

const list = `import { perform } from './score'
const sound = (id: string, hertz: number) => ({ id, kind: 'effect', loop: false, level: 0, most: 1, make: async () => perform(hertz) })
export const sounds = [
  sound('low', 200),
  sound('high', 400),
  { ...sound('tune', 800), score: 'c d e' },
]
`
const score = `import { wave } from './signal'
export const perform = (hertz: number) => [wave(0.2, t => Math.sin(6 * hertz * t))]
`

test('only what has changed is made', () => {
  const folder = mkdtempSync(`${tmpdir()}/sounds-`)
  onTestFinished(() => rmSync(folder, { recursive: true }))
  for (const path of [
    'package-lock.json',
    'package.json',
    'tools/manifest.ts',
    'tools/sounds.ts',
    'tools/sounds',
    'sound/master.ts',
    'sound/loudness.ts',
    'sound/signal.ts',
    'sound/audio_file.ts',
  ])
    cpSync(path, `${folder}/${path}`, { recursive: true })
  symlinkSync(resolve('node_modules'), `${folder}/node_modules`)
  writeFileSync(`${folder}/sound/index.ts`, list)
  writeFileSync(`${folder}/sound/score.ts`, score)

  const change = (file: string, from: string, to: string) => () =>
    writeFileSync(`${folder}/${file}`, readFileSync(`${folder}/${file}`, 'utf8').replace(from, to))
  const steps: [what: string, made: number, act?: () => void][] = [
    ['all at first', 3],
    ['nothing the second time', 0],
    ['a changed sound', 1, change('sound/index.ts', "'low', 200", "'low', 210")],
    ['a tune with another score', 1, change('sound/index.ts', 'c d e', 'e d c')],
    ['tunes that are played in another way', 1, change('sound/score.ts', '0.2', '0.20')],
    ['all if they become louder', 3, change('sound/master.ts', 'effect: ', 'effect: 1 + ')],
    ['a lost file', 1, () => rmSync(`${folder}/www/sounds/low.mp3`)],
    ['nothing for one that is gone', 0, change('sound/index.ts', "  sound('high', 400),\n", '')],
  ]
  for (const [what, made, act] of steps) {
    act?.()
    const said = execFileSync('node', ['--import', 'tsx', 'tools/sounds.ts'], { cwd: folder, encoding: 'utf8' })
    expect(said, what).toContain(`${made} sounds made`)
  }
  expect(readdirSync(`${folder}/www/sounds`)).toEqual(['low.mp3', 'tune.mp3'])
  const { sound_manifest }: { sound_manifest: { id: string }[] } = JSON.parse(readFileSync(`${folder}/www/manifest.json`, 'utf8'))
  expect(sound_manifest.map(({ id }) => id)).toEqual(['low', 'tune'])
})
