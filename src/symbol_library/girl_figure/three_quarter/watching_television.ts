// The girl watches television: she sings along, claps when the singers do, forgets to shut her mouth, and laughs with Mom.
// All of it keeps time with the programme, level_scenes/home/programme.ts.
import type { Layer, Library } from '../../../stage/symbol'
import { onDemand } from '../../families'
import { song } from '../../level_scenes/home/programme'
import { acting, inTurn, type Posture, type Postures } from './acting'
import { type Arm, inHerLap } from './arms'
import { girl, mouths } from './rig'

const clapping = (apart: number): Posture => ({
  far: { elbow: [-58, 74], wrist: [-14 - 1.2 * apart, 52 - apart / 3], hand: 'open', fingers: 200 - apart, painted: true },
  near: { elbow: [56, 76], wrist: [6 + apart, 54 - apart / 3], hand: 'open', fingers: 155 + apart },
})

/** Twice, and her hands are back in time for the next line. */
const claps = (first: number, how: Posture = {}): Postures => {
  const [open, shut] = [
    { ...clapping(20), swing: 11, ...how },
    { ...clapping(0), swing: 11, ...how, nod: (how.nod ?? 0) + 3 },
  ]
  return { [first - 6]: open, [first]: shut, [first + 8]: open, [first + 15]: shut, [first + 17]: open }
}

const pointing: Arm = { elbow: [-70, 62], wrist: [-104, 44], hand: 'open', fingers: 118, painted: true }

const left: Posture = { lean: -3, nod: -3, bounce: 3, swing: 11 }
const right: Posture = { lean: 3, nod: 4, bounce: 3, swing: 11 }
const rapt: Posture = { lean: -7, nod: 2, ...inHerLap }
const laughing: Posture = { lean: 5, nod: 6, shake: 3, swing: 16, ...inHerLap }

const postures: Postures = {
  24: { nod: 2, bounce: 2, swing: 9 },
  68: { nod: -2, bounce: 3, swing: 11 },
  ...claps(90),
  135: left,
  150: right,
  165: left,
  180: right,
  ...claps(210),
  // The pig comes nearer and nearer. She misses the first clap.
  246: { bounce: 1, swing: 8 },
  272: rapt,
  324: { ...rapt, lean: -9 },
  337: { ...clapping(26), lean: 4, nod: 7 },
  345: clapping(0),
  352: clapping(20),
  372: left,
  // It turns head over heels.
  396: { lean: -4, swing: 11, ...inHerLap },
  408: laughing,
  420: laughing,
  431: { ...laughing, shake: 2, lean: 2, far: pointing },
  434: { ...laughing, shake: 1, lean: 2, far: pointing },
  ...claps(450, { nod: 3 }),
  // From here on the story may go on at any time, so she stays nearly at rest.
  ...inTurn([480, 495, 510, 525, 540, 555, 570, 585, 600], { nod: 3, bounce: 2, swing: 4 }, { nod: -3, bounce: 2, swing: 4 }),
}

function watching(): readonly Layer[] {
  const her = girl({
    outfit: 'onTheBedsEdge',
    eyes: 'Bnvieyegoggles_look_tv',
    mouth: 'laughing',
    inFront: ['farForearm', 'nearForearm', 'farHand', 'nearHand'],
  })
  const [laughs, agape, cheers] = [{ held: mouths.laughing }, { held: mouths.agape }, { held: mouths.cheering }]
  const atMom = { show: 'Bnvieyegoggleslooking_atmom' }
  return acting(her, postures, {
    mouth: { 262: agape, 339: laughs, 402: cheers, 474: laughs },
    eyes: { 428: atMom, 474: {}, 530: atMom, 575: {} },
  })
}

export const threeQuarterTelevision: Library = {
  Babystndstp4watching_tv: onDemand({ frames: song.frames, scripts: song.again }, watching),
}
