// Level 3, the clinic.
import { untoldRoom } from '../untold_room'

export const scene = {
  Step3: untoldRoom(
    { show: 'level_info_2', at: [406.1, 214.1] },
    { show: 'shdw', at: [400, 390], scale: 1.6 },
    { show: 'BN_Laughstep1', at: [400, 205], scale: 0.76 },
  ),
}
