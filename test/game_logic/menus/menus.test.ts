/*
 * Walks through the menu screens with made-up touches and a clock that the tests move by hand,
 * while empty rooms stand in for the levels. Before each test a fresh player opens the welcome
 * screen, and the shell's calls for held sounds and ads are caught in variables. The helpers look
 * a button up in the topmost screen, touch its middle and let ticks pass; a room is ended by
 * calling storyDone. What counts afterwards is which screens lie on the stage, which loops play
 * and how the flags stand.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'
import { levels } from '../../../src/game_logic/levels'
import type { Clip } from '../../../src/stage/clip'
import { briefings } from '../../../src/symbol_library/menu_screens/words'
import { Player } from '../../player'

const nothing = () => {}
/**
 * A chapter is a function that tells its story, hence the two arrows. Without wants or callbacks
 * nothing in the room moves the story on by itself.
 */
const room = (container: string) => () => ({
  container,
  opensAt: 1,
  setInitState: nothing,
  decideFirstAction: nothing,
  wants: {},
  callbacks: {},
})
/** Five empty rooms take the place of the levels, the last of them in two chapters. */
const rooms = [['Room1'], ['Room2'], ['Room3'], ['Room4'], ['Room5', 'Room5b']].map(chapters => chapters.map(room))
/**
 * A copy is needed because the array itself is overwritten, entry by entry, so that every module
 * that imported it sees the rooms; afterwards the entries are put back the same way.
 */
const stories = [...levels]
beforeAll(() => void Object.assign(levels, rooms))
afterAll(() => void Object.assign(levels, stories))

let player: Player
let game: Player['game']
let asked: string[]
let held: readonly string[]

beforeEach(() => {
  asked = []
  held = []
  player = new Player()
  game = player.game
  Object.assign(game.shell, {
    // Each call replaces the list, so only the sounds held last count, whereas the requests for
    // ads add up.
    holdSounds(ids: readonly string[]) {
      held = ids
    },
    playAd: (type: string) => asked.push(type),
  })
  game.createWelcome()
  game.clock.ticks(7)
})

const playing = () => [...player.loops].map(({ id }) => id)
const screens = () => game.stage.root.children.map(({ name }) => name)
/**
 * The last child lies in front. With the level-up panel open, paths are therefore looked up in the
 * panel and not in the room behind it.
 */
const top = () => game.stage.root.children.at(-1) as Clip
function middleOf(path: string) {
  const button = top().part(path)
  // The box is in the button's own coordinates, so its middle has to be carried over to the stage.
  // A null box throws here.
  const [x1, y1, x2, y2] = button.box()!
  return button.toStage([(x1 + x2) / 2, (y1 + y2) / 2])
}
function tap(path: string) {
  const middle = middleOf(path)
  game.stage.pointer.press(middle)
  game.stage.pointer.release(middle)
}
/** Lets the button answer, and the screen that follows begin to listen. */
function press(path: string) {
  tap(path)
  game.clock.ticks(13)
}

/** Goes to the first level-up panel, and waits for so many ticks. */
function openLevelUp(ticks = 31) {
  press('BtnPlay')
  press('BtnStart')
  // The first call leads from Room1 to Room2 and the second opens the panel, since the first two
  // levels share one.
  game.storyDone()
  game.storyDone()
  game.clock.ticks(ticks)
}

