// The Doctor says a line: he turns to his listener, lifts his hand, talks, and comes back to rest. The last frame tells the game.
import type { VoiceId } from '../../../sound/voices'
import type { Layer, Library, SymbolRecord } from '../../stage/symbol'
import { call, play, stop, stopSound } from '../../stage/verbs'
import { onDemand, records } from '../families'
import { type Speech, speechBox } from '../speech_boxes/boxes'
import { endOfLine, talkingMouth } from '../talking_mouth'
import { acting, type Posture, type Postures, rigs, withFace } from './rig'
import { hands } from './sheets'

/** Where his box stands. The girl sits in front of it, so beside her it keeps above her hair. */
export const boxPlaces = {
  atDesk: { from: [85, -200], to: [140, -200], scale: 1.6, mirrored: true },
  besideChair: { from: [80, -238], to: [103, -238], scale: 0.95, mirrored: true },
  // The eye machine takes all the room beside his head. The box hangs to the left, so that its tail points up to his mouth.
  underChin: { from: [0, -140], to: [0, -132], scale: 0.95, mirrored: true },
} as const satisfies Record<string, Partial<Speech>>

interface Line {
  line: number
  /** The voice starts when the box is full. */
  frames: Speech['frames']
  voice: readonly [sound: VoiceId, handle?: string]
}

interface Talk {
  frames: number
  /** The box of the eye tests, beside the chair, if left out. */
  box?: Speech['box']
  place?: keyof typeof boxPlaces
  says: readonly Line[]
  callback: string
  serious?: true
  rig?: keyof typeof rigs
  eyes?: string
  gesture?: Gesture
  /** What he does meanwhile, if he does not talk with his hand. */
  does?: Postures
  /** Instead of a box. */
  caption?: (line: Line) => Layer
}

/** His hand is up, and stresses a word. */
type Gesture = readonly [handUp: Posture, stressing: Posture]

const withNearHand: Gesture = [
  { lean: 1.5, nod: 3, near: [-18, -160, -140], nearHand: hands.nearOpen },
  { lean: 1.5, nod: 5.5, near: [-20, -148, -124], nearHand: hands.nearOpen },
]
/** Beside the chair the other hand would be hidden. */
const withFarHand: Gesture = [
  { lean: 0.5, nod: 1, far: [18, 158, 138], farHand: hands.farOpen },
  { lean: 0.5, nod: 3.5, far: [20, 146, 122], farHand: hands.farOpen },
]

/** Where a number is asked for, open fingers would be counted. */
const atHisGlasses: Gesture = [
  { lean: 0.5, nod: 1, far: [100, -148, -132, 0.84], farHand: hands.holding },
  { lean: 0.5, nod: 3.5, far: [102, -148, -130, 0.86], farHand: hands.holding },
]

/** Head and hand beat time to his words, about this many frames each way. */
const beat = 9

function beatingTime([handUp, stressing]: Gesture, says: readonly Line[], last: number) {
  const postures: Record<number, Posture> = { [says.at(-1)!.frames[2]]: handUp, [last]: {} }
  for (const { frames, voice } of says) {
    const [first, end] = [frames[1], endOfLine(voice[0], frames[1])]
    const beats = 2 * Math.round((end - first) / (2 * beat))
    for (let i = 0; i <= beats; i++) postures[first + Math.round((i * (end - first)) / beats)] = i % 2 ? stressing : handUp
  }
  return postures
}

/** He writes line after line until this frame: his pen wiggles along the pad and goes back, and his head follows it. */
export function penStrokes(last: number): Postures {
  const [lineTakes, wiggle, goingBack] = [32, 4, 8]
  const [upperArm, forearm, hand] = rigs.writing.rest.far
  const postures: Record<number, Posture> = { [last]: {} }
  for (let frame = 0; frame <= last - goingBack; frame += wiggle) {
    const along = (frame % lineTakes) / (lineTakes - goingBack)
    const up = (frame / wiggle) % 2
    if (along <= 1) postures[frame] = { nod: 2.5 * along, far: [upperArm + 14 * along, forearm + 2 * along - 3 * up, hand - 12 * up] }
  }
  return postures
}

