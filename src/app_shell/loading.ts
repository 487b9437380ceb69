// Loads all that the game needs, behind a loading screen that counts in per cent.
import { version } from '../../package.json'
import type { CreateGame } from '../game_logic/shell'
import { loadPicture, persist, request, runQueue } from '../platform/preloader'
import type { LoopPoints } from '../platform/sound'
import { type PictureSource, typeface } from '../stage/part'
import { player } from './main'
import { page } from './page'

interface Manifest {
  sound_manifest: { id: string; src: string; loop?: LoopPoints }[]
  image_manifest: { id: string; src: string; width: number; height: number }[]
}

const filesAtOnce = 20

function handleProgress(share: number) {
  page.progress_count.textContent = `${Math.floor(share * 100)}%`
}

/** A file beside the page; its address changes with the version, so that an old copy is not taken for it. */
export const requestOwn = <T>(file: string) => request<T>(`${file}?v=${version}`, 'json')

/** The game cannot do without its manifest and its scripts. It can without a picture or a sound. */
export async function loadAllFiles() {
  const manifest = await requestOwn<Manifest>('manifest.json')
  const pictures = new Map<string, PictureSource>()
  let createGame!: CreateGame

  const loadGame = async () => {
    ;({ createGame } = await import('../game_logic/Ocuvel'))
  }
  const typefaces = [400, 600].map(weight => () => persist(() => document.fonts.load(`${weight} 1px ${typeface}`)))
  const sounds = manifest.sound_manifest.map(
    ({ id, src, loop }) =>
      () =>
        persist(async () => player.add(id, await request<ArrayBuffer>(src, 'arraybuffer'), loop)),
  )
  const images = manifest.image_manifest.map(({ id, src, width, height }) => {
    const picture: PictureSource = { width, height, image: null }
    pictures.set(id, picture)
    return () =>
      persist(async () => {
        picture.image = await loadPicture(src)
      })
  })
  await runQueue([loadGame, ...typefaces, ...sounds, ...images], filesAtOnce, handleProgress)
  return { createGame, pictures }
}
