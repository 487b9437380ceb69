import type { Library } from '../../stage/symbol'

export const speechBoxes: Library = {}
