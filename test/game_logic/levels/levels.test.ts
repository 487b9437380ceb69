// Plays every level, in several orders and with wrong answers, and holds its story against its scene.
import { describe, expect, onTestFinished, test } from 'vitest'
import type { GameCore } from '../../../src/game_logic/game'
import { pressPaths } from '../../../src/game_logic/level_player/deeds'
import type { Story } from '../../../src/game_logic/level_player/story'
import { levels } from '../../../src/game_logic/levels'
import { newState } from '../../../src/game_logic/state'
import { Clip } from '../../../src/stage/clip'
import { Part } from '../../../src/stage/part'
import { stageHeight, stageWidth } from '../../../src/stage/stage'
import type { Layer } from '../../../src/stage/symbol'
import { library } from '../../../src/symbol_library'
import { fingertip } from '../../../src/symbol_library/level_scenes/hands'
import { nodeCanvas } from '../../../tools/look/node_stage'
import { headsIn } from '../../faces'
import { spokenOver } from '../../hearing'
import { valuesApart } from '../../pixels'
import { Player } from '../../player'

const stories = levels.map((chapters, i) => ({ level: i + 1, chapters: chapters.map(tell => tell({} as Story)) }))

/** Some figures are the same in several rooms: these are the ends of what they never do in one of them. */
const neverCalled: Readonly<Record<string, readonly string[]>> = {
  Step1: ['cleanUrEyesDone', 'showDocTalkDone', 'redEyesTalkDone'],
  Step2: ['cleanUTalkDone', 'showDocTalkDone', 'eyesRedTalkDone'],
  Step4: ['hiMomSayDone', 'chairAnimUpDone'],
}

function callbacksIn(symbol: string, seen = new Set<string>()): string[] {
  if (seen.has(symbol) || !library[symbol]) return []
  seen.add(symbol)
  const { scripts = {}, layers } = library[symbol]
  const own = Object.values(scripts)
    .flat()
    .flatMap(({ needs }) => needs?.callback ?? [])
  return [...own, ...layers.flatMap(({ show }) => (show ? callbacksIn(show, seen) : []))]
}

test('the stories of a scene answer every callback of its clips', () => {
  const chapters = stories.flatMap(({ chapters }) => chapters)
  for (const { container } of chapters) {
    const answers = chapters.filter(other => other.container === container).map(({ callbacks }) => callbacks)
    const unanswered = callbacksIn(container).filter(name => !name.startsWith('actHint') && !answers.some(callbacks => name in callbacks))
    expect(new Set(unanswered), container).toEqual(new Set(neverCalled[container]))
  }
})

const layerAt = (symbol: string, path: string) =>
  path.split('.').reduce<Layer>((above, part) => library[above.show!]!.layers.find(({ name }) => name === part)!, { show: symbol })

const symbolAt = (symbol: string, path: string) => layerAt(symbol, path).show!

const picturesIn = (symbol: string, { layers } = library[symbol]!): string[] =>
  layers.flatMap(({ show }) => (show && library[show] ? picturesIn(show) : (show ?? [])))

/** For these the bubble has a picture of its own. */
const drawnAnew = ['wantPaper', 'wantGoggles', 'wantGoggle']

test('a bubble shows the thing that is to be brought', () => {
  const { characters } = newState()
  const faults = stories.flatMap(({ chapters }) =>
    chapters.flatMap(({ container, wants }) =>
      Object.entries(wants).flatMap(([name, want]) => {
        const { at, who = 'nuvi', carry } = want
        if (!at || !carry || /nuvi|mom/i.test(carry.copy)) return []
        const bubble = library[symbolAt(container, `bubble${characters[who].letter}.hint`)]!
        const shown = picturesIn('', { layers: bubble.layers.filter(({ on }) => on?.[0] === bubble.labels![name]) })
        const things = [carry.copy, ...pressPaths(want)].flatMap(path => picturesIn(symbolAt(container, path)))
        return things.some(picture => shown.includes(picture)) ? [] : name
      }),
    ),
  )
  expect(new Set(faults)).toEqual(new Set(drawnAnew))
})

/** A clip stays where it is when it is sent to a label that it lacks. Here that is a fault, told at once: the story might stand still. */
function watchLabels() {
  for (const verb of ['stopAt', 'playFrom'] as const) {
    const send = Clip.prototype[verb]
    Clip.prototype[verb] = function (this: Clip, to) {
      if (typeof to === 'string' && !this.hasLabel(to)) throw new Error(`${this.name} has no label "${to}"`)
      send.call(this, to)
    }
    onTestFinished(() => void Object.assign(Clip.prototype, { [verb]: send }))
  }
}

function tapOfHintHand(game: GameCore) {
  const hand = game.part('hand1')
  return hand.currentLabel === 'blank' ? null : hand.children[0]!.toStage(fingertip)
}

