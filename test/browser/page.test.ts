/*
 * Checks the built game from outside: how it fills the window, what a pause, a lost network, a
 * finger or a trackpad does to it, and how its sound behaves, above all on an iPhone. Pages come
 * from `visit`, often with `?step`, so that `press` can move the game on by ticks. What must be in
 * place before the page's own scripts, such as the patch that finds the node behind `volume`, goes
 * in through `before`; later changes are made in the running page. States that are hard to
 * provoke, such as a standing audio clock, are feigned by replacing browser functions.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import type { Locator, Page, Route } from 'playwright-core'
import { expect, test } from 'vitest'
import type { AdRequest } from '../../src/platform/ad_client'
import type { Point } from '../../src/stage/symbol'
import { colourKeyPlaces, digitKeyPlaces } from '../../src/symbol_library/level_scenes/eye_tests/keys'
import { asSafari, inWindow, isPlaying, isSeen, phone, press, send, touchOf, turn, useBrowser, type Visit, visit } from './browser'

// The tests share one browser, but each visit has a context of its own, so no cache or patched
// function passes from one test to the next.
useBrowser()

declare global {
  interface Window {
    /** The node through which all sound passes, on a page that was opened with `listen`. */
    master: GainNode
    /** What sounds in the page of `openIPhone`. */
    sounding: Map<AudioBufferSourceNode, string>
  }
}

/**
 * Must run before the page builds its audio. Whatever node is connected to the destination last is
 * the master, so when the page replaces its audio, `window.master` moves on to the new one, and
 * tests that need the old one have to keep it themselves.
 */
const listen = (page: Page) =>
  page.addInitScript(() => {
    const connect = AudioNode.prototype.connect as (target: AudioNode) => AudioNode
    AudioNode.prototype.connect = function (this: AudioNode, target: AudioNode) {
      if (target instanceof AudioDestinationNode) Object.assign(window, { master: this })
      return connect.call(this, target)
    } as AudioNode['connect']
  })

const volume = (page: Page) => page.evaluate(() => window.master.gain.value)

test('the whole game stays under 12 MiB, and its scripts under 400 KiB compressed', () => {
  const files = readdirSync('dist', { recursive: true, withFileTypes: true }).filter(file => file.isFile())
  const bytes =
    (compressed: boolean) =>
    (sum: number, { parentPath, name }: (typeof files)[number]) => {
      const content = readFileSync(join(parentPath, name))
      return sum + (compressed ? gzipSync(content) : content).length
    }
  expect(files.reduce(bytes(false), 0)).toBeLessThan(12 * 2 ** 20)
  // Each script is compressed by itself, and the sizes are added: 400 × 1024 = 409,600 bytes for
  // all together.
  expect(files.filter(({ name }) => name.endsWith('.js')).reduce(bytes(true), 0)).toBeLessThan(400 * 2 ** 10)
})

/**
 * Names a Macintosh, as Safari on an iPad does by default, so the text alone does not tell the two
 * apart.
 */
const ipad = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Safari/605.1.15'

// `shown` is the picture's place in CSS pixels, `canvas` its size in device pixels. The stage is 5
// to 3: in 1280 × 720 the height allows a width of 1200, which leaves 40 on either side, and the
// ratio of 2 makes 2400 × 1440. In 1024 × 768 the width allows a height of 614.4, with 76.8 above
// and below. The huge screen would need 6000 × 3600; the 2582 × 1549 expected come to just under
// four million pixels.
test.each([
  { name: 'a desktop fits it in', window: [1280, 720], ratio: 2, shown: [40, 0, 1200, 720], canvas: [2400, 1440] },
  { name: 'so it does in a high window', window: [1024, 768], ratio: 1, shown: [0, 76.8, 1024, 614.4], canvas: [1024, 614] },
  {
    name: 'a phone stretches it',
    window: [1280, 720],
    ratio: 2,
    userAgent: phone.userAgent,
    shown: [0, 0, 1280, 720],
    canvas: [2560, 1440],
  },
  {
    name: 'so does a tablet that passes for a desktop',
    window: [1024, 768],
    ratio: 2,
    userAgent: ipad,
    shown: [0, 0, 1024, 768],
    canvas: [2048, 1536],
  },
  { name: 'a huge screen gets no huge canvas', window: [2000, 1200], ratio: 3, shown: [0, 0, 2000, 1200], canvas: [2582, 1549] },
])('the game fills the window: $name', async ({ window, ratio, userAgent, shown, canvas }) => {
  const [width, height] = window as [number, number]
  // It is turned from another size, as a phone is. With a running clock a busy machine would get a coarser canvas.
  const page = await visit({ query: '?step', viewport: { width: 900, height: 500 }, deviceScaleFactor: ratio, userAgent })
  await isPlaying(page)
  await page.setViewportSize({ width, height })
  const sizes = () =>
    page.locator('canvas').evaluate((element: HTMLCanvasElement) => {
      const { x, y, width, height } = element.getBoundingClientRect()
      return { shown: [x, y, width, height].map(value => Math.round(value * 10) / 10), canvas: [element.width, element.height] }
    })
  await expect.poll(sizes).toEqual({ shown, canvas })
})

