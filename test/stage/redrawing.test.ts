// The renderer draws only what has changed, and nobody may be able to tell.
import { afterAll, expect, test, vi } from 'vitest'
import type { Clip } from '../../src/stage/clip'
import { Part } from '../../src/stage/part'
import { ellipse, type Library, rectangle } from '../../src/stage/symbol'
import { placementNumbers } from '../../src/stage/timeline'
import { nodeCanvas, nodeStage, pictures } from '../../tools/look/node_stage'
import { valuesApart } from '../pixels'

/** Every canvas that the stage has made for itself. */
const canvases = vi.spyOn(document, 'createElement').mock.results as { value: HTMLCanvasElement }[]
// The spy has to stay on through the whole file, because the list above goes on filling as
// canvases are made.
afterAll(() => void vi.restoreAllMocks())

/**
 * Each layer is a different kind of thing to redraw: a picture between whole pixels, a thick
 * curve, words, a blur, and masks around still and nested things. The last disc is on frame 2
 * only, and the outer mask shrinks on frame 1.
 */
const library: Library = {
  it: {
    frames: 3,
    layers: [
      // Half-transparent, so that it shows where something was drawn twice.
      { draw: { path: rectangle(0, 0, 800, 480), fill: '#08f', alpha: 0.5 } },
      { show: '_7', name: 'picture', at: [30.3, 40.7] },
      { draw: { path: 'M0 0C200 -150 -100 -150 100 0', stroke: '#f00', width: 30 }, name: 'line', at: [300, 160] },
      { write: { words: 'Oh', size: 40 }, name: 'words', at: [400, 60] },
      { show: 'disc', name: 'blurred', at: [700, 100], filter: { blur: [9, 9] } },
      { show: 'disc', name: 'cutOut', at: [100, 300], mask: rectangle(70, 250, 60, 60) },
      { show: 'window', name: 'masked', at: [300, 300], mask: ellipse(300, 300, 45), keys: { 1: { mask: ellipse(300, 300, 20) } } },
      { show: 'disc', at: [700, 400], on: [2] },
    ],
  },
  window: { frames: 2, layers: [{ show: 'pair', name: 'inner', mask: rectangle(-50, -50, 100, 60) }], scripts: { 0: clip => clip.stop() } },
  pair: { layers: [{ show: 'disc', name: 'disc' }, { show: '_9' }] },
  disc: { layers: [{ draw: { path: ellipse(0, 0, 40), fill: '#fc0' } }] },
}

/**
 * Part is named as the class because the paths lead to pictures, lines and words as well as to
 * clips.
 */
const set = (path: string, numbers: object) => (it: Clip) => void Object.assign(it.part(path, Part), numbers)

const add = (it: Clip, show: string) => it.add(it.stage.make({ show, name: show }, placementNumbers({ at: [550, 300] })))

type Change = (it: Clip) => void

/**
 * The order counts, since each change is made on top of those before it: the picture must hide
 * before it can come back, the disc must be added before it can pass in front, and "all goes" has
 * to be last.
 */
const changes: Record<string, Change> = {
  'a picture moves a little': set('picture', { x: 31.7 }),
  'it turns': set('picture', { turn: 30 }),
  'it fades': set('picture', { alpha: 0.5 }),
  'it hides': set('picture', { visible: false }),
  'it is back as it was': set('picture', { visible: true }),
  'it leaves the stage': set('picture', { x: -300 }),
  'a thick curve moves': set('line', { y: 200 }),
  'words get wider': set('words', { words: 'WWWWWW\nÅgjy' }),
  'they are mirrored': set('words', { scaleX: -1 }),
  'they are emptied': set('words', { words: '' }),
  'a blurred thing moves': set('blurred', { y: 210 }),
  'a still thing moves behind its mask': set('cutOut', { x: 130 }),
  'a thing moves behind two masks': set('masked.inner.disc', { x: 25 }),
  'the outer mask changes': it => it.stopAt(1),
  'a mask moves while what is behind it stays': it => {
    // At scale 1 the two steps cancel out for the discs inside, while the inner mask, which
    // belongs to the window, goes up by 16 with it.
    it.part('masked').y -= 16
    it.part('masked.inner').y += 16
  },
  'a layer comes on': it => it.stopAt(2),
  'two things are added': it => {
    add(it, 'disc')
    add(it, '_7')
  },
  'one passes in front of the other': it => {
    // Both added things stand at 550, 300. Adding the disc again puts it last among the children
    // and so in front of the picture.
    const disc = it.part('disc')
    it.remove(disc)
    it.add(disc)
  },
  'all goes': it => it.stage.root.remove(it),
}

