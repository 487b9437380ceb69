// What the Doctor and Mom want at the eye tests.
import { type Layer, type Library, rest } from '../../stage/symbol'
import { girl } from '../girl_figure/front/rig'
import { moving } from '../stances'
import { toys } from './garden'
import { bubble } from './hint_bubbles'
import { wantPicture } from './want_pictures'

const theDoctor: readonly Layer[] = [{ show: 'doctor_standing_step3', held: 0, at: [67, 50], scale: 0.76 }]

export const eyeTests: Library = {
  Nuvihintbubble_stp4: bubble({ wants: 'Mc_Nuvihintbubble_step4frdoc', grows: [0.139, 1], opened: 'actHintD_step4' }),
  Mc_Nuvihintbubble_step4frdoc: wantPicture({
    clickDoctor: theDoctor,
    clickDoctorFirst: theDoctor,
    clickDoctor1: theDoctor,
    moveTowel: [
      { show: 'wetEyes', held: 0, at: [66, -35], scale: 0.33 },
      { show: 'hint_towel', at: [66, -48], scale: 0.42 },
    ],
    wantPad: [{ show: 'app_letter_1copy', at: [66, -56], scale: 1.05 }],
    wantPaperMom: [{ show: 'drgapaper', at: [66, -55], scale: 0.8 }],
    wantBottles: [{ show: 'eyedrop_01', at: [64, -48], scale: 0.56 }],
    wantGoggle: [{ show: '_60', at: [66, -55], pivot: [51, 18] }],
  }),

  Nuvihintbubble_stp4frmom: bubble({ wants: 'Mc_Nuvihintbubble_step4frmom44', grows: [0.139, 0.86], opened: 'actHintM_step4' }),
  Mc_Nuvihintbubble_step4frmom44: wantPicture({ clickMeMom: [{ show: 'Mom_normal_with_drag', held: 0, at: [61, -17], scale: 0.71 }] }),

  // None of Nuvi's wants here opens her bubble.
  Nuvihintbubble_stp44: bubble({ wants: 'Mc_Nuvihintbubble_stp44', grows: [0.154, 0.96] }),
  Mc_Nuvihintbubble_stp44: wantPicture({ wantSkkiping: toys.wantSkkiping }),

  wetEyes: {
    layers: [
      ...moving(girl({ eyes: { show: 'BNeyeredcopynodustnormal', held: 7 }, mouth: 'sad' })),
      ...[-38, 38].map((x): Layer => ({ show: 'BNteardrop', at: [x, -30], scale: 1.4 })),
    ],
  },
  hint_towel: { frames: 41, layers: [{ show: 'towel', at: [-56, 0], scale: 0.75, keys: { 19: { at: [56, 0] }, 40: rest } }] },
}
