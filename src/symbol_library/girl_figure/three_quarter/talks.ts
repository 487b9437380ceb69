// The girl in the garden, seen three-quarters, as she talks: to the rabbit, to Mom, and of her sore eyes.
import type { VoiceId } from '../../../../sound/voices'
import type { Library, Placement, SymbolRecord } from '../../../stage/symbol'
import { call, play } from '../../../stage/verbs'
import { records } from '../../families'
import { speechBox } from '../../speech_boxes/boxes'
import { inMotion, type Move, moving } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { atHerSides, reach } from './arms'
import { breathe, girl, head, type Look, type Part } from './rig'

/**
 * What is not named here comes from Look and goes to girl unchanged. The four frames must ascend,
 * as in 5, 12, 70, 77.
 */
interface Talk extends Look {
  /** Frames on which she has crouched, turned to the other one, turns back, and stands again. */
  frames: readonly [crouched: number, turned: number, back: number, end: number]
  /**
   * Where her face is put at the crouched frame; the rest of her head follows it.
   */
  dips: Placement
  /**
   * Where her face is held from the turned frame to the back frame, while she speaks.
   */
  turns: Placement
  /**
   * Spread into play as it stands, while the sound alone also drives her lips.
   */
  voice: readonly [sound: VoiceId, handle?: string]
  /**
   * The box gets its last frame separately from the end of the talk. In the talks below it lies
   * one or two frames before the end, such as 75 of 77.
   */
  box: { line: number; scale: number; at: readonly [number, number]; last: number }
  /**
   * The name called on the end frame, once she stands again.
   */
  done: string
}

/** Her far hand goes up, open, and the other arm swings back. */
const speaking: Move<Part> = [
  reach('far', { shoulder: [-41, 39], elbow: [-59, 72], wrist: [-95, 76], hand: 'open', fingers: 106 }),
  { body: { at: [15.1, 128.3], skew: [-16.5, -179.4] }, dress: { at: [0.9, 111.4], skew: [-1.4, -1.9] } },
  reach('near', { shoulder: [35, 35], elbow: [56, 75], wrist: [62, 119], hand: 'nearRelaxed', fingers: 0 }),
]

/** The same hand still down, but open already. */
const opening = reach('far', { ...atHerSides.far, hand: 'open', fingers: 30 }).farHand

/**
 * Frames count from 0, so an end of 77 makes a clip of 78 frames.
 */
const talk = ({ frames: [crouched, turned, back, end], dips, turns, voice, box, done, ...look }: Talk): SymbolRecord => {
  const her = girl(look)
  const facing = [speaking, head(turns)]
  // Facing stands at both turned and back, so she keeps the pose between them. The empty move at
  // the end brings her back to the stance that girl gave her.
  const body = inMotion(her, { [crouched]: [breathe(-1.2), head(dips)], [turned]: facing, [back]: facing, [end]: [] })
  // The far hand changes its picture, so it needs keys of its own, spread last to override those
  // of the body. At crouched it jumps to the open hand, still lowered. The key at end - 1 brings
  // that open hand down again, so that on the end frame only the picture has to change back.
  const handKeys = {
    ...body.farHand.keys,
    [crouched]: { ...opening, jump: true },
    [end - 1]: opening,
    [end]: { ...her.farHand, jump: true },
  } as const

  // The lips get the same sound and the same frame as the script that plays the voice; if one
  // moves without the other, mouth and words drift apart.
  const lips = talkingMouth(look.mouth === 'sad' ? 'leaps34sad_lipsing' : 'leaps34lipsing', voice[0], turned)
  return {
    frames: end + 1,
    layers: [
      ...moving({ ...body, farHand: { ...body.farHand, keys: handKeys } }, {}, { mouth: lips }),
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

/**
 * Shared by Babystndstp1_d2 and Babystndstp1_d3. Without as const, 'sad' would widen to string and
 * no longer fit a Look.
 */
const toMom = { mouth: 'sad', dusty: true, dips: { at: [-7.6, -69.6], turn: -3.1 }, turns: { at: [-4.4, -72.4], turn: 2.8 } } as const

/**
 * Every talk takes 7 frames to turn and 7 to turn back; the time between is fitted to the talk,
 * 58, 38 and 75 frames.
 */
export const threeQuarterTalks: Library = records<Talk>(
  {
    Babystndstp1_talkwithbunny: {
      eyes: ['Eyeblin_Look_at_Bunny_03', 'Eyeblin_Look_at_Bunny_3'],
      frames: [5, 12, 70, 77],
      dips: { at: [-8.4, -71.6], turn: -2.7 },
      turns: { at: [-13.9, -73.6], turn: -2.9 },
      voice: ['HiBunnyletsflythekite'],
      box: { line: 6, scale: 1.9, at: [-13.2, -190.6], last: 75 },
      done: 'kiteTalkDone',
    },
    Babystndstp1_d2: {
      ...toMom,
      eyes: ['Eyebkinkwatchtense_red', 'Eyeblinkwacthtense1_red'],
      frames: [6, 13, 51, 58],
      voice: ['CallMomSound', 'momcallSND'],
      box: { line: 1, scale: 1.7, at: [-32.2, -191.4], last: 57 },
      done: 'momCallDone',
    },
    Babystndstp1_d3: {
      ...toMom,
      eyes: ['Eyebkinkwatchtense_red_look_atmom', 'Eyeblinkwacthtense1_red_look_atmom'],
      frames: [5, 12, 87, 94],
      voice: ['Iamhavingirritationinmyeyes'],
      box: { line: 2, scale: 1.9, at: [-24.4, -196.3], last: 92 },
      done: 'dueToTalkDone',
    },
  },
  talk,
)
