/** An offscreen canvas. Old tablets lack OffscreenCanvas. */
export function blankCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return canvas
}
