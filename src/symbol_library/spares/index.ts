// Symbols that no screen and no level shows. Nothing outside this folder depends on them.
import type { Library } from '../../stage/symbol'
import { gathered, secondNames } from '../families'
import { girl } from './girl'
import { girlEyes } from './girl_eyes'
import { grownUps } from './grown_ups'
import { things } from './things'

/** For a symbol that is shown, the names by which nothing asks for it. */
const spareNames = {
  // The girl.
  Tween7: ['Tween9'],
  Eyeblinkwacthtense1red: ['Eyeblinkwacthtense1_redcopy'],
  Bnvieye_R: ['Eyebkink001'],
  Babystndstpdrag: ['Babystndstp1tens_red_eyescopy'],

  // Mom.
  motherface34: ['motherfacecopy3'],
  mh5copy: ['zzacvdefdfdcopy'],
  mh1copy: ['mh1copy2', 'mzxzxzxz'],
  mh1copy3: ['mzxzxzxzcopy'],
  hand_1: ['hand_copy'],
  mh2: ['mh2copy'],
  momstep4tenscopy: ['momstep4tens'],

  // The rooms.
  Symbol11: ['Symbol9'],
  table_2copy4: ['table_2copy'],
  icon_test_number: ['icon_test_number_1'],
  icon_test_numbercopy2: ['icon_test_number_1copy'],
  icon_test4_color: ['icon_test4_color_1'],
  rightsign_1lastlevelcopy: [
    'rightsign_1lastlevel',
    'rightsign_1lastlevelcopy8',
    'rightsign_1lastlevelcopy9',
    'rightsign_1lastlevelcopy10',
  ],
}

export const sparesOf = (inUse: Library) => gathered(girl, girlEyes, grownUps, things, secondNames(inUse, spareNames))
