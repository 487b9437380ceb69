/** A canvas beside the page. A tablet that has grown old knows no OffscreenCanvas. */
export function blankCanvas(width: number, height: number) {
  const canvas = document.createElement('canvas')
  canvas.width = width
  canvas.height = height
  return canvas
}
