// The screens before a level: welcome with its settings, how to play, credits, and the briefing.
import type { Clip } from '../../stage/clip'
import { type Clock, eases } from '../../stage/clock'
import { isLinkButton } from '../../symbol_library/menu_screens/link_buttons'
import type { GameCore } from '../game'
import { resetScore } from '../state'
import { bgSound } from './level_music'
import { clearStage, Screen } from './screen'

/** How far the buttons fold out above the settings button, in heights of a button. */
const heights = { BtnCredit: 0.93, BtnInstruction: 1.85, BtnSound: 2.8 }
/**
 * In the units of y: BtnInstruction opens 1.85 * 88.2 = 163.17 above the settings button.
 */
const buttonHeight = 88.2

/**
 * The three buttons under the settings button. Closed, they are invisible; open, each stands at
 * its own openY. It only moves and shows them: their clicks are handled in createWelcome.
 */
class FoldOut {
  isOpen = false
  private readonly closedY: number
  private readonly buttons: { button: Clip; openY: number }[]

  constructor(
    private readonly clock: Clock,
    screen: Clip,
  ) {
    // Must be set before the list below, which derives each openY from it. With closedY 600,
    // BtnCredit gets 600 - 82.026 = 517.974.
    this.closedY = screen.part('BtnSetting').y
    this.buttons = Object.entries(heights).map(([name, height]) => ({
      button: screen.part(name),
      openY: this.closedY - height * buttonHeight,
    }))
    // Changes only the visibility. Each button keeps the y the screen gave it until the first
    // open.
    for (const { button } of this.buttons) button.visible = false
  }

  open() {
    // Changes at once and not after the 300 ms, so isOpen tells where the buttons are heading.
    this.isOpen = true
    for (const { button, openY } of this.buttons) {
      button.visible = true
      this.clock.move(button, { y: openY }, 300, eases.sineOut)
    }
  }

  close() {
    this.isOpen = false
    for (const { button } of this.buttons)
      this.clock.move(button, { y: this.closedY }, 300, eases.backIn, () => {
        // Waits for the end of the movement; hidden earlier, the buttons would vanish instead of
        // sliding back.
        button.visible = false
      })
  }
}

export class Menus {
  constructor(
    private readonly game: GameCore,
    private readonly startGame: () => void,
  ) {}

  /** Shows a screen in place of the one before. */
  open(symbol: string, onClick: (name: string, screen: Screen) => void) {
    const { game } = this
    // Also sets currentScreen to null, so the new clip has to be entered after this call.
    clearStage(game)
    const screen = new Screen(game, symbol)
    game.state.currentScreen = screen.clip
    game.shell.allBtnName(screen.clip)
    screen.listen(name => {
      if (isLinkButton(name)) game.shell.allBtnLinks(name)
      else onClick(name, screen)
    })
    return screen
  }

  /** A new game begins here. */
  createWelcome() {
    const { game } = this
    resetScore(game.state)
    game.state.currentLevel = 1
    // The handler uses clip and settings, which get their values only after open has returned.
    // Clicks come later, and the screen ignores them for its first 200 ms anyway.
    const { clip } = this.open('Welcome', (name, screen) => {
      if (name === 'BtnPlay') screen.press(name, () => this.createLevelInstruction())
      else if (name === 'BtnInstruction') screen.press(name, () => this.createPage('Instruction'))
      else if (name === 'BtnCredit') screen.press(name, () => this.createPage('CreditScreen'))
      else if (name === 'BtnSound') screen.answer(name, () => this.toggleSound(clip))
      else {
        // No follow-up is passed, so the buttons start to fold while the settings button is still
        // answering.
        if (name === 'BtnSetting') screen.press(name)
        // While the buttons are open, any click that reaches this branch closes them, on the
        // settings button or elsewhere. While they are closed, only BtnSetting opens them.
        if (settings.isOpen) settings.close()
        else if (name === 'BtnSetting') settings.open()
      }
    })
    const settings = new FoldOut(game.clock, clip)
    this.setSound(clip)
    this.pulse(clip.part('BtnPlay'), 0.9)
    game.stage.warmUp('LevelInstruction')
    game.shell.loadAd('rewardvideo')
  }

  private toggleSound(welcome: Clip) {
    const { flags } = this.game.shell
    // BtnSound goes through answer and not press, so it plays no ClickSound, and the flag flips
    // only after the button has shrunk and grown back, 200 ms in all.
    flags.isSound = !flags.isSound
    this.setSound(welcome)
  }

  private setSound(welcome: Clip) {
    const { isSound } = this.game.shell.flags
    // Exactly one of the two parts shows. Also called when the screen opens, since the flag
    // outlives the screen.
    welcome.part('BtnSound.s1').visible = isSound
    welcome.part('BtnSound.s2').visible = !isSound
  }

  /** Pulses until it is pressed or removed. */
  private pulse(button: Clip, scale: number) {
    // Ends the chain once the screen has been replaced; otherwise each movement would start
    // another on a removed button.
    if (!button.isOnStage) return
    const then = () => this.pulse(button, scale === 1 ? 0.9 : 1)
    this.game.clock.move(button, { scaleX: scale, scaleY: scale }, 700, eases.quadInOut, then)
  }

  private createPage(symbol: 'Instruction' | 'CreditScreen') {
    this.open(symbol, (name, screen) => {
      // Going back builds the welcome screen anew, which also resets the state and the level.
      if (name === 'BtnBack') screen.press(name, () => this.createWelcome())
    })
  }

  createLevelInstruction() {
    const { game } = this
    const { currentLevel } = game.state
    const { clip } = this.open('LevelInstruction', (name, screen) => {
      if (name === 'BtnStart') screen.press(name, this.startGame)
    })
    // Frames count from 0: the briefing of level 1 is frame 0.
    clip.stopAt(currentLevel - 1)
    game.stage.warmUp(`Step${currentLevel}`)
    // Comes after open, because clearing the stage there calls stopAllSounds. The piece is chosen
    // by currentLevel; level 1 starts at 0.65 instead of 0.5.
    bgSound(game, currentLevel === 1 ? 0.65 : 0.5)
  }
}