test('the whole game can be walked from the welcome screen to the win screen and back', () => {
  const levelUp = () => {
    game.storyDone()
    game.clock.ticks(31)
    // Without this a press on Next would ask for the video and stay on the panel.
    game.levelupLockUnlock()
  }
  // Each row holds a step, the screens it leaves from back to front, and the one loop that plays
  // then. The win screen takes no notice of the first press on BtnPlayAgain; the same press counts
  // after 60 more ticks.
  const walk: [() => void, string[], string][] = [
    [() => press('BtnPlay'), ['LevelInstruction'], 'IngameSound1'],
    [() => press('BtnStart'), ['Room1'], 'IngameSound1'],
    [() => game.storyDone(), ['Room2'], 'IngameSound1A'],
    [levelUp, ['Room2', 'Levelup'], 'IngameSound1A'],
    [() => press('mc.BtnReplay'), ['Room1'], 'IngameSound1'],
    [() => game.storyDone(), ['Room2'], 'IngameSound1A'],
    [levelUp, ['Room2', 'Levelup'], 'IngameSound1A'],
    [() => press('mc.BtnNext'), ['LevelInstruction'], 'IngameSound2'],
    [() => press('BtnStart'), ['Room3'], 'IngameSound2'],
    [levelUp, ['Room3', 'Levelup'], 'IngameSound2'],
    [() => press('mc.BtnNext'), ['LevelInstruction'], 'IngameSound3'],
    [() => press('BtnStart'), ['Room4'], 'IngameSound3'],
    [levelUp, ['Room4', 'Levelup'], 'IngameSound3'],
    [() => press('mc.BtnReplay'), ['Room4'], 'IngameSound3'],
    [levelUp, ['Room4', 'Levelup'], 'IngameSound3'],
    [() => press('mc.BtnNext'), ['LevelInstruction'], 'IngameSound4'],
    [() => press('BtnStart'), ['Room5'], 'IngameSound4'],
    [() => game.storyDone(), ['Room5b'], 'IngameSound4'],
    [levelUp, ['Room5b', 'Levelup'], 'IngameSound4'],
    [() => press('mc.BtnReplay'), ['Room5'], 'IngameSound4'],
    [() => game.storyDone(), ['Room5b'], 'IngameSound4'],
    [levelUp, ['Room5b', 'Levelup'], 'IngameSound4'],
    [() => press('mc.BtnNext'), ['YouWin'], 'WinSound'],
    [() => press('BtnPlayAgain'), ['YouWin'], 'WinSound'],
    [() => game.clock.ticks(60), ['YouWin'], 'WinSound'],
    [() => press('BtnPlayAgain'), ['Welcome'], 'WelcomeSound'],
  ]
  for (const [step, shown, music] of walk) {
    // This comes before the step, because the step itself may already replace the list with that
    // of the next screen.
    expect(held, 'the music is ready beforehand').toContain(music)
    step()
    expect([screens(), playing()]).toEqual([shown, [music]])
  }
  expect(game.state.currentLevel).toBe(1)
})

// Level 2 is left out because no briefing comes before it: Room1 leads straight to Room2.
test.each([1, 3, 4, 5] as const)('before level %i its own briefing is read, and no other', level => {
  game.state.currentLevel = level
  press('BtnPlay')
  const { body, heading } = briefings[level]
  expect(top().children.flatMap(part => ('words' in part ? part.words : []))).toEqual([body, heading])
})

test('hasty fingers open one panel, press one of its buttons, and leave no sound behind', () => {
  press('BtnPlay')
  press('BtnStart')
  game.storyDone()
  game.storyDone()
  // One call more than the two rooms need; it must not lay a second panel over the first.
  game.storyDone()
  game.clock.ticks(28)
  // The panel has not quite arrived.
  press('mc.BtnHome')
  // With the 13 ticks inside press, the early touch has now had 22 to take effect, and the panel
  // must still be there.
  game.clock.ticks(9)
  expect(screens()).toEqual(['Room2', 'Levelup'])
  // Behind it the level's clips play on.
  game.play('LaughSound', 'laughSND', true)
  tap('mc.BtnHome')
  tap('mc.BtnReplay')
  // After eight ticks the welcome screen has to be on top already, or BtnPlay would not be found,
  // but it must not yet take the tap that follows.
  game.clock.ticks(8)
  // Where Home was there is Play now, and the finger taps twice.
  tap('BtnPlay')
  game.clock.ticks(20)
  expect([screens(), playing()]).toEqual([['Welcome'], ['WelcomeSound']])
})

