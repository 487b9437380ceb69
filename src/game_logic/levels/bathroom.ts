// Level 2. Nuvi washes the dust off her face, and has it wiped out of her eye. From level 5 she comes here once more, in her goggles.
import { eases, type Goal } from '../../stage/clock'
import { lit } from '../../symbol_library/level_scenes/home/covers'
import type { Episode, TellLevel, Want } from '../level_player/level'
import { happyTime, type Story } from '../level_player/story'
import { backInPlace } from './back_in_place'
import { hopsTo } from './to_her_place'

/** What differs between the two visits at the basin. */
interface Visit {
  /** Who asks for shower and towel. */
  asks: Pick<Want, 'who' | 'at'>
  /** Her poses for each handful of water, and the name of the pose that holds it. */
  handfuls: readonly Handful[]
  /**
   * Shown once the last handful has been washed, together with the counter, while she waits for
   * the towel.
   */
  wet: string
  /** Her pose under the towel, and what the towel takes off it. */
  wiped: string
  /**
   * Paths inside the `wiped` pose. Rubbing takes their alpha down step by step, so they must exist
   * in that pose.
   */
  fading: readonly string[]
  /**
   * Runs when the towel is on its way back. It has to set the next want, because washing() names
   * none after `moveTowel`.
   */
  isDry(): void
}

/**
 * `hands` and `wash` are labels of Nuvi's clip. `holder` is the clip within her that contains
 * `waterUp`, so it has to belong to the pose named by `hands`.
 */
interface Handful {
  hands: string
  holder: string
  wash: string
}

/**
 * Serves both as the number of rubbing steps and as the divisor of the alpha, so the fading ends
 * just when the rubbing does.
 */
const towelSteps = 11

const overHerHands = { x: 464, y: 296 } as const
const besideHerHands = { x: 540, y: 350 } as const
const beforeHerFace = { x: 412, y: 200 } as const

/** Three handfuls of water from the shower, then the towel. */
function washing(story: Story, { asks, handfuls, wet, wiped, fading, isDry }: Visit): Episode {
  const { game } = story
  // Counts the handfuls already washed and is also the index of the current one. After the last
  // wash it equals `handfuls.length`, and handful() would then find nothing.
  let freshFaceCnt = 0
  const handful = () => handfuls[freshFaceCnt]!
  // A path worked out anew at each call, since the holder changes with the count: on the first
  // visit `nuvi.babyN.waterUp` comes first, then `nuvi.babyN1.waterUp` twice.
  const water = () => `nuvi.${handful().holder}.waterUp`
  // Does nothing on the visit where Nuvi asks for herself, as Mom is blank there.
  const calmMom = () => asks.who === 'mom' && story.show('mom', 'normal')

  /** Moves the shower to her hands or away from them, so that the eye can follow. */
  const glide = (to: Goal, whenThere?: () => void) => game.clock.move(game.part('Dfawaraaa'), to, 170, eases.linear, whenThere)

  // The water is held at frame 0 until `fillHands` is met and plays it.
  function holdOutHands() {
    story.pose({ nuvi: handful().hands, [water()]: 0 })
    story.want('fillHands')
  }

  // Both wash callbacks come here, after the count has gone up. With three handfuls, counts 1 and
  // 2 lead to another round, and 3 brings the counter back and asks for the towel.
  function washedFace() {
    if (freshFaceCnt < handfuls.length) return holdOutHands()
    story.show('tabelMc')
    story.show('nuvi', wet)
    story.want('wantTowel')
  }

  return {
    wants: {
      wantShower: {
        ...asks,
        press: 'fawaraaa',
        carry: { copy: 'Dfawaraaa' },
        happens() {
          // Her poses at the basin bring a counter of their own, under her hands.
          story.hide('fawaraaa', 'tabelMc')
          calmMom()
          holdOutHands()
        },
      },
      fillHands: {
        hint: 'handWater',
        carry: {
          copy: 'Dfawaraaa',
          onto: 'hitHandPosition',
          // The shower changes to frame 1 when it has arrived over her hands, not while it is
          // still gliding.
          putDown: () => glide(overHerHands, () => story.show('Dfawaraaa', 1)),
        },
        // The sound runs under this name until `waterUpAnimDone` stops it. That callback also
        // moves the story on, so nothing is wanted here.
        happens() {
          game.play('ShowerSound', 'handShowerSND', true)
          story.play(water())
        },
      },
      wantTowel: {
        ...asks,
        press: ['towelMc', 'towelMc1'],
        carry: { copy: 'DtowelMc' },
        happens() {
          story.hide('towelMc')
          story.show('nuvi', wiped)
          calmMom()
          story.want('moveTowel')
        },
      },
      moveTowel: {
        ...asks,
        quiet: true,
        carry: {
          copy: 'DtowelMc',
          rub: {
            steps: { hitFace: towelSteps },
            moves: 10,
            // With 11 steps, 5 left gives an alpha of 5/11, about 0.45, and 0 left makes the dust
            // or water invisible.
            step(_, left) {
              for (const path of fading) game.part(path).alpha = left / towelSteps
            },
          },
        },
        // backInPlace() makes `towelMc` visible again, which `wantTowel` had hidden. The linear
        // fall replaces the default one.
        happens() {
          backInPlace(story, 'towelMc', beforeHerFace, eases.linear)
          isDry()
        },
      },
    },

    callbacks: {
      // The pose is read before the count goes up. The other way round, the first wash would show
      // the second handful's pose, and the last would read past the end of the list.
      waterUpAnimDone() {
        game.stopSound('handShowerSND')
        story.show('nuvi', handful().wash)
        freshFaceCnt++
        if (freshFaceCnt < handfuls.length) {
          // Another handful follows, so the shower stays in use: it is taken up again where it
          // hung over her hands and glides aside from there.
          story.takeUp('Dfawaraaa', [overHerHands.x, overHerHands.y])
          return glide(besideHerHands)
        }
        story.show('Dfawaraaa', 0)
        // After the last handful the carried copy glides away first, and on arrival it is
        // exchanged for the shower of the room.
        glide(besideHerHands, () => {
          story.hide('Dfawaraaa')
          story.show('fawaraaa')
        })
      },
      faceWashDone: washedFace,
      faceWash1Done: washedFace,
    },
  }
}

