// Walks the whole library: what a symbol names exists, it plays through, and it is as large as it was drawn to be.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { type Box, boxThrough, union } from '../../src/stage/box'
import { Clip } from '../../src/stage/clip'
import type { Part } from '../../src/stage/part'
import type { SymbolRecord } from '../../src/stage/symbol'
import { inUse, library } from '../../src/symbol_library'
import { gathered } from '../../src/symbol_library/families'
import { spokenWords } from '../../src/symbol_library/speech_boxes/words'
import { nodeStage, pictures } from '../../tools/look/node_stage'

const symbols = Object.entries(library)
/** The sizes in boxes.tsv are rounded to a tenth, and the parts of a symbol add up. */
const tolerance = 0.7

test('no two symbols can have the same name, and none is called like a picture', () => {
  // The library already has a `towel`, so adding another must fail, and the message has to name
  // it.
  expect(() => gathered<SymbolRecord>(library, { towel: { layers: [] } })).toThrow('"towel"')
  expect(Object.keys(library).filter(name => pictures.has(name))).toEqual([])
})

/**
 * From these screens the search below reaches whatever a player can get to see.
 */
const screens = [
  'Welcome',
  'Instruction',
  'CreditScreen',
  'LevelInstruction',
  'Levelup',
  'YouWin',
  'Step1',
  'Step2',
  'Step3',
  'Step4',
  'Step5',
]

/** Spares that stay with their family, as rows of its table. So do the single eyes, which come with every pair. */
const spareRows = [
  'Mc_rabbitstnd_KITE',
  'BNeye_redeye',
  'BN_sob_red_eye_stand',
  'Babystndstp4sobLwithremote',
  'Babystndstp4normall_with_gamelookatmom',
  'mouthmcopy2',
]
/**
 * Names that contain `eye` and end in R or L.
 */
const singleEye = /eye.*[RL]$/

test('what no screen shows stands among the spares, and no spare is shown', () => {
  const shown = new Set(screens)
  // A set that grows while it is walked also visits what was added. This therefore follows the
  // layers down to any depth, and it ends because a name already in the set isn't added again.
  for (const name of shown) for (const { show = '' } of library[name]!.layers) if (show in library) shown.add(show)
  // `in` binds tighter than `!==`, so this compares being shown with being in `inUse`. It finds
  // both a spare that is shown and a symbol in use that no screen shows.
  const misplaced = Object.keys(library).filter(name => shown.has(name) !== name in inUse && !singleEye.test(name))
  // Compared as a whole, so a name in `spareRows` that is no longer out of place has to be removed
  // from there.
  expect(new Set(misplaced)).toEqual(new Set(spareRows))
})

test('every symbol and picture that a layer shows exists', () => {
  const missing = symbols.flatMap(([name, { layers }]) =>
    layers.filter(({ show }) => show && !(show in library) && !pictures.has(show)).map(({ show }) => `${name}: ${show}`),
  )
  expect(missing).toEqual([])
})

test('every label, span and key lies within its symbol, and every held frame within the clip it shows', () => {
  // Pictures, and layers that show nothing, count as one frame. Holding any frame but 0 of them is
  // reported.
  const framesOf = (name?: string) => library[name ?? '']?.frames ?? 1
  const outside = symbols.flatMap(([name, { frames = 1, labels = {}, scripts = {}, layers }]) => {
    // Frames count from 0, so in a symbol of 10 frames the last allowed number is 9. Without
    // labels, scripts or keys this is -Infinity, which passes.
    const last = Math.max(
      ...Object.values(labels),
      ...Object.keys(scripts).map(Number),
      ...layers.flatMap(({ on = [], keys = {} }) => [...on.flat().map(Number), ...Object.keys(keys).map(Number)]),
    )
    // A frame can be held by the layer as a whole or by single keys, so both are looked at.
    const held = layers.flatMap(({ show, held, keys = {} }) =>
      [held, ...Object.values(keys).map(key => key.held)]
        .filter(frame => frame !== undefined && frame >= framesOf(show))
        .map(frame => `${show} ${frame}`),
    )
    return last >= frames || held.length ? [`${name}: ${last >= frames ? last : held}`] : []
  })
  expect(outside).toEqual([])
})

test('no talk holds a frame of a speech box that has no words', () => {
  const empty = symbols.flatMap(([name, { layers }]) =>
    layers.flatMap(({ show = '', held, keys = {} }) =>
      [held, ...Object.values(keys).map(key => key.held)]
        .filter(line => line !== undefined && show in spokenWords && !spokenWords[show]![line]?.trim())
        .map(line => `${name}: ${show} ${line}`),
    ),
  )
  expect(empty).toEqual([])
})

test('every symbol plays through all its frames, and its scripts find the parts that they ask for', () => {
  for (const [name, { frames = 1 }] of symbols) {
    // A new stage for each symbol, so that none meets what the scripts of another have left
    // behind.
    const stage = nodeStage(library)
    const clip = stage.create(name)
    stage.root.add(clip)
    const playThrough = () => {
      for (let frame = 0; frame < frames; frame++) {
        // Each frame is entered by itself and then given a tick, so scripts that would stop or
        // jump can't keep the later frames from being reached.
        clip.stopAt(frame)
        stage.tick()
      }
    }
    expect(playThrough, name).not.toThrow()
  }
})

/** The box around the boxes of its parts, which is larger than that around its drawings when parts are turned. */
function loosely(part: Part): Box | null {
  // Something that isn't a clip has no children, so its own box ends the recursion.
  if (!(part instanceof Clip)) return part.box()
  return part.children.reduce<Box | null>((all, child) => {
    // Each level puts an upright box around boxes that may already be too large, which is why
    // turned parts make the result grow. A child that draws nothing gives null and adds nothing.
    const box = loosely(child)
    return union(all, box && boxThrough(child.placed(), box))
  }, null)
}

test('every symbol fills the box that its drawings were made for', () => {
  // The first row holds the column names and is left out.
  const rows = readFileSync(new URL('boxes.tsv', import.meta.url), 'utf8')
    .trim()
    .split('\n')
    .slice(1)
  const wrong = rows.flatMap(row => {
    const [name, ...numbers] = row.split('\t') as [string, ...string[]]
    const [x, y, width, height] = numbers.map(Number) as [number, number, number, number]
    const part = nodeStage(library).create(name)
    // A symbol that draws nothing is treated as a box of zeros.
    const [tight, loose] = [part.box() ?? [0, 0, 0, 0], loosely(part) ?? [0, 0, 0, 0]]
    // Each recorded edge must lie between the tight and the loose box, give or take the tolerance.
    // With a left edge of -10 in the tight and -14 in the loose box, anything between -14.7 and
    // -9.3 fits.
    const fits = [x, y, x + width, y + height].every(
      (edge, i) => edge > Math.min(tight[i]!, loose[i]!) - tolerance && edge < Math.max(tight[i]!, loose[i]!) + tolerance,
    )
    const [left, top, right, bottom] = tight as Box
    // As its row would have to read.
    return fits ? [] : [[name, ...[left, top, right - left, bottom - top].map(number => Number(number.toFixed(1)))].join('\t')]
  })
  expect(wrong).toEqual([])
})
