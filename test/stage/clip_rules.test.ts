// The rules of the clip player, each on a clip as small as it can be.
import { expect, onTestFinished, test, vi } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import { Clock } from '../../src/stage/clock'
import { Part } from '../../src/stage/part'
import { targetAt } from '../../src/stage/pointer'
import { Stage } from '../../src/stage/stage'
import { type Layer, type Library, rectangle, rest, type SymbolRecord } from '../../src/stage/symbol'
import { call, goTo, stop } from '../../src/stage/verbs'

const square: Layer = { draw: { path: rectangle(0, 0, 10, 10), fill: '#000' } }
const still: SymbolRecord = { layers: [square] }

/** Puts the symbol "it" on a stage and writes down what its scripts call. */
function play(library: Library) {
  const calls: string[] = []
  const answers: Record<string, () => void> = {}
  const stage = new Stage(library, new Map(), {
    call(name) {
      // The name is written down before its answer runs, so calls keeps the order in which scripts
      // fired. Answers are looked up at the call, so a test can still fill them in before the
      // first tick.
      calls.push(name)
      answers[name]?.()
    },
    play() {},
    stopSound() {},
  })
  const it = stage.create('it')
  stage.root.add(it)
  const ticks = (count: number) => {
    for (let i = 0; i < count; i++) stage.tick()
  }
  return { stage, it, calls, answers, ticks }
}

/**
 * Ticks before it reads: a fresh clip gives 0 first, as its first tick enters frame 0 and does not
 * move past it.
 */
const framesOf = (clip: Clip, ticks: (count: number) => void, count: number) =>
  Array.from({ length: count }, () => {
    ticks(1)
    return clip.currentFrame
  })

test('a clip counts from 0, one frame a tick, and loops unless stopped', () => {
  const { it, ticks } = play({ it: { frames: 3, layers: [] } })
  expect(framesOf(it, ticks, 5)).toEqual([0, 1, 2, 0, 1])
  const stopped = play({ it: { frames: 3, layers: [], scripts: { 1: stop } } })
  expect(framesOf(stopped.it, stopped.ticks, 4)).toEqual([0, 1, 1, 1])
})

test('entering a frame runs its script; a jump runs only that of its goal, before it returns', () => {
  const { it, calls, ticks } = play({ it: { frames: 5, layers: [], scripts: { 0: call('a'), 1: call('b'), 3: call('d') } } })
  ticks(2)
  expect(calls).toEqual(['a', 'b'])
  it.playFrom(3)
  expect(calls).toEqual(['a', 'b', 'd'])
})

test('a jump to the frame that shows runs nothing, but stops the clip or sets it going', () => {
  const { it, calls, ticks } = play({ it: { frames: 4, labels: { here: 1 }, layers: [], scripts: { 1: call('here') } } })
  ticks(2)
  it.stopAt('here')
  expect(calls).toEqual(['here'])
  expect(framesOf(it, ticks, 2)).toEqual([1, 1])
  it.playFrom('here')
  expect(framesOf(it, ticks, 1)).toEqual([2])
  // An unknown label leaves the playhead where it is, while a number past the end is cut to the
  // last frame: 99 becomes 3 in a clip of 4 frames.
  it.stopAt('nowhere')
  expect(it.currentFrame).toBe(2)
  it.stopAt(99)
  expect(it.currentFrame).toBe(3)
})

test('the current label is the last one at or before the playhead', () => {
  const { it } = play({ it: { frames: 6, labels: { late: 4, early: 1 }, layers: [] } })
  const labels = [0, 1, 3, 4, 5].map(frame => {
    it.stopAt(frame)
    return it.currentLabel
  })
  expect(labels).toEqual(['', 'early', 'early', 'late', 'late'])
})

