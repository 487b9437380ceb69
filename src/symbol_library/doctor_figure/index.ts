import type { Library } from '../../stage/symbol'

export const doctorFigure: Library = {}
