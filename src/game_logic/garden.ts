// Level 1. Nuvi skips, swings and flies her kite, until a storm blows dust into her eyes and Mom takes her in.
import type { TellLevel, Want } from './level'

/**
 * Two wants share this place and add what they enable and their hint.
 */
const beside: Want = { at: [322.85, 172.05] }
/**
 * Both ways off the swing look alike to the player. They differ in name because the drop beside
 * the swing leads on to the next wish after `backPosition`, but to the talk with the rabbit after
 * `backPosition1`.
 */
const overSwing: Want = { at: [520, 170], mirrored: true, enables: 'hitSwingPlace' }

/**
 * Tells the level as a chain: a want waits for a tap or a drop, that shows an animation, and the
 * callback at its end sets the next want or shows the next animation. Nuvi is drawn by several
 * parts, `nuvi`, `nuvi1` and `nuvi2` among them, so each change of scene blanks one and shows
 * another.
 */
export const garden: TellLevel = story => {
  const { game } = story
  const { state } = game
  const laugh = () => game.play('NuvilaughingNew')

  // The wishes not yet asked for. Its length also tells the callbacks whether the current wish is
  // the last.
  let itemArray1 = ['wantSkkiping', 'wantSwing']

  /** The next of her two first wishes, in any order; after them the rabbit comes. */
  function randomOrder() {
    // With both wishes left, a draw of 0.7 gives index 1, `wantSwing`. From an empty list index 0
    // reads undefined, which brings the rabbit.
    const nextOrder = itemArray1[Math.floor(game.random() * itemArray1.length)]
    if (!nextOrder) {
      story.show('rab')
      game.part('rab').playFrom(1)
      return
    }
    itemArray1 = itemArray1.filter(want => want !== nextOrder)
    story.want(nextOrder)
  }

  /** The rope lies on the lawn again, and she stands beside it. */
  function stopSkipping() {
    story.show('skipngRope')
    story.show('nuvi', 'normal')
  }

  // The want decides what follows when she is lifted off: another wish or the rabbit's talk.
  function sitOnSwing(want: string) {
    story.show('nuvi2', 'normalSwing')
    story.nuviIs('nuvi2.babynormal')
    story.want(want)
  }

  // Reached by a tap on her when she skipped last, or by putting her down when she swung last.
  function talkToRabbit() {
    story.blank('nuvi')
    story.nuviIs('nuvi1')
    story.show('rab2', 'lookAtNuviRab')
    story.show('nuvi1', 'kiteTalk')
  }

  // Shared by both wants on the swing. She now hangs under the pointer, and the drop on
  // `hitBackPos` shows her again.
  function takeOffSwing() {
    story.carry('DNuvi')
    story.blank('nuvi2')
    story.hand1Position('nuviLbl')
  }

  return {
    container: 'Step1',
    opensAt: 1,

    wants: {
      wantSkkiping: { ...beside, enables: 'skipngRope', hint: 'ropeLbl' },
      wantSwing: { ...beside, enables: 'nuvi', hint: 'nuviLbl' },
      backPosition: overSwing,
      backPosition1: overSwing,
      wantClkdFrDialog: { at: [320, 170], enables: 'nuvi' },
      wantKite: { at: [329.75, 164.25], enables: 'kite' },
      wantRabKite: { at: [550, 240], enables: 'hitKitePlace', hint: 'hitKiteTap', quiet: true },
      clickMeFrRub: { at: [320, 160], enables: 'nuvi1', quiet: true },
      momClick: { at: [500, 118], enables: 'mom', quiet: true },
    },

    // Every part that a want enables is among those that ignore presses here, so a part reacts
    // only when its turn has come.
    setUp() {
      story.ignorePresses('nuvi', 'nuvi1', 'nuvi2', 'mom', 'momCome', 'rab', 'rab1', 'rab2', 'doorMc', 'plant', 'tornadoMc')
      story.ignorePresses('kite', 'skipngRope', 'hitBackPos', 'hitNearDoor', 'hitSwingPlace', 'hitKitePlace')
      story.hide('nuvi1', 'momCome', 'mom', 'rab1', 'rab2', 'rab', 'tornadoMc')
      story.blank('nuvi1', 'momCome', 'mom', 'rab1', 'rab2', 'nuvi2')
      // The rabbit and the storm wait on frame 0, until `randomOrder` and `rabUpKiteDone` play
      // them from frame 1.
      game.part('rab').stopAt(0)
      game.part('tornadoMc').stopAt(0)
      story.show('nuvi', 'normal')
      story.nuviIs('nuvi')
    },

    decideFirstAction: randomOrder,

    taps: [
      { press: 'skipngRope', want: 'wantSkkiping', keepsWant: true, happens: () => story.carry('DskipngRope', { hiding: 'skipngRope' }) },
      {
        press: 'nuvi',
        want: 'wantSwing',
        happens() {
          story.carry('DNuvi')
          story.blank('nuvi')
          story.hand1Position('swingLbl')
        },
      },
      { press: 'hitSwingPlace', want: 'backPosition', happens: takeOffSwing },
      { press: 'hitSwingPlace', want: 'backPosition1', happens: takeOffSwing },
      { press: 'nuvi', want: 'wantClkdFrDialog', happens: talkToRabbit },
      { press: 'kite', want: 'wantKite', keepsWant: true, happens: () => story.carry('Dkite', { hiding: 'kite' }) },
      {
        press: 'hitKitePlace',
        want: 'wantRabKite',
        happens() {
          story.blank('rab2')
          story.show('nuvi1', 'rabUpKite')
        },
      },
      { press: 'nuvi1', want: 'clickMeFrRub', happens: () => story.show('nuvi1', 'eyeRubAnim') },
      {
        press: 'mom',
        want: 'momClick',
        happens() {
          story.carry('DNuvi', { frame: 1 })
          story.blank('mom', 'nuvi1')
          story.hand1Position('doorLbl')
        },
      },
    ],

    drops: [
      {
        carried: 'DskipngRope',
        want: 'wantSkkiping',
        onto: 'nuvi',
        happens() {
          laugh()
          story.show('nuvi', 'ropeAnim')
        },
      },
      {
        carried: 'DNuvi',
        want: 'wantSwing',
        onto: 'hitSwingPlace',
        happens() {
          story.nuviIs('nuvi2')
          laugh()
          story.show('nuvi2', 'swingAnim')
        },
      },
      {
        carried: 'DNuvi',
        want: 'backPosition',
        onto: 'hitBackPos',
        // `backPosition` is wanted only while a wish is left, so the draw here brings that wish
        // and not the rabbit.
        happens() {
          story.nuviIs('nuvi')
          story.show('nuvi', 'normal')
          randomOrder()
        },
      },
      { carried: 'DNuvi', want: 'backPosition1', onto: 'hitBackPos', happens: talkToRabbit },
      {
        carried: 'Dkite',
        want: 'wantKite',
        onto: 'nuvi1',
        // The kite goes to `nuvi1`, the figure that `talkToRabbit` put in place of `nuvi`.
        happens() {
          story.show('nuvi1', 'ExpNormalKite')
          story.want('wantRabKite')
        },
      },
      {
        carried: 'DNuvi',
        want: 'momClick',
        onto: 'hitNearDoor',
        happens() {
          story.blank('nuvi1', 'mom')
          story.show('momCome', 'insideAnim')
        },
      },
    ],

    callbacks: {
      // After her last wish she goes on skipping or swinging until the rabbit is there.
      ropeAnimDone() {
        // After the first wish one is left, so the rope goes back before the next is drawn. After
        // the last the list is empty, and the draw starts the rabbit.
        if (itemArray1.length) stopSkipping()
        randomOrder()
      },
      swingAnimDone() {
        // She must first be lifted off the swing, so the next wish is drawn at the drop and not
        // here.
        if (itemArray1.length) sitOnSwing('backPosition')
        else randomOrder()
      },
      rabComeDone() {
        story.blank('rab')
        story.show('rab2', 'normal')
        // Still names her last wish, since `randomOrder` sets no want when it sends the rabbit. So
        // it tells whether she is skipping or swinging now.
        if (state.nextActionH === 'wantSkkiping') {
          stopSkipping()
          story.want('wantClkdFrDialog')
          // She stops when the swing next hangs straight.
        } else story.after(16, () => sitOnSwing('backPosition1'))
      },
      kiteTalkDone() {
        story.show('nuvi1', 'normal')
        story.want('wantKite')
      },
      rabUpKiteDone() {
        laugh()
        story.show('nuvi1', 'normalKite')
        story.show('rab2', 'lookAtNuviRab')
        // The pause lets her be seen with the kite before the storm starts.
        story.after(60, () => {
          story.show('tornadoMc')
          game.part('tornadoMc').playFrom(1)
          game.play('WindTwo', 'WindTwoSND')
        })
      },

      soilAnim() {
        // The swing is out of sight during the storm; `tornadoAnimDone` shows it again.
        story.hide('nuvi2')
        game.part('plant.mc').playFrom(1)
        story.show('nuvi1', 'protectFrmSoil')
        story.show('rab2', 'scarryBack')
      },
      frameChangeDone() {
        state.currentStep!.stopAt(1)
        story.show('nuvi1', 'eyesAnim')
        game.part('plant.mc').stopAt(1)
      },
      tornadoAnimDone() {
        // The wind was started in `rabUpKiteDone` under this handle, and ends with the storm's
        // animation.
        game.stopSound('WindTwoSND')
        story.show('nuvi2')
        story.blank('tornadoMc')
        story.want('clickMeFrRub')
      },

      eyeRubAnimDone: () => story.show('nuvi1', 'momCall'),
      // From here to `cleanUTalkDone` the player has nothing to do: each callback starts the
      // animation or talk whose end calls the next.
      momCallDone() {
        story.show('nuvi1', 'ExpNormalRed')
        story.show('doorMc', 1)
        game.play('DoorOpen')
        story.show('momCome', 'comeInGarden')
      },
      comeInGardenDone() {
        // Mom walks in as `momCome` and then stands as `mom`, the part that the player is to tap
        // later.
        story.blank('momCome')
        story.show('mom', 'lookBackNuvi')
        story.show('nuvi1', 'dueToTalk')
      },
      dueToTalkDone() {
        story.show('nuvi1', 'lookAtMom')
        story.show('mom', 'cleanUTalk')
      },
      cleanUTalkDone() {
        story.show('mom', 'tense')
        story.show('nuvi1', 'ExpNormalRed')
        // A tap on Mom lifts Nuvi, and the drop near the door starts `insideAnim`, whose end
        // finishes the level.
        story.want('momClick')
      },
      insideAnimDone() {
        // `momClick` was the last want, and it is withdrawn before the level is reported as done.
        story.wantNothing()
        game.levelDone()
      },
    },
  }
}
