// Mom's precautions as pictures, for those who cannot read. Most are what she then asks about: the answer that helps the eyes.
import { type Layer, type Library, type Point, roundedRectangle } from '../../../stage/symbol'
import { records } from '../../families'
import { answers } from './answer_pictures'

interface View {
  scene: readonly Layer[]
  /** The point of the scene that is the middle of the picture, and the size in which the scene is seen. */
  middle: Point
  scale: number
}

const outside: readonly Layer[] = [
  { show: '_153', scale: 1.3 },
  { show: 'Bitmap176', at: [40, 20], scale: 0.7 },
]

const views = {
  wearGlasses: { scene: outside, middle: [125, 102], scale: 0.86 },
  washEyes: { scene: answers.test2.right, middle: [403, 102], scale: 0.82 },
  watchTv: { scene: answers.test3.right, middle: [385, 165], scale: 0.68 },
  useDrops: { scene: answers.test5.right, middle: [374, 98], scale: 0.63 },
  goToBed: { scene: answers.test4.right, middle: [391, 190], scale: 0.7 },
} satisfies Record<string, View>

export type PrecautionPicture = keyof typeof views

const [width, height, radius] = [204, 140, 16]

/** The edge of a picture round its middle, in a scene that is seen in this size. */
export const outline = ([x, y]: Point, scale = 1) =>
  roundedRectangle(x - width / scale / 2, y - height / scale / 2, width / scale, height / scale, radius / scale)

/** The picture with its middle on the origin. */
export function precautionPicture(show: PrecautionPicture): Layer {
  const { middle, scale } = views[show]
  return { show, scale, pivot: middle }
}

export const precautionPictures: Library = records<View>(views, ({ scene, middle, scale }) => {
  const edge = outline(middle, scale)
  return { layers: [...scene.map(layer => ({ ...layer, mask: edge })), { draw: { path: edge, stroke: '#C4588F', width: 3 / scale } }] }
})
