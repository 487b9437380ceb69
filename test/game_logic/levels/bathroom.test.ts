/*
 * Plays the washing in levels 2 and 5 and checks what is seen and heard on the way. Each test
 * makes a player of its own, brings it to a want with `playUntil`, and then taps, rubs or lets the
 * player act, so no test depends on another. What is found is read straight from the game's parts:
 * labels, frames, boxes, places and running loops. Many tests look after every single tick,
 * because a wrong picture may last no longer than that. A few also search the symbol library
 * itself.
 */
import { describe, expect, test } from 'vitest'
import { Clip } from '../../../src/stage/clip'
import type { Part } from '../../../src/stage/part'
import type { Point } from '../../../src/stage/symbol'
import { timelineOf } from '../../../src/stage/timeline'
import { library } from '../../../src/symbol_library'
import { mouthOf } from '../../faces'
import { Player } from '../../player'

// The two levels differ in the names of their parts. `holders` has the clip with the water for
// each of the three handfuls, the second and third being the same clip; `fading` has what the
// towel wipes away.
describe.each([
  {
    visit: 'after the storm',
    level: 2,
    holders: ['babyN', 'babyN1', 'babyN1'],
    fading: ['babyfaceAlpha.dustMc', 'babyfaceAlpha.waterSplash'],
  },
  { visit: 'with goggles', level: 5, holders: ['baby_1', 'baby52', 'baby52'], fading: ['babyAlpha1.waterSplash'] },
])('washing $visit', ({ level, holders, fading }) => {
  test('three times her empty hands are filled, and taps while she washes pour nothing', () => {
    const player = new Player().begin(level).playUntil('fillHands')
    const { game } = player
    for (const holder of holders) {
      // A box of `null` means that nothing is drawn there: her hands are empty each time before
      // the shower pours, and no sound is running.
      expect([player.nextWant(), game.part(`nuvi.${holder}.waterUp`).box(), player.looping]).toEqual(['fillHands', null, []])
      player.tap('hitHandPosition', 5)
      expect([game.part('Dfawaraaa').currentFrame, player.looping]).toEqual([1, ['ShowerSound']])
      for (let taps = 0; taps < 10; taps++) player.tap('hitHandPosition', 5)
    }
    expect(player.nextWant()).toBe('wantTowel')
    // Exactly three pairs in this order. The ten taps during each washing would have added more if
    // they had poured.
    expect(player.heard.filter(id => /Shower|WashFace/.test(id))).toEqual(holders.flatMap(() => ['ShowerSound', 'WashFaceSound']))
    expect(['fawaraaa', 'tabelMc', 'Dfawaraaa'].map(path => game.part(path).isShown)).toEqual([true, true, false])
  })

  test('the shower glides to her hands, pours only there, and glides back into the hand', () => {
    const player = new Player().begin(level).playUntil('fillHands')
    const { game } = player
    const shower = game.part('Dfawaraaa')
    let at: Point = [shower.x, shower.y]
    const poursAt = new Set<string>()
    const go = () => {
      player.ticks(1)
      // Less than 40 units in one tick is a glide; a jump to her hands or back would be longer.
      expect(Math.hypot(shower.x - at[0], shower.y - at[1])).toBeLessThan(40)
      at = [shower.x, shower.y]
      // Any frame but the first is pouring. Each place where that happens is noted once, so a
      // single entry means that the shower stood still meanwhile.
      if (shower.currentFrame) poursAt.add(at.join())
    }
    player.tap('hitHandPosition')
    while (!game.state.dragObject) go()
    // One step more covers the moment when the shower is back in the hand, where a jump would be
    // most likely.
    go()
    expect(poursAt.size).toBe(1)

    game.stage.pointer.move([300, 200])
    player.ticks(1)
    expect([shower.x, shower.y]).toEqual([300, 200])
  })

  test('every step of the towel is seen, and nothing comes back while it rests', () => {
    const player = new Player().begin(level).playUntil('moveTowel')
    const left = () => fading.map(path => player.game.part(`nuvi.${path}`).alpha)
    let steps = 0
    for (; player.want === 'moveTowel'; steps++) {
      const before = left()
      player.rub('hitFace', 5)
      // Rubbing beside her face must bring nothing back: after it, everything has to be fainter
      // than at the start of the round.
      player.rub('soapMc', 30)
      for (const [i, alpha] of left().entries()) expect(alpha).toBeLessThan(before[i]!)
    }
    expect([steps, Math.max(...left())]).toEqual([11, 0])
  })
})

