// The head of the girl seen from the front: face, hair and mouths. Her eyes are laid over it by each pose.
import { ellipse, type Layer, type Library } from '../../../stage/symbol'
import { closedMouth, laughter, straightMouth } from '../../faces'
import { pieces, sheet } from '../../families'
import { inMotion, together } from '../../stances'
import { mouthShapes } from '../../talking_mouth'

const face: Layer = { show: '_1030', at: [-95, -90], scale: 0.5 }

const pigtails: readonly Layer[] = [
  { show: 'hairshape01', at: [-99.5, -61.4], scale: [0.916, 0.982], skew: [-68.2, 114.8] },
  { show: 'hairshape01', at: [97.8, -61.4], scale: [0.916, 0.982], skew: [68.2, 65.2] },
]

/** The pigtails while she bows her head: their height and how far they lean out. */
const loosePigtails = (y: number, lean: number): readonly Layer[] => [
  { show: 'hairpin007', at: [-87.6, y], scale: [0.926, 0.933], skew: [-lean, 182.6 - lean] },
  { show: 'hairpin007', at: [82.4, y], scale: [0.926, 0.933], skew: [lean, lean - 2.6] },
]

/** The nose on the face is covered: a loose one slides down with the eyes. */
const noNose: Layer = { draw: { path: ellipse(0, 57, 12, 7), fill: '#FDE1D1' } }

const head = [face, { show: '_310', at: [-96, -91], scale: [0.336, 0.329] } satisfies Layer, ...pigtails]

/** The fringe falls forward and the pigtails sink. */
const bows: readonly (readonly [hair: string, y: number, lean: number])[] = [
  ['_44', -50.8, 56],
  ['_45_1', -48.4, 56.5],
  ['_45_1', -45.9, 57],
  ['_46', -43.6, 58],
  ['_46', -41.4, 59],
  ['_47', -38.8, 60],
]

const bowed = (hair: string, y: number, lean: number) => [
  face,
  noNose,
  { show: hair, at: [-96, -91], scale: 0.5 } satisfies Layer,
  ...loosePigtails(y, lean),
]

/** It turns about its bow. */
const swinging = (pigtail: Layer): Layer => {
  const side = Math.sign(pigtail.at![0])
  const swung = (turn: number) => together(['pigtail'], [86 * side, -38])(turn * side)
  return inMotion({ pigtail }, { 2: swung(-3), 6: swung(5), 12: [], 19: swung(-5), 23: swung(-2), 25: [] }).pigtail
}

const straight: Layer = { draw: straightMouth(30, '#A5323A', 4) }
const laugh: Layer = { show: '_3003png', pivot: [103.7, 44.4], scale: 0.405 }
const endOfLaugh: Layer = { show: 'BNlaughter', name: 'laughter' }
const lips = (held: number, across = 1, down = across): Layer => ({ show: 'BNlips', held, scale: [across, down] })
const talking = (shut: Layer) =>
  mouthShapes({ shut, little: lips(8, 1, 0.55), open: lips(8, 1.1, 1.05), wide: lips(7, 0.66, 0.74), round: lips(16, 1.1) })

export const frontHead: Library = {
  ...pieces({
    hairshape01: { show: '_6', at: [-57.6, 10.3], scale: [0.453, 0.537], skew: [-69.9, -67.5] },
    hairpin007: { show: '_6', at: [-59.5, -17.6], scale: [0.475, 0.563], skew: [-60, -57.6] },
    gogales: { show: 'SUNGLASSFRT', at: [-34, -13], scale: [0.335, 0.329] },
    gogales_1: { show: 'SUNGLASSFRT', at: [-34, -13], scale: [0.335, 0.329] },
    nuvi_nose_1: { show: 'Bitmap72', at: [-8, -4], scale: [0.515, 0.474] },
  }),
  BNfacecopy: { layers: head },
  /** As she skips, her pigtails swing after her: outwards as she rises, and up as she falls. */
  skippingHead: {
    frames: 26,
    layers: head.map(part => (pigtails.includes(part) ? swinging(part) : part)),
  },
  BNfaceback: { layers: [{ show: '_145', at: [-96, -91], scale: 0.833 }, ...pigtails] },

  /** She bows her head over the basin until frame 6 and raises it again. */
  BNfacecopy2: sheet(13, {
    0: [face, noNose, ...head.slice(1)],
    ...Object.fromEntries([...bows, ...bows.slice(0, -1).reverse()].map((bow, i) => [i + 1, bowed(...bow)])),
  }),

  // Around the middle of the mouth. `mouths` of the rig names the expressions.
  BNlips: sheet(18, {
    0: [{ show: 'BNfrown', name: 'frown' }, endOfLaugh],
    1: [{ show: 'BNsmile', name: 'smile' }, endOfLaugh],
    2: { ...straight, name: 'straight' },
    3: { show: 'xasdwfw', at: [-28, -12], scale: 0.271 },
    4: { show: '_0019', at: [-23, -13], scale: 0.5 },
    5: { show: 'Bitmap81', at: [-23, -11], scale: 0.5 },
    7: { ...laugh, name: 'laugh' },
    8: { show: '_00019', at: [-22.3, -4.9], scale: [0.495, 0.555], skew: [-22.4, -23.1] },
    9: { show: 'xasdwfw', at: [-28, -12], scale: 0.271 },
    16: { show: '_112', at: [-11, -9], scale: 0.5 },
    17: { show: '_114', at: [-20, -11], scale: 0.5 },
  }),
  BNfrown: closedMouth({ show: '_020', at: [-21, -12], scale: 0.251 }, straight),
  BNsmile: closedMouth({ show: '_019', at: [-29, -13], scale: 0.486 }, straight),
  BNlaughter: laughter(laugh),
  BNlipsing: talking(lips(1)),
  BNearnest_lipsing: talking(lips(2)),
  BNsad_lipsing: mouthShapes({
    shut: lips(0),
    little: lips(4, 0.8, 0.5),
    open: lips(4, 0.9),
    wide: lips(4, 0.95, 1.3),
    round: lips(16, 1.1),
  }),
}
