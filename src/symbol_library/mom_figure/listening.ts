// Mom sits beside the girl at the Doctor's and listens: her head and her eyes go from the one to the other, and she nods.
import type { Layer, Library, Point } from '../../stage/symbol'
import { onDemand, records } from '../families'
import { type Move, moving, partWay, pointPartWay, softly } from '../stances'
import { mom } from './moods'
import { type Part, rigs } from './rigs'

interface Head {
  /** Degrees forward. */
  turn: number
  by: Point
}

const atRest: Head = { turn: 0, by: [0, 0] }
const towards = {
  doctor: { turn: -5, by: [5, -3], eyes: 'mom_eye_01_look_doctorsit' },
  nuvi: { turn: 6, by: [-1, 2], eyes: 'mom_eye_01_look_nuvi_step_2' },
} as const satisfies Record<string, Head & { eyes: string }>

interface Turn {
  to: keyof typeof towards
  /** Twice, as soon as she has turned. */
  nods?: true
}

interface Listener {
  frames: number
  /** By the frames on which she begins to turn. */
  turns: Readonly<Record<number, Turn>>
}

/** In frames: a turn of her head, a nod, a breath. */
const [turning, nodding, breathing] = [10, 12, 24]

const { nod, rise } = rigs.seated

function listening({ frames, turns }: Listener): readonly Layer[] {
  const turned = Object.entries(turns).map(([frame, { to, nods }]) => ({ from: Number(frame), nods, ...towards[to] }))
  const heads = [{ from: 0, nods: undefined, ...atRest }, ...turned, { from: frames - 1 - turning, nods: undefined, ...atRest }]
  const onFrame = (frame: number): Move<Part> => {
    const now = heads.findLast(({ from }) => from <= frame)!
    const before = heads[heads.indexOf(now) - 1] ?? now
    const done = softly(Math.min(1, (frame - now.from) / turning))
    const nods = (frame - now.from - turning) / nodding
    const bow = now.nods && nods > 0 && nods < 2 ? Math.sin(Math.PI * nods) ** 2 : 0
    const [x, y] = pointPartWay(before.by, now.by, done)
    return [nod(partWay(before.turn, now.turn, done) + 7 * bow, [x, y + 3 * bow]), rise(1.3 * Math.sin((Math.PI * frame) / breathing) ** 2)]
  }
  const way = Object.fromEntries(Array.from({ length: Math.ceil(frames / 3) }, (_, i) => [3 * i, onFrame(3 * i)]))
  const eyes = Object.fromEntries(turned.map(({ from, eyes }) => [from, { show: eyes }]))
  return moving(mom(rigs.seated, { eyes: turned[0]!.eyes }), way, { eyes })
}

export const momListens: Library = records<Listener>(
  {
    // While the Doctor explains, or the girl refuses to be treated.
    momcomenormallooking_atdoc: {
      frames: 157,
      turns: { 1: { to: 'doctor' }, 26: { to: 'nuvi' }, 54: { to: 'doctor' }, 80: { to: 'nuvi', nods: true }, 116: { to: 'doctor' } },
    },
    // While the Doctor says that it will not hurt: she nods to the girl, who looks at her.
    momcomenormalondofa: { frames: 139, turns: { 1: { to: 'nuvi' }, 28: { to: 'doctor' }, 70: { to: 'nuvi', nods: true } } },
  },
  row => onDemand({ frames: row.frames }, () => listening(row)),
)