test('what a callback brings on shows frame 0 in the same tick, wherever it stands, and moves on from the next', () => {
  const figure = (order: string[]): Layer[] =>
    order.map((show, i) => ({ show, name: show, on: show === 'old' ? [0, 0] : [1, 1], at: [i, 0] }))
  // With old first, the running tick still has new ahead of it and must not move it on to frame 1;
  // with new first, its place has already been passed, and it must enter frame 0 all the same.
  for (const order of [
    ['old', 'new'],
    ['new', 'old'],
  ]) {
    const { it, calls, answers, ticks } = play({
      it: { frames: 2, layers: figure(order), scripts: { 0: stop } },
      old: { frames: 3, layers: [], scripts: { 2: call('done') } },
      new: { frames: 3, layers: [], scripts: { 0: call('hello'), 2: call('end') } },
    })
    answers.done = () => it.stopAt(1)
    ticks(3)
    expect(calls).toEqual(['done', 'hello'])
    expect(it.part('new').currentFrame).toBe(0)
    ticks(2)
    expect(calls).toEqual(['done', 'hello', 'end'])
  }
})

test('an absent child stands still but can be reached; an invisible one plays on', () => {
  const { it, calls, ticks } = play({
    it: { frames: 2, layers: [{ show: 'child', name: 'child', on: [0, 0] }], scripts: { 0: stop } },
    child: { frames: 9, labels: { end: 7 }, layers: [square], scripts: { 4: call('four'), 7: call('seven') } },
  })
  const child = it.part('child')
  ticks(2)
  child.visible = false
  ticks(3)
  expect(child.currentFrame).toBe(4)
  expect(calls).toEqual(['four'])
  child.visible = true
  // From here the child is off the timeline: three ticks leave it at 4 and it cannot be hit. A
  // jump still moves it and runs the script of frame 7 at once, without a tick.
  it.stopAt(1)
  ticks(3)
  expect(child.currentFrame).toBe(4)
  expect(child.hits([5, 5])).toBe(false)
  child.stopAt('end')
  expect(calls).toEqual(['four', 'seven'])
})

test('a child that returns starts over and plays; one that stays goes on, also across a loop; what is inside is not rewound', () => {
  const { it, ticks } = play({
    it: {
      frames: 3,
      layers: [
        { show: 'child', name: 'comes', on: [0, 1] },
        { show: 'child', name: 'stays' },
      ],
      scripts: { 0: stop },
    },
    child: { frames: 50, layers: [{ show: 'inner', name: 'inner' }] },
    inner: { frames: 50, layers: [] },
  })
  const [comes, stays] = [it.part('comes'), it.part('stays')]
  ticks(6)
  comes.stop()
  it.stopAt(1)
  expect(comes.currentFrame).toBe(5)
  // Leaving at frame 2 and returning at 0 rewinds comes and undoes its stop. The next tick enters
  // its frame 0 and the second one reaches 1. Its inner clip goes from 5 to 7 meanwhile, as
  // rewinding a clip does not reach its children.
  it.stopAt(2)
  it.stopAt(0)
  expect(comes.currentFrame).toBe(0)
  expect(stays.currentFrame).toBe(5)
  ticks(2)
  expect(comes.currentFrame).toBe(1)
  expect(stays.currentFrame).toBe(7)
  expect(comes.part('inner').currentFrame).toBe(7)
})

test('a clip plays on its own, is held at a frame, or follows its parent from the last key', () => {
  // A frame that is held or followed runs no script: held and once stand on frame 2, loops passes
  // it, and calls stays empty. When held is left alone at key 5, it goes on from 2 to 3, 0 and 1.
  const child: SymbolRecord = { frames: 4, layers: [], scripts: { 2: call('never') } }
  const { it, calls, ticks } = play({
    child,
    it: {
      frames: 8,
      layers: [
        { show: 'child', name: 'held', held: 2, keys: { 5: { alone: true } } },
        { show: 'child', name: 'loops', follow: 1, on: [1, 7], keys: { 6: {} } },
        { show: 'child', name: 'once', follow: 2, once: true },
      ],
    },
  })
  const rows: number[][] = []
  for (let i = 0; i < 8; i++) {
    ticks(1)
    rows.push(['held', 'loops', 'once'].map(name => it.part(name).currentFrame))
  }
  expect(rows.map(([held]) => held)).toEqual([2, 2, 2, 2, 2, 3, 0, 1])
  // loops shows 1 plus the frames since its last key, modulo 4: frame 4 gives 1 + 3 = 4, so 0. The
  // empty key at 6 starts the count again at 1. The row of frame 0 is cut off because the clip is
  // absent there.
  expect(rows.slice(1).map(([, loops]) => loops)).toEqual([1, 2, 3, 0, 1, 1, 2])
  expect(rows.map(([, , once]) => once)).toEqual([2, 3, 3, 3, 3, 3, 3, 3])
  expect(calls).toEqual([])
})

