// Level 5, at home: Nuvi's room on frame 0, and on frame 1 her face from close by, for the eye drops.
import type { Layer, Library } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { linkButtons } from '../../menu_screens/link_buttons'
import { lightBetweenScenes, screenGoes } from './covers'
import { handWaits } from './hint_hand'
import { lamp } from './room'

const room: readonly Layer[] = [
  { show: 'step_6_apk_bg', at: [-7, -53], scale: 1.02 },
  { show: '_00t45', at: [570, 14], scale: [0.352, 0.344] },
  { show: 'window', name: 'windowMc', at: [156.1, 122.4] },
  { show: 'BathroomDoor', name: 'doorMc', at: [739.2, 115.2] },
  { show: 'lamplight', name: 'lamplightMc' },
  { show: '_165', at: [180, 84] },
  { show: 'Mc_pilowcopy3', name: 'Bpillow', at: [370, 176] },
  { show: 'bedshit', name: 'bedmc', at: [340, 240] },
  { show: 'Bitmap106', at: [573, 86] },
  { show: 'Nightlamptable', at: [592.1, 223.2], scale: 1.2 },
  lamp,
  { show: 'mc_minigame', name: 'vgameMc', at: [575.6, 169.9], scale: 0.9 },
  { show: 'mc_minigame', name: 'vgameMc1', at: [575.6, 169.9], scale: 0.9 },
  // Behind everybody: it would bleach faces and words.
  { show: 'rays', name: 'sunraysMc', at: [288.6, 155.1] },

  { show: 'Mc_BabystndFstep_4', name: 'nuvi', at: [251.9, 186.8], scale: 0.505 },
  { show: 'mom34step4_standing', name: 'mom1', at: [500, 190], scale: 0.896 },
  { show: 'mom34step4_sitting', name: 'mom', at: [353.4, 183.9], scale: 0.946 },

  { show: 'Tv_table_01', name: 'tvMc', at: [183.5, 432.7] },
  { show: 'SHADOO', at: [106, 402], scale: [0.3, 0.25] },
  { show: '_7s', at: [106, 334], scale: 0.32 },
  { show: 'mc_dvdremote', name: 'remoteMc', at: [308, 394], scale: 1.5, turn: 4.9 },
  { show: 'ball_01', name: 'ballMc', at: [426, 441], scale: 0.802 },
  { show: 'handmirror_1', name: 'mirrorMc', at: [302.8, 411.8], scale: 0.35, turn: -75.9 },
  { show: 'zczxcxzcpaper', name: 'prePaperMc', at: [279.9, 443.1] },
  { show: 'gogales_1copy', name: 'tblGoggle', at: [180, 452], scale: 1.335, turn: 0.7 },

  // In front of the table: she lays the mirror on it.
  { show: 'Mc_BNstanding_step42', name: 'nuvi2', at: [482, 263], scale: 0.614 },
  { show: 'Mc_catstnd2', name: 'caty', at: [622.1, 309.2], scale: 0.767 },
  { show: 'Mc_BNstanding_step41', name: 'nuvi1', at: [412, 276], scale: 0.614 },

  // Where her game with the ball leaves them.
  { show: 'sidegogalescopy3', name: 'rebanGlass', at: [621.1, 407.4], scale: 1.228, turn: 8 },
  { show: 'ball_01copy2', name: 'ballNew', at: [406.8, 422.5], scale: 0.602, turn: -69.9 },

  { show: 'Precautionlist_1', name: 'preList', at: [397.5, 220] },
  { show: 'pro_test_2', name: 'testCases', at: [433.1, 250.4] },
  { show: 'black_patch', name: 'afterDay', at: [400, 240] },
]

const tissue = { show: 'cloth_01copy2', scale: [0.825, 0.916], turn: -23.5 } as const

const closeUp: readonly Layer[] = [
  { show: 'step_7_apk_bg', at: [-5, -27], scale: [1.021, 1.01] },
  { show: 'BN_Normalbagstep4copy2', name: 'nuviZoom', at: [397.5, 367], scale: 1.9 },
  { show: 'gogales_1copy', name: 'biggoggleMc', at: [132.8, 252.1], scale: 3.425, turn: -88.9, pivot: [3.9, 8.6] },
  { show: 'eye_drop_2', name: 'eyeDrop', at: [557.8, 432.8] },
  { show: 'eye_drop_probar', name: 'liqBar', at: [708.3, 192], scale: 0.667 },
  // High enough that the nozzle never touches her eye.
  { show: 'eye_drop', name: 'dropAnim', at: [391.5, 143], scale: 1.2, turn: -90 },
  { ...tissue, name: 'towelMcBack', at: [659.3, 427] },
  { ...tissue, name: 'towelMc', at: [668.7, 422.1] },
]

const area = 'dfhfdgdfgfdg'
const tear = 'xfcdvbxcvxvxcvxcvcx'

