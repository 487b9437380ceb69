// Sparkles over eyes that are well again.
import type { Layer, Library, Span } from '../../stage/symbol'

/** A star with four points. */
export const star = ([x, y, size]: readonly [x: number, y: number, size: number]) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`

const frames = 20

export const sparkles: Library = {
  sparkle: {
    frames,
    layers: [
      {
        draw: { path: star([0, 0, 36]), fill: '#fff', stroke: '#4AA9DA', width: 3.5 },
        scale: 0.05,
        turn: -20,
        keys: { 8: { scale: 1, turn: 0, ease: 1 }, [frames - 1]: { scale: 0.05, turn: 25, ease: -1 } },
      },
    ],
  },
}

type Place = readonly [x: number, y: number, scale: number]

/** They light up one after the other, and each only for whole flashes. */
const flashing = (places: readonly Place[], from: number, flashes: number) =>
  places.map(([x, y, scale], i): Layer => {
    const first = from + Math.floor((i * frames) / places.length)
    const on: Span = [first, first + flashes * frames - 1]
    return { show: 'sparkle', at: [x, y], scale, on }
  })

/** At the outer corners of her eyes, seen from the front. */
export const sparklingEyes = (from: number, flashes: number) =>
  flashing(
    [
      [-76, -72, 1],
      [76, -72, 1],
      [-104, -26, 0.7],
      [70, 6, 0.6],
    ],
    from,
    flashes,
  )

export const sparklesAroundHer = flashing(
  [
    [-190, -110, 1.1],
    [170, 20, 0.8],
    [-60, -235, 0.8],
    [185, -140, 1.1],
    [-165, 150, 0.9],
    [80, -245, 1],
  ],
  0,
  2,
)
