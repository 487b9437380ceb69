// Glass tubes that fill: as the torch lights her eyes, and as the drops go in.
import { type Library, roundedRectangle, type SymbolRecord } from '../../stage/symbol'
import { stop } from '../../stage/verbs'
import { pieces } from '../families'

const meter = (tube: string): SymbolRecord => ({
  frames: 30,
  layers: [
    { show: tube, at: [-47, -170] },
    {
      show: 'pro_bar',
      at: [-20.9, 194.5],
      scale: [1, 0.478],
      mask: roundedRectangle(-37.9, -161.1, 32, 322.3, 16),
      keys: { 29: { at: [-20.9, 19.6], scale: [1, 3.95] } },
    },
  ],
})

export const meters: Library = {
  ...pieces({ pro_bar: { show: 'Bitmap78', at: [-48, -50] } }),
  // The game moves it on, a frame a step.
  eye_check_up_probar: { ...meter('Bitmap79'), labels: { midLevel: 14, endLevel1: 27, endLevel: 29 }, scripts: { 0: stop, 29: stop } },
  // Empty, half full, full: played on, it rises by one drop.
  eye_drop_probar: { ...meter('Bitmap123'), scripts: { 0: stop, 14: stop, 29: stop } },
}
