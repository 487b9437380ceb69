// Nuvi, in two views with a folder each. In each, rig.ts puts her together from a Look (outfit, eyes, mouth, holds) and names her moves.
// A waiting pose is a row of moods.ts; what she does in a level has a file of its own, as front/clinic.ts has for the clinic.
import { gathered } from '../families'
import { frontBall } from './front/ball'
import { frontBathroom } from './front/bathroom'
import { frontBathroomTalks } from './front/bathroom_talks'
import { frontBody } from './front/body'
import { frontCarried } from './front/carried'
import { frontClinic } from './front/clinic'
import { frontDance } from './front/dance'
import { frontEyeCleaning } from './front/eye_cleaning'
import { frontEyeDrops } from './front/eye_drops'
import { frontEyeMachine } from './front/eye_machine'
import { frontEyeTests } from './front/eye_tests'
import { frontEyes } from './front/eyes'
import { frontGarden } from './front/garden'
import { frontGestures } from './front/gestures'
import { frontHead } from './front/head'
import { frontHealed } from './front/healed'
import { frontHome } from './front/home'
import { frontHomeDrops } from './front/home_drops'
import { frontMoods } from './front/moods'
import { frontWashing } from './front/washing'
import { waterDrops } from './front/water_drops'
import { hearts } from './hearts'
import { smallParts } from './small_parts'
import { sparkles } from './sparkles'
import { threeQuarterBathroom } from './three_quarter/bathroom'
import { threeQuarterBed } from './three_quarter/bed'
import { threeQuarterEyes } from './three_quarter/eyes'
import { threeQuarterGarden } from './three_quarter/garden'
import { threeQuarterHome } from './three_quarter/home'
import { threeQuarterKite } from './three_quarter/kite'
import { threeQuarterMoods } from './three_quarter/moods'
import { threeQuarterMouths } from './three_quarter/mouths'
import { threeQuarterParts } from './three_quarter/parts'
import { threeQuarterSwing } from './three_quarter/swing'
import { threeQuarterTalks } from './three_quarter/talks'
import { threeQuarterTelevision } from './three_quarter/watching_television'

export const girlFigure = gathered(
  frontHead,
  frontEyes,
  frontBody,
  frontMoods,
  frontCarried,
  frontGestures,
  frontClinic,
  frontEyeDrops,
  frontEyeTests,
  frontEyeMachine,
  hearts,
  sparkles,
  smallParts,
  frontGarden,
  frontBathroom,
  frontBathroomTalks,
  frontWashing,
  frontEyeCleaning,
  waterDrops,
  frontHome,
  frontHomeDrops,
  frontBall,
  frontHealed,
  frontDance,
  threeQuarterBathroom,
  threeQuarterBed,
  threeQuarterEyes,
  threeQuarterGarden,
  threeQuarterHome,
  threeQuarterKite,
  threeQuarterMoods,
  threeQuarterMouths,
  threeQuarterParts,
  threeQuarterSwing,
  threeQuarterTalks,
  threeQuarterTelevision,
)
