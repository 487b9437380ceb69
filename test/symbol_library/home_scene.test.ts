// The clips of Nuvi's room, driven as the level drives them.
import { expect, test } from 'vitest'
import type { Point } from '../../src/stage/symbol'
import { Text } from '../../src/stage/text'
import { watch } from './watch'

const pad = 'preList.pad'
const card = 'testCases.choosePan'

function atHome() {
  const { clip: scene, ticks, after } = watch('Step5')
  const untouched = after(() => {})
  // Opens the card and chooses its question. The opening calls back at tick 18, so the card has
  // arrived when this returns.
  const ask = (question: string) => {
    scene.part('testCases').playFrom(1)
    scene.part(card).stopAt(question)
    ticks(18)
  }
  return { scene, ticks, after, ask, untouched }
}

test('nothing starts by itself, neither at first nor when the room comes back from the close-up', () => {
  const { scene, ticks, after, untouched } = atHome()
  scene.stopAt(1)
  ticks(5)
  // `untouched` was recorded on the first frame with nothing done to the room. The second list
  // covers the return from the close-up, where the clips of the room appear again and might start
  // playing.
  expect([untouched, after(() => scene.stopAt(0))]).toEqual([[], []])
})

test.each([
  ['preList', 1, ['0 discriptionsound', '15 preListZoomDone']],
  ['preList', 'midList', ['6 midListZoomDone']],
  ['testCases', 1, ['3 discriptionsound', '18 testZoomDone']],
  ['testCases', 'testMid', ['9 testMidDone']],
  ['screenGoes', 2, ['7 screenChangeDone']],
  ['afterDay', 1, ['65 afterDayPatchDone']],
  ['afterDay', 'midDayAnim', ['33 midDayAnimDone']],
])('%s, played from %s, calls back once and rests', (path, from, heard) => {
  const { scene, after } = atHome()
  // The whole list is compared, so a second callback or an extra sound fails as well.
  expect(after(() => scene.part(path).playFrom(from))).toEqual(heard)
})

test.each([
  ['firstText', 2, ['69 firstTextDone']],
  ['secondText', 1, ['0 Textreadout', '28 secondTextDone']],
  ['thirdText', 1, ['0 Textreadout', '29 thirdTextTextDone']],
  ['fourthText', 1, ['0 Textreadout', '50 fourthTextDone']],
  ['fifthText', 1, ['0 Textreadout', '23 fifthTextDone']],
])('the precaution %s is blank until it is typed', (name, from, heard) => {
  const { scene, after } = atHome()
  // The pages lie on the pad inside the list, which has to be opened first.
  after(() => scene.part('preList').playFrom(1))
  const page = scene.part(`${pad}.${name}`)
  expect(page.box()).toBe(null)
  expect(after(() => page.playFrom(from))).toEqual(heard)
  // The typing uncovers the lines by means of masks. Once a page is written none may be left, or
  // part of the text could stay covered.
  expect(page.children.map(({ mask }) => mask).filter(Boolean)).toEqual([])
})

test('what is written on the list lies free of the flower that a service may show in the corner', () => {
  const { scene, after } = atHome()
  after(() => scene.part('preList').playFrom(1))
  const pages = ['firstText', 'secondText', 'thirdText', 'fourthText', 'fifthText'].map(name => scene.part(`${pad}.${name}`))
  // Jumps to the finished text, so that the lines are measured in full and not half typed.
  for (const page of pages) page.stopAt('typeEnd')
  const lines = pages.flatMap(page => page.children.filter(child => child instanceof Text))
  // The left end of each line, taken into stage coordinates.
  const lowerLeft = lines.map(line => line.toStage([line.box()[0], 0]))
  expect(lowerLeft.filter(([x, y]) => x < 100 && y > 380)).toEqual([])
})

