// The page before a level: where it plays, what it is about, and Start.
import { ellipse, type Layer, type Library, rectangle, type Span } from '../../stage/symbol'
import { linkButtons } from '../menu_screens/link_buttons'
import { briefings } from '../menu_screens/words'

/** Something that the level is about, for all who cannot read yet: a picture of this size. */
const thing = (show: string, width: number, height: number): Layer => ({
  show,
  pivot: [width / 2, height / 2],
  scale: 90 / Math.hypot(width, height),
})

interface Briefing {
  level: keyof typeof briefings
  on: Span
  scene: Layer
  things: readonly Layer[]
}

// A level's page is the frame before its number. Level 2 has none, and its frame shows the next one.
const pages: readonly Briefing[] = [
  {
    level: 1,
    on: [0, 0],
    scene: { show: 'bg_l_1', at: [-2, -29] },
    things: [{ show: 'skipingonfloordragobj' }, thing('Bitmap198', 153, 182), thing('Bitmap13', 195, 267)],
  },
  {
    level: 3,
    on: [1, 2],
    scene: { show: 'level_info_2', at: [406.1, 214.1] },
    things: [thing('Bitmap104', 105, 129), thing('_88', 386, 396), thing('_65', 212, 125)],
  },
  {
    level: 4,
    on: [3, 3],
    scene: { show: 'level_info_3', at: [406.1, 214.1] },
    things: [thing('Bit45map3', 136, 273), thing('BT002', 127, 118), thing('_130', 85, 109)],
  },
  {
    level: 5,
    on: [4, 4],
    scene: { show: 'level_info_4', at: [406.1, 214], scale: 1.02 },
    things: [thing('SUNGLASS', 204, 71), thing('Bit45map3', 136, 273), thing('_165', 320, 248)],
  },
]

const lineHeight = 27
const firstLine = 182
const panelEnd = 412

/** The things stand side by side and fill the room that the words leave. */
function below(words: string): Layer {
  const wordsEnd = firstLine + lineHeight * (words.split('\n').length - 1) + 6
  return { at: [402.5, (wordsEnd + panelEnd) / 2], scale: Math.min(1.2, (panelEnd - wordsEnd) / 122) }
}

const inCircles = (things: readonly Layer[]) =>
  things.flatMap((layer, i): Layer[] => {
    const at = [124 * (i - 1), 0] as const
    return [
      { draw: { path: ellipse(0, 0, 54), fill: '#E3F4FF', stroke: '#8CCBEF', width: 3 }, at },
      { ...layer, at },
    ]
  })

export const briefing: Library = {
  LevelInstruction: {
    frames: 5,
    layers: [
      ...pages.map(({ scene, on }) => ({ ...scene, on })),
      { draw: { path: rectangle(-8, -8, 820.3, 502.2), fill: '#000', alpha: 0.467 } },
      { show: 'instr', at: [125, 65] },
      { name: 'BtnStart', show: 'Symbol168', at: [736.8, 417.3] },
      ...pages.flatMap(({ level, on }): Layer[] => [
        { write: { words: briefings[level].body, size: 20, weight: 400, lineHeight }, at: [163, firstLine], on },
        { write: { words: briefings[level].heading, size: 36, colour: '#FF0066', align: 'center' }, at: [402.5, 144], on },
        { show: `thingsOfLevel${level}`, ...below(briefings[level].body), on },
      ]),
      ...linkButtons,
    ],
  },
  ...Object.fromEntries(pages.map(({ level, things }) => [`thingsOfLevel${level}`, { layers: inCircles(things) }])),
}
