// What the Doctor and Mom want at the clinic.
import { type Layer, type Library, mirrored } from '../../stage/symbol'
import { toys } from './garden'
import { bubble } from './hint_bubbles'
import { wantPicture } from './want_pictures'

const word = (words: string): Layer[] => [{ write: { words, size: 28, colour: '#33294F', align: 'center' }, at: [68, -46] }]

export const clinic: Library = {
  Nuvihintbubble_stp3frdoc: bubble({ wants: 'Mc_Nuvihintbubble_step3frdoc', grows: [0.139, 1], opened: 'actHintD_step3' }),
  Mc_Nuvihintbubble_step3frdoc: wantPicture({
    wantNuvi: [{ show: 'BN_tense_red_eye_standdrag', held: 0, at: [66, -31], scale: 0.36 }],
    frontCall: [{ show: 'doctor_normal', held: 0, at: [69, 15], scale: 0.33 }],
    wantCandy: [{ show: 'candybowl', held: 0, at: [61, -46], scale: 0.45 }],
    wantTorch: [{ show: '_65', at: [68, -56], scale: 0.46, pivot: [106, 62] }],
  }),

  Nuvihintbubble_stp3frmom: bubble({ wants: 'Mc_Nuvihintbubble_step3frmom', grows: [0.139, 1], opened: 'actHintM_step3' }),
  Mc_Nuvihintbubble_step3frmom: wantPicture({
    wantPaper: [{ show: 'Bitmap92', at: [68, -56], scale: 1.2, skew: mirrored, pivot: [31, 24.5] }],
    wantChair: [
      { show: 'Mom_normal_with_drag', held: 0, at: [38, -24], scale: 0.56 },
      { show: 'dffdxvxcvxcvcx', at: [96, -52], scale: 0.42 },
    ],
  }),

  // None of Nuvi's wants here opens her bubble, which still contains the pictures of the garden.
  Nuvihintbubble_stp33: bubble({ wants: 'Mc_Nuvihintbubble_stp33', grows: [0.154, 0.96] }),
  Mc_Nuvihintbubble_stp33: wantPicture({
    wantSwing: word('Swing'),
    backPosition: word('Stand'),
    ...toys,
    clickMeFrRub: word('Itchy'),
    momClick: word('Mom'),
  }),
}
