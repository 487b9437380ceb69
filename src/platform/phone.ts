// What an app that wraps the page may provide as `window.phone`, at any time. The page has a substitute for each part.
import type { AdClient } from './ad_client'
import type { NoticeBar } from './notice_bar'

interface Phone {
  ads?: AdClient
  notices?: NoticeBar
  isOnline?(): boolean
}

declare global {
  interface Window {
    phone?: Phone
  }
}

export const isOnline = () => window.phone?.isOnline?.() ?? navigator.onLine
