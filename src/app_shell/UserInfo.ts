// What is known of the visitor. It stays in the page: nothing reads it, and nothing sends it on.
import { lookUpVisitor } from '../platform/maker_services'
import type { Device } from './device'
import { gameName } from './VersionInfo'

/** Ad scripts define a global `Ad`. */
export const isAdBlocker = () => !('Ad' in window)

export class UserInfo {
  ip = ''
  city = ''
  country = ''
  timeZone = ''
  agent = ''
  os = ''
  networkType = ''
  adBlock = ''
  currentGame = ''

  /** Stays empty without a service, or if it does not answer. */
  async setUserInfo(service: string, { detectDevice }: Device) {
    const reply = service && (await lookUpVisitor(service))
    if (!reply) return
    const text = (field: string) => (typeof reply[field] === 'string' ? reply[field] : '')
    this.ip = text('ip')
    this.city = text('city')
    this.country = text('country_name')
    this.timeZone = text('time_zone')
    this.agent = navigator.appVersion
    this.os = detectDevice
    this.networkType = (navigator as { connection?: { effectiveType?: string } }).connection?.effectiveType ?? ''
    this.adBlock = isAdBlocker() ? 'on' : 'off'
    this.currentGame = gameName
  }
}
