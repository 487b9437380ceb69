/*
 * Turns raw samples into the bytes of an audio file in memory, through one track that holds a
 * single sample starting at 0.
 */
import {
  type AudioEncodingConfig,
  AudioSample,
  type AudioSampleInit,
  AudioSampleSource,
  BufferTarget,
  Output,
  type OutputFormat,
} from 'mediabunny'

/** Encodes samples as a file of this format. */
export async function audioFile(
  format: OutputFormat,
  encoding: AudioEncodingConfig,
  samples: Omit<AudioSampleInit, 'timestamp'>,
): Promise<Uint8Array> {
  const target = new BufferTarget()
  const output = new Output({ format, target })
  const source = new AudioSampleSource(encoding)
  output.addAudioTrack(source)
  await output.start()
  const sample = new AudioSample({ ...samples, timestamp: 0 })
  await source.add(sample)
  sample.close()
  await output.finalize()
  // The target has no buffer until the output is finalized.
  return new Uint8Array(target.buffer!)
}
