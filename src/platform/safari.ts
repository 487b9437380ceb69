// Detects the browser engine of Safari and iOS, which needs workarounds that would harm other browsers.

/** Safari, and every browser and web view on an iPhone or iPad: nothing else knows this event. */
export const isSafari = 'GestureEvent' in globalThis
