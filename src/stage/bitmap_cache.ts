// Whatever is drawn once on a canvas of its own, to be copied from there, is kept in this cache, by its owner and a key.
//
// When a browser loses its graphics process, every canvas is emptied. The renderer notices it and empties this cache, and all is drawn anew.
// So never keep a canvas in a field: it would stay blank.

export interface Bitmap {
  /** Missing if there is nothing to draw. */
  readonly canvas?: HTMLCanvasElement
}

const bitmaps = new Map<object, Map<unknown, Bitmap>>()

/** Makes it if it is not there, or not good enough any more. */
export function cached<Made extends Bitmap>(owner: object, key: unknown, make: () => Made, isGood = (_: Made) => true) {
  let own = bitmaps.get(owner) as Map<unknown, Made> | undefined
  if (!own) {
    own = new Map()
    bitmaps.set(owner, own)
  }
  let bitmap = own.get(key)
  if (bitmap === undefined || !isGood(bitmap)) {
    bitmap = make()
    own.set(key, bitmap)
  }
  return bitmap
}

export function forgetBitmaps() {
  // A canvas that is only forgotten may keep its pixels for long. A warm-up that is under way may still draw it, so it must not be empty.
  for (const own of bitmaps.values()) for (const { canvas } of own.values()) if (canvas) canvas.width = 1
  bitmaps.clear()
}

/** An offscreen canvas. Old tablets lack OffscreenCanvas. */
export function blankCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return canvas
}
