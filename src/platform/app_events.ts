// An app that wraps the page tells on the document when it is ready, goes to the background, comes back and loses the network.
// A browser tells less: there the hidden page is the pause.

export interface AppEvents {
  onPause(): void
  onResume(): void
  onOffline(): void
}

export function hookAppEvents({ onPause, onResume, onOffline }: AppEvents) {
  const followPage = () => (document.hidden ? onPause() : onResume())
  if (document.hidden) onPause()
  document.addEventListener('visibilitychange', followPage)
  document.addEventListener('deviceready', () => document.removeEventListener('visibilitychange', followPage))
  document.addEventListener('pause', onPause)
  document.addEventListener('resume', onResume)
  document.addEventListener('offline', onOffline)
  window.addEventListener('offline', onOffline)
}
