// The rooms of the levels whose stories are not told yet. Nuvi is there already.
import type { Layer, Library, SymbolRecord } from '../../stage/symbol'
import { linkButtons } from '../menu_screens/link_buttons'

const room = (...scene: readonly Layer[]): SymbolRecord => ({
  layers: [...scene, ...linkButtons, { show: 'bigHandSy', name: 'bigHand', at: [906.5, -44.5] }],
})

const nuviStandingAt = (x: number, show: string): Layer[] => [
  { show: 'shdw', at: [x, 390], scale: 1.6 },
  { show, at: [x, 205], scale: 0.76 },
]
const clinic: Layer = { show: 'level_info_2', at: [406.1, 214.1] }

export const untoldRooms: Library = {
  Step2: room(
    { show: 'bathroom_apk_bg', at: [-8, -5], scale: 1.02 },
    { show: 'BN_Laughstep1', at: [414, 240] },
    { show: '_49', at: [-74, 298], scale: 0.533 },
  ),
  Step3: room(clinic, ...nuviStandingAt(400, 'BN_Laughstep1')),
  Step4: room(
    { show: 'step_4_apk_bg', at: [-8, -14], scale: 1.02 },
    { show: '_88', at: [209, 60] },
    { show: 'BN_Laugh_redeye', at: [402, 225], scale: 0.8 },
  ),
  Step5: room({ show: 'level_info_4', at: [406.1, 214], scale: 1.02 }, ...nuviStandingAt(500, 'BN_Laughstep4')),
}
