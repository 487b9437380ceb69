import type { Library } from '../../stage/symbol'

export const animalFigures: Library = {}
