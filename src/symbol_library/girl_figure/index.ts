// Nuvi, in two views: front_... and three_quarter_... Each view has a rig that puts her together from a Look (outfit, eyes, mouth, holds)
// and names her moves. A new waiting pose is a row of front_moods.ts or three_quarter_moods.ts; what she does in a level has a file
// of its own beside them, as front_clinic.ts has for the clinic.
import { eyePieces } from './eye_pieces'
import { frontActs } from './front_acts'
import { frontBall } from './front_ball'
import { frontBathroom } from './front_bathroom'
import { frontBathroomTalks } from './front_bathroom_talks'
import { frontBody } from './front_body'
import { frontCarried } from './front_carried'
import { frontClinic } from './front_clinic'
import { frontDance } from './front_dance'
import { frontEyeCleaning } from './front_eye_cleaning'
import { frontEyeDrops } from './front_eye_drops'
import { frontEyeTests } from './front_eye_tests'
import { frontEyes } from './front_eyes'
import { frontGarden } from './front_garden'
import { frontHead } from './front_head'
import { frontHealed } from './front_healed'
import { frontHome } from './front_home'
import { frontHomeDrops } from './front_home_drops'
import { frontMoods } from './front_moods'
import { frontOnScreen } from './front_on_screen'
import { frontPieces } from './front_pieces'
import { frontWashing } from './front_washing'
import { hearts } from './hearts'
import { smallParts } from './small_parts'
import { sparkles } from './sparkles'
import { threeQuarterBathroom } from './three_quarter_bathroom'
import { threeQuarterBed } from './three_quarter_bed'
import { threeQuarterEyes } from './three_quarter_eyes'
import { threeQuarterFigure } from './three_quarter_figure'
import { threeQuarterHome } from './three_quarter_home'
import { threeQuarterKite } from './three_quarter_kite'
import { threeQuarterMoods } from './three_quarter_moods'
import { threeQuarterMouths } from './three_quarter_mouths'
import { threeQuarterParts } from './three_quarter_parts'
import { threeQuarterSwing } from './three_quarter_swing'
import { threeQuarterTalks } from './three_quarter_talks'
import { waterDrops } from './water_drops'

export const girlFigure = {
  ...frontHead,
  ...frontEyes,
  ...eyePieces,
  ...frontBody,
  ...frontPieces,
  ...frontMoods,
  ...frontCarried,
  ...frontActs,
  ...frontClinic,
  ...frontEyeDrops,
  ...frontEyeTests,
  ...frontOnScreen,
  ...hearts,
  ...sparkles,
  ...smallParts,
  ...frontGarden,
  ...frontBathroom,
  ...frontBathroomTalks,
  ...frontWashing,
  ...frontEyeCleaning,
  ...waterDrops,
  ...frontHome,
  ...frontHomeDrops,
  ...frontBall,
  ...frontHealed,
  ...frontDance,
  ...threeQuarterBathroom,
  ...threeQuarterBed,
  ...threeQuarterEyes,
  ...threeQuarterFigure,
  ...threeQuarterHome,
  ...threeQuarterKite,
  ...threeQuarterMoods,
  ...threeQuarterMouths,
  ...threeQuarterParts,
  ...threeQuarterSwing,
  ...threeQuarterTalks,
}
