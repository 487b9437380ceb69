// What the operator's settings switch on: the link buttons and the look-up of the visitor.
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AllLinkButtons, domainOf, pictureFor, promotions } from '../../src/app_shell/AllLinkButtons'
import type { Device } from '../../src/app_shell/device'
import { type Settings, settingsFrom } from '../../src/app_shell/settings'
import { UserInfo } from '../../src/app_shell/UserInfo'
import { Picture } from '../../src/stage/picture'
import { library } from '../../src/symbol_library'
import { nodeStage } from '../../tools/look/node_stage'

// The spy is itself a function, and Vitest runs a function returned from beforeEach as clean-up;
// void keeps it from being returned.
beforeEach(() => void vi.spyOn(console, 'error').mockImplementation(() => {}))
afterEach(() => void vi.restoreAllMocks())

// The host is the domain, but the partner's host is swapped for its own domain, a file address
// gives 'file:' and an empty one falls back to defaultPage. Under /cdn/ the host does not count:
// what follows https: in the ref parameter does, in capitals too, and without it the result is
// empty.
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

test.each([
  ['nothing', undefined, { linkServices: '', webSite: '', visitorLookup: '' }],
  ['a list', [], { linkServices: '', webSite: '', visitorLookup: '' }],
  ['gaps and other kinds', { ...settings, analytics: null, partner: 'x', webSite: 7 }, { webSite: '' }],
  ['addresses that are none', { ...settings, webSite: 'maker.example', analytics: { address: 'https://' } }, { webSite: '' }],
])('of settings that hold %s, what is wrong is empty and the rest counts', (_, file, emptied) => {
  expect(settingsFrom(settings)).toEqual(settings)
  // Must come before the faulty settings are read, as those do report an error on the same spy.
  expect(console.error).not.toHaveBeenCalled()
  expect(settingsFrom(file)).toEqual({ ...settings, ...emptied })
  // One message names both faults, analytics.address first; the dot in the pattern matches no line
  // break, so they share a line.
  expect(console.error).toHaveBeenCalledWith(expect.stringMatching(/analytics.address.*webSite/))
})

const device: Device = { isMobile: false, detectDevice: 'windows' }
const ownPicture = 'https://maker.example/html5/TabImages/apple_img.png'

// Facebook goes before iOS, and the Play Store link counts where ios_logo was sent but is not
// true. Flags may be true or the text 'true'. A chosen link has to be https and on the web site's
// or the link service's host, else the picture is empty. The host maker.example.evil begins like
// the right one, so comparing beginnings is not enough, and { toString: 1 } would throw if made
// into a string.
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
  expect(pictureFor(promotions[0]!, {}, { ...settings, webSite: '' })).toBe('')
})

// Each pair is visible, then takesPresses. With adcode '1' the buttons besides BtnFacebook are
// seen but none takes presses; otherwise BtnBrand alone is seen, while all four take them.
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
  vi.unstubAllGlobals()
  expect(asked[0]).toBe('https://links.example/check_access/check_link.php?domain_name=games.example')

  const screen = nodeStage(library).create('Welcome')
  links.allBtnName(screen)
  const buttons = Object.keys(expected).map(name => [name, [screen.part(name).visible, screen.part(name).takesPresses]])
  expect(Object.fromEntries(buttons)).toEqual(expected)
})

// The picture shrinks by one factor for both sides and is never enlarged. At 3000 by 2000 the
// width of 152 is the limit and the height becomes 152 / 1.5, about 101; at 500 by 5000 the height
// of 148 is, and the width becomes 14.8, about 15.
test.each([
  [3000, 2000, [152, 101]],
  [500, 5000, [15, 148]],
  [100, 90, [100, 90]],
])('a promotion picture of %i by %i pixels is not larger than its button', async (width, height, shown) => {
  const arriving = class {
    width = width
    height = height
    onload = () => {}
    /**
     * Answers a moment later, as a real image does, so onload may be set after src. The timer is a
     * real one in this file.
     */
    set src(_: string) {
      setTimeout(() => this.onload())
    }
  }
  vi.stubGlobal('Image', arriving)
  const screen = nodeStage(library).create('Welcome')
  new AllLinkButtons(settings, device).allBtnName(screen)
  // Image is gone from here on, so allBtnName has to create its pictures before it returns; their
  // arrival is then polled for.
  vi.unstubAllGlobals()
  await expect.poll(() => screen.part('BtnYouTube.promotion', Picture).bounds.slice(2)).toEqual(shown)
})

test('an address too short to name a domain is asked about too, and a reply without an address sends none', async () => {
  const asked: string[] = []
  // The first request comes without options, hence the default and the blank at the end of its
  // entry. The slash that ends linkServices must not be doubled in either address.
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

// An Ad object in the window means adBlock is off. The reply with status 500 carries a good place,
// so the status has to be looked at and not just the JSON.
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
  await user.setUserInfo(settings.visitorLookup, device)
  vi.unstubAllGlobals()
  expect(user).toMatchObject(record)
})
