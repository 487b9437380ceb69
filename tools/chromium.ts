// The browser for tests and measurements: one that the machine has, or the one that CHROMIUM names.
import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'

export function findChromium() {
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

/** Chromium's own protection does not work for root. */
export const chromiumSandbox = process.getuid?.() !== 0

/** Nothing but the page itself uses the network. */
export const quiet = ['--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync']
