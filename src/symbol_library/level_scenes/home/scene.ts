// Level 5, at home.
import { untoldRoom } from '../untold_room'

export const scene = {
  Step5: untoldRoom(
    { show: 'level_info_4', at: [406.1, 214], scale: 1.02 },
    { show: 'shdw', at: [500, 390], scale: 1.6 },
    { show: 'BN_Laughstep4', at: [500, 205], scale: 0.76 },
  ),
}