test.each([
  { want: 'wantGoggles', moods: ['ExpTenseGog', 'ExpSobbingGog', 'ExpTenseGog', 'ExpSobbingGog'] },
  { want: 'wantTowel', moods: ['tenseWater1', 'sobbWater1', 'tenseWater1', 'sobbWater1'] },
  { want: 'wantGogglesBack', moods: ['watch', 'tense', 'sobbing'] },
])('left waiting for $want she sobs, until the player helps', ({ want, moods }) => {
  const player = new Player().begin(5).playUntil(want)
  const shown = moods.map(() => {
    // A mood lasts 120 ticks, so 121 go safely past each change. Every list ends on a sobbing
    // mood, so the loop must be running at the end.
    player.ticks(121)
    return player.game.part('nuvi').currentLabel
  })
  expect([shown, player.looping]).toEqual([moods, ['sobbingSound']])
  player.act()
  expect(player.looping).toEqual([])
})

test.each<[what: string, level: number, want: string, thing: string, from: Point]>([
  ['the lower towel', 2, 'wantTowel', 'towelMc1', [-56, 21]],
  ['her other eye', 2, 'eyeCleaning', 'nuvi', [103, -24]],
  ['a lens of the goggles', 5, 'wantGogglesBack', 'goggleMc', [-34, -12]],
  ['the gap between the lenses', 5, 'wantGogglesBack', 'goggleMc', [-3, -19]],
])('a tap on %s counts, too', (_, level, want, thing, [across, down]) => {
  const { game } = new Player().begin(level).playUntil(want)
  // In `eyeCleaning` the bud is already carried, so the tap is known to count by a change of what
  // is in the hand, not by something being there.
  const inHand = game.state.dragObject
  const { x, y } = game.part(thing)
  game.stage.pointer.press([x + across, y + down])
  expect(game.state.dragObject).not.toBe(inHand)
})

test('no handful of water takes dust off her face: all of it is left for the towel', () => {
  const player = new Player().begin(2).playUntil('fillHands')
  // Each pose has dust of its own, so the pose shown at the moment is looked up anew every time.
  const dust = () => (player.game.part('nuvi').children.find(pose => pose.isShown) as Clip).part('dustMc').box()
  const storm = dust()
  const seen = new Set<string>()
  // The limit ends the loop if the towel's want never comes; the list of labels below would then
  // fall short.
  for (let ticks = 0; player.want !== 'moveTowel' && ticks < 500; ticks++) {
    expect(dust()).toEqual(storm)
    seen.add(player.game.part('nuvi').currentLabel)
    if (player.want) player.act()
    else player.ticks(1)
  }
  // A set keeps the order of first appearance, so this checks the sequence of the poses as well.
  expect([...seen]).toEqual(['handNormal', 'faceWash', 'handNormal1', 'faceWash1', 'faceWash2', 'normalWater'])
})

test('the dust that the towel has wiped away stays away', () => {
  // A hidden clip hides everything inside it, so the search does not go further there.
  const isDusty = (part: Part): boolean => part.isShown && (part.name === 'dustMc' || (part instanceof Clip && part.children.some(isDusty)))
  const player = new Player().begin(2).playUntil('moveTowel')
  const { scene } = player.game.story!
  const dusty: string[] = []
  player.playUntil(undefined, want => isDusty(scene) && dusty.push(want))
  expect(new Set(dusty)).toEqual(new Set(['moveTowel']))
})

test('what her poses bring of the room stands where the room has it', () => {
  const player = new Player().begin(2).playUntil('fillHands')
  const { game } = player
  // Two opposite corners of the stage, seen through the part. If both agree, so do its place and
  // its size.
  const corners = (part: Part) => [part.toStage([0, 0]), part.toStage([800, 480])].flat()
  // Precision 0 allows a difference of less than half a unit.
  const samePlace = (part: Part) => corners(part).map(at => expect.closeTo(at, 0))
  expect(corners(game.part('nuvi.babyN').children[0]!)).toEqual(samePlace(game.part('tabelMc')))

  game.part('nuvi').stopAt('zoomNuvi')
  const { children } = game.part('nuvi.babyzoom.mc')
  // The lowest and the topmost clip of the close view both have to lie as the whole scene does.
  for (const room of [children[0], children.at(-1)] as Clip[]) expect(corners(room)).toEqual(samePlace(game.story!.scene))
})