test('numbers move evenly between keys, with an ease if one is named; angles are not wrapped; the rest switches at its key', () => {
  const { it } = play({
    it: {
      frames: 21,
      layers: [{ ...square, name: 'part', at: [0, 0], turn: 350, keys: { 10: { at: [100, 10], turn: 370, mask: 'M0 0h1v1z' }, 20: rest } }],
    },
  })
  const part = it.part('part', Part)
  it.stopAt(5)
  // Frame 5 is half way to the key at 10: x is 50, and a turn of 360 is not brought back to 0. The
  // mask waits for the key itself.
  expect([part.x, part.y, part.turn, part.mask]).toEqual([50, 5, 360, null])
  it.stopAt(10)
  expect([part.x, part.turn, part.mask]).toEqual([100, 370, 'M0 0h1v1z'])
  it.stopAt(20)
  expect([part.x, part.turn, part.mask]).toEqual([0, 350, null])

  const jumping = play({
    it: { frames: 9, layers: [{ ...square, name: 'part', keys: { 2: { at: [9, 0] }, 6: { ...rest, jump: true } } }] },
  })
  const xAt = (frame: number) => {
    jumping.it.stopAt(frame)
    return jumping.it.part('part', Part).x
  }
  expect([1, 2, 5, 6].map(xAt)).toEqual([4.5, 9, 9, 0])

  const eased = play({ it: { frames: 11, layers: [{ ...square, name: 'part', keys: { 10: { at: [100, 0], ease: 0.5 } } }] } })
  eased.it.stopAt(5)
  // Without the ease it would be 50; 62.5 fits a way of 0.5 + 0.5 * 0.5 * 0.5 = 0.625.
  expect(eased.it.part('part', Part).x).toBeCloseTo(62.5)
})

test('what the game has moved stays, until a key of the timeline moves it again', () => {
  const { it } = play({ it: { frames: 30, layers: [{ ...square, name: 'part', at: [1, 2], keys: { 10: { at: [5, 2] } } }] } })
  const part = it.part('part', Part)
  it.stopAt(10)
  part.x = 70
  part.y = 80
  part.alpha = 0.5
  it.stopAt(20)
  expect([part.x, part.y, part.alpha]).toEqual([70, 80, 0.5])
  it.stopAt(5)
  // The timeline takes back x alone, since its keys differ there: half way from 1 to 5 is 3. For y
  // both keys say 2, so the game's 80 stays, as does the alpha that no key names.
  expect([part.x, part.y, part.alpha]).toEqual([3, 80, 0.5])
})

test('scale, skew, turn and pivot place a thing', () => {
  const { it } = play({
    it: { layers: [{ ...square, name: 'part', at: [100, 50], scale: [2, 3], skew: [30, 200], turn: 10, pivot: [4, 5] }] },
  })
  const part = it.part('part', Part)
  const near = ([x, y]: readonly [number, number], to: [number, number]) => {
    expect(x).toBeCloseTo(to[0])
    expect(y).toBeCloseTo(to[1])
  }
  near(part.toStage([4, 5]), [100, 50])
  const angle = (degrees: number) => (degrees * Math.PI) / 180
  // One step right of the pivot is stretched by 2 and turned by the second skew plus the turn, 200
  // + 10 = 210. One step down is stretched by 3 and turned by 30 + 10 = 40.
  near(part.toStage([5, 5]), [100 + 2 * Math.cos(angle(210)), 50 + 2 * Math.sin(angle(210))])
  near(part.toStage([4, 6]), [100 - 3 * Math.sin(angle(40)), 50 + 3 * Math.cos(angle(40))])
  near(part.toLocal(part.toStage([7, 8])), [7, 8])

  const mirror = play({ it: { layers: [{ ...square, name: 'part', skew: [0, 180] }] } })
  expect(mirror.it.part('part', Part).toStage([10, 0])[0]).toBeCloseTo(-10)
})

