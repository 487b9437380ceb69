// The game without a page, and a player who reads in a level's own table what is wanted.
import { stepperFor } from '../src/app_shell/stepper'
import type { GameCore } from '../src/game_logic/game'
import { pressPaths } from '../src/game_logic/level_player/deeds'
import type { Want } from '../src/game_logic/level_player/level'
import { createGame } from '../src/game_logic/Ocuvel'
import type { Shell } from '../src/game_logic/shell'
import type { Point } from '../src/stage/symbol'
import { pictures } from '../tools/look/node_stage'

/** Searching for a point to press takes longer than all else, so one that has been found is used for as long as it lies on its part. */
const pointsFound = new Map<string, Point>()

export class Player {
  /** Every sound that was begun, and the loops that still go on. */
  readonly heard: string[] = []
  readonly loops = new Set<{ id: string; volume: number }>()
  /** For every sound, the ticks on which it was begun and stopped. */
  readonly times: { id: string; volume: number; from: number; until: number }[] = []
  readonly flags = { isSound: true, active: true, Paused: false, lockGame: false, isAdPlaying: false }
  readonly game: GameCore & ReturnType<typeof createGame>
  readonly stepper: ReturnType<typeof stepperFor>

  constructor(seed = 1) {
    const nothing = () => {}
    const shell: Shell = {
      flags: this.flags,
      isMobile: true,
      hideMouse: nothing,
      showMouse: nothing,
      showBlackPatch: nothing,
      loadAd: nothing,
      playAd: nothing,
      allBtnName: nothing,
      allBtnLinks: nothing,
      draw: nothing,
      holdSounds: nothing,
      playSound: (id, loop) => {
        const stop = () => {
          this.loops.delete(sound)
          sound.until = this.game.clock.now
        }
        const sound = { id, volume: 1, from: this.game.clock.now, until: Number.POSITIVE_INFINITY, stop }
        this.times.push(sound)
        this.heard.push(id)
        if (loop) this.loops.add(sound)
        return sound
      },
    }
    this.game = createGame(shell, pictures) as Player['game']
    this.stepper = stepperFor(this.game)
    this.stepper.seed(seed)
  }

  /** The sounds that repeat now, but for the level's music. */
  get looping() {
    return [...this.loops].map(({ id }) => id).filter(id => !id.startsWith('Ingame'))
  }

  /** Goes through the menus into a level. */
  begin(level: number) {
    this.game.createWelcome()
    this.game.state.currentLevel = level
    for (const button of ['BtnPlay', 'BtnStart']) {
      this.ticks(7)
      this.tap(button)
      this.ticks(6)
    }
    return this
  }

  /** As on a screen that keeps up: one drawing a tick. */
  ticks(count: number) {
    for (let i = 0; i < count; i++) this.game.clock.ticks(1)
  }

  /** The name of the want that can be answered now. */
  get want() {
    const { story } = this.game
    return Object.keys(story?.level.wants ?? {}).find(name => story?.level.wants[name] === story?.openWant)
  }

  /** Waits for it, and for a part that is only there now and then. There is none when the level is over. */
  nextWant() {
    const { state } = this.game
    const level = state.currentLevel
    for (let waited = 0; waited < 2000; waited++) {
      if (state.levelupDone || state.currentLevel !== level) return undefined
      if (this.game.story?.openWant && this.places.length) return this.want
      this.ticks(1)
    }
    throw new Error(`nobody wants anything any more after ${this.stepper.calls.slice(-3).join(', ')}`)
  }

  pointOn(path: string): Point {
    const key = `${this.game.state.currentScreen!.name} ${path}`
    const known = pointsFound.get(key)
    const point = known && this.stepper.part(path).hits(known) ? known : this.stepper.hits(path)
    if (!point) throw new Error(`"${path}" cannot be reached for "${this.want}"`)
    pointsFound.set(key, point)
    return point
  }

  tap(path: string, ticks = 0) {
    const point = this.pointOn(path)
    this.game.stage.pointer.press(point)
    this.ticks(ticks)
    this.game.stage.pointer.release(point)
  }

  rub(path: string, ticks: number) {
    const point = this.pointOn(path)
    for (let i = 0; i < ticks; i++) {
      this.game.stage.pointer.move(point)
      this.ticks(1)
    }
  }

  /** Where the open want asks for the finger now. */
  get places(): string[] {
    const want = this.game.story!.openWant!
    const { carry, except } = want
    const isShown = (path: string) => this.game.part(path).isShown
    if (carry && this.game.state.dragObject) return (carry.onto ? [carry.onto] : Object.keys(carry.rub!.steps)).filter(isShown)
    return pressPaths(want).filter(path => !except?.has(this.game.part(path).name) && isShown(path))
  }

  /** Does one thing about the open want. Of several places it takes the one it is told, or any; while there is none, it waits. */
  act(place = this.guess()) {
    const { carry, hold } = this.game.story!.openWant as Want
    if (!place) this.ticks(1)
    else if (carry?.rub && this.game.state.dragObject) this.rub(place, 10)
    else this.tap(place, hold ? Math.ceil(this.game.random() * 40) : 1)
  }

  /** A question's want is called like its right answer; that comes to mind more often than the others. */
  private guess() {
    const { places, game } = this
    const right = places.find(path => game.part(path).name === this.want)
    return right && game.random() < 0.6 ? right : game.story!.anyOf(places)
  }

  /** Plays on until this want is open, or to the end of the level. */
  playUntil(goal?: string, look = (_want: string) => {}) {
    for (let deeds = 0; deeds < 5000; deeds++) {
      const want = this.nextWant()
      if (want === goal) return this
      if (!want) throw new Error(`the level has ended without "${goal}"`)
      look(want)
      this.act()
    }
    throw new Error(`"${this.want}" never ends`)
  }
}
