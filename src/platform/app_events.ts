// Reports when the game goes to the background and comes back, and when the network is lost and back. The browser tells this, and so may an
// app that wraps the page, by events of the document. No app is sure to send them all, so each counts, whoever sends it.

interface AppEvents {
  onPause(): void
  onResume(): void
  onOffline(): void
  onOnline(): void
}

export function hookAppEvents({ onPause, onResume, onOffline, onOnline }: AppEvents) {
  document.addEventListener('pause', onPause)
  document.addEventListener('resume', (event?: Event) => {
    // Chromium sends an event of this name when it thaws a hidden tab. An app sends its own by script, or calls this without an event.
    if (!event?.isTrusted) onResume()
  })
  document.addEventListener('visibilitychange', () => (document.hidden ? onPause() : onResume()))
  if (document.hidden) onPause()

  for (const teller of [document, window]) {
    teller.addEventListener('offline', onOffline)
    teller.addEventListener('online', onOnline)
  }
}
