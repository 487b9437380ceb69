// Fingers, colours and plates: the Doctor explains, a board with keys springs out of the table, and in the end Nuvi is praised.

import type { Point } from '../../../stage/symbol'
import { Text } from '../../../stage/text'
import { colourKeyPlaces, digitKeyPlaces } from '../../../symbol_library/level_scenes/eye_tests/keys'
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { grownUpsLaugh } from '../laughter'
import type { Questions, Quiz } from './questions'
import { doctorSays, putAway, table } from './room'

/**
 * All that differs between the three tests. boardTests() runs the same course for each and reads
 * the difference from here.
 */
interface Board extends Pick<Quiz, 'pool' | 'looksFirst'> {
  /** The Doctor's poses and Nuvi's, before the questions and after them. */
  poses: { explains: string; agrees: string; praises: string; claps: string }
  /** The label of the table top, and the panel's own for leaving. */
  panel: { label: string; leaves: string }
  /** In the panel: what carries the tick and the cross, and its text for the digits that are typed. */
  display: { path: string; field?: string }
  /** In the panel: what shows the question, and its label for leaving. */
  card: { path: string; leaves: string }
  show(story: Story, card: string, question: string): void
  keys: Readonly<Record<string, Point>>
  /**
   * The keys that answer a question, in the order of its digits where there are several.
   */
  keysFor(question: string): readonly string[]
  /** Nuvi's pose and her word for an answer, where these are not "numberTalk" and the question itself. */
  said?(question: string): readonly [pose: string, word: string]
}

const digitKeys = Object.keys(digitKeyPlaces.fingers)
/**
 * The names of the digit keys end in their digit, so the last character is enough to tell what was
 * typed.
 */
const digitOf = (key: string) => key.slice(-1)

/**
 * The names double as the test names given to begin() and back to done(). `satisfies` checks the
 * entries yet keeps these names as the type `Test`.
 */
const boards = {
  numberCheckmc: {
    pool: ['one', 'two', 'three', 'four', 'five'],
    poses: { explains: 'fingerTalk', agrees: 'okSay', praises: 'wellDoneSayHN', claps: 'clap' },
    panel: { label: 'handNumberAnim', leaves: 'handNumBackAnim' },
    display: { path: 'plate', field: 'numberTxt' },
    card: { path: 'handMc', leaves: 'goBack' },
    show: (story, hand, fingers) => story.show(`${hand}.hand1`, fingers),
    keys: digitKeyPlaces.fingers,
    // Here a key is found by the number word at the start of its name, not by the digit at its
    // end.
    keysFor: fingers => digitKeys.filter(key => key.startsWith(fingers)),
    looksFirst: true,
  },
  fruitCheckmc: {
    pool: ['green', 'orange', 'yellow', 'red', 'pink'],
    poses: { explains: 'fruitColor', agrees: 'okColor', praises: 'wellDoneSayColBox', claps: 'clap1' },
    panel: { label: 'colorBoxAnim', leaves: 'boxColorMid' },
    display: { path: 'colorPannel' },
    card: { path: 'colorPannel.fruitMc', leaves: 'midGoOutFruit' },
    show(story, fruit, colour) {
      story.show(`${fruit}.f1`, colour)
      story.game.play('AppearFruit')
    },
    keys: colourKeyPlaces,
    keysFor: colour => [`hit${colour}`],
  },
  visualCheckmc: {
    pool: ['100', '68', '7', '43', '55'],
    poses: { explains: 'guessNum', agrees: 'okGuess', praises: 'wellDoneSayVisMid', claps: 'clap2' },
    panel: { label: 'visualNumAnim', leaves: 'visMidLbl' },
    display: { path: 'vPannel', field: 'txtNum' },
    card: { path: 'vPannel.visNumMc', leaves: 'midGoOut' },
    show(story, plate, number) {
      story.scene.part(`${plate}.vis.inText`, Text).words = number
    },
    keys: digitKeyPlaces.plates,
    // Digits are looked up one by one and repeats are kept: '68' gives the key for 6 and then that
    // for 8, while '55' gives the same key twice.
    keysFor: number => [...number].flatMap(digit => digitKeys.filter(key => digitOf(key) === digit)),
    said: number => ['numberTalk1', `Lbl${number}`],
  },
} satisfies Record<string, Board>

type Test = keyof typeof boards

