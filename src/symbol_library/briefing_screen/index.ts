import type { Library } from '../../stage/symbol'

export const briefingScreen: Library = {}
