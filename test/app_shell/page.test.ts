/*
 * Checks the page's shell without a browser: ads, link buttons, settings, the visitor's record,
 * file loading and the pointer. The ad tests build a fake phone whose world object records what
 * Ads asks for and lets the test answer through world.tell; other tests stub globals such as fetch
 * and window. The clock is faked throughout, so long waits pass when a test advances it, and a
 * promise that rests on a timer must not be awaited before that.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AllLinkButtons, domainOf, pictureFor, promotions } from '../../src/app_shell/AllLinkButtons'
import { Ads } from '../../src/app_shell/ads'
import type { Device } from '../../src/app_shell/device'
import { type Settings, settingsFrom } from '../../src/app_shell/settings'
import { UserInfo } from '../../src/app_shell/UserInfo'
import { AdCard, type AdClient, type AdListener, type AdType } from '../../src/platform/ad_client'
import type { Notice } from '../../src/platform/notice_bar'
import { hookPointer } from '../../src/platform/pointer_input'
import { runQueue, withRetries } from '../../src/platform/preloader'
import { library } from '../../src/symbol_library'
import { nodeStage } from '../../tools/look/node_stage'

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
afterEach(() => {
  vi.useRealTimers()
  // Gives back console.error and the spied client methods. Globals set with stubGlobal are not
  // covered, so the tests put those back themselves.
  vi.restoreAllMocks()
})

/** The ads with a phone's client that does only what the test says, or with the page's own. */
function phone(ownClient?: AdClient) {
  // Ads reads online, lastLevel, lends and unitIds through functions, so a test may change them
  // after the ads are built. The flags object itself is handed over and has to be altered in
  // place, not replaced.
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
    // Until Ads has called this, world.tell does nothing, and an event told earlier is lost.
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

// The press shows the video and sets isAdPlaying but opens nothing yet. Once the video has started
// and closed, opened is 1, and the second entry in prepared is the video for the next press.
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

// The first request is given up at 20 seconds, so the next press makes a second one. That runs out
// at 40 seconds, yet the loaded event after it is still taken and the last press shows the video.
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

// Ten seconds after show without a presented event the flag falls. A late presented raises it
// again and opens Next, and if dismissed never follows, it falls once more within 120 seconds, so
// a silent client does not hold up the game for good.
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
  // Without this the second press would find the first request still open, and prepared would stay
  // at 1.
  ads.onOffline()
  pressNext()
  expect(world.prepared).toHaveLength(2)
})

// After the last level dismissed asks for an interstitial, and its loaded event then asks for the
// next reward video; the order in prepared shows this chain.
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

// Here dismissed leads straight to the next reward video, since no interstitial will load and
// trigger it. The fake client still says that one is ready, yet none is shown.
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

// The method is spied on after Ads was built. That works because Ads was given this very client
// object and so meets the throwing version.
test.each(['listen', 'prepare', 'show', 'isInterstitialReady'] as const)(
  'a client that throws in %s has failed, and Next can be tried again at once',
  async method => {
    const { world, ads, client, pressNext } = phone()
    vi.spyOn(client, method).mockImplementation(() => {
      throw new Error('broken')
    })
    ads.loadAd('rewardvideo')
    // The press does not reach show before a video has loaded, and isInterstitialReady is asked
    // when an interstitial is played, so these two rows need steps of their own.
    if (method === 'show') world.tell('loaded', 'rewardvideo')
    await (method === 'isInterstitialReady' ? ads.playAd('interstitial', 'welcome') : pressNext())
    expect(world.flags.isAdPlaying).toBe(false)
    expect(console.error).toHaveBeenCalled()

    vi.mocked(client[method]).mockRestore()
    await pressNext()
    expect(world.prepared.at(-1)).toBe('rewardvideo')
    // In the listen row this reaches Ads only if listen has been called again, as the first call
    // threw before world.tell was set.
    world.tell('loaded', 'rewardvideo')
    await pressNext()
    expect(world.shown).toEqual(['rewardvideo'])
  },
)

/**
 * Stands in for the element behind AdCard. The handler here does nothing, so a tap has an effect
 * only once AdCard has put its own in this place.
 */
