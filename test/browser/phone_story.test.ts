// The game on a phone, with clumsy fingers, pauses and turns.
import { describe, expect, test } from 'vitest'
import { levels } from './answers'
import { endPause, isSeen, phone, press, send, turn, useBrowser } from './browser'
import { type Answer, Child } from './child'

useBrowser()

/**
 * Flattens an answer into part paths. An object may hold single paths, lists of them and other
 * values; lists are opened one level deep, and whatever is not a string is dropped.
 */
const partsOf = (answer: Answer) =>
  typeof answer === 'string'
    ? [answer]
    : Object.values(answer)
        .flat()
        .filter(part => typeof part === 'string')

/** Taps here and there, but on nothing that the want could mean. */
async function tapBeside(child: Child, awaited: readonly string[], turn: number) {
  // The grid has 6 × 4 = 24 points. Whether one hits an awaited part is asked of the running game,
  // so a part that has moved is judged where it is now.
  const points = await child.page.evaluate(paths => {
    const all = [90, 180, 330, 420, 560, 650].flatMap(x => [110, 210, 300, 350].map(y => [x, y] as const))
    return all.filter(point => !paths.some(path => window.stepper!.part(path).hits(point)))
  }, awaited)
  // Taps every sixth remaining point, shifted by the turn: with all 24 left, turn 1 takes indexes
  // 5, 11, 17 and 23. Six turns in a row cover the whole list, if it stays the same.
  for (const point of points.filter((_, i) => (i + turn) % 6 === 0)) await child.tapAt(await child.inWindow(point))
}

/** While the question card grows in, on both of its answers in turn. None of it counts. */
async function tapWildlyOnTheCard(child: Child) {
  // Steps singly until the list's zoom is the last call, so that the taps begin right there. The
  // length returned marks where the card's own calls start; 200 ticks is the limit, should that
  // call not come.
  const before = await child.page.evaluate(() => {
    const { calls, ticks } = window.stepper!
    for (let waited = 0; waited < 200 && calls.at(-1) !== 'midListZoomDone'; waited++) ticks(1)
    return calls.length
  })
  for (let tap = 0; tap < 20; tap++) {
    const answer = `testCases.choosePan.${tap % 2 ? 'right' : 'wrong'}Hit`
    // The answer's origin is looked up anew for each tap, as the card may have changed size since
    // the last one.
    await child.tapAt(await child.inWindow(await child.page.evaluate(path => window.stepper!.part(path).toStage([0, 0]), answer)))
  }
  await child.ticks(30)
  // Had a tap counted, its reaction would stand in this list beside the end of the zoom.
  expect(await child.page.evaluate(from => window.stepper!.calls.slice(from), before)).toEqual(['testZoomDone'])
}

describe.each(Object.entries(levels))('on a phone, level %s', (number, answers) => {
  test('ends in spite of wrong taps, lifted fingers, long waits, pauses and a device held upright', async () => {
    const level = Number(number)
    const child = await Child.starts(level, 7, phone)
    const { page } = child
    const errors: Error[] = []
    // An uncaught error in the page does not fail the test by itself, so they are gathered here
    // and compared at the end.
    page.on('pageerror', error => errors.push(error))
    await send(page, 'deviceready')
    let deeds = 0
    const wants = await child.play(level, answers, async (want, answer, give) => {
      deeds++
      if (deeds % 3 === 0) await child.ticks(400)
      // Deeds 5, 16, 27 and so on: upright for 400 ticks, then back, before the answer is given.
      if (deeds % 11 === 5) {
        await turn(page, 360, 800)
        await child.ticks(400)
        await turn(page, 800, 360)
      }
      // The wrong answer comes first, and the right one must still be accepted afterwards.
      if (want === 'answer') await child.give('testCases.choosePan.wrongHit')
      await tapBeside(child, answers[want]!.flatMap(partsOf), deeds)
      if (typeof answer === 'object' && 'rub' in answer) await child.stay(answer.rub, true, 3)
      await give()
      if (want.endsWith('TextStart')) await tapWildlyOnTheCard(child)
      // Only even deeds go on to the pause.
      if (deeds % 2) return
      // What the press has begun is still going on.
      await send(page, 'pause', 'resume')
      await child.ticks(60)
      if (await isSeen(page, 'tap')) await endPause(page)
    })
    // Level 1 has to leave levelupDone falsy, so the expression falls through to the current
    // level, 2. The other levels yield true.
    expect(await page.evaluate(() => window.stepper!.state.levelupDone || window.stepper!.state.currentLevel)).toBe(level === 1 ? 2 : true)
    // The thumb that comes down meanwhile does not hold up the towel.
    expect(wants.filter(want => want === 'moveTowel').length).toBeLessThan(2)
    if (level === 5) {
      expect((await child.calls()).filter(call => call === 'closeAnimDone')).toHaveLength(4)
      await child.goOn()
      expect(await child.shownScreen()).toBe('YouWin')
    }
    expect(errors).toEqual([])
  })
})