test('a press that slides off a button does not click it, and neither does one that slides onto it', () => {
  const { pointer } = game.stage
  const play = middleOf('BtnPlay')
  const aside = [20, 200] as const
  for (const [from, to] of [
    [play, aside],
    [aside, play],
  ] as const) {
    pointer.press(from)
    pointer.move(to)
    pointer.release(to)
    game.clock.ticks(13)
    expect(screens()).toEqual(['Welcome'])
  }
})

/** As small fingers do: 20 mm on a tablet are 80 units. */
test.each([
  ['BtnPlay', 60, 60, 'LevelInstruction'],
  ['BtnStart', -70, 50, 'Room1'],
  ['BtnStart', 0, -80, 'Room1'],
])('%s counts although the finger slides off by %i, %i before it is lifted', (button, x, y, screen) => {
  if (button !== 'BtnPlay') press('BtnPlay')
  const { pointer } = game.stage
  const at = middleOf(button)
  const lifted = [at[0] + x, at[1] + y] as const
  pointer.press(at)
  pointer.move(lifted)
  pointer.release(lifted)
  game.clock.ticks(13)
  expect(screens()).toEqual([screen])
})

test('a finger that slides from one button to the next presses the first, unless that has gone meanwhile', () => {
  const { pointer } = game.stage
  press('BtnSetting')
  game.clock.ticks(10)
  // The places are read once the buttons have unfolded, and kept, because the second slide needs
  // them again.
  const [sound, howToPlay] = [middleOf('BtnSound'), middleOf('BtnInstruction')]
  const slide = () => {
    pointer.press(sound, 1)
    pointer.move(howToPlay, 1)
  }
  slide()
  pointer.release(howToPlay, 1)
  game.clock.ticks(13)
  expect([screens(), player.flags.isSound]).toEqual([['Welcome'], false])
  slide()
  // The screen changes while finger 1 is still down. If its press still counted on release, the
  // sound would be switched a second time and the flag would not stay false.
  press('BtnPlay')
  pointer.release(howToPlay, 1)
  game.clock.ticks(13)
  expect([screens(), player.flags.isSound]).toEqual([['LevelInstruction'], false])
})

test('a double tap on a button of the settings does not fold them in again', () => {
  press('BtnSetting')
  game.clock.ticks(10)
  tap('BtnSound')
  game.clock.ticks(4)
  // The first tap is still being answered when the second begins, and no longer when it ends.
  const sound = middleOf('BtnSound')
  game.stage.pointer.press(sound)
  game.clock.ticks(4)
  game.stage.pointer.release(sound)
  game.clock.ticks(13)
  // A second switch would turn the flag back to true, and a tap taken for one beside the buttons
  // would hide them.
  expect([top().part('BtnSound').visible, player.flags.isSound]).toEqual([true, false])
})

test('a locked Next, and its padlock, ask for the video and lock nothing', () => {
  openLevelUp()
  tap('mc.BtnNext')
  tap('mc.lockMC')
  expect(asked).toEqual(['rewardvideo', 'rewardvideo'])
  game.levelupLockUnlock()
  // Even when unlocked, Next does nothing while an ad plays; once the flag is down the same press
  // leads on.
  player.flags.isAdPlaying = true
  press('mc.BtnNext')
  expect(screens()).toEqual(['Room2', 'Levelup'])
  player.flags.isAdPlaying = false
  press('mc.BtnNext')
  expect(screens()).toEqual(['LevelInstruction'])
})

/** The fingers of one hand come down on these buttons of the level-up panel, one after the other, and are lifted a while later. */
function layHand(...buttons: readonly string[]) {
  const { pointer } = game.stage
  // All the middles are read before the first finger comes down, since a press may change what
  // lies on top.
  const fingers = buttons.map(name => middleOf(`mc.Btn${name}`))
  for (const [id, at] of fingers.entries()) {
    pointer.press(at, id + 1)
    game.clock.ticks(3)
  }
  game.clock.ticks(10)
  for (const [id, at] of fingers.entries()) {
    pointer.release(at, id + 1)
    pointer.leave(id + 1)
  }
  game.clock.ticks(13)
}

