// Fits the stage to the window, sharp at any pixel ratio, and locks play while the device is held upright.
import { stageHeight, stageWidth } from '../stage/stage'
import { flags } from './main'
import { page, showState } from './page'

export type ScaleType = 'fit' | 'stretch'

/** About 2,560 by 1,536. More would cost every drawing dearly, and nobody sees it. */
const mostPixels = 4_000_000

interface Size {
  width: number
  height: number
}

/** The size of the game on the page, and of its canvas in device pixels. */
export function sizesFor(window: Size, pixelRatio: number, scaleType: ScaleType) {
  const factor = Math.min(window.width / stageWidth, window.height / stageHeight)
  const shown = scaleType === 'stretch' ? window : { width: stageWidth * factor, height: stageHeight * factor }
  const ratio = Math.min(pixelRatio, Math.sqrt(mostPixels / (shown.width * shown.height)))
  return { shown, canvas: { width: Math.floor(shown.width * ratio), height: Math.floor(shown.height * ratio) } }
}

export const isUpright = ({ width, height }: Size) => height > width

let onResize = () => {}

/** Scales now and after every change of the window; a device that is being turned knows its new size only a moment later. */
export function makeResponsive(scaleType: ScaleType, draw: () => void) {
  const resizeCanvas = () => {
    const window = page.container.getBoundingClientRect()
    const { shown, canvas } = sizesFor(window, devicePixelRatio || 1, scaleType)
    Object.assign(page.canvas, canvas)
    page.animation_container.style.width = `${shown.width}px`
    page.animation_container.style.height = `${shown.height}px`
    flags.lockGame = isUpright(window)
    showState('upright', flags.lockGame)
    draw()
  }
  removeEventListener('resize', onResize)
  onResize = () => void setTimeout(resizeCanvas, 100)
  addEventListener('resize', onResize)
  resizeCanvas()
}
