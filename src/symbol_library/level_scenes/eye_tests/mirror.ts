// The shape test: Nuvi sees a shape on the wall behind her in a mirror, and a tray offers three answers.
import { type Layer, type Library, roundedRectangle, touchShape } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { labelled, records } from '../../families'
import { popIn } from '../../pop_in'
import { poppingTick } from '../row_ticks'

/** Each shape about its middle, under the label by which it is asked. */
const shapes = { triangle: 'xdvfxdzvxcvcx', sqaure: 'xfdfbcvbvc', circle: 'xdvxc', rect: 'cfxbvcvbcvbvc', star: 'xcvbcxbvcxvcxv' }

const everyShape = Object.fromEntries(Object.entries(shapes).map(([label, show]) => [label, { show, name: `hit${label}` }]))

const popping = (shape: string) => `${shape}Pops`
const onTheWall = Object.fromEntries(Object.entries(shapes).map(([label, shape]) => [label, { show: popping(shape) }]))

const outline = roundedRectangle(-606.7, -538.9, 1230.3, 699, 80)
const inTheMirror = (layers: readonly Layer[]) => layers.map(layer => ({ ...layer, mask: roundedRectangle(-595, -527, 1207, 676, 60) }))

/** The three pop up together, and later wobble once and sink back. */
const slot = (name: string, x: number, wideFirst?: true) =>
  popIn(
    { show: 'shape', name, on: [0], at: [x, 4.7], scale: 0.41, keys: { 21: { scale: [0.43, 0.38] }, 25: { scale: [0.38, 0.46] } } },
    { stands: 16, until: 17, gone: 33, from: { at: [x, 46], alpha: 0 }, wideFirst },
  )

const threeShapes = play('Appear10_ThreeShapes')

export const mirror: Library = {
  mirror_data: {
    layers: [
      ...inTheMirror([
        { show: 'Bitmap8_1', at: [-799.7, -626.4], scale: [7.731, 5.113] },
        { show: '_93', at: [-394.5, -492.3], scale: 3.251, skew: [-5.2, 174.8] },
        { show: '_94', at: [-438.1, -454.9], scale: 3.251, skew: [-5.2, 174.8] },
        { show: 'mc_showontv', at: [-17.4, -329.7], scale: [1.077, 1] },
        { show: 'shapecopycode', name: 'shapeIndiMc', at: [-16.5, -368] },
        { show: 'chair_1', at: [-6.5, 196], scale: 1.84 },
        { show: 'Mc_BN_level3sittingcopy', name: 'nuvi', at: [0, 174], scale: 1.72 },
      ]),
      { show: '_136', at: [-623, -657], scale: 1.651, mask: outline },
      { draw: { path: outline, stroke: '#A5682E', width: 5 } },
    ],
  },
  mc_showontv: {
    layers: [
      { show: 'Bitmap101', at: [-293, -198] },
      { show: '_137', at: [-294, -208] },
    ],
  },
  shapecopycode: labelled({ ...onTheWall, finishLabl: [], blank: [] }),
  ...Object.fromEntries(
    Object.values(shapes).map(show => [popping(show), { frames: 13, layers: [popIn({ show }, { stands: 12 })], scripts: { 12: stop } }]),
  ),

  answerpanal_1: {
    frames: 24,
    labels: { leaves: 16, blank: 23 },
    layers: [popIn({ show: 'answerpanal', name: 'mc' }, { from: { at: [0, 94.5] }, hop: 10, gone: 22 })],
    scripts: { 15: [stop, call('iconPannelDone')], 23: stop },
  },
  answerpanal: {
    frames: 45,
    labels: { endTask: 16, zoomOutShapes: 17, blank: 44 },
    layers: [{ show: '_144', at: [-257, -66] }, slot('answer1', -147), slot('answer2', 0, true), slot('answer3', 147)],
    scripts: { 0: stop, 1: threeShapes, 16: [stop, call('iconsZoomDone')], 21: threeShapes, 44: [stop, call('zoomOutShapesDone')] },
  },
  // A tap anywhere on its third of the tray counts, between the points of the star too.
  shape: labelled(everyShape, {
    behind: [{ draw: touchShape(-175, -150, 350, 310) }],
    inFront: [{ show: 'icins_1', name: 'Tick', scale: 2.03 }],
  }),
  // The mark on an answer: none, a tick on frame 1, or a cross.
  icins_1: {
    frames: 4,
    labels: { redWrngLbl: 2, blank: 3 },
    layers: [
      { show: 'rightsign_1', held: 15, on: [1, 1] },
      { show: 'wrongsing_1', on: [2, 2] },
    ],
    scripts: { 0: stop },
  },
  rightsign_1: { frames: 16, layers: [poppingTick()] },

  ...records<Layer>(
    {
      xdvfxdzvxcvcx: { show: '_138', at: [-116, -106] },
      xfdfbcvbvc: { show: '_139', at: [-111, -102] },
      xdvxc: { show: '_140', at: [-104, -103] },
      cfxbvcvbcvbvc: { show: '_141', at: [-150, -66] },
      xcvbcxbvcxvcxv: { show: '_142', at: [-109, -115] },
    },
    picture => ({ layers: [picture], trueForm: true }),
  ),
}
