const HEAD = 44;

/** An uncompressed WAV file with one channel. */
export function wavFile(
  samples: Uint8Array,
  rate: number,
  sampleBytes: 1 | 2,
): Uint8Array<ArrayBuffer> {
  const file = new Uint8Array(HEAD + samples.length);
  const head = new DataView(file.buffer, 0, HEAD);
  const writeText = (at: number, text: string) => file.set(new TextEncoder().encode(text), at);
  writeText(0, "RIFF");
  head.setUint32(4, file.length - 8, true);
  writeText(8, "WAVEfmt ");
  head.setUint32(16, 16, true);
  head.setUint16(20, 1, true);
  head.setUint16(22, 1, true);
  head.setUint32(24, rate, true);
  head.setUint32(28, rate * sampleBytes, true);
  head.setUint16(32, sampleBytes, true);
  head.setUint16(34, 8 * sampleBytes, true);
  writeText(36, "data");
  head.setUint32(40, samples.length, true);
  file.set(samples, HEAD);
  return file;
}
