// The eye machine, once for each eye: the player steers a marker onto the pupil, and a blurred picture turns sharp.
import { everybodyLaughs } from '../laughter'
import type { Want } from '../level'
import type { Story } from '../story'
import { doctorAsks, doctorSays } from './room'

const machine = 'eyeMachine.greenMachine'
const marker = `${machine}.eyeIndicationMc`
const joystick = `${machine}.joystick`

/** The picture goes by the round, whichever eye comes first. */
const rounds = [
  { picture: 'beachLabel', named: 'beatuBeachTalk', markerY: -100.2 },
  { picture: 'backyardLabel', named: 'beatuBeachTalk1', markerY: -112.2 },
]
const markerX = -78.8
/**
 * Four paths, two windows with a blurred and a clear picture each, such as
 * `eyeMachine.greenMachine.firstImg.blurImage`.
 */
const pictures = ['firstImg', 'glowMc.beachImage'].flatMap(window => ['blurImage', 'clearImage'].map(one => `${machine}.${window}.${one}`))

/** By the Doctor's words, which name the eye to close: it is the other one that the screen shows. */
const sides = {
  rightEyesTalk: {
    ...{ light: 'rMc', hint: 'rightBtnLbl', zoom: 'leftEyesZoom', closeUp: 'babyL', leaves: 'midLeft', steer: 'steerToLeftEye' },
    pupil: { x: [-81, -76.65], y: [-72.9, -67.95], middle: { x: -78.75, y: -68.4 } },
  },
  leftEyesTalk: {
    ...{ light: 'lMc', hint: 'leftBtnLbl', zoom: 'rightEyesZoom', closeUp: 'babyR', leaves: 'midRight', steer: 'steerToRightEye' },
    pupil: { x: [-93.4, -88.4], y: [-74.1, -69.05], middle: { x: -90.9, y: -71.65 } },
  },
} as const
type Side = (typeof sides)[keyof typeof sides]

/** An arrow moves the marker by one a tick, until it has reached its limit. */
const arrows: Readonly<Record<string, { axis: 'x' | 'y'; by: number; limit: number; push: string }>> = {
  arrwUp: { axis: 'y', by: -1, limit: -100, push: 'moveUpStart' },
  arrwDwn: { axis: 'y', by: 1, limit: -45, push: 'moveDownStart' },
  arrwLeft: { axis: 'x', by: -1, limit: -150, push: 'moveLeftStart' },
  arrwRight: { axis: 'x', by: 1, limit: -22, push: 'moveRightStart' },
}
/**
 * These are paths on the screen, while the keys of `arrows` are bare names: `steering` looks up
 * what was pressed without `arrowMcNew.`.
 */
const arrowPaths = Object.keys(arrows).map(arrow => `arrowMcNew.${arrow}`)

/**
 * Runs through two rounds, driven by the callbacks of the clips: a talk is drawn, its light is
 * pressed, the marker is steered, the picture turns sharp and the machine leaves. `round` and
 * `side` hold what the current round needs, and `itemArray1` the talks still to come. A press on
 * the Doctor leads to the second round, and `done` is handed on after the last talk.
 */
