// Level 2, the bathroom.
import { untoldRoom } from '../untold_room'

export const scene = {
  Step2: untoldRoom(
    { show: 'bathroom_apk_bg', at: [-8, -5], scale: 1.02 },
    { show: 'BN_Laughstep1', at: [414, 240] },
    { show: '_49', at: [-74, 298], scale: 0.533 },
  ),
}
