// The game as a child plays it at a desk, with a mouse.
import { expect, test } from 'vitest'
import type { Story } from '../../src/game_logic/level_player/story'
import { levels as stories } from '../../src/game_logic/levels'
import type { Point } from '../../src/stage/symbol'
import { levels } from './answers'
import { press, useBrowser } from './browser'
import { Child } from './child'

useBrowser()

/**
 * Gives every name in the list the same count: `times(2, 'a b')` is `{ a: 2, b: 2 }`.
 */
const times = (count: number, calls: string) => Object.fromEntries(calls.split(' ').map(call => [call, count]))
const threeHandfuls = { waterUpAnimDone: 3, faceWash1Done: 2 }

/** Each call of a clip moves the story on, so each comes once in a level without mistakes, but for these. */
const repeats: Readonly<Record<number, Readonly<Record<string, number>>>> = {
  2: threeHandfuls,
  4: {
    ...times(0, 'wrongReactionDone'),
    ...times(2, 'shapeNumAnimDone numColorAnimDone numberColorZoomOut zoomOutAllMcDone'),
    ...times(2, 'eyeMachineZommDone leftEyesZoomDone arrowZoomDone beachImageblurDone leftEyeZoomOut eyeMachineOut'),
    ...times(2, 'watSeeDone beatuBeachTalkDone wowSayDone'),
    ...times(3, 'okSayDone wellDoneSayDone'),
    ...times(4, 'handUpgoBackDone midGoOutFruitDone midGoOutDone zoomOutShapesDone'),
    ...times(5, 'handUpDone fruitZoomDone colorNumZoomDone iconsZoomDone lookObjectAnimDone'),
    ...times(5, 'checkListMcDone iconAppearDone fourIconDisDone'),
    ...times(6, 'checkListMcZoomDone checkListZoomOutDone'),
    ...times(20, 'numberTalkDone'),
  },
  5: {
    ...threeHandfuls,
    ...times(0, 'closeAnimDone'),
    ...times(2, 'switchOnTvDone screenChangeDone'),
    ...times(4, 'testZoomDone righTickMarkDone testMidDone'),
    ...times(5, 'preListZoomDone tickAnimDone midListZoomDone'),
  },
}

/**
 * Each chapter is told to an empty object, only to read the names of its callbacks. This works as
 * long as the telling itself asks nothing of the story, and leaves that to the functions it
 * returns. Levels count from 1, the array from 0.
 */
const callbacksOf = (level: number) => stories[level - 1]!.flatMap(tell => Object.keys(tell({} as Story).callbacks))
/**
 * A name that occurs in several chapters becomes one key with the calls of all of them. A callback
 * that was never called shows up as 0, so it cannot be overlooked.
 */
const counted = (names: readonly string[], calls: readonly string[]) =>
  Object.fromEntries(names.map(name => [name, calls.filter(call => call === name).length]))

test('the game is played from the welcome screen to the win screen and back', async () => {
  const errors: unknown[] = []
  const hosts = new Set<string>()
  const child = await Child.starts(1, 1, {
    before: async page => {
      // Listening starts before the page loads, so errors and requests during loading are caught,
      // too.
      page.on('pageerror', error => errors.push(error))
      page.on('console', message => message.type() === 'error' && errors.push(message.text()))
      page.on('request', request => hosts.add(new URL(request.url()).origin))
      // Most sounds are let go between the levels, and decoded anew.
      await page.addInitScript(() => {
        // A sound that cannot be decoded is written to the console as an error, and so ends up in
        // `errors`. The game still gets the original promise, with its failure. The script runs
        // before those of the page, so the game only ever meets the wrapped method.
        const { decodeAudioData } = AudioContext.prototype
        AudioContext.prototype.decodeAudioData = function (file) {
          const decoded = decodeAudioData.call(this, file)
          decoded.catch(console.error)
          return decoded
        }
      })
    },
  })
  const { page } = child
  for (const [number, answers] of Object.entries(levels)) {
    const level = Number(number)
    // The list of calls grows through the whole game. Only what comes after this point belongs to
    // the level, including what the press of the start button sets off.
    const before = (await child.calls()).length
    if (level > 2) await press(page, 'BtnStart')
    await child.play(level, answers)
    const once = Object.fromEntries(callbacksOf(level).map(call => [call, 1]))
    const calls = (await child.calls()).slice(before)
    // The exceptions come last and so replace the 1 of the same name: in level 2 `faceWash1Done`
    // is expected twice. A level without an entry adds nothing.
    expect(counted(callbacksOf(level), calls), `level ${level}`).toEqual({ ...once, ...repeats[level] })
    if (level > 1) await child.goOn()
  }
  expect(await child.shownScreen()).toBe('YouWin')
  await child.ticks(60)
  await press(page, 'BtnPlayAgain')
  expect(await child.shownScreen()).toBe('Welcome')
  expect(errors).toEqual([])
  // With empty settings nothing is asked of anybody else.
  expect(hosts.size).toBe(1)
})

test('the rope goes with the mouse from the lawn to Nuvi, under her bubble, and then the pointer hand is back', async () => {
  const child = await Child.starts(1, 7)
  const moveTo = async (point: Point) => {
    await child.hand.move(await child.inWindow(point))
    await child.ticks(1)
    return child.page.evaluate(([pointerX, pointerY]) => {
      const seen = (path: string) => {
        const { x, y, isShown, currentLabel } = window.stepper!.part(path)
        // What is hidden, or has been put beside the 800 units of the stage's width, is not seen
        // by the child and is left out.
        if (!isShown || x < 0 || x > 800) return []
        // Missing labels and a failed comparison drop out, so a part without a label that is
        // elsewhere gives just its path.
        return [path, currentLabel, Math.hypot(x - pointerX, y - pointerY) < 1 && 'at the pointer'].filter(Boolean).join(' ')
      }
      return ['bigHand', 'skipngRope', 'DskipngRope', 'bubbleH'].flatMap(seen)
    }, point)
  }
  expect(await child.nextWant(1)).toBe('wantSkkiping')
  expect(await moveTo([600, 200])).toEqual(['bigHand at the pointer', 'skipngRope', 'bubbleH canAct'])
  await child.give('skipngRope')
  // The carried copy takes the place of both the large hand and the rope on the lawn: neither is
  // in the list any more.
  expect(await moveTo([400, 300])).toEqual(['DskipngRope at the pointer', 'bubbleH canAct'])
  await child.give('nuvi')
  // The bubble is still there but has lost `canAct`, since the want is fulfilled.
  expect(await moveTo([200, 100])).toEqual(['bigHand at the pointer', 'bubbleH'])
})

test('an ad over a device that is held upright ends as ever, and the hint stays', async () => {
  const child = await Child.starts(2, 1)
  const { page } = child
  await child.play(2, levels[2]!)
  await child.ticks(40)
  await press(page, 'mc.BtnNext')
  await page.setViewportSize({ width: 500, height: 800 })
  const hint = page.locator('#portraitHint')
  await hint.waitFor()
  await page.locator('#ad_card').waitFor({ state: 'hidden' })
  // `isVisible` does not wait, so this has to come after the ad has gone: it shows that the hint
  // did not go with it.
  expect(await hint.isVisible()).toBe(true)
  await page.setViewportSize({ width: 1000, height: 600 })
  await hint.waitFor({ state: 'hidden' })
  // The first press of this button was followed by the ad; only now does it lead to the next
  // screen.
  await press(page, 'mc.BtnNext')
  expect(await child.shownScreen()).toBe('LevelInstruction')
})