/** Her close-up brings all this along, so that it comes nearer with her. */
const onTheCounter = ['bowlConMc', 'shampooMc', 'soapMc', 'tapMc', 'fawaraaa', 'budsMc', 'towelMc', 'towelMc1', 'tabelMc']

export const bathroom: TellLevel = story => {
  const { game } = story
  const momAsks = { who: 'mom', at: [726, 120] } as const
  const eye = 'nuvi.babyzoom.mc.eyesMc'

  // The washing brings four wants and three callbacks, which are spread into the level below. A
  // level entry with the same name written after the spread would replace the shared one.
  const { wants, callbacks } = washing(story, {
    asks: momAsks,
    handfuls: [
      { hands: 'handNormal', holder: 'babyN', wash: 'faceWash' },
      { hands: 'handNormal1', holder: 'babyN1', wash: 'faceWash1' },
      { hands: 'handNormal1', holder: 'babyN1', wash: 'faceWash2' },
    ],
    wet: 'normalWater',
    wiped: 'faceAlpha',
    fading: ['nuvi.babyfaceAlpha.dustMc', 'nuvi.babyfaceAlpha.waterSplash'],
    // The first visit goes on to the eye, so being dry is not the end of the level.
    isDry() {
      story.show('nuvi', 'ExpFNormal')
      story.want('wanEarBud')
    },
  })

  return {
    container: 'Step2',
    opensAt: 1,

    // `nuvi2` stays blank until Nuvi is carried to her other place. Until then the part `nuvi`
    // plays her role.
    setInitState() {
      story.blank('nuvi2')
      story.hide('goggleMc')
      story.show('nuvi', 'ExpNormalED')
      story.cast({ nuvi: 'nuvi', mom: 'mom' })
    },

    decideFirstAction: () => story.show('mom', 'cleanUrEyes'),

    wants: {
      ...wants,
      wanEarBud: {
        ...momAsks,
        press: 'budsMc',
        carry: { copy: 'DbudsMc', taken: () => story.show('budsMc', 1), onto: 'hitBowlPlace', hint: 'bowlLbl', stillWanted: true },
        happens() {
          story.show('mom', 'normal')
          story.play('bowlConMc')
        },
      },
      eyeCleaning: {
        hint: 'eyePoseLbl',
        carry: { copy: 'DbudsNewMc', onto: 'hitEyesPlace' },
        happens() {
          story.play(`${eye}.dustAnim.animMc`)
          story.play(`${eye}.animMc1`)
          game.play('WipingLoop', 'budWipingSND', true)
        },
      },
      wantBackNuvi: {
        at: [200, 130],
        mirrored: true,
        quiet: true,
        press: 'nuvi',
        carry: {
          copy: 'DNuvi',
          // The sitting Nuvi goes blank as the copy is picked up, so that she is not seen twice.
          // `nuvi2` takes over once she is put down.
          taken() {
            story.blank('nuvi')
            story.play('DNuvi')
          },
          // Lower down the counter would hide her, and higher up she would float.
          height: 296,
          onto: 'hitBackNuvi',
          putDown: hopsTo(story, 'nuvi2'),
          hint: 'backNuviLbl',
        },
        // From here on `nuvi2` plays the role, and the closing talk poses that part.
        happens() {
          story.cast({ nuvi: 'nuvi2' })
          story.pose({ nuvi2: 'ExpTenseBack', mom: 'redEyesTalk' })
        },
      },
    },

    callbacks: {
      cleanUrEyesDone() {
        story.show('mom', 'normal')
        story.want('wantShower')
      },
      ...callbacks,

      // The counter is hidden for the close-up, and `zoomNuviOutDone` brings back the same list.
      // The bud in hand is now `DbudsNewMc`, the copy `eyeCleaning` carries.
      attachBuds() {
        story.takeUp('DbudsNewMc')
        story.hide(...onTheCounter)
        story.show('nuvi', 'zoomNuvi')
        game.play('subpannelgout01')
      },
      zoomNuviDone: () => story.want('eyeCleaning'),
      EyeBudAnimDone() {
        game.stopSound('budWipingSND')
        story.show(`${eye}.dustAnim`, 1)
        story.play('nuvi.babyzoom', 'midLev')
      },
      zoomNuviOutDone() {
        story.unhide(...onTheCounter)
        story.want('wantBackNuvi')
      },

      redEyesTalkDone: () => story.pose({ mom: 'lookBackNuvi', nuvi2: 'okSay' }),
      okSayDone() {
        story.show('nuvi2', 'ExpTenseBack')
        story.end()
      },
    },
  }
}

