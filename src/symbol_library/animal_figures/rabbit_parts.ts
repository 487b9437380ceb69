// What the rabbit is made of. It looks to the left; its near side is the one towards the viewer.
import { type Drawing, ellipse, type Layer, type Library, mirrored, type SymbolRecord } from '../../stage/symbol'
import { stop } from '../../stage/verbs'
import { blink, type LidFrames } from '../blink'
import { pieces, sheet, steps } from '../families'

const sheets: Library = {
  Mc_Rabbit_lip: sheet(9, {
    0: { show: 'Bitmap15', at: [-17, -11], scale: 0.52 },
    1: [
      { show: 'Bitmap15', at: [-17, -11], scale: 0.52 },
      { draw: { path: 'M-4.5 6.5q4.5 1.5 9 0q-.5 6 -4.5 6t-4.5 -6z', fill: '#A8213F', stroke: '#9A5A70', width: 1.2 } },
    ],
    2: { show: 'bnlps', at: [-16, -11.2], scale: 0.6 },
    4: { show: 'Bitmap23', at: [-14.7, -10.7], scale: 0.52 },
    5: { show: 'Bitmap22', at: [-12, -11], scale: 0.52 },
    6: { show: 'Bitmap26', at: [-15.4, -11.2], scale: 0.6 },
  }),
  Mc_Rabbit_frontleg: sheet(8, {
    0: { show: 'bnyyl', at: [-18.4, -18], scale: 0.75 },
    1: { show: 'Bitmap24', at: [-40, -28.5], scale: 0.75 },
    2: { show: 'bnyhh', at: [-36, -13], scale: 0.836 },
  }),
  Mc_Rabbit_back_leg: sheet(3, {
    0: { show: 'bnybk', at: [-24, -27.8], scale: 0.75 },
    1: { show: 'bnyl', at: [-24, -33], scale: 0.75 },
    2: { show: 'Bitmap25', at: [-9, -28], scale: 0.75 },
  }),
}

const wound = 'M14 14q5 -3 12 -1M13 20q6 -2 13 0'

const bodies: Library = {
  Mc_Rabbit_body: {
    frames: 4,
    labels: { bandage: 1 },
    layers: [
      { show: 'bnyy', on: [0, 1], at: [-60, -39.3], scale: 0.741 },
      { show: 'bnyy_1', on: [2, 2], at: [-52, -36], scale: 0.741 },
      { show: 'bnyy1', on: [3, 3], at: [-60, -39.3], scale: 0.741 },
      { name: 'bandage', show: 'Mc_bandagebunchcopy', on: [1, 1], at: [28, -22], scale: 0.36, turn: 20.3 },
    ],
    scripts: { 0: stop },
  },
  Mc_Rabbit_face: {
    frames: 4,
    labels: { wound: 1, bandage: 3 },
    layers: [
      { show: 'bnyh', at: [-46.8, -42.6], scale: 0.82 },
      { draw: { path: wound, stroke: '#E0565B', width: 2 }, on: [1, 2] },
      { show: 'kjj', on: [2, 2], at: [20, 17] },
      { name: 'bandage', show: 'Mc_bandagebunchcopy', on: [3, 3], at: [20, 17], scale: 0.36, turn: -28.7 },
    ],
    scripts: { 0: stop },
  },
}

const sides = {
  R: {
    lid: { at: [-2.7, -14], scale: 0.526, skew: mirrored },
    opening: ellipse(-18.5, 6, 10.5, 12.5),
    pupil: -30.7,
    tear: { at: [-18.5, 17], scale: [1, 1.208] },
  },
  L: {
    lid: { at: [1, -14], scale: 0.526 },
    opening: ellipse(16.8, 6, 10.5, 12.5),
    pupil: 5.3,
    tear: { at: [16.8, 17], scale: [1.16, 1.329], skew: mirrored },
  },
} as const

interface Eyes {
  frames: number
  lidFrames: LidFrames
  /** Whether the pupil looks away from the girl on the first frame, and on which frames that changes. */
  away?: boolean
  turns?: readonly number[]
  cries?: true
}

const eye = ({ frames, lidFrames, away = false, turns = [], cries }: Eyes, side: keyof typeof sides): SymbolRecord => {
  const { lid, opening, pupil, tear } = sides[side]
  const look = (isAway: boolean) => ({ at: [pupil + (isAway ? 4 : 0), -4] as const })
  const keys = steps(Object.fromEntries(turns.map((frame, i) => [frame, look(away === (i % 2 === 1))])))
  return blink(frames, [
    {
      lids: { open: { show: 'bni_1', ...lid, opening }, closed: { show: 'bni', ...lid } },
      lidFrames,
      inside: [{ show: 'catib1', ...look(away), scale: 0.43, keys }],
      over: cries ? [{ show: 'Eyedroprabbit', ...tear }] : [],
    },
  ])
}

