/** What `settings.json` beside the page holds: every address and id of the operator. An empty one sends nothing. */
export interface Settings {
  rewardVideoUnit: string
  interstitialUnit: string
  analytics: { address: string; property: string; cookieDomain: string }
  /** Where the link-status and ad-text services answer, as "https://host". */
  linkServices: string
  /** Where the promotion buttons' own pictures lie, as "https://host". */
  webSite: string
  /** The address of the page that shows the game, where the browser does not tell it. */
  defaultPage: string
  /** A host for which the link-status service is asked about another domain. */
  partner: { host: string; domain: string }
}
