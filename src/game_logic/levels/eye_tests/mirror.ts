// The shapes: the room gives way to a mirror, the Doctor looks in and explains, and a tray offers three answers to each shape.
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import type { Questions, Quiz } from './questions'
import { tidyRoom } from './room'

/**
 * Each name is at once a question and a label on the wall, on the tray and in her answer, so its
 * spelling has to be the same in all of them.
 */
const shapes = ['triangle', 'sqaure', 'circle', 'rect', 'star']
const slots = ['answer1', 'answer2', 'answer3']

const tray = 'iconPannel.mc'
const herImage = 'mirrorMc.nuvi'
const shapeOnWall = 'mirrorMc.shapeIndiMc'
const doctor = 'bubbleDocIcon.mc.doc'

/** Her poses in the mirror, and the same seen from behind. */
const fromBehind: Readonly<Record<string, string>> = {
  okSay1: 'okChair',
  numberTalk: 'okChair',
  yeahAnim: 'yeahChair',
  noSay: 'noSayChair',
  wrongSay: 'wrongSayChair',
  focusSay: 'focusSayChair',
}

export function mirrorTest(story: Story, asking: Questions, done: () => void): Episode & { begin(): void } {
  const { game } = story
  // wantsFor holds on to this very set, so it has to be cleared and refilled, never replaced.
  const crossedOut = new Set<string>()
  let secondScreenDone = false

  // A pose without an entry in fromBehind, such as expTenseRed, leaves the chair at normal.
  const shows = (pose: string) => story.pose({ [herImage]: pose, nuviChair: fromBehind[pose] ?? 'normal' })

  function moveDoctor(from: string | number) {
    game.play('PopUp01_Doc', 'papupDocSND')
    story.play('bubbleDocIcon', from)
  }

  const quiz: Quiz = {
    pool: shapes,
    // For circle with answer2 as the right slot, answer1 and answer3 draw from the other four
    // shapes. A drawn shape leaves the list, so the wrong answers differ, and filter has made a
    // copy, so shapes stays whole. The key returned is the slot and not the shape, because slots
    // are what the player presses.
    ask(shape) {
      const rightSlot = story.anyOf(slots)!
      const others = shapes.filter(other => other !== shape)
      story.show(shapeOnWall, shape)
      for (const slot of slots) story.show(`${tray}.${slot}`, slot === rightSlot ? shape : story.draw(others))
      return [rightSlot]
    },
    mark(isRight, slot) {
      story.show(`${tray}.${slot}.Tick`, isRight ? 1 : 'redWrngLbl')
      // After a wrong answer the same question is asked again without next, so a crossed-out slot
      // stays barred until the shape changes.
      crossedOut.add(slot)
    },
    shows,
    says(shape) {
      shows('numberTalk')
      story.show(`${herImage}.answer.textTalking`, shape)
    },
    next() {
      story.blank(...slots.map(slot => `${tray}.${slot}.Tick`))
      crossedOut.clear()
      story.play(tray, 'zoomOutShapes')
    },
    end() {
      story.play('iconPannel', 'leaves')
      story.show(shapeOnWall, 'finishLabl')
      shows('yeahAnim')
      game.play('NuviHurray')
    },
  }

  return {
    begin() {
      story.scene.playFrom(1)
      shows('expTenseRed')
      game.play('SwishTwo')
    },

    wants: asking.wantsFor(slots, { press: slots.map(slot => `${tray}.${slot}`), except: crossedOut }),

    callbacks: {
      anotherScreenAppear: () => moveDoctor(0),
      bubbleDocIconDone() {
        shows('lookAtDocEye')
        story.show(doctor, 'guessTalk')
      },
      guessTalkDone() {
        story.show(doctor, 'normal')
        shows('okSay1')
      },
      okSay1Done() {
        shows('lookAtDocEye')
        moveDoctor('backToScreen')
      },
      backToScreenDone() {
        game.stopSound('papupDocSND')
        shows('expTenseRed')
        story.play('iconPannel')
        game.play('Appear09_Convepannel')
        // This draws the first shape and fills the slots at once, but no answer is wanted until
        // iconsZoomDone calls listen.
        asking.begin(quiz)
      },

      // The first three shapes come without their sound: that of the tray is still heard.
      iconPannelDone: () => story.play(tray, 2),
      iconsZoomDone: asking.listen,
      zoomOutShapesDone() {
        // The tray has zoomed out, so its shapes can be changed before it plays in again. listen
        // reads the keys that ask sets, and therefore has to come later.
        asking.ask()
        story.play(tray)
      },

      yeahAnimDone() {
        shows('expTenseRed')
        story.scene.playFrom('screenGoOut')
      },
      zoomOutAllSecondMcDone() {
        // The flag has to be set before the scene plays on, since zoomOutAllMcDone reads it to
        // tell the return from the mirror from the opening of the level.
        secondScreenDone = true
        story.scene.playFrom('screenGoOut1')
        tidyRoom(story)
        story.show('nuvi', 'expTenseRed')
        game.play('SwishTwo')
      },
      // The scene also calls this when the level opens.
      zoomOutAllMcDone() {
        if (secondScreenDone) story.pose({ nuvi: 'shapeTestTalk', doc: 'lookAtNuvi' })
      },
      shapeTestTalkDone: done,
    },
  }
}
