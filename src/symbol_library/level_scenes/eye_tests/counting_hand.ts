// The child's hand of the finger count, seen from its back: five fingers up on the first frame, one on the last.
import { type Drawing, ellipse, type Gradient, type Layer, type Library } from '../../../stage/symbol'
import { labelled } from '../../families'

const line = '#A9573C'
const skin: Gradient = {
  from: [-100, 0],
  to: [115, 0],
  colours: [
    [0, '#FFEBDF'],
    [0.55, '#FDD6C2'],
    [1, '#F0AF98'],
  ],
}

/** Where each finger begins and ends, in the order in which they go up; the thumb comes last. */
const fingers = [
  { from: [-48, -14], to: [-76, -134], width: 42 },
  { from: [-10, -26], to: [-20, -183], width: 43 },
  { from: [29, -22], to: [39, -160], width: 42 },
  { from: [64, 0], to: [95, -96], width: 37 },
  { from: [-36, 84], to: [-130, -6], width: 46 },
] as const

/** From the first finger around the wrist to the last one. */
const palm = 'M-69 -8C-62 30 -72 60 -70 92C-68 136 -42 156 -40 208H46C46 160 80 136 86 88C90 56 90 30 83 2'
const knuckles = 'L64 -10L29 -30L-10 -34L-48 -20Z'

function hand(raised: number): Layer {
  const up = fingers.slice(0, raised)
  // What is not up is bent away and shows its knuckle. The thumb hides behind the palm.
  const paths = [
    ...up.map(({ from, to, width }) => ({ path: `M${from}L${to}`, width })),
    ...fingers.slice(raised, 4).map(({ from: [x, y], width }) => ({ path: `M${x} ${y}V${y - 8}`, width })),
  ]
  const draw: Drawing[] = [
    // A white edge lifts the fingers off the room, so that they can be counted.
    ...paths.map(({ path, width }) => ({ path, stroke: '#fff', width: width + 21 })),
    { path: palm, stroke: '#fff', width: 17 },
    ...paths.map(({ path, width }) => ({ path, stroke: line, width: width + 7 })),
    { path: palm + knuckles, fill: skin },
    { path: palm, stroke: line, width: 3.5 },
    ...paths.map(({ path, width }) => ({ path, stroke: skin, width })),
    ...fingers.slice(0, 4).map(({ from: [x, y] }) => ({ path: `M${x - 7} ${y + 18}q7 6 14 0`, stroke: '#D98468', width: 3.5, alpha: 0.7 })),
    ...up.flatMap(({ to: [x, y] }) => [
      { path: ellipse(x, y - 1, 11.5, 13.5), fill: '#FFC4CE', stroke: '#DE8F86', width: 2.5 },
      { path: `M${x - 5} ${y - 3}q1 -5 5 -6`, stroke: '#fff', width: 3 },
    ]),
  ]
  return { draw }
}

export const countingHand: Library = {
  palm_1: labelled({ five: hand(5), four: hand(4), three: hand(3), two: hand(2), one: hand(1) }),
}