const touchAreas: readonly Layer[] = [
  { show: area, name: 'hitNuvi', by: 'nuvi', at: [-8.6, -9.7] },
  { show: area, name: 'hitMom', by: 'mom', at: [-4.5, 1.6], scale: [1, 1.63] },

  { show: area, name: 'hitBigGoggle', by: 'nuviZoom', at: [7.5, -97], scale: [2.63, 0.68] },
  { show: area, name: 'placeGoggleHit', by: 'biggoggleMc', at: [-22.6, -0.1], scale: [1.105, 1.4] },
  { show: tear, name: 'hitWaterRight', by: 'nuviZoom', at: [-75.5, -64], scale: [1.68, 1.2] },
  { show: tear, name: 'hitWaterLeft', by: 'nuviZoom', at: [78.5, -64], scale: [1.68, 1.2] },

  { show: area, name: 'hitBedPlace', by: 'nuvi', at: [-8.6, -19.2], scale: [1.365, 1.092] },
  { show: area, name: 'hitVideoGame', by: 'nuvi', at: [-3.9, 31.2], scale: [0.762, 0.32] },
  { show: area, name: 'hitVGamePlace', by: 'vgameMc', at: [16.4, 25.1], scale: [1.15, 0.65] },
  { show: area, name: 'hitSleepPlace', by: 'bedmc', at: [55, -60], scale: [1.31, 0.65] },
  { show: area, name: 'hitBedSheet', by: 'bedmc', at: [0, 22], scale: [2.7, 0.42] },
  { show: area, name: 'hitEndGog', by: 'bedmc', at: [27, -80], scale: [0.868, 0.358] },
  { show: area, name: 'hitBackGog', by: 'tblGoggle', at: [55, -16], scale: [2.6, 0.5] },
  { show: area, name: 'hitLampPlace', by: 'lamp', at: [6.7, -4.9], scale: [0.771, 0.481] },

  { show: area, name: 'hitEyeGogPlce', by: 'nuvi2', at: [-2.8, -69.5], scale: [0.913, 0.255] },
  { show: area, name: 'hitMusicIcon', by: 'musicIcon', scale: [0.9, 0.5] },
]

/** They wait beside the stage, as large and as turned as they are carried. */
const copies: readonly Layer[] = [
  { show: 'zczxcxzcpaperdrag', name: 'DprePaperMc', at: [1546.5, 136.1] },
  { show: 'mc_dvdremotedrag', name: 'DremoteMc', at: [1101.5, 240.6], scale: 2.01, turn: 1.7 },
  { show: 'sidegogalesdrag', name: 'DbigGoggle', at: [1074.5, 118.1], scale: 3.425, turn: -8, pivot: [0, 6] },
  { show: 'eye_drop_2cdrag', name: 'DeyeDrop', at: [970, 200] },
  { show: 'towelcopy2', name: 'DtowelMc', at: [1450, 280], turn: -1 },
  { show: 'Mc_BabystndFstep_drag', name: 'DNuvi', at: [1339.1, 139.2], scale: 0.505 },
  { show: 'mc_minigamedrag', name: 'DvgameMc', at: [1268.4, 318.9], scale: 1.857 },
  { show: 'mc_minigamedrag', name: 'DvideoGame', at: [1355.1, 262.9], scale: 1.857 },
  // Above the finger, so that her eyes are seen.
  { show: 'gogales_1copy4', name: 'DendGoggle', at: [1082.1, 2.1], scale: 1.25, turn: -2.2, pivot: [0, 34] },
  { show: 'dxfdsfdsfdsf', name: 'DtblGoggle', at: [1239.6, -17.1] },
  { show: 'ball_011copy2', name: 'DballMc', at: [1206.8, 392.4], scale: 0.963 },
  { show: 'dfdsfdsfdsf', name: 'DmirrorMc', at: [1062.7, 327.5], scale: 0.81 },
  { show: 'sidegogalesdragcopy', name: 'DrebanGlass', at: [1216.5, 159.4] },
]

export const scene: Library = {
  Step5: {
    frames: 2,
    layers: [
      ...[room, closeUp].flatMap((layers, frame) => layers.map((layer): Layer => ({ ...layer, on: [frame, frame] }))),
      { show: 'music_button_3', name: 'musicIcon', at: [690, 124] },
      screenGoes,
      lightBetweenScenes,
      { show: 'hintbubblenvi4', name: 'bubbleH', at: [1216.4, -197.4] },
      { show: 'hintbubblenvimom4leve', name: 'bubbleM', at: [1143.1, -181.4] },
      ...touchAreas,
      ...linkButtons,
      ...copies,
      { show: 'Symbolforstep5555555', name: 'hand1', at: handWaits },
      { show: 'bigHandSy', name: 'bigHand', at: [1691.2, 277.9] },
    ],
    scripts: { 0: stop },
  },
}
