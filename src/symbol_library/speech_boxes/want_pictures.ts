// What the bubbles show: a thought cloud with the thing that is wanted in it. The label is the name of the want.
import type { Layer, Library, SymbolRecord } from '../../stage/symbol'
import { answerAsOne, stop } from '../../stage/verbs'
import { pieces, records } from '../families'

/** Inside the rim of the cloud. A picture may be larger than that: it is cut off there. */
const inside =
  'M32-27C17-21 5-33 8-45C0-57 5-69 18-71C22-85 40-92 54-86C64-93 84-93 93-86C108-90 123-82 123-70C134-64 135-48 125-41C123-28 108-22 97-27C87-19 67-18 57-25C49-20 38-22 32-27Z'

type Wants = Readonly<Record<string, readonly Layer[]>>

const wantPicture = (wants: Wants): SymbolRecord => ({
  frames: Object.keys(wants).length,
  labels: Object.fromEntries(Object.keys(wants).map((want, frame) => [want, frame])),
  layers: [
    { show: '_43', at: [-2.6, -97.6], scale: 0.545 },
    ...Object.values(wants).flatMap((parts, frame) => parts.map(part => ({ ...part, on: [frame, frame] as const, mask: inside }))),
  ],
  scripts: { 0: [stop, answerAsOne] },
})

const besideTheSwing: readonly Layer[] = [{ show: 'Bitmap198', at: [36, -91], scale: 0.38 }]

export const wantPictures: Library = {
  ...pieces({ hintshapecopy: { show: '_43', at: [95.7, -81], scale: 0.747, skew: [0, 180] } }),
  ...records(
    {
      Mc_Nuvihintbubble_stp1: {
        wantSwing: [
          { show: 'Bitmap3', at: [44, -165], scale: [0.6, 0.4] },
          { show: '_2', at: [22, -60], scale: 0.42 },
          { show: 'Bitmap3', at: [94, -143], scale: [0.6, 0.4] },
        ],
        backPosition: besideTheSwing,
        backPosition1: besideTheSwing,
        wantSkkiping: [{ show: 'skipingonfloordragobj', at: [66, -51], scale: 1.08 }],
        wantKite: [{ show: 'kitedrag', at: [62, -48], scale: 0.95 }],
        wantRabKite: [{ show: 'Bitmap14_1', at: [24, -87], scale: 0.6 }],
        clickMeFrRub: [{ show: 'Babystndstp1_eyes_rubbingcopy', held: 0, at: [64, -36], scale: 0.28, skew: [0, 180] }],
        wantClkdFrDialog: [{ show: 'Bitmap42', at: [14, -91], scale: 0.58 }],
        momClick: [{ show: 'Bitmap43', at: [26, -90], scale: 0.76 }],
      },
    } satisfies Record<string, Wants>,
    wantPicture,
  ),
}
