// Everybody's lips follow the words: tick by tick, by what is drawn of the mouth and what is heard in the recording.
import { expect, test } from 'vitest'
import recordings from '../../sound/recordings/lips.json'
import { type VoiceId, voices, wordsOf } from '../../sound/voices'
import { Clip } from '../../src/stage/clip'
import { library } from '../../src/symbol_library'
import { shows, watch } from './watch'

const shutMouths = {
  girl: ['_019', '_020', 'Bitmap1copy2', 'Bitmap11'],
  mom: ['L', 'Bitmap37'],
  doctor: ['_81'],
}
const speakerOf = (line: string) =>
  (Object.keys(shutMouths) as (keyof typeof shutMouths)[]).find(who => voices[who].some(([id]) => id === line))!

/** Whether one of these pictures, or a straight mouth, is seen on each of the next ticks. */
const seen = (clip: Clip, ids: readonly string[], ticks: number, tick: () => void) =>
  Array.from({ length: ticks }, () => {
    tick()
    return clip.search('straight') !== undefined || shows(clip, ids)
  })

/** Sounds that are heard for a tenth of a second or more, in the middle of which the lips have to be shut, or open. */
function faultsOf(line: string, from: number, shut: readonly boolean[]) {
  const sounds = (recordings as Record<string, string>)[line]!.split(' ').map(sound => sound.split(/:(.*)/) as [string, string])
  const ticks = sounds.map(([second]) => from + Number(second) * 30)
  const end = Math.ceil(ticks.at(-1)!)
  const wanted: [what: string, tick: number, isShut: boolean][] = [
    ['before', from - 3, true],
    ['after', end + 2, true],
    ['long after', end + 5, true],
    ...sounds.slice(0, -1).flatMap(([, sound], i): [string, number, boolean][] => {
      const [start, next] = [ticks[i]!, ticks[i + 1]!]
      const isShut = /[mbp,.!?:]/.test(sound)
      const isVowel = /[æɑɔɛɪʊʌiuAIOW]/.test(sound)
      return next - start >= 3 && (isShut || isVowel) ? [[sound, Math.floor((start + next) / 2), isShut]] : []
    }),
  ]
  return wanted.flatMap(([what, tick, isShut]) =>
    tick in shut && shut[tick] !== isShut ? [`${line} ${what} ${tick}: ${isShut ? 'open' : 'shut'}`] : [],
  )
}

const poses = Object.entries(library).flatMap(([pose, { frames = 1, scripts }]) => {
  if (!scripts) return []
  const heard = watch(pose).during(frames)
  return heard.flatMap(news => {
    const [tick, line] = news.split(' ') as [string, string]
    return line in recordings ? [{ pose, frames, line, from: Number(tick) }] : []
  })
})

test('in every pose that speaks the lips are shut before and after, open on vowels, and meet on m, b and p', () => {
  const faults = poses.flatMap(({ pose, frames, line, from }) => {
    const { clip, ticks } = watch(pose)
    const shut = seen(clip, shutMouths[speakerOf(line)], frames, () => ticks(1))
    return faultsOf(line, from, shut).map(fault => `${pose}: ${fault}`)
  })
  expect(poses.length).toBeGreaterThan(45)
  expect(faults).toEqual([])
})

test('in every pose that speaks the box says what is heard', () => {
  const faults = poses.flatMap(({ pose, line, from }) => {
    const { clip, ticks } = watch(pose)
    ticks(from + 2)
    const read = clip.children.flatMap(box =>
      box instanceof Clip ? box.children.flatMap(part => ('words' in part ? [part.words] : [])) : [],
    )
    return read.every(words => words === wordsOf[line as VoiceId]) ? [] : `${pose} says ${line}: ${read}`
  })
  expect(faults).toEqual([])
})

test.each(['answeringMouth', 'mouthmcopy'])('%s says each of its lines, and no other after it', symbol => {
  const faults = Object.keys(library[symbol]!.labels!).flatMap(line => {
    const { clip, ticks } = watch(symbol)
    expect(seen(clip, shutMouths[speakerOf(line)], 1, () => ticks(1))).toEqual([true])
    clip.playFrom(line)
    return faultsOf(
      line,
      0,
      seen(clip, shutMouths[speakerOf(line)], 400, () => ticks(1)),
    )
  })
  expect(faults).toEqual([])
})

test('a line without a recording is mouthed while it is read, and pauses where the next one begins', () => {
  const { clip, ticks } = watch('Mom_normal_D_1_stand')
  const shut = seen(clip, shutMouths.mom, 215, () => ticks(1))
  const boxes = [
    [14, 58],
    [71, 135],
    [148, 207],
  ] as const
  for (const [full, until] of boxes) {
    expect([shut[full - 3], shut[until]], `box of ${full}`).toEqual([true, true])
    expect(new Set(shut.slice(full, until)).size).toBe(2)
  }
})