const fading = ({ line, frames: [shown, full, until, gone] }: Line): Layer => ({
  show: 'doctor_text',
  held: line,
  on: [shown, gone],
  at: [-4, -376],
  alpha: 0,
  keys: { [full]: { alpha: 1 }, [until]: {}, [gone]: { alpha: 0 } },
})

function talk({ frames, says, callback, serious, does, caption, ...row }: Talk): SymbolRecord {
  const { box = 'texbdoctorstp_3', place = 'besideChair', rig = 'standing', eyes = 'doc_eye_look_nuvi' } = row
  const { gesture = place === 'atDesk' ? withNearHand : withFarHand } = row
  const last = frames - 1
  const him = withFace(rigs[rig], { eyes })
  const lips = says.map(({ voice, frames }) =>
    talkingMouth(serious ? 'doctormouth_lipsingcopy' : 'doctormouth_lipsing', voice[0], frames[1]),
  )
  const scripts = {
    0: says.flatMap(({ voice: [, handle] }) => (handle ? stopSound(handle) : [])),
    ...Object.fromEntries(says.map(({ frames: [, full], voice: [sound, handle] }) => [full, play(sound, handle)])),
    [last]: [stop, call(callback)],
  }
  return onDemand({ frames, scripts }, () => [
    ...acting(him, does ?? beatingTime(gesture, says, last), { mouth: Object.assign({}, ...lips) }),
    ...says.map(caption ?? (({ line, frames }) => speechBox({ box, line, frames, ...boxPlaces[place] }))),
  ])
}

const greeting: Posture = { lean: 2.7, nod: 6.2 }
const putsPadDown: Posture = { ...rigs.standing.rest, nod: -3, far: [40, 48, 55], padAway: 1 }

