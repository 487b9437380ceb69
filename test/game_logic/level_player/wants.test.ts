// The words in which a level tells its wants, each tried on the things of the garden.
import { expect, test, vi } from 'vitest'
import type { Want } from '../../../src/game_logic/level_player/level'
import { Story } from '../../../src/game_logic/level_player/story'
import type { Point } from '../../../src/stage/symbol'
import { Player } from '../../player'

/** The garden at rest, with one want. A want with a bubble needs a picture, so all are called like one of the garden's. */
function wanting(want: Omit<Want, 'happens'>, setUp = (_story: Story) => {}) {
  const player = new Player()
  // Stands in for what the want would do, so the tests can count the answers and see what each was
  // told.
  const happens = vi.fn()
  const story = new Story(player.game, story => ({
    container: 'Step1',
    opensAt: 1,
    setInitState() {
      story.blank('nuvi1', 'momCome', 'rab1', 'rab2', 'tornadoMc')
      story.pose({ rab: 0 })
      story.cast({ nuvi: 'nuvi', mom: 'mom' })
      // Comes last, so a test can change what has been set up before.
      setUp(story)
    },
    decideFirstAction: () => story.want('wantKite'),
    wants: { wantKite: { ...want, happens } },
    callbacks: {},
  }))
  // The first tick passes here, so the ticks counted in the tests begin after it.
  player.ticks(1)
  const { game } = player
  return { player, story, happens, game, pointer: game.stage.pointer, part: (path: string) => game.part(path) }
}

test('a want without a bubble is answered by the next press, once, and nobody grows impatient over it', () => {
  const { player, happens, part } = wanting({ press: 'nuvi' })
  // With a bubble 200 ticks would be enough to change her mood, which moves on every 120.
  player.ticks(200)
  expect(part('nuvi').currentLabel).toBe('normal')
  player.tap('kite')
  expect(happens).not.toHaveBeenCalled()
  player.tap('nuvi')
  player.tap('nuvi')
  expect(happens).toHaveBeenCalledOnce()
})

test('a want with a bubble counts only when that is open; then Nuvi goes down her moods, and is heard', () => {
  const { player, happens, part, game } = wanting({ press: 'kite', at: [300, 100], mirrored: true, upsideDown: true, hint: 'hitKiteTap' })
  // `showBubbleH` is true while the bubble is still to open, and false once it is open. A press
  // before that is lost, not saved up for later.
  expect(game.state).toMatchObject({ nextActionH: 'wantKite', showBubbleH: true, nextActionM: '', showBubbleM: false })
  player.ticks(30)
  player.tap('kite')
  expect(happens).not.toHaveBeenCalled()
  player.nextWant()
  expect(game.state).toMatchObject({ nextActionH: 'wantKite', showBubbleH: false })
  expect(part('bubbleH')).toMatchObject({ x: 300, y: 100, scaleX: -1, scaleY: -1 })
  // One mood for every 120 ticks. From the third on she changes between sobbing and tense, and the
  // loop is heard only while she sobs.
  const moods = [1, 2, 3, 4, 5].map(() => {
    player.ticks(120)
    return [part('nuvi').currentLabel, player.loops.size]
  })
  expect([moods.join(' '), part('hand1').currentLabel]).toEqual(['watch,0 tense,0 sobbing,1 tense,0 sobbing,1', 'hitKiteTap'])
  player.tap('kite')
  expect([happens.mock.calls.length, part('bubbleH').currentFrame, part('hand1').currentLabel]).toEqual([1, 0, 'blank'])
})

test('of several things the pressed one is told, also inside another clip and behind others, but not one that is out', () => {
  // `except` wins over `press`, so the kite does not count although it is listed. A thing inside
  // another clip is given by its path, but told by its last name alone.
  const want = { press: ['nuvi2.babynormal', 'kite', 'doorMc'], except: new Set(['kite']) }
  const { player, happens } = wanting(want, story => story.show('nuvi2', 'normalSwing'))
  player.tap('kite')
  player.tap('nuvi2.babynormal')
  expect(happens.mock.calls).toEqual([['babynormal']])
})

test('the press that puts a thing down does nothing else, and one beside its place keeps it in the hand', () => {
  const { player, story, happens, game } = wanting({ press: 'kite', carry: { copy: 'Dkite', onto: 'kite' } })
  // Asks for the same thing again at once. If the press that puts the kite down were also taken as
  // a new one, `Dkite` would be back in the hand at the end.
  happens.mockImplementation(() => story.want('wantKite'))
  player.tap('kite')
  player.tap('nuvi')
  expect([game.state.dragObject?.name, happens.mock.calls.length]).toEqual(['Dkite', 0])
  player.ticks(10)
  player.tap('kite')
  expect([game.state.dragObject, happens.mock.calls.length]).toEqual([null, 1])
})

