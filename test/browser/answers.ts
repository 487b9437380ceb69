// What a child presses for each want, level by level.
import type { Answers } from './child'

/**
 * Each entry is a want with the steps that satisfy it, in turn: for wantKite the kite, then nuvi1.
 * A plain name is a press; an object stands for another way of touching.
 */
const garden: Answers = {
  wantSkkiping: ['skipngRope', 'nuvi'],
  wantSwing: ['nuvi', 'hitSwingPlace'],
  backPosition: ['hitSwingPlace', 'hitBackPos'],
  backPosition1: ['hitSwingPlace', 'hitBackPos'],
  wantClkdFrDialog: ['nuvi'],
  wantKite: ['kite', 'nuvi1'],
  wantRabKite: ['hitKitePlace'],
  clickMeFrRub: ['nuvi1'],
  momClick: ['mom', 'hitNearDoor'],
}

/**
 * Spread into level 2 directly and into level 5 through washingWithGoggles, so a change here
 * reaches both. It has to stand above them, as the spreads are worked out when the module loads.
 */
const washing: Answers = {
  wantShower: ['fawaraaa'],
  fillHands: ['hitHandPosition'],
  wantTowel: ['towelMc'],
  moveTowel: [{ rub: 'hitFace' }],
}

/**
 * The spread comes first, so an entry below it would win over one of the same want in washing;
 * none does here.
 */
const bathroom: Answers = {
  ...washing,
  wanEarBud: ['budsMc', 'hitBowlPlace'],
  eyeCleaning: ['hitEyesPlace'],
  wantBackNuvi: ['nuvi', 'hitBackNuvi'],
}

const washingWithGoggles: Answers = {
  ...washing,
  wantGoggles: ['hitGoglsPlace', 'placeGoggleHit'],
  wantGogglesBack: ['goggleMc', 'hitGoglsPlace'],
}

/**
 * Unlike the one in washing, moveTowel here presses DtowelMc and then rubs two places. The word
 * lists become entries of their own: zero0 gives ['zero0'], while answer1 gives
 * ['iconPannel.mc.answer1']. In steer the order counts, since the 24 ticks upwards are measured
 * from the lower edge.
 */
const eyeTests: Answers = {
  clickDoctorFirst: ['doc'],
  giveDrops: ['blueBttl', 'hitEyesPlace'],
  takeTowel: ['towelMc'],
  moveTowel: ['DtowelMc', { rub: 'hitWat1Place' }, { rub: 'hitWat2Place' }],
  closeChecklist: ['hitCloseBtn'],
  chooseTest: [{ either: ['hitcompSel', 'hitshapeNumSel', 'hitnumberColorSel'] }],
  chooseShapesOrFingers: [{ either: ['hitshape', 'hitNum'] }],
  chooseColoursOrPlates: [{ either: ['hitcolorMc', 'hitvisualMc'] }],
  rightButtonClick: ['eyeMachine.greenMachine.rMc'],
  leftButtonClick: ['eyeMachine.greenMachine.lMc'],
  // From anywhere: to the lower edge, up to the height of the pupils, and across.
  steer: [
    { hold: 'arrowMcNew.arrwDwn' },
    { hold: 'arrowMcNew.arrwUp', ticks: 24 },
    { hold: 'arrowMcNew.arrwLeft' },
    { hold: 'arrowMcNew.arrwRight' },
  ],
  clickDoctor1: ['doc'],
  // A question's want is called like its right key.
  ...Object.fromEntries('zero0 one1 two2 three3 four4 five5 six6 seven7 eight8'.split(' ').map(key => [key, [key]])),
  ...Object.fromEntries('hitgreen hitorange hityellow hitred hitpink'.split(' ').map(key => [key, [key]])),
  ...Object.fromEntries('answer1 answer2 answer3'.split(' ').map(slot => [slot, [`iconPannel.mc.${slot}`]])),
  clickMeMom: ['mom', 'hitMomStand'],
  wantPad: ['hitPaper', 'doc'],
  wantPaperMom: ['hitHandPaper', 'mom1'],
  wantBottles: ['blueBttl1', 'mom1'],
  wantGoggle: ['goggleMc', 'hitEyesGoggle'],
}

/**
 * One part may answer several wants: towelMc is pressed for wantTowel, which comes in with the
 * spread, and again for wantTissuePaper, where rubbing follows.
 */
const home: Answers = {
  wantPrecPaper: ['prePaperMc', 'mom'],
  secondTextStart: ['preList.pad.nextMc'],
  thirdTextStart: ['preList.pad.nextMc'],
  fourthTextStart: ['preList.pad.nextMc'],
  fifthTextStart: ['preList.pad.nextMc'],
  answer: ['testCases.choosePan.rightHit'],
  ...washingWithGoggles,
  wantRemote: ['remoteMc', 'hitNuvi'],
  clickMeFrTvTalk: ['hitMom'],
  wantRemote1: ['remoteMc', 'hitNuvi'],
  wantBigGoggl: ['hitBigGoggle', 'placeGoggleHit'],
  eyeDropping: ['eyeDrop', 'hitBigGoggle'],
  // The bottle is tapped wherever it is; that counts while it waits above an eye.
  dropAnimLiq: ['dropAnim'],
  // The first eye is wiped on long after it is dry.
  wantTissuePaper: ['towelMc', { rub: 'hitWaterRight' }, { rub: 'hitWaterLeft' }],
  pickfrBed: ['nuvi1', 'hitBedPlace'],
  wantVideoGame: ['vgameMc', 'nuvi'],
  wantVideoGame1: ['hitVideoGame', 'hitVGamePlace'],
  clickMeFrPrayer: ['nuvi'],
  clickMeFrBed: ['nuvi', 'hitSleepPlace'],
  wantEndGoggl: ['hitEndGog', 'hitBackGog'],
  clickLamp: ['hitLampPlace'],
  wantBallYelw: ['ballMc', 'nuvi2'],
  wantMirrorMc: ['mirrorMc', 'nuvi2'],
  wantMusicOn: ['hitMusicIcon'],
  wantDanceGlass: ['rebanGlass', 'nuvi2'],
}

/**
 * Stands last but is level 3: the number comes from the table below, not from the order of the
 * constants. The doctor's part is doc for dailogeFirst and doc1 for dailogeFirst1, so the two need
 * separate entries.
 */
const clinic: Answers = {
  openDoor: ['hitDoorPlace'],
  wantPaper: ['hitHandPaper', 'hitDocPad'],
  closeZoom: ['hitClose'],
  dailogeFirst: ['doc'],
  wantNuvi: ['nuvi', 'hitChairPlace'],
  wantChair: ['mom', 'hitChairMom'],
  frontCall: ['doc'],
  wantCandy: ['bowlMc', 'hitLollipop'],
  wantTorch: ['tourchMc'],
  lightEyes: ['DtourchMc', { rub: 'hitRightEye' }, { rub: 'hitLeftEye' }],
  dailogeFirst1: ['doc1'],
}

/** What each level asks for, by its number. */
export const levels: Readonly<Record<number, Answers>> = { 1: garden, 2: bathroom, 3: clinic, 4: eyeTests, 5: home }
