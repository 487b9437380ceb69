// What the girl does with her hands at the clinic, seen from the front: rub her eyes, start with fright, clap and cheer.
import type { Library } from '../../stage/symbol'
import { callOnPass } from '../../stage/verbs'
import { girl, type Look, lean, moves, nod, reach, rise, sway } from './front_rig'

const cheering: Look = {
  outfit: 'seated',
  eyes: 'BNeyered',
  mouth: 'laughing',
  hands: { right: { shape: 'open', at: [-102, 9], turn: 160 }, left: { shape: 'open', at: [103, 10], turn: 160 } },
}

const cheer = sway(cheering, 13, 6, reach('right', [-98, -6], 170), reach('left', [106, -3], 170), lean(0.9), rise(3.5), nod(3.5))
const hurray = { show: 'HURRA', at: [57.4, -17.3], turn: -24.2 } as const

export const frontActs: Library = {
  /** Rays and stars burst from her mouth. */
  HURRA: {
    frames: 18,
    layers: [{ show: 'DSDDF', at: [-27, 0], pivot: [-33, -1.5], keys: { 9: { scale: 1.5 }, 17: { scale: 1.6, alpha: 0 } } }],
  },
  BN_sit_tense_eye_rubcopy: sway(
    {
      outfit: 'seated',
      eyes: { show: 'BNeyetense_0001', held: 7 },
      mouth: 'sad',
      hands: { right: { shape: 'rubbing', at: [-54, -20], turn: 255 }, left: { shape: 'rubbing', at: [54, -21], turn: 262 } },
    },
    17,
    8,
    reach('right', [-37, -18], 220),
    reach('left', [36, -18], 220),
    nod(0, [0, 2.4]),
  ),
  BN_shoking: sway(
    {
      outfit: 'seated',
      eyes: 'BNeyetense_red_eyewithoutdirt',
      mouth: 'shocked',
      hands: { right: { shape: 'shocked', at: [-42, 44], turn: 205 }, left: { shape: 'shocked', at: [42, 43], turn: 205 } },
    },
    27,
    13,
    rise(3),
    nod(2.5),
  ),
  BN_clap_redeye: {
    frames: 15,
    layers: moves(
      girl({
        outfit: 'seated',
        eyes: 'BNeyeredcopynodustnormal',
        mouth: 'laughing',
        hands: { right: { shape: 'clapping', at: [-37, 60], turn: 222 }, left: { shape: 'clapping', at: [37, 60], turn: 222 } },
      }),
      { 7: [reach('right', [-19, 63], 232), reach('left', [19, 63], 232), nod(4.5)], 14: [] },
    ),
  },
  BNhurry: { frames: 13, layers: [...cheer.layers, hurray], scripts: { 12: callOnPass(2, 'yeahAnimDone3') } },
  BNhurrycopyend: { frames: 13, layers: [...cheer.layers, hurray], scripts: { 12: callOnPass(3, 'hurrayEndDone') } },
}