const cardElement = () => ({ hidden: true, style: {}, onpointerdown(_: { button: number }) {} })

test("with the unit of interstitials alone these come from the app's client, and the card opens Next", async () => {
  const card = cardElement()
  const { world, ads, pressNext } = phone(new AdCard(card as unknown as HTMLElement))
  // Without a reward unit the video's part falls to the card, which opens Next at once; the lent
  // client gets the interstitial alone.
  Object.assign(world, { lends: true, lastLevel: true }).unitIds.rewardvideo = ''
  ads.loadAd('rewardvideo')
  pressNext()
  expect(world.opened).toBe(1)
  card.onpointerdown({ button: 0 })
  vi.advanceTimersByTime(500)
  await ads.playAd('interstitial', 'welcome')
  expect(world).toMatchObject({ prepared: ['interstitial'], shown: ['interstitial'] })
})

// In rounds 1 and 3 a tap closes the card 500 ms later. In round 2 nobody taps, and it goes by
// itself after 6000 + 500 ms. The checks at 499 ms and one later pin the moment, and the flag
// falls with the card.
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

test.each([
  ['https://games.example/play/nuvi?a=b', 'games.example'],
  ['http://partner.example/x', 'other.example'],
  ['file:///android_asset/www/index.html', 'file:'],
  ['', 'default.example'],
  ['https://a.example/cdn/x?REF=https:games.example&b', 'games.example'],
  ['https://a.example/cdn/x', ''],
])('%j is asked about as %j', (address, domain) => {
  const places = { defaultPage: 'https://default.example/', partner: { host: 'partner.example', domain: 'other.example' } }
  expect(domainOf(address, places)).toBe(domain)
})

const settings: Settings = {
  rewardVideoUnit: '',
  interstitialUnit: '',
  analytics: { address: '', property: '', cookieDomain: '' },
  linkServices: 'https://links.example',
  webSite: 'https://maker.example',
  visitorLookup: 'https://places.example',
  defaultPage: '',
  partner: { host: '', domain: '' },
}

// The last column lists what differs from the valid settings. Where analytics is null or partner a
// word, they come back as objects of empty strings, so their fields can be read without a check.
test.each([
  ['nothing', undefined, { linkServices: '', webSite: '', visitorLookup: '' }],
  ['a list', [], { linkServices: '', webSite: '', visitorLookup: '' }],
  ['gaps and other kinds', { ...settings, analytics: null, partner: 'x', webSite: 7 }, { webSite: '' }],
  ['addresses that are none', { ...settings, webSite: 'maker.example', analytics: { address: 'https://' } }, { webSite: '' }],
])('of settings that hold %s, what is wrong is empty and the rest counts', (_, file, emptied) => {
  expect(settingsFrom(settings)).toEqual(settings)
  expect(console.error).not.toHaveBeenCalled()
  expect(settingsFrom(file)).toEqual({ ...settings, ...emptied })
  expect(console.error).toHaveBeenCalledWith(expect.stringMatching(/analytics.address.*webSite/))
})

const device: Device = { isMobile: false, detectDevice: 'windows' }
const ownPicture = 'https://maker.example/html5/TabImages/apple_img.png'

test.each([
  [{}, ownPicture],
  [{ fb_Link: 'true', facebook_icon_link: 'https://maker.example/f', ios_logo: 'true' }, 'https://maker.example/f'],
  [{ fb_Link: true, ios_logo: 'true', ios_icon_link: 'https://links.example/i' }, 'https://links.example/i'],
  [{ ios_logo: 'true', ios_icon_link: '' }, ownPicture],
  [{ ios_logo: 'false', playstore_logo: 'true', playstore_icon_link: 'https://maker.example/p' }, 'https://maker.example/p'],
  [{ playstore_logo: 'true', playstore_icon_link: 'https://maker.example/p' }, ownPicture],
  [{ fb_Link: 'true', facebook_icon_link: 'https://maker.example.evil/f' }, ''],
  [{ fb_Link: 'true', facebook_icon_link: 'http://maker.example/f' }, ''],
  [{ fb_Link: 'true', facebook_icon_link: { toString: 1 } }, ''],
  [{ fb_Link: 'true' }, ''],
])('after the reply %j the first promotion button shows %j', (reply, picture) => {
  expect(pictureFor(promotions[0]!, reply, settings)).toBe(picture)
  // Without a web site there is no own picture to fall back on.
  expect(pictureFor(promotions[0]!, {}, { ...settings, webSite: '' })).toBe('')
})

