// Plays one level, or one chapter of it: ticks move it on, the player answers its wants, and the level says what follows.

import { mouse } from '../../platform/pointer_input'
import type { Clip, PointerNews } from '../../stage/clip'
import { eases } from '../../stage/clock'
import { Part } from '../../stage/part'
import type { Point } from '../../stage/symbol'
import { moodWords } from '../../symbol_library/girl_figure/mood_sounds'
import { isLinkButton } from '../../symbol_library/menu_screens/link_buttons'
import type { GameCore } from '../game'
import { everyone, resetScore, type Who } from '../state'
import { attachDragObject, attachHand, moveDragObject, putHandAway, removeDragObject } from './carrying'
import { type Deed, handHolds, handRubs, holding, lighting, pressing, pressPaths, puttingDown, rubbing, shakeEffect } from './deeds'
import { growImpatient } from './impatience'
import type { Carry, Level, TellLevel, Want } from './level'
import { closeWant, countTowardsBubble, setWant, whose } from './wants'

/** Ticks of laughing or clapping. */
export const happyTime = 50
const happySounds = ['laughSND', 'clapSND', 'momlaughSND', 'doclaughSND']

export class Story {
  readonly level: Level
  /** The want that the player can answer now. */
  openWant: Want | null = null
  private deeds: readonly Deed[] = []
  private ticks = 0
  private delays: { at: number; run: () => void }[] = []

  constructor(
    readonly game: GameCore,
    tell: TellLevel,
  ) {
    const { shell, state } = game
    resetScore(state)
    this.level = tell(this)
    const step = game.show(this.level.container)
    game.story = this
    state.currentStep = state.currentScreen = step
    shell.allBtnName(step)
    putHandAway(game)
    this.level.setInitState()
    step.listeners = {
      press: news => this.onMouseDown(news),
      click: news => this.onMouseClick(news),
      move: news => this.onMouseMove(news),
      release: ({ finger }) => this.onMouseUp(finger),
      leave: ({ finger }) => this.onMouseOut(finger),
    }
  }

  /** What a clip's script calls. Each bubble has a call of its own for when it is open, such as `actHintM_step2`; all mean the same. */
  callBack(name: string) {
    if (name.startsWith('actHint')) this.actHint()
    else this.level.callbacks[name]?.()
  }

  callPause() {
    const { shell, state } = this.game
    if (shell.flags.Paused || state.levelupDone) return
    shell.flags.Paused = true
    putHandAway(this.game)
    shell.showBlackPatch(true)
  }

  callUnpause() {
    this.game.shell.flags.Paused = false
  }

  get isOver() {
    return this.game.story !== this
  }

  /** One tick, after the clips have moved. */
  update() {
    const { game } = this
    const { state, shell } = game
    // A finger that held something may be gone when the game goes on.
    if (shell.flags.Paused || shell.flags.lockGame) return this.tell('release')
    if (state.levelupDone) return
    if (++this.ticks === this.level.opensAt) this.level.decideFirstAction()
    // The figure that she was lifted out of stands blank, which ends no sound.
    if (state.dragObject?.name === 'DNuvi') game.stopSound(...Object.keys(moodWords))
    for (const character of Object.values(state.characters)) countTowardsBubble(game, character)
    this.tell('tick')
    if (this.delays.length) this.runDelays()
    if (this.isOver) return
    for (const character of Object.values(state.characters)) growImpatient(game, character)
  }

  private runDelays() {
    const due = this.delays.filter(({ at }) => at <= this.ticks)
    this.delays = this.delays.filter(({ at }) => at > this.ticks)
    for (const { run } of due) if (!this.isOver) run()
  }

  private onMouseDown({ name, point, finger }: PointerNews) {
    // No moves lead up to a touch, so what is carried jumps to it.
    moveDragObject(this.game, point)
    if (this.game.state.dragObject || !isLinkButton(name)) this.tell('press', finger)
  }

  private onMouseClick({ name }: PointerNews) {
    this.game.shell.allBtnLinks(name)
  }

  private onMouseUp(finger?: number) {
    this.tell('release', finger)
  }

  private onMouseMove({ point, finger }: PointerNews) {
    if (finger === mouse) attachHand(this.game, point)
    moveDragObject(this.game, point)
    this.tell('move')
  }

  private onMouseOut(finger?: number) {
    putHandAway(this.game)
    this.tell('release', finger)
  }

  /** A deed that completes replaces the list. The rest of the old list and the new deeds do not get the same event. */
  private tell(what: keyof Deed, finger?: number) {
    const { deeds } = this
    for (const deed of deeds) if (deeds === this.deeds) deed[what]?.(finger)
  }

  private waitFor(...deeds: readonly (Deed | undefined)[]) {
    this.tell('end')
    this.deeds = deeds.filter(deed => deed !== undefined)
  }

  // The steps of a want: its bubble opens, it is offered, something may be taken up and carried, and it is fulfilled.

  private actHint() {
    const character = Object.values(this.game.state.characters).find(({ want }) => want)
    if (!character) return
    const want = this.level.wants[character.want]!
    if (!want.quiet) character.waited = 0
    this.offer(want)
  }

