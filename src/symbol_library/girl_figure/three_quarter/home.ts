// The girl at home, sitting on her bed in her goggles: she watches television, plays her video game, listens to Mom and prays.
import type { Layer, Library, SymbolRecord } from '../../../stage/symbol'
import { call, play, stop, stopSound } from '../../../stage/verbs'
import { onDemand, records, secondNames } from '../../families'
import { type Speech, speechBox } from '../../speech_boxes/boxes'
import { type Move, moving, stretch, sway } from '../../stances'
import { talkingMouth } from '../../talking_mouth'
import { herFigure, inGoggles } from '../figure'
import { acting, inTurn, type Posture } from './acting'
import { atHerSides, inHerLap, reach } from './arms'
import { clap, clapping } from './moods'
import { breathe, girl, head, type Look, nod, type Part } from './rig'

/**
 * The look is spread last, so an outfit given in it would win over seatedAtHome.
 */
const seated = (look: Look) => girl({ outfit: 'seatedAtHome', ...look })

const withRemote = reach('far', { elbow: [-48, 75], wrist: [-72, 104], hand: 'withRemote', fingers: 8 })
/**
 * Both the waiting clips with the game and the end of her spoken OK use this hold, so the game
 * lies at the same spot when one follows the other.
 */
const gameOnHerLap = reach('near', { elbow: [56, 78], wrist: [32, 114], hand: 'withGame', fingers: 52 })
const withGame: Look = { holds: gameOnHerLap }

/** She steers with the whole game: one hand goes down by so much, the other up. */
const steer = (by: number): Move<Part> => [
  reach('near', { elbow: [54, 77], wrist: [18, 94 + by], hand: 'withGame', fingers: 64 + 1.3 * by }),
  reach('far', { elbow: [-70, 64], wrist: [-78, 90 - by], hand: 'besideGame', fingers: -62 + 1.3 * by, painted: true }),
]
/**
 * The middle of the steering, from which the playing clip swings to either side. With steer(10)
 * her near wrist goes from 94 to 104 and its fingers from 64 to 77, while her far wrist goes from
 * 90 to 80 and its fingers from -62 to -49; steer(-10) mirrors these steps.
 */
const playing: Look = { holds: steer(0), inFront: ['nearHand', 'farHand'] }

/**
 * Clips made for a single eye hold no goggles, so looks that use such a pair must ask for them
 * with goggles: true. Clips of both eyes, such as Bnvieyegoggles, have them drawn in already and
 * leave the flag out.
 */
const tense: Look = { eyes: ['Eyebkinkwatchtensered', 'Eyeblinkwacthtense1red'], goggles: true, mouth: 'sad' }
const sobbing: Look = { eyes: ['Eyebkinksobbingred', 'Eyeblinksobbing1red'], goggles: true, mouth: 'sad' }

const tilted = [breathe(1), nod(2.2)]

/**
 * Each motion is a length in frames and the pose swayed to. Because satisfies keeps the exact
 * keys, a misspelt motion in the table of waiting clips fails to compile.
 */
const motions = {
  tilts: [24, tilted],
  breathes: [25, [breathe(2), nod(1.2, [0, -2.2])]],
  heaves: [20, [breathe(4), nod(2.5, [0, -4.6]), stretch('mouth', 1, 0.85)]],
  bounces: [13, [breathe(2.7), nod(2.8, [0, -3])]],
  listens: [28, [breathe(1.2, ['farForearm', 'farHand', 'nearForearm', 'nearHand']), nod(-3.3)]],
  claps: [11, clap],
} satisfies Record<string, [frames: number, Move<Part>]>

/**
 * A waiting clip is a look plus the name of a motion, so one pose can be breathed, heaved or
 * tilted without being written again. Where looks are spread together, a later property wins: the
 * clapping girl takes her arms and mouth from clapping, and her red eyes and goggles are added
 * here.
 */
