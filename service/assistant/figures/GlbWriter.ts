/**
 * Packs typed arrays into one binary block and wraps it, with the JSON that describes it, in a GLB
 * container. Each added array gets a buffer view and an accessor, and the caller puts the
 * accessor's index into its model. The model can only be finished after its arrays have been
 * added, because the JSON records the block's total length.
 */
type NumberArray = Float32Array | Uint32Array | Uint16Array | Uint8Array;

/** The glTF numbers of component types. */
const componentTypes = new Map<unknown, number>([
  [Float32Array, 5126],
  [Uint32Array, 5125],
  [Uint16Array, 5123],
  [Uint8Array, 5121],
]);

const sizes = { SCALAR: 1, VEC3: 3, VEC4: 4, MAT4: 16 };

/** Collects the binary data of a glTF model, and writes model and data into one GLB file. */
export class GlbWriter {
  private readonly data: Uint8Array[] = [];
  private length = 0;
  private readonly bufferViews: object[] = [];
  private readonly accessors: object[] = [];

  /** Adds values, and returns the index by which the model refers to them. */
  add(values: NumberArray, type: keyof typeof sizes, normalized = false): number {
    const size = sizes[type];
    // Covers just this array's part of its buffer, which may be larger.
    const bytes = new Uint8Array(values.buffer, values.byteOffset, values.byteLength);
    // The view records the length without padding, while the next offset includes it. Three 16-bit
    // indices take 6 bytes, so the next view starts 8 bytes later. This keeps 4-byte values
    // aligned.
    this.bufferViews.push({ buffer: 0, byteOffset: this.length, byteLength: bytes.length });
    this.data.push(padded(bytes, 0));
    this.length += padding(bytes.length) + bytes.length;
    // `push` returns the new length, so one less is the new accessor's index.
    return (
      this.accessors.push({
        bufferView: this.bufferViews.length - 1,
        componentType: componentTypes.get(values.constructor),
        type,
        count: values.length / size,
        ...(normalized && { normalized }),
        // glTF requires the bounds of positions and of animation times.
        ...(values instanceof Float32Array && size < 4 && bounds(values, size)),
      }) - 1
    );
  }

  finish(model: object): Uint8Array<ArrayBuffer> {
    const { bufferViews, accessors, length } = this;
    const json = new TextEncoder().encode(
      JSON.stringify({
        asset: { version: "2.0" },
        ...model,
        bufferViews,
        accessors,
        buffers: [{ byteLength: length }],
      }),
    );
    // JSON is padded with spaces, since zero bytes would make it invalid. The binary pieces were
    // already padded when added.
    const chunks = [chunk("JSON", padded(json, 0x20)), chunk("BIN\0", Buffer.concat(this.data))];
    const body = Buffer.concat(chunks);
    const head = Buffer.alloc(12);
    head.write("glTF");
    head.writeUInt32LE(2, 4);
    // The total includes this 12-byte header.
    head.writeUInt32LE(head.length + body.length, 8);
    return new Uint8Array(Buffer.concat([head, body]));
  }
}

function chunk(kind: string, content: Uint8Array): Buffer {
  const head = Buffer.alloc(8);
  // The length leaves out these 8 bytes of type and length. The content must already be padded to
  // a multiple of 4.
  head.writeUInt32LE(content.length);
  head.write(kind, 4);
  return Buffer.concat([head, content]);
}

/**
 * The outer remainder turns 4 into 0: a length of 5 needs 3 bytes, and 8 needs none.
 */
const padding = (length: number) => (4 - (length % 4)) % 4;

function padded(bytes: Uint8Array, filler: number): Uint8Array {
  const all = new Uint8Array(bytes.length + padding(bytes.length)).fill(filler, bytes.length);
  all.set(bytes);
  return all;
}

/**
 * Values are interleaved, so the index modulo `size` gives the axis: in a VEC3, value 4 is the
 * second point's y.
 */
function bounds(values: Float32Array, size: number) {
  const min = Array<number>(size).fill(Number.POSITIVE_INFINITY);
  const max = Array<number>(size).fill(Number.NEGATIVE_INFINITY);
  values.forEach((value, index) => {
    const axis = index % size;
    min[axis] = Math.min(min[axis] ?? value, value);
    max[axis] = Math.max(max[axis] ?? value, value);
  });
  return { min, max };
}
