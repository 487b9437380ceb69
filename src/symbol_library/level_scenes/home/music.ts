// The button that starts the dance, and the notes that float out of it and out of the television.
import { ellipse, type Key, type Layer, type Library, type Point } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { onEachFrame, pieces, pulse, states } from '../../families'

/** A note is on its way for so many frames, and then starts anew. */
const flight = 53

/** Notes, one behind the other, on a wavy way from the origin to this point. They stay upright, and fade as they arrive. */
const notes = ([x, y]: Point, count: number, ahead = 0): Layer[] =>
  Array.from({ length: count }, (_, note) => {
    const placeOn = (frame: number): Key => {
      const far = (frame / flight + (note + ahead) / count) % 1
      const wave = Math.sin(2 * Math.PI * far + 2 * note)
      return { at: [x * far + 5 * wave, y * far + 9 * wave], scale: 1.3 + far, turn: 14 * wave, alpha: Math.min(1, 6 * far, 3 * (1 - far)) }
    }
    return { show: note % 2 ? 's1' : 's2', keys: onEachFrame(0, flight - 1, placeOn) }
  })

const noteEmblem = { stems: 'M-8.5 15V-15L17.5-21V9M-8.5-7L17.5-13', heads: ellipse(-14.5, 16, 9, 7) + ellipse(11.5, 10, 9, 7) }
const aboveTheStage = { at: [0, -230.2], scale: [0.9, 1.32] } as const

export const music: Library = {
  music: { frames: flight, layers: notes([170, -70], 5) },

  // It drops in from above the stage.
  music_button_3: {
    frames: 11,
    labels: { blank: 10 },
    layers: [
      {
        show: 'music_button',
        name: 'mc',
        on: [0, 9],
        ...aboveTheStage,
        keys: { 4: { at: [0, 7.1], scale: [0.92, 1.09] }, 9: { at: [0, 0], scale: 1 } },
      },
    ],
    scripts: { 0: stop, 9: stop, 10: stop },
  },
  // Off, and on.
  music_button: states({ show: 'music_button_1copy' }, { show: 'music_button_1' }),
  music_button_1copy: pulse({ show: 'waedfgtfgj' }, 13, 1.1),
  // The notes spread over the room, to where Nuvi and the cat dance.
  music_button_1: {
    frames: flight,
    layers: [...notes([-190, -20], 4), ...notes([-140, 110], 4, 0.33), ...notes([15, 170], 4, 0.67), { show: 'zrfsdfsd' }],
  },
  zrfsdfsd: pulse({ show: 'zsersef' }, 19, 1.15),

  ...pieces({
    s1: { show: '_187', at: [-5, -5], scale: 0.5 },
    s2: { show: 'Bitmap114', at: [-4, -5], scale: 0.367 },
    waedfgtfgj: { show: 'Bitmap193', at: [-43, -43], scale: 0.5 },
    zsersef: {
      draw: [
        { path: ellipse(0, 0, 42.5), fill: '#fff', stroke: '#23693A', width: 2.5 },
        {
          path: ellipse(0, 0, 36),
          fill: {
            from: [0, -14],
            to: [0, -14],
            radius: 54,
            colours: [
              [0, '#B9F08C'],
              [0.55, '#6CCB45'],
              [1, '#37963A'],
            ],
          },
        },
        { path: 'M-28-10C-22-29 22-29 28-10C15-17-15-17-28-10Z', fill: '#fff', alpha: 0.4 },
        { path: noteEmblem.stems, stroke: '#1C3A24', width: 10 },
        { path: noteEmblem.heads, fill: '#fff', stroke: '#1C3A24', width: 2.5 },
        { path: noteEmblem.stems, stroke: '#fff', width: 5 },
      ],
    },
  }),
}
