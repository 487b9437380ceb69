// The eye machine, once for each eye: the player steers a marker onto the pupil, and a blurred picture turns sharp.
import { pupilRadius, pupils } from '../../../symbol_library/level_scenes/eye_tests/eye_machine'
import type { Episode, Want } from '../../level_player/level'
import type { Story } from '../../level_player/story'
import { everybodyLaughs } from '../laughter'
import { doctorAsks, doctorSays } from './room'

const machine = 'eyeMachine.greenMachine'
const marker = `${machine}.eyeIndicationMc`
const joystick = `${machine}.joystick`
const pictures = ['firstImg', 'glowMc.beachImage'].flatMap(window => ['blurImage', 'clearImage'].map(one => `${machine}.${window}.${one}`))

/** The picture goes by the round, whichever eye comes first. */
const rounds = [
  { picture: 'beachLabel', named: 'beatuBeachTalk', markerStart: { x: -78.8, y: -100.2 } },
  { picture: 'backyardLabel', named: 'beatuBeachTalk1', markerStart: { x: -78.8, y: -112.2 } },
]

/** The Doctor names the eye to close, and its light comes on. It is the other one that the screen shows. */
const leftEye = {
  talk: 'rightEyesTalk',
  light: 'rMc',
  hint: 'rightBtnLbl',
  zoom: 'leftEyesZoom',
  closeUp: 'babyL',
  leaves: 'midLeft',
  pupil: pupils.left,
}
const rightEye = {
  talk: 'leftEyesTalk',
  light: 'lMc',
  hint: 'leftBtnLbl',
  zoom: 'rightEyesZoom',
  closeUp: 'babyR',
  leaves: 'midRight',
  pupil: pupils.right,
}

/** An arrow moves the marker by one a tick, until it has reached its limit. */
const arrows: Readonly<Record<string, { axis: 'x' | 'y'; by: number; limit: number; push: string; hint: string }>> = {
  arrwUp: { axis: 'y', by: -1, limit: -100, push: 'moveUpStart', hint: 'upArrowLbl' },
  arrwDwn: { axis: 'y', by: 1, limit: -45, push: 'moveDownStart', hint: 'downArrowLbl' },
  arrwLeft: { axis: 'x', by: -1, limit: -150, push: 'moveLeftStart', hint: 'leftArrowLbl' },
  arrwRight: { axis: 'x', by: 1, limit: -22, push: 'moveRightStart', hint: 'rightArrowLbl' },
}
type Arrow = (typeof arrows)[string]
const arrowPaths = Object.keys(arrows).map(arrow => `arrowMcNew.${arrow}`)

