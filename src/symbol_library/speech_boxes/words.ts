// What stands in the speech boxes: a box holds the lines of one speaker, each on a frame of its own.
import { wordsOf } from '../../../sound/voices'

/** What is heard is written in the same words. Some of Mom's lines are only read. */
export const spokenWords: Readonly<Record<string, Readonly<Record<number, string>>>> = {
  texbmom1: {
    0: wordsOf.OhYouneedtorinseyoureyes,
    1: "Let's go to\nthe doctor.",
    2: wordsOf.Nuvirinseyoureyesproperly,
    3: wordsOf.Youreyesarestillred,
  },
  texbmom3: {
    0: 'Hi, Doctor!\nThis is my Nuvi.',
    1: 'Dust went into\nher eyes\nand they itch.',
    2: 'She rubs them\nall day.\nPlease help her.',
    3: wordsOf.Momok,
    9: wordsOf.MomHi,
  },
  texbmom4: {
    0: wordsOf.DontwatchTV,
    1: wordsOf.Dontplayvideogame,
    2: wordsOf.Goodmom,
    3: wordsOf.GoodNightSweetie,
  },
  texbdoctor: {
    0: wordsOf.Letmecheckyoureyes,
    1: wordsOf.Dontrubyoureyes,
    2: wordsOf.Nuvihasinfectioninhereyes,
    3: wordsOf.Sheneedsanurgent,
    5: wordsOf.Givemetheprescription,
  },
  texbdoctorstp_3: {
    0: wordsOf.CheckupNtPainFull,
    1: wordsOf.Closeyourrighteye,
    2: wordsOf.Whatdidyousee,
    3: wordsOf.Gooddoc,
    4: wordsOf.Nuvicloseyourlefteye,
    5: wordsOf.Seetestwasnt,
    6: wordsOf.TellmeCount,
    8: wordsOf.WellDoneNuvi,
    9: wordsOf.Youreyesightisnormal,
    10: wordsOf.Taketheseprecaution,
    12: wordsOf.glassesTalk,
    13: wordsOf.Pourantibiotic,
    14: wordsOf.Checkyouranothereye,
    15: wordsOf.Letmepoureyedrop,
    16: wordsOf.Coloroffruits,
    17: wordsOf.TrytoreadNo,
    19: wordsOf.Hidoctor,
  },
  texbnuviSTEP1: {
    1: wordsOf.CallMomSound,
    2: wordsOf.Iamhavingirritationinmyeyes,
    3: wordsOf.NuviTalk,
    4: wordsOf.OkSound,
    5: wordsOf.IhaveclearedTest,
    6: wordsOf.HiBunnyletsflythekite,
  },
  texbnuviSTEP4: {
    0: wordsOf.OkSound,
    1: wordsOf.GoodNight,
    2: wordsOf.HurrayMyitchyeyesarehealed,
    3: wordsOf.NowIdontwearglasses,
  },
  texbnuviSTEP3: {
    0: wordsOf.Beach,
    1: wordsOf.OkSound,
    3: wordsOf.Backyard,
    4: wordsOf.NuviHurray,
  },
  texbnuvi: {
    0: wordsOf.WontTreatment,
  },
}

/** The boxes of these lines hang below their tail. */
export const hangingLines: Readonly<Record<string, readonly number[]>> = { texbdoctorstp_3: [1, 4] }