/** The first precaution is kept: the goggles come off only for washing. */
export const washingWithGoggles: TellLevel = story => {
  // No `who` is given, so whose() falls back on Nuvi and calmMom() leaves Mom alone.
  const besideHer = { at: [630, 128] } as const

  const { wants, callbacks } = washing(story, {
    asks: besideHer,
    handfuls: [
      { hands: 'handUp', holder: 'baby_1', wash: 'faceWashA' },
      { hands: 'handUp1', holder: 'baby52', wash: 'faceWashA1' },
      { hands: 'handUp1', holder: 'baby52', wash: 'faceWashA2' },
    ],
    wet: 'normalWater1',
    wiped: 'faceAlpha1',
    fading: ['nuvi.babyAlpha1.waterSplash'],
    isDry() {
      story.show('nuvi', 'normal')
      story.want('wantGogglesBack')
    },
  })

  return {
    container: 'Step2',
    opensAt: 1,

    setInitState() {
      story.blank('mom', 'nuvi2')
      story.hide('budsMc', 'bowlConMc', 'goggleMc')
      story.show('nuvi', 'ExpNormalGog')
      story.cast({ nuvi: 'nuvi' })
      story.play('lightBetweenScenes', 'sinks')
    },

    decideFirstAction: () => story.want('wantGoggles'),

    wants: {
      wantGoggles: {
        ...besideHer,
        press: 'hitGoglsPlace',
        hint: 'goggleLbl',
        carry: {
          copy: 'DGoggls',
          taken: () => story.show('nuvi', 'normal'),
          onto: 'placeGoggleHit',
          hint: 'gogPlaceLbl',
          stillWanted: true,
          patientAnew: true,
        },
        // The goggles now lie on the counter, where `wantGogglesBack` needs them to be pressed.
        // setInitState() had hidden them.
        happens() {
          story.show('goggleMc')
          story.show('nuvi', 'normal')
          story.want('wantShower')
        },
      },
      ...wants,
      wantGogglesBack: {
        ...besideHer,
        press: 'goggleMc',
        carry: {
          copy: 'DgoggleMc',
          // The reverse of `wantGoggles`: the pair leaves the counter when picked up, and she
          // wears it again once the want is met.
          taken() {
            story.hide('goggleMc')
            story.show('nuvi', 'normal')
          },
          onto: 'hitGoglsPlace',
          hint: 'goggleLbl',
          stillWanted: true,
        },
        happens() {
          story.show('nuvi', 'babyGogLaugh')
          story.game.play('LaughSound', 'laughSND')
          // The light between the scenes starts `lit` earlier than `happyTime` is up, while she is
          // still laughing.
          story.after(happyTime - lit, () => story.play('lightBetweenScenes'))
          story.afterTheJoy(story.end)
        },
      },
    },

    callbacks,
  }
}
