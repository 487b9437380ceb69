// The link buttons that every screen and level carries: what they show, and whether they take presses. None of them opens a page.
import { toggleFullScreen } from '../platform/full_screen'
import { askAdText, askLinkStatus } from '../platform/maker_services'
import { loadPicture } from '../platform/preloader'
import { Clip } from '../stage/clip'
import { Picture, type PictureSource } from '../stage/picture'
import type { Point } from '../stage/symbol'
import { placementNumbers } from '../stage/timeline'
import type { Device } from './device'
import type { Settings } from './settings'

type Reply = Readonly<Record<string, unknown>>

const getQueryString = (field: string, url: string) => new RegExp(`[?&]${field}=([^&#]*)`, 'i').exec(url)?.[1]

/** The domain of the page that shows the game. An address on a delivery network names it in `ref`, behind six other characters. */
export function domainOf(address: string, { defaultPage, partner }: Pick<Settings, 'defaultPage' | 'partner'>) {
  const page = address || defaultPage
  if (page.includes('cdn')) return getQueryString('ref', page)?.slice(6) ?? ''
  const host = page.replace('http://', '').replace('https://', '').split(/[/?#]/)[0]!
  return host && host === partner.host ? partner.domain : host
}

interface Promotion {
  button: string
  /** A flag of the link-status reply, and the field with the picture that it chooses. */
  link: [flag: string, icon: string]
  shop: [flag: string, icon: string]
  ownPicture: string
  at: Point
  scale: number
}

export const promotions: readonly Promotion[] = [
  {
    button: 'BtnFacebook',
    link: ['fb_Link', 'facebook_icon_link'],
    shop: ['ios_logo', 'ios_icon_link'],
    ownPicture: '/html5/TabImages/apple_img.png',
    at: [-30.5, -29.7],
    scale: 0.4,
  },
  {
    button: 'BtnYouTube',
    link: ['youtube_Link', 'youtube_icon_link'],
    shop: ['amazon_logo', 'amazon_icon_link'],
    ownPicture: '/html5/TabImages/amazon_img.png',
    at: [-31.1, -30.3],
    scale: 0.41,
  },
]

/** That of the buttons' placeholders. A larger picture would hide the scene, and is made smaller. */
const largestPicture = { width: 152, height: 148 }

/** The picture that a button shows after the link-status reply: an address on one of the maker's hosts, or none. */
export function pictureFor({ link, shop, ownPicture }: Promotion, reply: Reply, { webSite, linkServices }: Settings) {
  const chosen = () => {
    if (reply[link[0]] === 'true') return reply[link[1]]
    if (reply[shop[0]] === 'true') return reply[shop[1]]
    if (reply[shop[0]] === 'false' && reply.playstore_logo === 'true') return reply.playstore_icon_link
    return ''
  }
  const address = chosen()
  if (address === '') return webSite && webSite + ownPicture
  if (typeof address !== 'string') return ''
  const isTrusted = [webSite, linkServices].some(host => host.startsWith('https://') && address.startsWith(`${host}/`))
  return isTrusted ? address : ''
}

export class AllLinkButtons {
  private showLink = true
  private reply: Reply = {}

  constructor(
    private readonly settings: Settings,
    private readonly device: Device,
  ) {}

  async checkLinkStatus(address: string) {
    const { linkServices } = this.settings
    if (!linkServices) return
    const reply = await askLinkStatus(linkServices, domainOf(address, this.settings))
    if (!reply) return
    this.reply = reply
    const adText = await askAdText(linkServices, typeof reply.web_url === 'string' ? reply.web_url : '')
    if (adText && ['0', '1'].includes(String(adText.adcode))) this.showLink = String(adText.adcode) === '0'
  }

  /** Sets up the buttons of a new screen or level. */
  allBtnName(screen: Clip) {
    const { showLink } = this
    for (const promotion of promotions) this.placePicture(screen, promotion)
    for (const name of ['BtnFacebook', 'BtnYouTube', 'BtnBrand', 'moreBtn', 'tandrelURL']) {
      const button = screen.find(name, Clip)
      if (!button) continue
      button.takesPresses = showLink
      button.childrenTakePresses = false
      if (name === 'BtnFacebook' || (showLink && (name === 'BtnYouTube' || name === 'moreBtn'))) button.visible = false
    }
    this.toogleFullScreenBtn(screen)
  }

  /** Phones have no full-screen button; elsewhere it shows no icon. */
  toogleFullScreenBtn(screen: Clip) {
    const button = screen.find('fullScreenBtn', Clip)
    if (!button) return
    if (this.device.detectDevice !== 'windows') button.visible = false
    if (!this.device.isMobile) for (const icon of ['fullScreen1', 'fullScreen2']) button.part(icon).visible = false
  }

  allBtnLinks(button: string) {
    if (button === 'fullScreenBtn') toggleFullScreen()
  }

  private placePicture(screen: Clip, promotion: Promotion) {
    const button = screen.find(promotion.button, Clip)
    const address = pictureFor(promotion, this.reply, this.settings)
    if (!button || !address || button.find('promotion')) return
    const source: PictureSource = { width: 0, height: 0, image: null }
    const picture = new Picture(source, placementNumbers(promotion))
    picture.name = 'promotion'
    button.add(picture)
    loadPicture(address).then(
      image => {
        const scale = Math.min(1, largestPicture.width / image.width, largestPicture.height / image.height)
        Object.assign(source, { image, width: Math.round(image.width * scale), height: Math.round(image.height * scale) })
      },
      () => {},
    )
  }
}