/** Here the hand means her eyes or the goggles on them; at the eye machine her face is hidden behind the button. */
const meansHerFace = new Set(
  'eyePoseLbl rightEyeLbl leftEyeLbl eyeHitLbl nuviEyes goggleLbl bigGogLbl eyesDropLbl endGogLbl leftBtnLbl rightBtnLbl'.split(' '),
)

function coversAFace(game: GameCore) {
  const hand = game.part('hand1')
  if (hand.currentLabel === 'blank' || meansHerFace.has(hand.currentLabel)) return false
  const finger = [3, -7] as const
  const palm = [-11, -2] as const
  const points = [fingertip, finger, palm].map(point => hand.children[0]!.toStage(point))
  return headsIn(game.story!.scene).some(head => points.some(point => head.hits(point)))
}

/** Who waits at a label that no mood follows could wait for ever. */
const standsStill = ({ state }: GameCore) =>
  Object.values(state.characters).flatMap(({ waited, figure }) =>
    waited !== null && figure && !figure.nextLabel ? `${figure.name} at "${figure.currentLabel}"` : [],
  )

const openBubbles = ({ story }: GameCore) =>
  ['bubbleH', 'bubbleM', 'bubbleD'].flatMap(name => story!.scene.find(name, Clip) ?? []).filter(({ currentFrame }) => currentFrame)

function isCutOff(bubble: Clip) {
  const [left, top, right, bottom] = bubble.box()!
  return [bubble.toStage([left, top]), bubble.toStage([right, bottom])].some(
    ([x, y]) => x < 0 || x > stageWidth || y < 0 || y > stageHeight,
  )
}

/** Where a thing stands in front of its own target, a tap on the same spot a second later means the target. */
const standsInFront = new Set(['momClick', 'wantBackNuvi', 'wantNuvi', 'clickMeMom'])

/** In colour values: less than a child would tap at. */
const leastSeen = 600

/** What is left where something was taken, level by level: the swing, other towels, ear buds and lollipops, and whoever had it. */
const rest: Readonly<Record<number, readonly string[]>> = {
  1: ['nuvi2'],
  2: ['towelMc1', 'budsMc'],
  3: ['mom', 'bowlMc'],
  4: ['towelMc', 'doc'],
  5: ['nuvi', 'towelMc1', 'nuviZoom', 'bedmc'],
}

/** Here the thing is part of somebody's picture, and the touch area lies by another part. */
const shownBy: Readonly<Record<string, string>> = { wantPaper: 'mom' }

/** What a child sees and presses: the part itself, or the one that an invisible touch area lies by. */
const thingsToPress = (name: string, { level: { container }, openWant }: Story) =>
  pressPaths(openWant!).flatMap(path => {
    const { show, by } = layerAt(container, path)
    return picturesIn(show!).length ? path : (shownBy[name] ?? by ?? [])
  })

