// The panel over a finished level: Home, Replay, and Next behind a lock that a rewarded video opens.
import { eases } from '../../stage/clock'
import type { GameCore } from '../game'
import { putHandAway } from '../level_player/carrying'
import { holdMusic } from './level_music'
import { Screen } from './screen'

/** Milliseconds. Its buttons cross the place where the player has been tapping, so it takes presses only when it has arrived. */
const arrivesAfter = 1000
/** Ticks within which the fingers of one hand come down. */
const handTicks = 15

export class LevelUp {
  private readonly screen: Screen

  constructor(
    private readonly game: GameCore,
    leadsTo: Readonly<Record<'next' | 'replay' | 'home', () => void>>,
  ) {
    const { state, clock } = game
    putHandAway(game)
    state.levelupDone = true
    game.stopAllSounds()
    const screen = new Screen(game, 'Levelup', arrivesAfter)
    this.screen = screen
    clock.move(screen.clip.part('mc'), { y: 0 }, arrivesAfter, eases.backOut)
    clock.move(screen.clip.part('alphaPatch'), { alpha: 0.5 }, 500, eases.backOut)

    // Small hands lie on Replay and Home while one finger aims at Next. So Next answers the press, and until the whole hand is down all
    // presses are cancelled. A finger that touches Next too early presses nothing, but its hand may stay: so this listens from the start.
    const next = screen.clip.part('mc.BtnNext')
    let handUntil = 0
    screen.clip.listeners.press = ({ name, point }) => {
      const isNext = name === 'BtnNext' || name === 'lockMC'
      if (isNext || next.hits(point)) handUntil = clock.now + handTicks
      if (clock.now < handUntil) game.stage.pointer.cancel()
      if (isNext) this.pressNext(leadsTo.next)
    }
    screen.listen((name, point) => {
      // A finger that has slid onto Next was after that.
      if (next.hits(point)) return
      if (name === 'BtnReplay') screen.press('mc.BtnReplay', leadsTo.replay)
      else if (name === 'BtnHome') screen.press('mc.BtnHome', leadsTo.home)
    })
  }

  private get lock() {
    return this.screen.clip.part('mc.lockMC')
  }

  unlock() {
    this.lock.stopAt('unlock')
    // Decoding blocks the page for a moment. The ad hides it.
    const { currentLevel } = this.game.state
    holdMusic(this.game, currentLevel, currentLevel + 1)
  }

  private pressNext(next: () => void) {
    const { shell } = this.game
    if (shell.flags.isAdPlaying) return
    if (this.lock.currentLabel === 'lock') shell.playAd('rewardvideo', 'levelup')
    else this.screen.press('mc.BtnNext', next)
  }
}
