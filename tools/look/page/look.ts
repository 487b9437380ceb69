/*
 * Shows one symbol or picture on a canvas, with controls for frame, zoom, outlines and playing.
 * The address holds symbol and frame: open() reads it, builds a new stage and puts the part on it,
 * while goTo() moves the part already there and writes the frame back. Both end in draw(), which
 * aims the stage by a view remembered for each symbol. The variables stage and shown belong
 * together and are replaced only by open(), which also runs when the address changes or a picture
 * arrives.
 */
import '@fontsource/fredoka/400.css'
import '@fontsource/fredoka/600.css'
import { Clip } from '../../../src/stage/clip'
import { Clock } from '../../../src/stage/clock'
import { multiply } from '../../../src/stage/matrix'
import { memoize } from '../../../src/stage/memoize'
import type { Part } from '../../../src/stage/part'
import type { PictureSource } from '../../../src/stage/picture'
import { Renderer } from '../../../src/stage/renderer'
import { Stage } from '../../../src/stage/stage'
import { library } from '../../../src/symbol_library'
import { aim, commonView, missingIn, noGame, putOn, viewOf } from '../view'

const element = <Kind extends HTMLElement>(id: string) => document.getElementById(id) as Kind
const canvas = element<HTMLCanvasElement>('canvas')
const slider = element<HTMLInputElement>('frame')
const zoom = element<HTMLInputElement>('zoom')
const search = element<HTMLInputElement>('search')
const outlines = element<HTMLInputElement>('outlines')
const renderer = new Renderer(canvas.getContext('2d')!)

const rows: { id: string; width: number; height: number }[] = await (await fetch('/pictures/')).json()

/** A picture is loaded when it is first drawn, and again when its drawing has changed. */
class LookedAt implements PictureSource {
  private loaded: HTMLImageElement | null = null

  constructor(
    private readonly id: string,
    readonly width: number,
    readonly height: number,
  ) {}

  get image() {
    if (!this.loaded) this.load()
    // An image that has not arrived has a naturalWidth of 0, so until then the stage gets null
    // instead of a picture without a size.
    return this.loaded?.naturalWidth ? this.loaded : null
  }

  load() {
    const image = new Image()
    // The time makes each address a new one, or the browser could answer with its cached copy of
    // the old drawing. The server looks only at how the address begins.
    image.src = `/pictures/${this.id}.png?${Date.now()}`
    image.onload = () => {
      this.loaded = image
      openSoon()
    }
    // On the first load the pending image is kept, so that further reads do not start another
    // request. On a later load the old image stays in use until the new one is there.
    this.loaded ??= image
  }
}

const pictures = new Map(rows.map(({ id, width, height }) => [id, new LookedAt(id, width, height)]))
import.meta.hot?.on('drawing', (id: string) => pictures.get(id)?.load())
const names = [...Object.keys(library), ...pictures.keys()]

let stage: Stage
let shown: Part
let playing = false

/** The address keeps what shows, so that a reload comes back to it. */
function address() {
  // "#Name/12" gives the symbol Name at frame 12, and "#Name" alone gives frame 0.
  const [symbol = '', frame = '0'] = decodeURIComponent(location.hash.slice(1) || 'Babystndstp1normalL').split('/')
  return { symbol, frame: Number(frame) }
}

const emptyStage = () => new Stage(library, pictures, noGame)

/** So long the clips inside are watched at each label: a figure walks while its own playhead stands. */
const poseTicks = 150

/** One view for all frames of a symbol. */
const viewFor = memoize((symbol: string) => {
  const trial = emptyStage()
  const part = putOn(trial, symbol)
  const views = [viewOf(part)]
  const labelled = Object.values(library[symbol]?.labels ?? {})
  if (part instanceof Clip)
    for (let frame = 0; frame < part.totalFrames; frame++) {
      part.stopAt(frame)
      // A labelled frame is watched for 150 ticks and measured at ticks 0, 10, 20 and so on to
      // 140, which makes 15 views. Any other frame gets one tick and one view.
      for (let tick = 0; tick < (labelled.includes(frame) ? poseTicks : 1); tick++) {
        trial.tick()
        if (tick % 10 === 0) views.push(viewOf(part))
      }
    }
  return commonView(views)
})

