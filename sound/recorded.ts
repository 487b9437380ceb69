/*
 * Turns a recording on disk into one channel of samples at the rate of the other sounds. The file
 * is opened by mediabunny, decoded piece by piece, mixed down to mono and resampled at the end.
 * FLAC goes through the decoder class below, which is registered on import and so is ready before
 * `recorded` can be called.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { FLACDecoder } from '@wasm-audio-decoders/flac'
import {
  AudioSample,
  AudioSampleSink,
  BufferSource,
  CustomAudioDecoder,
  type EncodedPacket,
  FLAC,
  Input,
  registerDecoder,
  WAVE,
} from 'mediabunny'
import { resampled, sampleRate, type Wave } from './signal'

/** Reads the recording of a sound: a FLAC or WAV file of any rate, and with any number of channels. */
export async function recorded(id: string, folder = 'sound/recordings'): Promise<Wave> {
  // The dot keeps a longer name out: WatchSound must not find a file called WatchSound2.flac.
  const files = readdirSync(folder).filter(file => file.startsWith(`${id}.`))
  if (files.length !== 1) throw new Error(`${folder} has ${files.length} recordings of ${id}, and needs one`)
  const input = new Input({ source: new BufferSource(readFileSync(`${folder}/${files[0]}`)), formats: [FLAC, WAVE] })
  const track = (await input.getPrimaryAudioTrack())!
  const mono: number[] = []
  for await (const sample of new AudioSampleSink(track).samples()) {
    const { numberOfChannels, numberOfFrames } = sample
    // In 'f32' the channels take turns, so one plane holds them all: in stereo, frame 3 is at 6
    // and 7.
    const data = new Float32Array(numberOfFrames * numberOfChannels)
    sample.copyTo(data, { planeIndex: 0, format: 'f32' })
    sample.close()
    for (let i = 0; i < numberOfFrames; i++) {
      let sum = 0
      for (let channel = 0; channel < numberOfChannels; channel++) sum += data[i * numberOfChannels + channel]!
      // The mean rather than the sum, so that channels which are alike do not grow louder.
      mono.push(sum / numberOfChannels)
    }
  }
  return resampled(Float64Array.from(mono), track.sampleRate, sampleRate)
}

/** Outside a browser, mediabunny finds the frames of a FLAC file but cannot decode them. */
class FlacDecoder extends CustomAudioDecoder {
  static override supports = (codec: string) => codec === 'flac'
  private readonly decoder = new FLACDecoder()
  init = () => this.decoder.ready
  flush = () => {}
  close = () => this.decoder.free()

  async decode({ data, timestamp }: EncodedPacket) {
    // This `sampleRate` is the one of the file, and hides the imported one.
    const { channelData, sampleRate } = await this.decoder.decodeFrames([data])
    // 'f32-planar' wants one whole channel after the other.
    const planes = new Float32Array(channelData.flatMap(channel => [...channel]))
    this.onSample(new AudioSample({ data: planes, format: 'f32-planar', numberOfChannels: channelData.length, sampleRate, timestamp }))
  }
}
registerDecoder(FlacDecoder)