test('what stands by another layer counts from there, on its way too', () => {
  const way: Layer = { ...square, name: 'way', by: 'thing', at: [1, 2], keys: { 2: { at: [5, 2] } } }
  const { it, ticks } = play({ it: { frames: 9, layers: [way, { ...square, name: 'thing', at: [100, 50] }] } })
  // The numbers are ticks to add, not frames: one tick shows frame 0, two more show frame 2. way
  // is listed before the thing it counts from, yet is right on the first tick.
  const seen = [1, 2].map(count => {
    ticks(count)
    return [it.part('way', Part).x, it.part('way', Part).y]
  })
  expect(seen).toEqual([
    [101, 52],
    [105, 52],
  ])
})

test('a press goes to the front-most drawn thing that takes presses', () => {
  // An alpha of 0.004 still catches a press, while 0 lets it through, so air gets none although it
  // lies in front.
  const fill = (alpha: number): Layer => ({ draw: { path: rectangle(0, 0, 10, 10), fill: '#fff', alpha } })
  const { stage, it } = play({
    it: {
      layers: [
        { show: 'box', name: 'behind' },
        { show: 'box', name: 'front' },
        { ...fill(0), name: 'air' },
      ],
    },
    box: { layers: [fill(0.004)] },
  })
  const pressed = () => targetAt(stage.root, [5, 5])
  const [behind, front] = [it.part('behind'), it.part('front')]
  // The unnamed drawing inside swallows the press ...
  expect(pressed()?.name).toBe('')
  // ... unless its clip answers as a whole ...
  front.childrenTakePresses = behind.childrenTakePresses = false
  expect(pressed()).toBe(front)
  // ... or lets the press through.
  front.takesPresses = false
  expect(pressed()).toBe(behind)
  expect(targetAt(stage.root, [11, 5])).toBeNull()
})

test('a button follows the pointer, but stays where the game has sent it', () => {
  const { stage, it, ticks } = play({
    it: { frames: 2, layers: [{ show: 'icon', name: 'icon', on: [1], button: { over: 1, down: 2 } }], scripts: { 1: stop } },
    icon: { frames: 4, labels: { done: 3 }, layers: [square] },
  })
  const { pointer } = stage
  const icon = it.part('icon')
  const shown = (...deeds: (() => void)[]) =>
    deeds.map(deed => {
      deed()
      return icon.currentFrame
    })
  const visit = [() => pointer.move([5, 5]), () => pointer.press([5, 5]), () => pointer.release([5, 5]), () => pointer.leave()]
  expect(shown(() => ticks(4), ...visit)).toEqual([0, 1, 2, 1, 0])
  // Once the press has sent the icon to frame 3, the release and the leave must not bring back 1
  // or 0, and a whole second visit leaves it there, too.
  it.listeners.press = () => icon.stopAt('done')
  expect(shown(...visit, ...visit)).toEqual([1, 3, 3, 3, 3, 3, 3, 3])
})

test('each finger clicks what it has pressed itself, whatever the others do meanwhile', () => {
  const { stage, it } = play({
    it: {
      layers: [
        { show: 'box', name: 'play' },
        { show: 'box', name: 'home', at: [100, 0] },
      ],
    },
    box: still,
  })
  for (const name of ['play', 'home']) it.part(name).childrenTakePresses = false
  const clicked: string[] = []
  it.listeners.click = ({ name }) => clicked.push(name)
  const { pointer } = stage
  const [start, home] = [
    [5, 5],
    [105, 5],
  ] as const
  pointer.press(start, 1)
  pointer.press(home, 2)
  pointer.press([50, 50], 3)
  pointer.release(start, 1)
  // Finger 3 has pressed an empty spot, so letting go over home clicks nothing; finger 2 still
  // holds its own press and clicks afterwards.
  pointer.release(home, 3)
  pointer.release(home, 2)
  expect(clicked).toEqual(['play', 'home'])
})

test('a second finger leads the pointer only after a way that no resting thumb rolls', () => {
  const { pointer } = play({ it: still }).stage
  pointer.press([5, 5], 1)
  pointer.move([15, 5], 1)
  pointer.press([500, 200], 2)
  // The way is 28 at x 528 and 40 at x 540, so the limit lies between them. Until it is passed,
  // the pointer stays at 15, where the first finger left it.
  const led = [503, 510, 520, 528, 540].map(x => {
    pointer.move([x, 200], 2)
    return pointer.point[0]
  })
  expect(led).toEqual([15, 15, 15, 15, 540])
})

