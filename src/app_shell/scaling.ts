// Fits the stage to the window, sharp at any pixel ratio, and locks play while the device is held upright.
import { stageHeight, stageWidth } from '../stage/stage'
import { flags } from './main'
import { page, showState } from './page'

export type ScaleType = 'fit' | 'stretch'

/** About 2,560 by 1,536. More would cost every drawing dearly, and nobody sees it. */
const mostPixels = 4_000_000

let onResize = () => {}

/** Scales now and after every change of the window; a device that is being turned knows its new size only a moment later. */
export function makeResponsive(scaleType: ScaleType, draw: () => void) {
  const resizeCanvas = () => {
    const { width, height } = page.container.getBoundingClientRect()
    const factor = Math.min(width / stageWidth, height / stageHeight)
    const [across, down] = scaleType === 'stretch' ? [width, height] : [stageWidth * factor, stageHeight * factor]
    page.animation_container.style.width = `${across}px`
    page.animation_container.style.height = `${down}px`
    const ratio = Math.min(devicePixelRatio, Math.sqrt(mostPixels / (across * down)))
    page.canvas.width = across * ratio
    page.canvas.height = down * ratio
    draw()

    flags.lockGame = height > width
    showState('upright', flags.lockGame)
  }
  removeEventListener('resize', onResize)
  onResize = () => void setTimeout(resizeCanvas, 100)
  addEventListener('resize', onResize)
  resizeCanvas()
}
