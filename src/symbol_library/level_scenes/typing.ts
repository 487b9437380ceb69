// What is written while the child watches: lines of words, and the stroke of a tick.
import { type Layer, rectangle, type Writing } from '../../stage/symbol'
import { onEachFrame } from '../families'

type Window = readonly [x: number, y: number, width: number, height: number]

/** The layer comes on at the first frame and is uncovered from left to right, evenly through the window, until the last. */
export function uncovered(layer: Layer, [x, y, width, height]: Window, first: number, last: number): Layer {
  const steps = last - first + 1
  const mask = (step: number) => (step < steps ? rectangle(x, y, (width * step) / steps, height) : null)
  return { ...layer, on: [first], keys: onEachFrame(first, last, frame => ({ mask: mask(frame - first + 1) })) }
}

/** A letter is no wider than this on average, in parts of its size. */
export const letterWidth = 0.52

/** One line after the other at an even pace, from frame 1 to the last. The middle of their height lies on the origin. */
export function typed(lines: readonly string[], last: number, { size, align = 'left' }: Pick<Writing, 'size' | 'align'>): Layer[] {
  const lineHeight = 1.2 * size
  const frameAfter = (count: number) => Math.round((last * lines.slice(0, count).join('').length) / lines.join('').length)
  return lines.map((words, i) => {
    const width = words.length * size * letterWidth
    const middle = (i - (lines.length - 1) / 2) * lineHeight
    const line: Layer = { write: { words, size, align, colour: '#1F3A68' }, at: [0, middle + 0.35 * size] }
    return uncovered(line, [align === 'left' ? 0 : -width / 2, middle - size, width, 2 * size], frameAfter(i) + 1, frameAfter(i + 1))
  })
}
