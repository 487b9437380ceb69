// Mom asks a question, and two pictures answer it. The wrong one is crossed out, the right one ticked.
import type { SoundId } from '../../../stage/symbol'
import { questions } from '../../../symbol_library/level_scenes/home/question_card'
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'

const card = 'testCases.choosePan'
const [wrongGlow, rightGlow] = [`${card}.wrongGlow`, `${card}.rightGlow`]

type Topic = keyof typeof questions

export function questionCard(story: Story): Episode & { ask(topic: Topic, answered: () => void): void } {
  const { game } = story
  let asked: { topic: Topic; answered(): void }
  const crossedOut = new Set<string>()

  /** She breaks off what she was saying: a quick child answers before her question has died away. */
  function momSays(line: SoundId) {
    story.show(`${card}.doc.mc`, 1)
    story.play(`${card}.doc.mc.talking.mouth`, line)
    game.play(line, 'momSND')
  }

  const momIsSilent = () => story.show(`${card}.doc.mc`, 0)

  function awaitAnswer() {
    momIsSilent()
    story.want('answer')
  }

  function isRead() {
    story.pose({ [wrongGlow]: 1, [rightGlow]: 1 })
    awaitAnswer()
  }

  function refuse() {
    crossedOut.add('wrongHit')
    momSays('MomNo')
    story.play(`${card}.wrongMc`)
  }

  function praise() {
    momSays('MomCorrect')
    story.show(rightGlow, 0)
    story.play(`${card}.rightMc`)
  }

  function close() {
    // Behind the card Mom lays her paper down.
    if (game.part('mom').currentLabel === 'readingPaper') story.pose({ mom: 'normal', prePaperMc: 0 })
    game.play('Appear09_Convepannel')
    story.play('testCases', 'testMid')
    // Next comes the bathroom.
    if (asked.topic === 'washing') story.play('lightBetweenScenes')
  }

  return {
    ask(topic, answered) {
      asked = { topic, answered }
      crossedOut.clear()
      story.play('testCases')
      story.show(card, questions[topic].page)
      // Unlit, the wrong answer lies under a veil that would give it away.
      story.hide(wrongGlow, rightGlow)
    },

    wants: {
      answer: {
        press: [`${card}.wrongHit`, `${card}.rightHit`],
        except: crossedOut,
        happens(pressed) {
          game.stopSound('highLightSND')
          story.show(wrongGlow, 0)
          if (pressed === 'rightHit') praise()
          else refuse()
        },
      },
    },

    callbacks: {
      testZoomDone() {
        const { name, voice } = questions[asked.topic]
        story.play(`${card}.${name}`)
        momSays(voice)
      },
      eyeRubTextDone: isRead,
      disTvTextDone: isRead,
      eyeDropTextDone: isRead,
      gotoBedTextDone: isRead,
      closeAnimDone: awaitAnswer,
      righTickMarkDone() {
        momIsSilent()
        // The ticked picture is the lesson: it stays a moment.
        story.after(24, close)
      },
      testMidDone() {
        game.stopSound('machinAppearSND')
        story.blank('testCases')
        asked.answered()
      },
    },
  }
}
