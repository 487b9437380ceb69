// The girl in the garden, seen three-quarters, as she talks: to the rabbit, to Mom, and of her sore eyes.
import type { Layer, Library, SymbolRecord } from '../../stage/symbol'
import { call, play } from '../../stage/verbs'
import { records } from '../families'
import { speechBox } from '../speech_boxes/boxes'
import { breath, girl, type Look, type Moves, moves, posed } from './three_quarter_rig'

interface Talk extends Look {
  /** Frames on which she has crouched, turned to the other one, turns back, and stands again. */
  frames: readonly [crouched: number, turned: number, back: number, end: number]
  dips: Moves['face']
  turns: Moves['face']
  voice: readonly [sound: string, handle?: string]
  lips: { show: string; on: readonly [first: number, last: number] }
  box: { line: number; scale: number; at: readonly [number, number]; last: number }
  done: string
}

/** Her far hand goes up, open, and the other arm swings back. */
const speaking: Moves = {
  farUpperArm: { at: [-37.6, 32.6], skew: [27, 21.4] },
  farForearm: { at: [-51.8, 71.6], skew: [80.6, -98.6], pivot: [-1.8, -25.6] },
  farHand: { held: 5, at: [-85.3, 80], skew: [70.1, -109.9] },
  body: { at: [15.1, 128.3], skew: [-16.5, -179.4] },
  dress: { at: [0.9, 111.4], skew: [-1.4, -1.9] },
  nearUpperArm: { at: [28.9, 27], skew: [-26.6, 153.4] },
  nearForearm: { at: [56.2, 66.4], skew: [-10.3, -189.5] },
  nearHand: { at: [58.8, 111.3], skew: [-0.5, -180.5] },
}

const talk = ({ frames: [crouched, turned, back, end], dips, turns, voice, lips, box, done, ...look }: Talk): SymbolRecord => {
  const her = girl({ ...look, holds: { farHand: { at: [-82.4, 113.7], pivot: [0, 0] } } })
  const facing = { ...speaking, face: turns }
  const layers = moves(her, { [crouched]: { ...breath(her, -1.2), face: dips }, [turned]: facing, [back]: facing, [end]: {} })

  // The hand is seen open only while it is up.
  const hand = layers[Object.keys(her).indexOf('farHand')]!
  const handKeys = {
    ...hand.keys,
    [crouched + 3]: { at: [-104.1, 97.4], skew: [35.1, -145.2] },
    [crouched + 4]: { held: 5, at: [-84.5, 93.1], skew: [43.8, -136.4] },
    [back + 4]: { at: [-78.3, 96.4], skew: [38.8, -141.2] },
    [back + 5]: { held: 8, at: [-97.2, 99.5], skew: [38.7, -141.3] },
  } satisfies Layer['keys']

  const [first, last] = lips.on
  return {
    frames: end + 1,
    layers: [
      ...layers.map((layer): Layer => {
        if (layer === hand) return { ...hand, keys: handKeys }
        return layer.show === 'leaps34' ? { ...layer, on: [[0, first - 1], [last + 1]] } : layer
      }),
      { ...posed(her, facing).mouth, held: undefined, follow: 0, ...lips },
      speechBox({
        box: 'texbnuviSTEP1',
        line: box.line,
        frames: [crouched + 1, turned, back, box.last],
        from: [-111.4, -100.1],
        to: box.at,
        scale: box.scale,
      }),
    ],
    scripts: { [turned]: play(...voice), [end]: call(done) },
  }
}

const toMom = { mouth: 3, dusty: true, dips: { at: [-7.6, -69.6], turn: -3.1 }, turns: { at: [-4.4, -72.4], turn: 2.8 } } as const

export const threeQuarterTalks: Library = records<Talk>(
  {
    Babystndstp1_talkwithbunny: {
      eyes: ['Eyeblin_Look_at_Bunny_03', 'Eyeblin_Look_at_Bunny_3'],
      frames: [5, 12, 70, 77],
      dips: { at: [-8.4, -71.6], turn: -2.7 },
      turns: { at: [-13.9, -73.6], turn: -2.9 },
      voice: ['HiBunnyletsflythekite'],
      lips: { show: 'leaps34lipsing', on: [12, 69] },
      box: { line: 6, scale: 1.9, at: [-13.2, -190.6], last: 75 },
      done: 'kiteTalkDone',
    },
    Babystndstp1_d2: {
      ...toMom,
      eyes: ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red'],
      frames: [6, 13, 51, 58],
      voice: ['CallMomSound', 'momcallSND'],
      lips: { show: 'leaps34sad_lipsing', on: [16, 46] },
      box: { line: 1, scale: 1.7, at: [-32.2, -191.4], last: 57 },
      done: 'momCallDone',
    },
    Babystndstp1_d3: {
      ...toMom,
      eyes: ['Eyebkinkwatchtense_red_look_atmom', 'Eyeblinkwacthtense1_red_look_atmom'],
      frames: [5, 12, 87, 94],
      voice: ['Iamhavingirritationinmyeyes'],
      lips: { show: 'leaps34sad_lipsing', on: [15, 84] },
      box: { line: 2, scale: 1.9, at: [-24.4, -196.3], last: 92 },
      done: 'dueToTalkDone',
    },
  },
  talk,
)
