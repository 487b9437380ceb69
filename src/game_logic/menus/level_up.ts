// The panel over a finished level: Home, Replay, and Next behind a lock that a rewarded video opens.
import { eases } from '../../stage/clock'
import type { GameCore } from '../game'
import { putHandAway } from '../level_player/carrying'
import { holdMusic } from './level_music'
import { Screen } from './screen'

/** Milliseconds. Its buttons cross the place where the player has been tapping, so it takes presses only when it has arrived. */
const arrivesAfter = 1000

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

    // It answers the press, not the click.
    screen.listen('press', name => {
      if (name === 'BtnNext' || name === 'lockMC') this.pressNext(leadsTo.next)
      else if (name === 'BtnReplay') screen.press('mc.BtnReplay', leadsTo.replay)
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
