// Loads all that the game needs, behind a loading screen that counts in per cent.
import plainLetters from '@fontsource/fredoka/files/fredoka-latin-400-normal.woff2'
import boldLetters from '@fontsource/fredoka/files/fredoka-latin-600-normal.woff2'
import type { CreateGame } from '../game_logic/shell'
import { type Load, loadPicture, loadUnpackedPicture, NoSuchFile, renew, request, runQueue, withRetries } from '../platform/preloader'
import { isSafari } from '../platform/safari'
import type { LoopPoints } from '../platform/sound'
import { forgetBitmaps } from '../stage/bitmap_cache'
import type { PictureSource } from '../stage/picture'
import { typeface } from '../stage/text'
import { player } from './flags'
import { page } from './page'
import { gameScript, manifestFile, type OwnFile } from './VersionInfo'

interface Manifest {
  sound_manifest: (OwnFile & { id: string; loop?: LoopPoints })[]
  image_manifest: (OwnFile & { id: string; width: number; height: number })[]
}

const filesAtOnce = 20
/** If more files than these are missing, the start fails and the page offers to try again. */
const mostMissing = 10
/**
 * In pixels. To decode such a picture when it is first drawn would block the game; to decode all ahead would take too much memory. iOS may
 * empty the decoded ones while another app is in front, without an event.
 */
const largePicture = isSafari ? Infinity : 300_000

let shownPerCent = -1

function handleProgress(share: number) {
  const perCent = Math.floor(share * 100)
  if (perCent === shownPerCent) return
  shownPerCent = perCent
  page.progress_count.textContent = `${perCent}%`
}

const loadOwn = <T>({ src, version }: OwnFile, load: Load<T>, onStall?: () => void) =>
  withRetries(version ? `${src}?v=${version}` : src, load, { onStall })

/** Bypasses the cache, since the operator may change the settings at any time. A missing file is not requested again. */
export const requestSettings = () =>
  withRetries(`settings.json?v=${Date.now()}`, (address, signal) => request(address, 'json', signal), {
    isTemporary: error => !(error instanceof NoSuchFile),
  })

/** Rejects without the manifest or the game's script. A few pictures, sounds or typefaces may be missing. */
export async function loadAllFiles() {
  const manifest = await loadOwn(manifestFile, async (address, signal) => {
    const manifest = await request<Manifest>(address, 'json', signal)
    if (!manifest.image_manifest || !manifest.sound_manifest) throw new Error('it holds something else')
    return manifest
  })
  const pictures = new Map<string, PictureSource>()
  let createGame!: CreateGame
  /** Of the pictures, sounds and typefaces: those that have not come yet, and those that have been given up. */
  let missing = 0
  let failed = 0

  // A page remembers a script that is damaged, and Firefox also one that has not come. So each try has a fragment of its own, which the
  // browser's cache ignores.
  let tries = 0
  const loadGame = async () => {
    ;({ createGame } = await withRetries(gameScript, address => import(/* @vite-ignore */ `${address}#${++tries}`)))
  }
  const noteFailure = (error: unknown) => {
    console.error(error)
    if (++failed > mostMissing) throw new Error('too many files are missing')
  }
  const dispensable = (file: OwnFile, load: Load<unknown>) => {
    missing++
    return () =>
      new Promise<void>((resolve, reject) => {
        // The start does not wait for the last few that the server turns away. They may still come later.
        const onStall = () => missing <= mostMissing && resolve()
        loadOwn(file, load, onStall)
          .then(() => missing--, noteFailure)
          .then(() => resolve(), reject)
      })
  }

  // Not declared in the style sheet, because browsers never retry a typeface from there.
  const typefaces = Object.entries({ 400: plainLetters, 600: boldLetters }).map(([weight, src]) =>
    dispensable({ src }, async (address, signal) => {
      const face = new FontFace(typeface, await request<ArrayBuffer>(address, 'arraybuffer', signal), { weight })
      document.fonts.add(await face.load())
    }),
  )
  const sounds = manifest.sound_manifest.map(sound =>
    dispensable(sound, async (address, signal) => {
      const load = () => request<ArrayBuffer>(address, 'arraybuffer', signal)
      player.add(sound.id, await load(), sound.loop, () => renew(address, signal).then(load))
    }),
  )
  const images = manifest.image_manifest.map(file => {
    const { id, width, height } = file
    const picture: PictureSource = { width, height, image: null }
    pictures.set(id, picture)
    return dispensable(file, async (address, signal) => {
      picture.image = await (width * height < largePicture ? loadPicture : loadUnpackedPicture)(address, signal)
      // If it comes late, the bitmaps that were cached before lack it.
      forgetBitmaps()
    })
  })
  await runQueue([loadGame, ...typefaces, ...sounds, ...images], filesAtOnce, handleProgress)
  return { createGame, pictures }
}
