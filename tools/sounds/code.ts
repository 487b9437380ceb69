import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** The text of modules and of all that they import. Of a package it is the package.json, which names the version. */
export function codeOf(...files: readonly string[]): string {
  const texts = new Map<string, string>()
  const read = (file: string) => {
    if (texts.has(file)) return
    const text = readFileSync(file, 'utf8')
    texts.set(file, text)
    for (const [, name] of text.matchAll(/ from '(.+)'$/gm))
      if (name!.startsWith('.')) read(`${join(dirname(file), name!)}.ts`)
      else if (!name!.startsWith('node:')) read(`node_modules/${name}/package.json`)
  }
  files.forEach(read)
  return [...texts.values()].join()
}
