// A round button is a blank face and an icon in front of it, both about the button's middle.
import type { Layer, Library } from '../../stage/symbol'
import { answerAsOne } from '../../stage/verbs'
import { records } from '../families'

const face = (show: string, corner: number, scale: number): Layer => ({ show, at: [corner, corner], scale })

const menuFace = face('_375pngcopy2', -44.1, 0.462)
const panelFace = face('_375', -54.5, 0.567)

export const roundButtons: Library = {
  ...records<readonly [Layer, Layer]>(
    {
      Symbol58_1: [menuFace, { show: '_377', at: [-21.2, -22], scale: 0.462 }],
      Symbol61_1: [menuFace, { show: '_378', at: [-14.8, -19.5], scale: 0.308 }],
      Symbol62_1: [menuFace, { show: '_379', at: [-7.9, -17.9], scale: 0.192 }],
      Symbol122: [menuFace, { show: '_380', at: [-19.5, -17.9], scale: 0.308 }],
      Symbol123: [menuFace, { show: '_381', at: [-20, -16], scale: [0.314, 0.306] }],
      Symbol70_1: [panelFace, { show: '_384', at: [-20.9, -19.9], scale: 0.378 }],
      Symbol69_1: [panelFace, { show: '_388', at: [-17.8, -20.9], scale: 0.306 }],
      Symbol119: [face('_375', 3.4, 0.567), { show: '_387', at: [34.9, 39.1], scale: 0.276 }],
      Symbol168: [face('_375pngcopy3', -44.1, 0.462), { show: '_384_1', at: [-17.2, -15.6], scale: 0.308 }],
      Symbol168copy: [face('_375pngcopy3', -40, 0.415), { show: '_389', at: [-16, -16], scale: 0.25 }],
      Symbol124: [face('_375_1', -48.5, 0.508), { show: '_383', at: [-14.5, -14.5], scale: 0.591 }],
    },
    layers => ({ layers, scripts: { 0: answerAsOne } }),
  ),
  /** Sound on and off; the game shows the one that holds. */
  Symbol63_1: {
    layers: [
      { show: 'Symbol123', name: 's2' },
      { show: 'Symbol122', name: 's1' },
    ],
    scripts: { 0: answerAsOne },
  },
  Symbol56_1: { layers: [{ show: 'playbutocuvel', at: [-83, -81], scale: 0.759 }], scripts: { 0: answerAsOne } },
}