test.each(['settings.json', 'manifest.json', 'images/_22.png'])(
  'sent to the background while %s loads, the game starts in silence',
  async file => {
    // The promise puts its own `resolve` in this place at once, before the page is opened, so the
    // route can hand over the request that it holds.
    let arrive = (_: Route) => {}
    const held = new Promise<Route>(resolve => {
      arrive = resolve
    })
    const page = await visit({
      query: '?step',
      before: async page => {
        await listen(page)
        await page.route(`**/${file}*`, route => arrive(route))
      },
    })
    const route = await held
    await send(page, 'deviceready', 'pause')
    await route.continue()
    await isPlaying(page)
    expect(await volume(page)).toBeLessThan(0.001)
    // No level is running, so there is nothing that has to wait for a tap, and the resume alone
    // brings the sound back.
    expect(await isSeen(page, 'blackpatch')).toBe(false)
    await send(page, 'resume')
    expect(await volume(page)).toBe(1)
  },
)

/** Starts the garden. */
async function openGarden(visitOptions: Visit = {}) {
  // The options come last: a `before` among them would take the place of `listen`, and `volume`
  // would find no master.
  const page = await visit({ query: '?step', before: listen, ...visitOptions })
  await press(page, 'BtnPlay')
  await press(page, 'BtnStart')
  return page
}

test('held upright, the game shows the hint and nothing else, in silence, and the level stands still', async () => {
  const page = await openGarden()
  // The ?? relies on `ticks` giving nothing back, so that `bubbleDue` is read after 20 ticks in
  // one go. It stays the same while the level stands still, and changes when it runs.
  const waited = () => page.evaluate(() => window.stepper!.ticks(20) ?? window.stepper!.state.characters.nuvi.bubbleDue)
  const before = await waited()
  await turn(page, 500, 800)
  expect(await isSeen(page, 'portraitHint')).toBe(true)
  expect(await isSeen(page, 'canvas')).toBe(false)
  expect(await volume(page)).toBeLessThan(0.001)
  expect(await waited()).toBe(before)
  // A square window counts as not upright, as only a height above the width does.
  await turn(page, 600, 600)
  expect(await isSeen(page, 'portraitHint')).toBe(false)
  expect(await isSeen(page, 'canvas')).toBe(true)
  expect(await volume(page)).toBe(1)
  expect(await waited()).not.toBe(before)
})

test('a browser that darkens every page leaves the pictures as they are', async () => {
  // Upright, so that the hint is compared and not a game that moves; the two pictures have to
  // agree byte for byte.
  const page = await visit({ viewport: { width: 500, height: 800 }, colorScheme: 'dark' })
  await isPlaying(page)
  const before = await page.screenshot()
  await (await page.context().newCDPSession(page)).send('Emulation.setAutoDarkModeOverride', { enabled: true })
  expect(before.equals(await page.screenshot())).toBe(true)
})

test('a paused level waits for a tap, also after the device was held upright, and takes the second one of a double tap', async () => {
  const page = await openGarden()
  await send(page, 'deviceready', 'pause', 'resume')
  expect(await isSeen(page, 'blackpatch')).toBe(true)
  await turn(page, 500, 800)
  await page.locator('#blackpatch').waitFor({ state: 'hidden' })
  await turn(page, 1000, 600)
  expect(await isSeen(page, 'blackpatch')).toBe(true)
  expect(await volume(page)).toBeLessThan(0.001)
  // Click and look happen in one call, so no time passes between them: the patch is already on its
  // way out, but still lies over the stage and takes what comes next.
  const hitByTheSecondTap = await page.evaluate(() => {
    document.getElementById('blackpatch')!.click()
    return document.elementFromPoint(285, 374)!.id
  })
  expect(hitByTheSecondTap).toBe('blackpatch')
  await page.locator('#blackpatch').waitFor({ state: 'hidden' })
  expect(await volume(page)).toBe(1)
  await expect.poll(() => page.evaluate(() => window.master.context.state)).toBe('running')
})

