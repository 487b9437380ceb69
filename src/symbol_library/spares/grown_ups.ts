// Loose pieces of Mom and the Doctor, most of them lids, irises and brows. Their poses have eyes put together by `blink` instead.
import { type Layer, type Library, mirrored } from '../../stage/symbol'
import type { Eye } from '../blink'
import { bothEyes } from '../doctor_figure/eyes'
import { pieces, records, secondNames } from '../families'

/** Both of Mom's eyes: the far one stands beside the near one. */
const pairs = records<readonly [near: Layer, far: Layer]>(
  {
    Symbol95: [{ show: 'Symbol41' }, { show: 'Symbol49', at: [53.1, 1.4] }],
    Symbol113: [
      { show: 'Bitmap36', at: [40.8, 0], scale: [0.6, 0.478], skew: mirrored },
      { show: 'Bitmap36', at: [61, 2], scale: 0.478 },
    ],
    Symbol114: [{ show: 'Symbol45' }, { show: 'Symbol51', at: [59.1, 1] }],
    Symbol115: [{ show: 'Symbol46' }, { show: 'Symbol52', at: [57.1, 0.8] }],
    Symbol60: [{ show: 'Symbol47' }, { show: 'Symbol54', at: [57.6, 1.2] }],
    Symbol116: [{ show: 'Symbol47' }, { show: 'Symbol54', at: [57.6, 4.3], scale: [1, 0.907] }],
    Symbol117: [{ show: 'Symbol48' }, { show: 'Symbol55', at: [55.7, 1.4] }],
    Symbol118: [
      { show: '_00001', scale: 0.144 },
      { show: '_00001', at: [55, 2], scale: 0.139 },
    ],
    Symbol57: [
      { show: '_00001', at: [10, 10], scale: 0.144, turn: -103.5, pivot: [57.5, 57.5] },
      { show: '_00001', at: [63.4, 10.9], scale: 0.139, turn: -107.7, pivot: [57.5, 57.5] },
    ],
  },
  layers => ({ layers }),
)

const doctorsEyes = Object.values(bothEyes({}))

export const grownUps: Library = {
  ...pieces({
    // Mom's hair and neck.
    mom_hair_01copy: { show: '_0013', at: [-81.4, -99.7], scale: [0.425, 0.415], skew: [3, 1.2] },
    xzxz_1: { show: 'Bitmap180', at: [-16, -19], scale: 0.67 },
    momnesk: { show: 'xzxz_1', at: [-13.8, -1.5], turn: 2.5, pivot: [-14.6, 8.4] },

    // Her near eye, on the viewer's left.
    Symbol41: { show: 'IB', at: [0, 1], scale: 0.433, turn: -1.2 },
    Symbol42: { show: '_00001', at: [1.5, 0], scale: 0.144, turn: 5 },
    Symbol45: { show: 'M015', scale: 0.436 },
    Symbol46: { show: 'M0015', scale: 0.436 },
    Symbol47: { show: 'M00015', scale: 0.436 },
    Symbol48: { show: 'M000015', scale: [0.436, 0.438] },

    // The far eye is the same, mirrored and narrower.
    Symbol49: { show: 'IB', at: [37, 0.8], scale: [0.351, 0.433], skew: [1.2, -178.8] },
    Symbol50: { show: '_00001', scale: 0.139 },
    Symbol51: { show: 'M015', at: [40.6, 0.2], scale: [0.353, 0.436], skew: [0, -179.7] },
    Symbol52: { show: 'M0015', at: [44.2, 1.4], scale: [0.363, 0.415], skew: [3.8, -178.2] },
    Symbol54: { show: 'M00015', at: [42.5, 0.1], scale: [0.362, 0.41], skew: [0.7, -179.9] },
    Symbol55: { show: 'M000015', at: [42.2, 0], scale: [0.377, 0.421], skew: [0, 177.6] },

    // Both eyes, about the point between them.
    Symbol152: { show: 'Symbol114', at: [-49.8, -20.2] },
    Symbol153: { show: 'Symbol115', at: [-50.6, -19.7] },
    Symbol154: { show: 'Symbol60', at: [-50, -19.6] },
    Symbol155: { show: 'Symbol117', at: [-48.9, -20.5] },
    Symbol156: { show: 'Symbol118', at: [-35.4, -8.9] },
  }),
  ...pairs,
  ...secondNames(pairs, { Symbol95: ['Symbol56'], Symbol114: ['Symbol58'], Symbol115: ['Symbol59'], Symbol117: ['Symbol61'] }),

  ...records<(eye: Eye) => Layer>(
    {
      Symbol96: ({ inside }) => inside[0]!,
      Symbol97: ({ lids }) => lids.open!,
      Symbol98: ({ lids }) => lids.half!,
      Symbol99: ({ lids }) => lids.slit!,
      Symbol100: ({ lids }) => lids.closed!,
    },
    part => ({ layers: doctorsEyes.map(part) }),
  ),
}
