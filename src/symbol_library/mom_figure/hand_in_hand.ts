// The girl comes to Mom, who takes her by the hand, turns round with her, and leads her to the house.
import { type Layer, type Library, mirrored, type SymbolRecord } from '../../stage/symbol'
import { stop } from '../../stage/verbs'
import { ledByTheHand } from '../girl_figure/three_quarter/moods'
import { girl } from '../girl_figure/three_quarter/rig'
import { moving } from '../stances'
import { walker } from '../walking'
import { mom } from './moods'
import { byDay, rigs } from './rigs'

function momFromBehind(): SymbolRecord {
  const { hair, face, eyes, mouth, ...body } = mom(rigs.standing, { eyes: 'mom_eye_01', holds: byDay.farArm(2) })
  const dress: Layer = { ...body.dress, show: 'momDressBehind', scale: 0.45, pivot: [104, 160] }
  const legs: Layer = { ...body.legs, show: 'momLegsWalkingByDay', follow: 0 }
  return { frames: 14, layers: moving({ ...body, legs, dress, hair }, { 3: byDay.nearArm(8), 10: byDay.nearArm(-8), 13: [] }) }
}

function girlFromBehind(): SymbolRecord {
  const { hair, face, eyes, leftEye, rightEye, mouth, ...body } = girl({ holds: ledByTheHand })
  const dress: Layer = { ...body.dress, show: 'nuviShirtBehind', scale: [0.78, 0.756], pivot: [68, 122] }
  const legs: Layer = { ...body.legs, show: 'nvi34legWalking', follow: 0, skew: mirrored }
  return { frames: 14, layers: [...moving({ ...body, legs, dress }), { show: 'girlsHeadBehind', at: [-3, -78] }] }
}

const bunch: Layer = { show: 'hair_bow', at: [70, -38], pivot: [-10, 19], scale: 1.2, turn: 22 }

/** The two, placed from the point on the ground between them. */
const pair = (mom: Layer, girl: Layer): readonly Layer[] => [
  { ...mom, at: [55, -237], skew: mirrored },
  { ...girl, at: [-56, -131.4], scale: 0.566, skew: mirrored },
]

/** The frames on which they join hands, are seen from behind, set off, and arrive. */
const [joined, turned, leave, arrive] = [12, 17, 21, 35]

/** As large as they stood on the lawn, and where. */
const onTheLawn = { at: [-84, 291], scale: 1.7 } as const
const besideThePointer = { at: [120, 190], scale: 1.113 } as const

export const handInHand: Library = {
  momFromBehind: momFromBehind(),
  girlFromBehind: girlFromBehind(),
  girlsHeadBehind: {
    layers: [{ show: 'nuviHeadBehind', at: [-95, -94], scale: 0.5 }, bunch, { ...bunch, at: [-70, -38], scale: [-1.2, 1.2], turn: -22 }],
  },
  handInHand: { layers: pair({ show: 'Mom_szcdzxscxzcxDrag' }, { show: 'Babystndstpdrag' }) },
  handInHandBehind: { frames: 14, layers: pair({ show: 'momFromBehind', follow: 0 }, { show: 'girlFromBehind', follow: 0 }) },

  momTakesHerHand: {
    frames: arrive + 1,
    layers: [
      ...walker({
        show: 'girlWalkingToMom',
        mirrored: true,
        way: { 0: { at: [-372, 83.7], scale: 0.962 }, [joined]: { at: [-179, 68], scale: 0.962, steps: 3 } },
        feet: [0, 228],
        shadow: 1.6,
        on: [0, joined - 1],
      }),
      { show: 'fqafaf', at: [4, 291], scale: 1.7, on: [0, joined - 1] },
      { show: 'Mom_tensecopy', at: [9.7, -111.5], scale: 1.7, skew: mirrored, on: [0, joined - 1] },
      { show: 'fqafaf', at: onTheLawn.at, scale: 1.6 * onTheLawn.scale, on: [joined, leave - 1] },
      // They turn round as a card does: the pair grows narrower, and then wider again from behind.
      {
        show: 'handInHand',
        name: 'pair',
        ...onTheLawn,
        on: [joined, turned - 1],
        keys: { [joined + 1]: {}, [turned]: { scale: [1, 1.7] } },
      },
      {
        show: 'handInHandBehind',
        name: 'pair',
        held: 0,
        ...onTheLawn,
        scale: [1, 1.7],
        on: [turned, leave - 1],
        keys: { [leave - 1]: { scale: 1.7 } },
      },
      ...walker({
        show: 'handInHandBehind',
        way: { [leave]: onTheLawn, [arrive]: { ...besideThePointer, steps: 2 } },
        feet: [0, 0],
        shadow: 1.6,
        on: [leave, arrive - 1],
        name: 'pair',
      }),
      { show: 'fqafaf', on: [arrive], at: besideThePointer.at, scale: 1.6 * besideThePointer.scale },
      { show: 'handInHandBehind', name: 'pair', held: 0, on: [arrive], ...besideThePointer },
    ],
    scripts: { [arrive]: stop },
  },
}
