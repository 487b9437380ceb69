// The television across the room, the animals that sing in it, and its remote.
import { type Layer, type Library, roundedRectangle, touchShape } from '../../../stage/symbol'
import { stop } from '../../../stage/verbs'
import { pieces } from '../../families'

/** The set is turned towards the bed, as on the card that asks about it: its front is narrower, and one side is seen. */
const turned = { at: [-82, -202], scale: [0.507, 0.708], skew: [0, -8] } as const
const side: Layer = {
  at: [-106, -188],
  scale: 1.18,
  pivot: [-106, -193],
  draw: [
    { path: 'M-147-295L-168-300Q-176-301-176-294V-231Q-176-225-170-222L-147-212Z', fill: '#2A9598', stroke: '#0F6F78', width: 1.8 },
    { path: 'M-171-282l10 3M-171-274l10 3M-171-266l10 3', stroke: '#0F6F78', width: 2, alpha: 0.6 },
  ],
}
const inTheSet = (...layers: readonly Layer[]) => layers.map((layer): Layer => ({ ...layer, ...turned }))

export const television: Library = {
  // Off, and on. The table stands in front, the set on its chest by the window.
  Tv_table_01: {
    frames: 2,
    layers: [
      { show: '_188', at: [-206, -49] },
      { show: 'SHADOO', at: [-186, -143], scale: [0.53, 0.3], alpha: 0.6 },
      { show: 'Nightlamptable', at: [-118, -158], scale: [1.16, 0.8] },
      side,
      ...inTheSet(
        // The glass of the set is clear.
        { draw: { path: roundedRectangle(-142.5, -153.5, 155, 113, 12.5), fill: '#2A3658' } },
        { show: 'Tvanimationcsc', on: [1, 1], pivot: [47.7, 63.2] },
        { show: 'tv', pivot: [59.5, 18.6] },
      ),
      { show: 'mc_tvfocus', on: [1, 1], at: [-130, -275], scale: [0.3, 0.5], turn: 62, alpha: 0.6 },
      { show: 'music', on: [1, 1], at: [-110, -300], scale: 0.75, turn: -30 },
    ],
    scripts: { 0: stop },
  },

  mc_dvdremote: {
    layers: [
      { show: 'SHADOO', at: [-27.8, -0.7], scale: [0.225, 0.172], skew: [-5.1, 2] },
      { show: 'mc_dvdremotedrag' },
      { draw: touchShape(-37.6, -20.6, 76.5, 46.2) },
    ],
  },

  ...pieces({
    tv: { show: 'Bitmap196', at: [-106, -146], scale: 0.5 },
    // Its light falls on the girl.
    mc_focustvscsc: { show: 'Bitmap113', at: [-120, -124] },
    mc_tvfocus: { show: 'mc_focustvscsc', at: [5.4, -170.2], filter: { colour: '#E7DFF3', blur: [15, 15] } },
    mc_dvdremotedrag: { show: 'Bitmap194', at: [-30, -4], scale: 0.339 },
  }),
}