test.each([
  [{ adcode: '1' }, { BtnFacebook: [false, false], BtnYouTube: [true, false], BtnBrand: [true, false], moreBtn: [true, false] }],
  [{ adcode: 0 }, { BtnFacebook: [false, true], BtnYouTube: [false, true], BtnBrand: [true, true], moreBtn: [false, true] }],
  [{}, { BtnFacebook: [false, true], BtnYouTube: [false, true], BtnBrand: [true, true], moreBtn: [false, true] }],
])('after the ad text %j the link buttons are seen and take presses like this', async (adText, expected) => {
  const asked: string[] = []
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(address)
    return Response.json(address.includes('adstext') ? adText : { web_url: 'w' })
  })
  const links = new AllLinkButtons({ ...settings, webSite: '' }, device)
  await links.checkLinkStatus('https://games.example/nuvi')
  // Put back before the checks, so that a failing one leaves no false fetch to the next test.
  vi.unstubAllGlobals()
  expect(asked[0]).toBe('https://links.example/check_access/check_link.php?domain_name=games.example')

  // The screen is made after the look-up, so allBtnName has to apply what links kept from the
  // replies.
  const screen = nodeStage(library).create('Welcome')
  links.allBtnName(screen)
  const buttons = Object.keys(expected).map(name => [name, [screen.part(name).visible, screen.part(name).takesPresses]])
  expect(Object.fromEntries(buttons)).toEqual(expected)
})

test('an address too short to name a domain is asked about too, and a reply without an address sends none', async () => {
  const asked: string[] = []
  vi.stubGlobal('fetch', async (address: string, { body = '' } = {}) => {
    asked.push(`${address} ${body}`)
    return Response.json({})
  })
  const links = new AllLinkButtons(settingsFrom({ ...settings, linkServices: 'https://links.example/' }), device)
  await links.checkLinkStatus('https://a.example/cdn/x?ref=https:')
  vi.unstubAllGlobals()
  expect(asked).toEqual([
    'https://links.example/check_access/check_link.php?domain_name= ',
    'https://links.example/check_access/check_adstext.php url=',
  ])
})

const place = { ip: '192.0.2.7', city: 'Oslo', country_name: 'Norway', time_zone: 'Europe/Oslo' }

test.each([
  [
    'a place',
    { Ad: {} },
    async () => Response.json(place),
    { ip: '192.0.2.7', country: 'Norway', timeZone: 'Europe/Oslo', adBlock: 'off' },
  ],
  [
    'odd values',
    {},
    async () => Response.json({ ...place, ip: 7 }),
    { ip: '', city: 'Oslo', os: 'windows', networkType: '4g', adBlock: 'on' },
  ],
  ['no JSON', {}, async () => new Response('<html>'), new UserInfo()],
  ['an error', {}, async () => Response.json(place, { status: 500 }), new UserInfo()],
  ['nothing', {}, () => Promise.reject(new Error('no network')), new UserInfo()],
])('when the look-up of the visitor brings %s, the record says so', async (_, window, fetch, record) => {
  vi.stubGlobal('window', window)
  vi.stubGlobal('navigator', { appVersion: '5.0', connection: { effectiveType: '4g' } })
  vi.stubGlobal('fetch', fetch)
  const user = new UserInfo()
  // Has to resolve even when fetch rejects; in the last three rows the record then matches a fresh
  // UserInfo.
  await user.setUserInfo(settings.visitorLookup, device)
  vi.unstubAllGlobals()
  expect(user).toMatchObject(record)
})

