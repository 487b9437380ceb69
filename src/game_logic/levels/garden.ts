// Level 1. Nuvi skips, swings and flies her kite, until a storm blows dust into her eyes and Mom takes her in.
import type { Clip } from '../../stage/clip'
import { eases } from '../../stage/clock'
import type { Point } from '../../stage/symbol'
import { wayIn } from '../../symbol_library/mom_figure/walks'
import { moveDragObject } from '../level_player/carrying'
import type { TellLevel } from '../level_player/level'
import { backInPlace } from './back_in_place'
import { hopsTo } from './to_her_place'

/** The two are carried from here, and not from where the finger has pressed Mom. */
const whereMomStands: Point = [372, 214]

/** Where Nuvi stands when she is alone, and where she is carried: in front of the swing and of the toys, and behind the hedge. */
const [atHerPlace, inFront] = [256, 272]

const besideHer = { at: [322.85, 172.05] } as const

export const garden: TellLevel = story => {
  const { game } = story
  const laugh = () => game.play('NuvilaughingNew')

  /** Her first wishes that are still to come. */
  const itemArray1 = ['wantSkkiping', 'wantSwing']

  /** The next of her two first wishes, in any order; after them the rabbit comes. */
  function randomOrder() {
    const nextOrder = story.draw(itemArray1)
    if (nextOrder) story.want(nextOrder)
    else story.play('rab')
  }

  /** She throws the rope back to its place on the lawn. */
  function stopSkipping() {
    story.show('nuvi', 'normal')
    const { x, y } = game.part('nuvi')
    // An arc would hit the rabbit.
    backInPlace(story, 'skipngRope', { x, y }, eases.linear)
  }

  /** While she is still hopping onto it, the swing hangs still, and no fingers lie round its rope. */
  function swings(sheIsOnIt: boolean) {
    const swing = game.part('nuvi2.baby')
    swing.playing = sheIsOnIt
    swing.part('fingers').visible = sheIsOnIt
  }

  function sitOnSwing(want: string) {
    story.show('nuvi2', 'normalSwing')
    story.cast({ nuvi: 'nuvi2.babynormal' })
    story.want(want)
  }

  function talkToRabbit() {
    story.blank('nuvi')
    story.cast({ nuvi: 'nuvi1' })
    story.pose({ rab2: 'lookAtNuviRab', nuvi1: 'kiteTalk' })
  }

  /** Starts the walk into the house where the carried pair was seen last, and leads it onto its own path. */
  function goOnFrom(copy: Clip) {
    copy.visible = false
    const walk = game.part('momCome')
    const pair = copy.find('way.pair')
    if (!pair) return
    const size = (copy.scaleY * pair.scaleY) / wayIn.scale
    const x = copy.x + copy.scaleX * pair.x + size * wayIn.at[0]
    const y = copy.y + copy.scaleY * pair.y - size * wayIn.at[1]
    game.clock.moveFrom(walk, { x, y, scaleX: size, scaleY: size }, 700)
  }

  const offTheSwing = (figure: string) =>
    ({
      at: [520, 170],
      mirrored: true,
      press: 'hitSwingPlace',
      hint: 'swingLbl',
      carry: {
        copy: 'DNuvi',
        taken: () => story.blank('nuvi2'),
        height: inFront,
        onto: 'hitBackPos',
        putDown: hopsTo(story, figure),
        hint: 'nuviLbl',
      },
    }) as const

  return {
    container: 'Step1',
    opensAt: 1,

    setInitState() {
      story.hide('nuvi1', 'momCome', 'mom', 'rab1', 'rab2', 'rab', 'tornadoMc')
      story.blank('nuvi1', 'momCome', 'mom', 'rab1', 'rab2', 'nuvi2')
      game.part('rab').stopAt(0)
      game.part('tornadoMc').stopAt(0)
      story.show('nuvi', 'normal')
      story.cast({ nuvi: 'nuvi' })
    },

    decideFirstAction: randomOrder,

    wants: {
      wantSkkiping: {
        ...besideHer,
        press: 'skipngRope',
        hint: 'ropeLbl',
        carry: { copy: 'DskipngRope', taken: () => story.hide('skipngRope'), onto: 'nuvi', stillWanted: true },
        happens() {
          laugh()
          story.show('nuvi', 'ropeAnim')
        },
      },
      wantSwing: {
        ...besideHer,
        press: 'nuvi',
        hint: 'nuviLbl',
        carry: {
          copy: 'DNuvi',
          taken() {
            story.blank('nuvi')
            game.clock.moveFrom(game.part('DNuvi'), { y: atHerPlace }, 270, eases.sineOut)
          },
          height: inFront,
          onto: 'hitSwingPlace',
          putDown: hopsTo(story, 'nuvi2.baby.her', { whenThere: () => swings(true) }),
          hint: 'swingLbl',
        },
        happens() {
          story.cast({ nuvi: 'nuvi2' })
          laugh()
          story.pose({ nuvi2: 'swingAnim', 'nuvi2.baby.her': 'hopping' })
          swings(false)
        },
      },
      backPosition: {
        ...offTheSwing('nuvi'),
        happens() {
          story.cast({ nuvi: 'nuvi' })
          story.show('nuvi', 'normal')
          randomOrder()
        },
      },

      // The rabbit has come.
      backPosition1: { ...offTheSwing('nuvi1'), happens: talkToRabbit },
      wantClkdFrDialog: { at: [320, 170], press: 'nuvi', hint: 'nuviLbl', happens: talkToRabbit },
      wantKite: {
        at: [329.75, 164.25],
        press: 'kite',
        hint: 'hitKiteTap',
        carry: { copy: 'Dkite', taken: () => story.hide('kite'), onto: 'nuvi1', hint: 'nuviLbl', stillWanted: true },
        happens() {
          story.show('nuvi1', 'ExpNormalKite')
          story.want('wantRabKite')
        },
      },
      wantRabKite: {
        at: [550, 240],
        quiet: true,
        press: 'hitKitePlace',
        hint: 'hitKiteTap',
        happens() {
          story.blank('rab2')
          story.show('nuvi1', 'rabUpKite')
        },
      },

      // The storm has blown dust into her eyes.
      clickMeFrRub: { at: [320, 160], quiet: true, press: 'nuvi1', hint: 'nuviLbl', happens: () => story.show('nuvi1', 'eyeRubAnim') },
      momClick: {
        at: [500, 118],
        quiet: true,
        press: 'mom',
        hint: 'momLbl',
        carry: {
          copy: 'DNuvi',
          taken() {
            story.show('DNuvi', 1)
            story.blank('mom', 'nuvi1')
            moveDragObject(game, whereMomStands)
          },
          // They go up the lawn, and leave the door free.
          height: whereMomStands[1],
          onto: 'hitNearDoor',
          putDown: goOnFrom,
          hint: 'doorLbl',
        },
        happens: () => story.show('momCome', 'insideAnim'),
      },
    },

    callbacks: {
      // After her last wish she goes on skipping or swinging until the rabbit is there.
      ropeAnimDone() {
        if (itemArray1.length) stopSkipping()
        randomOrder()
      },
      swingAnimDone() {
        if (itemArray1.length) sitOnSwing('backPosition')
        else randomOrder()
      },
      rabComeDone() {
        story.blank('rab')
        story.show('rab2', 'normal')
        if (game.state.characters.nuvi.figure?.name === 'nuvi') {
          stopSkipping()
          story.want('wantClkdFrDialog')
          return
        }
        sitOnSwing('backPosition1')
      },
      kiteTalkDone() {
        story.show('nuvi1', 'normal')
        story.want('wantKite')
      },
      rabUpKiteDone() {
        laugh()
        story.pose({ nuvi1: 'normalKite', rab2: 'lookAtNuviRab' })
        story.after(60, () => {
          story.play('tornadoMc')
          game.play('WindTwo', 'WindTwoSND')
        })
      },

      soilAnim() {
        story.hide('nuvi2')
        story.play('plant.mc')
        story.pose({ nuvi1: 'protectFrmSoil', rab2: 'scarryBack' })
      },
      frameChangeDone() {
        story.scene.stopAt(1)
        story.show('nuvi1', 'eyesAnim')
        story.show('plant.mc', 1)
      },
      tornadoAnimDone() {
        game.stopSound('WindTwoSND')
        story.show('nuvi2')
        story.blank('tornadoMc')
        story.want('clickMeFrRub')
      },

      eyeRubAnimDone: () => story.show('nuvi1', 'momCall'),
      momCallDone() {
        story.pose({ nuvi1: 'ExpNormalRed', doorMc: 1 })
        game.play('DoorOpen')
        story.show('momCome', 'comeInGarden')
      },
      comeInGardenDone: () => story.show('nuvi1', 'dueToTalk'),
      momIsThere() {
        story.blank('momCome')
        story.show('mom', 'lookBackNuvi')
      },
      dueToTalkDone: () => story.pose({ nuvi1: 'lookAtMom', mom: 'cleanUTalk' }),
      cleanUTalkDone() {
        story.pose({ mom: 'tense', nuvi1: 'ExpNormalRed' })
        story.want('momClick')
      },
      insideAnimDone: story.end,
    },
  }
}
