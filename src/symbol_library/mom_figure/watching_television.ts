// Mom watches television with the girl, and looks more often at the girl than at the screen.
// It keeps time with the programme, level_scenes/home/programme.ts.
import type { Layer, Library } from '../../stage/symbol'
import { onDemand } from '../families'
import { song } from '../level_scenes/home/programme'
import { moving } from '../stances'
import { mom, mouths } from './moods'
import { rigs } from './rigs'

function watching(): readonly Layer[] {
  const { nod, rise } = rigs.seatedAtHome
  const [atScreen, atNuvi] = [nod(-5, [-2, 3]), nod(-9, [-3, 1])]
  const [laughing, swaying] = [[atScreen, rise(2)], nod(-3, [-3, 1])]
  const [screen, nuvi] = [{ show: 'mom_eye_on_television' }, { show: 'mom_eye_01_look_nuvi_copy' }]
  const [smiles, laughs] = [{ held: mouths.pleased }, { held: mouths.happy }]
  const way = {
    0: [],
    16: atScreen,
    // The girl dances, and she with her.
    108: atScreen,
    122: atNuvi,
    138: swaying,
    152: atNuvi,
    168: swaying,
    182: atNuvi,
    202: atNuvi,
    218: atScreen,
    // The girl forgets to shut her mouth.
    284: atScreen,
    298: atNuvi,
    324: atNuvi,
    // The pig startles both of them, and later makes them laugh.
    331: nod(2, [0, -3]),
    348: atScreen,
    400: atScreen,
    406: laughing,
    412: atScreen,
    418: laughing,
    424: atScreen,
    436: atNuvi,
    452: atNuvi,
    465: [],
    // Everybody dances on, and she watches the girl.
    480: [],
    510: swaying,
    540: atNuvi,
    570: swaying,
    600: [],
  }
  return moving(mom(rigs.seatedAtHome, { eyes: screen.show, mouth: 'pleased' }), way, {
    eyes: { 110: nuvi, 206: screen, 288: nuvi, 327: screen, 426: nuvi, 480: screen, 500: nuvi, 580: screen },
    mouth: { 116: laughs, 206: smiles, 333: laughs, 366: smiles, 403: laughs, 456: smiles },
  })
}

export const momAtTheTelevision: Library = { momWatchesTelevision: onDemand({ frames: song.frames, scripts: song.again }, watching) }
