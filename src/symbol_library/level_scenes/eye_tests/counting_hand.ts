// The Doctor's hand of the finger count, seen from its back: five fingers up on the first frame, one on the last.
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
  { from: [-36, 66], to: [-128, -16], width: 46 },
] as const

/** From the first finger around the wrist to the last one. */
const palm = 'M-69 -8C-62 24 -72 44 -67 70C-62 96 -38 100 -36 136H42C42 100 76 94 83 68C90 46 90 28 83 2'
const knuckles = 'L64 -10L29 -30L-10 -34L-48 -20Z'

/** The Doctor's arm comes up from behind the table. */
const sleeve: readonly Drawing[] = [
  { path: 'M-47 120Q3 108 53 120L56 160H-50Z', fill: '#BCE6FC', stroke: '#3F86BC', width: 5 },
  {
    path: 'M-61 152Q3 136 67 152L76 560H-70Z',
    fill: {
      from: [-70, 0],
      to: [76, 0],
      colours: [
        [0, '#FFFFFF'],
        [0.55, '#F4F8FE'],
        [1, '#CBD9EE'],
      ],
    },
    stroke: '#7E93B8',
    width: 6,
  },
  { path: 'M-62 180Q3 164 68 180', stroke: '#7E93B8', width: 4, alpha: 0.5 },
]

function hand(raised: number): Layer {
  const up = fingers.slice(0, raised)
  // What is not up is bent away and shows its knuckle. The thumb hides behind the palm.
  const paths = [
    ...up.map(({ from, to, width }) => ({ path: `M${from}L${to}`, width })),
    ...fingers.slice(raised, 4).map(({ from: [x, y], width }) => ({ path: `M${x} ${y}V${y - 8}`, width })),
  ]
  const draw: Drawing[] = [
    ...paths.map(({ path, width }) => ({ path, stroke: line, width: width + 11 })),
    { path: palm + knuckles, fill: skin },
    { path: palm, stroke: line, width: 5.5 },
    ...paths.map(({ path, width }) => ({ path, stroke: skin, width })),
    ...fingers.slice(0, 4).map(({ from: [x, y] }) => ({ path: `M${x - 7} ${y + 18}q7 6 14 0`, stroke: '#D98468', width: 4, alpha: 0.7 })),
    ...up.flatMap(({ to: [x, y] }) => [
      { path: ellipse(x, y - 1, 11.5, 13.5), fill: '#FFC4CE', stroke: '#DE8F86', width: 2.5 },
      { path: `M${x - 5} ${y - 3}q1 -5 5 -6`, stroke: '#fff', width: 3 },
    ]),
    ...sleeve,
  ]
  return { draw }
}

export const countingHand: Library = {
  palm_1: labelled({ five: hand(5), four: hand(4), three: hand(3), two: hand(2), one: hand(1) }),
}
