// Fits the stage to the window, sharp at any pixel ratio, and locks play while the device is held upright.
import { isSafari } from '../platform/safari'
import { stageHeight, stageWidth } from '../stage/stage'
import { flags } from './flags'
import { Pace } from './pace'
import { page, showState } from './page'

export type ScaleType = 'fit' | 'stretch'

/** About 2,560 by 1,536. More would slow down every drawing without a visible gain. */
const mostPixels = 4_000_000

/** The lower limit for slow devices, hardly coarser than the stage. */
const fewestPixels = 0.75 * stageWidth * stageHeight

const pace = new Pace()
let resizeCanvas = () => {}
let mostHalvings = 0

const onResize = () => void setTimeout(resizeCanvas, 100)
// While another app is in front, iOS may empty every canvas, without an event.
if (isSafari) document.addEventListener('visibilitychange', () => document.hidden || onResize())

/** Scales now and 100 ms after every resize event, since a device that is being turned reports its new size late. */
export function makeResponsive(scaleType: ScaleType, draw: () => void) {
  resizeCanvas = () => {
    const { width, height } = page.container.getBoundingClientRect()
    const factor = Math.min(width / stageWidth, height / stageHeight)
    const [across, down] = scaleType === 'stretch' ? [width, height] : [stageWidth * factor, stageHeight * factor]
    page.animation_container.style.width = `${across}px`
    page.animation_container.style.height = `${down}px`
    const finest = Math.min(across * down * devicePixelRatio ** 2, mostPixels)
    const pixels = Math.min(finest, Math.max(finest / 2 ** pace.halvings, fewestPixels))
    mostHalvings = Math.ceil(Math.log2(finest / fewestPixels))
    const ratio = Math.sqrt(pixels / (across * down))
    page.canvas.width = Math.round(across * ratio)
    page.canvas.height = Math.round(down * ratio)
    draw()

    flags.lockGame = height > width
    showState('upright', flags.lockGame)
  }
  addEventListener('resize', onResize)
  resizeCanvas()
}

/** From now on the resolution follows the device's frame rate. */
export function keepPace(before?: number) {
  requestAnimationFrame(now => {
    if (before && pace.frame(now - before, mostHalvings)) resizeCanvas()
    keepPace(now)
  })
}
