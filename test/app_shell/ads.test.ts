import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Ads } from '../../src/app_shell/ads'
import { AdCard, type AdClient, type AdListener, type AdType } from '../../src/platform/ad_client'
import type { Notice } from '../../src/platform/notice_bar'

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/** The ads with a phone's client that does only what the test says, or with the page's own. */
function phone(ownClient?: AdClient) {
  const world = {
    prepared: [] as AdType[],
    shown: [] as AdType[],
    notices: [] as Notice[],
    opened: 0,
    online: true,
    lastLevel: false,
    lends: !ownClient,
    unitIds: { rewardvideo: 'r', interstitial: 'i' },
    flags: { isAdPlaying: false },
    tell: (() => {}) as AdListener,
  }
  const client = {
    listen: (listener: AdListener) => {
      world.tell = listener
    },
    prepare: ({ type }: { type: AdType }) => void world.prepared.push(type),
    isInterstitialReady: async () => true,
    show: (type: AdType) => void world.shown.push(type),
  }
  const ads = new Ads({
    ownClient: ownClient ?? client,
    lentClient: () => (world.lends ? client : undefined),
    notices: () => ({ show: notice => void world.notices.push(notice) }),
    isOnline: () => world.online,
    unitIds: () => world.unitIds,
    flags: world.flags,
    levelupLockUnlock: () => void world.opened++,
    isLastLevel: () => world.lastLevel,
  })
  const pressNext = () => ads.playAd('rewardvideo', 'levelup')
  return { world, ads, client, pressNext }
}

test('Next opens when the video starts, also if it is closed early, and the next video is prepared', () => {
  const { world, ads, pressNext } = phone()
  ads.loadAd('rewardvideo')
  world.tell('loaded', 'rewardvideo')
  pressNext()
  expect(world).toMatchObject({ shown: ['rewardvideo'], opened: 0, flags: { isAdPlaying: true } })
  world.tell('presented', 'rewardvideo')
  world.tell('dismissed', 'rewardvideo')
  expect(world).toMatchObject({ opened: 1, prepared: ['rewardvideo', 'rewardvideo'], flags: { isAdPlaying: false } })
})

test('while a video is on its way Next says so each time and asks for no second one', () => {
  const { world, pressNext } = phone()
  pressNext()
  pressNext()
  expect(world.notices.map(({ text }) => text)).toEqual(['Reward is loading...', 'Reward is loading...'])
  expect(world.prepared).toHaveLength(1)
})

test('a video that never loads has failed after 20 seconds, and counts if it comes late', () => {
  const { world, pressNext } = phone()
  pressNext()
  vi.advanceTimersByTime(20_000)
  pressNext()
  expect(world.prepared).toHaveLength(2)
  vi.advanceTimersByTime(20_000)
  world.tell('loaded', 'rewardvideo')
  pressNext()
  expect(world.shown).toHaveLength(1)
})

test('a video that never starts gives the game back after 10 seconds, and opens Next if it comes late', () => {
  const { world, pressNext } = phone()
  pressNext()
  world.tell('loaded', 'rewardvideo')
  pressNext()
  vi.advanceTimersByTime(10_000)
  expect(world.flags.isAdPlaying).toBe(false)
  world.tell('presented', 'rewardvideo')
  expect(world).toMatchObject({ opened: 1, flags: { isAdPlaying: true } })
  vi.advanceTimersByTime(120_000)
  expect(world.flags.isAdPlaying).toBe(false)
})

test('without a network Next asks for it until it is there', () => {
  const { world, pressNext } = phone()
  world.online = false
  pressNext()
  world.notices.at(-1)!.onPress!()
  expect(world.prepared).toHaveLength(0)
  world.online = true
  world.notices.at(-1)!.onPress!()
  const asks = 'Internet is required to fetch you the reward'
  expect(world.notices.map(({ text }) => text)).toEqual([asks, asks, 'Reward is loading...'])
  expect(world.prepared).toHaveLength(1)
})

