import type { Page } from 'playwright-core'
import { describe, expect, test } from 'vitest'
import type { Story } from '../../src/game_logic/level_player/story'
import { levels as stories } from '../../src/game_logic/levels'
import type { Point } from '../../src/stage/symbol'
import { endPause, isSeen, phone, press, send, turn, useBrowser, visit } from './browser'
import { type Answer, type Answers, Child } from './child'

useBrowser()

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

const washing: Answers = {
  wantShower: ['fawaraaa'],
  fillHands: ['hitHandPosition'],
  wantTowel: ['towelMc'],
  moveTowel: [{ rub: 'hitFace' }],
}

const bathroom: Answers = {
  ...washing,
  wanEarBud: ['budsMc', 'hitBowlPlace'],
  eyeCleaning: ['hitEyesPlace'],
  wantBackNuvi: ['nuvi', 'hitBackNuvi'],
}

const washingWithGoggles: Answers = {
  ...washing,
  wantGoggles: ['hitGoglsPlace', 'placeGoggleHit'],
  wantGogglesBack: ['goggleMc', 'hitGoglsPlace'],
}

const eyeTests: Answers = {
  clickDoctorFirst: ['doc'],
  giveDrops: ['blueBttl', 'hitEyesPlace'],
  takeTowel: ['towelMc'],
  moveTowel: ['DtowelMc', { rub: 'hitWat1Place' }, { rub: 'hitWat2Place' }],
  closeChecklist: ['hitCloseBtn'],
  chooseTest: [{ either: ['hitcompSel', 'hitshapeNumSel', 'hitnumberColorSel'] }],
  chooseShapesOrFingers: [{ either: ['hitshape', 'hitNum'] }],
  chooseColoursOrPlates: [{ either: ['hitcolorMc', 'hitvisualMc'] }],
  rightButtonClick: ['eyeMachine.greenMachine.rMc'],
  leftButtonClick: ['eyeMachine.greenMachine.lMc'],
  // From anywhere: to the lower edge, up to the height of the pupils, and across.
  steer: [
    { hold: 'arrowMcNew.arrwDwn' },
    { hold: 'arrowMcNew.arrwUp', ticks: 24 },
    { hold: 'arrowMcNew.arrwLeft' },
    { hold: 'arrowMcNew.arrwRight' },
  ],
  clickDoctor1: ['doc'],
  // A question's want is called like its right key.
  ...Object.fromEntries('zero0 one1 two2 three3 four4 five5 six6 seven7 eight8'.split(' ').map(key => [key, [key]])),
  ...Object.fromEntries('hitgreen hitorange hityellow hitred hitpink'.split(' ').map(key => [key, [key]])),
  ...Object.fromEntries('answer1 answer2 answer3'.split(' ').map(slot => [slot, [`iconPannel.mc.${slot}`]])),
  clickMeMom: ['mom', 'hitMomStand'],
  wantPad: ['hitPaper', 'doc'],
  wantPaperMom: ['hitHandPaper', 'mom1'],
  wantBottles: ['blueBttl1', 'mom1'],
  wantGoggle: ['goggleMc', 'hitEyesGoggle'],
}

const home: Answers = {
  wantPrecPaper: ['prePaperMc', 'mom'],
  secondTextStart: ['preList.pad.nextMc'],
  thirdTextStart: ['preList.pad.nextMc'],
  fourthTextStart: ['preList.pad.nextMc'],
  fifthTextStart: ['preList.pad.nextMc'],
  answer: ['testCases.choosePan.rightHit'],
  ...washingWithGoggles,
  wantRemote: ['remoteMc', 'hitNuvi'],
  clickMeFrTvTalk: ['hitMom'],
  wantRemote1: ['remoteMc', 'hitNuvi'],
  wantBigGoggl: ['hitBigGoggle', 'placeGoggleHit'],
  eyeDropping: ['eyeDrop', 'hitBigGoggle'],
  // The bottle is tapped wherever it is; that counts while it waits above an eye.
  dropAnimLiq: ['dropAnim'],
  // The first eye is wiped on long after it is dry.
  wantTissuePaper: ['towelMc', { rub: 'hitWaterRight' }, { rub: 'hitWaterLeft' }],
  pickfrBed: ['nuvi1', 'hitBedPlace'],
  wantVideoGame: ['vgameMc', 'nuvi'],
  wantVideoGame1: ['hitVideoGame', 'hitVGamePlace'],
  clickMeFrPrayer: ['nuvi'],
  clickMeFrBed: ['nuvi', 'hitSleepPlace'],
  wantEndGoggl: ['hitEndGog', 'hitBackGog'],
  clickLamp: ['hitLampPlace'],
  wantBallYelw: ['ballMc', 'nuvi2'],
  wantMirrorMc: ['mirrorMc', 'nuvi2'],
  wantMusicOn: ['hitMusicIcon'],
  wantDanceGlass: ['rebanGlass', 'nuvi2'],
}

