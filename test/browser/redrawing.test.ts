/*
 * Checks what really stands on the game's canvas, pixel by pixel or by its size. The first two
 * tests play to a scene and let leftOver compare the canvas as drawn bit by bit with the same
 * moment drawn afresh, where 0 means no difference. They step the game themselves, so no time
 * passes between the two pictures. The last two spoil the canvas or slow the page down, and wait
 * for the game to recover by itself.
 */
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { expect, test } from 'vitest'
import { valuesApart } from '../pixels'
import { asSafari, press, useBrowser, visit } from './browser'

useBrowser()

/** Draws tick after tick, then empties the canvas and has it drawn whole; tells how far the two differ. */
async function leftOver(page: Page, ticks: number) {
  const files = await page.evaluate(ticks => {
    const canvas = document.querySelector('canvas')!
    for (let tick = 0; tick < ticks; tick++) window.stepper!.ticks(1)
    const patched = canvas.toDataURL()
    // Setting the width clears a canvas even when the value stays the same. The call with 0 ticks
    // then draws the same moment again.
    canvas.width += 0
    window.stepper!.ticks(0)
    return [patched, canvas.toDataURL()]
  }, ticks)
  const [patched, whole] = await Promise.all(
    files.map(async file => {
      const image = sharp(Buffer.from(file.split(',')[1]!, 'base64'))
      // Forcing an alpha channel gives both pictures four values per pixel, so they can be
      // compared value by value.
      const { data, info } = await image.ensureAlpha().raw().toBuffer({ resolveWithObject: true })
      return { data, width: info.width }
    }),
  )
  return valuesApart(patched!, whole!)
}

test('at an odd scale, drawing only what has changed leaves no seam and no trace', async () => {
  // 811 × 1.7 is 1378.7 and 397 × 1.7 is 674.9, so edges fall between whole pixels, where seams
  // would show.
  const page = await visit({ query: '?step', viewport: { width: 811, height: 397 }, deviceScaleFactor: 1.7 })
  await press(page, 'BtnSetting')
  expect(await leftOver(page, 30), 'welcome').toBe(0)
  await press(page, 'BtnPlay')
  expect(await leftOver(page, 30), 'briefing').toBe(0)
  // Nuvi wants to swing: the thin ropes in the bubble show the least difference.
  await page.evaluate(() => window.stepper!.seed(1))
  await press(page, 'BtnStart')
  expect(await leftOver(page, 150), 'garden').toBe(0)
  await page.evaluate(() => window.stepper!.part('tornadoMc').play())
  expect(await leftOver(page, 95), 'the whirl comes').toBe(0)
})

test('a picture that comes late is also seen in what was drawn before', async () => {
  let isBusy = true
  const pupil = /images\/_01\./
  const page = await visit({
    query: '?step',
    // The flag is read at each request, so the picture fails until the test clears it.
    before: page => page.route(pupil, route => (isBusy ? route.fulfill({ status: 429 }) : route.continue())),
  })
  await press(page, 'BtnPlay')
  await press(page, 'BtnStart')
  await page.evaluate(() => window.stepper!.ticks(60))
  isBusy = false
  // Nothing is pressed here: the page has to ask for the picture again on its own.
  await page.waitForEvent('requestfinished', file => pupil.test(file.url()) && file.resourceType() === 'image')
  expect(await leftOver(page, 45)).toBe(0)
})

test('an iPhone that has emptied its canvases and decoded pictures behind another app shows the whole scene again', async () => {
  const page = await visit({
    query: '?step',
    before: async page => {
      await asSafari(page)
      // Every decoded picture is a blank canvas from the start, so a scene drawn from these would
      // stay full of holes.
      await page.addInitScript(() => Object.assign(window, { createImageBitmap: async () => document.createElement('canvas') }))
    },
  })
  await press(page, 'BtnPlay')
  const canvas = page.locator('canvas')
  await canvas.evaluate((canvas: HTMLCanvasElement) => {
    canvas.getContext('2d')!.clearRect(0, 0, canvas.width, canvas.height)
    document.dispatchEvent(new Event('visibilitychange'))
  })
  const hasHoles = () =>
    canvas.evaluate((canvas: HTMLCanvasElement) => {
      const { data } = canvas.getContext('2d')!.getImageData(0, 0, canvas.width, canvas.height)
      // Every fourth value is a pixel's alpha; below 255 the page shows through.
      return data.some((value, i) => i % 4 === 3 && value < 255)
    })
  await expect.poll(hasHoles).toBe(false)
})

test('a device that cannot keep up gets a coarser canvas of the same size, hardly coarser than the stage', async () => {
  const page = await visit({ viewport: { width: 1000, height: 600 }, deviceScaleFactor: 2 })
  await page.locator('#canvas').waitFor()
  await page.evaluate(() =>
    setInterval(() => {
      // Blocks the page for 120 ms at a time, over and over, so that frames come far too late.
      for (const end = performance.now() + 120; performance.now() < end; );
    }),
  )
  await page.waitForFunction(() => document.querySelector('canvas')!.width <= 700)
  const sizes = await page.locator('canvas').evaluate(({ width, clientWidth }: HTMLCanvasElement) => [width, clientWidth])
  // Only the pixels inside become fewer; the canvas still fills the 1000 of the window.
  expect(sizes).toEqual([693, 1000])
})
