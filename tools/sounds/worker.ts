import { writeFileSync } from 'node:fs'
import { sounds } from '../../sound/index'
import { master } from '../../sound/master'
import { encode } from './encode'

/** Makes one sound after the other as the main process asks for them, and answers with its line of the manifest. */
process.on('message', async ({ index, folder }: { index: number; folder: string }) => {
  const { id, make, ...sound } = sounds[index]!
  const { channels, loop } = master({ ...sound, channels: await make() })
  writeFileSync(`${folder}/${id}.mp3`, await encode(channels))
  process.send!({ src: `sounds/${id}.mp3`, id, loop })
})
