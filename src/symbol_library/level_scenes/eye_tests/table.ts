// The table in front of Nuvi. It shows one panel at a time: a menu of tests, a board, or the Doctor's gifts.
// The table and its panels are laid out in the units of the stage.
import type { Layer, Library, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { labelled } from '../../families'
import { popIn } from '../../pop_in'
import { touchArea } from '../touch_areas'

/** A panel comes by itself and stands at its first label; from its second it goes. Each label has the callback for its end. */
export function panel(ends: Readonly<Record<string, string>>, layers: readonly Layer[], frames = 24): SymbolRecord {
  const [[stands, hasCome], [leaves, hasGone]] = Object.entries(ends) as [[string, string], [string, string]]
  return {
    frames,
    labels: { [stands]: 15, [leaves]: 16 },
    layers,
    scripts: { 15: [stop, call(hasCome)], [frames - 1]: [stop, call(hasGone)] },
  }
}

interface Choice {
  icon: string
  name: string
  /** The touch area that lies over it. */
  area: string
  x: number
}

const iconsY = 417.8

const groups: readonly Choice[] = [
  { icon: 'icon_test2', name: 'compSel', area: 'hitcompSel', x: 275.1 },
  { icon: 'icon_test3', name: 'shapeNumSel', area: 'hitshapeNumSel', x: 417 },
  { icon: 'icon_test4', name: 'numberColorSel', area: 'hitnumberColorSel', x: 558.7 },
]
const shapesOrFingers: readonly Choice[] = [
  { icon: 'shap_sy', name: 'shapeMc', area: 'hitshape', x: 346 },
  { icon: 'num_sy', name: 'numberMc', area: 'hitNum', x: 488 },
]
const coloursOrPlates: readonly Choice[] = [
  { icon: 'colour_sy', name: 'colorMc', area: 'hitcolorMc', x: 346 },
  { icon: 'num_sycopy', name: 'visualMc', area: 'hitvisualMc', x: 488 },
]

export const iconAreas = [...groups, ...shapesOrFingers, ...coloursOrPlates].map(({ area, x }) =>
  touchArea(area, [x - 62, x + 62], [iconsY - 62, iconsY + 62]),
)

const poppingIcons = (choices: readonly Choice[]) =>
  choices.map(({ icon, name, x }, i) =>
    popIn({ show: icon, name, at: [x, iconsY], scale: 1.2 }, { gone: 22, wideFirst: i === 1 || undefined }),
  )

const withSound = (menu: SymbolRecord): SymbolRecord => ({ ...menu, scripts: { ...menu.scripts, 1: play('MachinNot', 'machinAppearSND') } })

export const table: Library = {
  table_1copy: labelled({ tableTask: { show: 'table_2copy4', name: 'sqrTable' } }),
  table_2copy4: labelled(
    {
      blank: [],
      iconAppear: { show: 'all_icons', name: 'iconAppear_mc' },
      liqBottleApp: { show: 'Eyedroppingcleaning', name: 'mc' },
      shapeNumAnim: { show: 'all_icons2', name: 'ShapeNumAnim_mc' },
      handNumberAnim: { show: 'finger_test_1', name: 'handNumberAnim_mc' },
      numColorAnim: { show: 'all_icons3', name: 'numColorAnim_mc' },
      visualNumAnim: { show: 'short_vision_colour_num_test', name: 'visualNumAnim_mc' },
      colorBoxAnim: { show: 'colour_test', name: 'colorBoxAnim_mc' },
      gogalBttlAnim: { show: 'eye_dropGOGLES', name: 'gogalBttlAnim_mc' },
    },
    { behind: [{ show: 'frontpanal', at: [402, 452.1], scale: [1, 1.429], skew: [3.2, 0], pivot: [382.2, 63.3] }] },
  ),

  all_icons: panel({ fourIconLbl: 'iconAppearDone', fourIconDis: 'fourIconDisDone' }, poppingIcons(groups)),
  all_icons2: withSound(panel({ shapeNumberLbl: 'shapeNumAnimDone', snMidLbl: 'shapNumberZoomOut' }, poppingIcons(shapesOrFingers))),
  all_icons3: withSound(panel({ numColorLbl: 'numColorAnimDone', numClrMidLbl: 'numberColorZoomOut' }, poppingIcons(coloursOrPlates))),
}