test.each([
  ['eyesEtchLbl', 'txt', '64 eyeRubTextDone'],
  ['tvAwayLbl', 'txt2', '68 disTvTextDone'],
  ['midicinAwayLbl', 'txt3', '116 eyeDropTextDone'],
  ['gamePlayLbl', 'txt4', '128 gotoBedTextDone'],
])('the card comes back for %s without the marks of the question before, and types it', (question, text, heard) => {
  const { scene, after, ask } = atHome()
  const marks = ['wrongMc', 'rightMc'].map(mark => scene.part(`${card}.${mark}`))
  ask('eyesEtchLbl')
  // Both marks are set on the first question, so that there is something to be cleared away.
  expect(after(() => marks.map(mark => mark.playFrom(1)))).toEqual(['10 closeAnimDone', '16 righTickMarkDone'])
  // Sends the card away as the game does between two questions. The next `ask` brings it back.
  after(() => scene.part('testCases').playFrom('testMid'))
  ask(question)
  // A mark that had kept its last frame would still have a box here.
  expect(marks.map(mark => mark.box())).toEqual([null, null])
  expect(after(() => scene.part(`${card}.${text}`).playFrom(1))).toEqual([heard])
})

// The point on the left has the larger x, 405 against 385. Two upright rectangles side by side
// couldn't give these answers, so the areas really have to follow the slant.
test.each<[string, Point, string[]]>([
  ['left of the slanted line, at its top', [405, 130], ['wrongHit']],
  ['right of it, at its foot', [385, 385], ['rightHit']],
  ['on Mom in her window', [190, 150], []],
])('a tap on the card %s', (_, point, answers) => {
  const { scene, ask } = atHome()
  ask('tvAwayLbl')
  expect(['wrongHit', 'rightHit'].filter(answer => scene.part(`${card}.${answer}`).hits(point))).toEqual(answers)
})

test('the bottle waits two seconds above each eye, there and back, and then a tap on that eye counts', () => {
  const { scene, ticks } = atHome()
  scene.stopAt(1)
  scene.part('dropAnim').playFrom(1)
  const eyes: Record<string, Point> = { hitRightMc: [332, 283], hitLeftMc: [462, 284] }
  // One character for each tick: the fourth letter of the area that is hit, R for `hitRightMc` and
  // L for `hitLeftMc`, or a blank when a tap would count for neither eye.
  const offered = Array.from({ length: 305 }, () => {
    ticks(1)
    return Object.keys(eyes).find(eye => scene.part(`dropAnim.${eye}`).hits(eyes[eye]!))?.[3] ?? ' '
  })
  // Splitting at the blanks leaves four runs of sixty: right, left, left, right. The two runs for
  // the left eye are separate only because no tap counts while the bottle turns back between them.
  expect(offered.join('').trim().split(/ +/)).toEqual([...'RLLR'].map(eye => eye.repeat(60)))
})

test.each([
  [19, 'mcBttlR', '36 righEyeDropDone'],
  [125, 'mcBttlL', '35 leftEyeDropDone'],
])('stopped on frame %i, the bottle %s gives its drop', (frame, bottle, heard) => {
  const { scene, ticks, after } = atHome()
  scene.stopAt(1)
  // Held on a frame on which this bottle is present, so the rest of the animation adds nothing to
  // what is heard.
  scene.part('dropAnim').stopAt(frame)
  ticks(1)
  expect(after(() => scene.part(`dropAnim.${bottle}`).playFrom(1))).toEqual([heard])
})

test('the blanket draws itself up when she lies down, and is down again in the morning without a sound', () => {
  const { scene, after } = atHome()
  const bed = scene.part('bedmc')
  const empty = bed.box()
  expect(after(() => bed.stopAt('sleepLbl'))).toEqual(['2 subpannelgout01', '12 bedShitUpDone'])
  // The bed is measured after it has gone back to `blank`, and must have the very box that it had
  // before she lay down.
  expect([after(() => bed.stopAt('blank')), bed.box()]).toEqual([[], empty])
})
