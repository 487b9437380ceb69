// Nuvi at the clinic and in the eye tests: the story waits for her callbacks, and what should meet does meet.
import { expect, test } from 'vitest'
import type { Point } from '../../src/stage/symbol'
import { library } from '../../src/symbol_library'
import { pupils } from '../../src/symbol_library/level_scenes/eye_tests/eye_machine'
import { trace } from '../../src/symbol_library/stances'
import { watch } from './watch'

const onChair = 'Mc_BN_level2sitting'
const tested = 'Mc_BN_level3sittingcopy'

/**
 * The straight distance between two points, against which the limits below are set.
 */
const apart = ([x, y]: Point, [otherX, otherY]: Point) => Math.hypot(x - otherX, y - otherY)

test.each([
  [onChair, 'docNuviAnim', ['29 Dontrubyoureyes', '73 docNuviAnimDone']],
  [onChair, 'eatLollipop', ['11 LollipopSound', '30 LollipopSound', '77 LollipopSound', '96 LollipopSound', '124 eatLollipopDone']],
  [onChair, 'dntTestTalk', ['11 WontTreatment', '94 dntTestTalkDone']],
  [onChair, 'yeahAnim', ['25 yeahAnimDone3']],
  [tested, 'eyeDropAnim', ['89 eyeDropAnimDone']],
  [tested, 'beatuBeachTalk', ['8 Beach', '42 beatuBeachTalkDone']],
  [tested, 'beatuBeachTalk1', ['8 Backyard', '49 beatuBeachTalkDone']],
  [tested, 'hifiAnim', ['19 HighFive', '43 hifiAnimDone']],
  [tested, 'hifiAnim1', ['19 HighFive', '43 hifiAnim1Done']],
  [tested, 'okColor', ['9 OkSound', '40 okSayDone']],
  [tested, 'okSay1', ['9 OkSound', '40 okSay1Done']],
  [tested, 'lookWrongObject', ['24 lookObjectAnimDone']],
  [tested, 'noSay', ['12 NoSound', '39 wrongReactionDone']],
  [tested, 'wrongSay', ['11 NuviWrong', '52 wrongReactionDone']],
  [tested, 'focusSay', ['14 NuviFocus_DONE', '53 wrongReactionDone']],
  [tested, 'yeahAnim', ['48 yeahAnimDone']],
  [tested, 'hurrayEnd', ['38 hurrayEndDone']],
  [tested, 'shapeTestTalk', ['12 IhaveclearedTest', '63 shapeTestTalkDone']],
])('%s at "%s" is heard and calls back once, also the second time', (figure, label, expected) => {
  const { clip, during } = watch(figure)
  for (const _ of [1, 2]) {
    // Leaving for `blank` in between makes her enter the pose anew. The second round would show a
    // pose that calls back only the first time, or that carries something over from its first run.
    clip.stopAt('blank')
    clip.stopAt(label)
    // The longest pose calls back at tick 124, so 300 ticks leave room for a repeated callback to
    // show.
    expect(during(300)).toEqual(expected)
  }
})

test('Mom and Nuvi wait behind the door until they are let in', () => {
  const { clip, during } = watch('nuvi_mom_door_in')
  clip.stopAt('blank')
  // A box of null means that nothing at all is drawn, so neither of them can be seen before the
  // game lets them in.
  expect([during(30), clip.box()]).toEqual([[], null])
  clip.playFrom(1)
  expect(during(60)).toEqual(['3 AppearSound', '12 comeInBothDone', '40 bothAreThere'])
})

test('the close-up waits for the torch, and its meter stays where the game has put it', () => {
  const { clip, during } = watch(onChair)
  clip.stopAt('zoomEyes')
  const meter = clip.part('baby.barMc')
  // The meter is still on frame 0 after sixty ticks: it doesn't run by itself, and only the game
  // moves it.
  expect([during(60), meter.currentFrame]).toEqual([['4 zoomEyesDone'], 0])
  meter.stopAt('endLevel')
  clip.part('baby').playFrom('midZoomOut')
  // The close-up that contains the meter plays on from another label here. The meter must keep the
  // label set from outside and not be put back to its start by its parent.
  expect([during(60), meter.currentLabel]).toEqual([['2 midZoomOutDone'], 'endLevel'])
})

test('she shows and says each answer that she is given, one after the other', () => {
  const { clip, during } = watch(tested)
  for (const [pose, label, word, voice, end] of [
    ['numberTalk', 'sqaure', 'Square', 'SquareSay', 38],
    ['numberTalk', 'one', 'One', 'OneSay', 38],
    ['numberTalk1', 'Lbl100', 'A hundred', 'HumdredSay', 40],
    ['numberTalk1', 'Lbl7', 'Seven', 'SevenSay', 40],
    ['numberTalk', 'pink', 'Pink', 'PinkSay', 38],
  ] as const) {
    // Neighbouring rows use the same pose, so another one is set in between to make her start the
    // talk again.
    clip.stopAt('expTenseRed')
    clip.stopAt(pose)
    const box = clip.part('answer.textTalking')
    // The pose comes first and the answer second. Both voice and word then have to follow the
    // answer, although the pose itself is the same for several rows.
    box.stopAt(label)
    expect(during(60)).toEqual([`9 ${voice}`, `${end} numberTalkDone`])
    // The words lie on top of the box, as its last child.
    expect(box.children.at(-1)).toHaveProperty('words', word)
  }
})

