// What the recorder uses of its packages: the types are checked where these are not installed.
declare module 'phonemizer' {
  /** The sounds of each clause. */
  export function phonemize(text: string, language: string): Promise<string[]>
}

declare module '@mediabunny/flac-encoder' {
  export function registerFlacEncoder(): void
}

declare module 'onnx-proto' {
  interface Value {
    name: string
    type: { tensorType: { elemType: number } }
  }
  interface Model {
    graph: { node: { opType: string; input: string[]; output: string[] }[]; input: Value[]; output: Value[] }
  }
  const proto: {
    onnx: {
      ModelProto: { decode(file: Uint8Array): Model; encode(model: Model): { finish(): Uint8Array } }
      TensorProto: { DataType: { FLOAT: number; INT64: number } }
    }
  }
  export default proto
}

declare module 'onnxruntime-node' {
  export class Tensor {
    constructor(data: Float32Array | BigInt64Array, shape: readonly number[])
    data: Float32Array | BigInt64Array
  }
  export const InferenceSession: {
    create(model: Uint8Array): Promise<{ run(inputs: Record<string, Tensor>): Promise<Record<string, Tensor>> }>
  }
}