const clinic: Answers = {
  openDoor: ['hitDoorPlace'],
  wantPaper: ['hitHandPaper', 'hitDocPad'],
  closeZoom: ['hitClose'],
  dailogeFirst: ['doc'],
  wantNuvi: ['nuvi', 'hitChairPlace'],
  wantChair: ['mom', 'hitChairMom'],
  frontCall: ['doc'],
  wantCandy: ['bowlMc', 'hitLollipop'],
  wantTorch: ['tourchMc'],
  lightEyes: ['DtourchMc', { rub: 'hitRightEye' }, { rub: 'hitLeftEye' }],
  dailogeFirst1: ['doc1'],
}

/** What each level asks for, by its number. */
const levels: Readonly<Record<number, Answers>> = { 1: garden, 2: bathroom, 3: clinic, 4: eyeTests, 5: home }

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

const callbacksOf = (level: number) => stories[level - 1]!.flatMap(tell => Object.keys(tell({ game: { state: {} } } as Story).callbacks))
const counted = (names: readonly string[], calls: readonly string[]) =>
  Object.fromEntries(names.map(name => [name, calls.filter(call => call === name).length]))

const start = async (level: number, seed: number, device = {}) => Child.starts(await visit({ query: '?step', ...device }), level, seed)

/** Next is locked until an ad has begun; the page shows a card of its own. */
async function goOn(page: Page) {
  await page.evaluate(() => window.stepper!.ticks(40))
  await press(page, 'mc.BtnNext')
  await page.locator('#ad_card').click()
  await page.locator('#ad_card').waitFor({ state: 'hidden' })
  await press(page, 'mc.BtnNext')
}

const shownScreen = (page: Page) => page.evaluate(() => window.stepper!.state.currentScreen!.name)

test('the game is played from the welcome screen to the win screen and back', async () => {
  const errors: unknown[] = []
  const hosts = new Set<string>()
  const page = await visit({
    query: '?step',
    before: async page => {
      page.on('pageerror', error => errors.push(error))
      page.on('console', message => message.type() === 'error' && errors.push(message.text()))
      page.on('request', request => hosts.add(new URL(request.url()).origin))
      // Most sounds are let go between the levels, and decoded anew.
      await page.addInitScript(() => {
        const { decodeAudioData } = AudioContext.prototype
        AudioContext.prototype.decodeAudioData = function (file) {
          const decoded = decodeAudioData.call(this, file)
          decoded.catch(console.error)
          return decoded
        }
      })
    },
  })
  const child = await Child.starts(page, 1, 1)
  for (const [number, answers] of Object.entries(levels)) {
    const level = Number(number)
    const before = (await child.calls()).length
    if (level > 2) await press(page, 'BtnStart')
    await child.play(level, answers)
    const once = Object.fromEntries(callbacksOf(level).map(call => [call, 1]))
    const calls = (await child.calls()).slice(before)
    expect(counted(callbacksOf(level), calls), `level ${level}`).toEqual({ ...once, ...repeats[level] })
    if (level > 1) await goOn(page)
  }
  expect(await shownScreen(page)).toBe('YouWin')
  await child.ticks(60)
  await press(page, 'BtnPlayAgain')
  expect(await shownScreen(page)).toBe('Welcome')
  expect(errors).toEqual([])
  // With empty settings nothing is asked of anybody else.
  expect(hosts.size).toBe(1)
})

const afterBothWishes = [
  'rabComeDone',
  'kiteTalkDone',
  'rabUpKiteDone',
  'soilAnim',
  'frameChangeDone',
  'tornadoAnimDone',
  'eyeRubAnimDone',
  'momCallDone',
  'comeInGardenDone',
  'momIsThere',
  'dueToTalkDone',
  'cleanUTalkDone',
  'insideAnimDone',
]

