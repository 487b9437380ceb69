import { registerMp3Encoder } from '@mediabunny/mp3-encoder'
import { AudioSample, AudioSampleSource, BufferTarget, Mp3OutputFormat, Output } from 'mediabunny'
import { sampleRate, type Wave } from '../../sound/signal'

registerMp3Encoder()

/** An MP3 file whose header tells the browser how much of its start the encoder added. */
export async function encode(channels: readonly Wave[]): Promise<Uint8Array> {
  const target = new BufferTarget()
  const output = new Output({ format: new Mp3OutputFormat(), target })
  const source = new AudioSampleSource({ codec: 'mp3', bitrate: 64000 })
  output.addAudioTrack(source)
  await output.start()
  const length = channels[0]!.length
  const data = new Float32Array(length * channels.length)
  channels.forEach((channel, i) => {
    data.set(channel, i * length)
  })
  const sample = new AudioSample({ data, format: 'f32-planar', numberOfChannels: channels.length, sampleRate: sampleRate, timestamp: 0 })
  await source.add(sample)
  sample.close()
  await output.finalize()
  return new Uint8Array(target.buffer!)
}
