// The evening: no video game in bed, a prayer, the goggles on the table, and good night.
import { largerBesideTheBed } from '../../../symbol_library/girl_figure/three_quarter/bed'
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { hopsTo } from '../to_her_place'

/**
 * Four of the wants below share this place, from the video game to being carried to sleep.
 */
const onTheBed = { at: [380, 60] } as const
/**
 * The girl's figure inside the bed's own clip; the top-level `nuvi2` of the morning is another
 * one.
 */
const inBed = 'bedmc.nuvi2'

/**
 * One step leads to the next by name: `happens` sets a pose, and the callback named after that
 * label with `Done` sets the next pose or asks for the next want. So a renamed label needs its
 * callback renamed too.
 */
export function bedtime(story: Story, isAsleep: () => void): Episode & { begin(): void } {
  const { game } = story

  function sitsAndWants(want: string) {
    story.show('nuvi', 'ExpNormalGog')
    story.want(want)
  }

  // The game's sound runs on while she enters; `comeInScreenDone` stops it.
  function momComesIn() {
    story.pose({ doorMc: 1, mom1: 'comeInScreen' })
    game.play('DoorOpen')
  }

  return {
    begin: () => story.want('pickfrBed'),

    wants: {
      pickfrBed: {
        at: [272, 112],
        mirrored: true,
        press: 'nuvi1',
        carry: {
          copy: 'DNuvi',
          // Without this she would be seen twice, on her old place and as the carried copy.
          taken: () => story.blank('nuvi1'),
          height: 276,
          onto: 'hitBedPlace',
          putDown: hopsTo(story, 'nuvi', { larger: largerBesideTheBed }),
          hint: 'bedSitLbl',
        },
        // Until now `nuvi1` played her part. The part passes to the figure on the bed before that
        // one is given a want.
        happens() {
          story.cast({ nuvi: 'nuvi' })
          sitsAndWants('wantVideoGame')
        },
      },
      wantVideoGame: {
        ...onTheBed,
        press: 'vgameMc',
        hint: 'vgameLbl',
        carry: {
          copy: 'DvgameMc',
          taken: () => story.hide('vgameMc'),
          sizeBefore: 0.5,
          onto: 'nuvi',
          stillWanted: true,
        },
        happens() {
          story.show('nuvi', 'playWithVGame')
          game.play('VideoGame', 'videoGameSND')
          story.after(80, momComesIn)
        },
      },
      wantVideoGame1: {
        ...onTheBed,
        press: 'hitVideoGame',
        hint: 'vgame1Lbl',
        carry: {
          copy: 'DvideoGame',
          // `okSayDone` put her in the pose with the game. She leaves it as the copy is lifted, so
          // that the game is not in two places.
          taken: () => story.show('nuvi', 'ExpNormalGog'),
          sizeBefore: 0.5,
          onto: 'hitVGamePlace',
          hint: 'vgameBackLbl',
          stillWanted: true,
          patientAnew: true,
        },
        // `vgameMc` was hidden when she first got the game; a second clip, `vgameMc1`, shows it
        // put away.
        happens() {
          story.show('vgameMc1')
          story.pose({ nuvi: 'lookAtTvTalk', mom1: 'goodSay' })
        },
      },
      clickMeFrPrayer: {
        ...onTheBed,
        press: 'nuvi',
        happens() {
          story.pose({ nuvi: 'prayerAnim', mom1: 'pray' })
          game.play('PrayerSound', 'praySND')
        },
      },
      clickMeFrBed: {
        ...onTheBed,
        press: 'nuvi',
        carry: {
          copy: 'DNuvi',
          // The same copy was carried once before, from `nuvi1`; frame 1 gives it another look for
          // this second trip.
          taken: () => story.pose({ DNuvi: 1, nuvi: 'blank' }),
          height: 159,
          onto: 'hitSleepPlace',
          putDown: hopsTo(story, inBed),
          hint: 'sleepBedLbl',
        },
        // No want is asked here: `bedShitUpDone` does that once the bed's movement is over.
        happens() {
          story.pose({ bedmc: 'sleepLbl', [inBed]: 'ExpNormalGog' })
          story.cast({ nuvi: inBed })
          // The blanket draws itself up and brings her next want; the time until its bubble counts from now.
          game.state.characters.nuvi.bubbleDue = 0
        },
      },
      wantEndGoggl: {
        at: [248, 72],
        mirrored: true,
        press: 'hitEndGog',
        hint: 'endGogLbl',
        carry: {
          copy: 'DendGoggle',
          taken: () => story.show(inBed, 'ExpNormalNG'),
          sizeBefore: 0.7,
          onto: 'hitBackGog',
          hint: 'gogBackLbl',
          stillWanted: true,
          patientAnew: true,
        },
        // The goggles on the table stay there until `dawn` in the morning hides them.
        happens() {
          story.show('tblGoggle')
          story.pose({ mom1: 'lokAtBkH', [inBed]: 'goodNightSay' })
        },
      },
    },

    callbacks: {
      comeInScreenDone() {
        game.stopSound('videoGameSND')
        // Both get a pose, but Mom's line sets the pace: it is `noPlaySayDone` that goes on.
        story.pose({ nuvi: 'lookAtMomNo', mom1: 'noPlaySay' })
      },
      noPlaySayDone: () => story.pose({ mom1: 'normal', nuvi: 'okSay' }),
      okSayDone() {
        story.show('nuvi', 'ExpNormalGame')
        story.want('wantVideoGame1')
      },
      // The laugh starts after the pose, because a new label ends the sounds of other moods.
      goodSayDone() {
        story.pose({ mom1: 'normal', nuvi: 'laugh' })
        game.play('LaughSound', 'laughSND', true)
        story.afterTheJoy(() => sitsAndWants('clickMeFrPrayer'))
      },
      prayerAnimDone() {
        story.show('mom1', 'normal')
        sitsAndWants('clickMeFrBed')
      },
      bedShitUpDone: () => story.want('wantEndGoggl'),
      goodNightSayDone: () => story.pose({ [inBed]: 'lookAtMom1', mom1: 'gdNightMom' }),
      // She sleeps for 70 ticks before `isAsleep` brings Mom's list back.
      gdNightMomDone() {
        story.pose({ [inBed]: 'sleepingAnim', mom1: 'normal' })
        story.after(70, isAsleep)
      },
    },
  }
}