const oneBlink: LidFrames = { 0: 'open', 9: 'closed', 13: 'open' }

const eyes: Record<string, Eyes> = {
  Mc_Rabbit_eyes1looktibo: { frames: 40, lidFrames: oneBlink },
  Mc_Rabbit_eyeslooking: { frames: 40, lidFrames: { ...oneBlink, 35: 'closed', 39: 'open' }, away: true, turns: [13, 39] },
  Mc_Rabbit_eyessad: { frames: 30, lidFrames: { 0: 'open', 4: 'closed', 8: 'open' }, away: true, cries: true },
}
const eyesOf = (side: keyof typeof sides) =>
  Object.fromEntries(Object.entries(eyes).map(([name, row]) => [`${name}_${side}`, eye(row, side)]))

const bandage = (colour: string, edge: string, motif: Drawing[] = []): Layer => ({
  draw: [
    {
      path: 'M-42 -26H42A14 14 0 0 1 56 -12V12A14 14 0 0 1 42 26H-42A14 14 0 0 1 -56 12V-12A14 14 0 0 1 -42 -26z',
      fill: colour,
      stroke: edge,
      width: 3,
    },
    { path: 'M-20 -20H20V20H-20z', fill: '#fff', alpha: 0.55 },
    ...motif,
  ],
})

const bandages = ['Greenbandagecopy', 'Yellowbandageonswabcopy', 'Bandage3copy', 'fishbandagecopy', 'bluebandagecopy', 'pandabandagecopy']

export const rabbitParts: Library = {
  ...pieces({
    Mc_Rabbit_ear: { show: 'bny', at: [0, -58], scale: 0.821 },
    Mc_Rabbit_teal: { show: 'bnyt', at: [-11, -16], scale: 0.748 },
    Mc_rabbit_arm: { show: 'bnyhhh', at: [-13, -20], scale: 0.836 },
    Mc_Rabbit_bodycopy: { show: 'bnyy_1', at: [-52, -36], scale: 0.741 },
    Mc_Rabbit_bodycopy2: { show: 'Bitmap16', at: [-65, -43], scale: 0.608 },
    kjj: { draw: { path: ellipse(0, 0, 9, 5), fill: '#F2933A', alpha: 0.8 } },
    Symbol2: {
      draw: { path: 'M0 0C5 7 6 10 6 13A6 6 0 0 1 -6 13C-6 10 -5 7 0 0z', fill: '#8FD4F7', stroke: '#5FB0DD', width: 1, alpha: 0.8 },
    },
    Greenbandagecopy: bandage('#9BD77B', '#5E9C45'),
    Yellowbandageonswabcopy: bandage('#FFDC6B', '#C99A22'),
    Bandage3copy: bandage('#F6CFA8', '#C78F5E'),
    fishbandagecopy: bandage('#BFE8F5', '#5FA6BF', [
      { path: 'M-16 0Q0 -16 12 0L20 -8V8L12 0Q0 16 -16 0z', fill: '#FF9C5A' },
      { path: ellipse(-8, -2, 2), fill: '#333' },
    ]),
    bluebandagecopy: bandage('#8DC3F2', '#4A83BF'),
    pandabandagecopy: bandage('#FFC6DA', '#CC7C9B', [
      { path: ellipse(-11, -11, 6) + ellipse(11, -11, 6), fill: '#444' },
      { path: ellipse(0, 0, 16, 14), fill: '#fff' },
      { path: ellipse(-6, -1, 4, 5) + ellipse(6, -1, 4, 5) + ellipse(0, 6, 2.5, 1.5), fill: '#444' },
    ]),
  }),
  ...sheets,
  ...bodies,
  ...eyesOf('R'),
  ...eyesOf('L'),
  Eyedroprabbit: {
    frames: 30,
    layers: [
      {
        show: 'Symbol2',
        scale: [1.046, 0.794],
        skew: [-4.6, -4.3],
        keys: { 14: { at: [0, 0.5], scale: 1, skew: [0, 0] }, 29: { at: [0, 0], scale: [1.046, 0.794], skew: [-4.6, -4.3] } },
      },
    ],
  },
  Mc_bandagebunchcopy: {
    frames: 6,
    labels: Object.fromEntries(bandages.map((_, i) => [`b${i + 1}`, i])),
    layers: bandages.map((show, i) => ({ show, scale: 0.875, on: [i, i] })),
    scripts: { 0: stop },
  },
}
