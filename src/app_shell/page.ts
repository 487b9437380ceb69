// The elements of the page, and the states that its style sheet knows.

const element = <T extends HTMLElement>(id: string) => document.getElementById(id) as T

export const page = {
  container: element('container'),
  animation_container: element('animation_container'),
  canvas: element<HTMLCanvasElement>('canvas'),
  blackpatch: element('blackpatch'),
  progress_count: element('progress_count'),
  ad_card: element('ad_card'),
  notice_bar: element('notice_bar'),
}

const hasStyleSheet = () => getComputedStyle(page.container).display !== 'none'

/** WebKit may run the script before the style sheet has loaded. Whether that has failed is only known after the page's load event. */
export async function requireStyleSheet() {
  if (!hasStyleSheet() && document.readyState !== 'complete')
    await new Promise(resolve => window.addEventListener('load', resolve, { once: true }))
  if (!hasStyleSheet()) throw new Error('the style sheet did not load')
}

export const showState = (state: 'begun' | 'loading' | 'upright' | 'paused' | 'failed' | 'over_button', on: boolean) =>
  document.documentElement.classList.toggle(state, on)