test('a finger that comes down while the pause goes, and stays, is heard by the game', async () => {
  const page = await openGarden(phone)
  await send(page, 'deviceready', 'pause', 'resume')
  const heard = await page.evaluateHandle(() => {
    const moves: number[] = []
    document.getElementById('canvas')!.addEventListener('pointermove', ({ clientX }) => moves.push(clientX))
    return moves
  })
  const touch = await touchOf(page)
  await touch('touchStart', [[400, 200]])
  await touch('touchEnd')
  // The first tap ends the pause; this finger comes down on the patch before it has gone. A touch
  // belongs by default to the element on which it began, so its later moves would not reach the
  // canvas unless the page saw to it.
  await touch('touchStart', [[400, 200]])
  await page.locator('#blackpatch').waitFor({ state: 'hidden' })
  await touch('touchMove', [[430, 200]])
  await expect.poll(() => heard.jsonValue()).toContain(430)
})

test('the notice of a lost network covers no answer key, and large text leaves its button on the screen', async () => {
  const page = await visit({ ...phone, viewport: { width: 667, height: 375 }, query: '?step' })
  await isPlaying(page)
  await send(page, 'offline')
  const keys = [digitKeyPlaces.fingers, digitKeyPlaces.plates, colourKeyPlaces].flatMap(places => Object.values<Point>(places))
  // The picture is stretched over the whole window here, so each axis has its own scale: the
  // middle of the stage, 400 and 240, lies at 333.5 and 187.5. What is left in the list are the
  // elements that lie over a key.
  const covering = await page.evaluate(
    keys =>
      keys.map(([x, y]) => document.elementFromPoint((x * innerWidth) / 800, (y * innerHeight) / 480)!.id).filter(id => id !== 'canvas'),
    keys,
  )
  expect(covering).toEqual([])
  // The longest of its texts, at the largest size that Android offers.
  const button = await page.locator('#notice_bar').evaluate(bar => {
    bar.style.fontSize = '36px'
    bar.firstElementChild!.textContent = 'Internet is required to fetch you the reward'
    return bar.lastElementChild!.getBoundingClientRect().right
  })
  expect(button).toBeLessThan(667)
})

test('the sound button of the welcome screen silences the game, and gives the sound back', async () => {
  const page = await visit({ query: '?step', before: listen })
  await press(page, 'BtnSetting')
  const volumes: number[] = []
  for (let i = 0; i < 2; i++) {
    await press(page, 'BtnSound')
    volumes.push(await volume(page))
  }
  expect(volumes).toEqual([expect.closeTo(0, 3), 1])
})

const thumb = [10, 350] as const
/**
 * Each entry sends its messages without waiting for the answers, so that they follow one another
 * at once. Fingers are numbered by their place in the list: in the first entry the thumb is 0 and
 * stays down while finger 1 comes and goes.
 */
const taps: Readonly<Record<string, (touch: Awaited<ReturnType<typeof touchOf>>, at: Point) => Promise<unknown>[]>> = {
  'with a thumb on the glass': (touch, at) => [
    touch('touchStart', [thumb]),
    touch('touchStart', [thumb, at]),
    touch('touchEnd', { 1: at }),
    touch('touchEnd'),
  ],
  'that slides': (touch, [x, y]) => [touch('touchStart', [[x, y]]), touch('touchMove', [[x + 20, y]]), touch('touchEnd')],
  'of two fingers at once': (touch, at) => [touch('touchStart', [at, thumb]), touch('touchEnd')],
}

test.each(Object.keys(taps))('a tap %s tries again, closes a notice and ends a pause', async name => {
  // Without its manifest the page ends at the link, the first of the three things to tap. Later
  // the notice and the pause are brought about by events.
  const page = await visit({ ...phone, query: '?step', before: page => page.route('**/manifest.json*', route => route.abort()) })
  const touch = await touchOf(page)
  const tap = async (what: Locator) => {
    const { x, y, width, height } = (await what.boundingBox())!
    await Promise.all(taps[name]!(touch, [x + width / 2, y + height / 2]))
    await what.waitFor({ state: 'hidden' })
  }
  await page.getByRole('link', { name: 'Try again' }).waitFor()
  await page.unrouteAll()
  await tap(page.getByRole('link', { name: 'Try again' }))
  await press(page, 'BtnPlay')
  await press(page, 'BtnStart')
  await send(page, 'deviceready', 'offline')
  await tap(page.getByRole('button', { name: 'OK' }))
  await send(page, 'pause', 'resume')
  await tap(page.locator('#tap'))
})

