// All rows are ticked: her sight is fine. Mom gets the prescription and the drops, and Nuvi her goggles.
import type { Clip } from '../../../stage/clip'
import { eases } from '../../../stage/clock'
import { onHerStool } from '../../../symbol_library/level_scenes/eye_tests/scene'
import { moveDragObject } from '../../level_player/carrying'
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { backInPlace } from '../back_in_place'
import { everybodyLaughs, grownUpsLaugh } from '../laughter'
import { doctorAsks, table } from './room'

/** Where the Doctor holds his pad, on the stage. */
const atHisChest = { x: 188, y: 290 }

/**
 * Where an animation has to finish first, a want's happens only sets poses, and the callback named
 * after one of them, with Done added, asks for the next want. Otherwise happens calls story.want
 * itself. So a pose and its callback have to be renamed together. The wants come in the order
 * clickMeMom, wantPad, wantPaperMom, wantBottles, wantGoggle.
 */
export function closing(story: Story): Episode & { begin(): void } {
  const { game } = story

  /** Mom leans forward, and then straightens up, from where she was seen last. */
  function standUp(copy: Clip) {
    copy.visible = false
    const mom = game.part('mom1')
    // Her resting place has to be read before the next line overwrites it, since the second move
    // ends there.
    const { x, y } = mom
    Object.assign(mom, onHerStool.rising)
    // The copy set out from onHerStool.copy, so the difference is how far she was carried
    // sideways. Let go 40 to the right of that point, she rises 40 to the right of rising.x.
    mom.x += copy.x - onHerStool.copy[0]
    // The second move starts only when the first has ended, because both of them set y and turn.
    game.clock.move(mom, { y: onHerStool.rising.y + 9, turn: -5 }, 200, eases.sineOut, () =>
      game.clock.move(mom, { x, y, turn: 0 }, 570, eases.quadInOut),
    )
  }

  /** Another clip has shown them laugh until now. By way of the same pose their figure closes its mouth little by little. */
  function endLaugh(figure: string, laughing: string, next: string) {
    story.show(figure, laughing)
    story.show(figure, next)
  }

  return {
    // Her pose shows the Doctor too.
    begin: () => story.pose({ mom: 'happyLookMH', doc: 'blank', nuvi: 'hifiAnim1' }),

    wants: {
      clickMeMom: {
        who: 'mom',
        at: [596, 116],
        mirrored: true,
        press: 'mom',
        carry: {
          copy: 'Dmom',
          // The copy is put at a fixed point, whatever spot the finger has pressed. standUp
          // measures from the same point, so the two have to stay equal.
          taken() {
            story.blank('mom')
            moveDragObject(game, onHerStool.copy)
            story.play('Dmom', 0)
          },
          height: onHerStool.copy[1],
          onto: 'hitMomStand',
          putDown: standUp,
          hint: 'momStandLbl',
        },
        happens() {
          // From here on the poses go to mom1, as taken has blanked the part mom.
          story.cast({ mom: 'mom1' })
          endLaugh('mom1', 'happy', 'normal')
          story.want('wantPad')
        },
      },
      wantPad: {
        ...doctorAsks,
        press: 'hitPaper',
        hint: 'paperLbl',
        carry: { copy: 'Dcurpaper', taken: () => story.hide('aabb'), onto: 'doc', hint: 'docLbl', stillWanted: true },
        // Nothing is wanted yet: wriringAnimDone asks for the paper when he has finished.
        happens: () => story.pose({ mom1: 'lookAtDoc', nuvi: 'lookAtDocEye', doc: 'wriringAnim' }),
      },
      wantPaperMom: {
        ...doctorAsks,
        press: 'hitHandPaper',
        hint: 'paperStlLbl',
        carry: {
          copy: 'DPaper',
          taken() {
            story.show('doc', 'normal')
            // The pad has been hidden since wantPad was taken up. It returns from his chest just
            // as the paper leaves his hand.
            backInPlace(story, 'aabb', atHisChest)
          },
          onto: 'mom1',
          hint: 'mom1Lbl',
          stillWanted: true,
        },
        happens: () => story.pose({ doc: 'normal', mom1: 'ExpNormalUp', [table]: 'gogalBttlAnim' }),
      },
      wantBottles: {
        ...doctorAsks,
        press: 'blueBttl1',
        carry: { copy: 'DblueBttl1', taken: () => story.hide('blueBttl1'), onto: 'mom1', hint: 'mom1Lbl', stillWanted: true },
        happens() {
          // Neither pose has a callback here, so the next want has to follow at once.
          story.pose({ doc: 'normal', mom1: 'ExpNormalBttl' })
          story.want('wantGoggle')
        },
      },
      wantGoggle: {
        ...doctorAsks,
        press: 'goggleMc',
        carry: { copy: 'DgoggleMc', taken: () => story.hide('goggleMc'), onto: 'hitEyesGoggle', hint: 'nuviEyes', stillWanted: true },
        happens: () => story.pose({ mom1: 'lookAtDocP', nuvi: 'lookAtGogls', doc: 'precationTalk' }),
      },
    },

    callbacks: {
      hifiAnim1Done() {
        story.pose({ mom: 'lookAtDocN', nuvi: 'lookAtDocEye' })
        endLaugh('doc', 'laugh', 'eyeNormal')
      },
      eyeNormalDone() {
        story.pose({ mom: 'happyLookMH', doc: 'laugh', nuvi: 'hurrayEnd' })
        grownUpsLaugh(game)
        game.play('NuviHurray', 'hurraySND')
      },
      hurrayEndDone() {
        story.pose({ mom: 'normal', doc: 'normal', nuvi: 'expTenseRed' })
        story.want('clickMeMom')
      },
      wriringAnimDone() {
        story.pose({ nuvi: 'expTenseRed', doc: 'ExpNormalPad' })
        story.want('wantPaperMom')
      },
      gogalBttlAnimDone() {
        // tidyRoom has hidden both, and the next two wants need them there to be pressed.
        story.unhide('blueBttl1', 'goggleMc')
        story.want('wantBottles')
      },
      precationTalkDone() {
        story.pose({ doc: 'happy', mom1: 'endLastLaugh', nuvi: 'endLaugh' })
        everybodyLaughs(game)
        // story.end is handed over and not called, so that the level ends only after the laughter.
        story.afterTheJoy(story.end)
      },
    },
  }
}
