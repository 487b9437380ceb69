// The built page in a real browser.
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, inject } from 'vitest'
import type { Point } from '../../src/stage/symbol'
import { chromiumSandbox, quiet } from '../../tools/chromium'

const flags = [
  ...quiet,
  '--disable-gpu',
  // As in a plain browser.
  '--autoplay-policy=document-user-activation-required',
]

let browser: Browser

export function useBrowser() {
  beforeAll(async () => {
    browser = await chromium.launch({ executablePath: inject('chromium'), chromiumSandbox, args: flags })
  })
  afterEach(() => Promise.all(browser.contexts().map(context => context.close())))
  afterAll(() => browser.close())
}

export interface Visit extends BrowserContextOptions {
  /** What comes behind the address. */
  query?: string
  /** Runs before the page is opened. */
  before?(page: Page): Promise<unknown>
}

/** Opens the page in a window of its own, which closes after the test. */
export async function visit({ query = '', before, ...options }: Visit = {}) {
  const context = await browser.newContext({ viewport: { width: 1000, height: 600 }, baseURL: inject('site'), ...options })
  context.setDefaultTimeout(180_000)
  const page = await context.newPage()
  await before?.(page)
  await page.goto(query, { waitUntil: 'domcontentloaded' })
  return page
}

export const phone: Visit = {
  viewport: { width: 800, height: 360 },
  isMobile: true,
  hasTouch: true,
  userAgent: 'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/126.0 Mobile Safari/537.36',
}

/** As Safari, and every browser of an iPhone or iPad. */
export const asSafari = (page: Page) => page.addInitScript('window.GestureEvent = class {}')

export const isPlaying = (page: Page) => page.waitForFunction(() => !document.documentElement.classList.contains('loading'))
export const isSeen = (page: Page, id: string) => page.locator(`#${id}`).isVisible()

/** From the stage to the window. */
export const inWindow = (page: Page, point: Point) =>
  page.evaluate(([x, y]) => {
    const canvas = document.querySelector('canvas')!.getBoundingClientRect()
    return [canvas.x + (x * canvas.width) / 800, canvas.y + (y * canvas.height) / 480] as const
  }, point)

/** Presses a part of the stepped game with the mouse, on a phone with a finger, and lets its answer come. */
export async function press(page: Page, part: string) {
  await page.waitForFunction(() => window.stepper)
  const point = await page.evaluate(path => {
    window.stepper!.ticks(2)
    return window.stepper!.hits(path)
  }, part)
  if (!point) throw new Error(`"${part}" cannot be pressed`)
  const place = await inWindow(page, point)
  const hasTouch = await page.evaluate(() => navigator.maxTouchPoints > 0)
  await (hasTouch ? page.touchscreen.tap(...place) : page.mouse.click(...place))
  await page.evaluate(() => window.stepper!.ticks(10))
}

/** Brings fingers to the glass, by their numbers, and moves them. An end lifts those that it names; without any, all. */
export async function touchOf(page: Page) {
  const session = await page.context().newCDPSession(page)
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', fingers: Readonly<Record<number, Point>> = {}) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: Object.entries(fingers).map(([id, [x, y]]) => ({ x, y, id: Number(id) })),
    })
}

/** Afterwards the pause takes the second tap of a double tap for half a second, in real time. This ends that at once. */
export async function endPause(page: Page) {
  await page.locator('#tap').click()
  await page.locator('#blackpatch').evaluate(patch => {
    for (const transition of patch.getAnimations()) transition.finish()
  })
}

/** Tells the page what an app around it would tell. */
export const send = (page: Page, ...events: string[]) =>
  page.evaluate(names => {
    for (const name of names) document.dispatchEvent(new Event(name))
  }, events)

/** Turns the device, and waits until the page has noticed. */
export const turn = async (page: Page, width: number, height: number) => {
  await page.setViewportSize({ width, height })
  await page.waitForFunction(upright => document.documentElement.classList.contains('upright') === upright, height > width)
}
