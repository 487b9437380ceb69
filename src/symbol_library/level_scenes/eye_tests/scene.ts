// Level 4, the eye tests: the room on frame 0.
// For the shape test a window opens over it on the mirror, stands on frame 11, and closes again.
import type { Clip } from '../../../stage/clip'
import { ellipse, type Key, type Layer, type Library, mirrored, type Point, rectangle, type Span } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { onEachFrame } from '../../families'
import { linkButtons } from '../../menu_screens/link_buttons'
import { touchArea } from '../touch_areas'
import { handWaits } from './hint_hand'
import { colourKeyPlaces, digitKeyPlaces, keyPitch } from './keys'
import { onTheTable } from './props'
import { iconAreas } from './table'

/** Where the carried copy of Mom and her standing figure are while she still sits. */
export const onHerStool = { copy: [710.8, 293.5], rising: { x: 734, y: 303 } } as const

const room: readonly Layer[] = [
  { show: 'MC_Step4BG', name: 'bgMC', at: [400, 248.2] },
  { show: 'app_letter_1copy', name: 'aabb', at: [62, 250], scale: 1.083 },
  { show: 'door_wood', held: 0, at: [487.2, 155.6], scale: 0.931, pivot: [84.7, 134.4] },
  { show: 'dkweijfd', name: 'darkMc', at: [-9.8, -7.3], scale: 1.02 },
  { show: 'doctor_standing_step3', name: 'doc', at: [170.2, 355.7], scale: 1.755 },
  { show: 'dffdxvxcvxcvcx', name: 'stoolMc', at: [714, 470], scale: 1.35 },
  { show: 'mom34_sitting', name: 'mom', at: [708, 336], scale: 1.35 },
  { show: 'Doctorchair', name: 'chairMc', at: [416.8, 359.3], scale: 0.983 },
  { show: 'Mc_BN_level3sittingcopy', name: 'nuvi', at: [417.6, 366.1], scale: 1.055 },
  { show: 'Mc_momstp2', name: 'mom1', at: [690, 246], scale: 1.62, skew: mirrored },
  // It looks just as she sits there, and stays behind the table, too.
  { show: 'momLooksUp', name: 'Dmom', at: [1116.3, -254.3], scale: 0.998, skew: mirrored },
  { show: 'mc_effect_glow_Starmain', name: 'sparkAnim', at: [418.5, 255.1], scale: 1.5, pivot: [1.2, -2.5] },

  { show: 'table_1copy', name: 'tableMc' },
  { ...onTheTable.bottle, name: 'blueBttl' },
  { ...onTheTable.towel, name: 'towelMc' },
  { ...onTheTable.secondBottle, name: 'blueBttl1' },
  { ...onTheTable.goggles, name: 'goggleMc' },
  { show: 'Eyedroppingcleaningotside', name: 'bttlTowelMc' },
  { show: 'eyecheck_machin_01', name: 'eyeMachine', at: [440, 236], scale: 0.84 },
  { show: 'arrow_3', name: 'arrowMcNew', at: [634, 384], scale: 0.82 },
]

const seenThroughWindow: readonly Layer[] = [
  { show: 'step_3_b', at: [-24, -24], scale: [1.204, 1] },
  { show: 'mirror_data', name: 'mirrorMc', at: [417, 196], scale: 0.345 },
  { show: 'doctor_1', name: 'bubbleDocIcon', on: [1, 11], at: [-159.5, 267], scale: 1.169 },
  { show: 'Mc_BN_level3sittingback', name: 'nuviChair', at: [419, 510], scale: 1.08 },
  { show: '_143', at: [253, 338], scale: 0.9 },
]

/** The mirror is seen through a circle with a white rim, which grows out of its icon. There is none while it stands open. */
const opensAndCloses = (wider = 0) =>
  onEachFrame(1, 23, (frame): Key => {
    const open = Math.min(frame, 24 - frame) / 11
    return { mask: open < 1 ? ellipse(346, 418, 640 * open + wider) : null }
  })
