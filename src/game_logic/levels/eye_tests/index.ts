// Level 4. Eye drops, five tests in the order that the player likes, each with its tick on the checklist, and the prescription.
import { joined, type TellLevel } from '../../level_player/level'
import { boardTests } from './boards'
import { checklist } from './checklist'
import { closing } from './closing'
import { eyeDrops } from './eye_drops'
import { eyeMachine } from './eye_machine'
import { mirrorTest } from './mirror'
import { questions } from './questions'
import { type Test, tidyRoom } from './room'

/**
 * end comes before list, which needs end.begin. begin is hoisted and may be handed over early, but
 * must not be called before machine, mirror and boards are set.
 */
export const eyeTests: TellLevel = story => {
  const end = closing(story)
  const list = checklist(story, begin, end.begin)
  const drops = eyeDrops(story, () => list.tick('eyeDropMc'))
  const machine = eyeMachine(story, () => list.tick('compCheckmc'))
  // The mirror and the boards share one questioner, so only one quiz can run at a time, and its
  // callbacks are joined in once.
  const asking = questions(story)
  const mirror = mirrorTest(story, asking, () => list.tick('shapeCheckmc'))
  const boards = boardTests(story, asking, list.tick)

  // The three rows left over, numberCheckmc, fruitCheckmc and visualCheckmc, all go to the boards,
  // which have to be told which one it is.
  function begin(test: Test) {
    if (test === 'compCheckmc') machine.begin()
    else if (test === 'shapeCheckmc') mirror.begin()
    else boards.begin(test)
  }

  return {
    container: 'Step4',
    opensAt: 1,

    setInitState() {
      tidyRoom(story)
      story.blank('checkListMc')
      story.cast({ nuvi: 'nuvi', mom: 'mom', doctor: 'doc' })
    },

    decideFirstAction: () => story.want('clickDoctorFirst'),

    ...joined(drops, list, machine, asking, mirror, boards, end),
  }
}
