// Nuvi watches television from far away, and switches it off when Mom says so.
import type { Episode, Want } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { backInPlace } from '../back_in_place'

/** In ticks. */
const programme = 465

/**
 * Where the remote control starts its way back from, in the size and turn it has there.
 */
const inHerHand = { x: 212, y: 222, scaleX: 0.47, scaleY: 0.7, turn: 140 }

/**
 * Mom asks for the remote twice over: on, watch, talk, off. `done` follows the second time and
 * brings her list back.
 */
export function television(story: Story, done: () => void): Episode & { begin(): void } {
  const { game } = story

  // Switching on and off are the same want; only the pose after the drop differs.
  const remote = (pose: string): Want => ({
    at: [116, 96],
    mirrored: true,
    press: 'remoteMc',
    hint: 'switchLbl',
    carry: { copy: 'DremoteMc', taken: () => story.hide('remoteMc'), onto: 'hitNuvi', stillWanted: true },
    happens: () => story.show('nuvi', pose),
  })

  // The tune plays on after the 465 ticks, while Mom waits to be pressed, and stops in
  // `switchedOff`.
  function switchedOn() {
    story.pose({ nuvi: 'watch1Anim', mom: 'watchTv', tvMc: 1 })
    game.playTune('Ifyouare', 'IfyouareSND')
    story.after(programme, () => {
      story.show('mom', 'normal')
      story.want('clickMeFrTvTalk')
    })
  }

  function switchedOff() {
    story.pose({ nuvi: 'ExpNormalGog', tvMc: 0 })
    game.stopSound('IfyouareSND')
    done()
  }

  return {
    begin() {
      story.want('wantRemote')
      // Her long pose takes long to compute: now, while everybody waits for the remote.
      game.stage.warmUp('Babystndstp4watching_tv')
    },

    wants: {
      wantRemote: remote('switchOnTv'),
      clickMeFrTvTalk: {
        who: 'mom',
        at: [480, 180],
        upsideDown: true,
        press: 'hitMom',
        // Mom's talk sets the pace: its end lets Nuvi answer, and the end of that answer asks for
        // the remote again.
        happens: () => story.pose({ nuvi: 'lookAtTvTalk', mom: 'tvTalk' }),
      },
      wantRemote1: remote('switchOffTv'),
    },

    callbacks: {
      // Serves both poses with the remote, so the label she still has decides: `switchOnTv` starts
      // the programme, the other ends it. It must be read before either function gives her a new
      // pose.
      switchOnTvDone() {
        backInPlace(story, 'remoteMc', inHerHand)
        if (game.part('nuvi').currentLabel === 'switchOnTv') switchedOn()
        else switchedOff()
      },
      tvTalkDone: () => story.pose({ mom: 'lookAtNuvu', nuvi: 'okTvSay' }),
      okTvSayDone() {
        story.pose({ mom: 'normal', nuvi: 'ExpNormalGog' })
        story.want('wantRemote1')
      },
    },
  }
}
