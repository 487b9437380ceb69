// The girl at the basin, as the game sees her: after the storm, and once more with her goggles.
import type { Library, Placement } from '../../../stage/symbol'
import { allMoods } from '../../figures'
import { herFigure, inGoggles, place, touchArea } from '../figure'

/** Where she stands behind the counter. */
export const behindTheCounter = { at: [412, 279], scale: 0.85 } as const

/** What one of her poses shows so stands on the stage as it is, and not with her. */
export const asOnTheStage: Placement = {
  scale: 1 / behindTheCounter.scale,
  pivot: [behindTheCounter.at[0] + place.at[0] * behindTheCounter.scale, behindTheCounter.at[1] + place.at[1] * behindTheCounter.scale],
}

/**
 * The keys are the names of her poses, and the values are the symbols that show them; where a
 * value is an object, it also names the instance. Two poses may share a symbol, as ExpFNormal and
 * expTenseEnd do, so a symbol doesn't tell which pose is on. Names listed under moods must also be
 * keys here. The poses are given as strings, so this module needn't import the eye cleaning, which
 * itself takes asOnTheStage from here. The room and counter in zoomNuvi rely on that placement: it
 * scales by 1 / 0.85, about 1.18, to undo her own scale.
 */
export const frontBathroom: Library = {
  Mc_BNstanding_bathroom: herFigure(
    {
      normal: 'BN_Normalbagcopy',
      laugh: 'BN_Laugh',
      watch: 'BN_watchbagcopy',
      tense: 'BN_tensebagcopy',
      sobbing: 'BN_sobbagcopy',

      ExpNormalED: 'BN_tense_red_eye_half_open_stand',
      handNormal: { show: 'BN_tense_step_1_waternowaterface', name: 'babyN' },
      faceWash: 'BN_tense_step_1_water_nosplash',
      handNormal1: { show: 'BN_tense_step_1_water_pouring', name: 'babyN1' },
      faceWash1: 'BN_tense_step_1_water_splash',
      faceWash2: 'lastWashAfterTheStorm',
      normalWater: { show: 'BN_sobbag_red_eye_water_on_facecopy', name: 'baby' },
      faceAlpha: { show: 'BN_face_water_wipe', name: 'babyfaceAlpha' },
      ExpFNormal: 'BN_tense_without_dirt',
      ExpFSobbing: 'BN_tense_withoutsobbinf',
      zoomNuvi: { show: 'nuvi_zoom_eyes', name: 'babyzoom' },
      eyesRedTalk: 'BN_tense_step1_d3',
      lookAtMom: 'BN_sobbag_red_eye_lookatmom',
      okSay: 'BN_tense_step1_d4',
      expTenseEnd: 'BN_tense_without_dirt',

      ExpNormalGog: 'BN_Normalgoggles',
      ExpTenseGog: 'BN_tensegoggles',
      ExpSobbingGog: 'BN_sobgoggles',
      handUp: { show: 'BN_normal_step_4_water_pouringcopy', name: 'baby_1' },
      faceWashA: 'BN_normal_step_4_water_splashcopy',
      handUp1: { show: 'BN_normal_step_4_water_pouring', name: 'baby52' },
      faceWashA1: 'BN_normal_step_4_water_splash',
      faceWashA2: 'lastWashGettingWell',
      normalWater1: 'BN_step_4_water',
      tenseWater1: 'BN_tensewater_onface',
      sobbWater1: 'BN_sobwater_on_face',
      faceAlpha1: { show: 'BN_face_water_wipenewone', name: 'babyAlpha1' },
      babyGogLaugh: 'BN_Normalgogglescopylaugh',
    },
    {
      moods: [allMoods, ['ExpFNormal', 'ExpFSobbing'], inGoggles, ['normalWater1', 'tenseWater1', 'sobbWater1']],
      inFront: [touchArea],
    },
  ),
}