test('a hit test asks what one thing draws, whatever its press flags', () => {
  const { it } = play({ it: { layers: [{ show: 'box', name: 'box', mask: rectangle(0, 0, 5, 10) }] }, box: still })
  const box = it.part('box')
  box.takesPresses = false
  expect(box.hits([3, 3])).toBe(true)
  expect(box.hits([7, 3])).toBe(false)
  expect(it.hits([7, 3])).toBe(false)
  box.visible = false
  expect(box.hits([3, 3])).toBe(false)
})

test('a script may send its clip on, replace its pose or take the whole level away; nothing more happens in what is gone', () => {
  // ends jumps to frame 2 in its first script and calls gone before inside has had its turn, so
  // inside is silent in both runs.
  const library: Library = {
    it: { frames: 2, layers: [{ show: 'ends', on: [0, 0] }, { show: 'beside' }], scripts: { 0: stop } },
    ends: { frames: 3, layers: [{ show: 'inside' }], scripts: { 0: goTo(2), 2: call('gone') } },
    inside: { layers: [], scripts: { 0: call('inside') } },
    beside: { layers: [], scripts: { 0: call('beside') } },
  }
  const replaced = play(library)
  replaced.answers.gone = () => replaced.it.stopAt(1)
  replaced.ticks(2)
  expect(replaced.calls).toEqual(['gone', 'beside'])

  const { stage, calls, answers, ticks } = play(library)
  // A second screen waits behind the first in the same tick. Once both are removed, neither beside
  // may run.
  stage.root.add(stage.create('beside'))
  answers.gone = () => {
    for (const screen of stage.root.children) stage.root.remove(screen)
  }
  ticks(2)
  expect(calls).toEqual(['gone'])
})

test('one clock drives ticks, timers and movements; a new movement ends the old one', () => {
  const happened: string[] = []
  const clock = new Clock(
    () => {},
    () => happened.push('drawn'),
  )
  const { it: part } = play({ it: still })
  clock.after(100, () => {
    happened.push('timer')
    callOff()
  })
  const callOff = clock.after(100, () => happened.push('never'))
  clock.move(part, { x: 300 }, 100, undefined, () => happened.push('never'))
  // One tick is a third of the 100 milliseconds, so x is 100 of 300. The timer is due on tick 3
  // and calls off the one due with it; the second movement began after tick 1 and ends on tick 4.
  // Drawing comes once for each call of ticks, not for each tick.
  clock.ticks(1)
  expect(part.x).toBeCloseTo(100)
  clock.move(part, { x: 0 }, 100, undefined, () => happened.push('there'))
  clock.ticks(3)
  expect(part.x).toBe(0)
  expect(happened).toEqual(['drawn', 'timer', 'there', 'drawn'])
})

/** A clock on a screen that shows its frames at the times that it is told. */
function clockOnScreen(tick: () => void) {
  // Each request is queued and frameAt answers the oldest, so a clock that does not ask for
  // another frame makes the next frameAt fail.
  const frames: FrameRequestCallback[] = []
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => frames.push(frame))
  onTestFinished(() => void vi.unstubAllGlobals())
  const draw = vi.fn()
  const clock = new Clock(tick, draw)
  clock.run()
  return { clock, draw, frameAt: (time: number) => frames.shift()!(time) }
}

test('a tick that throws is drawn, and is not the last', () => {
  const { clock, draw, frameAt } = clockOnScreen(() => {
    throw new Error('a slip')
  })
  frameAt(0)
  // The frame at 0 just sets the start. Steps of 34 milliseconds are a little longer than a tick,
  // so each brings one, and the second throw shows that the clock kept asking for frames.
  for (const time of [34, 68]) expect(() => frameAt(time)).toThrow('a slip')
  expect([clock.now, draw.mock.calls.length]).toEqual([2, 2])
})

test('back from the background, the game goes on from where it was', () => {
  const { clock, frameAt } = clockOnScreen(() => {})
  // Ten minutes would be about 18000 ticks at three to 100 milliseconds; the clock drops them
  // instead of making up for them.
  for (const time of [0, 34, 600_034, 600_068]) frameAt(time)
  expect(clock.now).toBeLessThan(7)
})
