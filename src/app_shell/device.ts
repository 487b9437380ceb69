export interface Device {
  isMobile: boolean
  detectDevice: 'windows' | 'Android' | 'IOS'
}

/** A later test overrules an earlier one. A user agent with Safari but without Chrome may be a tablet that requests desktop pages. */
export function getMobileOperatingSystem(agent: string): Device {
  const onlySafari = agent.includes('Safari') && !agent.includes('Chrome')
  const isMobile = onlySafari || /iphone|ipad|ipod|android/i.test(agent)
  if (/iPad|iPhone|iPod/.test(agent) && !agent.includes('Microsoft')) return { isMobile, detectDevice: 'IOS' }
  if (/android/i.test(agent)) return { isMobile, detectDevice: 'Android' }
  return { isMobile, detectDevice: onlySafari ? 'IOS' : 'windows' }
}