test.each([
  { seed: 1, firstWants: ['wantSwing', 'backPosition', 'wantSkkiping', 'wantClkdFrDialog'], firstCalls: ['swingAnimDone', 'ropeAnimDone'] },
  { seed: 7, firstWants: ['wantSkkiping', 'wantSwing', 'backPosition1'], firstCalls: ['ropeAnimDone', 'swingAnimDone'] },
])('Nuvi plays in the garden until Mom takes her in, first $firstWants.0', async ({ seed, firstWants, firstCalls }) => {
  const child = await start(1, seed)
  expect(await child.play(1, garden)).toEqual([...firstWants, 'wantKite', 'wantRabKite', 'clickMeFrRub', 'momClick'])
  expect(await child.calls()).toEqual([...firstCalls, ...afterBothWishes])
})

test('in the garden Nuvi sobs over every wish that has to wait, until the kite is hers', async () => {
  const child = await start(1, 7)
  const moods: Record<string, string> = {}
  await child.play(1, garden, async (want, _, give) => {
    if (!moods[want]) await child.ticks(380)
    moods[want] ??= await child.page.evaluate(() => window.stepper!.state.currentNuvi!.currentLabel)
    await give()
  })
  expect(moods).toEqual({
    wantSkkiping: 'sobbing',
    wantSwing: 'sobbing',
    backPosition1: 'sobbing',
    wantKite: 'sobbing',
    wantRabKite: 'ExpNormalKite',
    clickMeFrRub: 'eyesAnim',
    momClick: 'ExpNormalRed',
  })
})

test('the rope goes with the mouse from the lawn to Nuvi, under her bubble, and then the pointer hand is back', async () => {
  const child = await start(1, 7)
  const seen = (path: string) =>
    child.page.evaluate(path => {
      const { x, y, isShown, currentLabel } = window.stepper!.part(path)
      return isShown && x > 0 && x < 800 && `${Math.round(x)},${Math.round(y)} ${currentLabel}`.trim()
    }, path)
  const moveTo = async (point: Point) => {
    await child.hand.move(await child.inWindow(point))
    await child.ticks(1)
    return Promise.all(['bigHand', 'skipngRope', 'DskipngRope', 'bubbleH'].map(seen))
  }
  expect(await child.nextWant(1)).toBe('wantSkkiping')
  expect(await moveTo([600, 200])).toEqual(['600,200', '507,364', false, '323,172 canAct'])
  await child.give('skipngRope')
  expect(await moveTo([400, 300])).toEqual([false, false, '400,300', '323,172 canAct'])
  await child.give('nuvi')
  expect(await moveTo([200, 100])).toEqual(['200,100', false, false, '323,172'])
})

const partsOf = (answer: Answer) =>
  typeof answer === 'string'
    ? [answer]
    : Object.values(answer)
        .flat()
        .filter(part => typeof part === 'string')

/** Taps here and there, but on nothing that the want could mean. */
async function tapBeside(child: Child, awaited: readonly string[], turn: number) {
  const points = await child.page.evaluate(paths => {
    const all = [90, 180, 330, 420, 560, 650].flatMap(x => [110, 210, 300, 350].map(y => [x, y] as const))
    return all.filter(point => !paths.some(path => window.stepper!.part(path).hits(point)))
  }, awaited)
  for (const point of points.filter((_, i) => (i + turn) % 6 === 0)) await child.tapAt(await child.inWindow(point))
}

/** While the question card grows in, on both of its answers in turn. None of it counts. */
async function tapWildlyOnTheCard(child: Child) {
  const before = await child.page.evaluate(() => {
    const { calls, ticks } = window.stepper!
    for (let waited = 0; waited < 200 && calls.at(-1) !== 'midListZoomDone'; waited++) ticks(1)
    return calls.length
  })
  const answers = await Promise.all([293, 505].map(x => child.inWindow([x, 258])))
  for (let tap = 0; tap < 20; tap++) await child.tapAt(answers[tap % 2]!)
  await child.ticks(30)
  expect(await child.page.evaluate(from => window.stepper!.calls.slice(from), before)).toEqual(['testZoomDone'])
}

