// The Doctor's irises and lids, both eyes in each symbol. No pose shows them: his eyes are put together by `blink`.
// They are only names for parts of eyes, kept as the cheapest rows there are.
import type { Layer, Library } from '../../stage/symbol'
import type { Eye } from '../blink'
import { bothEyes } from '../doctor_figure/eyes'
import { records } from '../families'

const eyes = Object.values(bothEyes({}))

export const doctorEyePieces: Library = records<(eye: Eye) => Layer>(
  {
    Symbol96: ({ inside }) => inside[0]!,
    Symbol97: ({ lids }) => lids.open!,
    Symbol98: ({ lids }) => lids.half!,
    Symbol99: ({ lids }) => lids.slit!,
    Symbol100: ({ lids }) => lids.closed!,
  },
  part => ({ layers: eyes.map(part) }),
)