test('a thing with nowhere to go stays in the hand', () => {
  const { player, happens, game } = wanting({ press: 'kite', carry: { copy: 'Dkite' } })
  player.tap('kite')
  // Without `onto` the taking itself is the answer, so the want is over while the copy is still
  // carried.
  expect([game.state.dragObject?.name, happens.mock.calls.length]).toEqual(['Dkite', 1])
})

/**
 * A want with two places to rub, three steps each. With `enough` it is over after that many steps
 * in all, otherwise only when all six are done.
 */
function rubbing(enough?: number) {
  const steps: string[] = []
  const rub = {
    steps: { hitBackPos: 3, hitSwingPlace: 3 },
    moves: 10,
    enough,
    // Notes the place and how many steps it has left: "hitBackPos2" after the first of three.
    step: (place: string, left: number) => steps.push(place + left),
  }
  return { steps, ...wanting({ at: [300, 100], hint: 'nuviLbl', carry: { copy: 'Dkite', rub } }) }
}

test('a thing to rub with is in the hand at once; only movement over a place that is not done counts', () => {
  const { player, steps, happens, game, part } = rubbing(5)
  expect([game.state.dragObject?.name, part('bubbleH').currentLabel]).toEqual(['Dkite', 'canAct'])
  player.rub('kite', 50)
  player.rub('hitBackPos', 4)
  player.ticks(50)
  // A tap that slips a little has done nothing yet, so the hand goes on showing how.
  expect([steps, part('hand1').currentLabel]).toEqual([[], 'nuviLbl'])
  // The fifth rub over this place, after the four above, makes the first step and takes away the
  // hand that shows how.
  player.rub('hitBackPos', 1)
  expect(part('hand1').isShown).toBe(false)
  // Far more than the place needs. Its third step is its last, and the surplus does not count for
  // the other place.
  player.rub('hitBackPos', 99)
  player.rub('hitSwingPlace', 9)
  expect(happens).not.toHaveBeenCalled()
  // Nine rubs here were not enough. The tenth brings the second step, and with the three of the
  // other place that makes five: the want is answered with one step still undone.
  player.rub('hitSwingPlace', 1)
  expect(steps).toEqual(['hitBackPos2', 'hitBackPos1', 'hitBackPos0', 'hitSwingPlace2', 'hitSwingPlace1'])
  expect([happens.mock.calls.length, game.state.dragObject]).toEqual([1, null])
})

test('rubbing takes no longer on a phone that draws only every fifth tick', () => {
  const { player, steps, game, pointer } = rubbing()
  for (let drawing = 0; drawing < 3; drawing++) {
    pointer.move(player.pointOn('hitBackPos'))
    game.clock.ticks(5)
  }
  // Three movements with five ticks behind each give three steps. Counting the movements alone
  // would make slow phones rub far longer.
  expect(steps).toHaveLength(3)
})

test.each<[string, (scene: ReturnType<typeof wanting>) => void]>([
  ['the finger is lifted', ({ pointer }) => pointer.release([0, 0])],
  ['the touch is taken away', ({ pointer }) => pointer.cancel()],
  ['the game is paused', ({ player }) => Object.assign(player.flags, { Paused: true })],
  ['the device is held upright', ({ player }) => Object.assign(player.flags, { lockGame: true })],
])('holding ends when %s, and the next press goes on until it is enough', (_, interrupt) => {
  let held = 0
  // Enough is reached at the tenth call. The counter belongs to the test and is not set back, so a
  // second press goes on from where the first ended.
  const hold = { begins: vi.fn(), goesOn: () => ++held === 10, ends: vi.fn() }
  const scene = wanting({ press: 'kite', hold })
  const { player, pointer, happens } = scene
  pointer.press(player.pointOn('kite'))
  player.ticks(3)
  interrupt(scene)
  player.ticks(1)
  // Both flags are cleared, whichever was set. The ticks that follow show that holding does not
  // begin again by itself when the game goes on.
  Object.assign(player.flags, { Paused: false, lockGame: false })
  player.ticks(20)
  expect([held, hold.ends.mock.calls.length]).toEqual([4, 1])
  player.tap('kite', 20)
  // From 4 to 10 with the second press. Each beginning has had its end, and the want was answered
  // once, with the name of the thing.
  expect([held, hold.begins.mock.calls.length, hold.ends.mock.calls.length, happens.mock.calls]).toEqual([10, 2, 2, [['kite']]])
})

const [finger, thumb] = [1, 2]
const corner: Point = [20, 460]
/**
 * What a second touch does on each tick, `false` being nothing. The last one repeats every four
 * ticks: two of rest, a press, a release.
 */
