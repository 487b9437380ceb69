// What the stage paints, seen on a real canvas.

import { expect, test } from 'vitest'
import { type Layer, type Library, rectangle, touchShape } from '../../src/stage/symbol'
import { Text } from '../../src/stage/text'
import { nodeCanvas, nodeStage, pictures } from '../../tools/look/node_stage'

/**
 * More is spread last, so a caller can override the drawing itself as well as add a place, a
 * filter or frames.
 */
const square = (fill: string, more: Partial<Layer> = {}): Layer => ({ draw: { path: rectangle(0, 0, 100, 100), fill }, ...more })

/** Draws the symbol "it" after some ticks, and reads colours at points of the stage. */
function paint(library: Library, ticks = 1) {
  // The canvas has the 800 by 480 size of the stage, so a point of the stage is the pixel of the
  // same numbers. Each tick is followed by a draw, as in play, which lets the renderer reuse
  // earlier drawings when ticks is above 1.
  const stage = nodeStage(library)
  const it = stage.create('it')
  stage.root.add(it)
  const { renderer } = nodeCanvas(800, 480)
  const colour = (x: number, y: number) => [...renderer.context.getImageData(x, y, 1, 1).data]
  const pixels = () => Buffer.from(renderer.context.getImageData(0, 0, 800, 480).data)
  const draw = () => stage.draw(renderer)
  for (let tick = 0; tick < ticks; tick++) {
    stage.tick()
    draw()
  }
  return { stage, it, draw, colour, pixels }
}

const nothing = [0, 0, 0, 0]
const red = [255, 0, 0, 255]

test('layers lie from back to front, each with the opacity of all above it', () => {
  const { colour } = paint({
    it: { layers: [square('#f00'), { show: 'half', at: [50, 0], alpha: 0.5 }] },
    half: { layers: [square('#00f', { alpha: 0.5 })] },
  })
  expect(colour(20, 20)).toEqual(red)
  // Blue arrives with 0.5 times 0.5, a quarter of its strength: 255 * 0.75 gives 191 of red and
  // 255 * 0.25 gives 64 of blue. A precision of -1 allows a difference of less than 5. At x 120
  // there is no red below, so the quarter shows up as the alpha.
  const [r, , b] = colour(70, 20) as [number, number, number]
  expect([r, b]).toEqual([expect.closeTo(191, -1), expect.closeTo(64, -1)])
  expect(colour(120, 20)[3]).toBeCloseTo(64, -1)
})

test.each([
  { content: 'a thing that never changes', frames: 1 },
  { content: 'a clip that plays', frames: 2 },
])('through a mask only what lies inside is seen: $content', ({ frames }) => {
  const { it, draw, colour } = paint({
    it: { frames: 9, layers: [{ show: 'thing', name: 'thing', mask: rectangle(0, 0, 50, 50), keys: { 5: { mask: null } } }] },
    thing: { frames, layers: [square('#f00')] },
  })
  expect([colour(25, 25), colour(75, 25), colour(25, 75)]).toEqual([red, nothing, nothing])
  // The mask stays where it is while the thing moves behind it. The square now covers 30 to 130
  // and shows from 30 to 50 only: 10 is left empty, 40 is red and can be hit, and 60 is cut off.
  it.part('thing').x = 30
  expect(it.part('thing').hits([40, 25])).toBe(true)
  draw()
  expect([colour(10, 25), colour(40, 25), colour(60, 25)]).toEqual([nothing, red, nothing])
  // The key on frame 5 takes the mask away. Pixel 100 would lie just outside a square at x 0, so
  // red there also proves that the x set by hand has survived the key.
  it.stopAt(5)
  draw()
  expect(colour(100, 75)).toEqual(red)
})

