// Shows full-screen ads. An app may lend the client of an ad network; without one the page shows a friendly card of its own.
import { mainButton } from './pointer_input'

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
/** So long the card still lies there unseen: the second tap of a double tap must not reach what is under it. */
const shieldTime = 500

/** The page's own client. Its card needs no network, goes at a tap or by itself, and stands in for rewarded videos only. */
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
    // Not at a click: that of the very tap that has opened the card lands on it.
    this.card.onpointerdown = ({ button }) => {
      if (button === mainButton) close()
    }
  }

  private dismiss(type: AdType) {
    this.card.hidden = true
    this.card.style.opacity = ''
    this.tell('dismissed', type)
    // Whatever the game asks for next, another card is there.
    this.tell('loaded', type)
  }
}
