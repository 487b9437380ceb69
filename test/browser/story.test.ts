import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { press, useBrowser, visit } from './browser'

useBrowser()

/** For every want, what a child presses one after the other. */
type Answers = Readonly<Record<string, readonly string[]>>

const garden: Answers = {
  wantSkkiping: ['skipngRope', 'nuvi'],
  wantSwing: ['nuvi', 'hitSwingPlace'],
  backPosition: ['hitSwingPlace', 'hitBackPos'],
  backPosition1: ['hitSwingPlace', 'hitBackPos'],
  wantClkdFrDialog: ['nuvi'],
  wantKite: ['kite', 'nuvi1'],
  wantRabKite: ['hitKitePlace'],
  clickMeFrRub: ['nuvi1'],
  momClick: ['mom', 'hitNearDoor'],
}

/** Moves the game on until a bubble stands open or another level has begun, and tells which. */
const nextWant = (page: Page, level: number) =>
  page.evaluate(level => {
    const { state, ticks, part } = window.stepper!
    for (let waited = 0; waited < 2000; waited += 5) {
      ticks(5)
      if (state.currentLevel !== level || state.levelupDone) return null
      for (const who of ['H', 'M', 'D'] as const) {
        const want = state[`nextAction${who}`]
        if (want && part(`bubble${who}`).currentLabel === 'canAct') return want
      }
    }
    throw new Error(`nobody wants anything any more; the last want was "${state.nextActionH}"`)
  }, level)

/** Plays a level to its end, and tells which wants came up. */
async function play(page: Page, level: number, answers: Answers) {
  const wants: string[] = []
  for (let want = await nextWant(page, level); want; want = await nextWant(page, level)) {
    const answer = answers[want]
    if (!answer) throw new Error(`the test knows no answer to "${want}"`)
    for (const part of answer) await press(page, part)
    wants.push(want)
  }
  return wants
}

/** What each level asks for, by its number. */
const levels: Readonly<Record<number, Answers>> = { 1: garden, 2: {}, 3: {}, 4: {}, 5: {} }

async function start(page: Page, seed: number) {
  await press(page, 'BtnPlay')
  await page.evaluate(seed => window.stepper!.seed(seed), seed)
  await press(page, 'BtnStart')
}

/** Next is locked until an ad has begun; the page shows a card of its own. */
async function goOn(page: Page) {
  await page.evaluate(() => window.stepper!.ticks(40))
  await press(page, 'mc.BtnNext')
  await page.locator('#ad_card').click()
  await press(page, 'mc.BtnNext')
}

const shownScreen = (page: Page) => page.evaluate(() => window.stepper!.state.currentScreen!.name)

test('the game is played from the welcome screen to the win screen and back', async () => {
  const errors: Error[] = []
  const hosts = new Set<string>()
  const page = await visit({
    query: '?step',
    before: async page => {
      page.on('pageerror', error => errors.push(error))
      page.on('request', request => hosts.add(new URL(request.url()).origin))
    },
  })
  await start(page, 1)
  for (const [number, answers] of Object.entries(levels)) {
    const level = Number(number)
    if (level > 2) await press(page, 'BtnStart')
    await play(page, level, answers)
    if (level > 1) await goOn(page)
  }
  expect(await shownScreen(page)).toBe('YouWin')
  await page.evaluate(() => window.stepper!.ticks(60))
  await press(page, 'BtnPlayAgain')
  expect(await shownScreen(page)).toBe('Welcome')
  expect(errors).toEqual([])
  // With empty settings nothing is asked of anybody else.
  expect(hosts.size).toBe(1)
})

test.each([
  [1, ['wantSwing', 'backPosition', 'wantSkkiping', 'wantClkdFrDialog']],
  [7, ['wantSkkiping', 'wantSwing', 'backPosition1']],
])('with the draws of seed %i the garden begins with %j', async (seed, firstWants) => {
  const page = await visit({ query: '?step' })
  await start(page, seed)
  const wants = await play(page, 1, garden)
  expect(wants).toEqual([...firstWants, 'wantKite', 'wantRabKite', 'clickMeFrRub', 'momClick'])
})

test('an ad over a device that is held upright ends as ever, and the hint stays', async () => {
  const page = await visit({ query: '?step' })
  await start(page, 1)
  await play(page, 1, garden)
  await play(page, 2, levels[2]!)
  await page.evaluate(() => window.stepper!.ticks(40))
  await press(page, 'mc.BtnNext')
  await page.setViewportSize({ width: 500, height: 800 })
  const hint = page.locator('#portraitHint')
  await hint.waitFor()
  await page.locator('#ad_card').waitFor({ state: 'hidden' })
  expect(await hint.isVisible()).toBe(true)
  await page.setViewportSize({ width: 1000, height: 600 })
  await hint.waitFor({ state: 'hidden' })
  await press(page, 'mc.BtnNext')
  expect(await shownScreen(page)).toBe('LevelInstruction')
})
