// What follows what: level after level, the level-up panel between them, and the win screen after the last.
import { eases } from '../../stage/clock'
import type { GameCore } from '../game'
import { Story } from '../level_player/story'
import { levels } from '../levels'
import { bgSound, holdMusic } from './level_music'
import { LevelUp } from './level_up'
import { Menus } from './menus'
import { clearStage } from './screen'

export class LevelChain {
  private readonly menus: Menus
  private levelUp: LevelUp | null = null
  private chapter = 0

  constructor(private readonly game: GameCore) {
    this.menus = new Menus(game, () => this.startGame())
    game.storyDone = () => this.storyDone()
  }

  createWelcome() {
    this.menus.createWelcome()
    // Decoding blocks the page for a moment. The loading screen hides it.
    holdMusic(this.game, 1)
  }

  private startGame(chapter = 0) {
    const { game } = this
    this.chapter = chapter
    clearStage(game)
    new Story(game, this.chapters[chapter]!)
    if (game.state.currentLevel === 1) game.stage.warmUp('Step2')
  }

  private get chapters() {
    return levels[this.game.state.currentLevel - 1]!
  }

  /** Chapters follow each other at once, and from the garden Nuvi goes straight to the bathroom. */
  private storyDone() {
    const { game } = this
    if (game.state.levelupDone) return
    if (this.chapter + 1 < this.chapters.length) return this.startGame(this.chapter + 1)
    if (game.state.currentLevel > 1) return this.ShowLevelUp()
    game.state.currentLevel = 2
    this.startGame()
    bgSound(game)
  }

  private ShowLevelUp() {
    const { state, stage } = this.game
    if (state.currentLevel < state.maxLevel) stage.warmUp('LevelInstruction', state.currentLevel)
    else stage.warmUp('YouWin')
    this.levelUp = new LevelUp(this.game, { next: () => this.gameOver(), replay: () => this.replay(), home: () => this.goHome() })
  }

  levelupLockUnlock() {
    this.levelUp?.unlock()
  }

  /** Next on the level-up panel: goes on to the next level, or to the win screen. */
  private gameOver() {
    const { state } = this.game
    state.currentLevel++
    if (state.currentLevel <= state.maxLevel) this.menus.createLevelInstruction()
    else this.createWinScreen()
  }

  /** The first two levels are one story, and are played again together. */
  private replay() {
    const { game } = this
    if (game.state.currentLevel === 2) game.state.currentLevel = 1
    bgSound(game)
    this.startGame()
  }

  private goHome() {
    this.game.playMusic('WelcomeSound')
    this.menus.createWelcome()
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
}
