// What Nuvi wants in the garden.
import { type Layer, type Library, mirrored } from '../../stage/symbol'
import { bubble } from './hint_bubbles'
import { wantPicture } from './want_pictures'

const besideTheSwing: readonly Layer[] = [{ show: 'Bitmap198', at: [36, -91], scale: 0.38 }]

export const toys = {
  wantSkkiping: [{ show: 'skipingonfloordragobj', at: [66, -51], scale: 1.08 }],
  wantKite: [{ show: 'kitedrag', at: [62, -48], scale: 0.95 }],
  wantRabKite: [{ show: 'Bitmap14_1', at: [24, -87], scale: 0.6 }],
} satisfies Record<string, Layer[]>

export const garden: Library = {
  Nuvihintbubble_stp1: bubble({ wants: 'Mc_Nuvihintbubble_stp1', grows: [0.154, 0.96], opened: 'actHint_step1' }),
  Mc_Nuvihintbubble_stp1: wantPicture({
    wantSwing: [
      { show: 'Bitmap3', at: [44, -165], scale: [0.6, 0.4] },
      { show: '_2', at: [22, -60], scale: 0.42 },
      { show: 'Bitmap3', at: [94, -143], scale: [0.6, 0.4] },
    ],
    backPosition: besideTheSwing,
    backPosition1: besideTheSwing,
    ...toys,
    clickMeFrRub: [{ show: 'Babystndstp1_eyes_rubbingcopy', held: 0, at: [64, -36], scale: 0.28, skew: mirrored }],
    wantClkdFrDialog: [{ show: 'Bitmap42', at: [14, -91], scale: 0.58 }],
    momClick: [{ show: 'Bitmap43', at: [26, -90], scale: 0.76 }],
  }),
}
