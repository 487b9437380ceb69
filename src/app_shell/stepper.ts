// Lets a program play the game: with `?step` in the address no clock runs, and `window.stepper` moves the game on.
import type { Game } from '../game_logic/shell'
import type { Box } from '../stage/box'
import type { Clip } from '../stage/clip'
import type { Part } from '../stage/part'
import { targetAt } from '../stage/pointer'
import { type Stage, stageHeight, stageWidth } from '../stage/stage'
import type { Point } from '../stage/symbol'
import { isLinkButton } from '../symbol_library/menu_screens/link_buttons'

declare global {
  interface Window {
    stepper?: ReturnType<typeof stepperFor>
  }
}

/** Random numbers that come out the same again for the same seed. */
const seeded = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0
  let t = Math.imul(seed ^ (seed >>> 15), 1 | seed)
  t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
  return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32
}

function isWithin(part: Part | null, whole: Part) {
  let above = part
  while (above && above !== whole) above = above.parent
  return above === whole
}

/** So many points across and down are tried. */
const tries = 40

const pointsIn = ([left, top, right, bottom]: Box) =>
  Array.from(
    { length: tries ** 2 },
    (_, i): Point => [
      left + ((right - left) * (Math.floor(i / tries) + 0.5)) / tries,
      top + ((bottom - top) * ((i % tries) + 0.5)) / tries,
    ],
  )

/** The point nearest to the middle of them all: it is well inside. */
function innermost(points: Point[]): Point | null {
  const middle = [0, 1].map(axis => points.reduce((sum, point) => sum + point[axis]!, 0) / points.length)
  const distance = ([x, y]: Point) => Math.hypot(x - middle[0]!, y - middle[1]!)
  return points.sort((a, b) => distance(a) - distance(b))[0] ?? null
}

/** The part of the stage in which it draws. */
function boxOnStage(part: Part): Box {
  const [left, top, right, bottom] = part.box() ?? [0, 0, 0, 0]
  const corners = [part.toStage([left, top]), part.toStage([right, top]), part.toStage([left, bottom]), part.toStage([right, bottom])]
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)]
  return [
    Math.max(0, Math.min(...xs)),
    Math.max(0, Math.min(...ys)),
    Math.min(stageWidth, Math.max(...xs)),
    Math.min(stageHeight, Math.max(...ys)),
  ]
}

/** A list that grows with all that the clips call. */
function callsOf({ game }: Stage) {
  const calls: string[] = []
  const { call } = game
  game.call = callback => {
    calls.push(callback)
    call(callback)
  }
  return calls
}

export const stepperFor = (game: Game) => ({
  state: game.state,

  /** The callbacks of the clips, as they came. */
  calls: callsOf(game.stage),

  /** Moves the whole game on by so many ticks and draws once. */
  ticks: (count: number) => game.clock.ticks(count),

  /** Finds a part by its path of names on the screens that show, the front one first. */
  part(path: string): Clip {
    const screens = [...game.stage.root.children].reverse() as Clip[]
    const part = screens.map(screen => screen.find(path)).find(Boolean)
    if (!part) throw new Error(`nothing on the screen has the path "${path}"`)
    return part as Clip
  },

  /** A point of the stage at which the part draws and gets a press. In a level only the link buttons can take one away from it. */
  hits(path: string) {
    const part = this.part(path)
    const { currentStep } = game.state
    const isPlayedWith = currentStep && isWithin(part, currentStep) && !isLinkButton(part.name)
    const reaches = (target: Part | null) => (isPlayedWith ? !isLinkButton(target?.name ?? '') : isWithin(target, part))
    const isFree = (point: Point) => reaches(targetAt(game.stage.root, point))
    const points = pointsIn(boxOnStage(part)).filter(point => part.hits(point))
    const middle = innermost(points)
    // What lies in front takes long to find, and rarely covers the middle.
    return !middle || isFree(middle) ? middle : innermost(points.filter(isFree))
  },

  /** From now on the same seed brings the same random draws. */
  seed(number: number) {
    game.random = seeded(number)
  },
})

export function offerStepper(game: Game) {
  // As many as run behind the loading screen when the clock runs.
  game.clock.ticks(6)
  window.stepper = stepperFor(game)
}
