// Whatever is drawn once on a canvas of its own, to be copied from there, is kept in this cache, by its owner and a key.
//
// When a browser loses its graphics process, every canvas is emptied. The renderer notices it and empties this cache, and all is drawn anew.
// So never keep a canvas in a field: it would stay blank.

let bitmaps = new WeakMap<object, Map<unknown, unknown>>()

/** Makes it if it is not there, or not good enough any more. */
export function cached<Bitmap>(owner: object, key: unknown, make: () => Bitmap, isGood = (_: Bitmap) => true) {
  let own = bitmaps.get(owner) as Map<unknown, Bitmap> | undefined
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

export const forgetBitmaps = () => {
  bitmaps = new WeakMap()
}

/** An offscreen canvas. Old tablets lack OffscreenCanvas. */
export function blankCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return canvas
}
