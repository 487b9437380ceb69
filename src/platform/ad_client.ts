// Shows full-screen ads. An app may lend the client of an ad network; without one the page shows a friendly card of its own.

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

/** The page's own client. Its card needs no network, goes at a tap or by itself, and stands in for rewarded videos only. */
export class AdCard implements AdClient {
  #tell: AdListener = () => {}

  constructor(private readonly card: HTMLElement) {}

  listen(listener: AdListener) {
    this.#tell = listener
  }

  prepare({ type }: AdRequest) {
    this.#tell(type === 'rewardvideo' ? 'loaded' : 'loadfailed', type)
  }

  async isInterstitialReady() {
    return false
  }

  show(type: AdType) {
    this.#tell('presenting', type)
    this.card.hidden = false
    this.#tell('presented', type)
    const close = () => {
      clearTimeout(timer)
      this.card.onclick = null
      this.card.hidden = true
      this.#tell('dismissed', type)
      // Whatever the game asks for next, another card is there.
      this.#tell('loaded', type)
    }
    const timer = setTimeout(close, cardTime)
    this.card.onclick = close
  }
}
