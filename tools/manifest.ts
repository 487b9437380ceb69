import { existsSync, readFileSync, writeFileSync } from 'node:fs'

const file = new URL('../www/manifest.json', import.meta.url)

/** Puts a list of files into the manifest that the page loads, beside the other one. */
export function putIntoManifest(list: 'image_manifest' | 'sound_manifest', files: object[]) {
  const lists = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { image_manifest: [], sound_manifest: [] }
  writeFileSync(file, JSON.stringify({ ...lists, [list]: files }))
}
