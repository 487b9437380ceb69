import { registerMp3Encoder } from '@mediabunny/mp3-encoder'
import { Mp3OutputFormat } from 'mediabunny'
import { audioFile } from '../../sound/audio_file'
import { sampleRate, type Wave } from '../../sound/signal'

registerMp3Encoder()

/** An MP3 file whose header tells the browser how much of its start the encoder added. */
export function encode(channels: readonly Wave[]) {
  const length = channels[0]!.length
  const data = new Float32Array(length * channels.length)
  channels.forEach((channel, i) => {
    data.set(channel, i * length)
  })
  const samples = { data, format: 'f32-planar', numberOfChannels: channels.length, sampleRate } as const
  return audioFile(new Mp3OutputFormat(), { codec: 'mp3', bitrate: 64000 }, samples)
}
