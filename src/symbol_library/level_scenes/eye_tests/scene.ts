// Level 4, the eye tests.
import { untoldRoom } from '../untold_room'

export const scene = {
  Step4: untoldRoom(
    { show: 'step_4_apk_bg', at: [-8, -14], scale: 1.02 },
    { show: '_88', at: [209, 60] },
    { show: 'BN_Laugh_redeye', at: [402, 225], scale: 0.8 },
  ),
}
