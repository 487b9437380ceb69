// What the episodes of the eye tests share.
import type { Story } from '../../level_player/story'

/** The table top: it shows one panel at a time. */
export const table = 'tableMc.sqrTable'

export const doctorAsks = { who: 'doctor', at: [330, 70] } as const

/** The rows of the checklist that the player chooses. */
export type Test = 'compCheckmc' | 'numberCheckmc' | 'shapeCheckmc' | 'fruitCheckmc' | 'visualCheckmc'

/** Nobody talks, and everybody waits for the player. */
export const atEase = (story: Story) => story.pose({ mom: 'lookAtHSit', nuvi: 'expTenseRed', doc: 'normal' })

export const doctorSays = (story: Story, talk: string) => story.pose({ nuvi: 'lookAtDocEye', doc: talk })

/** Something leaves the table. */
export function putAway(story: Story, path: string, label: string) {
  story.play(path, label)
  story.game.play('subpannelgout01')
}

/** Whenever the room comes on, all that is in it would start by itself. */
export function tidyRoom(story: Story) {
  story.blank(table, 'eyeMachine', 'arrowMcNew', 'sparkAnim', 'bttlTowelMc', 'darkMc', 'mom1')
  story.hide('blueBttl', 'towelMc', 'blueBttl1', 'goggleMc')
  story.pose({ chairMc: 'chairTask', doc: 'normal', mom: 'lookAtHSit' })
}