const waiting = records<Look & { motion: keyof typeof motions }>(
  {
    Babystndstp4normalLcopy: { motion: 'tilts', eyes: 'Bnvieyegoggles' },
    Babystndstp4tenseLcopy: { motion: 'breathes', ...tense },
    Babystndstp4sobLcopy: { motion: 'heaves', ...sobbing },
    Babystndstp4laughL: { motion: 'bounces', eyes: 'Bnvieyegoggles', mouth: 'laughing' },
    Babystndstp4clapL: { motion: 'claps', ...clapping, eyes: ['Eyebkink001red', 'Eyeblink002'], goggles: true },
    Babystndstp4normalLsayokcopyzxcxz: { motion: 'tilts', eyes: 'Bnvieyegoggleslooking_atmom' },

    Babystndstp4watchLwithremote: { motion: 'breathes', eyes: ['Eyebkinkwatchred', 'Eyeblinkwacth1red'], goggles: true, mouth: 'laughing' },
    Babystndstp4sobLwithremote: { motion: 'heaves', ...sobbing, holds: withRemote },

    Babystndstp4normall_with_game: { motion: 'tilts', ...withGame, eyes: 'Bnvieyegoggles' },
    Babystndstp4tenseL_with_game: { motion: 'breathes', ...withGame, ...tense },
    Babystndstp4sobL_with_game: { motion: 'breathes', ...withGame, ...sobbing },
    Babystndstp4normall_with_gamelookatmom: { motion: 'tilts', ...withGame, eyes: 'Bnvieyegoggleslooking_atmom' },
    Babystndstp4playing_gamelookatmom: { motion: 'listens', ...playing, eyes: 'BnvieyelookMOM' },
  },
  ({ motion, ...look }) => {
    // The motion is taken out first, so that just the look goes on to the figure. For
    // Babystndstp4sobL_with_game this gives the 25 frames of breathes, with the sobbing eyes and
    // the game on her lap.
    const [frames, move] = motions[motion]
    return sway(seated(look), frames, move)
  },
)

/** She points the remote at the television and presses it. */
function switching(): SymbolRecord {
  // Elbow and wrist are shared by the keys at 15 and 21, and her head is the same in both, so
  // between them just the hand turns, from 33 to 16: that is the press. The sound starts at frame
  // 14, one frame before the remote is fully raised.
  const aiming = { elbow: [-58, 72], wrist: [-92, 78], hand: 'withRemote' } as const
  const looksUp = head({ at: [-0.9, -73.5], turn: 1.9 })
  return {
    frames: 31,
    layers: moving(seated({ eyes: 'Bnvieyegoggles_look_tv', holds: withRemote }), {
      7: [head({ at: [-12, -70], turn: -6.2 }), reach('far', { elbow: [-48, 76], wrist: [-72, 107], hand: 'withRemote', fingers: 8 })],
      15: [looksUp, reach('far', { ...aiming, fingers: 33 })],
      21: [looksUp, reach('far', { ...aiming, fingers: 16 })],
      30: [],
    }),
    scripts: { 14: play('RemotPress'), 30: [stop, call('switchOnTvDone')] },
  }
}

/**
 * The far hand goes to her side but keeps the besideGame shape and the paint it has while
 * steering, so the arm can move there without a change of hand. No key follows this one in the OK
 * clip, so she ends with the game lowered.
 */
const lowersTheGame = [gameOnHerLap, reach('far', { ...atHerSides.far, hand: 'besideGame', painted: true })]

/** Her box stands before her face, clear of Mom, the television and the buttons above. */
const ok = (frames: Speech['frames']) => speechBox({ box: 'texbnuviSTEP4', line: 0, frames, from: [-94, -37], to: [-118, -43], scale: 1.4 })

/** She folds her hands, nods over her prayer, and puts them down again. */
function praying(): readonly Layer[] {
  // The arms cross the middle towards each other until the wrists are 13 apart, at -22 and -9,
  // with the hands flat and upright. The far hand is the painted one.
  const folded: Posture = {
    far: { elbow: [-54, 84], wrist: [-22, 64], hand: 'flat', fingers: 182, painted: true },
    near: { elbow: [36, 86], wrist: [-9, 66], hand: 'flat', fingers: 164 },
  }
  // The two postures differ in nothing but the nod of -4, so her hands stay folded while her head
  // moves, from frame 22 until 279.
  const nods = inTurn([40, 64, 90, 112, 138, 162, 186, 212, 236, 258], { ...folded, nod: -4 }, folded)
  // The keys are frame numbers, and an object lists such keys in rising order wherever the nods
  // are spread in. The last key, 298, must stay the last of the 299 frames declared where this
  // clip is registered; the empty posture there ends the prayer.
  const postures = { 8: inHerLap, 22: folded, ...nods, 279: folded, 291: inHerLap, 298: {} }
  // Bnvieye has no goggles of its own, so they are asked for here. Her eyes are held on one frame
  // and do not blink during the prayer.
  const her = seated({
    eyes: { show: 'Bnvieye', held: 7 },
    goggles: true,
    inFront: ['farForearm', 'farHand', 'nearForearm', 'nearHand'],
  })
  return acting(her, postures, { mouth: talkingMouth('leaps34lipsing', 'PrayerSound', 1) })
}

