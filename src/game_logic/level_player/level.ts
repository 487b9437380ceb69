// What a level is made of. Each level, or each of its chapters, is told in a file of its own; Story plays it.
import type { Clip } from '../../stage/clip'
import { gathered } from '../../symbol_library/families'
import type { Who } from '../state'
import type { Story } from './story'

/** What a character wants, what the player does about it, and what happens then. There is one want at a time. */
export interface Want {
  /** Nuvi's, if left out. */
  who?: Who
  /** Where the bubble stands that shows it, and which way. Without a place there is no bubble, and nobody grows impatient. */
  at?: readonly [x: number, y: number]
  mirrored?: true
  upsideDown?: true
  /** The character does not grow impatient over it. */
  quiet?: true
  /** The spot of the hint hand. */
  hint?: string
  /**
   * The part that is to be pressed as soon as the bubble is open, or several to choose from.
   * Without any, the thing to carry is in the hand at once, and a bubble is open at once.
   */
  press?: string | readonly string[]
  /** The names of those that count no longer. */
  except?: ReadonlySet<string>
  /** By the name of a part to press: the icon that lights up while the pointer is over that part. */
  lights?: Readonly<Record<string, string>>
  /** The part to press shakes now and then. */
  shakes?: true
  /** The press has to last. */
  hold?: Hold
  /** The press takes something up. */
  carry?: Carry
  /** Hears the name of the part that was pressed. */
  happens(pressed: string): void
}

export interface Hold {
  begins(pressed: string): void
  /** Runs at the press and on every tick after it, and tells whether that was enough. */
  goesOn(pressed: string): boolean
  ends(): void
}

/** Without a place to put it down or to rub, taking the thing up is all that is wanted, and it stays in the hand. */
export interface Carry {
  /** The part that hangs under the pointer meanwhile. */
  copy: string
  /** What it leaves behind. */
  taken?(): void
  /** How large it was where it was taken, as a share of its size in the hand, which it reaches smoothly. */
  sizeBefore?: number
  /** It stays this high wherever the pointer is, and goes only from side to side. */
  height?: number
  hint?: string
  /** The character goes on waiting until it is there ... */
  stillWanted?: true
  /** ... but with fresh patience, now that the player has begun. */
  patientAnew?: true
  /** A second press puts it down wherever this part draws ... */
  onto?: string
  /** ... or it is rubbed with. */
  rub?: Rub
  /** Runs when it has been put down. The copy is back where it was last seen, to be moved on from there or hidden. */
  putDown?(copy: Clip): void
}

export interface Rub {
  /** The places, and the steps that each of them takes. */
  steps: Readonly<Record<string, number>>
  /** So many moves make a step. A second of rubbing is 60 moves. */
  moves: number
  /** So many steps will do; all, if left out. */
  enough?: number
  step(place: string, left: number): void
}

/** A stretch of a level. A long level is told in several, each in a file of its own. */
export interface Episode {
  wants: Wants
  callbacks: Callbacks
}

export const joined = (...episodes: readonly Partial<Episode>[]): Episode => ({
  wants: gathered(...episodes.map(({ wants = {} }) => wants)),
  callbacks: gathered(...episodes.map(({ callbacks = {} }) => callbacks)),
})

export interface Level extends Episode {
  /** The symbol that holds the scene. */
  container: string
  /** The tick of the first action. */
  opensAt: number
  /** Puts the scene in order before anything moves. */
  setInitState(): void
  decideFirstAction(): void
}

/** By the name that is also the label of the picture in the bubble. */
export type Wants = Readonly<Record<string, Want>>

/** What the scripts of the clips call. */
type Callbacks = Readonly<Record<string, () => void>>

export type TellLevel = (story: Story) => Level
