// A screen and its buttons. A pressed button answers first and then acts; until then the screen takes no other press.
import type { Clip } from '../../stage/clip'
import { eases } from '../../stage/clock'
import type { Point } from '../../stage/symbol'
import type { GameCore } from '../game'

const answerTime = 100

/** Takes away the screen or level that stands, with whatever lies over it and can still be heard of it. */
export function clearStage(game: GameCore) {
  game.stopAllSounds()
  const { root } = game.stage
  for (const clip of [...root.children]) root.remove(clip)
  game.story = game.state.currentStep = game.state.currentScreen = null
}

export class Screen {
  readonly clip: Clip

  /** For `deafTime` milliseconds it ignores presses: a second tap was meant for the screen before. */
  constructor(
    private readonly game: GameCore,
    symbol: string,
    deafTime = 200,
  ) {
    this.clip = game.show(symbol)
    this.listens = false
    game.clock.after(deafTime, () => {
      this.listens = true
    })
  }

  /** A press that begins too early reaches no button, even if the finger stays. */
  private set listens(on: boolean) {
    this.clip.childrenTakePresses = on
  }
  private get listens() {
    return this.clip.childrenTakePresses
  }

  /** Reports the name of the part that was clicked, and where the finger was lifted. The name is empty where no part has one. */
  listen(hear: (name: string, point: Point) => void) {
    this.clip.listeners.click = ({ name, target, point }) => {
      // A press that began too early was on the screen as a whole.
      if (this.listens && target !== this.clip) hear(name, point)
    }
  }

  /** Accepts a press on a button. */
  press(path: string, then?: () => void) {
    this.game.play('ClickSound')
    this.answer(path, then)
  }

  answer(path: string, then = () => {}) {
    const { clock } = this.game
    const button = this.clip.part(path)
    this.listens = false
    clock.move(button, { scaleX: 0.9, scaleY: 0.9 }, answerTime, eases.linear, () =>
      clock.move(button, { scaleX: 1, scaleY: 1 }, answerTime, eases.backOut, () => {
        this.listens = true
        then()
      }),
    )
  }
}
