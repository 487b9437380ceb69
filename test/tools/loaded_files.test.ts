import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { stampedManifest } from '../../tools/loaded_files'

test('an update changes the addresses of the manifest and of the files that are new, and no other', () => {
  const folder = mkdtempSync(join(tmpdir(), 'www-'))
  writeFileSync(join(folder, 'manifest.json'), '{"image_manifest":[{"src":"kite.png"}],"sound_manifest":[{"src":"hello.mp3"}]}')
  writeFileSync(join(folder, 'kite.png'), 'a kite')
  const [old, same, updated] = ['hello', 'hello', 'good day'].map(voice => {
    writeFileSync(join(folder, 'hello.mp3'), voice)
    const { manifest, version } = stampedManifest(folder)
    const { image_manifest, sound_manifest } = JSON.parse(manifest)
    return { manifest: version, kite: image_manifest[0].version, hello: sound_manifest[0].version }
  })
  rmSync(folder, { recursive: true })
  expect(same).toEqual(old)
  expect(updated!.kite).toBe(old!.kite)
  expect(updated!.hello).not.toBe(old!.hello)
  expect(updated!.manifest).not.toBe(old!.manifest)
})
