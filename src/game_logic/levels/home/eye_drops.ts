// Seen close: the goggles come off, the bottle passes over her eyes and gives each a drop, and a tissue dries the tears.
import type { Episode } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { backInPlace } from '../back_in_place'

/** Right and left are hers. */
const eyes = {
  hitRightMc: { glow: 'righEyeGlow', bottle: 'mcBttlR', water: 'wat1', next: 'toLeft' },
  hitLeftMc: { glow: 'leftEyeGlow', bottle: 'mcBttlL', water: 'wat2', next: 'toRight' },
}
/**
 * One row of `eyes`, so that both eyes go through the same two functions.
 */
type Eye = (typeof eyes)[keyof typeof eyes]

/** By the place that is rubbed: its tear, and the spot of the hint hand for the other eye. */
const tears = {
  hitWaterRight: { tear: 'nuviZoom.sleepeyesMc.wat1', other: 'bigGogLbl' },
  hitWaterLeft: { tear: 'nuviZoom.sleepeyesMc.wat2', other: 'eyesDropLbl' },
}
const lids = 'nuviZoom.eyesMc.lids'
/**
 * Gives `nuviZoom.sleepeyesMc.wat1.dropGlow` and the same for `wat2`.
 */
const tearGlows = Object.values(tears).map(({ tear }) => `${tear}.dropGlow`)

/**
 * The screen change both opens and closes this episode. Between the two, each drop takes the same
 * path: a press starts the bottle, its end calls `dropHasFallen`, and the end of the water calls
 * `dropHasLanded`.
 */
export function eyeDrops(story: Story, backInTheRoom: () => void): Episode & { begin(): void } {
  const { game } = story
  // Holds the pressed areas, `hitRightMc` and `hitLeftMc`. It bars a second press on the same eye,
  // tells the first drop from the last, and tells the closing screen change from the opening one.
  // Nothing empties it.
  const dropped = new Set<string>()

  function changeScreen() {
    story.play('screenGoes')
    game.play('SwishTwo')
  }

  /** The drops in them come on with the eyes, and would fall by themselves. */
  function openEyes() {
    story.show('nuviZoom', 'normal')
    story.blank(...Object.values(eyes).map(({ water }) => `nuviZoom.eyesMc.${water}`))
  }

  // The bottle goes back to its first frame, and the water, blanked by `openEyes`, starts from its
  // own. The lids, held at frame 0 since the press, move now.
  function dropHasFallen({ bottle, water }: Eye) {
    story.show(`dropAnim.${bottle}`, 0)
    game.part('liqBar').play()
    story.play(`nuviZoom.eyesMc.${water}`, 0)
    story.play(lids)
  }

  // The area was added at the press, so the size is 1 after the first drop: from the right eye the
  // bottle goes on at `toLeft` and waits for another press. At 2 both eyes are done.
  function dropHasLanded({ bottle, next }: Eye) {
    if (dropped.size < 2) {
      story.play('dropAnim', next)
      return story.want('dropAnimLiq')
    }
    // The place of the bottle in stage coordinates, so that `eyeDrop` can start its way back from
    // where the bottle was last seen.
    const [x, y] = game.part(`dropAnim.${bottle}`).toStage([0, 0])
    story.hide('dropAnim')
    backInPlace(story, 'eyeDrop', { x, y, turn: 180 })
    story.show('nuviZoom', 'sleep')
    // They stay dark until the tissue is picked up.
    story.hide(...tearGlows)
    story.after(10, () => {
      story.hide('liqBar')
      story.want('wantTissuePaper')
    })
  }

  // Runs at each step of the rubbing and moves that eye's tear on by one frame, say from 3 to 4.
  // With no steps left for this eye, the hint hand moves to the other.
  function wipe(place: string, left: number) {
    const { tear, other } = tears[place as keyof typeof tears]
    story.show(tear, game.part(tear).currentFrame + 1)
    if (!left) story.hand1Position(other)
  }

  return {
    begin: changeScreen,

    wants: {
      wantBigGoggl: {
        press: 'hitBigGoggle',
        hint: 'bigGogLbl',
        carry: {
          copy: 'DbigGoggle',
          taken: () => story.hide('nuviZoom.gogMc'),
          sizeBefore: 1.25,
          onto: 'placeGoggleHit',
          hint: 'gogPlaceLbl',
        },
        happens() {
          story.show('biggoggleMc')
          story.want('eyeDropping')
        },
      },
      eyeDropping: {
        press: 'eyeDrop',
        hint: 'eyeDropLbl',
        carry: { copy: 'DeyeDrop', taken: () => story.hide('eyeDrop'), onto: 'hitBigGoggle', hint: 'eyesDropLbl' },
        happens() {
          openEyes()
          story.play('dropAnim')
          story.show('liqBar')
          story.want('dropAnimLiq')
        },
      },
      dropAnimLiq: {
        // Each is there only while the bottle waits over its eye.
        press: Object.keys(eyes).map(area => `dropAnim.${area}`),
        except: dropped,
        // `area` is the last name of the pressed path: `dropAnim.hitRightMc` arrives as
        // `hitRightMc`, which is a key of `eyes`.
        happens(area) {
          const { glow, bottle } = eyes[area as keyof typeof eyes]
          dropped.add(area)
          game.play('ObjectSelectedTwo')
          // Keeps the bottle over this eye while the drop falls; `dropHasLanded` sets it moving
          // again.
          game.part('dropAnim').stop()
          story.show(lids, 0)
          story.hide(`dropAnim.${glow}`)
          story.play(`dropAnim.${bottle}`)
        },
      },
      wantTissuePaper: {
        press: 'towelMc',
        hint: 'tissueLbl',
        carry: {
          copy: 'DtowelMc',
          taken() {
            story.hide('towelMc')
            story.unhide(...tearGlows)
          },
          hint: 'eyesDropLbl',
          rub: { steps: { hitWaterRight: 8, hitWaterLeft: 11 }, moves: 8, step: wipe },
        },
        // This second screen change finds both eyes in `dropped`, and so leads back to the room.
        happens() {
          story.show('towelMc')
          openEyes()
          story.after(15, changeScreen)
        },
      },
    },

    callbacks: {
      // The screen is covered.
      screenChangeDone() {
        // Empty on the way in, filled on the way out.
        if (dropped.size) {
          story.scene.stopAt(0)
          return backInTheRoom()
        }
        // The close view has to be on the stage before its clips are hidden and `nuviZoom` takes
        // her part.
        story.scene.stopAt(1)
        story.hide('biggoggleMc', 'dropAnim')
        story.cast({ nuvi: 'nuviZoom' })
        story.after(20, () => story.want('wantBigGoggl'))
      },
      righEyeDropDone: () => dropHasFallen(eyes.hitRightMc),
      leftEyeDropDone: () => dropHasFallen(eyes.hitLeftMc),
      wat1RightDone: () => dropHasLanded(eyes.hitRightMc),
      wat2LeftDone: () => dropHasLanded(eyes.hitLeftMc),
    },
  }
}
