// Prepares and shows ads. Next of the level-up panel opens when its video starts; after every ad the next one is prepared.
import type { AdClient, AdEvent, AdType } from '../platform/ad_client'
import type { Notice, NoticeBar } from '../platform/notice_bar'

interface AdsHost {
  ownClient: AdClient
  /** For ads whose unit id is set. An app may lend it late. */
  lentClient(): AdClient | undefined
  notices(): NoticeBar
  isOnline(): boolean
  unitIds(): Readonly<Record<AdType, string>>
  flags: { isAdPlaying: boolean }
  levelupLockUnlock(): void
  isLastLevel(): boolean
}

/** Timeouts in milliseconds. When the client reports nothing for so long, the game goes on without it. */
const limits = { toLoad: 20_000, toStart: 10_000, toEnd: 120_000 }

const noNetwork: Notice = { text: 'Turn on Data/Wi-Fi!', button: 'OK', stays: true }

export class Ads {
  private readonly clients: Partial<Record<AdType, AdClient>> = {}
  private readonly subscribed = new WeakSet<AdClient>()
  private actionOnClose = ''
  private isOffline = false
  private readonly status: Record<AdType, 'none' | 'loading' | 'loaded'> = { rewardvideo: 'none', interstitial: 'none' }
  private readonly loadTimers: Partial<Record<AdType, ReturnType<typeof setTimeout>>> = {}
  private showTimer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly host: AdsHost) {}

  /** Starts preparing an ad, unless one of this type is loaded or loading. */
  loadAd(type: AdType) {
    const client = this.initAd(type)
    if (!client || this.status[type] !== 'none') return
    this.status[type] = 'loading'
    clearTimeout(this.loadTimers[type])
    this.loadTimers[type] = setTimeout(() => this.handle('loadfailed', type), limits.toLoad)
    this.attempt(() => client.prepare({ type, unitId: this.host.unitIds()[type], forChildren: true }), 'loadfailed', type)
  }

  async playAd(type: AdType, closeAction: 'levelup' | 'welcome') {
    const client = this.initAd(type)
    this.actionOnClose = closeAction
    if (!client) return
    if (type === 'interstitial') {
      if (this.hasInterstitials && (await this.attempt(() => client.isInterstitialReady(), 'loadfailed', type))) this.show(client, type)
    } else if (this.status.rewardvideo === 'loaded') this.show(client, type)
    else if (closeAction === 'levelup') this.host.isOnline() ? this.fetchReward() : this.startInternet()
  }

  /** Both the app and the browser may tell it. */
  onOffline() {
    if (this.isOffline) return
    this.isOffline = true
    if (this.status.rewardvideo === 'loading') this.status.rewardvideo = 'none'
    this.host.notices().show(noNetwork)
  }

  onOnline() {
    this.isOffline = false
    this.host.notices().withdraw?.(noNetwork)
  }

  private get hasInterstitials() {
    return this.host.unitIds().interstitial !== ''
  }

  /** The client for this type, with the listener registered. If registering fails, the next call tries again. */
  private initAd(type: AdType) {
    const { ownClient, lentClient, unitIds, flags } = this.host
    const client = (unitIds()[type] && lentClient()) || ownClient
    if (client === this.clients[type] || flags.isAdPlaying) return this.clients[type]
    this.status[type] = 'none'
    try {
      if (!this.subscribed.has(client)) client.listen((event, type) => this.handle(event, type))
      this.subscribed.add(client)
      this.clients[type] = client
    } catch (error) {
      console.error(error)
      delete this.clients[type]
    }
    return this.clients[type]
  }

  private show(client: AdClient, type: AdType) {
    this.play(type, limits.toStart)
    this.attempt(() => client.show(type), 'dismissed', type)
  }

  /** An exception of the client counts as the given event. */
  private async attempt<T>(ask: () => T, failure: AdEvent, type: AdType) {
    try {
      return await ask()
    } catch (error) {
      console.error(error)
      this.handle(failure, type)
    }
  }

  private play(type: AdType, limit: number) {
    this.host.flags.isAdPlaying = true
    clearTimeout(this.showTimer)
    this.showTimer = setTimeout(() => this.handle('dismissed', type), limit)
  }

  private fetchReward() {
    this.host.notices().show({ text: 'Reward is loading...', button: 'Dismiss' })
    this.loadAd('rewardvideo')
  }

  private startInternet() {
    const onPress = () => {
      if (!this.host.isOnline()) this.startInternet()
      else if (this.actionOnClose === 'levelup' && this.status.rewardvideo !== 'loaded') this.fetchReward()
    }
    this.host.notices().show({ text: 'Internet is required to fetch you the reward', button: 'Ok', stays: true, onPress })
  }

  /** Handles the client's events, also those that arrive after their timeout. */
  private handle(event: AdEvent, type: AdType) {
    switch (event) {
      case 'loaded':
      case 'loadfailed':
        clearTimeout(this.loadTimers[type])
        this.status[type] = event === 'loaded' ? 'loaded' : 'none'
        if (event === 'loaded' && type === 'interstitial') this.loadAd('rewardvideo')
        break
      case 'presenting':
        this.play(type, limits.toStart)
        break
      case 'presented':
        this.play(type, limits.toEnd)
        if (type === 'rewardvideo' && this.actionOnClose === 'levelup') this.host.levelupLockUnlock()
        break
      case 'dismissed': {
        clearTimeout(this.showTimer)
        this.host.flags.isAdPlaying = false
        this.status[type] = 'none'
        const wasLastVideo = type === 'rewardvideo' && this.actionOnClose === 'levelup' && this.host.isLastLevel()
        this.loadAd(wasLastVideo && this.hasInterstitials ? 'interstitial' : 'rewardvideo')
      }
    }
  }
}
