// How the girl waits, seen from the front: in the garden, the bathroom, at the clinic and at home.
import type { Library, SymbolRecord } from '../../../stage/symbol'
import { call, stop } from '../../../stage/verbs'
import { records } from '../../families'
import { moving, stretch, sway } from '../../stances'
import { heartsAroundHer } from '../hearts'
import { breath, girl, type Look, nod, rise } from './rig'

/** The mouth goes with the mood, unless the row names one. */
const moods = {
  // No moves are given, so her body holds its pose. As in each mood here, the mouth stands before
  // the spread, so a mouth in the row wins; but a row with mouth explicitly undefined would lose
  // this one and get the calm mouth that girl falls back on.
  still: look => ({ layers: moving(girl({ mouth: 'sad', ...look })) }),
  // Up is negative, so rise(1) lifts all but her legs by 1, while the nod turns her head by 2.7
  // and shifts it 1 down.
  calm: look => sway(girl({ mouth: 'calm', ...look }), 25, [rise(1), nod(2.7, [0, 1])]),
  // The head does not turn here: the nod only shifts it 0.4 up.
  watching: look => sway(girl({ mouth: 'laughing', ...look }), 25, [rise(2.6), nod(0, [0, -0.4])]),
  // The moves come from the rig as a shared list, so changing breath there changes this mood too.
  tense: look => sway(girl({ mouth: 'sad', ...look }), 25, breath),
  // The quicker count, 20 against 25, goes with a head that shifts to the viewer's left and up.
  // The mouth grows 5% wider and 10% flatter.
  sobbing: look => sway(girl({ mouth: 'sad', ...look }), 20, [rise(2.6), nod(-0.7, [-2.1, -2.3]), stretch('mouth', 1.05, 0.9)]),
  // The stretches work by part name, so they also reach a mouth given as a clip of its own, which
  // girl files under the same part. Only the height changes: 3% for the eyes, 6% for the mouth.
  laughing: look =>
    sway(girl({ mouth: 'laughing', ...look }), 11, [rise(2), nod(2.3, [0, -1.6]), stretch('eyes', 1, 1.03), stretch('mouth', 1, 1.06)]),
  // Slower than laughing, 15 against 11, with the head turning the other way and no stretched
  // features.
  giggling: look => sway(girl({ mouth: 'laughing', ...look }), 15, [rise(2.3), nod(-2)]),
} satisfies Record<string, (look: Look) => SymbolRecord>

/**
 * A row is a look plus its mood, so whatever girl accepts can be set in the tables below.
 */
interface Row extends Look {
  mood: keyof typeof moods
}

/**
 * The mood is taken off first, since it only picks the function; what remains is the look handed
 * to girl.
 */
const waiting = (rows: Readonly<Record<string, Row>>) => records(rows, ({ mood, ...look }) => moods[mood](look))

/**
 * These rows name no outfit, so girl dresses her in the outdoors one.
 */
const garden = waiting({
  BN_Normalbagstep1: { mood: 'calm', eyes: 'BNeye' },
  BN_watchbagstep1: { mood: 'watching', eyes: 'BNeyewatch_001' },
  BN_tensebagstep1: { mood: 'tense', eyes: 'BNeyetense' },
  BN_sobbagstep1: { mood: 'sobbing', eyes: 'BNeyesob_001' },
  BN_Laughstep1: { mood: 'laughing', eyes: 'BNeye' },
})

/**
 * Dust and water are separate layers over the face, so each row must ask for them itself. In the
 * wiping row the eyes are held at frame 8 of their clip instead of playing.
 */