describe.each(Object.entries(levels))('on a phone, level %s', (number, answers) => {
  test('ends in spite of wrong taps, lifted fingers, long waits, pauses and a device held upright', async () => {
    const level = Number(number)
    const child = await start(level, 7, phone)
    const { page } = child
    const errors: Error[] = []
    page.on('pageerror', error => errors.push(error))
    await send(page, 'deviceready')
    let deeds = 0
    const wants = await child.play(level, answers, async (want, answer, give) => {
      deeds++
      if (deeds % 3 === 0) await child.ticks(400)
      if (deeds % 11 === 5) {
        await turn(page, 360, 800)
        await child.ticks(400)
        await turn(page, 800, 360)
      }
      if (want === 'answer') await child.give('testCases.choosePan.wrongHit')
      await tapBeside(child, answers[want]!.flatMap(partsOf), deeds)
      if (typeof answer === 'object' && 'rub' in answer) await child.stay(answer.rub, true, 3)
      await give()
      if (want.endsWith('TextStart')) await tapWildlyOnTheCard(child)
      if (deeds % 2) return
      // What the press has begun is still going on.
      await send(page, 'pause', 'resume')
      await child.ticks(60)
      if (await isSeen(page, 'tap')) await endPause(page)
    })
    expect(await page.evaluate(() => window.stepper!.state.levelupDone || window.stepper!.state.currentLevel)).toBe(level === 1 ? 2 : true)
    // The thumb that comes down meanwhile does not hold up the towel.
    expect(wants.filter(want => want === 'moveTowel').length).toBeLessThan(2)
    if (level === 5) {
      expect(counted(['closeAnimDone'], await child.calls())).toEqual({ closeAnimDone: 4 })
      await goOn(page)
      expect(await shownScreen(page)).toBe('YouWin')
    }
    expect(errors).toEqual([])
  })
})

test('the eye tests end after wrong answers, two keys at once, and an arrow whose release is lost', async () => {
  const child = await start(4, 3, phone)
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
    await hand.move([-20, 500])
    await hand.up()
  }
  const losses = [besideThePage, () => page.evaluate(() => window.dispatchEvent(new Event('blur'))), pause, turnAndBack]
  const wrongKey = (right: string) => {
    if (right.startsWith('hit')) return 'hitblack'
    return /answer/.test(right) ? right.replace(/\d/, slot => (slot === '1' ? '2' : '1')) : 'nine9'
  }

  let isNew = true
  await child.play(4, eyeTests, async (want, answer, give) => {
    for (const lose of want === 'steer' ? losses.splice(0) : []) {
      const before = await marker()
      await hand.down(await child.placeOf('arrowMcNew.arrwLeft'))
      await child.ticks(4)
      await lose()
      await child.ticks(20)
      expect(await marker()).toBeCloseTo(before - 5)
      if (lose !== besideThePage) await hand.up()
    }
    if (typeof answer !== 'string' || !answer.endsWith(want)) return give()
    const before = (await answered()).length
    if (isNew) {
      await child.tapBoth(wrongKey(answer), answer)
      await (before % 4 ? pause() : turnAndBack())
    } else await give()
    await child.nextWant(4)
    isNew = (await answered()).slice(before).includes('numberTalkDone')
  })
  expect(losses).toEqual([])
  expect(await answered()).toEqual(Array.from({ length: 20 }, () => ['wrongReactionDone', 'numberTalkDone']).flat())
  expect(await page.evaluate(() => window.stepper!.state.levelupDone)).toBe(true)
})

test('an ad over a device that is held upright ends as ever, and the hint stays', async () => {
  const child = await start(2, 1)
  const { page } = child
  await child.play(2, levels[2]!)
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

test('on a phone the name sign lets go of the finger, and the ad card is neither tapped away at once nor tapped through', async () => {
  const page = await visit({ query: '?step', ...phone, before: page => page.clock.install() })
  await press(page, 'BtnBrand')
  expect(await page.evaluate(() => window.stepper!.part('BtnBrand').currentFrame)).toBe(0)
  const child = await Child.starts(page, 2, 1)
  await child.play(2, levels[2]!)
  await child.ticks(40)
  await page.clock.pauseAt(Date.now() + 60_000)
  await press(page, 'mc.BtnNext')
  await page.clock.runFor(1000)
  expect(await isSeen(page, 'ad_card')).toBe(true)
  await press(page, 'mc.BtnHome')
  await page.clock.runFor(400)
  await press(page, 'mc.BtnHome')
  await page.clock.runFor(100)
  await press(page, 'mc.BtnNext')
  expect(await page.evaluate(() => window.stepper!.state.currentLevel)).toBe(3)
})
