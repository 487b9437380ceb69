// Full screen, where the browser lets a page have it.

export const isFullScreen = () => document.fullscreenElement !== null

export function onFullScreen(changed: () => void, refused: () => void) {
  document.addEventListener('fullscreenchange', changed)
  if (document.fullscreenEnabled) document.addEventListener('fullscreenerror', refused)
}

export function toggleFullScreen() {
  if (!document.fullscreenEnabled) return
  // The outcome is reported by the events.
  const change = isFullScreen() ? document.exitFullscreen() : document.documentElement.requestFullscreen()
  change.catch(() => {})
}