test.each(['alone', 'in a frame'])('%s, the page is not enlarged by two fingers on a trackpad, only made smaller again', async place => {
  const page = await visit()
  await isPlaying(page)
  if (place === 'in a frame') {
    await page.setContent(`<iframe src="${page.url()}" style="position: fixed; inset: 0; width: 100%; height: 100%">`)
    await page.frameLocator('iframe').locator('html:not(.loading)').waitFor({ state: 'attached' })
  }
  const session = await page.context().newCDPSession(page)
  const sizeAfterPinch = async (scaleFactor: number) => {
    await session.send('Input.synthesizePinchGesture', { x: 200, y: 200, scaleFactor, gestureSourceType: 'mouse' })
    return page.evaluate(() => visualViewport!.scale)
  }
  expect(await sizeAfterPinch(2)).toBe(1)
  // The page refuses to grow, so its double size has to be set from outside. From there a pinch by
  // 0.4 would lead to 0.8, but ends at the smallest scale, 1.
  await session.send('Emulation.setPageScaleFactor', { pageScaleFactor: 2 })
  await page.waitForFunction(() => visualViewport!.scale === 2)
  expect(await sizeAfterPinch(0.4)).toBe(1)
})

test.each([
  ['keeps two fingers on a trackpad from leaving it', false, [true, true]],
  ['in a frame lets them scroll the page around it up and down', true, [true, false]],
])('the page %s', async (_, isFramed, expected) => {
  const page = await visit()
  if (isFramed) await page.setContent(`<iframe src="${page.url()}">`)
  const frame = page.frames().at(-1)!
  await frame.waitForFunction(() => document.querySelector('html:not(.loading) canvas'))
  // `dispatchEvent` returns false when a listener has cancelled the event, so true here means that
  // the page kept the movement to itself. The first movement goes mainly sideways, the second
  // mainly down.
  const areKept = await frame.evaluate(() =>
    [
      { deltaX: -60, deltaY: 4 },
      { deltaX: -4, deltaY: 60 },
    ].map(way => !document.body.dispatchEvent(new WheelEvent('wheel', { ...way, bubbles: true, cancelable: true }))),
  )
  expect(areKept).toEqual(expected)
})

test('a wheel with the Control key zooms the page', async () => {
  const page = await visit()
  await isPlaying(page)
  // Not awaited yet: the listener has to be in place before the wheel turns. On the window it
  // hears the event after the listeners further down, and so knows whether one of them has
  // cancelled it.
  const zooms = page.evaluate(
    () => new Promise(resolve => addEventListener('wheel', event => resolve(event.ctrlKey && !event.defaultPrevented), { once: true })),
  )
  await page.keyboard.down('Control')
  await page.mouse.wheel(0, -100)
  expect(await zooms).toBe(true)
})

test('a quick tap counts, though its finger has gone before it can be followed', async () => {
  const page = await visit({ query: '?step' })
  await isPlaying(page)
  await page.evaluate(() => {
    // A browser throws as well when the pointer is no longer active; the press must count even so.
    Element.prototype.setPointerCapture = () => {
      throw new Error('no such finger')
    }
  })
  await press(page, 'BtnPlay')
  expect(await page.evaluate(() => window.stepper!.state.currentScreen!.name)).toBe('LevelInstruction')
})

test.each([
  ['an iPhone', asSafari, true],
  ['no other device, or a text field beside the game would keep the focus', undefined, false],
])("the browser's own answer to a touch of the stage is cancelled on %s", async (_, before, isCancelled) => {
  const page = await visit({ before })
  await isPlaying(page)
  const touch = () => !document.getElementById('canvas')!.dispatchEvent(new Event('touchstart', { cancelable: true }))
  expect(await page.evaluate(touch)).toBe(isCancelled)
})