test('the queue starts in order, keeps to its limit and counts what is done', async () => {
  const started: number[] = []
  const shares: number[] = []
  let running = 0
  let most = 0
  const jobs = Array.from({ length: 50 }, (_, i) => async () => {
    started.push(i)
    most = Math.max(most, ++running)
    // Lets jobs end out of order: job 0 takes 0 ms, job 1 takes 7 and job 2 takes 3.
    await new Promise(resolve => setTimeout(resolve, (i * 7) % 11))
    running--
  })
  const queue = runQueue(jobs, 20, share => shares.push(share))
  // The clock has to run before the queue is awaited, or the jobs' timers would never fire.
  await vi.runAllTimersAsync()
  await queue
  expect(started).toEqual([...started].sort((a, b) => a - b))
  expect(most).toBe(20)
  expect(shares.at(-1)).toBe(1)
})

// The pauses between tries are 1, 2 and 4 seconds, which gives 0, 1, 3 and 7. A load that never
// answers is first given up after 10 seconds: 0 + 10 + 1 = 11, 11 + 10 + 2 = 23, 23 + 10 + 4 = 37.
test.each([
  { file: 'fails', load: () => Promise.reject(new Error('no')), seconds: [0, 1, 3, 7] },
  { file: 'never answers', load: () => new Promise(() => {}), seconds: [0, 11, 23, 37] },
])('a file that $file is tried at $seconds seconds, then the error names it', async ({ load, seconds }) => {
  const start = Date.now()
  const tries: number[] = []
  const loading = withRetries('kite.png', () => {
    tries.push((Date.now() - start) / 1000)
    return load()
  })
  await Promise.all([expect(loading).rejects.toThrow('kite.png'), vi.runAllTimersAsync()])
  expect(tries).toEqual(seconds)
})

// The files arrive 8 seconds apart and the last takes 32, though a lone silent load is given up
// after 10. One call each means that an arrival gives the waiting loads more time, so withRetries
// has to share state between its calls.
test('on a slow line a file may take its time, as long as others arrive', async () => {
  const arrivingAfter = (seconds: number) => vi.fn(() => new Promise(resolve => setTimeout(resolve, seconds * 1000)))
  const loads = [8, 16, 24, 32].map(arrivingAfter)
  await Promise.all([...loads.map(load => withRetries('file', load)), vi.runAllTimersAsync()])
  expect(loads.map(load => load.mock.calls.length)).toEqual([1, 1, 1, 1])
})

test('each finger is told by its number, a lost one is let go, and the right button presses nothing', () => {
  const window = new EventTarget()
  vi.stubGlobal('window', window)
  // The canvas measures 400 by 240 on the page and 800 by 480 in the game, so points double once
  // the left edge is taken off: clientX 310 gives (310 - 100) * 2 = 420, and clientY 10 gives 20.
  const canvas = Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 100, top: 0, width: 400, height: 240 }),
    setPointerCapture() {},
  })
  const told: string[] = []
  const tell =
    (what: string) =>
    (...news: unknown[]) =>
      void told.push([what, ...news].join(' '))
  const target = { press: tell('press'), move: tell('move'), release: tell('release'), cancel: tell('cancel'), leave: tell('leave') }
  hookPointer(canvas as unknown as HTMLCanvasElement, 800, 480, target)
  const touch = (type: string, pointerId: number, clientX: number, button = 0) =>
    canvas.dispatchEvent(Object.assign(new Event(`pointer${type}`), { pointerId, button, clientX, clientY: 10 }))

  const [thumb, finger] = [1, 2]
  const rightButton = 2
  touch('down', thumb, 100)
  touch('down', finger, 300)
  touch('move', finger, 310)
  touch('up', finger, 310)
  touch('leave', finger, 310)
  touch('cancel', thumb, 100)
  touch('down', finger, 150, rightButton)
  // A window that loses the focus cancels without naming a finger, hence the last entry has no
  // number. The stubbed window must still be in place here.
  window.dispatchEvent(new Event('blur'))
  vi.unstubAllGlobals()
  expect(told).toEqual(['press 0,20 1', 'press 400,20 2', 'move 420,20 2', 'release 420,20 2', 'leave 2', 'cancel 1', 'cancel'])
})
