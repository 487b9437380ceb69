import { doctorParts } from './parts'

export const doctorFigure = { ...doctorParts }