test('on an iPhone a touch of the framed game takes the focus from a text field beside it when no finger is left on the picture', async () => {
  const page = await visit({ isMobile: true, hasTouch: true, before: asSafari })
  await page.setContent(`<input autofocus><iframe width="500" src="${page.url()}">`)
  await page.frameLocator('iframe').locator('html:not(.loading)').waitFor({ state: 'attached' })
  await page.locator('input').focus()
  const focused = () => page.evaluate(() => document.activeElement!.tagName)
  const touch = await touchOf(page)
  const { x, y } = (await page.locator('iframe').boundingBox())!
  // An iframe is 150 pixels high unless told otherwise, so a fitted picture is about 250 wide and
  // lies between 125 and 375 of the 500. The two fingers at 250 and 300 are on it, the thumb at 10
  // is not, and its staying down must not hold up the focus.
  const finger: Point = [x + 250, y + 50]
  const otherFinger: Point = [x + 300, y + 50]
  const thumbBesidePicture: Point = [x + 10, y + 50]
  await touch('touchStart', [finger, otherFinger, thumbBesidePicture])
  await touch('touchEnd', { 0: finger })
  expect(await focused()).toBe('INPUT')
  await touch('touchEnd', { 1: otherFinger })
  await expect.poll(focused).toBe('IFRAME')
})

// The press at 100 is the first. At 103 the clock is found standing, at 106 that has lasted 3
// seconds, at 109 it has lasted 6, so new audio is made; 112 comes too soon after that. Of the
// three events only `touchend` leads to new audio.
test.each([
  ['an iPhone', asSafari, ['touchend at 100', 'touchend at 109']],
  ['no other device', undefined, []],
])('%s gets new audio at the first press, and when presses have found its clock standing for 5 seconds', async (_, before, expected) => {
  const page = await visit({ before })
  await isPlaying(page)
  const madeByPresses = () => {
    const made: string[] = []
    let press = ''
    window.AudioContext = class extends AudioContext {
      constructor(options?: AudioContextOptions) {
        super(options)
        made.push(press)
      }
    }
    Object.defineProperty(BaseAudioContext.prototype, 'currentTime', { value: 0 })
    // A Bluetooth speaker may need 3 seconds to start, at first and again.
    for (const seconds of [100, 103, 106, 109, 112]) {
      performance.now = () => seconds * 1000
      // For iOS the events of a pointer are no press.
      for (const type of ['pointerdown', 'pointerup', 'touchend']) {
        press = `${type} at ${seconds}`
        window.dispatchEvent(new Event(type))
      }
    }
    return made
  }
  expect(await page.evaluate(madeByPresses)).toEqual(expected)
})

/** Opens the page as an iPhone on which the music has played for a while, and keeps a list of what sounds. */
async function openIPhone() {
  const page = await visit({
    query: '?step',
    before: async page => {
      await listen(page)
      await asSafari(page)
      await page.addInitScript(() => {
        const sounding = new Map<AudioBufferSourceNode, string>()
        const { start, stop } = AudioBufferSourceNode.prototype
        // Looped sources are taken for music, the others for clicks. An offset under half a second
        // counts as a start from the beginning. A sound that ends by itself stays in the map, as
        // only `stop` removes it, so tests can count clicks that are long over.
        AudioBufferSourceNode.prototype.start = function (_, offset = 0) {
          sounding.set(this, `${this.loop ? 'music' : 'click'} ${offset < 0.5 ? 'from its start' : 'goes on'}`)
          start.call(this, 0, offset)
        }
        AudioBufferSourceNode.prototype.stop = function (at) {
          sounding.delete(this)
          stop.call(this, at)
        }
        Object.assign(window, { sounding })
      })
    },
  })
  await isPlaying(page)
  await page.evaluate(async () => {
    const context = window.master.context as AudioContext
    await context.resume()
    while (!window.sounding.size) await new Promise(requestAnimationFrame)
    // A full second of audio time, so that music which is carried over to new audio begins beyond
    // the half second that tells the two descriptions apart.
    const begun = context.currentTime
    while (context.currentTime < begun + 1) await new Promise(requestAnimationFrame)
    // However long new audio needs to start, a sound waits for it.
    Object.assign(window, { setTimeout() {} })
  })
  // What belongs to closed audio is left out, and sorting puts clicks before music whatever the
  // order in which they began.
  const sounds = () =>
    page.evaluate(() => [...window.sounding].flatMap(([{ context }, sound]) => (context.state === 'closed' ? [] : sound)).sort())
  return { page, sounds }
}