/**
 * At the usual size the stage is shrunk by about 0.746 across and 0.710 down, so edges fall
 * between pixels and a piece redrawn carelessly would show.
 */
function scene(width = 597, height = 341) {
  const stage = nodeStage(library)
  const it = stage.create('it')
  stage.root.add(it)
  const { canvas, renderer } = nodeCanvas(width, height)
  const drawn = () => {
    stage.draw(renderer)
    return renderer.context.getImageData(0, 0, canvas.width, canvas.height)
  }
  // It covers the whole stage, so that both its coming and its going touch every place.
  const veil = stage.make({ draw: { path: rectangle(0, 0, 800, 480), fill: '#fff' } }, placementNumbers({}))
  /** Has everything drawn anew, twice. */
  const flash = () => {
    stage.root.add(veil)
    stage.draw(renderer)
    stage.root.remove(veil)
    stage.draw(renderer)
  }
  return { it, canvas, renderer, drawn, flash }
}

/**
 * The yardstick: a new stage and a new canvas get the changes before their first draw, so there is
 * no earlier drawing that could be reused.
 */
function drawnWhole(made: readonly Change[]) {
  const { it, drawn } = scene()
  for (const change of made) change(it)
  return drawn()
}

test('after every change the canvas is like one that was drawn whole', () => {
  const { it, drawn } = scene()
  let before = drawn()
  const made: Change[] = []
  for (const [what, change] of Object.entries(changes)) {
    change(it)
    made.push(change)
    const whole = drawnWhole(made)
    // The change must be visible at all. Otherwise a canvas that was never updated would pass the
    // next comparison.
    expect(valuesApart(before, whole), `${what}: nothing to see`).toBeGreaterThan(0)
    before = drawn()
    expect(valuesApart(before, whole), what).toBe(0)
  }
})

test('what has stood long while something moved over it is put down unscaled, and looks the same through every change', () => {
  const { it, renderer, drawn, flash } = scene()
  // These are made before the first draw and are kept in the list, so that the yardstick has the
  // doubled sizes too.
  const made: Change[] = [set('picture', { scaleX: 2, scaleY: 2 }), set('masked', { scaleX: 2, scaleY: 2 })]
  for (const change of made) change(it)
  const drawImage = vi.spyOn(renderer.context, 'drawImage')
  /** Whatever is drawn without a size of its own. */
  const prints = new Set<{ width: number }>()
  for (const [what, change] of Object.entries(changes)) {
    change(it)
    made.push(change)
    const whole = drawnWhole(made)
    expect(valuesApart(drawn(), whole), `${what}, at once`).toBe(0)
    // Twelve flashes are 24 draws with nothing else changing, time enough for the renderer to turn
    // to kept pixels. Clearing the spy in each round leaves only the calls from the last flash
    // onwards.
    for (let i = 0; i < 12; i++) {
      drawImage.mockClear()
      flash()
    }
    expect(valuesApart(drawn(), whole), `${what}, later`).toBe(0)
    // With three arguments drawImage copies an image pixel for pixel, so a missing width marks a
    // print. Both longer forms have a number in this place.
    for (const [image, , , width] of drawImage.mock.calls) if (width === undefined) prints.add(image as HTMLCanvasElement)
    // By now the turned picture must come from a print, not from its own file.
    if (what === 'it turns') expect(drawImage.mock.calls.map(([image]) => image)).not.toContain(pictures.get('_7')!.image)
  }
  it.stage.root.remove(it)
  it.stage.draw(renderer)
  // A canvas of width 0 holds no pixels, so this shows that the prints were given up once nothing
  // used them. The next line rules out an empty set, which would pass here too.
  expect([...prints].map(({ width }) => width)).toEqual(Array(prints.size).fill(0))
  expect(prints.size).toBeGreaterThan(0)
})

test('a mask that opens over a whole room leaves no picture behind for each of its steps', () => {
  const keys = { 1: { mask: ellipse(400, 240, 300) }, 2: { mask: ellipse(400, 240, 400) } }
  const stage = nodeStage({ room: { frames: 3, layers: [{ show: 'bg_l_1', name: 'wall', mask: ellipse(400, 240, 200), keys }] } })
  const room = stage.create('room')
  stage.root.add(room)
  const { renderer } = nodeCanvas(100, 60)
  stage.draw(renderer)
  // Counted after the first draw, so that only canvases made for the later steps of the mask would
  // raise the number.
  const before = canvases.length
  for (let tick = 0; tick < 3; tick++) {
    stage.tick()
    stage.draw(renderer)
  }
  expect(canvases.length).toBe(before)
})