test('a filter changes the colours and the edge of a thing, and nothing else', () => {
  const { colour } = paint({
    it: {
      layers: [
        square('#ff8040', { filter: { multiply: [0.5, 0.5, 0.5] } }),
        square('#ff8040', { at: [200, 0], filter: { colour: '#00ff00' } }),
        square('#ff0000', { at: [400, 100], filter: { blur: [10, 10] } }),
        square('#ff8040', { at: [600, 0], filter: { colour: '#0000ff' }, mask: rectangle(600, 0, 50, 100) }),
      ],
    },
  })
  // Half of ff, 80 and 40, which are 255, 128 and 64, rounded.
  expect(colour(50, 50)).toEqual([128, 64, 32, 255])
  expect(colour(250, 50)).toEqual([0, 255, 0, 255])
  expect([colour(625, 50), colour(675, 50)]).toEqual([[0, 0, 255, 255], nothing])
  expect(colour(450, 150)).toEqual(red)
  // The point lies on the blurred edge, where about half the colour is left; a sharp edge would
  // give 0 or 255.
  expect(colour(400, 150)[3]).toBeGreaterThan(60)
  expect(colour(400, 150)[3]).toBeLessThan(200)
})

test('a touch area is not seen, but answers; a button shows the pointer over it and the press', () => {
  const { stage, it, colour } = paint({
    it: { layers: [{ show: 'sign', name: 'sign', button: { over: 1, down: 2, hit: 3 } }] },
    sign: { frames: 4, layers: [square('#f00', { on: [0, 2] }), { draw: touchShape(0, 0, 200, 100), on: [3] }] },
  })
  const sign = it.part('sign')
  // The red square ends at x 100 and the touch shape reaches to 200, so x 150 is a place where
  // only the touch shape can answer.
  expect(colour(150, 50)).toEqual(nothing)
  const states: number[] = []
  const look = () => states.push(sign.currentFrame)
  stage.pointer.move([150, 50])
  look()
  stage.pointer.press([150, 50])
  look()
  stage.pointer.release([150, 50])
  look()
  stage.pointer.press([150, 50])
  stage.pointer.cancel()
  look()
  stage.pointer.move([300, 50])
  look()
  // Over, pressed, released while still over, cancelled while still over, and gone. A cancelled
  // press falls back to "over", not to the frame at rest.
  expect(states).toEqual([1, 2, 1, 1, 0])
})

test('a named text takes new words, and keeps them while it is away', () => {
  const panel = (words: string): Library => ({
    it: { layers: [{ show: 'panel', name: 'panel', mask: rectangle(0, 0, 400, 200) }] },
    panel: { frames: 2, layers: [{ write: { words, size: 50, align: 'center' }, name: 'field', at: [200, 100], on: [0, 0] }] },
  })
  const { stage, it, draw, pixels } = paint(panel(''))
  for (const digit of '105') it.part('panel.field', Text).words += digit
  // The field is on the first of the panel's two frames, so two ticks take it away and bring it
  // back, on the same frame that a fresh paint shows.
  stage.tick()
  stage.tick()
  draw()
  expect(pixels().equals(paint(panel('105')).pixels())).toBe(true)
  // Without this, two empty pictures would pass as equal above.
  expect(pixels().equals(paint(panel('')).pixels())).toBe(false)
  expect(() => it.part('panel', Text)).toThrow('"panel" of clip is a Clip, not a Text')
  expect(() => it.part('plate', Text)).toThrow('clip has no such part as "plate"')
})

test.each([0.5, 3])('a picture with a finer file is drawn and hit at the size of the table, at scale %d', scale => {
  const { width, height, image } = pictures.get('_7')!
  // The case needs a file with twice the width that the table gives; with equal sizes the test
  // would show nothing.
  expect(image!.width).toBe(2 * width)
  const { it, colour } = paint({ it: { layers: [{ show: '_7', scale }] } })
  // In the white of the eye, in the empty corner below the lashes, and beyond the picture.
  const points = [
    [0.42, 0.6],
    [0.95, 0.95],
    [1.1, 1.1],
  ].map(([x, y]) => [x! * width * scale, y! * height * scale] as const)
  expect(points.map(point => colour(...point)[3])).toEqual([255, 0, 0])
  // The empty corner lies inside the picture's box, so hits must go by its pixels and not by the
  // box.
  expect(points.map(point => it.hits(point))).toEqual([true, false, false])
})
