// The page's entry point: starts the game, and pauses it when the app or the browser goes to the background.
import './polyfills'
import type { Game, Shell } from '../game_logic/shell'
import { AdCard } from '../platform/ad_client'
import { hookAppEvents } from '../platform/app_events'
import { isFullScreen, onFullScreen } from '../platform/full_screen'
import { countPageView, inBackground } from '../platform/maker_services'
import { PageNoticeBar } from '../platform/notice_bar'
import { isOnline } from '../platform/phone'
import { clickAtEveryTouch, hookPointer, preventTrackpadGestures } from '../platform/pointer_input'
import { Renderer } from '../stage/renderer'
import { stageHeight, stageWidth } from '../stage/stage'
import { AllLinkButtons } from './AllLinkButtons'
import { Ads } from './ads'
import { getMobileOperatingSystem } from './device'
import { flags, player } from './flags'
import { loadAllFiles, requestSettings } from './loading'
import { page, requireStyleSheet, showState } from './page'
import { keepPace, makeResponsive, type ScaleType } from './scaling'
import { emptySettings, settingsFrom } from './settings'
import { offerStepper } from './stepper'
import { UserInfo } from './UserInfo'

/** Milliseconds for which the loading screen still covers the first screen, while that is drawn for the first time. */
const coverTime = 200

/** Milliseconds after `deviceready` within which the app has to provide its ad client. */
const adClientDelay = 1000
const adClientIsDue = new Promise(resolve => {
  document.addEventListener('deviceready', () => setTimeout(resolve, adClientDelay), { once: true })
})

const device = getMobileOperatingSystem(navigator.userAgent)
/** Empty until settings.json has loaded. */
const settings = emptySettings()
const links = new AllLinkButtons(settings, device)
const steppedByHand = new URLSearchParams(location.search).has('step')
let game: Game | null = null
let ads: Ads | null = null

const showBlackPatch = (shown: boolean) => showState('paused', shown)

/** Only over the canvas: beside it nothing replaces the cursor. */
const hideMouse = () => {
  page.canvas.style.cursor = 'none'
}
const showMouse = () => {
  page.canvas.style.cursor = ''
}

/** The app goes to the background. A level is paused until a tap, unless an ad or the portrait hint covers it. */
function onPause() {
  player.sleep()
  flags.active = false
  if (!flags.isAdPlaying && !flags.lockGame) game?.callPause()
}

function onResume() {
  player.wake()
  flags.active = true
}

/** Runs beside the loading of the game, which does not wait for the settings. */
async function loadSettings() {
  Object.assign(settings, settingsFrom(await requestSettings().catch(console.error)))
  inBackground(() => countPageView(settings.analytics))
  inBackground(() => new UserInfo().setUserInfo(settings.visitorLookup, device))
  inBackground(() => links.checkLinkStatus(window === parent ? location.href : document.referrer))
  adClientIsDue.then(() => {
    if ((settings.rewardVideoUnit || settings.interstitialUnit) && !window.phone?.ads)
      console.error('An ad unit is set, but the app brings no ad client: window.phone.ads is missing.')
  })
  // If the game has already started, it has asked for an ad before the unit ids were known.
  ads?.loadAd('rewardvideo')
}

async function init() {
  showState('begun', true)
  await requireStyleSheet()
  loadSettings()
  const { createGame, pictures } = await loadAllFiles()
  const renderer = new Renderer(page.canvas.getContext('2d')!)
  const shell: Shell = {
    flags,
    isMobile: device.isMobile,
    playSound: (id, loop) => player.play(id, loop),
    holdSounds: ids => player.hold(ids),
    hideMouse,
    showMouse,
    showBlackPatch,
    loadAd: type => ads?.loadAd(type),
    playAd: (type, closeAction) => ads?.playAd(type, closeAction),
    allBtnName: screen => links.allBtnName(screen),
    allBtnLinks: button => links.allBtnLinks(button),
    draw: stage => stage.draw(renderer),
  }
  game = createGame(shell, pictures)
  ads = createAds(game)
  createGameStage(game)
}

function createAds(game: Game) {
  const noticeBar = new PageNoticeBar(page.notice_bar)
  return new Ads({
    ownClient: new AdCard(page.ad_card),
    lentClient: () => window.phone?.ads,
    notices: () => window.phone?.notices ?? noticeBar,
    isOnline,
    unitIds: () => ({ rewardvideo: settings.rewardVideoUnit, interstitial: settings.interstitialUnit }),
    flags,
    levelupLockUnlock: () => game.levelupLockUnlock(),
    isLastLevel: () => game.state.currentLevel === game.state.maxLevel,
  })
}

function createGameStage(game: Game) {
  game.createWelcome()
  const scale = (type: ScaleType) => makeResponsive(type, () => game.clock.ticks(0))
  scale(device.isMobile ? 'stretch' : 'fit')
  onFullScreen(
    () => device.detectDevice !== 'IOS' && scale(isFullScreen() ? 'stretch' : 'fit'),
    () => alert('Please try after sometime'),
  )
  hookPointer(page.canvas, stageWidth, stageHeight, game.stage.pointer)
  page.canvas.addEventListener('pointermove', () => showState('over_button', game.stage.pointer.isOverButton))
  page.blackpatch.onclick = () => {
    // While it fades out, the overlay still catches the second tap of a double tap.
    if (!flags.Paused) return
    player.play('ClickSound')
    showBlackPatch(false)
    game.callUnpause()
  }
  // Moves of a finger that came down on the fading overlay must reach the canvas once the overlay is gone.
  page.blackpatch.onpointerdown = ({ pointerId }) => page.blackpatch.releasePointerCapture(pointerId)
  if (!steppedByHand) game.clock.run()

  setTimeout(() => {
    showState('loading', false)
    game.playMusic('WelcomeSound')
    if (steppedByHand) offerStepper(game)
    else keepPace()
  }, coverTime)
}

/** Nothing of a visit is kept. Some browsers throw when storage is blocked. */
function clearStorage() {
  try {
    localStorage.clear()
  } catch {}
}

hookAppEvents({ onPause, onResume, onOffline: () => ads?.onOffline(), onOnline: () => ads?.onOnline() })
for (const element of document.querySelectorAll<HTMLElement>('#blackpatch, a, button')) clickAtEveryTouch(element)
document.addEventListener('contextmenu', event => event.preventDefault())
preventTrackpadGestures()
clearStorage()
init().catch(error => {
  console.error(error)
  showState('failed', true)
})