const rim = 9
const underWay: readonly Span[] = [[1, 10], [14]]

/** What comes with the mirror would start by itself. It waits until the level asks for it. */
function keepStill(scene: Clip) {
  for (const path of ['iconPannel', 'bubbleDocIcon', 'mirrorMc.shapeIndiMc']) scene.part(path).stopAt('blank')
  scene.part('mirrorMc.nuvi').stopAt('expTenseRed')
}

const touchKeys = (places: Readonly<Record<string, Point>>) =>
  Object.entries(places).map(([name, at]): Layer => ({ show: 'Symbol128', name, at, scale: [keyPitch[0] / 45, keyPitch[1] / 43] }))

/** Drops and goggles are put onto her eyes. A small finger comes down up to a centimetre beside them. */
const herFace = [[-108, 112], [-236, -8], 'nuvi'] as const

export const scene: Library = {
  Step4: {
    frames: 24,
    labels: { screenGoOut: 12, screenGoOut1: 13 },
    layers: [
      ...room.map((layer): Layer => ({ ...layer, on: [[0, 10], [13]] })),

      { draw: { path: rectangle(0, 0, 800, 480), fill: '#fff' }, on: underWay, keys: opensAndCloses(rim) },
      ...seenThroughWindow.map((layer): Layer => ({ on: [1], ...layer, keys: opensAndCloses() })),
      { show: 'answerpanal_1', name: 'iconPannel', on: [1, 11], at: [421.8, 410.5] },

      { show: 'checklist_1', name: 'checkListMc', at: [108.4, 374.1] },
      { show: 'Nuvihintbubble_stp44', name: 'bubbleH', at: [1075.7, -409.9] },
      { show: 'Nuvihintbubble_stp4frmom', name: 'bubbleM', at: [596, 116] },
      { show: 'Nuvihintbubble_stp4', name: 'bubbleD', at: [330, 70] },

      touchArea('hitEyesPlace', ...herFace),
      touchArea('hitWat2Place', [3.4, 59.4], [-101.1, -46.1], 'nuvi'),
      touchArea('hitWat1Place', [-63.6, -7.6], [-101.1, -46.1], 'nuvi'),
      touchArea('hitCloseBtn', [395.6, 475.6], [-311.1, -234.1], 'checkListMc'),
      touchArea('hitPaper', [-54, 57], [-40, 46], 'aabb'),
      touchArea('hitMomStand', [-119, 100], [-182, 199], 'mom1'),
      touchArea('hitHandPaper', [-42.2, 99.8], [-115.7, -10.7], 'doc'),
      touchArea('hitEyesGoggle', ...herFace),
      ...iconAreas,
      ...touchKeys(digitKeyPlaces.fingers),
      ...touchKeys(colourKeyPlaces),

      ...linkButtons,
      { show: 'towel', name: 'DtowelMc', at: [1189.3, 85.1], turn: -1 },
      { show: 'gogales_1copy3', name: 'DgoggleMc', at: [1097.9, 258.2], scale: 2.377 },
      { show: 'eye_d_01drag', name: 'DblueBttl', at: [926.2, 156.2] },
      { show: 'dfgfdgfdgf', name: 'Dcurpaper', at: [1053.2, 426.9] },
      { show: 'drgapaper', name: 'DPaper', at: [1230.1, 359.3], scale: 1.32 },
      { show: 'vcbcbvcbvcbvdrgaa', name: 'DblueBttl1', at: [1022.7, 93.1] },
      { show: 'Symbolforstep44444', name: 'hand1', at: handWaits },
      { show: 'bigHandSy', name: 'bigHand', at: [920.1, -70] },
    ],
    scripts: {
      0: [stop, call('zoomOutAllMcDone')],
      1: keepStill,
      11: [stop, call('anotherScreenAppear')],
      12: [stop, call('zoomOutAllSecondMcDone')],
    },
  },
}
