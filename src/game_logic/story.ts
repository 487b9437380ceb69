// Plays one level, from its container to its end: ticks move it on, presses may be deeds, and its level says what follows.
import type { Clip, PointerNews } from '../stage/clip'
import { attachDragObject, attachHand, getHitPoint, moveDragObject, removeDragObject } from './carrying'
import type { GameCore } from './game'
import type { Level, TellLevel, Want } from './level'
import type { Who } from './state'
import { bubbleOpened, closeWant, countTowardsBubble, growImpatient, isOpen, setWant, stopNuviLoopSounds } from './wants'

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

const carriedGirlSounds = ['watchSND', 'tenseSND', 'sobbingSND', 'crySND', 'clapSND', 'laughSND', 'knockSND']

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
    const due = this.delays.filter(({ at }) => at <= this.ticks)
    this.delays = this.delays.filter(({ at }) => at > this.ticks)
    for (const { run } of due) {
      run()
      if (this.isOver) return
    }
    for (const who of everyone) growImpatient(game, who)
    stopNuviLoopSounds(game)
  }

  private onMouseDown({ name, point }: PointerNews) {
    const { game, level } = this
    const { state } = game
    const wanted = (want: string) => state[`nextAction${this.who(want)}`] === want
    if (state.dragObject) {
      const carried = state.dragObject.name
      const drop = level.drops.find(row => row.carried === carried && wanted(row.want) && getHitPoint(game, row.onto))
      // A finger comes down without a way there, and what it carries goes with it.
      if (!drop) return moveDragObject(game, point)
      removeDragObject(game)
      this.fulfil(drop.want)
      drop.happens()
    } else if (state.canPick) {
      const tap = level.taps.find(row => row.press === name && wanted(row.want) && isOpen(game, this.who(row.want)))
      if (!tap) return
      if (tap.keepsWant) this.hand1Position('blank')
      else this.fulfil(tap.want)
      tap.happens()
    }
  }

  private who(want: string): Who {
    return this.level.wants[want]?.who ?? 'H'
  }

  private fulfil(name: string) {
    const { enables } = this.level.wants[name] as Want
    closeWant(this.game, this.who(name))
    this.hand1Position('blank')
    if (enables) this.game.part(enables).takesPresses = false
  }

  /** A bubble has opened. */
  private actHint(who: Who) {
    const want = this.level.wants[this.game.state[`nextAction${who}`]]
    bubbleOpened(this.game, who, want)
    if (want?.enables) this.game.part(want.enables).takesPresses = true
    if (want?.hint) this.hand1Position(want.hint)
  }

  // What levels tell their stories with.

  want(name: string) {
    setWant(this.game, this.who(name), name, this.level.wants[name]!)
  }

  /** Nobody wants anything any more. */
  wantNothing() {
    for (const who of everyone) {
      this.game.state[`nextAction${who}`] = ''
      this.game.state[`showBubble${who}`] = false
      closeWant(this.game, who)
    }
    this.hand1Position('blank')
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

  carry(copy: string, { hiding, frame }: { hiding?: string; frame?: number } = {}) {
    attachDragObject(this.game, copy, hiding, frame)
  }

  hand1Position(label: string) {
    this.game.part('hand1').stopAt(label)
  }

  after(ticks: number, run: () => void) {
    this.delays.push({ at: this.ticks + ticks, run })
  }
}