export function eyeMachine(story: Story, done: () => void): Episode & { begin(): void } {
  const { game } = story
  /** The eyes that are still to be tested. */
  const itemArray1 = [rightEye, leftEye]
  let round = rounds[0]!
  let eye = rightEye

  const showAll = (paths: readonly string[], at: string | number) => story.pose(Object.fromEntries(paths.map(path => [path, at])))

  function begin() {
    round = rounds[rounds.length - itemArray1.length]!
    story.play('eyeMachine')
    story.play('darkMc', 0)
    story.pose({ [`${machine}.firstImg`]: 0, [marker]: 0 })
    Object.assign(game.part(marker), round.markerStart, { visible: false })
    showAll(pictures, round.picture)
  }

  function lightButton(want: string) {
    story.pose({ doc: 'lookAtNuvi', [`${machine}.${eye.light}`]: 'glow' })
    story.want(want)
  }

  const pressingLight = ({ light, hint, zoom }: typeof eye): Want => ({
    press: `${machine}.${light}`,
    hint,
    happens() {
      game.play('MachineButtonSelection')
      story.pose({ [`${machine}.${light}`]: 0, [machine]: zoom })
    },
  })

  const toPupil = (axis: Arrow['axis']) => eye.pupil[axis] - game.part(marker)[axis]

  /** The hand shows the arrow across until the marker stands above or below the pupil, and then the one up or down. */
  function showTheWay() {
    const axis = Math.abs(toPupil('x')) < pupilRadius ? 'y' : 'x'
    const { hint } = Object.values(arrows).find(arrow => arrow.axis === axis && arrow.by * toPupil(axis) > 0)!
    story.hand1Position(hint)
  }

  /** The last pressed arrow, if the hand had shown it. It stops in line with the pupil, since children let go late, or press once more. */
  let shown: Arrow | undefined
  /** How far the arrow can still take the marker. */
  function roomFor(arrow: Arrow) {
    const { axis, by, limit } = arrow
    const end = arrow === shown ? eye.pupil[axis] : limit
    return Math.max(0, (end - game.part(marker)[axis]) * by)
  }

  const steer: Want = {
    press: arrowPaths,
    hold: {
      begins(pressed) {
        const arrow = arrows[pressed]!
        if (game.part('hand1').currentLabel === arrow.hint) shown = arrow
        else if (arrow !== shown) shown = undefined
        if (!roomFor(arrow)) return
        game.play('ButtonSelection')
        game.play('ClockTicking', 'clockTickingSND', true)
        showAll(arrowPaths, 0)
        story.play(joystick, arrow.push)
      },
      goesOn(pressed) {
        const arrow = arrows[pressed]!
        game.part(marker)[arrow.axis] += arrow.by * Math.min(1, roomFor(arrow))
        const isThere = Math.hypot(toPupil('x'), toPupil('y')) <= pupilRadius
        if (!isThere) showTheWay()
        return isThere
      },
      ends() {
        game.stopSound('clockTickingSND')
        showAll(arrowPaths, 1)
        // From a hold the stick swings back; one that has hardly leant yet is upright at once.
        const stick = game.part(joystick)
        if (stick.playing) stick.stopAt(0)
        else if (stick.currentFrame > 0) stick.play()
      },
    },
    happens() {
      game.clock.move(game.part(marker), eye.pupil, 200)
      story.show(marker, 1)
      showAll(arrowPaths, 0)
      story.play(`${machine}.glowMc`)
      story.after(30, () => {
        story.play(`${machine}.firstImg`)
        game.play('Appear6TestCase')
      })
    },
  }

  return {
    begin,

    wants: {
      rightButtonClick: pressingLight(leftEye),
      leftButtonClick: pressingLight(rightEye),
      steer,
      clickDoctor1: {
        ...doctorAsks,
        at: [330, 80],
        press: 'doc',
        happens: () => doctorSays(story, 'anotherEyeTalk'),
      },
    },

    callbacks: {
      eyeMachineZommDone() {
        eye = story.draw(itemArray1)!
        story.pose({ [machine]: 'normal', doc: eye.talk })
      },
      rightEyesTalkDone: () => lightButton('rightButtonClick'),
      leftEyesTalkDone: () => lightButton('leftButtonClick'),
      leftEyesZoomDone: () => story.play('arrowMcNew'),
      arrowZoomDone() {
        story.show(marker)
        showAll(arrowPaths, 1)
        shown = undefined
        story.want('steer')
        showTheWay()
      },

      beachImageblurDone() {
        story.show(`${machine}.glowMc`, 0)
        story.after(30, () => {
          story.hide(marker)
          story.play(`${machine}.${eye.closeUp}`, eye.leaves)
        })
      },
      leftEyeZoomOut() {
        story.show(machine, 'normal')
        story.play('arrowMcNew', 'midFourArws')
        story.play('eyeMachine', 'midMachine')
        story.play('darkMc', 'midDark')
        game.play('MachinNot', 'machinAppearSND')
      },
      eyeMachineOut() {
        game.stopSound('machinAppearSND')
        doctorSays(story, 'watSee')
      },

      watSeeDone: () => story.pose({ doc: 'lookAtNuvi', nuvi: round.named }),
      beatuBeachTalkDone: () => doctorSays(story, 'wowSay'),
      wowSayDone() {
        if (!itemArray1.length) return doctorSays(story, 'clearTalk')
        story.pose({ nuvi: 'expTenseRed', doc: 'normal' })
        story.want('clickDoctor1')
      },
      anotherEyeTalkDone() {
        story.pose({ nuvi: 'expTenseRed', doc: 'normal' })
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
