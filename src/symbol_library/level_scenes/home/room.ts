// What stands in Nuvi's room: window, door, bed and lamp.
import { type Library, rectangle, rest } from '../../../stage/symbol'
import { call, play, stop } from '../../../stage/verbs'
import { onEachFrame, pieces } from '../../families'
import { closedAgain, doorLeaf, opens, shuts, wideOpen } from '../doors'

export const lamp = { show: 'nightlamp_01', name: 'lamp', at: [619.3, 132.6], scale: 0.9 } as const
const lampShade = [619, 112] as const

/** The frame on which the blanket is up, and how high its edge lies before and then. */
const tuckedIn = 12
const [turnedDown, drawnUp] = [7, -28]

/** On each frame, what is seen of the blanket: all below its edge. */
const belowTheEdge = (frame: number) => rectangle(-200, turnedDown + ((drawnUp - turnedDown) * frame) / tuckedIn, 400, 200)

export const room: Library = {
  // Day, and night.
  window: {
    frames: 2,
    layers: [
      { show: '_153', on: [0, 0], at: [-96, -110] },
      { show: '_154', on: [1, 1], at: [-88, -143] },
      { show: '_152', at: [-110, -147] },
    ],
    scripts: { 0: stop },
  },
  // Closed, and open to the hall.
  BathroomDoor: {
    frames: 2,
    layers: [
      { show: 'roomDoorLeaf', name: 'leaf' },
      { show: '_156', at: [-81, -136], scale: [0.978, 1] },
    ],
    scripts: { 0: [stop, shuts], 1: opens },
  },
  roomDoorLeaf: doorLeaf(
    { show: 'Bitmap10', on: [1, closedAgain - 1], at: [-110.3, -159.1], mask: rectangle(-74, -125, 142, 261) },
    {
      show: '_155',
      at: [-72, -123],
      keys: { [wideOpen]: { at: [18, -129.4], scale: [0.36, 1], skew: [0, 7.5] }, [closedAgain]: rest },
    },
  ),

  // Seen from its foot, whose edge lies on the origin. As soon as she lies in it, the blanket draws itself up.
  bedshit: {
    frames: 2,
    labels: { blank: 0, sleepLbl: 1 },
    layers: [
      { show: 'Mc_BabystndFstep_4sleeping', name: 'nuvi2', on: [1, 1], at: [23, -27], scale: 0.48, turn: 12 },
      { show: 'bedshit_2', held: 0, keys: { 1: { alone: true } } },
    ],
    scripts: { 0: stop },
  },
  bedshit_2: {
    frames: tuckedIn + 1,
    layers: [
      {
        show: '_158',
        at: [-166, -44],
        keys: onEachFrame(0, tuckedIn, frame => ({ mask: belowTheEdge(frame) })),
      },
      { show: 'bedshit_1', at: [0, turnedDown], keys: { [tuckedIn]: { at: [0, drawnUp], scale: [0.9, 0.9] } } },
    ],
    scripts: { 2: play('subpannelgout01'), [tuckedIn]: [stop, call('bedShitUpDone')] },
  },
  Mc_pilowcopy3: {
    layers: [{ show: 'Bitmap102', at: [-80, -35] }, { show: 'pillo1' }],
  },

  ...pieces({
    pillo1: { show: '_157', at: [-75, -31] },
    bedshit_1: { show: '_159', at: [-162, -17] },
    Nightlamptable: { show: '_166', at: [-51, -53] },
    nightlamp_01: { show: '_167', at: [-41, -51] },
    rays: { show: 'Bitmap116', at: [-207, -135] },
    // The evening: warm around the lamp, and dusky in the corners.
    lamplight: {
      draw: {
        path: rectangle(0, 0, 800, 480),
        fill: {
          from: lampShade,
          to: lampShade,
          radius: 680,
          colours: [
            [0, '#FFE9A066'],
            [0.12, '#FFE9A000'],
            [0.13, '#1B247800'],
            [0.35, '#1B247840'],
            [1, '#1B247873'],
          ],
        },
      },
    },
  }),
}