export const doctorTalks: Library = records<Talk>(
  {
    doctor_sayhi: {
      frames: 38,
      place: 'atDesk',
      says: [{ line: 19, frames: [0, 6, 31, 37], voice: ['Hidoctor'] }],
      callback: 'hiToMomDone',
      rig: 'writing',
      eyes: 'doc_eye_look_atmom',
      does: { 6: greeting, 18: greeting, 22: {}, 30: putsPadDown, 31: putsPadDown, 37: { ...rigs.standing.rest, padAway: 1 } },
    },
    doctor_d1telme: {
      frames: 71,
      box: 'texbdoctor',
      place: 'atDesk',
      says: [{ line: 5, frames: [4, 11, 60, 66], voice: ['Givemetheprescription'] }],
      callback: 'tellMeTalkDone',
    },
    doctor_d1: {
      frames: 89,
      box: 'texbdoctor',
      place: 'atDesk',
      says: [{ line: 0, frames: [4, 11, 78, 84], voice: ['Letmecheckyoureyes'] }],
      callback: 'callNuviDone',
    },
    doctor_d3: {
      frames: 157,
      box: 'texbdoctor',
      says: [
        { line: 2, frames: [4, 10, 75, 81], voice: ['Nuvihasinfectioninhereyes'] },
        { line: 3, frames: [82, 88, 146, 152], voice: ['Sheneedsanurgent'] },
      ],
      callback: 'longTalkDone',
      serious: true,
    },
    doctor_d4: {
      frames: 136,
      says: [
        {
          line: 0,
          frames: [4, 10, 128, 134],
          voice: ['CheckupNtPainFull', 'CheckupNtPainFullSND'],
        },
      ],
      callback: 'okNuviDone',
    },

    doctor_d4before: {
      frames: 80,
      says: [{ line: 15, frames: [1, 7, 72, 78], voice: ['Letmepoureyedrop', 'LetmepoureyedropSND'] }],
      callback: 'bfrPlayGameTalkDone',
    },
    doctor_d4anothereye: {
      frames: 78,
      says: [{ line: 14, frames: [4, 10, 69, 75], voice: ['Checkyouranothereye', 'anotherEyeTalkSND'] }],
      callback: 'anotherEyeTalkDone',
    },
    doctor_d5: {
      frames: 78,
      place: 'underChin',
      says: [
        {
          line: 1,
          frames: [3, 10, 69, 75],
          voice: ['Closeyourrighteye', 'closeRightEyeTalkSND'],
        },
      ],
      callback: 'rightEyesTalkDone',
    },
    doctor_d8: {
      frames: 92,
      place: 'underChin',
      says: [
        {
          line: 4,
          frames: [3, 10, 84, 90],
          voice: ['Nuvicloseyourlefteye', 'closeLeftEyeTalkSND'],
        },
      ],
      callback: 'leftEyesTalkDone',
    },
    doctor_d6: {
      frames: 73,
      says: [{ line: 2, frames: [3, 10, 64, 70], voice: ['Whatdidyousee', 'watUSeeInSND'] }],
      callback: 'watSeeDone',
    },
    doctor_d7: {
      frames: 59,
      says: [{ line: 3, frames: [3, 10, 50, 56], voice: ['Gooddoc', 'GooddocSND'] }],
      callback: 'wowSayDone',
    },
    doctor_d9: {
      frames: 78,
      says: [
        {
          line: 5,
          frames: [4, 10, 70, 76],
          voice: ['Seetestwasnt', 'wantPainFull'],
        },
      ],
      callback: 'clearTalkDone',
    },
    doctor_d10: {
      frames: 78,
      says: [{ line: 6, frames: [0, 6, 70, 76], voice: ['TellmeCount', 'tellCountDocSND'] }],
      callback: 'fingerTalkDone',
      gesture: atHisGlasses,
    },
    doctor_d10fruitcolortalk: {
      frames: 81,
      says: [{ line: 16, frames: [0, 6, 73, 79], voice: ['Coloroffruits', 'ColoroffruitsSND'] }],
      callback: 'fruitColorDone',
    },
    doctor_d10fruitcolorguesscolornum: {
      frames: 68,
      says: [{ line: 17, frames: [0, 6, 60, 66], voice: ['TrytoreadNo', 'TrytoreadNo'] }],
      callback: 'guessNumDone',
      gesture: atHisGlasses,
    },
    doctor_d12: {
      frames: 73,
      says: [{ line: 0, frames: [1, 8, 64, 71], voice: ['Nameshape', 'nameshapeSND'] }],
      callback: 'guessTalkDone',
      caption: fading,
    },
    doctor_d14: {
      frames: 65,
      says: [{ line: 8, frames: [0, 6, 57, 63], voice: ['WellDoneNuvi', 'wellDayDocsay'] }],
      callback: 'wellDoneSayDone',
    },
    doctor_d15: {
      frames: 67,
      says: [{ line: 9, frames: [2, 8, 59, 65], voice: ['Youreyesightisnormal', 'urSightNormalSaySND'] }],
      callback: 'eyeNormalDone',
    },
    doctor_d16: {
      frames: 144,
      says: [
        {
          line: 10,
          frames: [3, 10, 136, 142],
          voice: ['Taketheseprecaution'],
        },
      ],
      callback: 'wriringAnimDone',
      rig: 'writing',
      eyes: 'doc_eye_01_look_pad',
      // In the poses before and after this one the hand with the pen is down.
      does: { ...penStrokes(134), 0: rigs.withPad.rest, 143: rigs.withPad.rest },
    },
    doctor_d17: {
      frames: 200,
      says: [
        { line: 12, frames: [4, 10, 103, 109], voice: ['glassesTalk', 'glassesTalkSND'] },
        { line: 13, frames: [110, 116, 192, 198], voice: ['Pourantibiotic'] },
      ],
      callback: 'precationTalkDone',
    },
  },
  talk,
)
