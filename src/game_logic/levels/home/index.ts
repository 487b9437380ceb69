// Level 5. Mom has a list of five precautions. She asks about one after the other, and Nuvi keeps it; a few days later her eyes are healed.
import { joined, type TellLevel, type Wants } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { bedtime } from './bedtime'
import { eyeDrops } from './eye_drops'
import { morning } from './morning'
import { precautionList } from './precaution_list'
import { questionCard } from './question_card'
import { television } from './television'

/** Nuvi and Mom sit on the bed. */
function byDay(story: Story) {
  story.blank('nuvi1', 'nuvi2', 'mom1', 'caty')
  story.hide('mirrorMc', 'vgameMc1', 'tblGoggle', 'ballNew', 'rebanGlass', 'lamplightMc')
  story.show('nuvi', 'ExpNormalGog')
  story.cast({ nuvi: 'nuvi', mom: 'mom' })
}

/** It has grown dark outside, and Nuvi is alone. */
function atNight(story: Story) {
  story.blank('nuvi', 'nuvi2', 'mom', 'mom1', 'caty')
  story.hide('sunraysMc')
  story.show('lamplightMc')
  story.pose({ windowMc: 1, nuvi1: 'ExpNormalGog' })
  story.cast({ nuvi: 'nuvi1', mom: 'mom1' })
}

function momTakesThePaper(story: Story) {
  story.hide('prePaperMc')
  story.show('mom', 'readingPaper')
}

/** Until the first question, whose answer sends her to the bathroom. */
export const home: TellLevel = story => {
  const card = questionCard(story)
  const list = precautionList(story, 0, [() => card.ask('washing', story.end)])

  const wants: Wants = {
    wantPrecPaper: {
      who: 'mom',
      at: [480, 115],
      press: 'prePaperMc',
      hint: 'paperLbl',
      carry: { copy: 'DprePaperMc', taken: () => story.hide('prePaperMc'), onto: 'mom', stillWanted: true },
      happens() {
        momTakesThePaper(story)
        list.open()
      },
    },
  }

  return {
    container: 'Step5',
    opensAt: 10,
    setInitState: () => byDay(story),
    decideFirstAction: () => story.want('wantPrecPaper'),
    ...joined({ wants }, list, card),
  }
}

export const homeAgain: TellLevel = story => {
  const card = questionCard(story)
  const list = precautionList(story, 2, [
    () => card.ask('television', tv.begin),
    () => card.ask('medicine', drops.begin),
    () => card.ask('sleep', evening.begin),
    () => days.begin(),
  ])
  const tv = television(story, list.open)
  const drops = eyeDrops(story, () => {
    atNight(story)
    list.open()
  })
  const evening = bedtime(story, list.open)
  const days = morning(story)

  return {
    container: 'Step5',
    opensAt: 10,
    setInitState() {
      byDay(story)
      momTakesThePaper(story)
      story.play('lightBetweenScenes', 'sinks')
    },
    decideFirstAction: list.open,
    ...joined(list, card, tv, drops, evening, days),
  }
}
