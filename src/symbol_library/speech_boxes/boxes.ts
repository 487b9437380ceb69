// The boxes in which the words stand, and how a box comes and goes while somebody speaks.
import { wordsOf } from '../../../sound/voices'
import { type Layer, type Library, mirrored, type Point, rest } from '../../stage/symbol'
import { pieces, records, sheet } from '../families'
import { hangingLines, spokenWords } from './words'

/** Letters are this large in a box, and a word that stands alone larger. On the stage they are to be 18 pixels or more. */
const letters = { size: 20, alone: 32, width: 0.49 } as const
const lineHeight = 22.5
const ink = '#33294F'
/** The pictures of a box: without its tail, around this middle, and the tip of the tail. */
const standing = { show: 'momtextbox', width: 322, height: 134, middle: [2.2, -12], tip: [-120, 76] } as const
const hanging = { show: 'momtextboxcopy', width: 323, height: 110, middle: [2.5, -6], tip: [141, -93] } as const
/** The tip of the tail in every box: by this point it is placed. */
const tip: Point = [42.6, 36.5]

/** One line of a speaker: the box as large as the words need, and the words in it. It is drawn for a figure that is shown mirrored. */
export const line = (words: string, hangs?: boolean): Layer[] => {
  const picture = hangs ? hanging : standing
  const lines = words.split('\n')
  const longest = Math.max(...lines.map(({ length }) => length))
  const size = lines.length > 1 ? letters.size : letters.alone
  const width = (Math.max(4, longest) * size * letters.width + 34) / picture.width
  const height = (Math.max(2, lines.length) * lineHeight + 20) / picture.height
  const at: Point = [tip[0] + picture.tip[0] * width, tip[1] - picture.tip[1] * height]
  const middle: Point = [at[0] - picture.middle[0] * width, at[1] + picture.middle[1] * height]
  const firstLine = middle[1] + 0.35 * size - ((lines.length - 1) * lineHeight) / 2
  return [
    { show: picture.show, at, scale: [-width, height] },
    { write: { words, size, lineHeight, colour: ink, align: 'center' }, at: [middle[0], firstLine] },
  ]
}

export const boxes: Library = {
  ...pieces({
    momtextbox: { show: 'Bitmap18', at: [-163, -83], scale: 0.5 },
    momtextboxcopy: { show: 'Bitmap95', at: [-163, -99] },
  }),
  ...records(spokenWords, (lines, box) => {
    const frames = Object.keys(lines).map(Number)
    return sheet(
      Math.max(...frames) + 1,
      Object.fromEntries(frames.map(frame => [frame, line(lines[frame]!, hangingLines[box]?.includes(frame))])),
    )
  }),
  // In his picture frame the Doctor needs no box.
  doctor_text: {
    layers: [{ write: { words: wordsOf.Nameshape, size: 40, lineHeight: 46, colour: ink, align: 'center' } }],
  },
}

export interface Speech {
  box: keyof typeof spokenWords
  line: number
  /** The frames on which the box starts to grow, is full, starts to shrink and is gone. The voice starts when it is full. */
  frames: readonly [shown: number, full: number, until: number, gone: number]
  /** Where it comes out beside the head, and where it stands. */
  from: Point
  to: Point
  scale: number
  /** The tail then points the other way. The words stay readable. */
  mirrored?: boolean
}

/** The layer that a figure needs in front of everything else to say a line. */
export const speechBox = ({ box, line, frames: [shown, full, until, gone], from, to, scale, mirrored: isMirrored }: Speech): Layer => ({
  show: box,
  held: line,
  on: [shown, gone],
  at: from,
  scale: 0.243,
  skew: isMirrored ? mirrored : undefined,
  pivot: tip,
  alpha: 0,
  keys: { [full]: { at: to, scale, alpha: 1 }, [until]: {}, [gone]: rest },
})
