// A child at the stepped page, with a mouse or with a finger: it waits for a want and gives the answer that it has been taught.
import type { Page } from 'playwright-core'
import type { Clip } from '../../src/stage/clip'
import type { Point } from '../../src/stage/symbol'
import { inWindow, press, touchOf, type Visit, visit } from './browser'

/** A part to press; one to rub with what is carried; one to hold for its work or for so many ticks; or several, of which one is right. */
export type Answer = string | { rub: string } | { hold: string; ticks?: number } | { either: readonly string[] }

/** For every want, what a child does one after the other, until it is fulfilled. What is in the hand already is passed over. */
export type Answers = Readonly<Record<string, readonly Answer[]>>

interface Hand {
  /** A mouse presses at the first place only. */
  down(...at: [Point, ...Point[]]): Promise<unknown>
  move(at: Point): Promise<unknown>
  up(): Promise<unknown>
}

const mouseOf = ({ mouse }: Page): Hand => ({
  down: at => mouse.move(...at).then(() => mouse.down()),
  move: at => mouse.move(...at),
  up: () => mouse.up(),
})

/** Where nothing is ever wanted. */
const thumb: Point = [10, 350]

/** Whenever the finger stays on the glass, a thumb comes down too, and rests there. */
async function fingerOf(page: Page): Promise<Hand> {
  const touch = await touchOf(page)
  return { down: (...at) => touch('touchStart', at), move: at => touch('touchMove', [at, thumb]), up: () => touch('touchEnd') }
}

export class Child {
  private constructor(
    readonly page: Page,
    readonly hand: Hand,
  ) {}

  /** Opens the page, and goes from the welcome screen into a level. */
  static async starts(level: number, seed: number, device: Visit = {}) {
    const page = await visit({ query: '?step', ...device })
    await page.waitForFunction(() => window.stepper)
    await page.evaluate(level => Object.assign(window.stepper!.state, { currentLevel: level }).currentLevel, level)
    await press(page, 'BtnPlay')
    await page.evaluate(seed => window.stepper!.seed(seed), seed)
    await press(page, 'BtnStart')
    return new Child(page, (await page.evaluate(() => navigator.maxTouchPoints)) ? await fingerOf(page) : mouseOf(page))
  }

  ticks = (count: number) => this.page.evaluate(count => window.stepper!.ticks(count), count)

  shownScreen = () => this.page.evaluate(() => window.stepper!.state.currentScreen!.name)

  /** From the level-up panel. Next is locked until an ad has begun; the page shows a card of its own. */
  async goOn() {
    await this.ticks(40)
    await press(this.page, 'mc.BtnNext')
    // On a busy machine the card may have closed by itself, and could not be clicked any more.
    await this.page.locator('#ad_card').dispatchEvent('pointerdown')
    await this.page.locator('#ad_card').waitFor({ state: 'hidden' })
    await press(this.page, 'mc.BtnNext')
  }

  /** What the clips have called, bubbles apart. */
  calls = () => this.page.evaluate(() => window.stepper!.calls.filter(call => !call.startsWith('actHint')))

  /** Who wants what, and what is in the hand: it changes when something has come of a deed. */
  private standing = () =>
    this.page.evaluate(() => {
      const { characters, dragObject } = window.stepper!.state
      return [...Object.values(characters).map(({ want }) => want), dragObject?.name].join()
    })

  inWindow = (point: Point) => inWindow(this.page, point)

  /** Waits a while for a part that is only there now and then. */
  async placeOf(part: string) {
    const point = await this.page.evaluate(path => {
      const { stepper } = window
      for (let waited = 0; waited < 200 && !stepper!.hits(path); waited += 2) stepper!.ticks(2)
      return stepper!.hits(path)
    }, part)
    if (!point) throw new Error(`"${part}" cannot be reached`)
    return this.inWindow(point)
  }

  async tapAt(place: Point) {
    await this.hand.down(place)
    await this.ticks(1)
    await this.hand.up()
  }

  async tapBoth(one: string, other: string) {
    await this.hand.down(await this.placeOf(one), await this.placeOf(other))
    await this.ticks(1)
    await this.hand.up()
  }

  /** Moves the game on until a want can be answered, and tells which; or nothing, when the level is over. */
  nextWant = (level: number) =>
    this.page.evaluate(level => {
      const { state, ticks } = window.stepper!
      const openWant = () =>
        Object.values(state.characters).flatMap(({ letter, want, bubbleDue }) => {
          const bubble = state.currentStep!.find(`bubble${letter}`) as Clip | undefined
          const isOpening = bubbleDue !== null || (bubble?.currentFrame && bubble.currentLabel !== 'canAct')
          return (!isOpening && want) || []
        })[0]
      for (let waited = 0; waited < 2000; waited += 20) {
        if (state.currentLevel !== level || state.levelupDone) return undefined
        if (openWant()) return openWant()
        ticks(20)
      }
      throw new Error(`nobody wants anything any more after ${window.stepper!.calls.slice(-3)}`)
    }, level)

  /** The finger stays on the glass, and goes to and fro if it rubs, until something has come of it or the ticks are over. */
  async stay(part: string, rubs: boolean, ticks = 90) {
    const [x, y] = await this.placeOf(part)
    const before = await this.standing()
    await this.hand.down([x, y])
    for (let turn = 0; turn < ticks / 3 && (await this.standing()) === before; turn++) {
      await this.hand.move([x + (rubs ? 9 : 0) * (turn % 2 ? -1 : 1), y])
      await this.ticks(3)
    }
    await this.hand.up()
  }

  async give(answer: Answer) {
    if (typeof answer === 'string') await this.tapAt(await this.placeOf(answer))
    else if ('rub' in answer) await this.stay(answer.rub, true)
    else if ('hold' in answer) await this.stay(answer.hold, false, answer.ticks)
    else {
      // The first that is still to be had.
      const before = await this.standing()
      for (const part of answer.either) {
        const point = await this.page.evaluate(path => window.stepper!.hits(path), part)
        if (point) await this.tapAt(await this.inWindow(point))
        if ((await this.standing()) !== before) return
      }
      await this.ticks(3)
    }
  }

  /** Plays a level to its end, and tells which wants came up. `around` may do more than give each answer. */
  async play(level: number, answers: Answers, around = (_want: string, _answer: Answer, give: () => Promise<void>) => give()) {
    const wants: string[] = []
    for (let want = await this.nextWant(level); want; want = await this.nextWant(level)) {
      const known = answers[want]
      if (!known) throw new Error(`the test knows no answer to "${want}"`)
      if (wants.push(want) > 400) throw new Error(`"${want}" never ends`)
      const inHand = await this.page.evaluate(() => window.stepper!.state.dragObject?.name)
      for (const answer of known)
        if (answer !== inHand && (await this.standing()).split(',').includes(want)) await around(want, answer, () => this.give(answer))
    }
    return wants
  }
}
