// The screens before a level: welcome with its settings, how to play, credits, and the briefing.
import { eases } from '../stage/clock'
import { linkButtons } from '../symbol_library/menu_screens/link_buttons'
import type { GameCore } from './game'
import { playLevelMusic, stopAllSounds } from './music'
import { clearStage, Screen } from './screen'
import { resetScore } from './state'

/** What folds out above the settings button, and how far, in heights of a button. */
const foldOut = { BtnCredit: 0.93, BtnInstruction: 1.85, BtnSound: 2.8 } as const
/**
 * Turns the factors above into distances: BtnCredit unfolds 0.93 * 88.2 = 82.026 above the
 * settings button, BtnSound 2.8 * 88.2 = 246.96.
 */
const buttonHeight = 88.2

const linkNames = new Set(linkButtons.map(({ name }) => name))

export class Menus {
  constructor(
    private readonly game: GameCore,
    private readonly startGame: () => void,
  ) {}

  /** Shows a screen in place of the one before. */
  open(symbol: string, onClick: (name: string, screen: Screen) => void) {
    const { game } = this
    // The old screen goes before the new one is built, so that clearing cannot touch the new clip
    // or the currentScreen set below.
    clearStage(game)
    const screen = new Screen(game, symbol)
    game.state.currentScreen = screen.clip
    game.shell.allBtnName(screen.clip)
    screen.listen('click', name => {
      // Link buttons are handled here for every screen, so the onClick of a screen is not told of
      // them.
      if (linkNames.has(name)) game.shell.allBtnLinks(name)
      else onClick(name, screen)
    })
    return screen
  }

  /** A new game begins here. */
  createWelcome() {
    const { game } = this
    const { flags } = game.shell
    // Puts back the characters, dragObject and levelupDone, but leaves the level alone. That is
    // why currentLevel is set separately.
    resetScore(game.state)
    game.state.currentLevel = 1

    const next: Readonly<Record<string, () => void>> = {
      BtnPlay: () => this.createLevelInstruction(),
      BtnInstruction: () => this.createPage('Instruction'),
      BtnCredit: () => this.createPage('CreditScreen'),
    }
    // The handler uses screen, showSound, fold and isOpen, which are declared only further down.
    // That works because it runs on a later click, when createWelcome has finished.
    const screen = this.open('Welcome', name => {
      if (name === 'BtnSound') {
        screen.answer(name, () => {
          flags.isSound = !flags.isSound
          showSound()
        })
      } else if (name === 'BtnSetting') {
        game.play('ClickSound')
        screen.answer(name)
        // The same button opens and closes. A click that matches no other branch closes the
        // buttons if they are open.
        fold(!isOpen)
      } else if (name in next) {
        game.play('ClickSound')
        screen.answer(name, next[name])
      } else if (isOpen) fold(false)
    })
    const { clip } = screen

    const sound = clip.part('BtnSound')
    const showSound = () => {
      sound.part('s1').visible = flags.isSound
      sound.part('s2').visible = !flags.isSound
    }
    // The setting may have been changed on an earlier visit, so the icon is matched to the flag
    // before the first click.
    showSound()

    let isOpen = false
    const settingY = clip.part('BtnSetting').y
    // With the settings button at y 500, BtnSound opens to 500 - 246.96 = 253.04. A smaller y is
    // higher up.
    const folded = Object.entries(foldOut).map(([name, heights]) => ({ button: clip.part(name), openY: settingY - heights * buttonHeight }))
    for (const { button } of folded) button.visible = false
    const fold = (open: boolean) => {
      // Set when the movement starts, not when it ends, so a click in between already sees the new
      // state.
      isOpen = open
      for (const { button, openY } of folded) {
        if (open) {
          button.visible = true
          game.clock.move(button, { y: openY }, 300, eases.sineOut)
        } else {
          // A closing button stays visible until it is back behind the settings button, and is
          // hidden only then.
          game.clock.move(button, { y: settingY }, 300, eases.backIn, () => {
            button.visible = false
          })
        }
      }
    }

    const play = clip.part('BtnPlay')
    const pulse = (scale: number) => {
      // Each movement starts the next when it ends, from 0.9 to 1 and back, 700 ms each way.
      // Without this check the chain would go on after the button has left the stage.
      if (!play.isOnStage) return
      game.clock.move(play, { scaleX: scale, scaleY: scale }, 700, eases.quadInOut, () => pulse(scale === 1 ? 0.9 : 1))
    }
    pulse(0.9)

    game.shell.loadAd('rewardvideo')
  }

  private createPage(symbol: 'Instruction' | 'CreditScreen') {
    this.open(symbol, (name, screen) => {
      if (name !== 'BtnBack') return
      this.game.play('ClickSound')
      screen.answer(name, () => this.createWelcome())
    })
  }

  createLevelInstruction() {
    const { game } = this
    const { currentLevel } = game.state
    const { clip } = this.open('LevelInstruction', (name, screen) => {
      if (name !== 'BtnStart') return
      game.play('ClickSound')
      screen.answer(name, this.startGame)
    })
    // Levels count from 1 and frames from 0, so level 3 shows frame 2.
    clip.stopAt(currentLevel - 1)
    // Silences the character sounds only. The music is replaced by the next call, which stops the
    // other pieces itself.
    stopAllSounds(game)
    playLevelMusic(game, currentLevel === 1 ? 0.65 : 0.5)
  }
}
