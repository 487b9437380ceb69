import { registerFlacEncoder } from '@mediabunny/flac-encoder'
import { AudioSample, AudioSampleSource, BufferTarget, FlacOutputFormat, Output } from 'mediabunny'
import { sampleRate, type Wave } from '../signal'

registerFlacEncoder()

export async function flac(wave: Wave): Promise<Uint8Array> {
  const target = new BufferTarget()
  const output = new Output({ format: new FlacOutputFormat(), target })
  const source = new AudioSampleSource({ codec: 'flac' })
  output.addAudioTrack(source)
  await output.start()
  const data = Int16Array.from(wave, v => Math.round(v * 32767))
  const sample = new AudioSample({ data, format: 's16', numberOfChannels: 1, sampleRate, timestamp: 0 })
  await source.add(sample)
  sample.close()
  await output.finalize()
  return new Uint8Array(target.buffer!)
}
