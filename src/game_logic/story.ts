// Plays one level, from its container to its end: ticks move it on, presses may be deeds, and its level says what follows.
import type { Clip, PointerNews } from '../stage/clip'
import { moodWords } from '../symbol_library/girl_figure/mood_sounds'
import { attachDragObject, attachHand, getHitPoint, moveDragObject, removeDragObject } from './carrying'
import type { GameCore } from './game'
import { growImpatient, startImpatience, stopNuviLoopSounds } from './impatience'
import type { Carry, Level, TellLevel, Want } from './level'
import type { Who } from './state'
import { closeWant, countTowardsBubble, isOpen, setWant, whose } from './wants'

const everyone = ['H', 'M', 'D'] as const
/** A bubble that has opened calls back by a name of its level; all of them mean the same. */
export const actHints: Readonly<Record<string, Who>> = {
  actHint_step1: 'H',
  actHintH_step2: 'H',
  actHintM_step2: 'M',
  actHintM_step3: 'M',
  actHintD_step3: 'D',
  actHintM_step4: 'M',
  actHintD_step4: 'D',
  actHintH_step5: 'H',
  actHintM_step5: 'M',
}

/** What falls silent while Nuvi is carried. */
const carriedGirlSounds = [...Object.keys(moodWords), 'knockSND']

export class Story {
  private readonly level: Level
  private readonly step: Clip
  private ticks = 0
  private delays: { at: number; run: () => void }[] = []

  constructor(
    readonly game: GameCore,
    tell: TellLevel,
  ) {
    const { shell, state } = game
    this.level = tell(this)
    this.step = game.show(this.level.container)
    game.story = this
    state.currentStep = state.currentScreen = this.step
    state.levelupDone = false
    state.dragObject = null
    state.canPick = state.showHand = true
    shell.allBtnName(this.step)
    this.level.setUp()
    this.step.listeners = {
      press: news => this.onMouseDown(news),
      click: ({ name }) => shell.allBtnLinks(name),
      move: ({ point }) => {
        attachHand(game, point)
        moveDragObject(game, point)
      },
    }
  }

  /** What a clip's script calls. */
  callBack(name: string) {
    const who = actHints[name]
    if (who) this.actHint(who)
    else this.level.callbacks[name]?.()
  }

  get isOver() {
    return this.game.story !== this
  }

  /** One tick, after the clips have moved. */
  update() {
    const { game } = this
    const { state, shell } = game
    if (shell.flags.lockGame) return
    if (shell.flags.Paused) {
      game.part('bigHand').x = -500
      return
    }
    if (state.levelupDone) return
    if (++this.ticks === this.level.opensAt) this.level.decideFirstAction()
    if (state.dragObject) game.part('bigHand').visible = false
    if (state.dragObject?.name === 'DNuvi') game.stopSound(...carriedGirlSounds)
    for (const who of everyone) countTowardsBubble(game, who)
    if (this.delays.length) this.runDelays()
    if (this.isOver) return
    for (const who of everyone) growImpatient(game, who)
    stopNuviLoopSounds(game)
  }

  private runDelays() {
    const due = this.delays.filter(({ at }) => at <= this.ticks)
    this.delays = this.delays.filter(({ at }) => at > this.ticks)
    for (const { run } of due) if (!this.isOver) run()
  }

  private onMouseDown({ name, point }: PointerNews) {
    const { game, wants } = this
    const { dragObject, canPick } = game.state
    if (dragObject) {
      const want = wants.find(({ carry }) => carry?.copy === dragObject.name && getHitPoint(game, carry.onto))
      // A finger comes down without a way there, and what it carries goes with it.
      if (!want) return moveDragObject(game, point)
      removeDragObject(game)
      this.fulfil(want)
    } else if (canPick) {
      const want = wants.find(want => want.press === name && isOpen(game, want))
      if (want?.carry) this.take(want, want.carry)
      else if (want) this.fulfil(want)
    }
  }

  /** What the characters want at the moment. */
  private get wants() {
    return everyone.flatMap(who => this.level.wants[this.game.state[`nextAction${who}`]] ?? [])
  }

  private take(want: Want, { copy, hint = 'blank', taken, stillWanted }: Carry) {
    attachDragObject(this.game, copy)
    if (!stillWanted) this.close(want)
    taken()
    this.hand1Position(hint)
  }

  private fulfil(want: Want) {
    this.close(want)
    this.game.state[`nextAction${whose(want)}`] = ''
    want.happens()
  }

  private close(want: Want) {
    closeWant(this.game, whose(want))
    this.game.part(want.press).takesPresses = false
    this.hand1Position('blank')
  }

  /** A bubble has opened. */
  private actHint(who: Who) {
    const want = this.level.wants[this.game.state[`nextAction${who}`]]
    if (!want) return
    if (!want.quiet) startImpatience(this.game, who)
    this.offer(want)
  }

  private offer({ press, hint }: Want) {
    this.game.part(press).takesPresses = true
    if (hint) this.hand1Position(hint)
  }

  // What levels tell their stories with.

  want(name: string) {
    const want = this.level.wants[name]!
    setWant(this.game, name, want)
    if (!want.at) this.offer(want)
  }

  /** Brings a part on, at a frame or label if one is named. */
  show(path: string, at?: string | number) {
    const part = this.game.part(path)
    part.visible = true
    if (at !== undefined) part.stopAt(at)
  }

  /** Presses go through these until a want enables them; then each answers as a whole. */
  ignorePresses(...paths: readonly string[]) {
    for (const path of paths) {
      const part = this.game.part(path)
      part.takesPresses = part.childrenTakePresses = false
    }
  }

  /** Sends figures away until they are shown again. */
  blank(...paths: readonly string[]) {
    for (const path of paths) this.game.part(path).stopAt('blank')
  }

  hide(...paths: readonly string[]) {
    for (const path of paths) this.game.part(path).visible = false
  }

  /** This figure is Nuvi now: it shows her moods. */
  nuviIs(path: string) {
    this.game.state.currentNuvi = this.game.part(path)
  }

  hand1Position(label: string) {
    this.game.part('hand1').stopAt(label)
  }

  /** In ticks of this level: the time stands still with it, and what is left ends with it. `clock.after` does neither. */
  after(ticks: number, run: () => void) {
    this.delays.push({ at: this.ticks + ticks, run })
  }
}
