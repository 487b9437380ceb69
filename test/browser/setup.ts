// Finds the browser and serves the built page, once for all tests.
import { execFileSync } from 'node:child_process'
import { preview } from 'vite'
import type { TestProject } from 'vitest/node'
import { findChromium } from '../../tools/chromium'

declare module 'vitest' {
  interface ProvidedContext {
    chromium: string
    site: string
  }
}

/** On Debian as root it can be had at once. */
function installChromium() {
  try {
    if (process.getuid?.() !== 0) return
    console.log('No Chromium found: installing the package "chromium" for the browser tests.')
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' })
    execFileSync('apt-get', ['install', '-yqq', '--no-install-recommends', 'chromium'], { stdio: 'ignore' })
  } catch {}
}

export default async function setup({ provide, config }: TestProject) {
  let chromium = findChromium()
  if (!chromium) {
    installChromium()
    chromium = findChromium()
  }
  if (!chromium) {
    // No name fits this: these tests are skipped, all others run, and the whole does not count as passed.
    config.testNamePattern = /(?!)/
    return () => {
      console.error('The browser tests need Chromium: install the package "chromium", or name a browser in CHROMIUM.')
      process.exitCode = 1
    }
  }
  provide('chromium', chromium)

  const server = await preview({ preview: { port: 0, strictPort: false }, logLevel: 'silent' })
  provide('site', server.resolvedUrls!.local[0]!)
  return () => server.close()
}