test('the first press of an iPhone is heard, and the music goes on', async () => {
  const { page, sounds } = await openIPhone()
  await page.evaluate(() => {
    const old = window.master.context
    window.addEventListener('click', () => {
      const { context } = window.master
      // In Safari the old audio tells that it is closed before the new one runs.
      Object.defineProperty(context, 'state', { value: 'suspended', configurable: true })
      old.dispatchEvent(new Event('statechange'))
      // Removes only the property set above, so the real state shows through again.
      Reflect.deleteProperty(context, 'state')
    })
  })
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toEqual(['click from its start', 'music goes on'])
})

test('an iPhone closes its old audio before it connects the new, or after a call both would stay silent', async () => {
  const page = await visit({ before: asSafari })
  await isPlaying(page)
  const steps = await page.evaluate(() => {
    const steps: string[] = []
    // Both methods are wrapped to note their calls. The list can be returned right after the
    // event, as the steps are expected within its handler, without a wait.
    for (const name of ['close', 'createGain'] as const) {
      const method: () => unknown = AudioContext.prototype[name]
      Object.assign(AudioContext.prototype, {
        [name](this: AudioContext) {
          steps.push(name)
          return method.call(this)
        },
      })
    }
    window.dispatchEvent(new Event('touchend'))
    return steps
  })
  expect(steps).toEqual(['close', 'createGain'])
})

test('the first press of an iPhone whose speaker is still starting is heard, and does not restart it', async () => {
  const { page, sounds } = await openIPhone()
  await page.evaluate(() => {
    // A clock that stands at 0 while the time is fixed: the page sees audio that has not begun to
    // run, but no seconds in which it has failed to.
    Object.defineProperty(BaseAudioContext.prototype, 'currentTime', { value: 0 })
    performance.now = () => 9000
    AudioContext.prototype.suspend = async () => {
      document.title = 'restarted'
    }
  })
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toContain('click from its start')
  expect(await page.title()).not.toBe('restarted')
})

test('an iPhone whose sound is off stays silent with new audio', async () => {
  const { page, sounds } = await openIPhone()
  await page.evaluate(() => {
    window.master.gain.value = 0
  })
  await press(page, 'BtnSetting')
  // Old music is listed as from its start, so this entry can only come from the new audio, and the
  // volume read next is that of the new master.
  await expect.poll(sounds).toContain('music goes on')
  expect(await volume(page)).toBe(0)
})

test('an iPhone that gives no new audio keeps the old', async () => {
  const { page, sounds } = await openIPhone()
  await page.evaluate(() => {
    // With the constructor gone no new audio can be made. That the music is still listed from its
    // start shows that the old audio was not closed.
    Reflect.deleteProperty(window, 'AudioContext')
  })
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toEqual(['click from its start', 'music from its start'])
})

test('the press that ends the silence of an iPhone after a call is heard, what was said meanwhile is not, and the music goes on', async () => {
  const { page, sounds } = await openIPhone()
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toHaveLength(2)
  await page.evaluate(() => {
    // The clock stops at 9 from here. The next press finds it so and adds a third sound to audio
    // that nobody hears; 5 seconds later another press makes new audio, and the three old entries
    // drop out with the closed one.
    Object.defineProperty(BaseAudioContext.prototype, 'currentTime', { value: 9 })
  })
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toHaveLength(3)
  await page.evaluate(() => {
    const later = performance.now() + 5000
    performance.now = () => later
  })
  await press(page, 'BtnSetting')
  await expect.poll(sounds).toEqual(['click from its start', 'music goes on'])
})

test.each([
  ['afterwards, or Chromium could leave it silent', undefined, 0],
  ['at once on an iPhone, where it may never resume otherwise', asSafari, 1],
])('audio that is still resuming is suspended %s', async (_, before, expected) => {
  const page = await visit({ before: page => Promise.all([listen(page), before?.(page)]) })
  await isPlaying(page)
  const suspended = await page.evaluate(async () => {
    let count = 0
    let end = () => {}
    // Own methods of this one object hide those of the prototype. `resume` stays pending until
    // `end` is called, so the pause arrives in the middle of it.
    Object.assign(window.master.context, {
      suspend: async () => count++,
      resume: () => new Promise<void>(resolve => (end = resolve)),
    })
    for (const type of ['resume', 'pause']) document.dispatchEvent(new Event(type))
    // Lets waiting promises run on, but ends no resume: as an iPhone the page has suspended by
    // now, otherwise only after `end`. Neither does it twice.
    await null
    const early = count
    end()
    await new Promise(requestAnimationFrame)
    return [early, count]
  })
  expect(suspended).toEqual([expected, 1])
})