function open() {
  const { symbol, frame } = address()
  stage = emptyStage()
  shown = putOn(stage, symbol)
  element('missing').textContent = missingIn(symbol, library, pictures).join('\n')
  if (shown instanceof Clip) {
    shown.stopAt(frame)
    slider.max = String(shown.totalFrames - 1)
    element('labels').replaceChildren(
      ...Object.entries(library[symbol]?.labels ?? {}).map(([label, at]) => {
        const button = document.createElement('button')
        button.textContent = label
        button.onclick = () => goTo(at)
        return button
      }),
    )
  }
  listNames()
  draw()
}

/** The stage keeps some pictures in a changed form, so it is built anew when one arrives. */
let opensSoon = false
function openSoon() {
  // Pictures that arrive before the next animation frame share one rebuild. The flag falls before
  // open() runs, so a later arrival can ask for another.
  if (opensSoon) return
  opensSoon = true
  requestAnimationFrame(() => {
    opensSoon = false
    open()
  })
}

function goTo(frame: number) {
  if (shown instanceof Clip) shown.stopAt(frame)
  // Replacing the state fires no hashchange, so moving the slider neither rebuilds the stage nor
  // fills the browser's history.
  history.replaceState(null, '', `#${address().symbol}/${frame}`)
  draw()
}

function listNames() {
  const wanted = search.value.toLowerCase()
  const { symbol } = address()
  element('names').replaceChildren(
    ...names
      .filter(name => name.toLowerCase().includes(wanted))
      .map(name => {
        const link = document.createElement('a')
        link.textContent = name
        link.href = `#${name}`
        link.className = name === symbol ? 'shown' : ''
        return link
      }),
  )
}

function outline(part: Part, above: Float64Array) {
  const world = new Float64Array(6)
  multiply(above, part.placed(), world)
  const box = part.box(world)
  if (!box) return
  const [left, top, right, bottom] = box
  renderer.context.strokeRect(left, top, right - left, bottom - top)
  renderer.context.fillText(part.name, left + 2, top - 3)
}

function draw() {
  if (!shown) return
  const [width, height] = [canvas.clientWidth * devicePixelRatio, canvas.clientHeight * devicePixelRatio]
  // Setting the size, even to the same values, clears the canvas and resets its context. That is
  // why the outline styles are set again on each draw.
  Object.assign(canvas, { width, height })
  const view = viewFor(address().symbol)
  const [left, top, right, bottom] = view
  // A view of 100 by 50 on a canvas of 800 by 600 gives the least of 8, 12 and 4, times 0.85, so
  // 3.4 pixels a unit. A zoom of 1 doubles that to 6.8, and -1 halves it.
  const fit = Math.min(width / (right - left), height / (bottom - top), 4) * 0.85
  const scale = fit * 2 ** Number(zoom.value)
  aim(stage, view, scale, canvas)
  stage.draw(renderer)
  if (outlines.checked && shown instanceof Clip) {
    Object.assign(renderer.context, {
      strokeStyle: '#d0006f',
      fillStyle: '#d0006f',
      font: `${12 * devicePixelRatio}px system-ui`,
    })
    // The outlines are drawn past the stage's root, so this matrix says again in canvas pixels
    // what aim() asks for: the middle of the view lies in the middle of the canvas.
    const world = Float64Array.of(scale, 0, 0, scale, width / 2 - ((left + right) / 2) * scale, height / 2 - ((top + bottom) / 2) * scale)
    for (const part of shown.children) outline(part, world)
  }
  const frame = shown instanceof Clip ? shown.currentFrame : 0
  // Setting the value from a script fires no input event, so the slider follows the playhead
  // without calling goTo().
  slider.value = String(frame)
  element('at').textContent = `${frame} ${shown instanceof Clip ? shown.currentLabel : ''}`
}

/**
 * The clock keeps running while paused; the flag alone decides whether a tick or a drawing
 * happens.
 */
const clock = new Clock(
  () => playing && stage.tick(),
  () => playing && draw(),
)
element('play').onclick = ({ currentTarget }) => {
  playing = !playing
  ;(currentTarget as HTMLElement).textContent = playing ? 'Stop' : 'Play'
  if (shown instanceof Clip) shown.playing = playing
}
slider.oninput = () => goTo(Number(slider.value))
zoom.oninput = outlines.oninput = draw
search.oninput = listNames
window.onresize = draw
window.onhashchange = open
open()
clock.run()