test('what is seen through a mask is as smooth as before when it has been larger in between', () => {
  const stage = nodeStage({ eye: { layers: [{ show: '_01', mask: ellipse(48, 40, 45) }] } })
  const eye = stage.create('eye')
  stage.root.add(eye)
  const { renderer } = nodeCanvas(800, 480)
  const drawnAt = (scale: number) => {
    Object.assign(eye, { scaleX: scale, scaleY: scale })
    stage.draw(renderer)
    // At scale 0.5 the mask reaches to 46.5 across and 42.5 down, so these 50 by 50 pixels hold
    // all that is seen of the eye.
    return renderer.context.getImageData(0, 0, 50, 50)
  }
  const before = drawnAt(0.5)
  drawnAt(3)
  expect(valuesApart(drawnAt(0.5), before)).toBe(0)
})

test('when the browser loses its graphics process, all that was kept as pixels is drawn anew', () => {
  const { canvas, drawn, flash } = scene()
  const whole = drawn()
  for (let i = 0; i < 12; i++) flash()
  // Setting the width of a canvas empties it, even when the number stays the same. Here that
  // happens to the visible canvas and to those the stage made for itself.
  for (const lost of [canvas, ...canvases.map(({ value }) => value)]) lost.width += 0
  expect(valuesApart(drawn(), whole)).toBe(0)
})

test.each([
  { what: 'resized', width: 597, height: 300 },
  { what: 'emptied at its old size, as when it is lost', width: 597, height: 341 },
])('a canvas that was $what is drawn whole', ({ width, height }) => {
  const { canvas, drawn } = scene()
  drawn()
  // In the second case the size is the same as before, so comparing sizes could not tell that the
  // canvas is now empty.
  Object.assign(canvas, { width, height })
  expect(valuesApart(drawn(), scene(width, height).drawn())).toBe(0)
})

test('only what has moved by a quarter of a pixel is drawn anew, and nothing far from it; behind a mask only what is seen', () => {
  const { it, renderer, drawn } = scene(800, 480)
  drawn()
  const { calls } = vi.spyOn(renderer.context, 'clearRect').mock
  drawn()
  expect(calls).toEqual([])
  const breathe = () => {
    it.part('picture', Part).x += 0.1
    drawn()
    return calls.length
  }
  // The distance counts from where the picture was last drawn: 0.1 and 0.2 are under a quarter of
  // a pixel, 0.3 is over it. Measured from step to step, a slow movement would never be drawn.
  expect([breathe(), breathe(), breathe()]).toEqual([0, 0, 1])
  // Emptied in place, because breathe and the lines below read this same array.
  calls.length = 0
  it.part('picture', Part).x++
  it.part('blurred').x++
  // The disc would now be 720 wide, but the mask around it is only 90 across, so the cleared piece
  // stays under 130 like the other two.
  it.part('masked.inner.disc', Part).scaleX = 9
  drawn()
  expect(calls.map(([, , width, height]) => Math.max(width, height) < 130)).toEqual([true, true, true])
})

test('a symbol that was warmed up opens with its pictures unpacked and its filters computed, and nobody has noticed', () => {
  const calls: string[] = []
  const layers = [{ show: '_01' }, { show: 'disc', filter: { blur: [2, 2] } }] as const
  // Both layers and the script are on frame 1 alone, the frame that is warmed up.
  const next = { frames: 2, layers: layers.map(layer => ({ ...layer, on: [1] as const })), scripts: { 1: () => void calls.push('script') } }
  const stage = nodeStage({ ...library, next })
  const { renderer } = nodeCanvas(800, 480)
  const drawImage = vi.spyOn(renderer.context, 'drawImage')
  stage.warmUp('next', 1)
  for (let tick = 0; tick < 20; tick++) {
    stage.tick()
    stage.draw(renderer)
    // Every fourth value is an alpha. Warming up does draw on the visible canvas, but may leave no
    // more than 8 of 255 there.
    expect(renderer.context.getImageData(0, 0, 800, 480).data.some((value, i) => i % 4 === 3 && value > 8)).toBe(false)
  }
  expect(calls).toEqual([])
  const drawnAhead = drawImage.mock.calls.map(([image]) => image)
  expect(drawnAhead.includes(pictures.get('_01')!.image!)).toBe(true)

  drawImage.mockClear()
  const clip = stage.create('next')
  clip.stopAt(1)
  stage.root.add(clip)
  stage.draw(renderer)
  // Opening draws two images, and both are the very objects that were drawn ahead: the picture and
  // the blurred disc. A filter computed again on a new canvas would give false.
  expect(drawImage.mock.calls.map(([image]) => drawnAhead.includes(image))).toEqual([true, true])
})
