// Reports when the game goes to the background and comes back, and when the network is lost and back. An app that wraps the page sends
// events to the document for this. In a browser the page is paused while it is hidden.

interface AppEvents {
  onPause(): void
  onResume(): void
  onOffline(): void
  onOnline(): void
}

export function hookAppEvents({ onPause, onResume, onOffline, onOnline }: AppEvents) {
  document.addEventListener('pause', onPause)
  document.addEventListener('resume', event => {
    // Chromium sends an event of this name when it thaws a hidden tab. An app sends its own by script.
    if (!event.isTrusted) onResume()
  })
  document.addEventListener('offline', onOffline)
  document.addEventListener('online', onOnline)

  // In an app the browser's own events would only repeat those of the app.
  let isInApp = false
  const inBrowser = (report: () => void) => () => {
    if (!isInApp) report()
  }
  document.addEventListener('deviceready', () => {
    isInApp = true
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
