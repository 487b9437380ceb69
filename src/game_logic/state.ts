// What the game knows at this moment. The names end in the character they belong to: H is Nuvi, M is Mom, D is the Doctor.
import type { Clip } from '../stage/clip'

export type Who = 'H' | 'M' | 'D'

/** What a character wants, and how long the player has been about it. */
type WantsOf<W extends Who> = {
  /** The want, which is also the label of its picture in the bubble; empty for none. */
  [K in `nextAction${W}`]: string
} & {
  /** The bubble is due to open. */
  [K in `showBubble${W}`]: boolean
} & {
  /** The character waits patiently: no time is counted. */
  [K in `isWaiting${W}`]: boolean
} & { [K in `bubbleCnt${W}` | `waitingTime${W}`]: number }

/** What every level starts with. */
const startState = () => ({
  ...wants('H'),
  ...wants('M'),
  ...wants('D'),
  currentNuvi: null as Clip | null,
  currentMom: null as Clip | null,
  currentDoc: null as Clip | null,

  /** The copy under the pointer. */
  dragObject: null as Clip | null,
  /** The level-up panel stands over the finished level. */
  levelupDone: false,
})

function wants<W extends Who>(who: W) {
  return {
    [`nextAction${who}`]: '',
    [`showBubble${who}`]: false,
    [`isWaiting${who}`]: true,
    [`bubbleCnt${who}`]: 0,
    [`waitingTime${who}`]: 0,
  } as WantsOf<W>
}

const flow = () => ({
  /** 1 to 5; 6 on the win screen. */
  currentLevel: 1,
  maxLevel: 5,
  /** The level container, while a level stands. */
  currentStep: null as Clip | null,
  /** The screen or level container that shows. */
  currentScreen: null as Clip | null,
})

export type State = ReturnType<typeof startState> & ReturnType<typeof flow>

export const newState = (): State => ({ ...startState(), ...flow() })

/** Nothing is scored: it resets what happened in the levels, but not which level and screen show. */
export const resetScore = (state: State) => Object.assign(state, startState())
