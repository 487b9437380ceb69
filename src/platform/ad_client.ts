// Shows full-screen ads. An app may provide the client of an ad network; without one the page shows a card of its own.

export type AdType = 'rewardvideo' | 'interstitial'
export type AdEvent = 'loaded' | 'loadfailed' | 'presenting' | 'presented' | 'dismissed'
export type AdListener = (event: AdEvent, type: AdType) => void

export interface AdRequest {
  type: AdType
  unitId: string
  forChildren: true
}

export interface AdClient {
  /** Called once, before anything else. */
  listen(listener: AdListener): void
  prepare(request: AdRequest): void
  isInterstitialReady(): Promise<boolean>
  show(type: AdType): void
}

const cardTime = 6000
/** Milliseconds for which the card stays, invisible, to catch the second tap of a double tap. */
const shieldTime = 500

/** The page's own client. Its card needs no network, closes at a tap or by itself, and replaces rewarded videos only. */
export class AdCard implements AdClient {
  private tell: AdListener = () => {}

  constructor(private readonly card: HTMLElement) {}

  listen(listener: AdListener) {
    this.tell = listener
  }

  prepare({ type }: AdRequest) {
    this.tell(type === 'rewardvideo' ? 'loaded' : 'loadfailed', type)
  }

  async isInterstitialReady() {
    return false
  }

  show(type: AdType) {
    this.tell('presenting', type)
    this.card.hidden = false
    this.tell('presented', type)
    const close = () => {
      clearTimeout(timer)
      this.card.onpointerdown = null
      this.card.style.opacity = '0'
      setTimeout(() => this.dismiss(type), shieldTime)
    }
    const timer = setTimeout(close, cardTime)
    // Not `onclick`: the click of the tap that has opened the card lands on the card.
    this.card.onpointerdown = close
  }

  private dismiss(type: AdType) {
    this.card.hidden = true
    this.card.style.opacity = ''
    this.tell('dismissed', type)
    // The next card needs no loading.
    this.tell('loaded', type)
  }
}