test('the music begins with the first press', async () => {
  // Whatever a test asks the page counts as a press, so this page tells by itself.
  const page = await visit({
    before: async page => {
      await listen(page)
      await page.addInitScript(() => {
        const tell = () => console.log('sound', window.master.context.state)
        new MutationObserver(() => {
          tell()
          window.master.context.onstatechange = tell
        }).observe(document, { subtree: true, attributeFilter: ['class'] })
      })
    },
  })
  const told = (state: string) => page.waitForEvent('console', message => message.text() === `sound ${state}`)
  await told('suspended')
  await Promise.all([told('running'), page.mouse.click(5, 5)])
})

test.each([
  ['a plain browser', []],
  ['an app that sends no events of its own but the first', ['deviceready']],
])('in %s the hidden page is the pause', async (_, events) => {
  const page = await openGarden()
  await send(page, ...events)
  const show = (hidden: boolean) =>
    page.evaluate(hidden => {
      // An own property hides the real one, and must be configurable to be set a second time.
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }, hidden)
  await show(true)
  expect(await volume(page)).toBeLessThan(0.001)
  await show(false)
  expect(await isSeen(page, 'blackpatch')).toBe(true)
})

test('an app that opens the page hidden is heard as soon as it shows the page', async () => {
  const show = (hidden: boolean) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }
  // `show` is run twice: here ahead of the page's scripts, so that they find the page hidden from
  // the beginning, and later in the running page.
  const page = await visit({ query: '?step', before: page => listen(page).then(() => page.addInitScript(show, true)) })
  await isPlaying(page)
  await send(page, 'deviceready')
  expect(await volume(page)).toBeLessThan(0.001)
  await page.evaluate(show, false)
  expect(await volume(page)).toBe(1)
})

test('in an app a lost network is told once, and the notice goes when it is back', async () => {
  const page = await visit()
  await isPlaying(page)
  await page.context().setOffline(true)
  await page.locator('#notice_bar').waitFor()
  await page.context().setOffline(false)
  await page.locator('#notice_bar').waitFor({ state: 'hidden' })
  const told = await page.evaluate(() => {
    const told: string[] = []
    window.phone = { notices: { show: ({ text }) => void told.push(text) } }
    document.dispatchEvent(new Event('deviceready'))
    for (const teller of [document, window]) teller.dispatchEvent(new Event('offline'))
    return told
  })
  expect(told).toEqual(['Turn on Data/Wi-Fi!'])
})

test('the cursor points over the badge of a menu; in a level the hand stands in for it, on the stage only', async () => {
  const page = await visit({ query: '?step' })
  const cursorOver = (id: string) => page.locator(id).evaluate(element => getComputedStyle(element).cursor)
  const cursorAt = async (...point: Point) => {
    await page.mouse.move(...(await inWindow(page, point)))
    return cursorOver('#canvas')
  }
  await isPlaying(page)
  expect([await cursorAt(720, 35), await cursorAt(720, 200)]).toEqual(['pointer', 'default'])
  await press(page, 'BtnPlay')
  await press(page, 'BtnStart')
  expect([await cursorAt(720, 35), await cursorAt(400, 240), await cursorOver('#container')]).toEqual(['none', 'none', 'default'])
})

test('while the phone holds the audio no sounds pile up, and music that was due begins afterwards', async () => {
  const page = await visit({ query: '?step', before: listen })
  await isPlaying(page)
  const call = await page.evaluateHandle(async () => {
    const context = window.master.context as AudioContext
    const { resume } = context
    await context.resume()
    const loops: boolean[] = []
    const { start } = AudioBufferSourceNode.prototype
    AudioBufferSourceNode.prototype.start = function () {
      loops.push(this.loop)
      start.call(this)
    }
    const begin = async () => {
      // From here the page's attempts to resume neither succeed nor fail. The list is emptied in
      // place, since the handle gives out the same array.
      context.resume = () => new Promise(() => {})
      await context.suspend()
      loops.length = 0
    }
    return { loops, begin, end: () => Object.assign(context, { resume }).resume() }
  })
  const started = () => call.evaluate(({ loops }) => loops)
  await press(page, 'BtnSetting')
  // False stands for a short sound, true for music. This one shows that sounds are heard before
  // the call, so their absence later means something.
  await expect.poll(started).toContain(false)
  await call.evaluate(({ begin }) => begin())
  for (const button of ['BtnSetting', 'BtnSetting', 'BtnPlay']) await press(page, button)
  // By the page's own clock: on a busy machine its timers are late.
  await page.evaluate(() => new Promise(resolve => setTimeout(resolve, 500)))
  await call.evaluate(({ end }) => end())
  await expect.poll(started).toContain(true)
  expect(await started()).not.toContain(false)
  await press(page, 'BtnStart')
  await expect.poll(started).toContain(false)
})

