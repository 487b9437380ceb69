// What follows what: level after level, the level-up panel between them, the win screen behind the last; and the pause.
import { eases } from '../stage/clock'
import { putHandAway } from './carrying'
import type { GameCore } from './game'
import { playLevelMusic } from './level_music'
import { levels } from './levels'
import { Menus } from './menus'
import { clearStage, Screen } from './screen'
import { resetScore } from './state'
import { Story } from './story'

export class LevelChain {
  private readonly menus: Menus
  private levelUp: Screen | null = null

  constructor(private readonly game: GameCore) {
    this.menus = new Menus(game, () => this.startGame())
    game.levelDone = () => this.levelDone()
  }

  createWelcome() {
    this.menus.createWelcome()
  }

  private startGame() {
    const { game } = this
    clearStage(game)
    new Story(game, levels[game.state.currentLevel - 1]!)
  }

  /** From the garden Nuvi goes straight to the bathroom. */
  private levelDone() {
    const { game } = this
    if (game.state.levelupDone) return
    if (game.state.currentLevel > 1) return this.ShowLevelUp()
    game.state.currentLevel = 2
    this.startGame()
    playLevelMusic(game)
  }

  /** Lays the panel over the finished level. It answers the press, not the click. */
  private ShowLevelUp() {
    const { game } = this
    const { state, clock } = game
    putHandAway(game, -300)
    state.levelupDone = true
    game.stopAllSounds()
    // Its buttons fly past the place where the player has just been busy.
    const screen = new Screen(game, 'Levelup', 400)
    this.levelUp = screen
    clock.move(screen.clip.part('mc'), { y: 0 }, 1000, eases.backOut)
    clock.move(screen.clip.part('alphaPatch'), { alpha: 0.5 }, 500, eases.backOut)

    screen.listen('press', name => {
      if (name === 'BtnNext' || name === 'lockMC') this.pressNext(screen)
      else if (name === 'BtnReplay') screen.press('mc.BtnReplay', () => this.replay())
      else if (name === 'BtnHome') screen.press('mc.BtnHome', () => this.goHome())
    })
  }

  /** A rewarded video opens the lock; the next press goes on. */
  private pressNext(screen: Screen) {
    const { shell } = this.game
    if (shell.flags.isAdPlaying) return
    if (screen.clip.part('mc.lockMC').currentLabel === 'lock') shell.playAd('rewardvideo', 'levelup')
    else screen.press('mc.BtnNext', () => this.gameOver())
  }

  levelupLockUnlock() {
    this.levelUp?.clip.part('mc.lockMC').stopAt('unlock')
  }

  private gameOver() {
    const { state } = this.game
    state.currentLevel++
    if (state.currentLevel <= state.maxLevel) this.menus.createLevelInstruction()
    else this.createWinScreen()
  }

  /** The first two levels are one story, and are played again together. */
  private replay() {
    const { game } = this
    resetScore(game.state)
    if (game.state.currentLevel === 2) game.state.currentLevel = 1
    playLevelMusic(game)
    this.startGame()
  }

  private goHome() {
    this.game.playMusic('WelcomeSound')
    this.createWelcome()
  }

  private createWinScreen() {
    const { game } = this
    const { clock } = game
    const { clip } = this.menus.open('YouWin', name => {
      if (name !== 'BtnPlayAgain') return
      game.shell.playAd('interstitial', 'welcome')
      this.goHome()
    })
    game.playMusic('WinSound')

    const playAgain = clip.part('BtnPlayAgain')
    const playAgainX = playAgain.x
    playAgain.takesPresses = false
    playAgain.x = 1000
    clock.after(1500, () =>
      clock.move(playAgain, { x: playAgainX }, 300, eases.backOut, () => {
        playAgain.takesPresses = true
      }),
    )
  }

  /** Only a running level needs it: everything else waits anyway. */
  callPause() {
    const { game } = this
    const { flags } = game.shell
    if (!game.state.currentStep || flags.Paused || game.state.levelupDone) return
    flags.Paused = true
    putHandAway(game, -500)
    game.shell.showBlackPatch(true)
  }

  callUnpause() {
    this.game.shell.flags.Paused = false
    this.game.state.showHand = !this.game.state.levelupDone
  }
}