test('a lost network forgets the video that was on its way', () => {
  const { world, ads, pressNext } = phone()
  pressNext()
  ads.onOffline()
  pressNext()
  expect(world.prepared).toHaveLength(2)
})

test('the last video of the game is followed by an interstitial, and that by the next video', async () => {
  const { world, ads, pressNext } = phone()
  world.lastLevel = true
  pressNext()
  world.tell('loaded', 'rewardvideo')
  pressNext()
  world.tell('dismissed', 'rewardvideo')
  world.tell('loaded', 'interstitial')
  expect(world.prepared).toEqual(['rewardvideo', 'interstitial', 'rewardvideo'])
  await ads.playAd('interstitial', 'welcome')
  expect(world.shown).toEqual(['rewardvideo', 'interstitial'])
})

test('without a unit id no interstitial is asked for', async () => {
  const { world, ads, pressNext } = phone()
  world.lastLevel = true
  world.unitIds.interstitial = ''
  pressNext()
  world.tell('loaded', 'rewardvideo')
  pressNext()
  world.tell('dismissed', 'rewardvideo')
  await ads.playAd('interstitial', 'welcome')
  expect(world).toMatchObject({ prepared: ['rewardvideo', 'rewardvideo'], shown: ['rewardvideo'] })
})

test.each(['listen', 'prepare', 'show', 'isInterstitialReady'] as const)(
  'a client that throws in %s has failed, and Next can be tried again at once',
  async method => {
    const { world, ads, client, pressNext } = phone()
    vi.spyOn(client, method).mockImplementation(() => {
      throw new Error('broken')
    })
    ads.loadAd('rewardvideo')
    if (method === 'show') world.tell('loaded', 'rewardvideo')
    await (method === 'isInterstitialReady' ? ads.playAd('interstitial', 'welcome') : pressNext())
    expect(world.flags.isAdPlaying).toBe(false)
    expect(console.error).toHaveBeenCalled()

    vi.mocked(client[method]).mockRestore()
    await pressNext()
    expect(world.prepared.at(-1)).toBe('rewardvideo')
    world.tell('loaded', 'rewardvideo')
    await pressNext()
    expect(world.shown).toEqual(['rewardvideo'])
  },
)

const cardElement = () => ({ hidden: true, style: {}, onpointerdown(_: { button: number }) {} })

test("with the unit of interstitials alone these come from the app's client, and the card opens Next", async () => {
  const card = cardElement()
  const { world, ads, pressNext } = phone(new AdCard(card as unknown as HTMLElement))
  Object.assign(world, { lends: true, lastLevel: true }).unitIds.rewardvideo = ''
  ads.loadAd('rewardvideo')
  pressNext()
  expect(world.opened).toBe(1)
  card.onpointerdown({ button: 0 })
  vi.advanceTimersByTime(500)
  await ads.playAd('interstitial', 'welcome')
  expect(world).toMatchObject({ prepared: ['interstitial'], shown: ['interstitial'] })
})

test("behind the page's own card Next opens every time, without a network and after the last level too", () => {
  const card = cardElement()
  const { world, ads, pressNext } = phone(new AdCard(card as unknown as HTMLElement))
  Object.assign(world, { online: false, lastLevel: true })
  ads.loadAd('rewardvideo')
  for (const time of [1, 2, 3]) {
    pressNext()
    expect(world).toMatchObject({ opened: time, flags: { isAdPlaying: true } })
    expect(card.hidden).toBe(false)
    if (time === 2) vi.advanceTimersByTime(6000)
    else card.onpointerdown({ button: 0 })
    vi.advanceTimersByTime(499)
    expect(card.hidden).toBe(false)
    vi.advanceTimersByTime(1)
    expect(world.flags.isAdPlaying).toBe(false)
    expect(card.hidden).toBe(true)
  }
})
