// Requests to external services. Every address is a setting, and an empty one sends nothing. The game waits for no reply, and a
// failed request changes nothing.

/** Calls a service that nobody waits for. Its errors only go to the console. */
export async function inBackground(ask: () => unknown) {
  try {
    await ask()
  } catch (error) {
    console.error(error)
  }
}

/** One page view a start, and nothing else. */
export function countPageView({ address, property, cookieDomain }: { address: string; property: string; cookieDomain: string }) {
  if (!address || !property) return
  navigator.sendBeacon(address, new URLSearchParams({ property, cookieDomain, page: location.pathname }))
}

async function jsonOf(reply: Promise<Response>) {
  try {
    const response = await reply
    return response.ok ? ((await response.json()) as Record<string, unknown>) : null
  } catch {
    return null
  }
}

/** Which link buttons the page that shows the game may have, and their pictures. */
export const askLinkStatus = (host: string, domain: string) =>
  jsonOf(fetch(`${host}/check_access/check_link.php?${new URLSearchParams({ domain_name: domain })}`))

/** Whether links are allowed there at all. */
export const askAdText = (host: string, url: string) =>
  jsonOf(fetch(`${host}/check_access/check_adstext.php`, { method: 'POST', body: new URLSearchParams({ url }) }))

/** Where the address lies from which the request comes. */
export const lookUpVisitor = (host: string) => jsonOf(fetch(`${host}/json/`))
