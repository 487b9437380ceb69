import { readFileSync } from 'node:fs'
import proto from 'onnx-proto'
import { InferenceSession, Tensor } from 'onnxruntime-node'
import type { Model } from './speaker'

const { ModelProto, TensorProto } = proto.onnx
const { FLOAT, INT64 } = TensorProto.DataType

/** Inner values of the model: the frames of each sign, and the melody in hertz. */
const framesName = '/encoder/Cast_output_0'
const melodyName = '/encoder/Reshape_output_0'

/** Loads the model from its folder, and lets its melody be multiplied by an input of our own. */
export async function kokoro(folder: string): Promise<Model> {
  const model = ModelProto.decode(readFileSync(`${folder}/kokoro-v1.0.int8.onnx`))
  const { node: nodes, input, output } = model.graph
  for (const node of nodes) node.input = node.input.map(name => (name === melodyName ? 'tuned' : name))
  const source = nodes.findIndex(node => node.output.includes(melodyName))
  nodes.splice(source + 1, 0, { opType: 'Mul', input: [melodyName, 'tune'], output: ['tuned'] })
  const value = (name: string, elemType: number) => ({ name, type: { tensorType: { elemType } } })
  input.push(value('tune', FLOAT))
  output.push(value(framesName, INT64), value(melodyName, FLOAT))
  const session = await InferenceSession.create(ModelProto.encode(model).finish())
  const tokens: Record<string, number> = JSON.parse(readFileSync(`${folder}/tokens.json`, 'utf8'))

  return async (sounds, voice, speed, tune = [1]) => {
    const unknown = [...sounds].find(sign => !(sign in tokens))
    if (unknown) throw new Error(`the voices do not know the sound ${unknown} of ${sounds}`)
    const ids = [0, ...[...sounds].map(sign => tokens[sign]!), 0]
    const styles = new Float32Array(new Uint8Array(readFileSync(`${folder}/${voice}.bin`)).buffer)
    const said = await session.run({
      tokens: new Tensor(BigInt64Array.from(ids, BigInt), [1, ids.length]),
      // A voice has a row for each length of a text.
      style: new Tensor(styles.slice(256 * sounds.length, 256 * (sounds.length + 1)), [1, 256]),
      speed: new Tensor(Float32Array.of(speed), [1]),
      tune: new Tensor(Float32Array.from(tune), [tune.length]),
    })
    const [wave, frames, melody] = ['audio', framesName, melodyName].map(name => Array.from(said[name]!.data, Number))
    return { wave: wave!, frames: frames!, melody: melody! }
  }
}
