// What a child can get wrong at home, and what must not give an answer away.
import { expect, test } from 'vitest'
import { type VoiceId, wordsOf } from '../../../sound/voices'
import type { Clip } from '../../../src/stage/clip'
import { library } from '../../../src/symbol_library'
import { Player } from '../../player'

const card = 'testCases.choosePan'
const atHome = (want: string) => new Player().begin(5).playUntil(want)

test('an answer counts only when the question has been read, and the wrong one once for each question', () => {
  const player = new Player().begin(5)
  const { game, heard } = player
  const questions = {
    second: { words: /itch/, picture: 'test2' },
    third: { words: /watch TV/, picture: 'test3' },
    fourth: { words: /medicine/, picture: 'test5' },
    fifth: { words: /going to bed/, picture: 'test4' },
  }
  for (const [row, { words, picture }] of Object.entries(questions)) {
    player.playUntil(`${row}TextStart`).act()
    // Emptied for each question, so that the voice and Mom's answers found below belong to this
    // one.
    heard.length = 0
    const veils = new Set<boolean>()
    // Runs while nothing is wanted, that is, until the question has been read. Each tick presses
    // the right and the wrong answer by turns, and none of these presses may bring up the veil or
    // one of Mom's replies.
    for (let tick = 0; !player.want; tick++) {
      veils.add(game.part(`${card}.wrongGlow`).isShown)
      game.stage.pointer.press(game.part(`${card}.${tick % 2 ? 'wrong' : 'right'}Hit`).toStage([0, 0]))
      player.ticks(1)
    }
    // Only ids that have words are voices, so this skips clicks and music and finds the question
    // that was read out.
    const asked = heard.find(sound => sound in wordsOf)
    expect(wordsOf[asked as VoiceId]).toMatch(words)
    // Picks the layers that start on the card's current frame. The first is the picture and the
    // second the text.
    const [shown, text] = library.pro_test1q!.layers.filter(({ on }) => on?.[0] === game.part(card).currentFrame).map(({ show }) => show!)
    const written = library[text!]!.layers.map(({ write }) => write!.words).join('\n')
    // The written lines, joined again, must match the spoken words exactly, so a change to one of
    // them needs the same change to the other.
    expect([shown, written], row).toEqual([picture, wordsOf[asked as VoiceId]])
    expect(game.part(`${card}.doc.mc.talking.mouth`).currentLabel).toBe(asked)
    // The second wrong tap has to stay without an answer: MomNo is expected once, followed by
    // MomCorrect.
    for (const side of ['wrong', 'wrong', 'right']) player.tap(`${card}.${side}Hit`, 15)
    expect([[...veils], heard.filter(sound => sound.startsWith('Mom'))], row).toEqual([[false], ['MomNo', 'MomCorrect']])
  }
})

test('the room stays dark from the list to its question', () => {
  const player = atHome('thirdTextStart')
  // Either the list or the card may carry the veil, so one can take over from the other. The
  // narrow range accepts only full darkness, and a veil that is still fading fails.
  const isDark = () =>
    ['preList', 'testCases'].some(path => player.game.part(path).children.some(({ alpha }) => alpha > 0.8 && alpha < 0.81))
  player.act()
  while (player.want !== 'answer') {
    expect(isDark()).toBe(true)
    player.ticks(1)
  }
})

test('to the bathroom and back the scenes change only behind the light', () => {
  const player = new Player().begin(5)
  const { game } = player
  // If the light has no child there is no alpha to compare, and the scene counts as uncovered.
  const shown = () => ({ scene: game.state.currentStep!.name, covered: game.part('lightBetweenScenes').children[0]?.alpha === 1 })
  const changes: boolean[][] = []
  // The second goal goes on from where the first was reached, and the state is taken anew before
  // every step. A change of scene is therefore caught within the one act or tick that made it,
  // with the light before and after it.
  for (const goal of ['wantGoggles', 'thirdTextStart'])
    for (let before = shown(); player.want !== goal; before = shown()) {
      if (player.want) player.act()
      else player.ticks(1)
      const after = shown()
      if (after.scene !== before.scene) changes.push([before.covered, after.covered])
    }
  // Two entries mean exactly two changes, there and back, each with the light at full on both
  // sides.
  expect(changes).toEqual([
    [true, true],
    [true, true],
  ])
})

test('back from the bathroom, the list still has its two precautions, and both are ticked', () => {
  const pad = atHome('thirdTextStart').game.part('preList.pad')
  const labels = ['firstText', 'option1Mc', 'secondText', 'option2Mc', 'thirdText', 'option3Mc'].map(name => pad.part(name).currentLabel)
  expect(labels).toEqual(['endLabFTxt', 'endLabFTxt', 'endLabSTxt', 'endLabSTxt', 'normal', 'normal'])
})

