import type { Library } from '../../stage/symbol'

export const momFigure: Library = {}
