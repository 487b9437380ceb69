// What a level is made of. Each level is told in a file of its own; Story plays it.

import type { Who } from './state'
import type { Story } from './story'

/** What a character wants, what the player does about it, and what happens then. */
export interface Want {
  /** Nuvi's, if left out. */
  who?: Who
  /** Where the bubble stands that shows it, and whether it points the other way. Without a place there is no bubble. */
  at?: readonly [x: number, y: number]
  mirrored?: true
  /** The character does not grow impatient over it. */
  quiet?: true
  /** What is to be pressed as soon as the bubble is open, and the spot of the hint hand that shows it. */
  press: string
  hint?: string
  /** The press takes something up, and a second press has to bring it to where it belongs. */
  carry?: Carry
  happens(): void
}

export interface Carry {
  /** The part that hangs under the pointer meanwhile. */
  copy: string
  /** It counts wherever this draws. */
  onto: string
  hint?: string
  /** What it leaves behind. */
  taken(): void
  /** The character goes on waiting until it is there. */
  stillWanted?: true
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
  /** What the scripts of this level's clips call. */
  callbacks: Readonly<Record<string, () => void>>
}

export type TellLevel = (story: Story) => Level
