/*
 * Joins the level pages with the pictures shown behind them.
 */
import { gathered } from '../families'
import { briefing } from './briefing'
import { levelPictures } from './level_pictures'

export const briefingScreen = gathered(briefing, levelPictures)
