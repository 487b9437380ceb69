// npm run bench: how long a tick of a full stage takes, next to a bare loop that draws everything anew.
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { createServer } from 'vite'
import { chromiumSandbox, findChromium, quiet } from './chromium'
import { root } from './pictures/table'

const server = await createServer({
  configFile: false,
  root: fileURLToPath(new URL('bench', import.meta.url)),
  publicDir: `${root}www`,
  server: {
    fs: { allow: [root] },
    hmr: false,
    watch: null,
    // Only an isolated page gets a fine clock.
    headers: { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' },
  },
  logLevel: 'error',
})
await server.listen()
const browser = await chromium.launch({ executablePath: findChromium(), chromiumSandbox, args: ['--enable-precise-memory-info', ...quiet] })
const page = await browser.newPage({ deviceScaleFactor: 2 })
page.on('pageerror', error => console.error(error))
await page.goto(`${server.resolvedUrls!.local[0]}bench.html`)
await page.waitForFunction('window.scenes')
for (const scene of (await page.evaluate('scenes')) as string[]) {
  const result = (await page.evaluate(`bench(${JSON.stringify(scene)})`)) as Record<string, number>
  const ms = (value: number | undefined) => `${value!.toFixed(3)} ms`
  console.log(`${scene}: ${result.commands} commands`)
  console.log(
    `  a tick: advance ${ms(result.advance)}, draw ${ms(result.draw)}; bare loop ${ms(result.limit)}; ratio ${result.ratio!.toFixed(2)}`,
  )
  console.log(`  hit test ${ms(result.hit)}, build ${ms(result.buildTime)}, memory ${Math.round(result.held!)} KiB`)
}
await browser.close()
await server.close()