const thumbs: readonly [string, (tick: number) => 'press' | 'move' | 'release' | false][] = [
  ['is away', () => false],
  ['rests from the start, and trembles', tick => (tick === 0 ? 'press' : 'move')],
  ['lands and trembles', tick => (tick === 9 ? 'press' : tick > 9 && 'move')],
  ['taps again and again', tick => tick % 4 > 1 && (tick % 4 === 2 ? 'press' : 'release')],
]

/** What the thumb does on a tick. */
function useThumb({ pointer }: ReturnType<typeof wanting>, deed: 'press' | 'move' | 'release' | false, tick: number) {
  if (deed) pointer[deed]([corner[0] + (tick % 9), corner[1]], thumb)
  // A finger that is lifted from the glass also leaves it, as browsers report it for touch.
  if (deed === 'release') pointer.leave(thumb)
}

test.each(thumbs)('while a thumb %s, what is carried stays with the finger that rubs, and rubbing takes no longer', (_, deed) => {
  const scene = rubbing()
  const { player, pointer, steps, game } = scene
  const [x, y] = player.pointOn('hitBackPos')
  const strayed: unknown[] = []
  for (let tick = 0; tick < 16; tick++) {
    // As small as a child's strokes are.
    const at: Point = [x + (tick % 2 ? 4 : -4), y]
    if (tick === 1) pointer.press(at, finger)
    if (tick > 1) pointer.move(at, finger)
    // The thumb acts after the finger within the tick, so if the game listened to whoever came
    // last, the carried thing would be drawn to the corner and show up in `strayed`.
    useThumb(scene, deed(tick), tick)
    if (tick > 0 && game.state.dragObject!.x !== at[0]) strayed.push(tick)
    player.ticks(1)
  }
  // The finger presses on tick 1 and moves on ticks 2 to 15. These 14 movements make two steps at
  // five each; movements of the thumb must not add a third.
  expect([strayed, steps.length]).toEqual([[], 2])
})

test.each(thumbs)('while a thumb %s, holding goes on until the finger is lifted', (_, deed) => {
  let held = 0
  // 99 is out of reach within these 20 ticks, so only the lifted finger can end the holding.
  const hold = { begins: vi.fn(), goesOn: () => ++held === 99, ends: vi.fn() }
  const scene = wanting({ press: 'kite', hold })
  const { player, pointer } = scene
  const kite = player.pointOn('kite')
  for (let tick = 0; tick < 20; tick++) {
    if (tick === 1) pointer.press(kite, finger)
    if (tick === 15) pointer.release(kite, finger)
    useThumb(scene, deed(tick), tick)
    player.ticks(1)
  }
  expect([held, hold.begins.mock.calls.length, hold.ends.mock.calls.length]).toEqual([15, 1, 1])
})

test('a thing shakes, rests and shakes again, and stands straight and silent once it is taken', () => {
  const { player, part } = wanting({ press: 'skipngRope', shakes: true })
  // The rope may lie at an angle, so its shaking is measured from here.
  const straight = part('skipngRope').turn
  const seen = () => [part('skipngRope').turn - straight, player.loops.size]
  // Looked at 3, 50 and 103 ticks after the start: shaking, at rest and shaking again, each with
  // or without its sound.
  const shaken = [3, 47, 53].map(ticks => {
    player.ticks(ticks)
    return seen()
  })
  player.tap('skipngRope')
  player.ticks(200)
  expect([...shaken, seen()].join(' ')).toBe('9,1 0,0 9,1 0,0')
})

test('an icon lights up and sounds once under the pointer, and then shows what it showed before', () => {
  const { player, part } = wanting({ press: 'kite', lights: { kite: 'mom' } }, story => story.show('mom', 2))
  const frames = ['kite', 'nuvi', 'kite'].map(place => {
    player.rub(place, 3)
    return part('mom').currentFrame
  })
  player.tap('kite')
  // Frame 1 is the lit icon, frame 2 what the test had set before. The tap on the kite also puts
  // it out, although the pointer is still there.
  expect([...frames, part('mom').currentFrame]).toEqual([1, 2, 1, 2])
  // Two visits to the kite make two sounds, however many movements each has.
  expect(player.heard.filter(id => id === 'MouseOver')).toHaveLength(2)
})

test('an icon goes out when the mouse leaves the stage straight from it', () => {
  const { player, part, pointer } = wanting({ press: 'kite', lights: { kite: 'mom' } }, story => story.show('mom', 2))
  player.rub('kite', 1)
  // No movement over another place comes first, so leaving alone has to put the icon out.
  pointer.leave()
  expect(part('mom').currentFrame).toBe(2)
})