const bathroom = waiting({
  BN_tense_red_eye_half_open_stand: { mood: 'tense', eyes: 'BNeyesore', dusty: true },
  BN_sobbag_red_eye_water_on_facecopy: { mood: 'sobbing', eyes: 'BNeyesore', dusty: true, wet: true },
  BN_face_water_wipe: { mood: 'tense', eyes: { show: 'BNeyetense_red_eye', held: 8 }, dusty: true, wet: true },
  BN_tense_dirt_reemove: { mood: 'tense', eyes: 'BNeyetense_red_eyecopy4' },
  BN_tense_without_dirt: { mood: 'tense', eyes: 'BNeyesore' },
  BN_tense_withoutsobbinf: { mood: 'tense', eyes: 'BNeyesob_redwithdirt' },
  BN_sobbag_red_eye_lookatmom: { mood: 'sobbing', eyes: 'BNeyetense_red_eye_look_mom' },
  BN_tense_red_eye_standdrag: { mood: 'still', eyes: 'BNeyetense_0001' },
})

/** She comes back to the basin in what she wears at home. */
const bathroomAgain = waiting({
  BN_Normalbagcopy: { mood: 'calm', outfit: 'evening', eyes: 'BNeyeredcopynodustnormal' },
  BN_watchbagcopy: { mood: 'watching', outfit: 'evening', eyes: 'BNeyewatchrad_wthout_dirt' },
  BN_tensebagcopy: { mood: 'tense', outfit: 'evening', eyes: 'BNeyetense_red_eyewithoutdirt' },
  BN_sobbagcopy: { mood: 'sobbing', outfit: 'evening', eyes: 'BNeyesob_redwithoutdirt' },
  BN_Laugh: { mood: 'laughing', outfit: 'evening', eyes: 'BNeyeredcopynodustnormal' },

  BN_step_4_water: { mood: 'calm', outfit: 'evening', eyes: 'BNeyeredcopynodustnormal', wet: true },
  BN_tensewater_onface: { mood: 'tense', outfit: 'evening', eyes: 'BNeyetense_red_eyewithoutdirt', wet: true },
  BN_sobwater_on_face: { mood: 'sobbing', outfit: 'evening', eyes: 'BNeyesob_redwithoutdirt', wet: true },
  BN_face_water_wipenewone: {
    mood: 'tense',
    mouth: 'calm',
    outfit: 'evening',
    eyes: { show: 'BNeyetense_red_eyefortnormalqvm', held: 8 },
    wet: true,
  },

  BN_Normalgoggles: { mood: 'calm', outfit: 'evening', eyes: 'BNeyeredcopynodustnormal', goggles: true },
  BN_tensegoggles: { mood: 'tense', outfit: 'evening', eyes: 'BNeyetense_red_eyewithoutdirt', goggles: true },
  BN_sobgoggles: { mood: 'tense', outfit: 'evening', eyes: 'BNeyesob_redwithoutdirt', goggles: true },
  BN_Normalgogglescopylaugh: { mood: 'giggling', outfit: 'evening', eyes: 'BNeyeredcopynodustnormal', goggles: true },
})

/**
 * Rows without an outfit show her standing. The seated outfit differs from the outdoors one only
 * in the legs, so both keep the same dress and arms. Three of these rows are replaced in the
 * library below.
 */
const clinic = waiting({
  BN_tense_red_eye_stand: { mood: 'tense', eyes: 'BNeyetense_red_eyewithoutdirt' },
  BN_tense_red_eye_lookatdoc: { mood: 'tense', eyes: 'BNeyetense_red_eyelook_doc' },
  BN_sob_red_eye_stand: { mood: 'tense', eyes: 'BNeyesob_red' },

  BN_tense_red_eye_sit: { mood: 'tense', outfit: 'seated', eyes: 'BNeyetense_red_eyewithoutdirt' },
  BN_sob_red_eye_sit: { mood: 'sobbing', outfit: 'seated', eyes: 'BNeyesob_red' },
  BN_tense_red_eye_sit_zoom: { mood: 'still', outfit: 'seated', eyes: 'BNeyetense_red_eye_glow' },

  BN_Normalsit_redeye: { mood: 'calm', outfit: 'seated', eyes: 'BNeyered' },
  BN_Normalsit_look_doc_redeye: { mood: 'calm', outfit: 'seated', eyes: 'BNeyered_look_docter' },
  BN_Normalsit_look_doc_redeyecwithdustcopy: { mood: 'calm', outfit: 'seated', eyes: 'BNeyered_look_docterwithdust' },
  BN_Normalsit_look_doc_redeyecwithdustcglass: { mood: 'calm', outfit: 'seated', eyes: 'BNeyered_look_docterwithnodust', goggles: true },
  BN_Normalsit_WITH_GOGLES: { mood: 'calm', outfit: 'seated', eyes: 'BNeyered', goggles: true },
  BN_Normalsit_redeyelookatrightobject: { mood: 'calm', outfit: 'seated', eyes: 'BNeyeredwithoutdirtlookatrightside' },

  BN_Laugh_redeye: { mood: 'laughing', outfit: 'seated', eyes: 'BNeyeredcopynodustnormal' },
  BN_Laughendsit: { mood: 'laughing', mouth: { show: 'hurrayThenLaughter' }, outfit: 'seated', eyes: 'BNeyered' },
  BN_LaughendsiT_GOGLES: { mood: 'laughing', outfit: 'seated', eyes: 'BNeyered', goggles: true },
})

