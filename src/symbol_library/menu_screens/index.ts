import type { Library } from '../../stage/symbol'

export const menuScreens: Library = {}
