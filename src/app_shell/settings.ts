/** What `settings.json` beside the page holds: every address and id of the operator. An empty one sends nothing. */
export interface Settings {
  rewardVideoUnit: string
  interstitialUnit: string
  analytics: { address: string; property: string; cookieDomain: string }
  /** Where the link-status and ad-text services answer, as "https://host". */
  linkServices: string
  /** Where the promotion buttons' own pictures lie, as "https://host". */
  webSite: string
  /** Where a service tells the place of an IP address, as "https://host". It gets one request a start: GET /json/. */
  visitorLookup: string
  /** The address of the page that shows the game, where the browser does not tell it. */
  defaultPage: string
  /** A host for which the link-status service is asked about another domain. */
  partner: { host: string; domain: string }
}

function isWebAddress(text: string) {
  try {
    return /^https?:$/.test(new URL(text).protocol)
  } catch {
    return false
  }
}

function read(file: unknown) {
  const wrong: string[] = []
  const text = (path: string, fits = (_: string) => true) => {
    const value = path.split('.').reduce((holder, key) => (holder as Record<string, unknown> | undefined)?.[key], file)
    if (typeof value === 'string' && (!value || fits(value))) return value
    wrong.push(path)
    return ''
  }
  const host = (path: string, fits?: typeof isWebAddress) => text(path, fits).replace(/\/+$/, '')
  const settings: Settings = {
    rewardVideoUnit: text('rewardVideoUnit'),
    interstitialUnit: text('interstitialUnit'),
    analytics: {
      address: text('analytics.address', isWebAddress),
      property: text('analytics.property'),
      cookieDomain: text('analytics.cookieDomain'),
    },
    linkServices: host('linkServices', isWebAddress),
    webSite: host('webSite', isWebAddress),
    visitorLookup: host('visitorLookup', isWebAddress),
    defaultPage: text('defaultPage'),
    partner: { host: host('partner.host'), domain: text('partner.domain') },
  }
  return { settings, wrong }
}

export const emptySettings = () => read(undefined).settings

/** Takes from the file what can be used. Whatever is missing or wrong there is empty, and the console names it. */
export function settingsFrom(file: unknown) {
  const { settings, wrong } = read(file)
  if (wrong.length) console.error(`settings.json: missing or wrong, and taken as empty: ${wrong.join(', ')}`)
  return settings
}
