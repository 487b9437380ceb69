// The start of the page, on good lines and bad ones.
import { readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { Page, Route } from 'playwright-core'
import { expect, inject, test } from 'vitest'
import { isPlaying, isSeen, press, useBrowser, visit } from './browser'

useBrowser()

test('with 20 files on their way the next one waits; the screen writes each per cent once, up to the welcome screen', async () => {
  // Collects requests that are left without an answer. As none of them ends, their number shows
  // how many files the page fetches at a time; the 300 ms after the twentieth give a twenty-first
  // the chance to turn up and fail the test.
  const held: Route[] = []
  const page = await visit({
    before: async page => {
      await page.route(/images|sounds/, route => void held.push(route))
      await page.addInitScript(() => {
        const texts: string[] = []
        Object.assign(window, { texts })
        // A write that replaces the text node adds one entry, so a per cent that is written twice
        // would lengthen the list. The observer has to be there before the page is read, or it
        // would miss the first text.
        new MutationObserver(changes => {
          for (const { target, addedNodes } of changes)
            if ((target as Element).id === 'progress_count') texts.push(addedNodes[0]!.textContent!)
        }).observe(document, { subtree: true, childList: true })
      })
    },
  })
  await expect.poll(() => held.length).toBe(20)
  await page.waitForTimeout(300)
  expect(held).toHaveLength(20)
  for (const route of held) expect(route.request().url()).toMatch(/\?v=\w{8}$/)
  expect(await page.evaluate(() => document.getAnimations().length)).toBe(0)
  await page.unrouteAll()
  await isPlaying(page)
  const texts = await page.evaluate(() => (window as unknown as { texts: string[] }).texts)
  expect(texts).toEqual(['Loading...', ...Array.from({ length: 101 }, (_, i) => `${i}%`)])
})

/** Serves the page under a policy that allows nothing inline. */
const strictly = (page: Page) =>
  page.route(
    ({ pathname }) => pathname === '/',
    async route =>
      route.fulfill({
        response: await route.fetch(),
        headers: { 'content-type': 'text/html', 'content-security-policy': "default-src 'self'" },
      }),
  )

test.each([
  ['its manifest', /manifest\.json/],
  ['its first script', /index.*\.js/],
  ["the game's script", /Ocuvel.*\.js/],
  ['its style sheet', /\.css/],
  ['many of its pictures', /images/],
])('without %s the page offers to try again and nothing else, also under a strict policy', async (_, files) => {
  const page = await visit({ before: page => Promise.all([strictly(page), page.route(files, route => route.abort())]) })
  const again = page.getByRole('link', { name: 'Try again' })
  await again.waitFor()
  expect(await isSeen(page, 'tap')).toBe(false)
  // Only the route that breaks the files goes. The strict policy stays, so the second attempt has
  // to succeed under it as well.
  await page.unroute(files)
  await again.click()
  await isPlaying(page)
})

test('"Try again" asks the server each time, also where the browser may keep the page', async () => {
  let visits = 0
  // Only the address itself is answered; scripts, styles and pictures get a 404, so each visit
  // ends at the link again. The page may be kept for a day (86,400 seconds), so the count rises
  // only if the link goes past the browser's cache: the visit makes it 1, the two clicks 2 and 3.
  const server = createServer(({ url }, response) => {
    if (url !== '/') return response.writeHead(404).end()
    visits++
    response.writeHead(200, { 'content-type': 'text/html', 'cache-control': 'max-age=86400' }).end(readFileSync('dist/index.html'))
  }).listen()
  const page = await visit({ baseURL: `http://localhost:${(server.address() as AddressInfo).port}` })
  for (const visit of [2, 3]) {
    await page.getByRole('link', { name: 'Try again' }).click()
    await expect.poll(() => visits).toBe(visit)
  }
  server.close()
})

test.each([
  ['damaged', 200],
  ['as a refusal', 429],
])('a file that arrives %s is replaced, also for the next visit, though the browser may keep it for ever', async (_, status) => {
  const asked: string[] = []
  const server = createServer(async ({ url }, response) => {
    const file = await fetch(new URL(url!, inject('site')))
    // An address, its query included, is spoilt at its first request only; the second request for
    // the same one gets the real file. Look-up and entry follow each other without an await
    // between them, so two requests at the same time cannot both count as the first.
    const isDamaged = /index|css|manifest|Ocuvel|fredoka|_22\.png|WelcomeSound/.test(url!) && !asked.includes(url!)
    asked.push(url!)
    // A year for everything but the page itself: a spoilt copy would still be in the browser's
    // cache at the next visit, unless it was replaced there.
    const headers = { 'content-type': file.headers.get('content-type')!, 'cache-control': url === '/' ? 'no-cache' : 'max-age=31536000' }
    response.writeHead(isDamaged ? status : 200, headers).end(isDamaged ? '{"half' : Buffer.from(await file.arrayBuffer()))
  }).listen()
  const page = await visit({ baseURL: `http://localhost:${(server.address() as AddressInfo).port}` })
  // That a sound is damaged shows when it is decoded.
  const renewed = page.waitForEvent('requestfinished', file => file.resourceType() === 'fetch' && file.url().includes('WelcomeSound'))
  await page.getByRole('link', { name: 'Try again' }).click()
  await isPlaying(page)
  await renewed
  // Emptied in place, as the server goes on reading the same array. From here on a listed file
  // would be spoilt again if the page asked for it, but the second visit is expected to ask for
  // nothing but the page and its settings.
  asked.length = 0
  await page.goto('')
  await isPlaying(page)
  expect(asked).toEqual(['/', expect.stringContaining('settings.json')])
  server.close()
})

test.each([
  ['manifest', /manifest/],
  ["game's script", /Ocuvel/],
])('a server that is too busy for the %s is asked until it has time', async (_, file) => {
  let refusals = 0
  const page = await visit({
    before: async page => {
      await page.clock.install()
      // The status alternates: the counts 0, 2 and 4 give 429, and 1, 3 and 5 give 429 + 74 = 503.
      // The seventh request goes through.
      await page.route(file, route => (refusals < 6 ? route.fulfill({ status: 429 + 74 * (refusals++ % 2) }) : route.continue()))
    },
  })
  for (let i = 1; i <= 6; i++) {
    // The refusal must have come before the clock jumps: a jump that is made before the page has
    // set its timer would not shorten the wait.
    await expect.poll(() => refusals).toBe(i)
    await page.clock.fastForward(5000)
  }
  await isPlaying(page)
})

test('a sound that the server goes on refusing delays the start by ten seconds, and may come later', async () => {
  const page = await visit({
    before: async page => {
      await page.clock.install()
      await page.route(/ClickSound/, route => route.fulfill({ status: 503, headers: { 'Retry-After': '3600' } }))
    },
  })
  await page.getByText('99%').waitFor()
  const now = () => page.evaluate(() => performance.now())
  const others = await now()
  await page.clock.fastForward(10_000)
  await isPlaying(page)
  // The installed clock counts the jump of 10 seconds and the real time that passes around it; the
  // rest up to 50 is room for a slow machine.
  expect((await now()) - others).toBeLessThan(50_000)
  await page.unroute(/ClickSound/)
  const late = page.waitForResponse(/ClickSound/)
  await page.clock.fastForward(80_000)
  expect((await late).status()).toBe(200)
})

test('a style sheet that comes after the first script is waited for', async () => {
  const page = await visit({
    before: async page => {
      // Chromium holds scripts back for a sheet, but not for one that is meant for the printer.
      await page.route(
        ({ pathname }) => pathname === '/',
        async route => {
          const response = await route.fetch()
          const late = `rel="stylesheet" media="print" onload="this.media = 'all'"`
          return route.fulfill({ response, body: (await response.text()).replace('rel="stylesheet"', late) })
        },
      )
      // The sheet is held until a script has marked the document as `begun`, so it is late in
      // every run and not by chance.
      await page.route(/\.css/, async route => {
        await page.waitForFunction(() => document.documentElement.classList.contains('begun'))
        return route.continue()
      })
    },
  })
  await isPlaying(page)
  expect(await isSeen(page, 'failure')).toBe(false)
})

/** Opens the page, makes sure that it can be played, and tells what it has written to the console as errors of its own. */
async function errorsOfAStart(before: (page: Page) => Promise<unknown>) {
  const errors: string[] = []
  const page = await visit({
    query: '?step',
    // What the browser itself reports, such as a file that did not load, comes without arguments
    // and is left out; only what is passed to the console by a script counts. `page.on` returns
    // the page, which goes straight on to `before`.
    before: page =>
      before(page.on('console', message => message.type() === 'error' && message.args().length && errors.push(message.text()))),
  })
  await page.waitForFunction(() => window.stepper)
  await press(page, 'BtnPlay')
  expect(await page.evaluate(() => window.stepper!.state.currentScreen!.name)).toBe('LevelInstruction')
  return errors.join('\n')
}

test('a line that is down for a moment, and files that come with an error or not at all the first time, cost nothing', async () => {
  const asked = new Set<string>()
  const served = new Set<string>()
  let downSince = 0
  const errors = await errorsOfAStart(page =>
    page.route(/json|fredoka|sounds|images/, route => {
      const file = route.request().url()
      const isFirst = !asked.has(file)
      asked.add(file)
      if (isFirst && /manifest/.test(file)) return route.abort()
      // Never answered: the page has to give up on these requests by itself and ask again.
      if (isFirst && /settings|fredoka|ClickSound|_22\.png/.test(file)) return
      if (isFirst && /WelcomeSound/.test(file)) return route.fulfill({ status: 500, body: 'Sorry' })
      // The line goes down once, when more than 200 different files have been asked for, and for
      // 1.5 seconds. Until then `downSince` is 0, and the comparison below is false for any
      // present time.
      if (asked.size > 200) downSince ||= Date.now()
      if (Date.now() < downSince + 1500) return route.abort()
      served.add(file)
      return route.continue()
    }),
  )
  expect(errors).toBe('')
  expect(served).toEqual(asked)
})

test('a browser that lacks the newer methods of the language is lent them', async () => {
  const errors = await errorsOfAStart(page =>
    page.addInitScript(() => {
      for (const method of ['at', 'findLast']) Reflect.deleteProperty(Array.prototype, method)
      Reflect.deleteProperty(String.prototype, 'matchAll')
      Reflect.deleteProperty(Object, 'fromEntries')
    }),
  )
  expect(errors).toBe('')
})

test('without settings, Web Audio and a few files the game is played all the same, and the console tells why', async () => {
  let askedForSettings = 0
  const errors = await errorsOfAStart(async page => {
    await page.route(/settings/, route => {
      askedForSettings++
      return route.fulfill({ status: 404 })
    })
    await page.route(/fredoka|ClickSound|_22\.png/, route => route.abort())
    await page.addInitScript('delete window.AudioContext')
  })
  expect(askedForSettings).toBe(1)
  for (const cause of ['settings.json did not load', 'No sound', 'fredoka', 'ClickSound', '_22.png']) expect(errors).toContain(cause)
})

test('a sound that cannot be decoded once is heard the next time', async () => {
  const page = await visit({
    query: '?step',
    before: page =>
      page.addInitScript(() => {
        const { decodeAudioData } = AudioContext.prototype
        AudioContext.prototype.decodeAudioData = async file => {
          // As a browser does, this takes the file away.
          new MessageChannel().port1.postMessage(null, [file])
          throw new Error('no memory')
        }
        const { start } = AudioBufferSourceNode.prototype
        AudioBufferSourceNode.prototype.start = function () {
          document.title = 'heard'
          start.call(this)
        }
        Object.assign(window, { relieve: () => Object.assign(AudioContext.prototype, { decodeAudioData }) })
      }),
  })
  await page.waitForFunction(() => window.stepper)
  // With the network gone and the first buffer taken away, the later decoding can only use what
  // the browser still has.
  await page.context().setOffline(true)
  await press(page, 'BtnSetting')
  await page.evaluate('relieve()')
  // On a busy machine the audio may not run yet, and the first click is dropped.
  const title = async () => {
    await press(page, 'BtnSetting')
    return page.title()
  }
  await expect.poll(title).toBe('heard')
})
