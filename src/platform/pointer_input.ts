// Translates the pointer events of the canvas into stage coordinates. Each finger has a number while it is down; the mouse is 0.
// Also makes the page's buttons react to every touch, and keeps trackpads from enlarging the page.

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

/** The left one of a mouse; also a finger. */
export const mainButton = 0

export const mouse = 0
const fingerOf = ({ pointerType, pointerId }: PointerEvent) => (pointerType === 'mouse' ? mouse : pointerId)

export function hookPointer(canvas: HTMLCanvasElement, width: number, height: number, target: PointerTarget) {
  const pointOf = ({ clientX, clientY }: PointerEvent) => {
    const box = canvas.getBoundingClientRect()
    return [((clientX - box.left) * width) / box.width, ((clientY - box.top) * height) / box.height] as const
  }

  canvas.addEventListener('pointerdown', event => {
    if (event.button !== mainButton) return
    canvas.setPointerCapture(event.pointerId)
    target.press(pointOf(event), fingerOf(event))
  })
  canvas.addEventListener('pointermove', event => target.move(pointOf(event), fingerOf(event)))
  canvas.addEventListener('pointerup', event => target.release(pointOf(event), fingerOf(event)))
  canvas.addEventListener('pointercancel', event => target.cancel(fingerOf(event)))
  canvas.addEventListener('pointerleave', event => target.leave(fingerOf(event)))
  window.addEventListener('blur', () => target.cancel())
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
 * Two fingers on a trackpad would enlarge the page until a child sees nothing to go on with. On touch screens the style sheet prevents
 * that.
 */
export function keepPageSize() {
  // Such a pinch comes as a wheel with the Control key. Who really holds that key goes on zooming.
  let isControlDown = false
  const noteControl = (event: KeyboardEvent | PointerEvent) => {
    isControlDown = event.ctrlKey
  }
  for (const type of ['keydown', 'keyup', 'pointermove'] as const) addEventListener(type, noteControl)

  // A page that is enlarged already, as after a reload, can be made smaller.
  const keepSize = (event: Event) => {
    if (visualViewport!.scale <= 1) event.preventDefault()
  }
  const isInFrame = window !== top
  const onWheel = (event: WheelEvent) => {
    const isPinch = event.ctrlKey && !isControlDown
    // A frame is not told whether the page around it is enlarged, so it lets pass what would make that smaller.
    if (isPinch && !(isInFrame && event.deltaY > 0)) keepSize(event)
  }
  addEventListener('wheel', onWheel, { passive: false })
  // Safari has an event of its own, which does not tell the way.
  if (!isInFrame) addEventListener('gesturestart', keepSize)
}
