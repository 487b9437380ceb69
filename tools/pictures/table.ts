import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

export interface PictureRow {
  id: string
  width: number
  height: number
  group: string
  level: string
  shows: string
}

export const pictureRows: PictureRow[] = readFileSync(new URL('../../art/pictures.tsv', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .slice(1)
  // Two placeholders of the table are never drawn or loaded.
  .filter(line => !/^(fb|utube)\t/.test(line))
  .map(line => {
    const [id, width, height, group, level, shows] = line.split('\t') as [string, string, string, string, string, string]
    return { id, width: Number(width), height: Number(height), group, level, shows }
  })

/** What the game shows so large that a tablet would make it soft. Backdrops and clouds may be. */
const shownLarge = new Set(
  Object.values({
    faceInCloseUps: ['_1030', '_32', '_019', '_7', '_9', '_11', 'Bitmap19', 'Bitm00000ap19'],
    hairAndClothes: ['_310', '_6', '_145', '_0033', '_0006', 'Bitmap76'],
    feetAndLegs: ['_37', '_67', '_68', '_41_1', '_97'],
    menus: ['lim1', 'lim2', 'instr', 'wellcomescreenocuvel', 'credit_screen800X480'],
    answers: ['Bitmap174', 'Bitmap175', 'Bitmap176', 'Bitmap178', 'Bitmap179', 'Bitmap186', 'Bitmap188'],
    roomsOfTheAnswers: ['basin', 'eye_test_bg_1', 'eye_test_bg_2', 'eyetestbg'],
    bowlOfLollipops: ['_62', '_63', '_64', 'cakepop'],
    bed: ['_157', '_158', '_159', '_165'],
    furniture: ['_88', '_66', '_93', '_94', '_143', '_144', '_152', '_155', '_156', '_166', '_167', '_188'],
    dustInHerEyes: ['Bitmap44', 'Bitmap55', 'Bitmap56', 'Bitmap57', 'Bitmap58', 'Bitmap59', 'Bitmap63'],
    eyeDropsAtHome: ['SUNGLASS', 'SUNGLASSFRT', '_185', 'Bitmap112', 'Bitmap197'],
    dropsOfWater: ['Bitmap45', 'Bitmap46', 'Bitmap48', 'Bitmap50', 'Bitmap66', 'Bitmap67', 'Bitmap111'],
    knocksAndNotes: ['Bitmap88', 'Bitmap89', 'Bitmap90', '_187'],
    smallThings: ['Bitmap92', '_65', '_109', '_133', '_164', '_182', '_190', 'Bitmap96', 'Bitmap97'],
    whirlOfSand: ['Bitmap33_1', 'Bitmap34', 'Bitmap35'],
  }).flat(),
)

/** Pixels of its file to one of the table. */
export const finenessOf = ({ id }: PictureRow) => (shownLarge.has(id) ? 2 : 1)