/**
 * Both home outfits are here: the holiday rows for the morning figure, the evening ones for the
 * figure before it. The rows with goggles in the eye clip's name do not set the goggles flag, so
 * girl adds no goggles layer to them.
 */
const home = waiting({
  BN_Normalbagstep4: { mood: 'calm', outfit: 'holiday', eyes: 'BNeye' },
  BN_watchbagstep4: { mood: 'watching', outfit: 'holiday', eyes: 'BNeyewatch_001' },
  BN_tensebagstep4: { mood: 'tense', outfit: 'holiday', eyes: 'BNeyetense' },
  BN_sobbagstep4: { mood: 'sobbing', outfit: 'holiday', eyes: 'BNeyesob' },
  BN_Laughstep4: { mood: 'laughing', outfit: 'holiday', eyes: 'BNeye' },
  BN_Normalbagstep4copy: { mood: 'calm', outfit: 'holiday', eyes: 'BNeyegoggles' },
  BN_tensebagstep4copy: { mood: 'tense', outfit: 'holiday', eyes: 'BNeyetensegoggles' },
  BN_sobbagstep4copy: { mood: 'sobbing', outfit: 'holiday', eyes: 'BNeyesobgoggles' },
  BN_Normalbagstep41: { mood: 'calm', outfit: 'evening', eyes: 'BNeyegoggles' },
  BN_tensebagstep41: { mood: 'tense', outfit: 'evening', eyes: 'BNeyetensegoggles' },
  BN_sobbagstep41: { mood: 'sobbing', outfit: 'evening', eyes: 'BNeyesobgoggles' },
  BN_Laughstep41: { mood: 'laughing', outfit: 'evening', eyes: 'BNeyegoggles' },
})

/**
 * The hearts come first in the list, before her own layers, just as girl lists the face before the
 * eyes that lie on it. Only frames and layers are carried over, so scripts or labels on the record
 * passed in would be dropped.
 */
const withHearts = ({ frames, layers }: SymbolRecord): SymbolRecord => ({ frames, layers: [...heartsAroundHer, ...layers] })

/**
 * Later keys win, so the three entries at the end must stay after the clinic spread, or the plain
 * rows would replace them. A misspelt clinic name gets past the exclamation mark: withHearts would
 * then throw on loading, but the spread in the last entry would quietly leave a record with
 * scripts and no layers. Its script stops the clip on frame 24, the 25th counted from 0, so check
 * it whenever the 25 in the calm mood changes.
 */
export const frontMoods: Library = {
  ...garden,
  ...bathroom,
  ...bathroomAgain,
  ...clinic,
  ...home,
  BN_Laughendsit: withHearts(clinic.BN_Laughendsit!),
  BN_LaughendsiT_GOGLES: withHearts(clinic.BN_LaughendsiT_GOGLES!),
  BN_Normalsit_redeyelookatrightobject: {
    ...clinic.BN_Normalsit_redeyelookatrightobject!,
    scripts: { 24: [stop, call('lookObjectAnimDone')] },
  },
}
