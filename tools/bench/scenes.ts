// Runs in the browser: measures scenes of the game against a bare loop that draws the same pictures with ready-made matrices.
import type { PictureSource } from '../../src/stage/part'
import { targetAt } from '../../src/stage/pointer'
import { Stage } from '../../src/stage/stage'
import { library } from '../../src/symbol_library'

const frames = 40
const rounds = 5

interface Stroke {
  image: CanvasImageSource
  matrix: [number, number, number, number, number, number]
  alpha: number
  place: [left: number, top: number, width: number, height: number]
}

function canvasPen() {
  const canvas = document.createElement('canvas')
  Object.assign(canvas, { width: 1600, height: 960 })
  return { canvas: canvas.getContext('2d')!, alpha: 1 }
}

/** Makes the canvas finish what it was told to draw. */
const finish = (canvas: CanvasRenderingContext2D) => canvas.getImageData(0, 0, 1, 1)

const milliseconds = (work: () => void) => {
  const start = performance.now()
  work()
  return performance.now() - start
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!

export async function measure(build: (stage: Stage) => void) {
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
  const memory = () => (performance as unknown as { memory: { usedJSHeapSize: number } }).memory.usedJSHeapSize / 1024
  const makeStage = () => new Stage(library, pictures, { call() {}, play() {}, stopSound() {} })
  const before = memory()
  let stage = makeStage()
  const pen = canvasPen()
  const buildTime = milliseconds(() => {
    build(stage)
    stage.tick()
    stage.draw(pen)
  })
  const held = memory() - before

  // What the stage draws on each frame, written down for the bare loop.
  const strokes: Stroke[][] = []
  const { canvas } = pen
  canvas.drawImage = (image: CanvasImageSource, ...[left, top, width, height]: number[]) => {
    const whole = image as ImageBitmap
    const { a, b, c, d, e, f } = canvas.getTransform()
    strokes.at(-1)!.push({
      image,
      matrix: [a, b, c, d, e, f],
      alpha: canvas.globalAlpha,
      place: [left!, top!, width ?? whole.width, height ?? whole.height],
    })
  }
  for (let i = 0; i < frames; i++) {
    strokes.push([])
    stage.tick()
    stage.draw(pen)
  }
  Reflect.deleteProperty(canvas, 'drawImage')

  const bare = (list: Stroke[]) => {
    canvas.setTransform(1, 0, 0, 1, 0, 0)
    canvas.clearRect(0, 0, 1600, 960)
    for (const { image, matrix, alpha, place } of list) {
      canvas.globalAlpha = alpha
      canvas.setTransform(matrix[0], matrix[1], matrix[2], matrix[3], matrix[4], matrix[5])
      canvas.drawImage(image, place[0], place[1], place[2], place[3])
    }
    finish(canvas)
  }
  const times = { advance: [] as number[], draw: [] as number[], bare: [] as number[] }
  for (let round = 0; round < rounds; round++) {
    stage = makeStage()
    build(stage)
    stage.tick()
    for (const list of strokes) {
      times.advance.push(milliseconds(() => stage.tick()))
      times.draw.push(
        milliseconds(() => {
          stage.draw(pen)
          finish(canvas)
        }),
      )
      times.bare.push(milliseconds(() => bare(list)))
    }
  }
  const hits = 500
  const hit = milliseconds(() => {
    for (let i = 0; i < hits; i++) targetAt(stage.root, [(i * 37) % 800, (i * 53) % 480])
  })
  const [advance, draw, limit] = [median(times.advance), median(times.draw), median(times.bare)]
  return { pictures: strokes[0]!.length, buildTime, held, advance, draw, hit: hit / hits, limit, ratio: (advance + draw) / limit }
}

export const scenes: Record<string, (stage: Stage) => void> = {
  'twenty girls': stage => {
    for (let i = 0; i < 20; i++) {
      const girl = stage.create('Babystndstp1normalL')
      Object.assign(girl, { x: 60 + (i % 10) * 75, y: 110 + Math.floor(i / 10) * 240, scaleX: 0.48, scaleY: 0.48 })
      stage.root.add(girl)
    }
  },
  garden: stage => stage.root.add(stage.create('Step1')),
}
