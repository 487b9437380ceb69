/*
 * Packs a wave of one channel into a FLAC file with 16 bits a sample.
 */
import { registerFlacEncoder } from '@mediabunny/flac-encoder'
import { FlacOutputFormat } from 'mediabunny'
import { audioFile } from '../audio_file'
import { sampleRate, type Wave } from '../signal'

registerFlacEncoder()

export function flac(wave: Wave) {
  // Samples must lie between -1 and 1, for larger ones wrap around: 1.1 would become -29492.
  const data = Int16Array.from(wave, v => Math.round(v * 32767))
  return audioFile(new FlacOutputFormat(), { codec: 'flac' }, { data, format: 's16', numberOfChannels: 1, sampleRate })
}
