// Nuvi at the clinic and in the eye tests: the story waits for her callbacks, and nothing jumps where one figure takes over from another.
import { expect, test } from 'vitest'
import type { Clip } from '../src/stage/clip'
import { library } from '../src/symbol_library'
import { nodeStage } from '../tools/look/node_stage'

/**
 * Puts one symbol alone on a stage and writes its sounds and callbacks into a single list, each
 * with its tick, so that order and timing can be compared as text.
 */
function watch(symbol: string) {
  const news: string[] = []
  let tick = 0
  const stage = nodeStage(library, {
    call: name => news.push(`${tick} ${name}`),
    play: sound => news.push(`${tick} ${sound}`),
    stopSound() {},
  })
  const clip = stage.create(symbol) as Clip
  stage.root.add(clip)
  /** What is heard and called in so many ticks from now on. */
  const during = (ticks: number) => {
    // The listeners read this same counter, which starts at 0 in every call: "73 docNuviAnimDone"
    // comes in the 74th tick. The splice empties the list, so the next call reports only its own
    // news.
    for (tick = 0; tick < ticks; tick++) stage.tick()
    return news.splice(0)
  }
  return { clip, during }
}

const onChair = 'Mc_BN_level2sitting'

test.each([
  [onChair, 'docNuviAnim', ['29 Dontrubyoureyes', '73 docNuviAnimDone']],
  [onChair, 'eatLollipop', ['11 LollipopSound', '30 LollipopSound', '77 LollipopSound', '96 LollipopSound', '124 eatLollipopDone']],
  [onChair, 'dntTestTalk', ['11 WontTreatment', '94 dntTestTalkDone']],
  [onChair, 'yeahAnim', ['25 yeahAnimDone3']],
])('%s at "%s" is heard and calls back once, also the second time', (figure, label, expected) => {
  const { clip, during } = watch(figure)
  for (const _ of [1, 2]) {
    // Leaving for "blank" makes the second round enter the label anew. The 300 ticks run far
    // beyond the latest callback, at 124, so one that came twice would show.
    clip.stopAt('blank')
    clip.stopAt(label)
    expect(during(300)).toEqual(expected)
  }
})

test('Mom and Nuvi wait behind the door until they are let in', () => {
  const { clip, during } = watch('nuvi_mom_door_in')
  clip.stopAt('blank')
  expect([during(30), clip.box()]).toEqual([[], null])
  clip.playFrom(1)
  expect(during(60)).toEqual(['3 AppearSound', '12 comeInBothDone'])
})

test('the close-up waits for the torch, and its meter stays where the game has put it', () => {
  const { clip, during } = watch(onChair)
  clip.stopAt('zoomEyes')
  const meter = clip.part('baby.barMc')
  expect([during(60), meter.currentFrame]).toEqual([['4 zoomEyesDone'], 0])
  meter.stopAt('endLevel')
  clip.part('baby').playFrom('midZoomOut')
  // The meter lies inside the part that is sent on, and must keep its label while that part plays.
  expect([during(60), meter.currentLabel]).toEqual([['2 midZoomOutDone'], 'endLevel'])
})
