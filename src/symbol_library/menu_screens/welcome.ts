import type { Library } from '../../stage/symbol'
import { linkButtons } from './link_buttons'

/** The settings button; the three that fold out of it lie behind it. */
const folded = { at: [742.8, 422.8] } as const

export const welcomeScreen: Library = {
  Welcome: {
    layers: [
      { show: 'wellcomescreenocuvel', scale: 1.01 },
      { show: 'starwin', at: [328.5, 86.8], scale: 1.59, pivot: [0.1, 0.1] },
      { name: 'BtnPlay', show: 'Symbol56_1', at: [256.4, 372.5] },
      { name: 'BtnSound', show: 'Symbol63_1', ...folded },
      { name: 'BtnInstruction', show: 'Symbol61_1', ...folded },
      { name: 'BtnCredit', show: 'Symbol62_1', ...folded },
      { name: 'BtnSetting', show: 'Symbol58_1', ...folded },
      ...linkButtons,
    ],
  },
  /** The dot on the i of the title, swinging. */
  starwin: {
    frames: 60,
    layers: [
      {
        show: 'starring',
        at: [-1.6, 0.1],
        scale: 0.489,
        turn: 90,
        keys: { 29: { at: [-1.7, 0.2], turn: 180 }, 59: { turn: 90 } },
      },
    ],
  },
  starring: { layers: [{ show: '_506a', at: [-58.3, -58.2], scale: 0.499 }] },
}
