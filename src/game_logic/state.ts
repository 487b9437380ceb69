// What the game knows at this moment.
import type { Clip } from '../stage/clip'

export const everyone = ['nuvi', 'mom', 'doctor'] as const
export type Who = (typeof everyone)[number]

/** One of those who want something of the player. */
export class Character {
  /** The part that stands for the character now, and shows the moods. */
  figure: Clip | null = null
  /** The name of the want, which is also the label of its picture in the bubble; empty for none. */
  want = ''
  /** For so many ticks the bubble has been due to open; null, if it is not. */
  bubbleDue: number | null = null
  /** For so many ticks the character has waited since the last mood; null, if nothing makes it impatient. */
  waited: number | null = null

  constructor(
    /** Told by the names in a scene: `bubbleM` is Mom's, and calls back as `actHintM_step2`. */
    readonly letter: 'H' | 'M' | 'D',
    /** Ticks from a want to its bubble. */
    readonly bubbleDelay: number,
    /** Ticks from one mood to the next. */
    readonly patience: number,
  ) {}
}

/** What every level starts with. */
const startState = () => ({
  characters: {
    nuvi: new Character('H', 30, 120),
    mom: new Character('M', 30, 100),
    doctor: new Character('D', 15, 100),
  } satisfies Record<Who, Character>,
  /** The copy under the pointer. */
  dragObject: null as Clip | null,
  /** The level-up panel stands over the finished level. */
  levelupDone: false,
})

export type State = ReturnType<typeof newState>

export function newState() {
  const state = {
    ...startState(),
    /** 1 to 5; 6 on the win screen. */
    currentLevel: 1,
    maxLevel: 5,
    /** The level container, while a level stands. */
    currentStep: null as Clip | null,
    /** The screen or level container that shows. */
    currentScreen: null as Clip | null,
  }
  // Programs that play the game read the wants by letter: `nextActionM` is what Mom wants, and `showBubbleM` whether her bubble is due.
  for (const who of everyone) {
    const { letter } = state.characters[who]
    Object.defineProperties(state, {
      [`nextAction${letter}`]: { get: () => state.characters[who].want },
      [`showBubble${letter}`]: { get: () => state.characters[who].bubbleDue !== null },
    })
  }
  return state
}

/** Nothing is scored: it resets what happened in the levels, but not which level and screen show. */
export const resetScore = (state: State) => Object.assign(state, startState())