test('the eye tests end after wrong answers, two keys at once, and an arrow whose release is lost', async () => {
  const child = await Child.starts(4, 3, phone)
  const { page, hand } = child
  await send(page, 'deviceready')
  const answered = async () => (await child.calls()).filter(call => ['wrongReactionDone', 'numberTalkDone'].includes(call))
  const marker = () => page.evaluate(() => window.stepper!.part('eyeMachine.greenMachine.eyeIndicationMc').x)
  const pause = async () => {
    await send(page, 'pause', 'resume')
    await child.ticks(60)
    await endPause(page)
  }
  const turnAndBack = async () => {
    await turn(page, 360, 800)
    await child.ticks(60)
    await turn(page, 800, 360)
  }
  const besideThePage = async () => {
    // The finger leaves the page on the left and is lifted out there.
    await hand.move([-20, 500])
    await hand.up()
  }
  const losses = [besideThePage, () => page.evaluate(() => window.dispatchEvent(new Event('blur'))), pause, turnAndBack]
  // Finds a key that is wrong for the right one given. In an answer's path only the first digit
  // changes: 1 becomes 2, any other digit becomes 1.
  const wrongKey = (right: string) => {
    if (right.startsWith('hit')) return 'hitblack'
    return /answer/.test(right) ? right.replace(/\d/, slot => (slot === '1' ? '2' : '1')) : 'nine9'
  }

  let isNew = true
  await child.play(4, levels[4]!, async (want, answer, give) => {
    // splice(0) empties the list at the first steering, so each loss is tried once, and all of
    // them in that one want.
    for (const lose of want === 'steer' ? losses.splice(0) : []) {
      const before = await marker()
      await hand.down(await child.placeOf('arrowMcNew.arrwLeft'))
      await child.ticks(4)
      await lose()
      await child.ticks(20)
      // The marker may move 5 in all. An arrow still taken for held would carry it further during
      // the 20 ticks after the loss.
      expect(await marker()).toBeCloseTo(before - 5)
      // The other losses leave the finger down, and it must be up before the next round presses
      // again.
      if (lose !== besideThePage) await hand.up()
    }
    if (typeof answer !== 'string' || !answer.endsWith(want)) return give()
    const before = (await answered()).length
    if (isNew) {
      // On a new question both keys go down together, and this must count as one wrong answer. The
      // right key alone follows at the next want.
      await child.tapBoth(wrongKey(answer), answer)
      // Each finished question adds two entries, so the count runs 0, 2, 4: a turn at 0, a pause
      // at 2, a turn at 4.
      await (before % 4 ? pause() : turnAndBack())
    } else await give()
    await child.nextWant(4)
    // Only numberTalkDone ends a question; after a wrong reaction the same one is still open.
    isNew = (await answered()).slice(before).includes('numberTalkDone')
  })
  // An empty list proves that steering was asked for at all; otherwise the four losses would have
  // gone untested unnoticed.
  expect(losses).toEqual([])
  expect(await answered()).toEqual(Array.from({ length: 20 }, () => ['wrongReactionDone', 'numberTalkDone']).flat())
  expect(await page.evaluate(() => window.stepper!.state.levelupDone)).toBe(true)
})

test('on a phone the name sign lets go of the finger, and the ad card is neither tapped away at once nor tapped through', async () => {
  const child = await Child.starts(2, 1, { ...phone, before: page => page.clock.install() })
  const { page } = child
  await press(page, 'BtnBrand')
  expect(await page.evaluate(() => window.stepper!.part('BtnBrand').currentFrame)).toBe(0)
  await child.play(2, levels[2]!)
  await child.ticks(40)
  // The page's clock can only be paused at a time still ahead of it, hence the extra minute. From
  // here on, time passes only through runFor.
  await page.clock.pauseAt(Date.now() + 60_000)
  await press(page, 'mc.BtnNext')
  await page.clock.runFor(1000)
  expect(await isSeen(page, 'ad_card')).toBe(true)
  // The three taps fall at 1000, 1400 and 1500 ms after Next was pressed.
  await press(page, 'mc.BtnHome')
  await page.clock.runFor(400)
  await press(page, 'mc.BtnHome')
  await page.clock.runFor(100)
  await press(page, 'mc.BtnNext')
  expect(await page.evaluate(() => window.stepper!.state.currentLevel)).toBe(3)
})
