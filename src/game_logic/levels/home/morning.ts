// The lamp goes out, and a few days pass. Then a ball knocks her goggles off, the mirror shows that her eyes are healed, and she
// dances with the cat.
import type { Episode, Want } from '../../level_player/level'
import type { Story } from '../../level_player/story'

const besideHer = { at: [340, 100], mirrored: true } as const

/**
 * Two chains. The lamp starts the cover, its text, `dawn` and the daylight; then ball, mirror,
 * music and glasses follow, each asked for by the callback that ends the step before. The last one
 * ends the story.
 */
export function morning(story: Story): Episode & { begin(): void } {
  const { game } = story

  /** The player brings her a thing, and she uses it. */
  const giving = (thing: string, pose: string, hint?: string): Want => ({
    ...besideHer,
    press: thing,
    hint,
    carry: { copy: `D${thing}`, taken: () => story.hide(thing), onto: 'nuvi2', stillWanted: true },
    // The end of this pose carries the story on, in the callback of the same name: `playWuthBall`
    // leads to `playWuthBallDone`.
    happens: () => story.show('nuvi2', pose),
  })

  /** Prepares the room for the day while the dark still covers it. */
  function dawn() {
    story.play('afterDay', 'midDayAnim')
    game.play('Appear09_Convepannel')
    // Left over from the evening and the earlier questions: goggles, Mom's paper and the remote
    // control.
    story.hide('tblGoggle', 'prePaperMc', 'remoteMc')
    // The sun rays were hidden for the night, the mirror since the chapter began.
    story.unhide('sunraysMc', 'mirrorMc')
    // Undoes the night: window and door go back to frame 0, and the bed too, since she now appears
    // as `nuvi2`.
    story.pose({ windowMc: 0, bedmc: 0, mom1: 'blank', doorMc: 0, nuvi2: 'ExpNormalGog' })
    // Her part was last played by the figure in the bed. It has to pass on before the ball is
    // wanted.
    story.cast({ nuvi: 'nuvi2' })
  }

  return {
    begin() {
      story.show('mom1', 'normal')
      story.want('clickLamp')
    },

    wants: {
      clickLamp: {
        who: 'mom',
        at: [386, 62],
        mirrored: true,
        press: 'hitLampPlace',
        hint: 'lampLbl',
        happens() {
          game.play('ButtonSelection')
          game.play('ZoomNightScreen')
          // While it grows dark she strokes the girl's hair.
          story.show('mom1', 'lokAtBkH')
          story.hide('lamplightMc')
          // From here the cover leads: `afterDayPatchDone` comes when it is closed.
          story.play('afterDay')
        },
      },
      wantBallYelw: giving('ballMc', 'playWuthBall'),
      wantMirrorMc: giving('mirrorMc', 'marriorAnim', 'mirrorLbl'),
      wantMusicOn: {
        ...besideHer,
        press: 'hitMusicIcon',
        // The tune and the cat's dance go on while she already asks for the glasses.
        happens() {
          story.pose({ 'musicIcon.mc': 1, caty: 'dance', nuvi2: 'normal' })
          game.playTune('DanceLoop', 'danceSND')
          story.want('wantDanceGlass')
        },
      },
      wantDanceGlass: giving('rebanGlass', 'danceWithglass', 'rebGlassLbl'),
    },

    callbacks: {
      afterDayPatchDone() {
        story.play('afterDay.textDay')
        game.play('AfterFewDaysText')
      },
      // The text can be read for 60 ticks before the room changes behind it.
      textDayZoomDone: () => story.after(60, dawn),
      midDayAnimDone() {
        story.blank('afterDay')
        story.want('wantBallYelw')
      },

      // `ballMc` was hidden when it was picked up, so `ballNew` is the ball that stays in the
      // room. The glasses appear now too, though they are wanted only after the music.
      playWuthBallDone() {
        story.unhide('rebanGlass', 'ballNew')
        story.show('nuvi2', 'ExpTenseLook')
        game.play('TensedSound', 'tenseSND')
      },
      ExpTenseLookDone: () => story.show('nuvi2', 'thinkAnim'),
      thinkAnimDone() {
        story.show('nuvi2', 'normal')
        story.want('wantMirrorMc')
      },
      marriorAnimDone: () => story.show('nuvi2', 'marriorTalk'),
      // The mirror, hidden when it was taken, is back in the room, and the door opens for the cat.
      marriorTalkDone() {
        story.show('mirrorMc')
        story.pose({ nuvi2: 'normal', caty: 'comeNuvi', doorMc: 1 })
        game.play('DoorOpen')
      },
      comeNuviDone: () => story.pose({ caty: 'normal', nuvi2: 'danceTalk' }),
      // The icon has to come up before the want that is met by pressing on it.
      danceTalkDone() {
        story.pose({ caty: 'laugh', nuvi2: 'normal' })
        story.play('musicIcon')
        game.play('PopUp02_MusicIcon')
        story.want('wantMusicOn')
      },
      // Pose first, then the laugh, which a new label would cut off.
      danceWithglassDone() {
        story.show('nuvi2', 'endLaugh')
        game.play('LaughSound', 'laughSND')
        story.afterTheJoy(story.end)
      },
    },
  }
}