test('the wet bud is at the finger that has dipped it', () => {
  const { game } = new Player().begin(2).playUntil('eyeCleaning')
  const { name, x, y } = game.state.dragObject!
  expect([name, x, y]).toEqual(['DbudsNewMc', ...game.stage.pointer.point])
})

test('her eyes are shut as long as the bud can come near them', () => {
  const player = new Player().begin(2).playUntil('eyeCleaning')
  const [eyes] = player.game.part('nuvi.babyzoom.mc.eyesMc').children as [Clip]
  const { layers } = timelineOf(library.BNeyesore_withoutdirt!)
  // Counts the layers with an iris that are on in the current frame of the eyes. None means that
  // they are shut.
  const irises = () => layers.filter(({ layer, on }) => layer.show === '_01' && on![eyes.currentFrame]).length
  const seen = Array.from({ length: 200 }, (_, tick) => {
    // Half of the 200 ticks are spent waiting, the other half while the bud is at work.
    if (tick === 100) player.act()
    player.ticks(1)
    return irises()
  })
  expect(Math.max(...seen)).toBe(0)
})

test('the ear bud does not cheer her up: her eyes are still sore', () => {
  const player = new Player().begin(2).playUntil('eyeCleaning')
  player.act()
  while (player.want !== 'wantBackNuvi') {
    // The label of the close view is given as the message, so a failure tells in which pose her
    // mouth was wrong.
    expect(mouthOf(player.game.part('nuvi')), player.game.part('nuvi.babyzoom').currentLabel).toBe('frown')
    player.ticks(1)
  }
  expect(mouthOf(player.game.part('nuvi'))).toBe('frown')
})

test('the dust that the bud has wiped away stays away', () => {
  // Follows the layers down through all symbols within symbols until it meets the picture of the
  // dust.
  const hasDust = (symbol = ''): boolean => symbol === 'Bitmap44' || !!library[symbol]?.layers.some(({ show }) => hasDust(show))
  // This one has the dust in spite of its name. It also shows that the search can find it, which
  // gives the empty list below its meaning.
  expect(hasDust('BN_tense_without_dirt')).toBe(true)
  expect(['BN_tense_dirt_reemove', 'BN_tense_red_eye_standdrag', 'Mc_BabystndFstep1copy'].filter(hasDust)).toEqual([])

  const player = new Player().begin(2).playUntil('eyeCleaning')
  const dust = player.game.part('nuvi.babyzoom.mc.eyesMc.dustAnim')
  player.act()
  expect(dust.box()).not.toBe(null)
  player.ticks(92)
  // The dust is gone while the wiping is still heard, and must not return when that ends.
  expect([dust.box(), player.looping]).toEqual([null, ['WipingLoop']])
  player.nextWant()
  expect([dust.box(), player.looping]).toEqual([null, []])
})

test('as she is taken from the basin she steps back with both feet, from as large as she stood there', () => {
  const player = new Player().begin(2).playUntil('wantBackNuvi')
  const [before, carried] = ['nuvi', 'DNuvi'].map(path => player.game.part(path)) as [Clip, Clip]
  player.tap('nuvi')
  const seen = Array.from({ length: 14 }, () => {
    player.ticks(1)
    const { scaleX, turn } = carried.children.at(-1)!
    // The figure lies inside the carried clip, so both scales are multiplied, then compared with
    // how large she stood at the basin.
    return { size: (carried.scaleX * scaleX) / before.scaleX, leans: Math.sign(turn) }
  })
  // `slice(1)` shifts the list by one, so each size is divided by the one before it. No single
  // tick may shrink her by a tenth or more.
  const steps = seen.slice(1).map(({ size }, i) => size / seen[i]!.size)
  expect(seen[0]!.size).toBeGreaterThan(0.9)
  expect(Math.min(...steps)).toBeGreaterThan(0.9)
  // She leans to one side, to the other and stands straight in between; with one foot only, a sign
  // would be missing.
  expect(new Set(seen.map(({ leans }) => leans))).toEqual(new Set([1, -1, 0]))
})