test.each([
  ['BN_step3num_col_', 'BNfacecopy'],
  ['BN_step3num_col_copy', 'BNfacecopy'],
  ['BN_tense_step3_d3back', 'BNfaceback'],
])('at a right answer she nods twice, and her hands rest: %s', (pose, headSymbol) => {
  const { frames = 1, layers } = library[pose]!
  const waysOf = (symbol: string) => layers.filter(({ show }) => show === symbol).map(layer => trace(layer, [0, 0], frames))
  const [head] = waysOf(headSymbol)
  // A head counts as bowed when it is more than 5 units lower than on the first frame, as y grows
  // downwards.
  const isBowed = head!.map(([, y]) => y > head![0]![1] + 5)
  // Counts the frames on which a bow begins: bowed now, but not on the frame before. The sequence
  // no, yes, yes, no, yes gives 2. Frame 0 can't be bowed, since it is compared with itself.
  expect(isBowed.filter((bowed, frame) => bowed && !isBowed[frame - 1])).toHaveLength(2)
  // For each hand, the farthest that it ever gets from where it was on the first frame.
  for (const [start, ...others] of waysOf('BNpam')) expect(Math.max(...others.map(place => apart(place, start!)))).toBeLessThan(3)
})

test.each([
  ['BN_shoking', 156],
  ['BNhurry', 135],
])('her hands are at her chin when the Doctor has spoken, and go on from there: %s', (next, lastFrame) => {
  const handsOf = (pose: string, frame: number) => {
    const { frames = 1, layers } = library[pose]!
    // The same point of each hand, taken from a single frame of its traced way.
    return layers.filter(({ show }) => show === 'BNpam').map(layer => trace(layer, [6, 4], frames)[frame]!)
  }
  const before = handsOf('BN_tense_red_eye_sitlookatdoc', lastFrame)
  // Hands are compared by their position in the list, so both poses must name them in the same
  // order.
  for (const [i, hand] of handsOf(next, 0).entries()) expect(apart(hand, before[i]!)).toBeLessThan(3)
})

test('a tear that has been dabbed stays faint while she breathes', () => {
  const { clip, during } = watch(tested)
  clip.stopAt('waterInEyes')
  // This is what the game does when the tissue touches a tear. The breathing pose then runs for
  // sixty ticks and must not write its own alpha over it, while the other tear, left alone, stays
  // at 1.
  clip.part('baby.wat1').alpha = 0.4
  during(60)
  expect([clip.part('baby.wat1').alpha, clip.part('baby.wat2').alpha]).toEqual([0.4, 1])
})

/** Where a point lies on a frame, seen through these symbols from the outermost in. `which` chooses between two layers alike. */
function placeOf([outer, inner, ...deeper]: readonly string[], point: Point, frame: number, which: 'front' | 'back' = 'front'): Point {
  // With one symbol left, the point is already in that symbol's coordinates and the recursion
  // ends.
  if (!inner) return point
  const { frames = 1, layers } = library[outer!]!
  // Layers are listed from back to front, so the last match is the one in front.
  const layer = layers.filter(({ show }) => show === inner).at(which === 'front' ? -1 : 0)!
  // A layer that holds a frame shows that one whatever its parent does. Otherwise the inner symbol
  // is looked at on the same frame as the outer one.
  const inside = placeOf([inner, ...deeper], point, layer.held ?? frame, which)
  // A symbol with fewer frames stays on its last one: frame 8 of a symbol with one frame is read
  // as frame 0.
  return trace(layer, inside, frames)[Math.min(frame, frames - 1)]!
}

test.each([23, 33])("on frame %i of the high five her palm lies on the Doctor's", frame => {
  // The two palms are reached by different chains of symbols, but both chains start at the same
  // pose, so the two places can be compared directly.
  const hers = placeOf(['BN_step_3_hifi', 'BNpam'], [6, 4], frame)
  const his = placeOf(['BN_step_3_hifi', 'doctor_hifi', 'rhandpalm_146'], [0, 14], frame, 'back')
  expect(apart(hers, his)).toBeLessThan(22)
})

test.each([
  [['nuvi_r_eye_check_up', 'nuvi_eye_check_up_1_r', 'BNeyeredrcheck'], pupils.right],
  [['nuvi_l_eye_check_up', 'nuvi_eye_check_up_1l', 'BNeyeredlcheck'], pupils.left],
])('in %s her pupil lies where the marker of the eye machine comes to rest, and the eye does not blink', (closeUp, { x, y }) => {
  // The eyes are followed through the whole machine down to the picture of the pupil, so a shift
  // at any level in between would move the result away from the marker.
  expect(apart(placeOf(['eyecheck_machin_02', ...closeUp, '_01'], [48, 48], 8), [x, y])).toBeLessThan(2)
  // An eye that moved by itself could blink in the middle of the test.
  expect(watch(closeUp.at(-1)!).clip.isStill).toBe(true)
})
