// Brings fingers and the mouse from the canvas to the stage, in the stage's own units.

export interface PointerTarget {
  press(point: readonly [x: number, y: number]): void
  move(point: readonly [x: number, y: number]): void
  release(point: readonly [x: number, y: number]): void
  /** The finger or the mouse was taken away without a release. */
  cancel(): void
  /** The finger is off the glass, or the mouse beside the canvas. */
  leave(): void
}

/** The left one of a mouse; also a finger. */
export const mainButton = 0

export function hookPointer(canvas: HTMLCanvasElement, width: number, height: number, target: PointerTarget) {
  // Of several fingers the one that pressed last leads: small children hold a tablet with a thumb on the glass.
  let leader = -1
  const leads = ({ pointerId, pointerType }: PointerEvent) => pointerId === leader || pointerType === 'mouse'
  const pointOf = ({ clientX, clientY }: PointerEvent) => {
    const box = canvas.getBoundingClientRect()
    return [((clientX - box.left) * width) / box.width, ((clientY - box.top) * height) / box.height] as const
  }

  canvas.addEventListener('pointerdown', event => {
    if (event.button !== mainButton) return
    leader = event.pointerId
    canvas.setPointerCapture(leader)
    target.press(pointOf(event))
  })
  canvas.addEventListener('pointermove', event => {
    if (leads(event)) target.move(pointOf(event))
  })
  canvas.addEventListener('pointerup', event => {
    if (leads(event)) target.release(pointOf(event))
  })
  canvas.addEventListener('pointercancel', event => {
    if (leads(event)) target.cancel()
  })
  canvas.addEventListener('pointerleave', event => {
    if (leads(event)) target.leave()
  })
  window.addEventListener('blur', () => target.cancel())
}
