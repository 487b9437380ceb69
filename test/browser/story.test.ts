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
    wants.push(want)
    for (const part of answers[want] ?? []) await press(page, part)
  }
  return wants
}

test.each([1, 2])('with the draws of seed %i the garden is played to its end', async seed => {
  const errors: Error[] = []
  const page = await visit({ query: '?step' })
  page.on('pageerror', error => errors.push(error))
  await press(page, 'BtnPlay')
  await page.evaluate(seed => window.stepper!.seed(seed), seed)
  await press(page, 'BtnStart')
  const wants = await play(page, 1, garden)
  expect(wants.slice(-4)).toEqual(['wantKite', 'wantRabKite', 'clickMeFrRub', 'momClick'])
  expect(errors).toEqual([])
})
