// Fingers, colours, plates and shapes are all asked this way: five questions in any order, and after a wrong answer the same one again.
import type { Want, Wants } from '../../level_player/level'
import type { Story } from '../../level_player/story'

/** What tells one test from another. */
export interface Quiz {
  pool: readonly string[]
  /** Brings a question on, and tells the keys that answer it, one after the other. */
  ask(question: string): readonly string[]
  /** Shows the keys that have been pressed for it. */
  typed?(keys: readonly string[]): void
  /** Nuvi has a look before she says whether it is so. */
  looksFirst?: true
  mark(isRight: boolean, lastKey: string): void
  /** Nuvi takes up a pose. */
  shows(pose: string): void
  /** She says the answer. */
  says(question: string): void
  /** After a wrong answer. */
  retry?(): void
  /** The question leaves, and after the last one the test does. */
  next(): void
  end(): void
}

/** In ticks: a child who taps a digit again and again means it once, and rests no longer in between. */
const betweenTaps = 40

const wrngReactionArr = ['noSay', 'wrongSay', 'focusSay']

export type Questions = ReturnType<typeof questions>

export function questions(story: Story) {
  const { game } = story
  let quiz: Quiz
  let pool: string[] = []
  let question = ''
  let rightKeys: readonly string[] = []
  let given: string[] = []
  let pressedAt = 0

  const isRight = () => given.every((key, i) => key === rightKeys[i])

  function begin(chosen: Quiz) {
    quiz = chosen
    pool = [...quiz.pool]
    ask()
  }

  function ask() {
    question = story.draw(pool)!
    rightKeys = quiz.ask(question)
  }

  /** The question has come on, and can be answered. */
  function listen() {
    given = []
    story.want(rightKeys[0]!)
  }

  function pressed(key: string) {
    const rightKey = rightKeys[given.length]!
    const isMeant = key !== given.at(-1) || key === rightKey || game.clock.now - pressedAt > betweenTaps
    pressedAt = game.clock.now
    if (!isMeant) return story.want(rightKey)
    game.play('ButtonSelection')
    given.push(key)
    quiz.typed?.(given)
    const nextKey = isRight() && rightKeys[given.length]
    if (nextKey) story.want(nextKey)
    else if (quiz.looksFirst) quiz.shows(isRight() ? 'lookObjectAnim' : 'lookWrongObject')
    else judge()
  }

  function judge() {
    game.play(isRight() ? 'Appear04RighAnim' : 'WrongSelection02')
    game.stopSound('focusSND', 'noSND', 'wrongSND')
    quiz.mark(isRight(), given.at(-1)!)
    if (isRight()) quiz.says(question)
    else quiz.shows(story.anyOf(wrngReactionArr)!)
  }

  return {
    begin,
    ask,
    listen,

    /** A want for each key that can be the right one, and called like it. Any of the keys may be pressed for it. */
    wantsFor: (keys: readonly string[], choice: Pick<Want, 'press' | 'except'>): Wants =>
      Object.fromEntries(keys.map(key => [key, { ...choice, happens: pressed }])),

    callbacks: {
      lookObjectAnimDone: judge,
      wrongReactionDone() {
        quiz.shows('expTenseRed')
        quiz.retry?.()
        listen()
      },
      numberTalkDone() {
        quiz.shows('expTenseRed')
        if (pool.length) quiz.next()
        else quiz.end()
      },
    },
  }
}
