// The first row of the checklist: a drop into each eye, and a towel for the tears.
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { doctorAsks, putAway } from './room'

/**
 * The keys are the same places that moveTowel has rubbed, which is why dryTear can look them up
 * without a check. A place added there needs its tear here.
 */
const tears: Readonly<Record<string, string>> = { hitWat1Place: 'nuvi.baby.wat1', hitWat2Place: 'nuvi.baby.wat2' }
const tearSteps = 6
const bottleLifted = 110

/**
 * The row runs from the Doctor's talk through the drops and the towel to the sparkle. done is
 * called last, when the emptied table panel has gone.
 */
export function eyeDrops(story: Story, done: () => void): Episode {
  const { game } = story

  function dryTear(place: string, left: number) {
    game.state.characters.doctor.waited = null
    story.show('doc', 'lookAtNuvi')
    // With 6 steps, 3 left gives an alpha of 0.5, and 0 left makes the tear vanish.
    game.part(tears[place]!).alpha = left / tearSteps
  }

  /** It sinks to the table from where Nuvi's pose has left it. */
  function standBottleBack() {
    const bottle = game.part('blueBttl')
    bottle.visible = true
    // Only the start of the move is given, so the bottle ends at its own y: one that stands at 300
    // sinks from 190.
    game.clock.moveFrom(bottle, { y: bottle.y - bottleLifted }, 250)
  }

  return {
    wants: {
      clickDoctorFirst: {
        ...doctorAsks,
        press: 'doc',
        happens: () => story.pose({ mom: 'lookAtDoc', nuvi: 'lookAtDocEye', doc: 'bfrPlayGameTalk' }),
      },
      giveDrops: {
        press: 'blueBttl',
        shakes: true,
        carry: { copy: 'DblueBttl', taken: () => story.hide('blueBttl'), onto: 'hitEyesPlace', hint: 'eyeHitLbl' },
        happens: () => story.pose({ doc: 'lookAtNuvi', nuvi: 'eyeDropAnim' }),
      },
      takeTowel: {
        press: 'towelMc',
        shakes: true,
        carry: { copy: 'DtowelMc', taken: () => story.show('towelMc', 1) },
        // moveTowel has no press of its own. It goes on with the copy DtowelMc that is already in
        // the player's hand.
        happens: () => story.want('moveTowel'),
      },
      moveTowel: {
        ...doctorAsks,
        carry: { copy: 'DtowelMc', rub: { steps: { hitWat1Place: tearSteps, hitWat2Place: tearSteps }, moves: 3, step: dryTear } },
        happens() {
          story.pose({ nuvi: 'expTenseRed', towelMc: 0 })
          story.play('sparkAnim', 0)
          game.play('MagicSparklingTwo')
        },
      },
    },

    callbacks: {
      bfrPlayGameTalkDone() {
        story.pose({ mom: 'lookAtHSit', nuvi: 'normal', doc: 'normal' })
        story.play('bttlTowelMc')
      },
      bttleTwlAppearDone() {
        // Until the panel has brought them on, tidyRoom keeps these two hidden. From here they are
        // parts of their own that can be picked up.
        story.unhide('blueBttl', 'towelMc')
        story.want('giveDrops')
      },
      eyeDropAnimDone() {
        story.pose({ doc: 'normal', nuvi: 'waterInEyes' })
        standBottleBack()
        story.want('takeTowel')
      },
      sparkAnimDone() {
        story.pose({ sparkAnim: 'blank', doc: 'normal' })
        story.after(15, () => {
          // Both go before the panel starts to leave, or they would stay behind on the table.
          story.hide('towelMc', 'blueBttl')
          putAway(story, 'bttlTowelMc', 'twlBtlDis')
        })
      },
      twlBtlDisDone: done,
    },
  }
}
