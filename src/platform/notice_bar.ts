// A line of text with one button in the upper left corner of the screen.

export interface Notice {
  text: string
  button: string
  /** Otherwise the notice closes by itself after a while. */
  stays?: boolean
  onPress?(): void
}

export interface NoticeBar {
  show(notice: Notice): void
  /** Closes the notice, if it still shows. */
  withdraw?(notice: Notice): void
}

const noticeTime = 5000

/** The page's own bar. A new notice takes the place of the old one. */
export class PageNoticeBar implements NoticeBar {
  private timer = 0
  private latest: Notice | null = null

  constructor(private readonly bar: HTMLElement) {}

  show(notice: Notice) {
    const { text, button, stays, onPress } = notice
    this.latest = notice
    const [line, press] = this.bar.children as unknown as [HTMLElement, HTMLButtonElement]
    line.textContent = text
    press.textContent = button
    press.onclick = () => {
      this.bar.hidden = true
      onPress?.()
    }
    this.bar.hidden = false
    clearTimeout(this.timer)
    if (!stays) this.timer = window.setTimeout(() => (this.bar.hidden = true), noticeTime)
  }

  withdraw(notice: Notice) {
    if (notice === this.latest) this.bar.hidden = true
  }
}
