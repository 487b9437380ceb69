import { threeQuarterEyes } from './three_quarter_eyes'
import { threeQuarterMoods } from './three_quarter_moods'
import { threeQuarterParts } from './three_quarter_parts'

export const girlFigure = { ...threeQuarterParts, ...threeQuarterEyes, ...threeQuarterMoods }
