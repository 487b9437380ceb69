import { gathered } from '../families'
import { levelUpScreen } from './level_up'
import { linkButtonParts } from './link_buttons'
import { pages } from './pages'
import { roundButtons } from './round_buttons'
import { welcomeScreen } from './welcome'

export const menuScreens = gathered(roundButtons, linkButtonParts, welcomeScreen, pages, levelUpScreen)