  private offer(want: Want) {
    const { game } = this
    const { hint = 'blank', hold, carry, shakes, lights } = want
    const [first] = pressPaths(want)
    this.openWant = want
    this.hand1Position(hint)
    if (!first) return this.carry(want, carry!)
    const pressed = (name: string) => (carry ? this.take(want, carry) : this.fulfil(want, name))
    this.waitFor(
      hold ? holding(game, want, hold, pressed) : pressing(game, want, pressed),
      hold && handHolds(game),
      shakes && shakeEffect(game, first),
      lights && lighting(game, want, lights),
    )
  }

  private take(want: Want, carry: Carry) {
    this.game.play('ClickSound')
    const character = whose(this.game, want)
    if (!carry.stillWanted) closeWant(this.game, character)
    if (carry.patientAnew) character.waited = 0
    this.hand1Position(carry.hint ?? 'blank')
    this.carry(want, carry)
  }

  private carry(want: Want, { copy, taken, sizeBefore, onto, putDown, rub }: Carry) {
    const { game } = this
    const putAway = () => {
      removeDragObject(game)
      this.fulfil(want, copy)
    }
    this.takeUp(copy)
    taken?.()
    if (sizeBefore) this.growFrom(sizeBefore, copy)
    const putOnto = ([x, y]: Point) => {
      putAway()
      // From here it moves by itself. It is nameless until it is taken up again, so that no program that plays the game takes it for lost.
      putDown?.(Object.assign(game.part(copy), { x, y, name: '' }))
    }
    if (onto) this.waitFor(puttingDown(game, onto, want.press ? game.stage.pointer.point : undefined, putOnto))
    else if (rub)
      this.waitFor(
        rubbing(game, rub, putAway),
        // A bubble would show the rubbing.
        want.at ? undefined : handRubs(game),
      )
    else this.fulfil(want, copy)
  }

  private growFrom(share: number, path: string) {
    const part = this.game.part(path, Part)
    this.game.clock.moveFrom(part, { scaleX: part.scaleX * share, scaleY: part.scaleY * share }, 270, eases.sineOut)
  }

  private fulfil(want: Want, pressed: string) {
    this.openWant = null
    this.waitFor()
    const character = whose(this.game, want)
    closeWant(this.game, character)
    character.want = ''
    this.hand1Position('blank')
    want.happens(pressed)
  }

  // What levels are written with.

  want(name: string) {
    const want = this.level.wants[name]
    if (!want) throw new Error(`${this.level.container} knows no want "${name}"`)
    setWant(this.game, name, want)
    if (!want.at) this.offer(want)
  }

  /** Brings a part on, and stops it at a label or frame if one is named. */
  show(path: string, at?: string | number) {
    this.game.part(path, Part).visible = true
    if (at !== undefined) this.game.part(path).stopAt(at)
  }

  /** The same for several, one after the other: `{ doc: 'talk', mom: 'listen' }`. */
  pose(labels: Readonly<Record<string, string | number>>) {
    for (const [path, label] of Object.entries(labels)) this.show(path, label)
  }

  /** Brings a part on and lets it play. */
  play(path: string, from: string | number = 1) {
    this.show(path)
    this.game.part(path).playFrom(from)
  }

  /** Sends figures away until they are shown again. */
  blank(...paths: readonly string[]) {
    for (const path of paths) this.game.part(path).stopAt('blank')
  }

  hide(...paths: readonly string[]) {
    for (const path of paths) this.game.part(path, Part).visible = false
  }

  unhide(...paths: readonly string[]) {
    for (const path of paths) this.show(path)
  }

  /** These figures stand for the characters from now on: they show their moods. */
  cast(figures: Partial<Record<Who, string>>) {
    const { characters } = this.game.state
    for (const who of everyone) if (figures[who]) characters[who].figure = this.game.part(figures[who])
  }

  /** Gives the player a thing in the hand. Until the pointer moves it hangs at the pointer, or where it is told to. */
  takeUp(copy: string, at = this.game.stage.pointer.point) {
    attachDragObject(this.game, copy, at)
  }

  hand1Position(label: string) {
    this.game.part('hand1').stopAt(label)
  }

  /** In ticks of this level: the time stands still with it, and what is left ends with it. `clock.after` does neither. */
  after(ticks: number, run: () => void) {
    this.delays.push({ at: this.ticks + ticks, run })
  }

  /** Lets everybody laugh and clap for a moment. */
  afterTheJoy(run: () => void) {
    this.after(happyTime, () => {
      this.game.stopSound(...happySounds)
      run()
    })
  }

  /** One of them, by chance. */
  anyOf<Thing>(things: readonly Thing[]): Thing | undefined {
    return things[Math.floor(this.game.random() * things.length)]
  }

  /** The same, but it is taken out and does not come again. */
  draw<Thing>(pool: Thing[]): Thing | undefined {
    const thing = this.anyOf(pool)
    if (thing !== undefined) pool.splice(pool.indexOf(thing), 1)
    return thing
  }

  /** The scene as a whole. */
  get scene(): Clip {
    return this.game.state.currentStep!
  }

  /** Ends the level or chapter. */
  end = () => this.game.storyDone()
}