export function boardTests(story: Story, asking: Questions, done: (test: Test) => void): Episode & { begin(chosen: Test): void } {
  const { game } = story
  // Neither variable has a value until begin() is called, so the callbacks and the paths below may
  // not be used before that.
  let test: Test
  let board: Board

  // These are functions because the board changes from test to test. For the fingers the panel
  // ends in `handNumberAnim_mc`, and the card is `handMc` within it.
  const panel = () => `${table}.${board.panel.label}_mc`
  const card = () => `${panel()}.${board.card.path}`
  const onDisplay = (name: string) => `${panel()}.${board.display.path}.${name}`

  // The colour board has no text field, so typing leaves no trace there. On the others, keys
  // ending in 6 and 8 show "68".
  function typed(keys: readonly string[]) {
    if (board.display.field) story.scene.part(onDisplay(board.display.field), Text).words = keys.map(digitOf).join('')
  }

  function wipe() {
    story.blank(onDisplay('rightTickMc'), onDisplay('wrongmc'))
    typed([])
  }

  const quiz = (): Quiz => ({
    pool: board.pool,
    // The card starts before the question is set on a clip inside it. The keys returned are what
    // the answer is compared with.
    ask(question) {
      story.play(card())
      board.show(story, card(), question)
      return board.keysFor(question)
    },
    typed,
    looksFirst: board.looksFirst,
    mark: isRight => story.play(onDisplay(isRight ? 'rightTickMc' : 'wrongmc')),
    shows: pose => story.show('nuvi', pose),
    says(question) {
      const [pose, word] = board.said?.(question) ?? ['numberTalk', question]
      story.pose({ nuvi: pose, 'nuvi.answer.textTalking': word })
    },
    retry: wipe,
    // The next question is not asked here. The card first has to leave, and the callback at the
    // end of that calls asking.ask.
    next() {
      wipe()
      story.play(card(), board.card.leaves)
    },
    // Once the panel has left, hasLeft() lets the Doctor praise her.
    end() {
      story.show('doc', 'lookAtNuvi')
      putAway(story, panel(), board.panel.leaves)
    },
  })

  const hasExplained = () => story.pose({ doc: 'lookAtNuvi', nuvi: board.poses.agrees })
  const hasLeft = () => doctorSays(story, board.poses.praises)

  // The finger and plate boards use the same digit keys in different places, so the keys are moved
  // before the questions begin.
  function stands() {
    for (const [key, [x, y]] of Object.entries(board.keys)) Object.assign(game.part(key), { x, y })
    asking.begin(quiz())
  }

  // Runs for each board while the wants are built, when `board` is still unset. It therefore reads
  // its argument alone.
  const wantsOn = ({ pool, keys, keysFor }: Board) => asking.wantsFor(pool.flatMap(keysFor), { press: Object.keys(keys) })

  return {
    begin(chosen: Test) {
      test = chosen
      board = boards[test]
      doctorSays(story, board.poses.explains)
    },

    wants: Object.assign({}, ...Object.values(boards).map(wantsOn)),

    callbacks: {
      fingerTalkDone: hasExplained,
      fruitColorDone: hasExplained,
      guessNumDone: hasExplained,
      // Shared by the three boards. The table top is set first, because wipe() reaches for the
      // ticks and the text through it.
      okSayDone() {
        story.pose({ nuvi: 'expTenseRed', doc: 'normal', [table]: board.panel.label })
        wipe()
        game.play('Appear01TaskZoom')
      },
      handNumberAnimDone: stands,
      colorBoxAnimZoom: stands,
      visualNumAnimZoomDone: stands,
      handUpDone: asking.listen,
      fruitZoomDone: asking.listen,
      colorNumZoomDone: asking.listen,
      handUpgoBackDone: asking.ask,
      midGoOutFruitDone: asking.ask,
      midGoOutDone: asking.ask,
      handNumBackAnimDone: hasLeft,
      boxColorMidDone: hasLeft,
      visMidLblDone: hasLeft,
      // Passes on the name of the finished test, after the clapping, so that the caller knows
      // which one is done.
      wellDoneSayDone() {
        story.pose({ nuvi: board.poses.claps, mom: 'happyLookMH', doc: 'laugh' })
        grownUpsLaugh(game)
        game.play('ClapSound', 'clapSND', true)
        story.afterTheJoy(() => done(test))
      },
    },
  }
}