export function eyeMachine(story: Story, done: () => void) {
  const { game } = story
  const itemArray1 = ['leftEyesTalk', 'rightEyesTalk'] as (keyof typeof sides)[]
  let round = rounds[0]!
  let side: Side = sides.leftEyesTalk

  const showPicture = () => story.pose(Object.fromEntries(pictures.map(path => [path, round.picture])))
  const glowArrows = (glow: boolean) => story.pose(Object.fromEntries(arrowPaths.map(path => [path, glow ? 1 : 0])))

  function begin() {
    // Two talks left give index 0, one left gives index 1. So this must run before the round's
    // talk is drawn; with an empty list the index would be 2, past the end.
    round = rounds[rounds.length - itemArray1.length]!
    story.play('eyeMachine')
    story.play('darkMc', 0)
    story.pose({ [`${machine}.firstImg`]: 0, [marker]: 0 })
    // The marker was left on the pupil in the round before, so it goes back to its start. It stays
    // invisible until `arrowZoomDone` shows it.
    Object.assign(game.part(marker), { x: markerX, y: round.markerY, visible: false })
    showPicture()
  }

  // Reads `side` at the time of the call, so `eyeMachineZommDone` must have set it for this round.
  function lightButton(want: string) {
    story.pose({ doc: 'lookAtNuvi', [`${machine}.${side.light}`]: 1 })
    story.want(want)
  }

  // Takes the side as a parameter, since the wants for both sides are made once, before any talk
  // is drawn. The variable `side` would still be the initial one then.
  const pressingLight = ({ light, hint, zoom }: Side): Want => ({
    press: `${machine}.${light}`,
    hint,
    happens() {
      game.play('MachineButtonSelection')
      story.pose({ [`${machine}.${light}`]: 0, [machine]: zoom })
    },
  })

  // Multiplying by the direction lets one comparison serve both ways. At y = -100.2 the way down
  // has (-45 + 100.2) * 1 = 55.2 left, while the way up gives (-100 + 100.2) * -1 = -0.2, so that
  // arrow does nothing.
  const hasRoom = ({ axis, by, limit }: (typeof arrows)[string]) => (limit - game.part(marker)[axis]) * by > 0

  const steering = ({ pupil }: Side): Want => ({
    press: arrowPaths,
    hold: {
      begins(pressed) {
        const arrow = arrows[pressed]!
        if (!hasRoom(arrow)) return
        game.play('ButtonSelection')
        // The sound loops, so it needs the handle by which `ends` stops it.
        game.play('ClockTicking', 'clockTickingSND', true)
        glowArrows(false)
        story.play(joystick, arrow.push)
      },
      goesOn(pressed) {
        const arrow = arrows[pressed]!
        const place = game.part(marker)
        // The room is checked before the step, so the marker may pass a limit by less than one:
        // from y = -45.2 it still goes to -44.2.
        if (hasRoom(arrow)) place[arrow.axis] += arrow.by
        // True once the marker lies in the pupil on both axes. Each range is wider than the step
        // of one, so the marker cannot jump over it. In the first round, from y = -100.2, 28 steps
        // down give -72.2, which lies between -72.9 and -67.95.
        return (['x', 'y'] as const).every(axis => place[axis] >= pupil[axis][0] && place[axis] <= pupil[axis][1])
      },
      ends() {
        game.stopSound('clockTickingSND')
        glowArrows(true)
        // From a hold the stick swings back; one that has hardly leant yet is upright at once.
        const stick = game.part(joystick)
        if (stick.playing) stick.stopAt(0)
        else stick.play()
      },
    },
    happens() {
      // The hold may end anywhere within the ranges, so the marker is moved to the exact middle.
      Object.assign(game.part(marker), pupil.middle)
      story.show(marker, 1)
      glowArrows(false)
      story.play(`${machine}.glowMc`)
      showPicture()
      story.after(30, () => {
        story.play(`${machine}.firstImg`)
        game.play('Appear6TestCase')
      })
    },
  })

  return {
    begin,

    wants: {
      rightButtonClick: pressingLight(sides.rightEyesTalk),
      leftButtonClick: pressingLight(sides.leftEyesTalk),
      steerToLeftEye: steering(sides.rightEyesTalk),
      steerToRightEye: steering(sides.leftEyesTalk),
      clickDoctor1: { ...doctorAsks, at: [330, 80], press: 'doc', happens: () => doctorSays(story, 'anotherEyeTalk') } satisfies Want,
    },

    callbacks: {
      // Chooses the side for the whole round; the later callbacks read it. The draw must also take
      // the talk out of the list, since the length of the list tells the round and whether another
      // follows.
      eyeMachineZommDone() {
        const talk = story.draw(itemArray1)!
        side = sides[talk]
        story.pose({ [machine]: 'normal', doc: talk })
      },
      rightEyesTalkDone: () => lightButton('rightButtonClick'),
      leftEyesTalkDone: () => lightButton('leftButtonClick'),
      leftEyesZoomDone: () => story.play('arrowMcNew'),
      arrowZoomDone() {
        story.show(marker)
        glowArrows(true)
        // The name belongs to the eye on the screen, so after `rightEyesTalk` it is
        // `steerToLeftEye`.
        story.want(side.steer)
      },

      beachImageblurDone() {
        story.show(`${machine}.glowMc`, 0)
        story.after(30, () => {
          story.hide(marker)
          story.play(`${machine}.${side.closeUp}`, side.leaves)
        })
      },
      leftEyeZoomOut() {
        story.show(machine, 'normal')
        story.play('arrowMcNew', 'midFourArws')
        story.play('eyeMachine', 'midMachine')
        story.play('darkMc', 'midDark')
        // Sounds while the machine leaves; `eyeMachineOut` stops it by this handle.
        game.play('MachinNot', 'machinAppearSND')
      },
      eyeMachineOut() {
        game.stopSound('machinAppearSND')
        doctorSays(story, 'watSee')
      },

      watSeeDone: () => story.pose({ doc: 'lookAtNuvi', nuvi: round.named }),
      beatuBeachTalkDone: () => doctorSays(story, 'wowSay'),
      wowSayDone() {
        // After the first round one talk is left, and the player must press the Doctor to go on.
        // After the second the list is empty, and the closing talk begins.
        if (!itemArray1.length) return doctorSays(story, 'clearTalk')
        story.pose({ nuvi: 'expTenseRed', doc: 'normal' })
        story.want('clickDoctor1')
      },
      anotherEyeTalkDone() {
        story.pose({ nuvi: 'expTenseRed', doc: 'normal' })
        // The list now holds one talk, so this sets up the second round.
        begin()
      },
      // Her pose shows him too.
      clearTalkDone: () => story.pose({ doc: 'blank', nuvi: 'hifiAnim' }),
      hifiAnimDone() {
        story.pose({ mom: 'happyLookMH', doc: 'laugh', nuvi: 'laugh' })
        everybodyLaughs(game)
        story.afterTheJoy(done)
      },
    },
  }
}