test('once loaded the game needs no network', async () => {
  const page = await openGarden()
  await page.context().setOffline(true)
  await page.getByRole('button', { name: 'OK' }).click()
  expect(await isSeen(page, 'notice_bar')).toBe(false)
  const failed: string[] = []
  // Offline a request to the network fails, so the list would show an attempt of the page to fetch
  // something after the start.
  page.on('requestfailed', request => failed.push(request.url()))
  await send(page, 'pause', 'resume')
  await page.locator('#tap').click()
  await page.evaluate(() => window.stepper!.ticks(300))
  expect(failed).toEqual([])
})

/** Opens the page with the operator's settings. */
const visitWith = (changed: object, before: (page: Page) => Promise<unknown> = async () => {}) =>
  visit({
    query: '?step',
    before: async page => {
      const settings = JSON.parse(readFileSync('www/settings.json', 'utf8'))
      await page.route('**/settings.json*', route => route.fulfill({ json: { ...settings, ...changed } }))
      // Comes last because the newest matching route is asked first: a test can put its own before
      // this one and pass the request on with `fallback`.
      await before(page)
    },
  })

test('the game does not wait for the settings; with a unit id there, the ads come from the client that the app lends', async () => {
  let arrive = () => {}
  const arrival = new Promise<void>(resolve => {
    arrive = resolve
  })
  let tries = 0
  const page = await visitWith({ rewardVideoUnit: 'unit 7' }, async page => {
    // Counts the tries and holds each back until `arrive` is called. The fallback then leads to
    // the route of `visitWith`, which answers with the changed settings.
    await page.route('**/settings.json*', route => {
      tries++
      return arrival.then(() => route.fallback())
    })
    await page.addInitScript(() => {
      const prepared: AdRequest[] = []
      Object.assign(window, { prepared })
      window.phone = {
        ads: { listen() {}, prepare: request => prepared.push(request), isInterstitialReady: async () => false, show() {} },
      }
    })
  })
  // Succeeds only if the game can be played while its settings are still on their way.
  await press(page, 'BtnSetting')
  // A game that waits starts after the last of them.
  expect(tries).toBeLessThan(4)
  arrive()
  const prepared = () => page.evaluate(() => (window as unknown as { prepared: AdRequest[] }).prepared)
  await expect.poll(prepared).toEqual([{ type: 'rewardvideo', unitId: 'unit 7', forChildren: true }])
})

test('an app that brings no ad client for the unit in the settings is told so', async () => {
  const page = await visitWith({ interstitialUnit: 'unit 8' })
  await isPlaying(page)
  const told = page.waitForEvent('console', message => message.type() === 'error')
  await send(page, 'deviceready')
  expect((await told).text()).toContain('window.phone.ads')
})

const services = {
  analytics: { address: 'https://count.example/hit', property: 'x', cookieDomain: 'y' },
  linkServices: 'https://links.example',
  visitorLookup: 'https://places.example/',
}
const count = 'https://count.example/hit'
const others = ['https://links.example/check_access/check_link.php?domain_name=localhost%3A', 'https://places.example/json/']

test.each([
  { name: 'none as delivered', settings: {}, hasBeacons: true, expected: [] },
  { name: 'each once if it is set, though none answers', settings: services, hasBeacons: true, expected: [count, ...others] },
  { name: 'the others where one throws', settings: services, hasBeacons: false, expected: others },
])('the game starts, and asks of the outside services $name', async ({ settings, hasBeacons, expected }) => {
  const asked: string[] = []
  const page = await visitWith(settings, async page => {
    // Requests are noted and left without an answer. The port at the end is cut off, since it is
    // not known beforehand: `localhost%3A4173` becomes `localhost%3A`.
    await page.route(
      /\.example/,
      route =>
        void asked.push(
          route
            .request()
            .url()
            .replace(/(%3A)\d+$/, '$1'),
        ),
    )
    // A call to the missing function throws; the other two services have to be asked all the same.
    if (!hasBeacons) await page.addInitScript(() => Reflect.deleteProperty(Navigator.prototype, 'sendBeacon'))
  })
  await isPlaying(page)
  await expect.poll(() => asked.sort()).toEqual(expected)
})
