// Runs in the browser: measures a scene against a bare loop that draws all its commands, ready-made, on every tick.
import { blankCanvas } from '../../src/stage/bitmap_cache'
import type { PictureSource } from '../../src/stage/picture'
import { targetAt } from '../../src/stage/pointer'
import { type DrawCommand, Renderer } from '../../src/stage/renderer'
import { Stage } from '../../src/stage/stage'
import { library } from '../../src/symbol_library'
import { noGame } from '../look/view'
import type { Scene } from './scenes'

const frames = 40
const rounds = 5
const [width, height] = [1600, 960]

const newRenderer = () => new Renderer(blankCanvas(width, height).getContext('2d')!)

/** Makes the canvas finish what it was told to draw. */
const finish = ({ context }: Renderer) => context.getImageData(0, 0, 1, 1)

const milliseconds = (work: () => void) => {
  const start = performance.now()
  work()
  return performance.now() - start
}

const memory = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize / 1024

async function loadPictures() {
  const { image_manifest } = await (await fetch('manifest.json')).json()
  const pictures = new Map<string, PictureSource>()
  await Promise.all(
    image_manifest.map(async ({ id, src, width, height }: { id: string; src: string; width: number; height: number }) => {
      const image = new Image()
      image.src = src
      await image.decode()
      pictures.set(id, { image: await createImageBitmap(image), width, height })
    }),
  )
  return pictures
}

const loading = loadPictures()

export async function measure(scene: Scene) {
  const pictures = await loading
  const [renderer, bare] = [newRenderer(), newRenderer()]
  const open = () => {
    const stage = new Stage(library, pictures, noGame)
    const logic = scene(stage)
    stage.tick()
    stage.draw(renderer)
    finish(renderer)
    return { stage, logic }
  }
  const before = memory()
  let opened!: ReturnType<typeof open>
  const buildTime = milliseconds(() => {
    opened = open()
  })
  const held = memory() - before

  let commands: DrawCommand[] = []
  const results = Array.from({ length: rounds }, () => {
    const { stage, logic } = open()
    const times = { advance: 0, draw: 0, limit: 0 }
    const time = (what: keyof typeof times, work: () => void) => {
      times[what] += milliseconds(work) / frames
    }
    for (let frame = 0; frame < frames; frame++) {
      time('advance', () => {
        logic?.(frame)
        stage.tick()
      })
      time('draw', () => {
        stage.draw(renderer)
        finish(renderer)
      })
      commands = []
      stage.root.addCommands(commands, Float64Array.of(2, 0, 0, 2, 0, 0), 1, null)
      time('limit', () => {
        bare.context.clearRect(0, 0, width, height)
        bare.draw(commands)
        finish(bare)
      })
    }
    return { ...times, ratio: (times.advance + times.draw) / times.limit }
  })
  const median = results.sort((a, b) => a.ratio - b.ratio)[Math.floor(rounds / 2)]

  const hits = 500
  const hit = milliseconds(() => {
    for (let i = 0; i < hits; i++) targetAt(opened.stage.root, [(i * 37) % 800, (i * 53) % 480])
  })
  return { ...median, commands: commands.length, buildTime, held, hit: hit / hits }
}
