// Finds the browser and serves the built page, once for all tests.
import { execFileSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import { preview } from 'vite'
import type { TestProject } from 'vitest/node'

declare module 'vitest' {
  interface ProvidedContext {
    chromium: string
    site: string
  }
}

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  const files = ['chromium', 'chromium-browser', 'google-chrome'].flatMap(name => folders.map(folder => join(folder, name)))
  return files.find(file => {
    try {
      accessSync(file, constants.X_OK)
      return true
    } catch {
      return false
    }
  })
}

/** On Debian as root it can be had at once. */
function installChromium() {
  try {
    if (process.getuid?.() !== 0) return
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' })
    execFileSync('apt-get', ['install', '-yqq', '--no-install-recommends', 'chromium'], { stdio: 'ignore' })
  } catch {}
}

export default async function setup({ provide }: TestProject) {
  let chromium = findChromium()
  if (!chromium) {
    installChromium()
    chromium = findChromium()
  }
  if (!chromium) throw new Error('The browser tests need Chromium: install the package "chromium", or name a browser in CHROMIUM.')
  provide('chromium', chromium)

  const server = await preview({ preview: { port: 0, strictPort: false }, logLevel: 'silent' })
  provide('site', server.resolvedUrls!.local[0]!)
  return () => server.close()
}
