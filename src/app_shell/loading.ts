// Loads all that the game needs, behind a loading screen that counts in per cent.
import plainLetters from '@fontsource/fredoka/files/fredoka-latin-400-normal.woff2'
import boldLetters from '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2'
import { version } from '../../package.json'
import type { CreateGame } from '../game_logic/shell'
import { type Load, loadPicture, loadUnpackedPicture, NoSuchFile, request, runQueue, withRetries } from '../platform/preloader'
import type { LoopPoints } from '../platform/sound'
import { type PictureSource, typeface } from '../stage/part'
import { player } from './main'
import { page } from './page'

interface Manifest {
  sound_manifest: { id: string; src: string; loop?: LoopPoints }[]
  image_manifest: { id: string; src: string; width: number; height: number }[]
}

const filesAtOnce = 20
/** With more gaps than these the game is no longer itself, and it is better to try again. */
const mostMissing = 10
/** In pixels. To unpack such a picture when it is first drawn would hold up the game; to unpack all would take too much memory. */
const largePicture = 300_000

let shownPerCent = -1

function handleProgress(share: number) {
  const perCent = Math.floor(share * 100)
  if (perCent === shownPerCent) return
  shownPerCent = perCent
  page.progress_count.textContent = `${perCent}%`
}

/** A file beside the page; its address changes with the version, so that an old copy is not taken for it. */
const requestOwn = <T>(file: string) => withRetries(file, signal => request<T>(`${file}?v=${version}`, 'json', signal))

/** The operator may change them at any time, so no copy will do. A server that has none is not asked again. */
export function requestSettings() {
  const address = `settings.json?v=${Date.now()}`
  return withRetries(
    'settings.json',
    signal => request(address, 'json', signal),
    error => !(error instanceof NoSuchFile),
  )
}

/** The game cannot do without its manifest and its script. It can without a few pictures, sounds or letters. */
export async function loadAllFiles() {
  const manifest = await requestOwn<Manifest>('manifest.json')
  const pictures = new Map<string, PictureSource>()
  let createGame!: CreateGame
  let missing = 0

  const loadGame = async () => {
    ;({ createGame } = await withRetries("the game's script", () => import('../game_logic/Ocuvel')))
  }
  const dispensable = (file: string, load: Load<unknown>) => () =>
    withRetries(file, load).catch(error => {
      console.error(error)
      if (++missing > mostMissing) throw new Error('too many files are missing')
    })

  // Not left to the style sheet: a browser never asks twice for a typeface named there.
  const typefaces = Object.entries({ 400: plainLetters, 600: boldLetters }).map(([weight, src]) =>
    dispensable(src, async signal => {
      const face = new FontFace(typeface, await request<ArrayBuffer>(src, 'arraybuffer', signal), { weight })
      document.fonts.add(await face.load())
    }),
  )
  const sounds = manifest.sound_manifest.map(({ id, src, loop }) =>
    dispensable(src, async signal => player.add(id, await request<ArrayBuffer>(src, 'arraybuffer', signal), loop)),
  )
  const images = manifest.image_manifest.map(({ id, src, width, height }) => {
    const picture: PictureSource = { width, height, image: null }
    pictures.set(id, picture)
    return dispensable(src, async signal => {
      picture.image = await (width * height < largePicture ? loadPicture : loadUnpackedPicture)(src, signal)
    })
  })
  await runQueue([loadGame, ...typefaces, ...sounds, ...images], filesAtOnce, handleProgress)
  return { createGame, pictures }
}