/**
 * Both spoken OKs stop okSND on frame 0, so that an earlier OK still sounding under that name is
 * cut before the new one. The key, the mouth, the sound and the second frame of the box agree, at
 * 11 in one and 14 in the other, and must be moved together. The prayer hands over its drawing as
 * a function, with its length and script stated beside it.
 */
const acts: Library = {
  Babystndstp4_tv_onoffcopy: switching(),
  Babystndstp4normalLsayok: {
    frames: 47,
    layers: [
      ...moving(
        seated({ eyes: 'Bnvieyegoggleslooking_atmom' }),
        { 11: tilted, 23: [], 34: tilted, 46: [] },
        { mouth: talkingMouth('leaps34lipsing', 'OkSound', 11) },
      ),
      ok([4, 11, 39, 46]),
    ],
    scripts: { 0: stopSound('okSND'), 11: play('OkSound'), 46: [stop, call('okTvSayDone')] },
  },
  Babystndstp4playing_game: {
    frames: 41,
    layers: moving(seated({ ...playing, eyes: 'Bnvieyelookdn', mouth: 'laughing' }), {
      10: [nod(3.5), steer(-10)],
      30: [nod(-6), steer(10)],
      40: [],
    }),
  },
  Babystndstp4OK: {
    frames: 42,
    layers: [
      ...moving(
        seated({ ...playing, eyes: 'BnvieyelookMOM' }),
        { 5: nod(-7.7), 14: lowersTheGame },
        { mouth: talkingMouth('leaps34lipsing', 'OkSound', 14) },
      ),
      ok([7, 14, 33, 40]),
    ],
    scripts: { 0: stopSound('okSND'), 14: play('OkSound', 'okSND'), 41: [stop, call('okSayDone')] },
  },
  Babystndstp4pray: onDemand({ frames: 299, scripts: { 298: [stop, call('prayerAnimDone')] } }, praying),
}

/**
 * The gesture with the remote serves both switchOnTv and switchOffTv through a second name, so
 * both end by calling switchOnTvDone. In the same way watch and watchTvHappy share one clip. The
 * moods are given as two sets, one without the game and one with it.
 */
export const threeQuarterHome: Library = {
  Mc_BabystndFstep_4: herFigure(
    {
      ExpNormalGog: 'Babystndstp4normalLcopy',
      ExpTenseGog: 'Babystndstp4tenseLcopy',
      ExpSobbingGog: 'Babystndstp4sobLcopy',
      laugh: 'Babystndstp4laughL',
      watch: 'Babystndstp4watchLcopy',
      clap: 'Babystndstp4clapL',
      switchOnTv: 'Babystndstp4_tv_onoff',
      switchOffTv: 'Babystndstp4_tv_onoffcopy',
      watch1Anim: 'Babystndstp4watching_tv',
      watchTvHappy: 'Babystndstp4watchLwithremote',
      playWithVGame: 'Babystndstp4playing_game',
      okSay: 'Babystndstp4OK',
      ExpNormalGame: 'Babystndstp4normall_with_game',
      ExpTenseGame: 'Babystndstp4tenseL_with_game',
      ExpSobbingGame: 'Babystndstp4sobL_with_game',
      prayerAnim: 'Babystndstp4pray',
      lookAtTvTalk: 'Babystndstp4normalLsayokcopyzxcxz',
      okTvSay: { show: 'Babystndstp4normalLsayok', name: 'okNuviTV' },
      lookAtMomNo: 'Babystndstp4playing_gamelookatmom',
    },
    {
      moods: [inGoggles, ['ExpNormalGame', 'ExpTenseGame', 'ExpSobbingGame']],
      behind: [{ show: 'nvishadow', at: [-11.9, 110] }],
    },
  ),
  ...waiting,
  ...acts,
  ...secondNames(waiting, { Babystndstp4watchLwithremote: ['Babystndstp4watchLcopy'] }),
  ...secondNames(acts, { Babystndstp4_tv_onoffcopy: ['Babystndstp4_tv_onoff'] }),
}
