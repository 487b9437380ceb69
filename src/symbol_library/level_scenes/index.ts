import type { Library } from '../../stage/symbol'

export const levelScenes: Library = {}