test.each([
  { deed: 'wantRemote', mom: 'mom', joins: 'watchTv', next: 'clickMeFrTvTalk' },
  { deed: 'clickMeFrPrayer', mom: 'mom1', joins: 'pray', next: 'clickMeFrBed' },
])('after "$deed" Mom joins in, and stands ready again for "$next"', ({ deed, mom, joins, next }) => {
  const player = atHome(deed)
  const pose = () => player.game.part(mom).currentLabel
  // Repeated because one act need not complete the deed.
  while (player.want === deed) player.act()
  player.ticks(60)
  const before = pose()
  player.playUntil(next)
  expect([before, pose()]).toEqual([joins, 'normal'])
})

test('the home tune is silent for as long as the television is on', () => {
  const player = atHome('clickMeFrTvTalk')
  // A loop at volume 0 still runs but is not heard, so it is left out.
  const playing = () => [...player.loops].filter(({ volume }) => volume).map(({ id, volume }) => [id, volume])
  expect(playing()).toEqual([['Ifyouare', 1]])
  player.playUntil('fourthTextStart')
  expect(playing()).toEqual([['IngameSound4', 0.5]])
})

test.each([
  { first: 'Left', second: 'Right', other: 'wat1', points: 'eyesDropLbl' },
  { first: 'Right', second: 'Left', other: 'wat2', points: 'bigGogLbl' },
])('each eye needs its own drop and its own wiping, the $first one first', ({ first, second, other, points }) => {
  const player = atHome('dropAnimLiq')
  const { game, stepper } = player
  const drops = () => stepper.calls.filter(call => call.endsWith('EyeDropDone')).length
  const isOffered = (eye: string) => game.part(`dropAnim.hit${eye}Mc`).isShown
  const waitFor = (eye: string) => {
    // Waits until the bottle offers this eye, for 120 ticks at the most, so that an eye which is
    // never offered cannot hang the test.
    for (let waited = 0; waited < 120 && !isOffered(eye); waited++) player.ticks(1)
  }
  waitFor(first)
  // Noted while the area is shown. The presses below go to this point on the stage even when the
  // area is hidden again.
  const firstEye = player.pointOn(`dropAnim.hit${first}Mc`)
  player.tap(`dropAnim.hit${first}Mc`, 80)
  expect(isOffered(second)).toBe(true)
  // The bottle travels on, and comes back to this eye again and again. But it has had its drop.
  for (let taps = 0; taps < 40; taps++) {
    game.stage.pointer.press(firstEye)
    player.ticks(10)
  }
  expect(drops()).toBe(1)
  waitFor(second)
  player.tap(`dropAnim.hit${second}Mc`, 60)
  expect(drops()).toBe(2)

  player.playUntil('wantTissuePaper').act()
  player.rub(`hitWater${first}`, 200)
  // After 200 ticks on one eye the clip of the other is still at its first frame, and the hand has
  // moved on to point there.
  expect([game.part(`nuviZoom.sleepeyesMc.${other}`).currentFrame, game.part('hand1').currentLabel]).toEqual([0, points])
  player.rub(`hitWater${second}`, 50)
  expect(player.nextWant()).toBe('fifthTextStart')
})

test('a second after she lies down her bubble opens, and shows the goggles', () => {
  const player = atHome('clickMeFrBed')
  player.act()
  player.tap('hitSleepPlace', 30)
  const bubble = player.game.part('bubbleH')
  expect([bubble.currentFrame, bubble.part('hint').currentLabel]).toEqual([1, 'wantEndGoggl'])
})

test.each([
  ['Right', 'Left'],
  ['Left', 'Right'],
])('after a pause over the drop for her %s eye, the other can have its drop', (first, second) => {
  const player = atHome('dropAnimLiq')
  const tapOn = (eye: string) => {
    // The areas come and go with the bottle, so the tap has to wait for its eye, before the pause
    // and after it.
    for (let waited = 0; waited < 120 && !player.game.part(`dropAnim.hit${eye}Mc`).isShown; waited++) player.ticks(1)
    player.tap(`dropAnim.hit${eye}Mc`)
  }
  tapOn(first)
  player.flags.Paused = true
  player.ticks(200)
  player.flags.Paused = false
  tapOn(second)
  expect(player.nextWant()).toBe('wantTissuePaper')
})

test('after a pause Mom and Nuvi still watch the same part of the programme', () => {
  const player = atHome('wantRemote')
  while (player.want === 'wantRemote') player.act()
  player.ticks(60)
  player.flags.Paused = true
  // Both figures must stand still during these 450 ticks. If only one of them ran on, their frames
  // would differ below.
  player.ticks(450)
  player.flags.Paused = false
  player.ticks(100)
  // The last child of each figure is the clip that plays its pose, and equal frames mean that the
  // two are in step.
  const [mom, nuvi] = ['mom', 'nuvi'].map(name => (player.game.part(name).children.at(-1) as Clip).currentFrame)
  expect(mom).toBe(nuvi)
})

test('she is carried to her bed as large as she sits there', () => {
  const player = atHome('pickfrBed')
  player.tap('nuvi1', 10)
  // The default precision allows a difference below 0.005, too little to be seen as a jump in
  // size.
  expect(player.game.part('DNuvi').scaleX).toBeCloseTo(player.game.part('nuvi').scaleX)
})
