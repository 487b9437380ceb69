import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { press, send, turn, useBrowser, visit } from './browser'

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

/** What the clips of the garden call, bubbles apart. Each call moves the story on, so none may fail to come or come twice. */
const gardenCalls = (page: Page) => page.evaluate(() => window.stepper!.calls.filter(call => !call.startsWith('actHint')))
const afterBothWishes = [
  ...['rabComeDone', 'kiteTalkDone', 'rabUpKiteDone', 'soilAnim', 'frameChangeDone', 'tornadoAnimDone', 'eyeRubAnimDone'],
  ...['momCallDone', 'comeInGardenDone', 'dueToTalkDone', 'cleanUTalkDone', 'insideAnimDone'],
]

test.each([
  { seed: 1, firstWants: ['wantSwing', 'backPosition', 'wantSkkiping', 'wantClkdFrDialog'], firstCalls: ['swingAnimDone', 'ropeAnimDone'] },
  { seed: 7, firstWants: ['wantSkkiping', 'wantSwing', 'backPosition1'], firstCalls: ['ropeAnimDone', 'swingAnimDone'] },
])('Nuvi plays in the garden until Mom takes her in, first $firstWants.0', async ({ seed, firstWants, firstCalls }) => {
  const page = await visit({ query: '?step' })
  await start(page, seed)
  const wants = await play(page, 1, garden)
  expect(wants).toEqual([...firstWants, 'wantKite', 'wantRabKite', 'clickMeFrRub', 'momClick'])
  expect(await gardenCalls(page)).toEqual([...firstCalls, ...afterBothWishes])
})

/** Presses all over the stage, except where the part waits for it. */
async function pressBeside(page: Page, part: string) {
  const places = await page.evaluate(path => {
    const awaited = window.stepper!.part(path)
    const { x, y, width, height } = document.querySelector('canvas')!.getBoundingClientRect()
    const points = [90, 180, 330, 420, 560, 650].flatMap(x => [110, 210, 300, 360].map(y => [x, y] as const))
    return points.filter(point => !awaited.hits(point)).map(point => [x + (point[0] * width) / 800, y + (point[1] * height) / 480] as const)
  }, part)
  for (const place of places) await page.mouse.click(...place)
}

test('wrong taps, long waits, pauses and a device held upright keep nobody from the door', async () => {
  const page = await visit({ query: '?step' })
  await start(page, 7)
  await send(page, 'deviceready')
  const ticks = (count: number) => page.evaluate(count => window.stepper!.ticks(count), count)
  const moods: Record<string, string> = {}
  for (let want = await nextWant(page, 1); want; want = await nextWant(page, 1)) {
    await ticks(400)
    moods[want] = await page.evaluate(() => window.stepper!.state.currentNuvi!.currentLabel)
    if (want === 'wantKite') {
      await turn(page, 500, 800)
      await ticks(400)
      await turn(page, 1000, 600)
    }
    for (const part of garden[want]!) {
      await pressBeside(page, part)
      await press(page, part)
      // What the press has begun is still going on.
      await send(page, 'pause', 'resume')
      await ticks(60)
      await page.locator('#tap').click()
    }
  }
  // After the kite is hers she is patient.
  expect(moods).toEqual({
    ...{ wantSkkiping: 'sobbing', wantSwing: 'sobbing', backPosition1: 'sobbing', wantKite: 'sobbing' },
    ...{ wantRabKite: 'ExpNormalKite', clickMeFrRub: 'eyesAnim', momClick: 'ExpNormalRed' },
  })
  expect(await gardenCalls(page)).toEqual(['ropeAnimDone', 'swingAnimDone', ...afterBothWishes])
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
