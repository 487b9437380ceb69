// The girl on her way to bed, and in it. Under the blanket only her head moves.
import { type Layer, type Library, rest } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { records } from '../../families'
import { speechBox } from '../../speech_boxes/boxes'
import { moving, sway } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { herFigure, inGoggles, place, shadow } from '../figure'
import { girl, type Look, nod } from './rig'

/** Seen from her feet her legs are short, and stay under the blanket. As she hops into bed, they are seen below her shirt. */
const lying = (look: Look) => girl({ outfit: 'inBed', holds: { legs: { at: [-11.8, 159.6], scale: [1, 0.7] } }, ...look })

const calm = records<[eyes: string, turn: number]>(
  {
    Babystndstp4normalLsleepinggoggles: ['Bnvieyegoggles', -2.6],
    Babystndstp4normalLsleeping: ['Bnvieyecopy2red', -4.3],
    Babystndstp4normalLlookmom1: ['Bnvieyelookmom1', -4.3],
  },
  ([eyes, turn]) => sway(lying({ eyes }), 27, nod(turn)),
)

const restless = records(
  {
    Babystndstp4TENSsleepinggoggles: 'BnvieyegogglesTENSred',
    Babystndstp4sob_sleepinggoggles: 'BnvieyegogglesSOBred',
    Babystndstp4TENSsleeping: 'BnvieyeTENSred',
    Babystndstp4sobsleeping: 'BnvieyeSOBred',
  },
  eyes => sway(lying({ eyes, mouth: 'sad' }), 23, nod(-2.4, [0, 3])),
)

/** The bed turns her; what is to be read is turned back. */
const level = { turn: -12 }

const asleep = sway(lying({ eyes: { show: 'Bnvieyelookmom1', held: 8 } }), 25, nod(0, [0.5, 2.6]))

/** Two letters rise from her, one after the other, and fade. */
function rising(show: string): Layer[] {
  const mark: Layer = { show, at: [0, 0], scale: 0.7 }
  const halfWay = { at: [6, -26], scale: 1 } as const
  const gone = { at: [16, -52], scale: 1.3, alpha: 0 } as const
  return [
    { ...mark, keys: { 25: halfWay, 49: gone } },
    { ...mark, ...halfWay, keys: { 24: gone, 25: { ...mark, alpha: 1, jump: true }, 49: rest } },
  ]
}

/** Standing on the floor she is nearer than on the bed. */
export const largerBesideTheBed = 1.216

export const threeQuarterBed: Library = {
  /** As the pointer carries her: standing to the bed, and from there to her pillow. */
  Mc_BabystndFstep_drag: {
    frames: 2,
    layers: [
      { show: 'girlBesideTheBed', on: [0, 0], scale: largerBesideTheBed },
      ...moving(girl({ outfit: 'carriedToBed', eyes: 'Bnvieyegoggles' })).map((part): Layer => ({ ...part, on: [1, 1] })),
    ],
    scripts: { 0: stop },
  },
  girlBesideTheBed: { layers: [shadow, { show: 'BN_Normalbagstep41', held: 0, ...place }] },

  Mc_BabystndFstep_4sleeping: herFigure(
    {
      ExpNormalGog: 'Babystndstp4normalLsleepinggoggles',
      ExpTenseGog: 'Babystndstp4TENSsleepinggoggles',
      ExpSobbingGog: 'Babystndstp4sob_sleepinggoggles',
      ExpNormalNG: 'Babystndstp4normalLsleeping',
      ExpTenseNG: 'Babystndstp4TENSsleeping',
      ExpSobbingNG: 'Babystndstp4sobsleeping',
      goodNightSay: 'Babystndstp4d4',
      lookAtMom1: 'Babystndstp4normalLlookmom1',
      sleepingAnim: 'Babystndstp4sleeping',
    },
    {
      moods: [inGoggles, ['ExpNormalNG', 'ExpTenseNG', 'ExpSobbingNG']],
    },
  ),
  ...calm,
  ...restless,

  /** She says good night, and shuts her eyes. */
  Babystndstp4d4: {
    frames: 37,
    layers: [
      ...moving(
        lying({ eyes: 'Bnvieyelookmom1' }),
        { 7: nod(-8), 31: nod(-8), 36: [] },
        { mouth: talkingMouth('leaps34lipsing', 'GoodNight', 7), eyes: { 31: { follow: 5 }, 34: { held: 8 } } },
      ),
      { ...speechBox({ box: 'texbnuviSTEP4', line: 1, frames: [1, 7, 29, 34], from: [-90, 0], to: [-134, 4], scale: 1.55 }), ...level },
    ],
    scripts: { 7: play('GoodNight'), 36: [stop, call('goodNightSayDone')] },
  },
  Babystndstp4sleeping: { ...asleep, layers: [...asleep.layers, { show: 'Symbol43', at: [-188, -149], scale: 2.2, ...level }] },
  Symbol43: { frames: 50, layers: [...rising('sleepGlow'), ...rising('Symbol44')] },
}