describe.each(stories)('level $level', ({ level, chapters }) => {
  test('can be played to its end; all its wants and callbacks come up, what they name is there, and one speaks at a time', async () => {
    const faults = new Set<string>()
    const unused = new Set(chapters.flatMap(({ wants, callbacks }) => [...Object.keys(wants), ...Object.keys(callbacks)]))
    watchLabels()
    for (const seed of [1, 7, 12]) {
      const player = new Player(seed).begin(level)
      const { game } = player
      player.playUntil(undefined, name => {
        unused.delete(name)
        const tap = tapOfHintHand(game)
        if (tap && !player.places.some(place => game.part(place).hits(tap))) faults.add(`${name}: the hint hand taps beside it, at ${tap}`)
        if (coversAFace(game)) faults.add(`${name}: the hint hand covers a face`)
        const bubbles = openBubbles(game)
        if (bubbles.length > 1) faults.add(`${name}: two bubbles are open`)
        if (bubbles.some(isCutOff)) faults.add(`${name}: its bubble is cut off`)
        const { mirrored = false } = game.story!.openWant!
        if (bubbles.some(({ scaleX }) => scaleX < 0 !== mirrored)) faults.add(`${name}: its bubble points away from who speaks`)
        for (const figure of standsStill(game)) faults.add(`${name}: no waiting changes the mood of ${figure}`)
        const { characters, dragObject } = game.state
        const { figure } = characters.nuvi
        if (dragObject?.name === 'DNuvi' && figure!.isShown && figure!.box()) faults.add(`${name}: she is carried, and stands there too`)
      })
      for (const call of player.stepper.calls) unused.delete(call)
      // This player answers at once, and so leaves the voices the least time.
      for (const fault of await spokenOver(player)) faults.add(fault)
      expect(player.looping).toEqual([])
    }
    expect([...faults]).toEqual([])
    expect([...unused]).toEqual([])
  })

  test('what is taken up has to be carried: a double tap does not put it down, and it does not lie in its own target', () => {
    const player = new Player().begin(level)
    const { game } = player
    const inHand = () => game.state.dragObject?.name
    player.playUntil(undefined, name => {
      const { press, carry } = game.story!.openWant!
      if (!press || !carry?.onto || inHand()) return
      const point = player.pointOn(player.places[0]!)
      for (const rest of standsInFront.has(name) ? [3] : [3, 30]) {
        game.stage.pointer.press(point)
        player.ticks(rest)
        game.stage.pointer.press(point)
        expect(inHand(), name).toBe(carry.copy)
      }
    })
  })

  test('what is to be pressed is seen, and what is in the hand lies in its old place no longer', () => {
    const player = new Player().begin(level)
    const { game } = player
    const { renderer } = nodeCanvas(stageWidth, stageHeight)
    const paint = () => {
      game.stage.draw(renderer)
      return renderer.context.getImageData(0, 0, stageWidth, stageHeight)
    }
    const isSeen = (path: string) => {
      const part = game.part(path, Part)
      const { visible } = part
      const withIt = paint()
      part.visible = false
      const apart = valuesApart(withIt, paint())
      part.visible = visible
      return apart > leastSeen
    }
    const faults = new Set<string>()
    let things: string[] = []
    player.playUntil(undefined, name => {
      const { dragObject } = game.state
      if (dragObject) {
        // It may hang in front of its old place.
        dragObject.visible = false
        for (const path of things) if (isSeen(path) && !rest[level]?.includes(path)) faults.add(`${name}: ${path} still lies there`)
        dragObject.visible = true
        return
      }
      things = thingsToPress(name, game.story!)
      for (const path of things) if (!isSeen(path)) faults.add(`${name}: ${path} is not seen`)
    })
    expect([...faults]).toEqual([])
  })

  // In a pause the clips go on and the level's own time does not, so nothing may count on their keeping in step.
  test.each([23, 47, 101])('ends for a slow player with a pause of %i ticks after every ten', pause => {
    const player = new Player().begin(level)
    const { game } = player
    let played = 0
    player.ticks = count => {
      for (let i = 0; i < count; i++) {
        game.clock.ticks(1)
        if (++played % 10) continue
        game.callPause()
        game.clock.ticks(pause)
        game.callUnpause()
      }
    }
    // Now and then it is quick enough for the bottle of eye drops, which does not wait for ever.
    player.playUntil(undefined, () => player.ticks(Math.ceil(game.random() * 40)))
    expect(game.state.levelupDone || game.state.currentLevel).toBe(level === 1 ? 2 : true)
  })
})

test.each([
  [3, 'wantPaper', 'mom', 90, ['normal', 'tense']],
  [3, 'wantNuvi', 'doc', 90, ['normal', 'tense']],
  [5, 'wantGoggles', 'nuvi', 110, ['normal', 'watch']],
  [5, 'wantVideoGame1', 'nuvi', 110, ['ExpNormalGog', 'ExpTenseGog']],
  [5, 'wantEndGoggl', 'bedmc.nuvi2', 110, ['ExpNormalNG', 'ExpTenseNG']],
])('in level %i a late start on %s gives %s new patience, but not for ever', (level, want, figure, nearlyTooLong, moods) => {
  const player = new Player().begin(level).playUntil(want)
  player.ticks(nearlyTooLong)
  player.act()
  const shown = [nearlyTooLong, 20].map(ticks => {
    player.ticks(ticks)
    return player.game.part(figure).currentLabel
  })
  expect(shown).toEqual(moods)
})

test.each([
  [3, 'closeZoom', 0],
  [3, 'wantCandy', 1],
  [4, 'moveTowel', 0],
  [5, 'wantBallYelw', 1],
])('in level %i a child finds out alone what %s is about: after %i taps no hand shows it', (level, want, taps) => {
  const player = new Player().begin(level).playUntil(want)
  for (let i = 0; i < taps; i++) player.act()
  expect([player.want, player.game.part('hand1').currentLabel]).toEqual([want, 'blank'])
})

test.each([
  [3, 'lightEyes', 'DtourchMc'],
  [5, 'wantTissuePaper', 'DtowelMc'],
])('in level %i no bubble shows that %s means rubbing, so the hand does, and again after each short rub', (level, want, copy) => {
  const player = new Player().begin(level).playUntil(want)
  while (player.game.state.dragObject?.name !== copy) player.act()
  const hand = player.game.part('hand1.hand1')
  const fingerAt = () => hand.toStage(fingertip)[0]
  for (let rubs = 0; rubs < 3; rubs++) {
    const seenAt = Array.from({ length: 30 }, () => {
      player.ticks(1)
      return fingerAt()
    })
    expect(hand.isShown).toBe(true)
    expect(Math.max(...seenAt) - Math.min(...seenAt)).toBeGreaterThan(40)
    player.rub(player.places[0]!, 10)
    // It does not lie under the finger.
    expect(hand.isShown).toBe(false)
    // A finger that goes astray needs it, too.
    for (let i = 0; i < 20; i++) {
      player.game.stage.pointer.move([100 + i, 60])
      player.ticks(1)
    }
  }
})