// Each button comes first, second and last in one of the three rows, so Next cannot owe its
// precedence to the order.
test.each([
  ['Home', 'Replay', 'Next'],
  ['Replay', 'Next', 'Home'],
  ['Next', 'Home', 'Replay'],
])('a whole hand on the level-up panel, down on %s, %s and %s, presses Next alone', (...buttons) => {
  openLevelUp()
  layHand(...buttons)
  expect([asked, screens()]).toEqual([['rewardvideo'], ['Room2', 'Levelup']])
  game.levelupLockUnlock()
  layHand(...buttons)
  expect(screens()).toEqual(['LevelInstruction'])
})

test('a hand that comes down while the level-up panel arrives does not go back', () => {
  // Next is touched at 29 ticks and Replay at 32, on either side of the usual wait of 31. Replay
  // must not win even if Next came too early to count.
  openLevelUp(29)
  layHand('Next', 'Replay')
  expect(screens()).toEqual(['Room2', 'Levelup'])
})

test('a finger that slides from Replay onto Next does not go back', () => {
  openLevelUp()
  const { pointer } = game.stage
  const next = middleOf('mc.BtnNext')
  pointer.press(middleOf('mc.BtnReplay'))
  pointer.move(next)
  pointer.release(next)
  game.clock.ticks(13)
  // Next is still locked and cannot change the screen, so a change here could only come from
  // Replay.
  expect(screens()).toEqual(['Room2', 'Levelup'])
})

test('Replay answers though a thumb has come to rest where Next is now', () => {
  openLevelUp(1)
  const { pointer } = game.stage
  // The place is given in numbers because one tick after the level's end the panel has not
  // arrived, and middleOf would find Next somewhere else.
  pointer.press([516, 375], 1)
  game.clock.ticks(40)
  // It trembles, and so it leads the pointer.
  pointer.move([521, 375], 1)
  const replay = middleOf('mc.BtnReplay')
  pointer.press(replay, 2)
  pointer.release(replay, 2)
  game.clock.ticks(13)
  expect(screens()).toEqual(['Room1'])
})

test.each([
  ['Replay', ['Room1']],
  ['Home', ['Welcome']],
])('%s of the level-up panel answers although an ad never ends', (button, shown) => {
  openLevelUp()
  // The flag that holds Next back must leave these two free, or there would be no way off the
  // panel.
  player.flags.isAdPlaying = true
  press(`mc.Btn${button}`)
  expect(screens()).toEqual(shown)
})

test('the settings fold out and back, and stay out when opened again while they close', () => {
  const isOut = () => ['BtnSound', 'BtnInstruction', 'BtnCredit'].map(name => top().part(name).visible)
  expect(isOut()).toEqual([false, false, false])
  press('BtnSetting')
  press('BtnSound')
  expect(top().part('BtnSound').y).toBeCloseTo(175.84)
  expect([player.flags.isSound, top().part('BtnSound.s2').visible]).toEqual([false, true])
  tap('BtnSetting')
  game.clock.ticks(7)
  // Seven ticks into the folding, the second tap has to turn it round; the end of the first must
  // not hide the buttons afterwards.
  tap('BtnSetting')
  game.clock.ticks(20)
  expect(isOut()).toEqual([true, true, true])
  player.tap('BtnBrand')
  game.clock.ticks(10)
  expect(isOut()).toEqual([true, true, true])
  // A tap on an empty spot folds the settings in, unlike the one on BtnBrand.
  game.stage.pointer.press([20, 200])
  game.stage.pointer.release([20, 200])
  game.clock.ticks(10)
  expect(isOut()).toEqual([false, false, false])
})

test('a pause stops a running level, not a menu or a finished level', () => {
  game.callPause()
  expect(player.flags.Paused).toBe(false)
  press('BtnPlay')
  press('BtnStart')
  game.callPause()
  expect(player.flags.Paused).toBe(true)
  game.callUnpause()
  game.storyDone()
  game.storyDone()
  // No tick has passed since the last storyDone: the level counts as finished at once, not only
  // when the panel has arrived.
  game.callPause()
  expect(player.flags.Paused).toBe(false)
})
