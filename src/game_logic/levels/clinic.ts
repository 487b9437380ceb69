// Level 3. Mom brings Nuvi to the Doctor. After a lollipop he looks into her eyes, and promises that the tests will not hurt.
import { Part } from '../../stage/part'
import { seenFromNear } from '../../symbol_library/level_scenes/clinic/scene'
import { moveDragObject } from '../level_player/carrying'
import type { TellLevel } from '../level_player/level'
import { grownUpsLaugh } from './laughter'
import { hopsTo, sitsDownAs } from './to_her_place'

/**
 * Common start of the paths to the two texts and the close button, which lie inside the paper.
 */
const letter = 'casePaperMC.letterMc'
const closeUp = 'nuvi1.baby'
const besideTheChair = { who: 'doctor', at: [340, 60] } as const
/**
 * A plain pair of coordinates for moveDragObject(), used when the torch comes into the close-up.
 */
const onHerNose = [400, 320] as const

export const clinic: TellLevel = story => {
  const { game } = story
  // Paper and torch share this sound and its name. `paperZoomOutDone` stops it by that name, so
  // the two must stay the same.
  const whoosh = () => game.play('MachinNot', 'machinAppearSND')

  /** The meter fills; when one eye has had its share, the hint hand shows the other. */
  function fillMeter(eye: string, left: number) {
    // Each step moves the meter on by one frame. `lightEyes` gives each eye 15 steps and sets
    // `enough` to 27, which one eye cannot reach by itself: 15 on the first still leaves 12 for
    // the other. That is why the hint changes sides when `left` is 0.
    const meter = game.part(`${closeUp}.barMc`)
    meter.stopAt(meter.currentFrame + 1)
    if (!left) story.hand1Position(eye === 'hitRightEye' ? 'leftEyeLbl' : 'rightEyeLbl')
  }

  return {
    container: 'Step3',
    opensAt: 30,

    // Several characters have one part for each place they take. The later ones start blank, and
    // cast() is called again whenever a role passes to another part.
    setInitState() {
      story.blank('nuvi', 'nuvi1', 'mom', 'mom1', 'doc1', 'momIn', 'chairAnim', 'tableMc')
      story.hide('tblPaper', 'bowlMc', 'tourchMc', 'hitChairPlace', `${letter}.closeBtn`)
      story.show('doc', 'wrutePad')
      story.cast({ nuvi: 'nuvi', mom: 'mom', doctor: 'doc' })
    },

    // The knocking goes on under the name `knockSND` until the door is opened.
    decideFirstAction() {
      story.pose({ doorMc: 1, doc: 'lookAtDoor' })
      game.play('KnockKnock', 'knockSND', true)
      story.want('openDoor')
    },

    wants: {
      openDoor: {
        press: 'hitDoorPlace',
        hint: 'doorOpenLbl',
        happens() {
          game.stopSound('knockSND')
          game.play('DoorOpen')
          story.show('doorMc', 2)
          story.play('momIn')
        },
      },

      // The letter.
      wantPaper: {
        who: 'mom',
        at: [470, 120],
        mirrored: true,
        press: 'hitHandPaper',
        hint: 'paperLbl',
        carry: {
          copy: 'DPaper',
          // Mom is shown without the letter from the moment it is picked up, since the copy now
          // stands for it.
          taken: () => story.show('mom', 'normal'),
          onto: 'hitDocPad',
          hint: 'docPadLbl',
          stillWanted: true,
          patientAnew: true,
        },
        // Starts a chain: the paper zooms in, its two texts play one after the other, and then the
        // close button appears and `closeZoom` is wanted.
        happens() {
          story.show('mom', 'normal')
          story.play('casePaperMC')
          whoosh()
        },
      },
      closeZoom: {
        press: 'hitClose',
        // Hiding the button first keeps it off the letter while that leaves. The rest waits for
        // `paperZoomOutDone`.
        happens() {
          game.play('ButtonSelection')
          story.hide(`${letter}.closeBtn`)
          story.show('doc', 'normal')
          story.play('casePaperMC', 'midPaper')
          whoosh()
        },
      },

      // Everybody sits down.
      dailogeFirst: {
        who: 'doctor',
        press: 'doc',
        hint: 'docClickFrD',
        happens: () => story.pose({ nuvi: 'lookAtDocH', doc: 'callNuvi' }),
      },
      wantNuvi: {
        who: 'doctor',
        at: [320, 60],
        press: 'nuvi',
        carry: {
          copy: 'DNuvi',
          // The chair starts to move when Nuvi is picked up. Its target is hidden until
          // `chairAnimUpDone`, which also points the hint hand at it, so this carry names no hint
          // of its own.
          taken() {
            story.blank('nuvi')
            story.play('chairAnim')
          },
          sizeBefore: 0.82,
          // She stands on the floor before the chair.
          height: 336,
          onto: 'hitChairPlace',
          putDown: hopsTo(story, 'nuvi1'),
          stillWanted: true,
          patientAnew: true,
        },
        // Nuvi is now `nuvi1`, the part that the check-up poses from here on.
        happens() {
          story.cast({ nuvi: 'nuvi1' })
          story.pose({ doc: 'normal', nuvi1: 'rubEyes', mom: 'normal' })
          story.play('tableMc', 0)
          story.want('wantChair')
        },
      },
      wantChair: {
        who: 'mom',
        at: [726, 125],
        press: 'mom',
        // She stays behind the desk.
        carry: {
          copy: 'DMom',
          taken: () => story.blank('mom'),
          height: 190,
          onto: 'hitChairMom',
          putDown: sitsDownAs(story, 'mom1'),
          hint: 'chairMomLbl',
        },
        // Mom's role passes to `mom1` behind the desk, and `frontCall` can then ask for the
        // Doctor.
        happens() {
          story.cast({ mom: 'mom1' })
          story.show('mom1', 'lookAtHSit')
          story.want('frontCall')
        },
      },
      frontCall: {
        who: 'doctor',
        at: [320, 60],
        press: 'doc',
        hint: 'docClickFrD',
        happens() {
          game.play('AppearSound')
          story.show('doc', 'comeNearNuvi')
          // The parts of the room move to their near places together, in the same 300 as each
          // other, while the Doctor plays his approach.
          for (const [path, place] of Object.entries(seenFromNear)) game.clock.move(game.part(path, Part), place, 300)
        },
      },

      // The check-up.
      wantCandy: {
        ...besideTheChair,
        press: 'bowlMc',
        hint: 'bowlLbl',
        carry: { copy: 'Dlollipop', taken: () => story.show('bowlMc', 1), onto: 'hitLollipop', stillWanted: true },
        happens: () => story.pose({ doc1: 'happyLookDH', mom1: 'happyLookMH', nuvi1: 'eatLollipop' }),
      },
      wantTorch: {
        ...besideTheChair,
        press: 'tourchMc',
        hint: 'torchLbl',
        carry: { copy: 'DtourchMc' },
        // These three are out of the way during the close-up, and `midZoomOutDone` brings the same
        // three back.
        happens() {
          story.hide('tourchMc', 'tableMc', 'bowlMc')
          story.pose({ doc1: 'normal', nuvi1: 'zoomEyes' })
          // Where the finger took it up, all but its light would be off the stage.
          moveDragObject(game, onHerNose)
          whoosh()
        },
      },
      lightEyes: {
        hint: 'rightEyeLbl',
        carry: { copy: 'DtourchMc', rub: { steps: { hitRightEye: 15, hitLeftEye: 15 }, moves: 7, enough: 27, step: fillMeter } },
        // The meter jumps to its end label, because 27 steps may be met before each eye has had
        // its 15. A short wait lets it be seen before the zoom out.
        happens() {
          story.show(`${closeUp}.barMc`, 'endLevel')
          game.play('ActivityCompleted')
          story.after(10, () => story.play(closeUp, 'midZoomOut'))
        },
      },
      dailogeFirst1: {
        who: 'doctor',
        press: 'doc1',
        hint: 'docClickFrD1',
        happens: () => story.pose({ nuvi1: 'lookAtDocFrSit', mom1: 'lookAtDocN', doc1: 'longTalk' }),
      },
    },

    callbacks: {
      // From here the greeting runs by itself, each finished pose starting the next: `hiToMom`,
      // `hiMomSay`, `tellMeTalk`, and then Mom holds out the letter.
      comeInBothDone: () => story.pose({ doorMc: 0, doc: 'hiToMom' }),
      bothAreThere: () => story.pose({ momIn: 'blank', mom: 'lookAtDocPOld', nuvi: 'lookAtDocH' }),
      hiToMomDone() {
        story.show('tblPaper')
        story.pose({ doc: 'lookAtMom', mom: 'hiMomSay' })
      },
      hiMomSayDone: () => story.pose({ mom: 'lookAtDocPOld', doc: 'tellMeTalk' }),
      tellMeTalkDone() {
        story.pose({ doc: 'lookAtMom', nuvi: 'ExpTenseRed', mom: 'ExpNormalPaper' })
        story.want('wantPaper')
      },

      paperZoomDone: () => story.play(`${letter}.text1Mc`),
      text1McDone: () => story.play(`${letter}.text2Mc`),
      text2McDone() {
        game.play('ObjectSelectedTwo')
        story.show(`${letter}.closeBtn`)
        story.want('closeZoom')
      },
      // The big paper goes back to frame 0 and the one on the table appears, so the letter seems
      // to have been put down.
      paperZoomOutDone() {
        game.stopSound('machinAppearSND')
        story.pose({ casePaperMC: 0, tblPaper: 1, mom: 'lookAtDoc', doc: 'normal' })
        story.want('dailogeFirst')
      },

      callNuviDone() {
        story.pose({ mom: 'lookAtDoc', doc: 'normal' })
        story.want('wantNuvi')
      },
      // Only now can she be put on it.
      chairAnimUpDone() {
        // Showing the target is what opens the chair for `wantNuvi`.
        story.show('hitChairPlace')
        story.hand1Position('chairLbl')
      },
      // The Doctor is blank here because Nuvi's own clip plays the change. He returns as `doc1`
      // when it is done.
      comeNearNuviDone: () => story.pose({ doc: 'blank', nuvi1: 'docNuviAnim' }),
      // The role has to pass to `doc1` before the next want, as the wants that follow are asked by
      // the Doctor in his new place.
      docNuviAnimDone() {
        story.cast({ doctor: 'doc1' })
        story.pose({ doc1: 'normal', nuvi1: 'ExpTenseChair', 'tableMc.mc': 1 })
      },
      objectAppearDone() {
        story.unhide('bowlMc', 'tourchMc')
        story.want('wantCandy')
      },
      eatLollipopDone() {
        story.pose({ doc1: 'normal', mom1: 'lookAtHSit', nuvi1: 'ExpTenseChair' })
        story.want('wantTorch')
      },
      zoomEyesDone: () => story.want('lightEyes'),
      midZoomOutDone() {
        story.unhide('tourchMc', 'tableMc', 'bowlMc')
        story.pose({ nuvi1: 'ExpTenseChair', doc1: 'normal' })
        story.want('dailogeFirst1')
      },

      // The last talk needs no player: shock, `dntTestTalk`, `thinkAnim`, `okNuvi` and the cheer
      // follow one another, and `yeahAnimDone3` ends the level.
      longTalkDone() {
        story.pose({ nuvi1: 'shockExp', doc1: 'normal', mom1: 'okSay' })
        game.play('ShockSound')
      },
      okSayDone: () => story.pose({ doc1: 'lookAtMom', mom1: 'lookAtDocN', nuvi1: 'dntTestTalk' }),
      dntTestTalkDone: () => story.pose({ nuvi1: 'ExpTenseChair', mom1: 'lookAtHSit', doc1: 'thinkAnim' }),
      thinkAnimDone: () => story.pose({ nuvi1: 'lookAtDocFrSit', mom1: 'normal', doc1: 'okNuvi' }),
      okNuviDone() {
        story.pose({ doc1: 'lookAtMom', mom1: 'lookAtHSit', nuvi1: 'yeahAnim' })
        game.play('NuviHurray', 'hurraySND')
      },
      yeahAnimDone3() {
        story.pose({ doc1: 'happy', mom1: 'happy', nuvi1: 'endLaugh' })
        grownUpsLaugh(game)
        // She is still cheering.
        story.after(8, () => game.play('LaughSound', 'laughSND', true))
        story.afterTheJoy(story.end)
      },
    },
  }
}
