// What an app that wraps the page may lend it as `window.phone`, at any time. Whatever is missing the page does by itself.
import type { AdClient } from './ad_client'
import type { NoticeBar } from './notice_bar'

export interface Phone {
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
