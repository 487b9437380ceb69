// Translates the pointer events of the canvas into stage coordinates. Each finger has a number while it is down; the mouse is 0.
// Also makes the page's buttons react to every touch, and keeps trackpads from enlarging or leaving the page.
import { isSafari } from './safari'

type Point = readonly [x: number, y: number]

interface PointerTarget {
  press(point: Point, finger: number): void
  move(point: Point, finger: number): void
  release(point: Point, finger: number): void
  /** The finger or the mouse was taken away without a release; without a number, all of them. */
  cancel(finger?: number): void
  /** The finger is off the glass, or the mouse beside the canvas. */
  leave(finger: number): void
}

export const mouse = 0
const fingerOf = ({ pointerType, pointerId }: PointerEvent) => (pointerType === 'mouse' ? mouse : pointerId)

export function hookPointer(canvas: HTMLCanvasElement, width: number, height: number, target: PointerTarget) {
  const pointOf = ({ clientX, clientY }: PointerEvent) => {
    const box = canvas.getBoundingClientRect()
    return [((clientX - box.left) * width) / box.width, ((clientY - box.top) * height) / box.height] as const
  }

  // Every mouse button counts: small children press any, and a second finger that rests on a trackpad turns a press into a right click.
  canvas.addEventListener('pointerdown', event => {
    target.press(pointOf(event), fingerOf(event))
    // This throws if the finger has already gone.
    canvas.setPointerCapture(event.pointerId)
  })
  canvas.addEventListener('pointermove', event => target.move(pointOf(event), fingerOf(event)))
  canvas.addEventListener('pointerup', event => target.release(pointOf(event), fingerOf(event)))
  canvas.addEventListener('pointercancel', event => target.cancel(fingerOf(event)))
  canvas.addEventListener('pointerleave', event => target.leave(fingerOf(event)))
  window.addEventListener('blur', () => target.cancel())
  if (!isSafari) return
  // Otherwise iOS leaves the page at a swipe from the edge, magnifies what is pressed for long, and loses quick taps of a Pencil. Elsewhere
  // the style sheet is enough.
  canvas.addEventListener('touchstart', event => event.preventDefault())
  // A touch that is cancelled does not take the focus, and a text field beside the game would keep its keyboard. Some pages take the focus
  // back at once, which cancels what is pressed, so this waits until no finger is left on the canvas.
  canvas.addEventListener('touchend', ({ targetTouches }) => {
    if (!targetTouches.length) window.focus()
  })
}

/** Browsers send no click for a touch that slides, or while a thumb rests on the screen. From now on each touch of the element is one. */
export function clickAtEveryTouch(element: HTMLElement) {
  element.addEventListener('touchend', event => {
    // Otherwise the browser might send a second click.
    event.preventDefault()
    element.click()
  })
}

/**
 * Two fingers on a trackpad would enlarge the page until a child sees nothing to go on with, or leave it for the one before. On touch screens
 * the style sheet prevents that.
 */
export function preventTrackpadGestures() {
  // A pinch comes as a wheel with the Control key. Who really holds that key goes on zooming.
  let isControlDown = false
  const noteControl = (event: KeyboardEvent | PointerEvent) => {
    isControlDown = event.ctrlKey
  }
  for (const type of ['keydown', 'keyup', 'pointermove'] as const) addEventListener(type, noteControl)

  // A page that is enlarged already, as after a reload, can be moved and made smaller.
  const prevent = (event: Event) => {
    if (visualViewport!.scale <= 1) event.preventDefault()
  }
  const isInFrame = window !== top
  const onWheel = (event: WheelEvent) => {
    const { ctrlKey, deltaX, deltaY } = event
    if (ctrlKey && isControlDown) return
    // The page around a frame still scrolls up and down. A frame is not told whether that page is enlarged, so it may be made smaller, too.
    const isForPageAround = isInFrame && (ctrlKey ? deltaY > 0 : Math.abs(deltaY) >= Math.abs(deltaX))
    if (!isForPageAround) prevent(event)
  }
  addEventListener('wheel', onWheel, { passive: false })
  // Safari has an event of its own, which does not tell the way.
  if (!isInFrame) addEventListener('gesturestart', prevent)
}
