// What a level is made of. Each level is told in a file of its own; Story plays it.

import type { Who } from './state'
import type { Story } from './story'

/** A wish that a character shows in a bubble. */
export interface Want {
  /** Nuvi's, if left out. */
  who?: Who
  /** Where the bubble stands, and whether it points the other way. */
  at: readonly [x: number, y: number]
  mirrored?: true
  /** The character does not grow impatient over it. */
  quiet?: true
  /** What can be pressed while the bubble is open. */
  enables?: string
  /** Where the hint hand points as soon as the bubble is open. */
  hint?: string
}

interface Deed {
  /** It counts for this want only, and closes it. */
  want: string
  happens(): void
}

/** A press with empty hands. The want's bubble must be open. */
export interface Tap extends Deed {
  press: string
  /** It takes a second deed to fulfil the want. */
  keepsWant?: true
}

/** A press with something carried, where the thing named by `onto` draws. */
export interface Drop extends Deed {
  carried: string
  onto: string
}

export interface Level {
  /** The symbol that holds the scene. */
  container: string
  /** The tick of the first action. */
  opensAt: number
  /** Puts the scene in order before anything moves. */
  setUp(): void
  decideFirstAction(): void
  wants: Readonly<Record<string, Want>>
  taps: readonly Tap[]
  drops: readonly Drop[]
  /** What the scripts of this level's clips call. */
  callbacks: Readonly<Record<string, () => void>>
}

export type TellLevel = (story: Story) => Level
