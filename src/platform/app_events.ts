// An app that wraps the page tells on the document when it is ready, goes to the background and comes back, loses the network and
// finds it again. A browser tells less: there the hidden page is the pause.

export interface AppEvents {
  onPause(): void
  onResume(): void
  onOffline(): void
  onOnline(): void
}

export function hookAppEvents({ onPause, onResume, onOffline, onOnline }: AppEvents) {
  document.addEventListener('pause', onPause)
  document.addEventListener('resume', onResume)
  document.addEventListener('offline', onOffline)
  document.addEventListener('online', onOnline)

  // Once an app sends these events, the browser's own would only repeat them.
  let appSpeaks = false
  const inBrowser = (tell: () => void) => () => {
    if (!appSpeaks) tell()
  }
  document.addEventListener('deviceready', () => {
    appSpeaks = true
    // A page that was opened hidden starts paused. The app sends no resume for that, so the pause ends when the page is shown.
    if (document.hidden) document.addEventListener('visibilitychange', onResume, { once: true })
  })
  document.addEventListener(
    'visibilitychange',
    inBrowser(() => (document.hidden ? onPause() : onResume())),
  )
  window.addEventListener('offline', inBrowser(onOffline))
  window.addEventListener('online', inBrowser(onOnline))
  if (document.hidden) onPause()
}
