// Which game and which version the page loads. loading.ts loads it.
import { name } from '../../package.json'
import gameScript from '../game_logic/Ocuvel?url'

/** A file beside the page. The build gives it a version that changes with the content, so that browsers may keep it for ever. */
export interface OwnFile {
  src: string
  version?: string
}

export const gameName = name

/** The address of a script changes with its content. */
export { gameScript }

/** The manifest's format has not changed since its first version, 0.0.0. The build adds the game's version and a hash of the content. */
export const manifestFile: OwnFile = { src: 'manifest.json', version: `0.0.0.${import.meta.env.GAME_VERSION ?? 'dev'}` }
