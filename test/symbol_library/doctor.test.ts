// The Doctor's arms stay whole however they swing.
import { expect, test } from 'vitest'
import type { Layer, Point } from '../../src/stage/symbol'
import { doctorFigure } from '../../src/symbol_library/doctor_figure'
import { trace } from '../../src/symbol_library/stances'

/** A piece of an arm, how long it is drawn from joint to joint, and what goes on at its end. */
const joints = [
  [/^tchr_armcopy/, 66.4, /^tchr_hand_/],
  [/^tchr_arm2copy/, 65.9, /^tchr_handcopy2/],
  [/^tchr_hand_/, 63.5, /^rhandpalm/],
  [/^tchr_handcopy2/, 64.1, /^rhandpalm/],
] as const

test('no elbow or wrist comes apart on any frame of any pose', () => {
  const poses = Object.entries(doctorFigure).filter(([, { layers }]) => layers.some(({ show }) => show === 'dresss'))
  const apart = poses.flatMap(([name, { frames = 1, layers }]) =>
    joints.flatMap(([piece, length, next]) => {
      const showing = (symbols: RegExp) => layers.filter(({ show = '' }) => symbols.test(show))
      const [limb] = showing(piece) as [Layer]
      const ends = trace(limb, [limb.pivot![0], limb.pivot![1] + length / (limb.scale as Point)[1]], frames)
      const starts = showing(next).map(layer => trace(layer, layer.pivot ?? [0, 0], frames))
      const gaps = ends.map(([x, y], frame) => Math.min(...starts.map(at => Math.hypot(at[frame]![0] - x, at[frame]![1] - y))))
      return gaps.flatMap((gap, frame) => (gap < 1 ? [] : `${name} ${frame}: ${limb.show}`))
    }),
  )
  expect(poses.length).toBeGreaterThan(30)
  expect(apart).toEqual([])
})
